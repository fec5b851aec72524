import { _G } from '../../../../core/_G';
import { Box } from '../../../../platform';
import type { Stage } from './Stage';

/**
 * A scene that covers the canvas and blocks all touches. Its owner adds it to a layer or a panel, starts it once, and
 * destroys it in its `finishCallback`.
 */
export abstract class SceneBox extends Box {
  protected bStart = false;
  protected stage: Stage | null = null;

  constructor() {
    super();
    this.width = _G.canvasWidth;
    this.height = _G.canvasHeight;
    // A panel can be smaller than the canvas, but both have the same middle.
    this.centerX = 0;
    this.centerY = 0;
    for (const touch of ['mousedown', 'mousemove', 'mouseup'] as const) this.on(touch, this, () => {});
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
