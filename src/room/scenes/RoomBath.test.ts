/*
 * Runs the bathroom on a small scene file built in memory, to check its light maps, its camera
 * moves and how rooms hand over one shared scene. `enter` loads a room and puts its scene on a
 * panel, and the tests then let time pass by hand. The scene outlives a room, so the tests dispose
 * of their rooms to restore it.
 */
import { beforeEach, expect, test } from 'vitest';
import { type MeshRenderer, Sprite, stage } from '../../platform';
import { type NodeFile, passTime, setFiles, step, writeModel } from '../../platform/testing';
import { LightMapMaterial } from '../../render/materials/LightMapMaterial';
import { triangle } from '../../render/testing';
import { findAllMeshRenderers } from '../../ui/helper/nodes';
import { clearStage } from '../../ui/testing';
import { RoomBath } from './RoomBath';

LightMapMaterial.initShader();

/**
 * `z` sets both the place and the field of view, so the numbers tell which view is shown:
 * `RoomCameraFar` comes fourth, at z 4 with 40 degrees.
 */
const camera = (name: string, z: number): NodeFile => ({
  name,
  position: [0, 1, z],
  camera: { fieldOfView: 10 * z, far: 100 },
});
const places = ['MainNode', 'SkincareNode', 'RoomNode', 'skybox', 'ButterflyCurve'];
// Both meshes use the first material. The unlit one beside it is enough to keep all of `shine` out
// of the light maps. `map_01_02` is the name that the room hands to `useLightMaps`, and has the
// alpha test.
setFiles({
  'res/_unity/Conventional/map_01.ls': writeModel({
    root: {
      name: 'map_01',
      children: [
        ...['MainCamera', 'SkincareCamera', 'RoomCameraMid', 'RoomCameraFar'].map((name, i) => camera(name, i + 1)),
        ...places.map((name, x) => ({ name, position: [x, 0, 0] })),
        {
          name: 'map_01',
          children: [
            { name: 'walls', mesh: { mesh: 0, materials: [0, 1] } },
            { name: 'shine', mesh: { mesh: 0, materials: [0, 2] } },
          ],
        },
      ],
    },
    meshes: [{ ...triangle, indices: [...triangle.indices, ...triangle.indices] }],
    materials: [
      { type: 'lit', name: 'map_01_01' },
      { type: 'lit', name: 'map_01_02' },
      { type: 'unlit', name: 'map_01_03' },
    ],
  }),
});

/**
 * The room has no `scene` until loading calls back, so time must pass before the panel can take
 * it.
 */
function enter() {
  const room = new RoomBath();
  room.load();
  passTime(0.1);
  const panel = stage.addChild(new Sprite());
  panel.addChild(room.scene);
  return { room, panel };
}
beforeEach(clearStage);

test('the light is in the pictures of the map, except for meshes with other materials', () => {
  const { room } = enter();
  const [walls, shine] = findAllMeshRenderers(room.mapNode, null, true) as [MeshRenderer, MeshRenderer];
  expect(walls.sharedMaterials.every((material) => material instanceof LightMapMaterial)).toBe(true);
  expect(walls.sharedMaterials.map((material) => material?.alphaTest)).toEqual([false, true]);
  expect(shine.sharedMaterials.some((material) => material instanceof LightMapMaterial)).toBe(false);
  room.dispose();
});

test('the camera moves between its places, and reports when it has arrived', () => {
  const { room } = enter();
  room.chagneToRoom();
  // The move in waits 0.8 seconds and lasts 1, so 2 seconds finish it before the next move.
  step(2);
  const heard: string[] = [];
  room.moveCamerToNear(() => heard.push('near'));
  expect(heard).toEqual(['near']);
  room.moveCamerToFar(() => heard.push('far'));
  // A move takes 0.7 seconds: at 0.6 it is still under way, at 0.8 it has arrived.
  step(0.6);
  expect(heard).toEqual(['near']);
  step(0.2);
  const { camera, root } = room;
  expect([heard.length, camera.transform.localPositionZ, camera.fieldOfView]).toEqual([2, 4, 40]);
  expect(root.transform.localPosition).toEqual(room.roomNode.transform.localPosition);
  room.dispose();
});

test('the next room finds the scene as it was, and keeps it even if the old one is disposed of later', () => {
  const first = enter();
  first.room.changeToMain();
  first.room.mapNode.active = false;
  first.room.mapNode.transform.localScale = { x: 3, y: 3, z: 3 };
  const { scene } = first.room;
  const wall = findAllMeshRenderers(first.room.mapNode, null, true)[0]!.sharedMaterials[0] as LightMapMaterial;
  wall.alpha = 0.3;
  wall.albedoIntensity = 0.2;
  first.room.dispose();
  expect([scene.parent, scene.active, scene.destroyed]).toEqual([null, false, false]);
  expect([wall.alpha, wall.albedoIntensity]).toEqual([null, 1]);

  const second = enter();
  expect(second.room.scene).toBe(scene);
  expect([second.room.mapNode.active, second.room.mapNode.transform.localScale.x]).toEqual([true, 1]);
  // The third room now owns the scene, so disposing of the second must neither remove nor hide it.
  const third = enter();
  second.room.dispose();
  expect([scene.parent, scene.active]).toEqual([third.panel, true]);
  third.room.dispose();
});
