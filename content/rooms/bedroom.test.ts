import { expect, test } from 'vitest';
import bedroom from './bedroom';

/** The gate always faces the camera, which looks down a little: its upper edge is this much farther away. */
const LEAN = 0.1;

test('nothing hangs in front of the gate of light through which the doll comes', () => {
  const [, height, depth] = bedroom.places.menEffect;
  const room = bedroom.parts.find(({ node }) => node === 'bj')!;
  const places = room.pieces.flatMap(({ at, copies = [], points }) =>
    [at, ...copies].flatMap((place) => points.map(([x, y]) => place(x, y))),
  );
  const above = places.filter(({ y }) => y > height);
  expect(Math.max(...above.map(({ z }) => z))).toBeLessThan(depth - LEAN);
});
