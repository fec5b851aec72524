import { expect, test } from 'vitest';
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { type Corner, keyOf, type Shape } from '../shape/Shape';
import { simplify } from '../shape/surface';
import { designNames, designs } from '../wardrobe/designs';
import { designOf } from './designOf';

const dresses = designNames.filter((name) => designs[name].type === PART_TYPE.dress);

test.each(dresses)('no seam of the %s opens: where two corners meet, the same bones move both', async (name) => {
  const first = new Map<string, string>();
  const gaping: string[] = [];
  for (const shape of Object.values(await (await designOf(name)).shapes())) {
    for (const { place, bones } of shape.corners) {
      const led = bones.map(([bone, share]) => `${bone} ${share.toFixed(2)}`).join(', ');
      const key = keyOf(place);
      if ((first.get(key) ?? led) !== led) gaping.push(`${key}: ${first.get(key)} | ${led}`);
      first.set(key, led);
    }
  }
  expect(gaping).toEqual([]);
});

/** The edges of a shape, by the places of their two ends. */
function edgesOf(shape: Shape): [string, string][] {
  const sides = new Set<string>();
  shape.eachTriangle((...triangle) => {
    const ends = triangle.map((corner) => keyOf(shape.corners[corner]!.place));
    for (const [i, end] of ends.entries()) sides.add(`${end} ${ends[(i + 1) % 3]}`);
  });
  // Between two triangles, each has the same side in the other direction.
  return [...sides]
    .map((side) => side.split(' ') as [string, string])
    .filter(([from, to]) => !sides.has(`${to} ${from}`));
}
test.each(dresses)('the %s has no new edges when it has fewer triangles', async (name) => {
  for (const shape of Object.values(await (await designOf(name)).shapes())) {
    const edges = new Set(edgesOf(shape).flat());
    const lean = await simplify(shape, shape.triangles.length / 6);
    expect(edgesOf(lean).filter((ends) => !ends.every((end) => edges.has(end)))).toEqual([]);
  }
});

const HIPS = 0.85;
/** How much of its movement a corner does not share with another one, from 0 to 1. */
function differenceOf(one: Corner, other: Corner): number {
  const common = one.bones.map(([bone, share]) => Math.min(share, new Map(other.bones).get(bone) ?? 0));
  return 1 - common.reduce((sum, share) => sum + share, 0);
}
test.each(dresses)('the skirt of the %s swings as one piece', async (name) => {
  const torn: string[] = [];
  for (const { corners, triangles } of Object.values(await (await designOf(name)).shapes())) {
    for (let i = 0; i < triangles.length; i++) {
      const one = corners[triangles[i]!]!;
      const other = corners[triangles[i % 3 === 2 ? i - 2 : i + 1]!]!;
      const isBeside = Math.abs(one.place.y - other.place.y) < 0.4 * one.place.distanceTo(other.place);
      if (one.place.y > HIPS || !isBeside) continue;
      if (differenceOf(one, other) > 0.5) torn.push(`${keyOf(one.place)} / ${keyOf(other.place)}`);
    }
  }
  expect(torn).toEqual([]);
});
