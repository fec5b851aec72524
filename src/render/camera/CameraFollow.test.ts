/*
 * Changes the settings of a camera's follower and checks where the camera stands after single
 * frames, after a time, or at its goal at once. No target is set, so distances count from the
 * origin.
 */
import { beforeEach, expect, test } from 'vitest';
import { KEY } from '../../core/KEY';
import '../../core/_G';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { Camera, Scene3D, stage, Vector3 } from '../../platform';
import { step } from '../../platform/testing';
import { CameraFollow, E_CAMERA_MODE } from './CameraFollow';

let camera: Camera;
let follow: CameraFollow;
beforeEach(() => {
  camera = stage.addChild(new Scene3D()).root.addChild(new Camera());
  follow = camera.addComponent(CameraFollow);
});

test('it moves to its distance at once or by a share in each frame, starting from the last aim', () => {
  follow.updateToEnd();
  expect([camera.transform.position.z, camera.fieldOfView]).toEqual([5, 60]);
  follow.distance = 4;
  step(0);
  expect(camera.transform.position.z).toBeCloseTo(5 - 0.025);
  follow.distance = 3;
  // A quarter turn about the vertical axis moves the camera from the z axis to the x axis.
  follow.endRotation = new Vector3(0, 90, 0);
  follow.updateToEnd();
  expect(camera.transform.position.x).toBeCloseTo(3);
});

test('an offset changed in place moves the camera without a jump', () => {
  follow.offset = new Vector3(1, 0, 0);
  follow.updateToEnd();
  // This already changes the stored goal, so the equal vector assigned next is ignored. Otherwise
  // the start would become 2 as well, and the camera would jump there instead of reaching 1 +
  // 0.025.
  follow.offset.x = 2;
  follow.offset = new Vector3(2, 0, 0);
  step(0);
  expect(camera.transform.position.x).toBeCloseTo(1.025);
});

test('with a duration it arrives when that has passed; otherwise it may move to a position', () => {
  follow.lerpValue = 2;
  follow.setEaseMode();
  step(1);
  expect(camera.transform.position.z).toBeCloseTo(2.5, 1);
  step(1.1);
  expect(camera.transform.position.z).toBeCloseTo(5);
  // Outside `easeMode`, `lerpValue` is a share again, so `updateToEnd` arrives in one call.
  follow.lookMode = E_CAMERA_MODE.fixMode;
  follow.position = new Vector3(1, 2, 3);
  follow.updateToEnd();
  expect(camera.transform.position).toEqual(new Vector3(1, 2, 3));
});

test("its keys are for developers: a child's keys do not change the view", () => {
  const press = () => stage.event('keydown', { keyCode: KEY.one, ctrlKey: false, shiftKey: false, altKey: false });
  registry.db = partly({ cop: partly({ isDebugMode: false }) });
  press();
  expect(follow.distance).toBe(5);
  // The same key now adds one `stepDelta` of 0.05.
  registry.db.cop.isDebugMode = true;
  press();
  expect(follow.distance).toBeCloseTo(5.05);
});
