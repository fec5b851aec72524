import { RenderTexture } from '../../platform';

/** The canvases that are painted on. Free ones wait for the next painter of their size, with all that is on them. */
export class PaintCavas {
  private static readonly cavasPool: Record<string, RenderTexture[]> = {};

  private static freeOnes(width: number, height: number) {
    this.cavasPool[`${width}_${height}`] ??= [];
    return this.cavasPool[`${width}_${height}`]!;
  }
  static createCavas(width = 256, height = 256): RenderTexture {
    return this.freeOnes(width, height).shift() ?? Object.assign(new RenderTexture(width, height), { lock: true });
  }
  /** Gives a canvas back: once for each time that it was taken, and only when nothing shows it any more. */
  static recoverCavas(canvas: RenderTexture) {
    if (!canvas.destroyed) this.freeOnes(canvas.width, canvas.height).push(canvas);
  }
}
