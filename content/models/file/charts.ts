/** Finds places for the charts of all pieces in one square picture, as large as possible. */
import type { PictureMap } from '../shape/forms';

/** A surface that can be spread flat. Width and height are metres. */
export interface Flat {
  readonly width: number;
  readonly height: number;
  /** How many times finer than the others it is painted. */
  readonly detail?: number;
}

/** The place of a piece in the picture, in pixels. */
export interface Chart<Piece extends Flat = Flat> {
  readonly piece: Piece;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}
type Size = readonly [width: number, height: number];

/** Paint continues over the edge of a chart, for smaller versions of the picture. */
export const MARGIN = 3;
/** Charts are placed on a grid of this many pixels, which is quick. */
const GRAIN = 4;

/**
 * Piles charts side by side and on top of each other, each where the pile is lowest. Returns null if the picture is too
 * small.
 */
function pileUp(sizes: readonly Size[], limit: number): Size[] | null {
  const levels = new Uint16Array(limit);
  const places: Size[] = [];
  for (const [width, height] of sizes) {
    let best: Size | null = null;
    for (let x = 0; x + width <= limit; x++) {
      let y = 0;
      for (let i = x; i < x + width; i++) y = Math.max(y, levels[i]!);
      if (y + height <= limit && (!best || y < best[1])) best = [x, y];
    }
    if (!best) return null;
    levels.fill(best[1] + height, best[0], best[0] + width);
    places.push(best);
  }
  return places;
}

export function layOut<Piece extends Flat>(pieces: readonly Piece[], size: number): Chart<Piece>[] {
  const heightOf = ({ height, detail = 1 }: Piece) => height * detail;
  const byHeight = pieces.toSorted((a, b) => heightOf(b) - heightOf(a));
  const attempt = (pixelsPerMetre: number): Chart<Piece>[] | null => {
    const pixels = (metres: number, { detail = 1 }: Piece) => Math.max(4, Math.round(metres * pixelsPerMetre * detail));
    const charts = byHeight.map((piece) => ({
      piece,
      width: pixels(piece.width, piece),
      height: pixels(piece.height, piece),
    }));
    const cells = (length: number) => Math.ceil((length + 2 * MARGIN) / GRAIN);
    const places = pileUp(
      charts.map(({ width, height }) => [cells(width), cells(height)]),
      size / GRAIN,
    );
    return (
      places &&
      charts.map((chart, i) => ({
        ...chart,
        x: places[i]![0] * GRAIN + MARGIN,
        y: places[i]![1] * GRAIN + MARGIN,
      }))
    );
  };
  let best: Chart<Piece>[] = [];
  let low = 0;
  let high = 2 * size;
  while (high - low > 0.01 * high) {
    const middle = (low + high) / 2;
    const charts = attempt(middle);
    if (charts) [best, low] = [charts, middle];
    else high = middle;
  }
  return best;
}

export const inPicture =
  ({ x, y, width, height }: Chart, size: number): PictureMap =>
  (right, down) => [(x + right * width) / size, (y + down * height) / size];
