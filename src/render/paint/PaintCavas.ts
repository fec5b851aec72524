import { RenderTexture, timer } from '../../platform';

/** How many milliseconds an unused canvas waits for the next painter. Each takes 9 MB. */
const REST = 500;

/**
 * A canvas for painting. Its painter gives it back, but what he has painted stays for as long as somebody shows it.
 * Then it waits a moment for the next painter who needs its size, with its old contents, and ends.
 */
export class PaintCavas extends RenderTexture {
  /** The unused canvases, the oldest first. */
  private static readonly cavasPool = new Set<PaintCavas>();

  static createCavas(width = 256, height = 256): PaintCavas {
    const isRight = (canvas: PaintCavas) => canvas.width === width && canvas.height === height;
    const canvas = [...this.cavasPool].find(isRight) ?? new PaintCavas(width, height);
    this.cavasPool.delete(canvas);
    return Object.assign(canvas, { lock: true });
  }
  /** Gives a canvas back: once for each time it was taken. */
  static recoverCavas(canvas: PaintCavas) {
    canvas.lock = false;
    canvas.restIfUnused();
  }
  private static endUnused() {
    for (const canvas of this.cavasPool) canvas.destroy();
  }

  override removeReference() {
    super.removeReference();
    this.restIfUnused();
  }
  private restIfUnused() {
    if (this.lock || this._referenceCount > 0 || this.destroyed) return;
    PaintCavas.cavasPool.add(this);
    timer.once(REST, PaintCavas, PaintCavas.endUnused);
  }
  override destroy() {
    PaintCavas.cavasPool.delete(this);
    super.destroy();
  }
}
