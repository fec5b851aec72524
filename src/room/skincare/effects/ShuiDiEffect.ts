import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import type { Sprite3D, XY } from '../../../platform';
import type { GModel } from '../../../render/models/GModel';
import { fadeOut, putOnFace, takeOffFace } from './faceModels';

/** A drop of water on a node of the face. */
export class ShuiDiEffect {
  isClear = false;
  private readonly model: GModel;

  /** `pos` is where the node appears on the stage. */
  constructor(
    node: Sprite3D,
    readonly name: string,
    readonly pos: Readonly<XY>,
  ) {
    this.model = putOnFace(MODEL_DB_ID.ty_shuidi, node);
    this.model.setRotation(0, 90, 0);
  }

  clear() {
    if (this.isClear) return;
    this.isClear = true;
    this.model.callIfLoaded(() => fadeOut(this.model));
  }
  dispose() {
    takeOffFace(this.model);
  }
}
