import { basename } from 'node:path';
import { expect, test } from 'vitest';
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { ARM, SHOULDER } from '../doll/bones';
import { type Corner, keyOf, type Shape } from '../shape/Shape';
import { simplify } from '../shape/surface';
import { type Vector3, v } from '../shape/vectors';
import { designNames, designs } from '../wardrobe/designs';
import type { Design } from './design';
import { designOf } from './designOf';

const dresses = designNames.filter((name) => designs[name].type === PART_TYPE.dress);
const ofPartners = import.meta.glob<Design>('../figures/clothes/*.ts', { import: 'default' });
/** The doll's dresses, and what only her partners wear. */
const clothes = [
  ...dresses.map((name) => [name, () => designOf(name)] as const),
  ...Object.entries(ofPartners).map(([path, load]) => [basename(path, '.ts'), load] as const),
];
const shapesOf = async (load: () => Promise<Design>) => Object.values(await (await load()).shapes());

test.each(clothes)('no seam of the %s opens: where two corners meet, the same bones move both', async (_, load) => {
  const first = new Map<string, string>();
  const gaping: string[] = [];
  for (const shape of await shapesOf(load)) {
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
test.each(clothes)('the %s has no new edges when it has fewer triangles', async (_, load) => {
  for (const shape of await shapesOf(load)) {
    const edges = new Set(edgesOf(shape).flat());
    const lean = await simplify(shape, shape.triangles.length / 6);
    expect(edgesOf(lean).filter((ends) => !ends.every((end) => edges.has(end)))).toEqual([]);
  }
});

/** How much of its movement a corner does not share with another one, from 0 to 1. */
function differenceOf(one: Corner, other: Corner): number {
  const common = one.bones.map(([bone, share]) => Math.min(share, new Map(other.bones).get(bone) ?? 0));
  return 1 - common.reduce((sum, share) => sum + share, 0);
}
/** The places between which cloth would tear, among neighbours that hang beside each other. */
function tornIn({ corners, triangles }: Shape, isBeside: (one: Vector3, other: Vector3) => boolean): string[] {
  return triangles.flatMap((corner, i) => {
    const one = corners[corner]!;
    const other = corners[triangles[i % 3 === 2 ? i - 2 : i + 1]!]!;
    const isTorn = isBeside(one.place, other.place) && differenceOf(one, other) > 0.5;
    return isTorn ? [`${keyOf(one.place)} / ${keyOf(other.place)}`] : [];
  });
}

const HIPS = 0.85;
test.each(dresses)('the skirt of the %s swings as one piece', async (name) => {
  const isBeside = (one: Vector3, other: Vector3) =>
    one.y < HIPS && Math.abs(one.y - other.y) < 0.4 * one.distanceTo(other);
  const shapes = await shapesOf(() => designOf(name));
  expect(shapes.flatMap((shape) => tornIn(shape, isBeside))).toEqual([]);
});

/** How far down the arm a place is; 0 is the shoulder. */
const downArm = ({ x, y, z }: Vector3) => v(Math.abs(x), y, z).sub(SHOULDER).dot(ARM);
test.each(clothes)('the sleeves of the %s follow the arms as one piece', async (_, load) => {
  const isSleeve = ({ x, y }: Vector3) => Math.abs(x) > 0.14 && y > 0.75;
  const isBeside = (one: Vector3, other: Vector3) =>
    isSleeve(one) && Math.abs(downArm(one) - downArm(other)) < 0.4 * one.distanceTo(other);
  expect((await shapesOf(load)).flatMap((shape) => tornIn(shape, isBeside))).toEqual([]);
});
