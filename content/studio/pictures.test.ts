import sharp from 'sharp';
import { expect, test } from 'vitest';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { filesBelow } from '../pipeline/filesBelow';
import { photographed, pictureOf } from './parts';

/** How large the pictures are on small cards. */
const SIDE = 100;
/** How many pixels inside the first visible one the thing's line may be. */
const DEPTH = 4;
const PALE = 228;

/** How much of the thing's edge is white on white. Scans inwards from all four sides. */
async function lostEdge(file: string): Promise<number> {
  const data = await sharp(file).resize(SIDE).flatten({ background: '#fff' }).greyscale().raw().toBuffer();
  const alpha = await sharp(file).resize(SIDE).ensureAlpha().extractChannel(3).raw().toBuffer();
  // Portraits fill their cards.
  if (alpha.filter((value) => value > 60).length > 0.85 * alpha.length) return 0;
  let edges = 0;
  let lost = 0;
  for (let line = 0; line < SIDE; line++) {
    const across = Array.from({ length: SIDE }, (_, i) => line * SIDE + i);
    const down = Array.from({ length: SIDE }, (_, i) => i * SIDE + line);
    for (const way of [across, [...across].reverse(), down, [...down].reverse()]) {
      const start = way.findIndex((at) => alpha[at]! > 60);
      if (start < 0) continue;
      edges += 1;
      if (way.slice(start, start + DEPTH).every((at) => data[at]! > PALE)) lost += 1;
    }
  }
  return lost / edges;
}

test('nothing that she wears vanishes on a white card', async () => {
  // Makeup is shown on skin.
  const things = photographed.filter(({ type }) => type >= PART_TYPE.headdress);
  const shares = await Promise.all(things.map(async (wear) => [wear.name, await lostEdge(pictureOf(wear))] as const));
  expect(shares.filter(([, share]) => share > 0.1)).toEqual([]);
});

/** These fill a frame, where whatever is wider may end. */
const FRAMED = /taken\/(busts|cards\/(\d|face)|hot|res\/icon\/(character\/bust|pair|pet\/\d_head))/;
/** A tip or a curl touches the edge with a few pixels; what is cut off, with more. */
const TOUCH = 8;

/** Where the thing in the picture is cut off. Figures may stand on the bottom edge, or end there. */
async function cutSides(file: string): Promise<string[]> {
  const alpha = sharp(file).ensureAlpha().extractChannel('alpha');
  const { data, info } = await alpha.raw().toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  const column = (x: number) => Array.from({ length: height }, (_, y) => data[y * width + x]!);
  const sides = {
    top: data.subarray(0, width),
    left: column(0),
    right: column(width - 1),
    ...(file.includes('/part/') && { bottom: data.subarray(-width) }),
  };
  return Object.entries(sides).flatMap(([side, edge]) =>
    edge.filter((value) => value > 128).length > TOUCH ? `${file}: ${side}` : [],
  );
}

test('nobody and nothing with room around it is cut off in a straight line', async () => {
  const files = filesBelow('content/taken').filter((file) => !file.endsWith('.json') && !FRAMED.test(file));
  expect((await Promise.all(files.map(cutSides))).flat()).toEqual([]);
});
