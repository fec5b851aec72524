import { beforeAll, expect, test } from 'vitest';
import { loader, Scene3D, stage } from '../../platform';
import { passTime, step } from '../../platform/testing';
import { makeModels } from '../testing';
import { AnimatorFixedPlayer } from './AnimatorFixedPlayer';
import { Model } from './Model';

let models: Model[];
beforeAll(() => {
  makeModels({ girl: [{ name: 'Bip001' }] }, { short: 2, long: 4 });
  const { root } = stage.addChild(new Scene3D());
  models = ['short', 'long'].map((clip) => {
    loader.load(`clip/${clip}.lani`, 'animationClip');
    const model = new Model('girl');
    model.create();
    model.setParent(root);
    return model;
  });
  passTime(0.1);
});
const heights = () => models.map((model) => model.getChild('Bip001')!.transform.localPosition.y);

test('all models are at the same share of their clips; calls come in order, one per frame, the last ones at the end', () => {
  const calls: string[] = [];
  const player = new AnimatorFixedPlayer(0.5);
  player.addModelAnim(models[0], 'short');
  player.addModelAnim(models[1], 'long');
  for (const place of [1, 0.25, 0.2]) player.addTimeCallback(place, () => calls.push(`${place}`));
  player.on('COMPLETE', calls, () => calls.push('end'));
  expect(player.duration).toBe(4);
  player.play();
  step(0);
  step(0);
  expect(heights()).toEqual([0.25, 0.25]);
  expect(calls).toEqual(['0.2']);
  for (let frame = 0; frame < 6; frame++) step(0);
  expect(calls).toEqual(['0.2', '0.25', 'end', '1']);
  expect(models[0]?.getSpeed()).toBe(1);
});

test('what a model is told meanwhile waits until the player releases it, and then plays to its end', () => {
  const [model] = models;
  const player = new AnimatorFixedPlayer();
  const over: string[] = [];
  player.addModelAnim(model, 'short')?.play();
  step(1);
  model!.playAnim('long', 0, false);
  model!.whenOver(() => over.push('long'));
  // Another player takes the model, and the first one ends without it.
  const next = new AnimatorFixedPlayer();
  next.addModelAnim(model, 'short')?.play();
  step(1.5);
  expect([heights()[0], over]).toEqual([expect.closeTo(0.75, 1), []]);
  step(1);
  expect(model!.getSpeed()).toBe(1);
  step(4);
  expect([heights()[0], over]).toEqual([expect.closeTo(1), ['long']]);
});

test('in a loop there is no end', () => {
  const calls: string[] = [];
  const player = new AnimatorFixedPlayer(1);
  player.addModelAnim(models[1], 'long');
  player.addTimeCallback(0, () => calls.push('call'));
  player.on('COMPLETE', calls, () => calls.push('end'));
  player.play(true);
  for (let frame = 0; frame < 9; frame++) step(0);
  expect(calls).toEqual(['call', 'call', 'call']);
  player.dispose();
});
