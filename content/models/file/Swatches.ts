/** Several pieces of cloth in one picture, so that a whole dress is drawn at once. */
import type { PictureMap } from '../shape/forms';
import type { Drawing } from './pictures';

type Size = readonly [width: number, height: number];
interface Place {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

const WIDTH = 1024;
/** The margin that is kept free round each piece, for smaller versions of the picture. */
const EDGE = 3;

export class Swatches<Name extends string> {
  private readonly places: Readonly<Record<Name, Place>>;
  private readonly height: number;

  constructor(sizes: Readonly<Record<Name, Size>>) {
    const places = {} as Record<Name, Place>;
    let x = 0;
    let y = 0;
    let row = 0;
    const byHeight = (Object.entries(sizes) as [Name, Size][]).sort(([, a], [, b]) => b[1] - a[1]);
    for (const [name, [width, height]] of byHeight) {
      if (x + width > WIDTH) [x, y, row] = [0, y + row, 0];
      places[name] = { x, y, width, height };
      x += width;
      row = Math.max(row, height);
    }
    this.places = places;
    this.height = y + row;
  }

  /** The picture map that puts a form on the piece of this name. */
  on(name: Name): PictureMap {
    const { x, y, width, height } = this.places[name];
    const inside = (from: number, size: number, share: number, whole: number) =>
      (from + EDGE + Math.min(Math.max(share, 0), 1) * (size - 2 * EDGE)) / whole;
    return (u, v) => [inside(x, width, u, WIDTH), inside(y, height, v, this.height)];
  }

  /** Each piece is drawn in units of its own: its width and height. */
  draw(drawings: Readonly<Record<Name, string>>, pixels = 768): Drawing {
    const pieces = (Object.entries(this.places) as [Name, Place][]).map(
      ([name, { x, y, width, height }]) =>
        `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawings[name]}</svg>`,
    );
    return { width: WIDTH, height: this.height, pixels, body: pieces.join('') };
  }
}
