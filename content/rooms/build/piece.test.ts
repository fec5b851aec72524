import { expect, test } from 'vitest';
import { repeated } from './piece';
import { rectangle } from './shapes';

test('a tree that stands at several places has all its lamps at each of them', () => {
  const lamps = repeated([{ y: 1 }, { y: 2 }, { y: 3 }], rectangle({ paint: '#fff' }, 1, 1));
  const { at, copies = [] } = repeated([{ x: 10 }, { x: 20 }], lamps);
  const feet = [at, ...copies].map((place) => place(0.5, 1)).map(({ x, y }) => [x, y]);
  expect(feet).toEqual([10, 20].flatMap((x) => [1, 2, 3].map((y) => [x, y])));
});
