/*
 * Checks the arithmetic of the ring and the finger's speed without building a panel: which suit a
 * cell shows, where it stands, where a throw ends and which moves count.
 */
import { expect, test } from 'vitest';
import { Timer } from '../../../core/Timer';
import { wait } from '../../../data/testing';
import { MouseInertiaCalculator } from './MouseInertiaCalculator';
import { ORIGINS, placeOf, throwFrom } from './ring';

// At offset 1, origin 3 makes a turn of 4, which wraps to 0; minus the offset that is -1, which
// wraps to suit 9 of 10.
test.each([
  { offset: 0, suits: 10, shown: [0, 1, 2, 3] },
  { offset: 1, suits: 10, shown: [0, 1, 2, 9] },
  { offset: -1, suits: 10, shown: [4, 1, 2, 3] },
  { offset: 0, suits: 2, shown: [0, 1, 0, 1] },
  { offset: 0, suits: 0, shown: [-1, -1, -1, -1] },
])('when turned by $offset, the ring shows $shown of $suits suits', ({ offset, suits, shown }) => {
  expect(ORIGINS.map((origin) => placeOf(origin, offset, suits).suit)).toEqual(shown);
});

// The y values are -100 - 30 = -130 at the back and -100 + 30 = -70 in front, hence the 60.
test('the third place stands in front, the first behind it', () => {
  const [back, , front] = ORIGINS.map((origin) => placeOf(origin, 0, 4));
  expect([back!.scale, front!.scale, front!.y - back!.y]).toEqual([0.6, 1, 60]);
});

// At 4000 the throw lasts 1 second and covers 0.5 * 4000 / 800 = 2.5 places, and -2.5 rounds away
// from zero to -3. The -9000 is first clamped to -4000.
test.each([
  { from: 0.4, velocity: 0, to: 0, seconds: 0.1 },
  { from: -0.5, velocity: 0, to: -1, seconds: 0.1 },
  { from: 0, velocity: 4000, to: -3, seconds: 1 },
  { from: 0, velocity: -9000, to: 3, seconds: 1 },
])('when released at $from with $velocity pixels per second, it rests at $to', ({ from, velocity, to, seconds }) => {
  expect(throwFrom(from, velocity)).toEqual({ offset: expect.closeTo(to), seconds: expect.closeTo(seconds) });
});

test('only the last five moves count, and a touch within one frame has no speed', () => {
  const finger = new MouseInertiaCalculator();
  Timer.updateTime();
  finger.onTouchStart(100, 0);
  finger.onTouchEnd(140, 0);
  expect(finger.velocity).toEqual({ x: 0, y: 0 });

  finger.onTouchStart(0, 0);
  const move = (x: number) => {
    wait(0.1);
    finger.onTouchMove(x, 0);
  };
  // This jump is the sixth move from the end, so it drops out: the other five make 50 pixels in
  // 0.5 seconds. The total distance still includes it.
  move(500);
  for (let step = 1; step <= 5; step++) move(500 + 10 * step);
  expect([finger.velocity.x, finger.totalDeltaX]).toEqual([expect.closeTo(100), 550]);
  finger.onTouchEnd(550, 0);
  finger.onTouchMove(900, 0);
  expect([finger.isTouched, finger.totalDeltaX]).toEqual([false, 550]);
});
