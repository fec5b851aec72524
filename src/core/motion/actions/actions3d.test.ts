/*
 * Runs the 3D follow actions on real nodes in one shared scene and compares their transforms with
 * positions worked out by hand. The actions get duration 0, which `FollowAction` turns into an
 * endless one.
 */
import { expect, test } from 'vitest';
import { Camera, Scene3D, Sprite, Sprite3D, stage, startPlatform } from '../../../platform';
import { step } from '../../../platform/testing';
import { lookAt, tween } from '../tween';
import { Follow3D } from './Follow3D';
import { Follow3DTo2D } from './Follow3DTo2D';

startPlatform(576, 1024, () => {});
const scene = stage.addChild(new Scene3D());
const add = (x: number, y: number, z: number) => {
  const node = scene.root.addChild(new Sprite3D());
  Object.assign(node.transform, { localPositionX: x, localPositionY: y, localPositionZ: z });
  return node;
};

test('one turns softly towards another, and follows it', () => {
  const goal = add(5, 0, 0);
  const eye = add(0, 0, 0);
  const runner = add(0, 0, 10);
  tween(eye).then(lookAt(0, goal)).start();
  tween(runner).then(new Follow3D(0, goal)).start();
  step(0);
  const { x, z } = eye.transform.getForward();
  // The aim starts 5 units straight ahead at (0, 0, -5). One step of 0.1 towards (5, 0, 0) makes
  // it (0.5, 0, -4.5), hence the ratio 0.1 / 0.9.
  expect(x / -z).toBeCloseTo(0.1 / 0.9);
  expect(runner.transform.position).toMatchObject({ x: expect.closeTo(0.5), z: expect.closeTo(9) });
  step(3);
  expect(eye.transform.getForward()).toMatchObject({ x: expect.closeTo(1), z: expect.closeTo(0) });
});

test('an effect stays over a 2D node', () => {
  const camera = scene.root.addChild(new Camera());
  camera.orthographic = true;
  // 10.24 units over a height of 1024 make 100 pixels one unit.
  camera.orthographicVerticalSize = 10.24;
  const effect = add(0, 0, 0);
  const node = stage.addChild(new Sprite());
  // 100 right of the centre and 200 above it, which the camera maps to x = 1 and y = 2.
  node.pos(288 + 100, 512 - 200);
  tween(effect)
    .then(new Follow3DTo2D(0, node, camera))
    .start();
  step(0);
  expect(effect.transform.position).toMatchObject({ x: expect.closeTo(1), y: expect.closeTo(2) });
});
