import { RenderTexture, timer } from '../../platform';

/** How many milliseconds an unused canvas is kept. Each takes 9 MB. */
const REST = 500;

/**
 * A canvas for painting. After its painting is finished, it stays for as long as something shows it. Then it is kept
 * for a moment, with its old contents, so that the next painting of this size can use it.
 */
export class PaintCavas extends RenderTexture {
  /** The unused canvases, the oldest first. */
  private static readonly cavasPool = new Set<PaintCavas>();

  override isFlat = true;

  static createCavas(width = 256, height = 256): PaintCavas {
    const isRight = (canvas: PaintCavas) => canvas.width === width && canvas.height === height;
    const canvas = [...this.cavasPool].find(isRight) ?? new PaintCavas(width, height);
    this.cavasPool.delete(canvas);
    return Object.assign(canvas, { lock: true });
  }
  /** Call this once for each canvas that was created, when its painting is finished. */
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
