/**
 * The steps of a recorded painting. Saved designs consist of them, so neither their names nor their values may change.
 */
import type { BrushId, PaintColorId, PaintPrintId } from '../../contracts/rows';
import type { XY } from '../../platform';

/** Canvases are referred to by name. */
type Canvas = string;
type PictureUrl = string;
/** Which channels get the paint. */
export type Channels = [red: boolean, green: boolean, blue: boolean, alpha: boolean];
/** A row of the colours or prints, or another canvas. */
export type Paint = PaintColorId | PaintPrintId | Canvas;
/** The slot in which a material shows a picture, by the name of its property. */
type Slot = string;

/**
 * All stamps into the mask at one place. `flowRate` is the sum of theirs. The values from `target` on matter only in
 * the last place of a series.
 */
type Stamp = [
  flowRate: number,
  mask: Canvas,
  scaledU: number,
  scaledV: number,
  brush: BrushId,
  target: Canvas,
  base: Canvas,
  paint: Paint,
  slot: Slot,
  ...Channels,
];
/** A picture as paint. */
export type PicturePaint = [
  paint: PictureUrl,
  tilingOffset: number[],
  ...Channels,
  rotation: number,
  scale: number,
  slot: Slot,
];

export interface PaintSteps {
  /** Creates a canvas. */
  CC: [canvas: Canvas, width: number, height: number];
  /** Resets a canvas to transparent black. */
  RB: [canvas: Canvas];
  /** Resets a canvas to white. */
  RW: [canvas: Canvas];
  /** Resets a canvas to a picture. */
  RST: [canvas: Canvas, picture: PictureUrl];
  /** Fills the chosen channels of a canvas. */
  FTP: [canvas: Canvas, scratch: Canvas, channels: number[]];
  /** Clears all channels of a canvas except the chosen ones. */
  CTP: [canvas: Canvas, scratch: Canvas, channels: number[]];
  /** Stamps on the current canvas. */
  D: [scaledU: number, scaledV: number, brush: BrushId];
  /** Swaps the names of two canvases. */
  SF: [one: Canvas, other: Canvas];
  /** Makes a canvas the current one. */
  SC: [canvas: Canvas];
  /** Makes the material show a canvas. */
  SET: [slot: Slot, canvas: Canvas];
  /** Lays a paint over a base, through a mask, onto the current canvas. */
  DP: [paint: Paint, base: Canvas, mask: Canvas, ...Channels];
  /** `DG` stamps with a colour or a print, `DG2` with a canvas. */
  DG: Stamp;
  DG2: Stamp;
  /** Lays a picture over a base, through a canvas or a picture. */
  DC: [target: Canvas, base: Canvas, mask: Canvas, ...PicturePaint];
  DC2: [target: Canvas, base: Canvas, mask: PictureUrl, ...PicturePaint];
}

/** Points of a canvas are saved in whole hundredths. */
const UV_PRECISION = 100;
export const scaled = (share: number) => Math.floor(share * UV_PRECISION);
export const pointOf = (scaledU: number, scaledV: number): XY => ({
  x: scaledU / UV_PRECISION,
  y: scaledV / UV_PRECISION,
});
/** Where a stamp at this point is saved. A brush that stamps there already shows what the saved painting will show. */
export const savedPoint = ({ x, y }: XY): XY => pointOf(scaled(x), scaled(y));

/** How much a single stamp of a brush covers. The spray can needs several for a full colour. */
export const flowOf = (brush: BrushId) => (brush === 1 ? 0.2 : 1);
