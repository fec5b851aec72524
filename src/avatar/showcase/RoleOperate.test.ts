/*
 * Pointer events on a touch area turn a bare node, whose angle is then read in whole degrees. A
 * full turn takes 260 pixels, so 65 pixels are 90 degrees.
 */
import { beforeEach, expect, test } from 'vitest';
import { Sprite, Sprite3D, stage } from '../../platform';
import { pointer, step } from '../../platform/testing';
import { clearStage } from '../../ui/testing';
import { RoleOperate } from './RoleOperate';

let area: Sprite;
let doll: Sprite3D;
beforeEach(() => {
  clearStage();
  area = Object.assign(stage.addChild(new Sprite()), { width: 576, height: 700 });
  doll = new Sprite3D();
});

/**
 * Shared with the tests, so that they can release or go on where the last drag ended.
 */
let x = 0;
function drag(...steps: number[]) {
  x = 100;
  pointer('down', x, 300);
  step(0);
  for (const way of steps) {
    x += way;
    pointer('move', x, 300);
    step(0);
  }
}
const turn = () => Math.round(doll.transform.localRotationEulerY);

// 260 + 130 pixels are 540 degrees, which wrap to 180. A step of exactly 2 pixels still counts as
// trembling.
test.each([
  ['half a turn', [60, 70], 180],
  ['more than a turn', [260, 130], 180],
  ['to the left', [-65], -90],
  ['a trembling finger', [1, -2, 1, 2], 0],
  ['a finger that trembles once it drags', [63, 1, 1], 90],
])('%s', (_, steps, angle) => {
  new RoleOperate(area, doll);
  drag(...steps);
  expect(turn()).toBe(angle);
});

// Halfway through the 0.6 seconds she is at 90; 26 pixels add 36.
test('when released anywhere she turns back, and a new press catches her on the way', () => {
  new RoleOperate(area, doll);
  drag(130);
  pointer('up', x, 900);
  step(0.3);
  expect(turn()).toBe(90);
  drag(26);
  expect(turn()).toBe(126);
  pointer('up', x, 300);
  step(0.7);
  expect(turn()).toBe(0);
});

test('a touch that is cancelled releases her', () => {
  new RoleOperate(area, doll);
  drag(65);
  pointer('cancel', x, 300);
  step(0.7);
  expect(turn()).toBe(0);
  pointer('move', x + 65, 300, 0);
  step(0);
  expect(turn()).toBe(0);
});

// Disabling ends the first drag; the second press is ignored.
test('when turning is disabled she faces the player', () => {
  const operate = new RoleOperate(area, doll);
  drag(65);
  operate.enable = false;
  step(0.7);
  drag(65);
  expect(turn()).toBe(0);
});
