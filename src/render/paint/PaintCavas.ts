import { RenderTexture } from '../../platform';

/** The canvases that are painted on. Free ones wait for the next painter of their size, with all that is on them. */
export class PaintCavas {
  private static readonly cavasPool: Record<string, RenderTexture[]> = {};

  private static freeOnes(width: number, height: number) {
    this.cavasPool[`${width}_${height}`] ??= [];
    return this.cavasPool[`${width}_${height}`]!;
  }
  static createCavas(width = 256, height = 256): RenderTexture {
    const free = this.freeOnes(width, height);
    let canvas = free.shift();
    // A clean-up may have taken those that waited.
    while (canvas?.destroyed) canvas = free.shift();
    return Object.assign(canvas ?? new RenderTexture(width, height), { lock: true });
  }
  /** Gives a canvas back: once for each time that it was taken, and only when nothing shows it any more. */
  static recoverCavas(canvas: RenderTexture) {
    if (canvas.destroyed) return;
    canvas.lock = false;
    this.freeOnes(canvas.width, canvas.height).push(canvas);
  }
  /** Leaves a finished picture to the materials that show it. It goes at the first clean-up after the last of them. */
  static leaveCavas(canvas: RenderTexture) {
    canvas.lock = false;
  }
}
