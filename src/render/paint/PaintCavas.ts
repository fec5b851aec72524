import { RenderTexture } from '../../platform';

/** The canvases for painting. Unused ones wait for the next painter that needs their size, with their old contents. */
export class PaintCavas {
  private static readonly cavasPool: Record<string, RenderTexture[]> = {};

  private static freeOnes(width: number, height: number) {
    const size = `${width}_${height}`;
    this.cavasPool[size] ??= [];
    return this.cavasPool[size];
  }
  static createCavas(width = 256, height = 256): RenderTexture {
    const free = this.freeOnes(width, height);
    let canvas = free.shift();
    // Garbage collection may have freed the waiting ones.
    while (canvas?.destroyed) canvas = free.shift();
    return Object.assign(canvas ?? new RenderTexture(width, height), { lock: true });
  }
  /** Returns a canvas: once for each time it was taken, and only when nothing shows it any more. */
  static recoverCavas(canvas: RenderTexture) {
    if (canvas.destroyed) return;
    canvas.lock = false;
    this.freeOnes(canvas.width, canvas.height).push(canvas);
  }
  /** Leaves a finished picture to the materials that show it. Garbage collection frees it after the last of them. */
  static leaveCavas(canvas: RenderTexture) {
    canvas.lock = false;
  }
}
