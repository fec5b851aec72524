import type { Done } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { ResLoader } from '../../core/load/ResLoader';
import { clearTween, tween } from '../../core/motion/tween';
import { Mathf } from '../../core/tools/Mathf';
import { findChild } from '../../core/tools/nodes';
import { db } from '../../data/tables/db';
import { loader, type Renderer, SkinnedMeshRenderer, type Sprite3D, Vector4 } from '../../platform';
import type { MaterialDataRow } from '../../tables/looks';
import { findSkinnedMeshSprite } from '../../ui/helper/nodes';
import { BoneBinder } from '../bones/BoneBinder';
import { CartoonMaterial } from '../materials/CartoonMaterial';
import { cloudNoise } from '../materials/cloudNoise';
import { MATERIAL_STATE } from '../materials/MATERIAL_STATE';
import { mgrMaterial } from '../materials/mgrMaterial';
import { PaintMaterialTest } from '../materials/PaintMaterialTest';
import { rendererOf } from '../tools/rendererOf';
import { Model } from './Model';

export type GameMaterial = CartoonMaterial | PaintMaterialTest;

const FACE_MESH = 'ty_lian00';
const FACE_SLOTS = 11;
/** Two material slots of the face: the pattern that may burn, and the skin. */
const FACE_PATTERN = 3;
const FACE_SKIN = 8;

const SKELETON = 'Bip001';

const white = () => new Vector4(1, 1, 1, 1);
const picture = (url: string) => loader.getRes(url, 'texture2D');

/**
 * A model with the game's own materials. It is set up once as a part, a face or a painted thing, and does not change
 * after that.
 */
export class GModel extends Model {
  private isSetUp = false;
  /** The model's own materials, in the order of the slots. */
  sharedMaterials: readonly GameMaterial[] = [];
  private boneBinder: BoneBinder | null = null;
  /** Grows each time the model returns to the pool, so that late calls for one user do not reach the next. */
  private uses = 0;

  /**
   * Copies the nodes of tree `a` that are missing in tree `b`, compared by name, except those whose name matches
   * `skip`.
   * @public For models that lack nodes of another one.
   */
  static syncNodeA2NodeB(a: Sprite3D, b: Sprite3D, skip?: RegExp) {
    const copy = (node: Sprite3D, parent: Sprite3D | null) => {
      if (!skip || node.name.search(skip) < 0) parent?.addChild(node.clone());
    };
    if (a.name !== b.name) return copy(a, b.parent);
    for (const child of a.children) {
      const twin = b.getChildByName(child.name);
      if (twin) GModel.syncNodeA2NodeB(child, twin, skip);
      else copy(child, b);
    }
  }

  get sharedMaterial(): GameMaterial {
    return this.sharedMaterials[0]!;
  }
  /** The renderer of the first direct child that shows a mesh. */
  get renderer(): Renderer | null {
    return this.resNode ? (renderersOf(this.resNode)[0] ?? null) : null;
  }
  /** What a finger paints on: the face itself, or the first skinned mesh. */
  get skinnedMeshSprite(): Sprite3D | null {
    if (!this.callable) return null;
    return this.getChild(FACE_MESH) ?? findSkinnedMeshSprite(this.resNode, true);
  }

  /** Sets the model up as a thing or a garment. With `bindBones` it moves with the bones of the body. */
  initPart(bindBones = false, body?: GModel, dynamicBones = true) {
    this.callIfLoaded(() => {
      if (bindBones && body) this.bindTo(body);
      this.setUp(() => {
        if (dynamicBones) mgrMaterial.useDynamicBone(this.resNode, this.modelId);
        return mgrMaterial.setCartonShader(this.resNode, this.modelId);
      });
    });
  }
  /** Sets the model up as something that can be painted on or dissolve. */
  initPaint() {
    this.callIfLoaded(() => this.setUp(() => mgrMaterial.setDrawShader(this.resNode)));
  }
  initFace() {
    this.callIfLoaded(() => {
      this.setUp(() => this.createFaceMaterials());
      this.keepStill();
    });
  }
  /** From now on the model's first clip does not start by itself. */
  protected keepStill() {
    const layer = this.getAnimator()?.layers[0];
    if (layer) layer.playOnWake = false;
  }
  private setUp(createMaterials: () => readonly GameMaterial[]) {
    if (this.isSetUp) return;
    this.isSetUp = true;
    this.sharedMaterials = createMaterials();
  }
  private createFaceMaterials() {
    const renderer = this.getChild(FACE_MESH)?.getComponent(SkinnedMeshRenderer);
    if (!renderer) return [];
    const materials = renderer.sharedMaterials.slice(0, FACE_SLOTS).map((source, slot) => {
      if (!source || (slot !== FACE_PATTERN && slot !== FACE_SKIN)) return mgrMaterial.createPaintShader(source);
      const info = mgrMaterial.getMaterial(this.modelId, FACE_MESH, slot);
      const material = mgrMaterial.createCartoonShader(info, source);
      if (slot !== FACE_PATTERN) return material;
      return Object.assign(material, { isFacePart: true, renderMode: CartoonMaterial.RENDERMODE_TRANSPARENT });
    });
    renderer.sharedMaterials = materials;
    // The tables refer to the slots by number: an empty one keeps its place, with a material that nothing shows.
    return materials.map((material) => material ?? new PaintMaterialTest());
  }
  /** For developers: creates the materials again from the current settings. */
  debug_reset_shader() {
    this.callIfLoaded(() => mgrMaterial.setCartonShader(this.resNode, this.modelId, false));
  }

  private bindTo(body: GModel) {
    if (this.boneBinder) return;
    const bodyRoot = body.getChild(SKELETON);
    const ownRoot = this.getChild(SKELETON);
    const renderers = renderersOf(this.resNode).filter((renderer) => renderer instanceof SkinnedMeshRenderer);
    if (!bodyRoot || !ownRoot || !renderers.length) return;
    this.boneBinder = new BoneBinder();
    this.boneBinder.rebindBone(bodyRoot, ownRoot, renderers);
    this.boneBinder.useDyBone(body.resNode, this.modelId);
  }
  /** Whether the bones of the body move the model. */
  get isBoundToBody(): boolean {
    return this.boneBinder !== null;
  }
  removeDyBone() {
    this.boneBinder?.unbindBone();
    this.boneBinder?.unuseDyBone();
    this.boneBinder = null;
  }

  /** Attaches a child to the node with this name, at any depth. */
  addToChild(nodeName: string, child: Model | Sprite3D) {
    this.callIfLoaded(() => {
      const node = findChild(this.resNode, nodeName);
      if (!node) Logger.error('找不到子节点：', nodeName);
      const parent = node ?? this.resNode;
      if (child instanceof Model) child.setParent(parent);
      else parent.addChild(child);
    });
  }

  /** Makes slots, by default all, burn as a row of `material_data_db` says. Does nothing without a row. */
  setMaterialData(key: string, slots?: readonly number[]) {
    const row = db.get_material_data_db_map()[key];
    if (row) this.callIfLoaded(() => this.loadMaterialData(row, slots));
  }
  private loadMaterialData(row: MaterialDataRow, slots: readonly number[] | undefined) {
    const { uses } = this;
    const queue = new ResLoader();
    queue.addTexture2D(row.maskTexture, row.renderTexture, row.noiseTexture);
    queue.setLoadingCallback(() => {
      if (this.isDisposed || uses < this.uses) return;
      const materials = slots ? slots.map((slot) => this.sharedMaterials[slot]) : this.sharedMaterials;
      for (const material of materials) if (material instanceof CartoonMaterial) burn(material, row);
    });
    queue.loadAll();
  }

  /** Prepares the model for dissolving by height. */
  enableDis(on: boolean) {
    this.changeMaterials((material) => {
      material.disNoiseTexture = on ? cloudNoise() : null;
    });
  }
  /** Hides what is below a height: -1 is the bottom of the screen, 1 the top. */
  setDisValue(place: number) {
    this.changeMaterials((material) => material.setClipPos(place));
  }
  /** Changes the materials as soon as the model has loaded. */
  changeMaterials(change: (material: GameMaterial) => void) {
    this.callIfLoaded(() => {
      for (const material of this.sharedMaterials) change(material);
    });
  }
  playDisAnim(seconds = 0.5, from = -1, to = 1) {
    this.callIfLoaded(() => {
      this.setDisValue(from);
      this.animate(this.resNode, seconds, (progress) => this.setDisValue(Mathf.lerp(from, to, progress)));
    });
  }
  playFadoutAnim(seconds = 0.5, from = -1) {
    this.callIfLoaded(() => {
      this.setDisValue(from);
      this.animate(this.resNode, seconds, (progress) =>
        this.changeMaterials((material) => {
          material.alpha = 1 - progress;
        }),
      );
    });
  }

  /** Prepares the model for being covered with a colour, along the clouds of the noise. */
  enableDisToWhite(on: boolean, color = white()) {
    this.changeMaterials((material) => {
      if (!(material instanceof CartoonMaterial)) return;
      material.disNoiseTexture = on ? cloudNoise() : null;
      material.disColor = color;
      material.setDisToWhiteState(on);
    });
  }
  /** Turns the model white, then lets it vanish. @public For a thing that turns into light. */
  playDis2WhiteAnim(seconds = 0.5, done: Done = () => {}) {
    this.cover(seconds, white(), 0, 1, done);
  }
  playColor2NormalAnim(seconds = 0.5, color = white(), done: Done = () => {}) {
    this.cover(seconds, color, 1, 0, done);
  }
  private cover(seconds: number, color: Vector4, from: number, to: number, done: Done) {
    this.callIfLoaded(() => {
      this.setDisValue(from);
      this.enableDisToWhite(true, color);
      const show = (progress: number) => this.setDisValue(Mathf.lerp(from, to, progress));
      this.animate(this, seconds, show, () => {
        done();
        this.enableDisToWhite(false);
      });
    });
  }
  /** Calls `show` with the progress in every frame, and ends the target's earlier tweens. */
  private animate(target: object, seconds: number, show: (progress: number) => void, done: Done = () => {}) {
    tween(target, true).during(seconds, show).call(done).start();
  }

  override unuse() {
    this.uses += 1;
    this.removeDyBone();
    this.resetLook();
    super.unuse();
  }
  /** Undoes all fading and dissolving, so that the next user gets the whole model. */
  private resetLook() {
    clearTween(this);
    clearTween(this.resNode);
    this.enableDisToWhite(false);
    this.enableDis(false);
    this.setDisValue(-1);
    this.changeMaterials((material) => {
      material.alpha = null;
      material.setToNormal();
    });
  }
  override dispose() {
    this.removeDyBone();
    mgrMaterial.unuseDynamicBone(this.resNode, this.modelId);
    for (const material of this.sharedMaterials) material.destroy();
    this.sharedMaterials = [];
    super.dispose();
  }
}

/** The renderers of a node's direct children. */
function renderersOf(node: Sprite3D): Renderer[] {
  return node.children.flatMap((child) => rendererOf(child) ?? []);
}

function burn(material: CartoonMaterial, row: MaterialDataRow) {
  if (row.state === 'fire' || row.state === 'water') material.setState(MATERIAL_STATE.burning);
  else Logger.error('GView.changeMat 暂时不支持其他状态材质', row.state);
  if (row.maskTexture) material.maskTexture = picture(row.maskTexture);
  if (row.noiseTexture) material.noiseTexture = picture(row.noiseTexture);
  if (row.renderTexture) material.fireTexture = picture(row.renderTexture);
  if (row.speed) material.startTime(row.speed);
  if (row.renderQueue) material.renderQueue = row.renderQueue;
}
