import { expect, test } from 'vitest';
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { keyOf } from '../shape/Shape';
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
