/*
 * Checks that `reset` undoes what `lookAtOne` did to the camera of an act.
 */
import { expect, test } from 'vitest';
import { Camera, Sprite3D } from '../../platform';
import { ActEye } from './ActEye';

test('an act looks the same, whoever stood there alone before', () => {
  const root = new Sprite3D();
  const eye = new ActEye(root, new Camera());
  // Reads six numbers, three of position and three of rotation, rounded so that tiny float
  // differences do not count.
  const place = () => {
    const { localPosition, localRotationEuler } = eye.camera.transform;
    return [localPosition, localRotationEuler].flatMap(({ x, y, z }) => [x, y, z].map((number) => number.toFixed(3)));
  };
  const fresh = place();
  eye.lookAtOne({ top: 100, bottom: 700 });
  expect(place()).not.toEqual(fresh);
  eye.reset();
  expect(place()).toEqual(fresh);
});
