/*
 * Moves a simulated finger over the stage and checks where the dragged node ends up in its parent.
 * The parent sits at x 100, so a mix-up of stage and parent coordinates would show in the results.
 * `drag` leaves the finger down, and each test decides whether and when to release it.
 */
import { beforeEach, expect, test } from 'vitest';
import { Sprite, stage } from '../../platform';
import { pointer, step } from '../../platform/testing';
import { clearStage } from '../testing';
import { UIDrag } from './UIDrag';

let node: Sprite;
const place = () => [Math.round(node.x), Math.round(node.y)];

function makeDrag(settings: Partial<UIDrag> = {}) {
  const parent = stage.addChild(Object.assign(new Sprite(), { x: 100 }));
  node = parent.addChild(Object.assign(new Sprite(), { width: 100, height: 100 }));
  return Object.assign(node.addComponent(UIDrag), settings);
}
function drag([x, y]: [number, number], ...others: [number, number][]) {
  pointer('down', x, y);
  step(0);
  for (const [toX, toY] of others) {
    pointer('move', toX, toY);
    // Long enough for two drag steps of 0.02 seconds.
    step(0.04);
  }
}

beforeEach(clearStage);

test('the node follows the finger, even outside its own box, and goes back on the release', () => {
  makeDrag();
  drag([150, 50], [350, 250]);
  expect(place()).toEqual([200, 200]);
  pointer('up', 350, 250);
  step(0);
  expect(place()).toEqual([0, 0]);
});

test('it may jump to a place beside the finger, stay within a box, or lag behind', () => {
  makeDrag().setOffset(0, -80);
  // The finger at (150, 50) plus the offset is (150, -30) on the stage, which is (50, -30) in the
  // parent.
  drag([150, 50]);
  expect(place()).toEqual([50, -30]);
  drag([150, 50], [160, 60]);
  expect(place()).toEqual([60, -20]);
  clearStage();

  // The maximum comes first. Unbounded, the node would go to (200, -10).
  makeDrag().setBoundary({ x: 30, y: 20 }, { x: 0, y: 10 });
  drag([150, 50], [350, 40]);
  expect(place()).toEqual([30, 10]);
  clearStage();

  makeDrag({ lerpRatio: 0.5 });
  drag([150, 50], [250, 50]);
  // Each step covers half of what is left of 100 pixels: 50, then 75.
  expect(node.x).toBeGreaterThan(40);
  expect(node.x).toBeLessThan(99);
});

test('one with inertia glides on, unless it rested or the owner says no', () => {
  const throwIt = (settings: Partial<UIDrag>, rest = 0) => {
    clearStage();
    makeDrag({ inertia: true, ...settings });
    drag([150, 50], [170, 50], [190, 50], [210, 50]);
    if (rest) step(rest);
    pointer('up', 210, 50);
    step(2);
    return node.x;
  };
  expect(throwIt({})).toBeGreaterThan(100);
  // Ten steps without movement push the old moves out of the five samples, so the speed is 0 and
  // the node stays at 60.
  expect(throwIt({}, 0.2)).toBe(60);
  // A callback that returns nothing counts as a no, so the node goes back.
  expect(throwIt({ onTouchEndCallback: () => {} })).toBe(0);
  expect(throwIt({ onTouchStartCallback: () => true })).toBe(0);
});
