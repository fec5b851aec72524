/*
 * Drives a button with simulated pointer input and counts the `uibutton_click` events that its
 * node sends. Every test starts with a fresh button on the stage, drawn at twice its size. Time
 * passes only through `step`, which lets the tests look into the middle of a pulse or a rest.
 */
import { beforeEach, expect, test } from 'vitest';
import { tween } from '../../core/motion/tween';
import { Sprite, stage } from '../../platform';
import { pointer, step, tap } from '../../platform/testing';
import { clearStage } from '../testing';
import { UIButton } from './UIButton';

let clicks: number;
let node: Sprite;
let button: UIButton;

beforeEach(() => {
  clearStage();
  clicks = 0;
  // The scale is set before the component is added, because `onAwake` records it as the one where
  // pulses end.
  node = Object.assign(new Sprite(), { width: 100, height: 100, scaleX: 2, scaleY: 2 });
  button = node.addComponent(UIButton);
  node.on('uibutton_click', node, () => {
    clicks += 1;
  });
  stage.addChild(node);
  step(0);
});

test('clicks on the release and then rests for half a second', () => {
  tap(50, 50);
  expect(clicks).toBe(1);
  step(0.3);
  tap(50, 50);
  expect(node.scaleX).toBe(2);
  expect(clicks).toBe(1);
  step(0.2);
  tap(50, 50);
  expect(clicks).toBe(2);
  button.clickDelta = 0;
  // The third click has already started its rest, which a `clickDelta` of 0 does not shorten, so
  // it must run out first.
  step(0.5);
  tap(50, 50);
  tap(50, 50);
  expect(clicks).toBe(4);
});

test('a press pulses at once and ends at the scale that the node had at first', () => {
  // The pulse ignores this scale and uses the recorded 2: it peaks at 2 * 1.2 = 2.4 and ends at 2.
  node.scaleX = node.scaleY = 0.5;
  pointer('down', 10, 10);
  step(0.05);
  expect(node.scaleX).toBeCloseTo(2.4, 1);
  step(0.1);
  expect([node.scaleX, node.scaleY]).toEqual([2, 2]);
});

test('a press on a button that slides in does not stop it', () => {
  tween(node).to(0.3, { x: 40 }).start();
  step(0.1);
  tap(node.x + 50, 50);
  step(0.3);
  expect([node.x, clicks]).toEqual([40, 1]);
});

test.each([
  ['the finger leaves it', () => pointer('move', 500, 500)],
  [
    'it may no longer be pressed',
    () => {
      button.interactable = false;
    },
  ],
  [
    'it was switched off',
    () => {
      button.enabled = false;
    },
  ],
])('no click when %s before the release', (_reason, happen) => {
  pointer('down', 50, 50);
  step(0);
  happen();
  step(0);
  // Coming back does not renew the press: each case went through `cancel`, so the release finds
  // `pressed` false.
  pointer('move', 50, 50);
  pointer('up', 50, 50);
  step(0);
  expect(clicks).toBe(0);
});

test('a held button keeps clicking until it is stopped', () => {
  Object.assign(button, { pressToKeepClick: true, clickDelta: 0.1 });
  pointer('down', 50, 50);
  step(0.35);
  // One click comes with the press, the others when the rests end at 0.1, 0.2 and 0.3 seconds.
  expect(clicks).toBe(4);
  button.stopTransition();
  step(0.35);
  expect(clicks).toBe(4);
});

test('grey changes only the look', () => {
  button.gray = true;
  tap(50, 50);
  expect([node.gray, clicks]).toEqual([true, 1]);
});
