/** Packs the drawings of a puppet on one sheet, so that it is one file to load and one draw call. */
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { PictureEntry, SkeletonFile } from '../../src/platform/skeleton/skeletonFile';
import { at, toSvg } from '../art/svg';
import { type PuppetParts, REACH } from './puppet';

/** Pixels of the sheet to a design pixel. */
const DENSITY = 2;
const SHEET_WIDTH = 1024;
/** Clear pixels round each drawing, so that its edge is smooth and no neighbour shines through. */
const MARGIN = 3;

/** A rendered drawing. Its box is the part of its canvas that holds something. */
interface Cutout {
  readonly canvas: Buffer;
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}
interface Placed extends Cutout {
  readonly x: number;
  readonly y: number;
}

const CANVAS = 2 * REACH * DENSITY;

/** The whole SVG file of a drawing. */
export const svgFileOf = (svg: string) => toSvg(CANVAS, CANVAS, at(CANVAS / 2, CANVAS / 2, DENSITY, 0, svg));

async function cutOut(name: string, svg: string): Promise<Cutout> {
  const canvas = (await renderAsync(svgFileOf(svg), { font: { loadSystemFonts: false } })).pixels;
  const box = { left: CANVAS, top: CANVAS, right: 0, bottom: 0 };
  for (let y = 0; y < CANVAS; y++) {
    for (let x = 0; x < CANVAS; x++) {
      if (canvas[(y * CANVAS + x) * 4 + 3] === 0) continue;
      box.left = Math.min(box.left, x - MARGIN);
      box.top = Math.min(box.top, y - MARGIN);
      box.right = Math.max(box.right, x + 1 + MARGIN);
      box.bottom = y + 1 + MARGIN;
    }
  }
  const { left, top, right, bottom } = box;
  if (right === 0) throw new Error(`The drawing "${name}" is empty.`);
  if (left < 0 || top < 0 || right > CANVAS || bottom > CANVAS) {
    throw new Error(`The drawing "${name}" reaches further than ${REACH} from 0, 0: give it a pivot.`);
  }
  return { canvas, left, top, width: right - left, height: bottom - top };
}

/** Lets each cutout drop to the highest free place, the tallest first. The answer has the order of the question. */
function layOut(cutouts: readonly Cutout[]): Placed[] {
  const skyline = new Array<number>(SHEET_WIDTH).fill(0);
  const places = new Map<Cutout, Placed>();
  for (const cutout of [...cutouts].sort((a, b) => b.height - a.height)) {
    let best = { x: 0, y: Number.POSITIVE_INFINITY };
    for (let x = 0; x + cutout.width <= SHEET_WIDTH; x++) {
      if (x > 0 && skyline[x] === skyline[x - 1]) continue;
      const y = Math.max(...skyline.slice(x, x + cutout.width));
      if (y < best.y) best = { x, y };
    }
    skyline.fill(best.y + cutout.height, best.x, best.x + cutout.width);
    places.set(cutout, { ...cutout, ...best });
  }
  return cutouts.map((cutout) => places.get(cutout)!);
}

function drawSheet(places: readonly Placed[]): Promise<Buffer> {
  const sheetHeight = Math.max(...places.map(({ y, height }) => y + height));
  const pixels = Buffer.alloc(SHEET_WIDTH * sheetHeight * 4);
  for (const { canvas, left, top, width, height, x, y } of places) {
    for (let row = 0; row < height; row++) {
      const start = ((top + row) * CANVAS + left) * 4;
      canvas.copy(pixels, ((y + row) * SHEET_WIDTH + x) * 4, start, start + width * 4);
    }
  }
  const raw = { width: SHEET_WIDTH, height: sheetHeight, channels: 4, premultiplied: true } as const;
  return sharp(pixels, { raw }).webp({ quality: 90, alphaQuality: 100, smartSubsample: true }).toBuffer();
}

/** `image` is the name that the sheet will have beside the skeleton file. */
export async function packPuppet(parts: PuppetParts, image: string): Promise<{ file: SkeletonFile; sheet: Buffer }> {
  const { bones, slots, animations, drawings } = parts;
  const nameBySvg = new Map(Object.entries(drawings).map(([name, { svg }]) => [svg, name]));
  const names = [...nameBySvg.values()];
  const places = layOut(await Promise.all(names.map((name) => cutOut(name, drawings[name]!.svg))));

  const pictures: Record<string, PictureEntry> = {};
  for (const [name, { svg, pivot = [0, 0] }] of Object.entries(drawings)) {
    const region = nameBySvg.get(svg)!;
    const { left, top, width, height } = places[names.indexOf(region)]!;
    pictures[name] = {
      image: region,
      x: (left + width / 2) / DENSITY - REACH - pivot[0],
      y: (top + height / 2) / DENSITY - REACH - pivot[1],
      scaleX: 1 / DENSITY,
      scaleY: 1 / DENSITY,
    };
  }
  const regions = Object.fromEntries(
    places.map(({ x, y, width, height }, index) => [names[index], [x, y, width, height] as const]),
  );
  return {
    file: { format: 'skeleton-1', bones, slots, sheet: { image, regions }, skins: { normal: pictures }, animations },
    sheet: await drawSheet(places),
  };
}
