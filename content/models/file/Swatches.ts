/** Several pieces of cloth in one picture, so that a whole dress is drawn at once. */
import type { PictureMap } from '../shape/forms';
import { clamp } from '../shape/numbers';
import type { Drawing } from './pictures';

type Size = readonly [width: number, height: number];
interface Place {
  /** The units in which the piece is drawn. */
  readonly size: Size;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** The size of a piece that is one material, drawn as a ball of it. */
export const solid: Size = [64, 64];

const WIDTH = 1024;
/** The free margin around each piece, for smaller versions of the picture. */
const EDGE = 3;

export class Swatches<Name extends string> {
  private readonly places: Readonly<Record<Name, Place>>;
  private readonly width: number;
  private readonly height: number;

  constructor(sizes: Readonly<Record<Name, Size>>) {
    const places = {} as Record<Name, Place>;
    let x = 0;
    let y = 0;
    let row = 0;
    const whole = Object.values<Size>(sizes).reduce((sum, [width]) => sum + width, 0);
    this.width = Math.min(2 ** Math.ceil(Math.log2(whole)), WIDTH);
    const byHeight = (Object.entries(sizes) as [Name, Size][]).sort(([, a], [, b]) => b[1] - a[1]);
    // The pieces are stretched to fill the whole sheet. At the edges of folds, the graphics card also reads what lies
    // beside a piece, and a free place would draw dark dots there. The last piece of a row becomes the widest: list
    // plain ones last, so that the file stays small.
    for (const [i, [name, size]] of byHeight.entries()) {
      const [width, height] = size;
      const next = byHeight[i + 1];
      const isLast = !next || x + width + next[1][0] > this.width;
      if (x === 0) row = height;
      places[name] = { size, x, y, width: isLast ? this.width - x : width, height: row };
      [x, y] = isLast ? [0, y + row] : [x + width, y];
    }
    this.places = places;
    this.height = y;
  }

  /** The picture map that puts a form on the piece of this name. */
  on(name: Name): PictureMap {
    const { size, x, y, width, height } = this.places[name];
    const inside = (from: number, size: number, share: number, whole: number) =>
      (from + EDGE + clamp(share) * (size - 2 * EDGE)) / whole;
    const map = (u: number, v: number) => [inside(x, width, u, this.width), inside(y, height, v, this.height)] as const;
    return Object.assign(map, { isSolid: size === solid });
  }

  /** Each piece is drawn in units of its own: the width and height that it was given. */
  draw(drawings: Readonly<Record<Name, string>>, pixels = 768): Drawing {
    const pieces = (Object.entries(this.places) as [Name, Place][]).map(
      ([name, { size, x, y, width, height }]) =>
        `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 ${size.join(' ')}" ` +
        `preserveAspectRatio="none">${drawings[name]}</svg>`,
    );
    return { width: this.width, height: this.height, pixels, body: pieces.join('') };
  }
  /** The same for a picture that is partly transparent. */
  drawLayer(drawings: Readonly<Record<Name, string>>, pixels?: number): Drawing {
    return { ...this.draw(drawings, pixels), isLayer: true };
  }
}
