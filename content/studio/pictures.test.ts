import sharp from 'sharp';
import { expect, test } from 'vitest';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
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
