import { expect, test } from 'vitest';
import { hashOfSeen } from './seen';

test('a picture is too old when something visible has changed, not when a number was calculated in another way', () => {
  const hashOf = (turn: number) => hashOfSeen({ files: [], look: `rotate(${turn})` }, { turn });
  expect(hashOf(0.1 + 0.2)).toBe(hashOf(0.3));
  expect(hashOf(Math.sin(Math.PI))).toBe(hashOf(0));
  expect(hashOf(0.31)).not.toBe(hashOf(0.3));
});
