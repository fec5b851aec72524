import { describe, expect, test } from 'vitest';
import { DirectionLight, Quaternion, Scene3D, Sprite3D, stage, Vector3 } from '..';
import { expectNear } from './testing';

/** Each node is the child of the previous one. */
const chain = (...places: Vector3[]) =>
  places.map((localPosition) => {
    const node = new Sprite3D();
    node.transform.localPosition = localPosition;
    return node;
  });

describe('transform', () => {
  test('world values follow every write at once', () => {
    const [top, middle, tip] = chain(new Vector3(1, 0, 0), new Vector3(0, 0, 2), new Vector3(0, 1, 0));
    top!.addChild(middle!).addChild(tip!);
    expectNear(tip!.transform.position, [1, 1, 2]);
    top!.transform.localRotationEulerY = 90;
    expectNear(tip!.transform.position, [3, 1, 0]);
    top!.transform.localScale = new Vector3(2, 2, 2);
    expectNear(tip!.transform.position, [5, 2, 0]);
    middle!.removeSelf();
    expectNear(tip!.transform.position, [0, 1, 2]);
  });
  test('world position and rotation can be set below a rotated and scaled parent', () => {
    const [top, child] = chain(new Vector3(1, 2, 3), new Vector3());
    top!.addChild(child!);
    top!.transform.localRotationEuler = new Vector3(20, 130, -40);
    top!.transform.localScale = new Vector3(3, 3, 3);
    child!.transform.position = new Vector3(-4, 5, 6);
    child!.transform.rotationEuler = new Vector3(0, 370, 0);
    expectNear(child!.transform.position, [-4, 5, 6]);
    expectNear(child!.transform.rotationEuler, [0, 370, 0]);
    expectNear(child!.transform.getForward(), [-Math.sin(Math.PI / 18), 0, -Math.cos(Math.PI / 18)]);
    top!.transform.localRotationEulerX += 1;
    expect(child!.transform.rotationEuler.y).toBeLessThan(180);
  });
  test('a node without size does no harm to what is placed below it', () => {
    const [top, child] = chain(new Vector3(1, 0, 0), new Vector3());
    top!.addChild(child!);
    top!.transform.localScale = new Vector3();
    child!.transform.position = new Vector3(5, 5, 5);
    expectNear(child!.transform.position, [1, 0, 0]);
  });

  const angles: [number, number, number][] = [
    [0, 360, 0],
    [-360, 0, 725],
    [90, 30, 0],
    [10, 20, 30],
  ];
  test.each(angles)('angles %i, %i, %i read back as written', (x, y, z) => {
    const { transform } = new Sprite3D();
    transform.localRotationEuler = new Vector3(x, y, z);
    expectNear(transform.localRotationEuler, [x, y, z]);
    // Recalculated from the rotation alone, they describe the same rotation.
    const { localRotation } = transform;
    transform.localRotation = localRotation;
    transform.localRotationEuler = transform.localRotationEuler.clone();
    const same = transform.localRotation;
    const { x: a, y: b, z: c, w: d } = localRotation;
    expect(Math.abs(a * same.x + b * same.y + c * same.z + d * same.w)).toBeCloseTo(1, 5);
  });
  test('the order of angles is yaw, pitch, roll', () => {
    const { transform } = new Sprite3D();
    transform.localRotationEuler = new Vector3(90, 90, 0);
    expectNear(transform.getForward(), [0, 1, 0]);
    transform.localRotationEuler = new Vector3(45, 90, 0);
    expectNear(transform.getForward(), [-Math.SQRT1_2, Math.SQRT1_2, 0]);
  });
  test('lookAt turns -z to the point, for plain nodes and lights', () => {
    for (const node of [new Sprite3D(), new DirectionLight()]) {
      const parent = new Sprite3D();
      parent.transform.localRotationEuler = new Vector3(0, 75, 0);
      parent.addChild(node).transform.position = new Vector3(0, 1, 0);
      node.transform.lookAt(new Vector3(3, 1, -4), new Vector3(0, 1, 0));
      expectNear(node.transform.getForward(), [0.6, 0, -0.8]);
      node.transform.lookAt(new Vector3(0, 9, 0), new Vector3(0, 1, 0));
      expectNear(node.transform.getForward(), [0, 1, 0]);
    }
  });
  test('a vector that was read changes nothing until it is assigned', () => {
    const { transform } = new Sprite3D();
    const place = transform.localPosition;
    place.x = 5;
    expect(transform.localPositionX).toBe(0);
    transform.localPosition = place;
    place.x = 7;
    expect(transform.position.x).toBe(5);
  });
  test("moving and rotating along its own axes or the parent's", () => {
    const { transform } = new Sprite3D();
    transform.localRotationEulerY = 90;
    transform.translate(new Vector3(0, 0, -1));
    expectNear(transform.localPosition, [0, 0, -1]);
    transform.translate(new Vector3(0, 0, -1), true);
    expectNear(transform.localPosition, [-1, 0, -1]);
    transform.rotate(new Vector3(90, 0, 0), true);
    expectNear(transform.getForward(), [0, 1, 0]);
    transform.localRotation = new Quaternion();
    transform.rotate(new Vector3(0, 0, 90));
    expectNear(transform.getForward(), [0, 0, -1]);
  });
});

test('nodes live while their scene is on the stage and active, visible or not', () => {
  const scene = new Scene3D();
  const node = scene.root.addChild(new Sprite3D()).addChild(new Sprite3D());
  expect(node.scene).toBe(scene);
  expect(node.activeInHierarchy).toBe(false);
  stage.addChild(scene);
  scene.visible = false;
  expect(node.activeInHierarchy).toBe(true);
  scene.active = false;
  expect(node.activeInHierarchy).toBe(false);
  scene.active = true;
  scene.removeSelf();
  expect(node.activeInHierarchy).toBe(false);
  expect(node.destroyed).toBe(false);
  scene.destroy();
  expect(node.destroyed).toBe(true);
});

test.each([0, 1, 2])('child %i of three moves to another parent, and each follows its own', (leaving) => {
  const first = new Sprite3D();
  const second = new Sprite3D();
  const children = [0, 1, 2].map(() => first.addChild(new Sprite3D()));
  const places = () => children.map((child) => child.transform.position.x);
  first.setChildIndex(children[1]!, 0);
  second.addChild(children[leaving]!);
  expect(places()).toEqual([0, 0, 0]);
  first.transform.localPositionX = 1;
  second.transform.localPositionX = 2;
  expect(places()).toEqual([0, 1, 2].map((index) => (index === leaving ? 2 : 1)));
});
