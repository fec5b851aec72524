import type { ModelId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import type { Sprite3D, Transform } from '../../../platform';
import type { GModel } from '../../../render/models/GModel';
import { putOnFace } from './faceModels';

/** A stray hair of the eyebrows. */
export class ZaMaoEffect {
  /** The tweezers must come close to this point. */
  checkTransform: Transform | null = null;
  private model: GModel | null;

  constructor(node: Sprite3D, modelId: ModelId) {
    this.model = putOnFace(modelId, node);
  }

  /** Finds the point for the tweezers, which is the model's first child. A hair whose file failed to load has none. */
  initPos() {
    this.checkTransform = this.model?.callable ? (this.model.getChildAt(0)?.transform ?? null) : null;
  }
  /** A hair that cannot be seen need not be plucked either. */
  get isClear() {
    return this.checkTransform === null;
  }
  clear() {
    if (this.model) _G.poolManager.put(this.model);
    this.model = null;
    this.checkTransform = null;
  }
  dispose() {
    this.clear();
  }
}
