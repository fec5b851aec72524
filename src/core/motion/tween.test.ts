/*
 * Builds chains with `tween`, lets simulated time pass with `step`, and then checks where the
 * targets stand. `step` takes seconds and plays them as frames, 60 to the second going by the 30
 * calls counted in half a second. A duration may end between two frames, so the tests also pin how
 * the time left over reaches the next step. The easing functions are called directly, without any
 * time passing.
 */
import { expect, test, vi } from 'vitest';
import { Sprite, stage } from '../../platform';
import { step } from '../../platform/testing';
import { Logger } from '../Logger';
import { BezierBy } from './actions/BezierBy';
import { bezierFromTo, bezierTo, clearTween, Ease, follow2d, jumpTo, numberTo, stringOneByOne, tween } from './tween';

/**
 * Each call builds a new target, so two tweens in one test never write to the same object.
 */
const point = () => ({
  x: 0,
  y: 0,
  text: '',
  pos(x: number, y: number) {
    this.x = x;
    this.y = y;
  },
});

test('steps follow each other without losing time between frames', () => {
  const target = { x: 0, y: 0 };
  const order: string[] = [];
  tween(target)
    .to(0.51, { x: 100 }, { onStart: () => order.push('start'), onComplete: () => order.push('complete') })
    .call(() => order.push('call'))
    .by(0.99, { y: 50 })
    .by(0.5, { x: -10 })
    .start();
  step(1);
  expect(target.x).toBe(100);
  // The first step leaves 1 - 0.51 = 0.49 seconds and the call uses none of them, so y has covered
  // 0.49 / 0.99 of its 50.
  expect(target.y).toBeCloseTo((50 * 0.49) / 0.99);
  step(1);
  expect(target).toEqual({ x: 90, y: 50 });
  expect(order).toEqual(['start', 'complete', 'call']);
});

test('repeated and joined steps take as long as all their parts, parallel ones as long as the longest', () => {
  const target = { x: 0, y: 0, z: 0 };
  tween(target)
    .by(0.1, { x: 1 })
    .repeat(3)
    .delay(0.1)
    .union()
    .repeat(2)
    .parallel(tween().by(0.2, { y: 1 }), tween().delay(0.1).by(0.5, { z: 1 }))
    .call(() => Object.assign(target, { x: -1 }))
    .start();
  // One round lasts 3 * 0.1 + 0.1 = 0.4 seconds and adds 3 to x, so two rounds end here with x at
  // 6.
  step(0.8);
  expect(target.x).toBeCloseTo(6);
  // The longer branch needs 0.1 + 0.5 = 0.6 seconds. After 0.5 of them z has moved for 0.4 of its
  // 0.5, hence 0.8, and the call still waits.
  step(0.5);
  expect(target).toMatchObject({ x: target.x, y: expect.closeTo(1), z: expect.closeTo(0.8) });
  step(0.2);
  expect(target.x).toBe(-1);
});

test('an endless step without length runs once per frame, until it is cleared', () => {
  const target = {};
  let calls = 0;
  tween(target)
    .repeatForever(tween().call(() => (calls += 1)))
    .start();
  step(0.5);
  expect(calls).toBe(30);
  tween(target, true).delay(1).start();
  step(0.5);
  expect(calls).toBe(30);
});

test('an endless movement ends with its node, the others play to their end', () => {
  const node = stage.addChild(new Sprite());
  const update = vi.fn();
  const after = vi.fn();
  tween(node).to(1, {}, { onUpdate: update }).repeatForever().start();
  tween(node).removeSelf().delay(0.5).call(after).start();
  step(1);
  // The endless tween may still update around the frame in which the other one removes the node,
  // so the exact count is left open.
  expect(update.mock.calls.length).toBeLessThanOrEqual(2);
  expect(after).toHaveBeenCalledOnce();
});

test('an error is reported, and neither its own tween nor others stop', () => {
  const reports = vi.spyOn(Logger, 'catchError').mockImplementation(() => {});
  const target = { x: 0 };
  const other = { x: 0 };
  tween(target)
    .call(() => {
      throw new Error('call');
    })
    .to(0.5, { x: 1 })
    .start();
  tween(other).to(0.5, { x: 1 }).start();
  step(0.6);
  expect([target.x, other.x]).toEqual([1, 1]);
  // A single report shows that the throwing call is not tried again in the next frame.
  expect(reports.mock.calls.map(([location]) => location)).toEqual(['TweenSystem.postUpdate']);
  reports.mockRestore();
});

test('a tween can be stopped and restarted from the beginning', () => {
  const target = { x: 0 };
  const moving = tween(target).by(1, { x: 10 }).start();
  step(0.5);
  moving.stop();
  step(1);
  expect(target.x).toBeCloseTo(5);
  moving.start();
  step(1.1);
  // The second run starts from the current 5, not from the original 0, and adds the full 10.
  expect(target.x).toBeCloseTo(15);
});

test('a jump rises by its height on the stage and lands at its destination', () => {
  const target = point();
  const heights: number[] = [];
  tween(target)
    .then(jumpTo(1, 40, 80, 100, 2))
    .start();
  for (let quarter = 1; quarter <= 4; quarter++) {
    step(0.25);
    // The straight way to 40, 80 is y = 2x, and y grows downwards, so this is the height above
    // that line. Two jumps in one second peak at 0.25 and 0.75.
    heights.push(2 * target.x - target.y);
  }
  expect(heights).toEqual([100, 0, 100, 0].map((height) => expect.closeTo(height)));
  expect([target.x, target.y]).toEqual([40, 80]);
});

test.each([
  { name: 'a jump', action: jumpTo(1, 40, 80, 100) },
  {
    name: 'a curve',
    action: new BezierBy(1, [
      { x: 0, y: 90 },
      { x: 70, y: 10 },
      { x: 40, y: 80 },
    ]),
  },
])('the reverse of $name leads back over the same points', ({ action }) => {
  const target = Object.assign(point(), { x: 10, y: 20 });
  tween(target).then(action).start();
  step(0.25);
  const passed = [target.x, target.y];
  step(0.75);
  // The jump was given only its destination, so the way back to 10, 20 depends on the first run
  // having taken place.
  tween(target).then(action.reverse()).start();
  step(0.75);
  expect([target.x, target.y]).toEqual(passed.map((value) => expect.closeTo(value)));
  step(0.25);
  expect([target.x, target.y]).toEqual([expect.closeTo(10), expect.closeTo(20)]);
});

test('labels count and type', () => {
  const count = point();
  const type = point();
  tween(count)
    .then(numberTo(1, 0, 99))
    .start();
  tween(type).then(stringOneByOne(1, '0123456789')).start();
  step(0.3);
  expect(type.text).toBe('012');
  step(0.2);
  // Halfway the value is 49.5, which the label shows rounded down.
  expect(count.text).toBe('49');
  step(0.5);
  expect([count.text, type.text]).toEqual(['99', '0123456789']);
});

test('curves run from end to end', () => {
  const curve = point();
  const still = point();
  tween(curve)
    .then(bezierTo(1, [0, 0, 50, 100, 100, 0], 10))
    .start();
  // With equal ends the distance is 0, so the random bend vanishes and the result is predictable.
  tween(still)
    .then(bezierFromTo(1, { x: 7, y: 7 }, { x: 7, y: 7 }))
    .start();
  step(0.5);
  expect([curve.x, curve.y]).toEqual([expect.closeTo(50), expect.closeTo(50)]);
  expect([still.x, still.y]).toEqual([expect.closeTo(7), expect.closeTo(7)]);
  step(0.5);
  expect([curve.x, curve.y]).toEqual([expect.closeTo(100), expect.closeTo(0)]);
});

test('a follower closes in even across different parents', () => {
  const parent = stage.addChild(new Sprite());
  parent.pos(100, 0);
  const follower = parent.addChild(new Sprite());
  const followed = stage.addChild(new Sprite());
  followed.pos(300, 50);
  tween(follower).then(follow2d(followed)).start();
  step(0);
  // Seen from the parent at 100, 0 the followed node is at 200, 50; the first frame covers a tenth
  // of that.
  expect([follower.x, follower.y]).toEqual([expect.closeTo(20), expect.closeTo(5)]);
  step(3);
  expect([follower.x, follower.y]).toEqual([expect.closeTo(200), expect.closeTo(50)]);
  clearTween(follower);
  stage.removeChild(parent);
});

test.each([
  ['quadInOut', 0.75, 0.875],
  ['cubicOut', 0.5, 0.875],
  ['backOut', 0.5, 1.0877],
  ['bounceInOut', 0.75, 0.8828],
  ['sineOutIn', 0.25, 0.3536],
  ['elasticOut', 0.075, 1],
] as const)('%s at %d is %d', (name, progress, value) => {
  // Values above 1 are legitimate in between: `backOut` overshoots its end before it settles
  // there.
  expect(Ease[name](progress)).toBeCloseTo(value, 3);
  expect(Ease[name](0)).toBeCloseTo(0);
  expect(Ease[name](1)).toBeCloseTo(1);
});
