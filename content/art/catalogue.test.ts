import { expect, test } from 'vitest';
import { catalogue } from './catalogue';

/** Nobody draws a large picture of nothing: a small one would be stretched. */
const SMALL = 64;

test('no picture of the interface is empty: a node catches taps without one, and even a clear pixel takes time', () => {
  const small = [...catalogue.values()].filter(({ path, width }) => path.startsWith('res/ui/') && width <= SMALL);
  const empty = small.filter(({ draw, paste }) => !paste && draw() === '');
  expect(small.length).toBeGreaterThan(0);
  expect(empty.map(({ path }) => path)).toEqual([]);
});
