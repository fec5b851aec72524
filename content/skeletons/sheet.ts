/** Packs the drawings of a puppet on one sheet, so that it is one file to load and one draw call. */
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { PictureEntry, SkeletonFile } from '../../src/platform/skeleton/skeletonFile';
import { at, toSvg } from '../art/svg';
import { type PuppetParts, REACH } from './puppet';

/** Pixels of the sheet per design pixel. A phone shows about 1.4, and stories enlarge their actors a little. */
const DENSITY = 1.75;
const SHEET_WIDTH = 1024;
/** Clear pixels around each drawing, so that its edge is smooth and no neighbour shines through. */
const MARGIN = 3;

/** A first, coarse rendering finds out where a drawing is. One of its pixels is this many pixels of the sheet. */
const COARSE = 8;

/** In pixels, seen from the drawing's 0, 0. */
interface Box {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}
interface Cutout extends Box {
  /** Its name on the sheet. */
  readonly name: string;
  readonly svg: string;
  readonly pixels: Buffer;
}
interface Placed extends Cutout {
  readonly x: number;
  readonly y: number;
}

function render(svg: string, zoom: number, { left, top, width, height }: Box): Buffer {
  const file = toSvg(width, height, at(-left, -top, zoom, 0, svg));
  return new Resvg(file, { font: { loadSystemFonts: false } }).render().pixels;
}

/** The smallest box around everything that is drawn in this one, or null if nothing is drawn. */
function filledBox(svg: string, zoom: number, box: Box): Box | null {
  const { left, top, width, height } = box;
  const pixels = render(svg, zoom, box);
  const first = { x: width, y: height };
  const last = { x: -1, y: -1 };
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (pixels[(y * width + x) * 4 + 3] === 0) continue;
      first.x = Math.min(first.x, x);
      first.y = Math.min(first.y, y);
      last.x = Math.max(last.x, x);
      last.y = y;
    }
  }
  if (last.x < 0) return null;
  return { left: left + first.x, top: top + first.y, width: last.x + 1 - first.x, height: last.y + 1 - first.y };
}

/** The box in pixels that are this many times finer, with the margin around it. */
const enlarged = ({ left, top, width, height }: Box, factor: number): Box => ({
  left: left * factor - MARGIN,
  top: top * factor - MARGIN,
  width: width * factor + 2 * MARGIN,
  height: height * factor + 2 * MARGIN,
});

function cutOut(name: string, svg: string): Cutout {
  const half = (REACH * DENSITY) / COARSE;
  const rough = filledBox(svg, DENSITY / COARSE, { left: -half, top: -half, width: 2 * half, height: 2 * half });
  if (!rough) throw new Error(`The drawing "${name}" is empty.`);
  const reach = Math.max(-rough.left, -rough.top, rough.left + rough.width, rough.top + rough.height);
  if (reach >= half) throw new Error(`The drawing "${name}" reaches ${REACH} or more from 0, 0.`);
  const box = enlarged(filledBox(svg, DENSITY, enlarged(rough, COARSE))!, 1);
  return { name, svg, ...box, pixels: render(svg, DENSITY, box) };
}

/** Puts each cutout at the highest free place, the tallest first. */
function layOut(cutouts: readonly Cutout[]): Placed[] {
  const skyline = new Array<number>(SHEET_WIDTH).fill(0);
  const tallestFirst = cutouts.toSorted((a, b) => b.height - a.height);
  return tallestFirst.map((cutout) => {
    let best = { x: 0, y: Number.POSITIVE_INFINITY };
    for (let x = 0; x + cutout.width <= SHEET_WIDTH; x++) {
      if (x > 0 && skyline[x] === skyline[x - 1]) continue;
      const y = Math.max(...skyline.slice(x, x + cutout.width));
      if (y < best.y) best = { x, y };
    }
    skyline.fill(best.y + cutout.height, best.x, best.x + cutout.width);
    return { ...cutout, ...best };
  });
}

function drawSheet(places: readonly Placed[]): Promise<Buffer> {
  const sheetHeight = Math.max(...places.map(({ y, height }) => y + height));
  const sheet = Buffer.alloc(SHEET_WIDTH * sheetHeight * 4);
  for (const { pixels, width, height, x, y } of places) {
    for (let row = 0; row < height; row++) {
      pixels.copy(sheet, ((y + row) * SHEET_WIDTH + x) * 4, row * width * 4, (row + 1) * width * 4);
    }
  }
  const raw = { width: SHEET_WIDTH, height: sheetHeight, channels: 4, premultiplied: true } as const;
  return sharp(sheet, { raw }).webp({ quality: 90, alphaQuality: 100, smartSubsample: true }).toBuffer();
}

/** `image` is the name that the sheet will have beside the skeleton file. */
export async function packPuppet(parts: PuppetParts, image: string): Promise<{ file: SkeletonFile; sheet: Buffer }> {
  const { bones, slots, animations, drawings, ofSkins = { normal: {} } } = parts;
  const nameBySvg = new Map(Object.entries(drawings).map(([name, svg]) => [svg, name]));
  for (const [skin, own] of Object.entries(ofSkins)) {
    for (const [name, svg] of Object.entries(own)) nameBySvg.set(svg, `${skin}/${name}`);
  }
  const places = layOut([...nameBySvg].map(([svg, name]) => cutOut(name, svg)));
  const placeBySvg = new Map(places.map((place) => [place.svg, place]));

  const picture = (svg: string): PictureEntry => {
    const { name, left, top, width, height } = placeBySvg.get(svg)!;
    return {
      image: name,
      x: (left + width / 2) / DENSITY,
      y: (top + height / 2) / DENSITY,
      scaleX: 1 / DENSITY,
      scaleY: 1 / DENSITY,
    };
  };
  const picturesOf = (drawn: Readonly<Record<string, string>>) =>
    Object.fromEntries(Object.entries(drawn).map(([name, svg]) => [name, picture(svg)]));
  const regions = Object.fromEntries(
    places.map(({ name, x, y, width, height }) => [name, [x, y, width, height] as const]),
  );
  const skins = Object.fromEntries(Object.entries(ofSkins).map(([skin, own]) => [skin, picturesOf(own)]));
  return {
    file: {
      format: 'skeleton-1',
      bones,
      slots,
      sheet: { image, regions },
      pictures: picturesOf(drawings),
      skins,
      animations,
    },
    sheet: await drawSheet(places),
  };
}
