import { beforeEach, expect, test } from 'vitest';
import { Camera, RenderTexture, Sprite3D, stage, Vector3 } from '..';
import { setWindow } from '../testing';
import { expectNear } from './testing';

beforeEach(() => {
  // A canvas of 1152 x 2048 pixels for a stage of 576 x 1024, then one that is stretched.
  setWindow(1152, 2048);
  stage.open(576, 1024);
});

test('an orthographic camera finds the world point below a stage point, z kept', () => {
  const camera = new Camera(0, 0.1, 100);
  camera.orthographic = true;
  camera.transform.localPosition = new Vector3(1, 0, 1);
  expectNear(camera.screenToOrthographic(new Vector3(288, 512, 0)), [1, 0, 0]);
  expectNear(camera.screenToOrthographic(new Vector3(288 + 102.4, 0, -3)), [2, 5, -3]);
  stage.fit(576, 2048);
  expectNear(camera.screenToOrthographic(new Vector3(288, 0, 0)), [1, 5, 0]);
});

test('a perspective camera converts a canvas pixel to a ray and back', () => {
  const holder = new Sprite3D();
  holder.transform.localScale = new Vector3(5, 5, 5);
  const camera = holder.addChild(new Camera());
  camera.fieldOfView = 90;
  camera.transform.position = new Vector3(0, 1, 4);
  camera.transform.rotationEuler = new Vector3(0, 90, 0);
  const { origin, direction } = camera.viewportToRay({ x: 576, y: 1024 });
  expectNear(direction, [-1, 0, 0]);
  expectNear(origin, [-0.01, 1, 4]);
  // At 45 degrees, half the height up means as far up as forward.
  expectNear(camera.viewportToRay({ x: 576, y: 0 }).direction, [-Math.SQRT1_2, Math.SQRT1_2, 0]);
  expectNear(camera.worldToViewport(new Vector3(-10, 1, 4)), [576, 1024, 0.9991]);
  expectNear(camera.worldToViewport(new Vector3(-10, 11, -1)), [576 + 512, 0, 0.9991]);
});

test('with a target, its pixels count', () => {
  const camera = new Camera();
  camera.renderTarget = new RenderTexture(200, 100);
  camera.transform.localPositionZ = 5;
  expectNear(camera.worldToViewport(new Vector3()), [100, 50, camera.worldToViewport(new Vector3()).z]);
});

test.each<[string, (camera: Camera) => void]>([
  ['its parent moves', (camera) => camera.parent!.transform.translate(new Vector3(1, 0, 0))],
  ['its field of view', (camera) => Object.assign(camera, { fieldOfView: 30 })],
  ['its kind', (camera) => Object.assign(camera, { orthographic: true, orthographicVerticalSize: 60 })],
  ['its shape', (camera) => Object.assign(camera, { aspectRatio: 2 })],
  ['its near plane', (camera) => Object.assign(camera, { nearPlane: 1 })],
  ['its far plane', (camera) => Object.assign(camera, { farPlane: 7 })],
])('after a change a camera sees like a new one: %s', (_, change) => {
  const [used, fresh] = [0, 1].map(() => new Sprite3D().addChild(new Camera()));
  const look = (camera: Camera) => [
    camera.worldToViewport(new Vector3(1, 1, -5)),
    camera.viewportToRay({ x: 9, y: 9 }),
  ];
  const before = look(used!);
  for (const camera of [used!, fresh!]) change(camera);
  expect(look(used!)).toEqual(look(fresh!));
  expect(look(used!)).not.toEqual(before);
});
