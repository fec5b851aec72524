/*
 * Checks how effects load, play, follow a target and let go of their file. `passTime` lets pending
 * loads finish and `step` moves the clock on by seconds, so the tests run through exact moments.
 * Before each test the stage and the pool of effects are emptied.
 */
import { beforeEach, expect, test } from 'vitest';
import { _G } from '../../core/_G';
import { Camera, loader, ParticleSystem, Scene3D, Sprite, stage, Vector3 } from '../../platform';
import { passTime, step } from '../../platform/testing';
import { makeModels } from '../testing';
import { Particle } from './Particle';
import { ParticleNode } from './ParticleNode';

makeModels({});
const FILE = 'effect/1.lh';
let scene: Scene3D;
beforeEach(() => {
  stage.fit(576, 1024);
  _G.poolManager.clean(Particle);
  stage.destroyChildren();
  scene = stage.addChild(new Scene3D());
});

const isEmitting = (effect: Particle) => effect.resNode.children[0]!.getComponent(ParticleSystem)!.isAlive;
const isShown = (effect: Particle) => effect.resNode.parent === scene.root;

test('an effect plays once its file has loaded, dies out after its time, and is reused', () => {
  const effect = _G.poolManager.get(Particle, '1');
  const place = new Vector3(1, 2, 3);
  effect.play(place, 5, 0.5, scene.root);
  // The place is changed before the file has loaded. The effect must still appear at x 1, so
  // `play` has to copy the vector.
  place.x = 9;
  expect(effect.enable).toBe(false);
  passTime(0.1);
  step(4.9);
  expect([effect.resNode.transform.localPosition.x, isShown(effect), isEmitting(effect)]).toEqual([1, true, true]);
  // Five seconds of play and 0.5 of lingering end at 5.5: the effect is still shown at 5.4, and is
  // back in the pool at 5.6.
  step(0.5);
  expect(isShown(effect)).toBe(true);
  step(0.2);
  expect([isShown(effect), effect.enable]).toEqual([false, false]);
  expect(_G.poolManager.get(Particle, '1')).toBe(effect);
  expect([effect.enable, isEmitting(effect)]).toEqual([true, false]);
  effect.putBack();
});

test('an effect that follows a button stays on it, and returns to the pool when the button is gone', () => {
  const camera = scene.root.addChild(new Camera(576 / 1024));
  camera.orthographic = true;
  const holder = stage.addChild(Object.assign(new Sprite(), { x: 100, scaleX: 2 }));
  // 100 + 2 * 94 = 288 is the middle of 576 pixels, hence world x 0. Adding 51.2 moves the button
  // 102.4 stage pixels, which is one world unit here.
  const button = holder.addChild(Object.assign(new Sprite(), { x: 94, y: 512 }));
  const effect = _G.poolManager.get(Particle, '1');
  effect.play(null, 0, 0, scene.root);
  effect.followTarget(button, camera);
  passTime(0.1);
  expect(effect.resNode.transform.position.x).toBeCloseTo(0, 5);
  button.x += 51.2;
  step(0);
  expect(effect.resNode.transform.position.x).toBeCloseTo(1, 5);
  button.destroy();
  step(0);
  expect(isShown(effect)).toBe(false);
});

test('the file stays for the next effect, and goes with the last pooled one', () => {
  const pooled = new Particle('1');
  const node = scene.root.addChild(new ParticleNode(1));
  passTime(0.1);
  const sparks = node.resNode.children[0]!.getComponent(ParticleSystem);
  // The node still uses the same file, so neither the file nor its particle system may go.
  pooled.dispose();
  expect([loader.getRes(FILE) === null, sparks?.destroyed]).toEqual([false, false]);
  node.playAndAutoDestroy(1, 0.5);
  step(1.4);
  expect(node.destroyed).toBe(false);
  step(0.2);
  expect([node.destroyed, loader.getRes(FILE) === null]).toEqual([true, false]);
  // The end of the node left the file in memory; disposing of a `Particle` releases it.
  new Particle('1').dispose();
  expect(loader.getRes(FILE)).toBe(null);
});
