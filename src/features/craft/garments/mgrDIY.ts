import type { PanelContexts } from '../../../contracts/panels';
import type { ContractIdx, GarmentId, HangingId, ItemId, ModelId, PartId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { countOf, countUp, isMarked, mark } from '../../../core/save/marks';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { DailyCount } from '../../../data/models/DailyCount';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { whenHome } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite, Texture2D } from '../../../platform';
import type { GModel } from '../../../render/models/GModel';
import { PaintedMaterial } from '../../../render/paint/PaintedMaterial';
import type { PaintCommand } from '../../../render/paint/PaintRecorder';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import type { MakeClothesModelRow, MakeClothesStyleRow } from '../../../tables/make-clothes';
import { QUEST_TYPE } from '../../../tables/progress';
import type { GarmentReward } from '../tailor/result/pay';
import { createPaintedModel, createStyleModel, removeOrnament } from './garmentModels';
import { photograph, showPhoto } from './garmentPhotos';
import { unpackLayer } from './olderDesigns';
import { type Design, designFile, type OlderDesign, olderDesignFile, SAVED } from './saved';

/** How many garments can be made for customers each day. */
const jobs = DailyCount.saved(SAVED.DIY_DAILY_COUNT, 10);
/** The shop's owner, for garments that no customer has ordered. */
const USUAL_OWNER = 1;

const garments = () => Object.values(db.get_make_clothes_model_db_map());

/** The garments that the player makes: what she can use for them, and how each one looks. */
export class mgrDIY extends _mgrBase {
  /** All garments that can be made. Menus leave out those that the player has not designed yet. */
  static diyPartMap: Record<PartId, true> = {};
  private static partPaintDatasNew: Record<PartId, Design> = {};
  private static partPaintDatas: Record<PartId, OlderDesign> = {};
  /** The last designs from the workbench. They are not saved yet, and may never be. */
  private static tempPaintDatasNew: Record<PartId, Design> = {};
  /** The unpacked pictures of designs in the old format. */
  private static cachedTextures: Record<PartId, Record<number, Texture2D>> = {};

  /** What is painted on each part: as it is on the workbench, and as it is saved. */
  static readonly tempMaterials: Record<PartId, PaintedMaterial> = {};
  static readonly cacheMaterials: Record<PartId, PaintedMaterial> = {};

  /** The next garment is only offered after this time. */
  private static nextAlertCd = 0;
  /** Garments that customers have given, but the player has not seen yet. */
  private static readonly presents: PanelContexts['PanelDIYPartGet'][] = [];
  private static arePresentsKept = false;
  /** The offers for an ad that were already counted for this visit to the workbench. */
  private static readonly statisPointDiyPartGroup = new Set<number>();

  static override onload() {
    this.readDesigns();
    this.unlockFreeThings();
    // In older records, those that were only lent for their design are missing.
    for (const { itemId } of garments()) if (this.isDiy(itemId)) this.giveGarment(itemId);
    this.diyPartMap = Object.fromEntries(garments().map(({ itemId }) => [itemId, true]));
    this.showPhotos();
    this.registerMsg({
      QUEST_STATE_CHANGE: ({ questId, questDb }) => {
        if (questId && questDb.type === QUEST_TYPE.garment) this.unlockByQuest(questId);
      },
    });
  }

  private static readDesigns() {
    this.partPaintDatas = {};
    this.partPaintDatasNew = {};
    this.tempPaintDatasNew = {};
    for (const partId of Object.keys(FileRecord.getData(SAVED.mgrDIY).savedKeys)) {
      const older = FileRecord.getDataFromFile(olderDesignFile(partId));
      const design = FileRecord.getDataFromFile(designFile(partId));
      if (older) this.partPaintDatas[partId] = older;
      if (design) this.partPaintDatasNew[partId] = design;
    }
  }
  /** From then on, all lists show the garment among the player's own parts. */
  private static giveGarment(partId: PartId) {
    if (!models.mItem.isOwned(partId)) models.mItem.addItem(partId, 1);
  }
  /** Garments from before there were photos get theirs on the hub. */
  private static showPhotos() {
    const missing = Object.keys(this.partPaintDatasNew).filter((partId) => !showPhoto(partId));
    if (missing.length > 0) whenHome(() => photograph(missing));
  }
  /** At the first start, and after the record was damaged: the workbench is useless without any garment. */
  private static unlockFreeThings() {
    if (garments().some(({ id }) => this.isPartUnlocked(id))) return;
    const free = garments().filter(({ questId, bAdv }) => !questId && !bAdv);
    for (const { itemId } of free) this.giveGarment(itemId);
    const materials = [db.get_paint_color_db_map(), db.get_paint_print_db_map(), db.get_paint_hangings_db_map()]
      .flatMap((table) => Object.values(table))
      .filter(({ defaultAmount }) => defaultAmount > 0);
    for (const { id } of [...free, ...materials]) this.unlockPart(id);
  }

  /** Opens the workbench. With `bFree` there is no customer. `covered` runs when the curtain covers the screen. */
  static startDIY(
    roleId: ContractIdx,
    styleId: number,
    rewardsData: GarmentReward | null,
    bFree: boolean,
    covered: Done,
  ) {
    mgrAlert.openGameLoading('PanelDIYOperationMain', { roleId, styleId, rewardsData, bFree }, covered);
  }

  static isCinemaFinished(): boolean {
    return FileRecord.getData(SAVED.DIY_CINEMA_FINISHED);
  }
  static setCinemaFinished() {
    FileRecord.setData(SAVED.DIY_CINEMA_FINISHED, true);
  }

  /** How many garments can still be made today. */
  static getDailyCount(): number {
    return jobs.count;
  }
  static addDailyCount(count?: number) {
    jobs.count += count || 1;
  }

  // What the player can use.

  static isPartUnlocked(id: string | number): boolean {
    return isMarked(SAVED.DIY_UNLOCKED_ITEM_IDS, id);
  }
  /** Whether the player can use everything that a style needs. */
  static canMake({ modelId, colorId, printingId, decorativeId }: Readonly<MakeClothesStyleRow>): boolean {
    const garment = modelId && garments().find((row) => row.modelId === modelId)?.id;
    return [garment, colorId, printingId, decorativeId].every((id) => !id || this.isPartUnlocked(id));
  }
  static unlockPart(id: string | number) {
    mark(SAVED.DIY_UNLOCKED_ITEM_IDS, id);
  }
  /** Unlocks a garment, and adds it to the player's parts. */
  private static unlockGarment(id: GarmentId, itemId: ItemId) {
    this.unlockPart(id);
    models.mItem.addItem(itemId, 1);
  }
  /** The garment that the player still gets for designing for this customer. None if an ad has already given it. */
  static garmentToEarn(customer: ContractIdx): Readonly<MakeClothesModelRow> | null {
    const garment = db.get_make_clothes_model_db(db.get_make_clothes_customer_db_map()[customer]?.modelId);
    const isOpen = garment?.questId && models.mQuest.isUpdatable(garment.questId) && !this.isPartUnlocked(garment.id);
    return isOpen ? garment : null;
  }
  /** Runs something that may end a quest. If it brings a garment, that is only shown by `showPresents`. */
  static keepPresentsBack(call: Done) {
    this.arePresentsKept = true;
    try {
      call();
    } finally {
      this.arePresentsKept = false;
    }
  }
  /** Shows the garments that were kept back, and returns whether there are any. */
  static showPresents(): boolean {
    const presents = this.presents.splice(0);
    for (const present of presents) mgrAlert.openPanelLoading('PanelDIYPartGet', present);
    return presents.length > 0;
  }
  private static unlockByQuest(questId: string) {
    const { mQuest } = models;
    if (!mQuest.isCommitable(questId) && !mQuest.isFinish(questId)) return;
    for (const { id, itemId } of garments().filter((row) => row.questId === questId && !this.isPartUnlocked(row.id))) {
      this.unlockGarment(id, itemId);
      const customer = Object.values(db.get_make_clothes_customer_db_map()).find(({ modelId }) => modelId === id);
      const roleId = customer?.id ?? USUAL_OWNER;
      this.presents.push({ roleId, partId: itemId });
    }
    if (!this.arePresentsKept) this.showPresents();
  }

  /** How many ads were watched for a garment. */
  static getModelAdvCount(modelId: GarmentId): number {
    return countOf(SAVED.DIY_MODEL_ADV_COUNT, modelId);
  }
  /** What the button of a garment's ad says: how many of its ads were watched, or that the first one unlocks it. */
  static adLabelOf({ id, advCount = 1 }: Readonly<MakeClothesModelRow>): string {
    return advCount > 1 ? `${this.getModelAdvCount(id)}/${advCount}` : '解锁';
  }
  /** Counts an ad for a garment, and unlocks it with the last one. Returns false if the player already has it. */
  static addModelAdvCount(modelId: GarmentId, onUnlocked?: Done): boolean {
    const row = db.get_make_clothes_model_db(modelId);
    if (!row || this.isPartUnlocked(modelId)) return false;
    if (countUp(SAVED.DIY_MODEL_ADV_COUNT, modelId) < (row.advCount ?? 1)) return true;
    this.unlockGarment(modelId, row.itemId);
    onUnlocked?.();
    return true;
  }
  /** Sometimes offers a garment for ads. */
  static tryAlertPrompt() {
    if (_G.isGuiding || !Mathf.randomEnable(db.cop.diy_model_prompt_ratio) || Timer.time < this.nextAlertCd) return;
    const offered = garments().filter(
      ({ id, bAdv }) => bAdv && !this.isPartUnlocked(id) && mgrAdv.checkActive('unlock_diy_part'),
    );
    const garment = randomOne(offered);
    if (!garment) return;
    mgrAlert.openPanelLoading('PanelDIYPartAdv', { modelId: garment.id });
    mgrAdv.statisVideoShow('unlock_diy_part');
    this.nextAlertCd = Timer.time + db.cop.diy_model_prompt_cd;
  }
  /** Counts an offer for an ad, once per visit to the workbench. */
  static countOffer(id: number) {
    if (this.statisPointDiyPartGroup.has(id)) return;
    this.statisPointDiyPartGroup.add(id);
    mgrAdv.statisVideoShow('unlock_diy_part');
  }
  static clearStatisPointDiyPartGroup() {
    this.statisPointDiyPartGroup.clear();
  }

  // Designs. `temporary` means the one from the workbench.

  /** Takes a design from the workbench. It is lost when the game ends, unless it is saved. */
  static cacheDiy(partId: PartId, paintCommands: PaintCommand[], decId: HangingId | undefined, modelId: GarmentId) {
    this.tempPaintDatasNew[partId] = { paintCommands, decId, modelId };
    this.tempMaterials[partId]?.destroy();
    for (const texture of Object.values(this.cachedTextures[partId] ?? {})) texture.destroy();
    delete this.cachedTextures[partId];
  }
  /** The last design from the workbench. */
  static newDesignOf(partId: PartId): Design | undefined {
    return this.tempPaintDatasNew[partId];
  }
  /** Saves a new design. If that fails, the player is told, and the old design stays. */
  static saveDiy(partId: PartId, design = this.newDesignOf(partId)): boolean {
    if (!design) return false;
    const file = designFile(partId);
    if (!FileRecord.setDataToFile(file, design)) {
      mgrAlert.alertText('空间不够，这件衣服没能保存下来～');
      return false;
    }
    const { savedKeys } = FileRecord.getData(SAVED.mgrDIY);
    FileRecord.setData(SAVED.mgrDIY, { savedKeys: { ...savedKeys, [partId]: file.name } });
    this.partPaintDatasNew[partId] = design;
    this.cacheMaterials[partId]?.destroy();
    photograph([partId]);
    // It may only have been lent for this design.
    this.giveGarment(partId);
    return true;
  }

  static designOf(partId: PartId, temporary?: boolean): Design | OlderDesign | undefined {
    if (temporary) return this.newDesignOf(partId);
    return this.partPaintDatasNew[partId] ?? this.partPaintDatas[partId];
  }
  static isDiy(partId: PartId, temporary?: boolean): boolean {
    return this.designOf(partId, temporary) !== undefined;
  }
  /** The steps in which the garment was painted. Designs in the old format have none. */
  static getPartPaintCommands(partId: PartId, temporary?: boolean): PaintCommand[] | undefined {
    const design = this.designOf(partId, temporary);
    return design && 'paintCommands' in design ? design.paintCommands : undefined;
  }
  /** What these steps paint, for all dolls that wear it. If nobody wears it yet, it is painted now. */
  static paintOf(partId: PartId, temporary: boolean): PaintedMaterial | null {
    const steps = this.getPartPaintCommands(partId, temporary);
    if (!steps) return null;
    const materials = temporary ? this.tempMaterials : this.cacheMaterials;
    const known = materials[partId];
    if (known && !known.destroyed) return known;
    const painted = new PaintedMaterial(steps, mgrPanel.getLayerNode(PANEL_LAYER.BOTTOM));
    materials[partId] = painted;
    return painted;
  }
  /** The ornament. The doll also wears the item that belongs to it. */
  static getPartDec(partId: PartId, temporary?: boolean): HangingId | undefined {
    return this.designOf(partId, temporary)?.decId;
  }
  /** The model of the unpainted garment. */
  static getPartModelId(partId: PartId, temporary?: boolean): ModelId | undefined {
    const design = this.designOf(partId, temporary);
    return db.get_make_clothes_model_db(design?.modelId)?.modelId;
  }
  /** A layer of a design in the old format; null if there is none. */
  static getPartTexture2d(partId: PartId, layer: number, temporary?: boolean): Texture2D | null {
    if (temporary || this.partPaintDatasNew[partId]) return null;
    const known = this.cachedTextures[partId]?.[layer];
    if (known) return known;
    const packed = this.partPaintDatas[partId]?.[`layer${layer}` as 'layer1'];
    const texture = packed ? unpackLayer(packed) : null;
    if (texture) this.cachedTextures[partId] = { ...this.cachedTextures[partId], [layer]: texture };
    return texture;
  }
  /** The colours of a design in the old format, as a picture. */
  static getPartTexture(partId: PartId): Texture2D | null {
    return this.getPartTexture2d(partId, 1);
  }

  // Garments without a doll. Their painting needs an owner, and ends with it.

  /** The garment as it is on the workbench, with its ornament. */
  static createDrawedDIYPartModel(partId: PartId, owner: Sprite): GModel | null {
    const design = this.newDesignOf(partId);
    return design ? createPaintedModel(design, owner) : null;
  }
  /**
   * One of the player's garments in the style that a customer wants. @public For customers who know the player's
   * garments.
   */
  static createPreviewDIYPartModel(styleId: number, owner: Sprite): GModel | null {
    const garment = randomOne(garments().filter(({ id }) => this.isPartUnlocked(id)));
    const style = db.get_make_clothes_style_db(styleId);
    return garment && style ? createStyleModel(garment.modelId, style, owner) : null;
  }
  /** Removes the ornament from such a garment. */
  static recoverPreviewDiyModel(model: GModel) {
    removeOrnament(model);
  }
}

registry.mgrDIY = mgrDIY;
declare module '../../../core/registry' {
  interface Registry {
    mgrDIY: typeof mgrDIY;
  }
}
