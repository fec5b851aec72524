/*
 * Pins down the random, number, ray, text and path helpers at their edges: extreme draws, halves,
 * values outside a range and amounts where the unit changes. Random draws become exact because
 * `Math.random` is replaced during a test and restored after it. The other tests are plain calls
 * whose expected values can be worked out by hand.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Vector3 } from '../../platform';
import { GameUtility } from './GameUtility';
import { Mathf } from './Mathf';
import { Vec2 } from './Vec2';

afterEach(() => vi.restoreAllMocks());

test.each([
  { what: 'one of three', draw: () => Mathf.random(3), lowest: 1, highest: 3 },
  { what: 'a number around 0', draw: () => Mathf.random(-10, 10), lowest: -10, highest: 10 },
  { what: 'an only number', draw: () => Mathf.random(0, 0), lowest: 0, highest: 0 },
  { what: 'a place by weights', draw: () => Mathf.arrCircleRandom([0, 5, 0, 1, 0]), lowest: 1, highest: 3 },
  { what: 'a place without weights', draw: () => Mathf.arrCircleRandom([0, 0]), lowest: -1, highest: -1 },
  { what: 'a sure chance', draw: () => Number(Mathf.randomEnable(100)), lowest: 1, highest: 1 },
  { what: 'no chance', draw: () => Number(Mathf.randomEnable(0)), lowest: 0, highest: 0 },
])('$what is drawn from $lowest to $highest', ({ draw, lowest, highest }) => {
  const dice = vi.spyOn(Math, 'random').mockReturnValue(0);
  const low = draw();
  // `Math.random` never returns 1, so this stands for the highest draw. With the weights 0, 5, 0,
  // 1, 0 it draws 6; taking off 5 leaves 1, and index 3 brings it to 0.
  dice.mockReturnValue(1 - Number.EPSILON);
  expect([low, draw()]).toEqual([lowest, highest]);
});

test('halves are rounded up; a loop starts again at its lower end, and a ping-pong turns back', () => {
  // In floating point 1.005 * 100 is slightly below 100.5, so the result is 1 and not 1.01.
  expect([Mathf.round(2.5), Mathf.round(-2.5), Mathf.round(1.005, 2), Mathf.round(1.256, 2)]).toEqual([3, -2, 1, 1.26]);
  // A value below the range gives the lower end and is not wrapped, so -1 becomes 0 and not 4.
  expect([Mathf.loop(7, 5), Mathf.loop(-1, 5), Mathf.loop(12, 10, 15)]).toEqual([2, 0, 12]);
  // 17 lies 7 above 10: one pass of 5, then 2 back from 15, which gives 13.
  expect([Mathf.pingPong(7, 5), Mathf.pingPong(12, 5), Mathf.pingPong(17, 10, 15)]).toEqual([3, 2, 13]);
  expect([Mathf.minIndex([3, 1, 1]), Mathf.minIndex([])]).toEqual([1, -1]);
  expect(Mathf.lerpFromInverseLerp(0.3, 1, 100, 800, 450)).toBeCloseTo(0.65);
});

test('a ray meets a triangle, even behind its origin, but not beside it', () => {
  const corners = [new Vector3(-1, -1, 5), new Vector3(1, -1, 5), new Vector3(0, 1, 5)] as const;
  const hit = new Vector3();
  const meets = (x: number, z: number) =>
    Mathf.intersectTriangle(new Vector3(x, 0, 0), new Vector3(0, 0, z), ...corners, hit);
  // Where y is 0 the triangle spans x from -0.5 to 0.5, so 0.9 misses. A miss returns before
  // writing `hit`, which keeps the point of the second call.
  expect([meets(0.2, 1), meets(0.2, -2), meets(0.9, 1)]).toEqual([true, true, false]);
  expect(hit).toMatchObject({ x: expect.closeTo(0.2), y: expect.closeTo(0), z: expect.closeTo(5) });
  const distanceOf = (...place: [number, number, number]) =>
    Mathf.point2Ray(new Vector3(0, 0, 0), new Vector3(0, 0, 3), new Vector3(...place));
  expect([distanceOf(3, 4, 7), distanceOf(0, 0, 0)]).toEqual([expect.closeTo(5), 0]);
});

// The unit is chosen before rounding, so 99999999 stays in 万 and becomes 10000万. 1e20 is past the
// last unit and keeps 京.
test.each([
  [9999.9, '9999', '9999'],
  [10000, '1万', '1a'],
  [12345, '1.23万', '1.23a'],
  [123456, '12.3万', '12.3a'],
  [1234567, '123万', '123a'],
  [12345678, '1235万', '1235a'],
  [99999999, '10000万', '10000a'],
  [123456789, '1.23亿', '1.23b'],
  [1e12, '1兆', '1c'],
  [1e15, '1000兆', '1000c'],
  [1e20, '10000京', '10000d'],
])('%d is %s', (amount, text, inBitmapFont) => {
  expect(GameUtility.convertCoinString(amount)).toBe(text);
  expect(GameUtility.convertCoinString(amount, true)).toBe(inBitmapFont);
});

// Seconds are rounded up first. Hours begin at 61 minutes, and from there the seconds are dropped,
// as in 3661.
test.each([
  [45, '45秒'],
  [59.2, '1分钟'],
  [3600, '60分钟'],
  [3630, '60分钟30秒'],
  [3661, '1小时1分钟'],
])('%d seconds are %s', (seconds, text) => expect(GameUtility.getTimeStr(seconds)).toBe(text));

test('places on a path, by share of its points and by distance', () => {
  const path = [
    { x: 0, y: 0 },
    { x: 10, y: 0 },
    { x: 10, y: 90 },
  ];
  // The segments are 10 and 90 long. A share of 0.75 is place 1.5 among the points, halfway along
  // the second segment, while a distance of 20 is only 10 into it.
  const places = [
    GameUtility.lerpPath(path, 0.5),
    GameUtility.lerpPath(path, 0.75),
    GameUtility.getPointInPath(path, 20),
    GameUtility.getPointInPath(path, 95, true),
    GameUtility.getPointInPath(path, 500),
  ];
  expect(places.map(({ x, y }) => [x, y])).toEqual([
    [10, 0],
    [10, 45],
    [10, 10],
    [5, 0],
    [10, 90],
  ]);
});

test('directions turn clockwise on the stage', () => {
  expect(GameUtility.convertRot2Dir(90)).toMatchObject({ x: expect.closeTo(1), y: expect.closeTo(0) });
  // This angle counts from down, so a quarter turn clockwise points left.
  expect(GameUtility.convertDir2Rot({ x: -1, y: 0 })).toBeCloseTo(90);
  expect(new Vec2(0, 0).signAngle({ x: 1, y: 0 })).toBe(0);
});
