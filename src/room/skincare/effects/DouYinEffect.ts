import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import type { Sprite3D } from '../../../platform';
import type { GModel } from '../../../render/models/GModel';
import { putOnFace, setFaded, takeOffFace } from './faceModels';

/** The marks take this many of the face's nodes, from the start of the list. Drops of water take the others. */
export const MARK_COUNT = 3;

/** An acne mark on a node of the face. It fades with each rub. */
export class DouYinEffect {
  /** The time of the last rub. */
  lastTime = 0;
  private progress = 0;
  private readonly model: GModel;

  constructor(
    node: Sprite3D,
    readonly name: string,
  ) {
    this.model = putOnFace(MODEL_DB_ID.ty_douyin, node);
    this.model.setRotation(0, 90, 0);
  }

  get isClear() {
    return this.progress >= 1;
  }
  /** Rubs away this share of the mark. */
  clear(step: number) {
    if (this.isClear) return;
    this.progress += step;
    setFaded(this.model, Math.min(1, this.progress));
  }
  dispose() {
    takeOffFace(this.model);
  }
}
