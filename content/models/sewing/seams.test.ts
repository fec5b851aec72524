import { expect, test } from 'vitest';
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { type Corner, keyOf } from '../shape/Shape';
import { simplify } from '../shape/surface';
import { designNames, designs } from '../wardrobe/designs';
import { designOf } from './designOf';
import { skirt } from './pieces';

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

test('a skirt with fewer triangles is still closed in front, where its cloth meets', async () => {
  const whole = skirt({ top: 0.9, bottom: 0.02, radius: (down) => 0.1 + 0.2 * down, folds: 11, rows: 18, lining: 0 });
  const lean = await simplify(whole, 800);
  const sides = new Set<string>();
  lean.eachTriangle((...corners) => {
    const keys = corners.map((corner) => keyOf(lean.corners[corner]!.place));
    for (const [i, key] of keys.entries()) sides.add(`${key} ${keys[(i + 1) % 3]}`);
  });
  const inFront = [...sides].map((side) => side.split(' ')).filter((ends) => ends.every((end) => end.startsWith('0,')));
  expect(inFront.filter(([from, to]) => !sides.has(`${to} ${from}`))).toEqual([]);
});

test.each(['mermaid', 'starlight', 'hanfu'] as const)('the front of the %s swings as one piece', async (name) => {
  const unlike = (one: Corner, other: Corner) => {
    const shares = new Map(one.bones);
    for (const [bone, share] of other.bones) shares.set(bone, (shares.get(bone) ?? 0) - share);
    return [...shares.values()].reduce((sum, share) => sum + Math.abs(share), 0) / 2;
  };
  const isInFront = ({ place: { x, y, z } }: Corner) => y < 0.4 && Math.abs(x) < z;
  let worst = 0;
  for (const { corners, triangles } of Object.values(await (await designOf(name)).shapes())) {
    for (let i = 0; i < triangles.length; i += 3) {
      const [a, b, c] = triangles.slice(i, i + 3).map((corner) => corners[corner]!) as [Corner, Corner, Corner];
      if ([a, b, c].every(isInFront)) worst = Math.max(worst, unlike(a, b), unlike(b, c), unlike(c, a));
    }
  }
  expect(worst).toBeLessThan(0.4);
});
