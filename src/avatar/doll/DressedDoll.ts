import type { ModelId, PartId, PartType } from '../../contracts/rows';
import type { Done, Outfit, PartMap } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { guarded } from '../../core/guarded';
import { Logger } from '../../core/Logger';
import { ResLoader } from '../../core/load/ResLoader';
import { registry } from '../../core/registry';
import { compareTexts } from '../../core/tools/texts';
import { ORNAMENT_TYPE, PART_TYPE } from '../../data/constants/PART_TYPE';
import { MODEL_DB_ID } from '../../data/constants/resourceIds';
import { isHuman } from '../../data/tables/characters';
import { db } from '../../data/tables/db';
import { Sprite3D } from '../../platform';
import { GBody } from '../../render/models/GBody';
import { GModel } from '../../render/models/GModel';
import { GView, type Wearer, type WornPart } from '../../render/models/GView';
import { ParticleNode } from '../../render/models/ParticleNode';
import { beginWait, ifSilent } from '../../ui/loading/waits';
import { mgrPart } from '../parts/mgrPart';
import { byType, partsOf, typeOf } from '../parts/outfits';
import { isBodyLoaded, isPartLoaded, sparePartFor } from '../parts/partFiles';

interface Worn extends WornPart {
  readonly partId: PartId;
  /** The player's design that the part shows, if any. She may paint the same garment again. */
  readonly design: object | undefined;
  /** The part's models and pictures, in the order of its `viewList`. */
  readonly views: GView[];
}

const HEAD = 'Guadian_toufa';

/** The bare skin of dolls and of human characters. */
const SKINS = [
  'res/_unity/Conventional/Assets/Artist/model/role/shenti/ty_shenti00.png',
  'res/texture/other/ty_shenti01.png',
] as const;

/** A body, a face, and what they wear: at most one part of each type, made of models and pictures. */
export abstract class DressedDoll extends Sprite3D implements Wearer {
  /** Whether the doll has loaded. Until then nothing can be changed. */
  isInit = false;
  // Body and face exist from then on, until the doll is destroyed.
  baseBody!: GBody;
  baseFace!: GModel;
  /** Whether the doll wears the garment on the workbench instead of the saved design. */
  bUseTempDiy = false;
  /** The worn parts by type, and so in the order of the types. */
  private readonly viewMap: Record<PartType, Worn> = {};
  /** Parts whose files failed to load. The doll wears others instead, and does not ask for them again. */
  private lost: readonly PartId[] = [];
  /** What the doll is changing into while it loads: a whole outfit, or some parts over what she wears. */
  private coming: { readonly parts: PartMap; readonly isAll: boolean } | null = null;
  private loader: ResLoader | null = null;
  private endWait: Done = () => {};

  constructor(
    private readonly bHuman: boolean,
    private readonly partCacheGroup: 0 | 1,
  ) {
    super();
  }

  /** Runs `call` at once, or as soon as the doll has loaded. Until then she cannot be changed. */
  whenReady(call: Done) {
    if (this.isInit) call();
    else this.once('LOADED', this, call);
  }

  // Loading. It may end within the call that starts it, if everything is in memory.

  protected build(outfit: Outfit, built: Done) {
    this.buildIn(partsOf(mgrPart.checkDefaultParts(outfit)), built);
  }
  private buildIn(parts: readonly PartId[], built: Done) {
    this.load(parts, true, (success) => {
      // The parts are loaded once more, because meanwhile the doll may have been told to wear the garment on the
      // workbench.
      if (success) this.loadParts(parts, (list) => this.assemble(list, built));
      else if (!isBodyLoaded()) this.tellOfLoss();
      else if (this.noteLost(parts)) this.buildIn(this.withSpares(parts), built);
      // Only a clip or a shadow on the skin failed to load.
      else this.assemble(parts.toSorted(byView), built);
    });
  }
  private tellOfLoss() {
    if (this.hasListener('LOST')) this.event('LOST');
    else _G.showReconnectDialog?.();
  }
  private assemble(parts: readonly PartId[], built: Done) {
    this.baseBody = _G.poolManager.get(GBody);
    this.baseBody.initBody();
    this.baseBody.setParent(this);
    this.baseFace = _G.poolManager.get(GModel, MODEL_DB_ID.face);
    this.baseFace.initFace();
    this.baseBody.addToChild(HEAD, this.baseFace);
    for (const partId of parts) this.putOn(partId);
    this.showSkin();
    this.isInit = true;
    built();
  }

  /** Loads files for the doll while touches are blocked. The newest request wins: it drops what is still loading. */
  private load(parts: readonly PartId[], withBody: boolean, loaded: (success: boolean) => void) {
    this.loader?.dispose();
    const loader = new ResLoader('RoleAvatar');
    this.loader = loader;
    mgrPart.addPartResList(parts, loader, withBody, this.bUseTempDiy);
    const endLastWait = this.endWait;
    loader.setLoadingCallback((success) => {
      this.loader = null;
      const { endWait } = this;
      // The callback may load more, and then the waiting sign stays.
      guarded('RoleAvatar.load', () => loaded(success));
      endWait();
    });
    loader.loadAll();
    if (this.loader === loader) this.endWait = beginWait(ifSilent(() => loader.giveUp()));
    endLastWait();
  }
  /** Notes the parts whose files failed to load, and returns whether there are any. */
  private noteLost(parts: readonly PartId[]): boolean {
    const missing = parts.filter((partId) => !isPartLoaded(partId, this.bUseTempDiy));
    this.lost = [...this.lost, ...missing];
    return missing.length > 0;
  }
  /**
   * A part that fails to load must not stop the doll from appearing or changing. What the player has chosen stays
   * saved.
   */
  private withSpares(parts: readonly PartId[]): PartId[] {
    // Some parts may have loaded since the doll gave up waiting for them.
    this.lost = this.lost.filter((partId) => !isPartLoaded(partId, this.bUseTempDiy));
    return parts.flatMap((partId) => (this.lost.includes(partId) ? (sparePartFor(partId, this.lost) ?? []) : partId));
  }
  /** Returns the parts in the order in which they can be put on, and whether all their files have loaded. */
  private loadParts(outfit: Outfit, loaded: (parts: PartId[], isComplete: boolean) => void) {
    const parts = partsOf(outfit).sort(byView);
    this.load(parts, false, (success) => {
      if (success) registry.mgrSzz.setLoadedParts(parts);
      loaded(parts, success);
    });
  }

  // Changing clothes. If a new change starts while another still loads, only the newest one calls back.

  /** Puts on these parts, over what the doll wears or is still loading. Parts that fail to load are left out. */
  setParts(outfit: Outfit, playChange = false, done?: Done | null) {
    if (!this.isInit) return Logger.error('Avatar尚未加载完成.');
    const change = byType(outfit);
    const wanted = { ...this.coming?.parts, ...change };
    // An ornament that still loads belongs to the dress before.
    if (change[PART_TYPE.dress] && !change[ORNAMENT_TYPE]) delete wanted[ORNAMENT_TYPE];
    if (this.coming?.isAll) return this.wearOnly(wanted, playChange, done);
    this.coming = { parts: wanted, isAll: false };
    this.loadParts(wanted, (parts, isComplete) => {
      const there = isComplete ? parts : parts.filter((partId) => isPartLoaded(partId, this.bUseTempDiy));
      this.changeInto(there, playChange, done);
    });
  }
  /**
   * Dresses the doll in what was chosen for her. Types without a choice wear their default, as they do when she is
   * built.
   */
  dress(chosen: Outfit, playChange = false, done?: Done | null) {
    this.wearOnly(mgrPart.checkDefaultParts(chosen), playChange, done);
  }
  /** Takes off everything but these parts. Without shoes among them, the doll is barefoot. */
  wearOnly(outfit: Outfit, playChange = false, done?: Done | null) {
    if (!this.isInit) return Logger.error('Avatar尚未加载完成.');
    this.coming = { parts: byType(outfit), isAll: true };
    this.loadParts(this.withSpares(partsOf(outfit)), (parts, isComplete) => {
      if (!isComplete && this.noteLost(parts)) return this.wearOnly(outfit, playChange, done);
      this.clearAll(parts);
      this.changeInto(parts, playChange, done);
    });
  }
  private changeInto(parts: readonly PartId[], playChange: boolean, done: Done | null | undefined) {
    this.coming = null;
    const changed = parts.filter((partId) => this.putOn(partId));
    this.showSkin();
    if (playChange) this.playChangeAnim(changed);
    this.onPartsChanged(parts);
    done?.();
  }
  setPart(partId: PartId, playChange = false) {
    this.setParts([partId], playChange);
  }
  /** Plays the clip in which the doll shows her new parts. */
  protected abstract playChangeAnim(changed: readonly PartId[]): void;
  protected abstract onPartsChanged(parts: readonly PartId[]): void;

  /** Returns false if the doll already wears the part as it should look. */
  private putOn(partId: PartId): boolean {
    const type = typeOf(partId);
    if (type === undefined) return false;
    const design = registry.mgrDIY.designOf(partId, this.bUseTempDiy);
    const before = this.viewMap[type];
    if (before?.partId === partId && before.design === design) return false;
    this.removePartType(type);
    const worn: Worn = { partId, design, views: [] };
    this.viewMap[type] = worn;
    for (const viewId of db.get_item_db(partId)?.viewList ?? []) {
      const view = _G.pool.get(GView);
      view.create(type, viewId, this, partId, this.partCacheGroup);
      worn.views.push(view);
    }
    return true;
  }
  /** Clothes may bring a skin that carries their shadow: one for dolls, one for human characters. */
  private showSkin() {
    const clothes = this.viewMap[PART_TYPE.dress];
    const skins = db.get_item_db(clothes?.partId)?.bodyTextures;
    const kind = this.hasHumanSkin ? 1 : 0;
    this.baseBody.loadAlbedoTexture(skins?.[kind] || SKINS[kind]);
  }
  /** Whether the doll has human skin. The character under contract decides, no matter whose outfit the doll wears. */
  private get hasHumanSkin(): boolean {
    return this.bHuman || isHuman(registry.mgrGame.character);
  }

  removePart(partId: PartId) {
    const type = typeOf(partId);
    if (type !== undefined) this.removePartType(type);
  }
  removePartType(type: PartType) {
    for (const view of this.viewMap[type]?.views ?? []) {
      view.clear();
      _G.pool.put(view);
    }
    delete this.viewMap[type];
    if (type === PART_TYPE.dress) this.removePartType(ORNAMENT_TYPE);
  }
  /** Takes off all parts but the kept ones, which lose what was painted over them. */
  clearAll(kept: readonly PartId[] = []) {
    for (const [type, { partId, views }] of this.worn) {
      if (kept.includes(partId)) for (const view of views) view.clearMaterialMask();
      else this.removePartType(type);
    }
  }

  // What the doll wears.

  private get worn(): [PartType, Worn][] {
    return Object.entries(this.viewMap).map(([type, worn]) => [Number(type), worn]);
  }
  private get views(): GView[] {
    return this.worn.flatMap(([, { views }]) => views);
  }
  /** The models of the body, the face and everything worn. */
  protected get models(): GModel[] {
    if (!this.isInit) return [];
    return [this.baseBody, this.baseFace, ...this.views.flatMap(({ model }) => model ?? [])];
  }
  getWearParts(): PartMap {
    return Object.fromEntries(this.worn.map(([type, { partId }]) => [type, partId]));
  }
  getPartByType(type: PartType): Worn | undefined {
    return this.viewMap[type];
  }
  getPartById(partId: PartId): Worn | null {
    return this.worn.find(([, worn]) => worn.partId === partId)?.[1] ?? null;
  }
  getView(modelId: ModelId): GView | null {
    return this.views.find(({ viewId }) => viewId === modelId) ?? null;
  }
  getModelByModelId(modelId: ModelId): GModel | null {
    return this.getView(modelId)?.model ?? null;
  }
  /** The part that she holds in her hand. */
  getShouChi(): Worn | undefined {
    return this.viewMap[PART_TYPE.heldInHand];
  }

  showPart(partId: PartId) {
    setVisible(this.getPartById(partId), true);
  }
  hidePart(partId: PartId) {
    setVisible(this.getPartById(partId), false);
  }
  showShouChi() {
    setVisible(this.getShouChi(), true);
  }
  hideShouChi() {
    setVisible(this.getShouChi(), false);
  }

  /**
   * For developers: swaps the model in for one of its group, or else puts on the part that has it. A group may hold
   * parts of several types, which are attached to the doll in different ways.
   */
  debug_add_model(modelId: ModelId, done: (model: GModel) => void) {
    const row = db.get_model_db(modelId);
    if (!row || !this.isInit) return;
    const tell = () => {
      const model = this.getModelByModelId(modelId);
      if (model) done(model);
    };
    const loader = new ResLoader();
    loader.addModelId(modelId);
    loader.setLoadingCallback((success) => {
      if (!success || this.destroyed) return;
      const part = Object.values(db.get_item_db_map()).find(({ viewList }) => viewList?.includes(modelId));
      const isAlike = ({ viewDb, partType }: GView) =>
        viewDb?.editType === row.editType && partType === (part?.gid ?? partType);
      const view = this.views.find(isAlike);
      if (!view) {
        if (part) this.setParts([part.id], false, tell);
        return;
      }
      const { partType } = view;
      view.clear();
      view.create(partType, modelId, this, '', this.partCacheGroup);
      tell();
    });
    loader.loadAll();
  }

  /** Returns the doll's models to the pool; with `withFiles` they are disposed of. */
  override destroy(withFiles = false) {
    if (this.destroyed) return;
    this.loader?.dispose();
    this.endWait();
    this.clearAll();
    if (this.isInit) {
      _G.poolManager.put(this.baseFace, withFiles);
      _G.poolManager.put(this.baseBody, withFiles);
    }
    this.isInit = false;
    // The next owners of these models must not be moved from here.
    Object.assign(this, { baseBody: null, baseFace: null });
    // Nobody else ends the effects around her. Other things that were attached to the doll may live on.
    for (const child of [...this.children]) if (child instanceof ParticleNode) child.destroy();
    super.destroy(false);
  }
}

function setVisible(worn: Worn | null | undefined, isVisible: boolean) {
  for (const { model } of worn?.views ?? []) if (model) model.enable = isVisible;
}

/** Sorts parts with models before those with pictures, because a picture needs the model that it goes on. */
function byView(one: PartId, other: PartId): number {
  const first = firstViewOf(one);
  const second = firstViewOf(other);
  return (first?.type ?? 0) - (second?.type ?? 0) || compareTexts(first?.id ?? '', second?.id ?? '');
}

function firstViewOf(partId: PartId) {
  const viewId = db.get_item_db(partId)?.viewList?.[0] ?? '';
  return db.get_model_db_map()[viewId];
}
