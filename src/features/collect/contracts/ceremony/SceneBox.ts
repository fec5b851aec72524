import { CoverScene } from '../../../../ui/base/CoverScene';
import type { Stage } from './Stage';

/** A ceremony. Its owner starts it once, and destroys it in its `finishCallback`. */
export abstract class SceneBox extends CoverScene {
  protected bStart = false;
  protected stage: Stage | null = null;

  constructor() {
    super();
    // A panel can be smaller than the canvas, but both have the same middle.
    this.centerX = 0;
    this.centerY = 0;
  }

  protected clearStage() {
    this.stage?.dispose();
    this.stage = null;
  }
  override destroy() {
    if (this.destroyed) return;
    this.clearStage();
    super.destroy();
  }
}
