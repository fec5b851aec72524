import type { AnimationId, ModelId } from '../../contracts/rows';
import type { ResLoader } from '../../core/load/ResLoader';
import { Sprite3D } from '../../platform';
import { CartoonMaterial } from '../../render/materials/CartoonMaterial';
import { MATERIAL_STATE } from '../../render/materials/MATERIAL_STATE';
import type { GameMaterial } from '../../render/models/GModel';
import type { CpNpcRow } from '../../tables/partners';
import { NpcModel } from './NpcModel';

const HEAD = 'toufa_guadian';
/** The height of the screen from its bottom, -1, to its top, 1. */
const WHOLE_SCREEN = 2;

/** Another character: a judge, a partner or an opponent. She has three whole models and no wardrobe. */
export class NpcAvatar extends Sprite3D {
  readonly body: NpcModel;
  readonly face: NpcModel;
  readonly hair: NpcModel;

  static addPreloadRes(loader: ResLoader, { bodyModelId, faceModelId, hairModelId }: Readonly<CpNpcRow>) {
    loader.addModelId(bodyModelId, faceModelId, hairModelId);
  }

  static of({ bodyModelId, faceModelId, hairModelId }: Readonly<CpNpcRow>) {
    return new NpcAvatar(bodyModelId, faceModelId, hairModelId);
  }

  constructor(bodyId: ModelId, faceId: ModelId, hairId: ModelId) {
    super();
    this.body = new NpcModel(bodyId);
    this.face = new NpcModel(faceId);
    this.hair = new NpcModel(hairId);
    this.body.setParent(this);
    for (const model of [this.face, this.hair]) this.body.addToChild(HEAD, model);
  }

  playAnimations(body: readonly AnimationId[], face: readonly AnimationId[], loop = true, fade = 0.1) {
    this.body.playAnims(fade, body, loop);
    this.face.playAnims(fade, face, loop);
  }
  onceAnimExit<Caller extends object>(caller: Caller, listener: (this: Caller, id: AnimationId) => void) {
    this.body.once('Exit', caller, listener);
  }
  onAnimExit<Caller extends object>(caller: Caller, listener: (this: Caller, id: AnimationId) => void) {
    this.body.on('Exit', caller, listener);
  }

  changeToFireRim() {
    this.showRim(MATERIAL_STATE.fireRim);
  }
  changeToWaterRim() {
    this.showRim(MATERIAL_STATE.waterRim);
  }
  private showRim(state: number) {
    this.changeMaterials((material) => material.setState(state));
  }
  /** With a glowing rim the figure fades towards the bottom of the screen. This shows all of it, even in close-ups. */
  showWhole() {
    this.changeMaterials((material) => {
      if (material instanceof CartoonMaterial) material.alphaLimitOffset = WHOLE_SCREEN;
    });
  }
  /** Changes body and hair as soon as they have loaded. The face stays as it is. */
  private changeMaterials(change: (material: GameMaterial) => void) {
    for (const model of [this.body, this.hair]) model.changeMaterials(change);
  }
  /** @public For figures far away. Near the camera, the head shows through the hair meanwhile. */
  fadeout(seconds?: number) {
    for (const model of [this.body, this.face, this.hair]) model.playFadoutAnim(seconds);
  }

  override destroy() {
    if (this.destroyed) return;
    for (const model of [this.hair, this.face, this.body]) model.dispose();
    super.destroy();
  }
}
