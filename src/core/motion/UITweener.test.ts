/*
 * Checks how `UITweener` advances, stops and turns round, by reading the rotation of a node after
 * simulated time. `play` builds the node and runs the frames, and the tests compare the outcome.
 */
import { expect, test } from 'vitest';
import { Sprite, stage } from '../../platform';
import { step } from '../../platform/testing';
import { UITweener } from './UITweener';

/** A node with a tweener, some frames after it was added to the stage. */
function play(seconds: number, settings: Partial<UITweener>) {
  const node = new Sprite();
  const tweener = node.addComponent(UITweener);
  // `onAwake` copies the property names and values, so the settings must be in place before it
  // runs.
  Object.assign(tweener, settings);
  stage.addChild(node);
  step(seconds);
  return { node, tweener };
}

const turn = { propName1: 'rotation', propValue1: 360 };

test.each([
  { title: 'a loop begins again', seconds: 2.5, settings: { style: 'Loop', duration: 2 }, rotation: 90 },
  { title: 'ping-pong comes back', seconds: 1.25, settings: { style: 'PingPong' }, rotation: 270 },
  { title: 'once stays at the end', seconds: 2, settings: {}, rotation: 360 },
  { title: 'nothing moves during the delay', seconds: 0.9, settings: { delay: 1 }, rotation: 0 },
  {
    title: 'fixed steps ignore the time',
    seconds: 0.25,
    settings: { fixedUpdateDelta: true },
    rotation: 108,
  },
  { title: 'the bounce reaches the end early', seconds: 0.78, settings: { method: 'BounceOnce' }, rotation: 360 },
] as const)('$title', ({ seconds, settings, rotation }) => {
  expect(play(seconds, { ...turn, ...settings }).node.rotation).toBeCloseTo(rotation, 3);
});

// `finish` disables the tweener, which keeps the later frames from reporting the end again.
test('without a duration the first frame shows the end and reports it', () => {
  let ends = 0;
  const { node, tweener } = play(0.5, { ...turn, duration: 0, OnFinished: () => (ends += 1) });
  expect([node.rotation, tweener.enabled, ends]).toEqual([360, false, 1]);
});

test('it runs back to its start', () => {
  const { node, tweener } = play(2, { ...turn, method: 'EaseOut' });
  tweener.PlayReverse();
  step(0.5);
  expect(node.rotation).toBeCloseTo(360 * Math.sin(Math.PI / 4));
  // The factor falls below 0 here, and `ResetToEnd` puts a reversed tweener at exactly 0.
  step(1);
  expect([node.rotation, tweener.enabled]).toEqual([0, false]);
});
