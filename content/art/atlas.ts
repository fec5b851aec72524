/** Packs the small pictures of the interface: one file to load, and fewer changes of texture while drawing. */
import { createHash } from 'node:crypto';
import sharp from 'sharp';
import type { AtlasPlace } from '../../src/platform/pictures/pictureTable';
import { clamp } from '../models/shape/numbers';
import type { Bytes } from '../pipeline/output';
import type { Picture } from './picture';
import { ENCODER } from './render';
import { encode } from './webp';
import { densityOf } from './weight';

/** Side of an atlas, and the longest side of a picture in one, in pixels. */
const PAGE = 2048;
const LONGEST = 700;
const MOST_PIXELS = 70_000;
/** The outermost pixels of a picture are repeated around it, so that no neighbouring picture is visible at its edge. */
const EDGE = 2;

/** A screen shows only few of the many icons, so each stays a separate file. */
const ICONS = 'res/ui/icon/';

/** An atlas is in memory as a whole, so it takes only small pictures of the interface, which are used together. */
export function isPacked(picture: Picture): boolean {
  const { path, in3D, isSoft } = picture;
  if (!path.startsWith('res/ui/') || path.startsWith(ICONS) || !path.endsWith('.png') || in3D || isSoft) return false;
  const width = picture.width * densityOf(picture);
  const height = picture.height * densityOf(picture);
  return Math.max(width, height) <= LONGEST && width * height <= MOST_PIXELS;
}

interface Placed {
  readonly picture: Picture;
  readonly place: AtlasPlace;
}

/** Arranges pictures in rows, the tallest first, on as few pages as possible. */
export function layOut(pictures: readonly Picture[]): Placed[][] {
  const sized = pictures.map((picture) => {
    const density = densityOf(picture);
    return { picture, width: Math.ceil(picture.width * density), height: Math.ceil(picture.height * density) };
  });
  sized.sort((a, b) => b.height - a.height || b.width - a.width || (a.picture.path < b.picture.path ? -1 : 1));

  const pages: Placed[][] = [[]];
  let x = 0;
  let y = 0;
  let shelf = 0;
  for (const { picture, width, height } of sized) {
    if (x + width + 2 * EDGE > PAGE) {
      x = 0;
      y += shelf;
      shelf = 0;
    }
    if (y + height + 2 * EDGE > PAGE) {
      pages.push([]);
      x = 0;
      y = 0;
      shelf = 0;
    }
    pages.at(-1)!.push({ picture, place: [x + EDGE, y + EDGE, width, height] });
    x += width + 2 * EDGE;
    shelf = Math.max(shelf, height + 2 * EDGE);
  }
  return pages;
}

/** Where the pictures of a page are, each with its file. */
export type Page = readonly { readonly place: AtlasPlace; readonly file: Bytes }[];

/** For the cache: changes with everything on which the page depends. */
export function sourceOfPage(page: Page): string {
  const source = createHash('sha256')
    .update(ENCODER)
    .update(JSON.stringify(page.map(({ place }) => place)));
  for (const { file } of page) source.update(file);
  return source.digest('hex');
}

export async function drawPage(page: Page): Promise<Bytes> {
  const width = Math.max(...page.map(({ place: [x, , width] }) => x + width + EDGE));
  const height = Math.max(...page.map(({ place: [, y, , height] }) => y + height + EDGE));
  const pixels = new Uint32Array(width * height);
  await Promise.all(
    page.map(async ({ file, place }) => {
      const data = await sharp(file).ensureAlpha().raw().toBuffer();
      copy(new Uint32Array(data.buffer, data.byteOffset, data.length / 4), place, pixels, width);
    }),
  );
  const raw = { width, height, channels: 4 } as const;
  return encode(sharp(new Uint8Array(pixels.buffer), { raw }), 'drawing');
}

function copy(from: Uint32Array, [left, top, width, height]: AtlasPlace, to: Uint32Array, stride: number): void {
  for (let y = -EDGE; y < height + EDGE; y++) {
    const row = clamp(y, 0, height - 1) * width;
    const start = (top + y) * stride + left;
    to.set(from.subarray(row, row + width), start);
    to.fill(from[row]!, start - EDGE, start);
    to.fill(from[row + width - 1]!, start + width, start + width + EDGE);
  }
}
