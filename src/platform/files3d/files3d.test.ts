import { createCanvas } from '@napi-rs/canvas';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import {
  Animator,
  type Camera,
  type DirectionLight,
  host,
  LitMaterial,
  loader,
  MeshSprite3D,
  ParticleSystem,
  Prefab3D,
  Scene3D,
  SkinnedMeshSprite3D,
  type Sprite3D,
  stage,
  TrailNode3D,
  timer,
  UnlitMaterial,
  Vector3,
} from '..';
import { system } from '../system/node';
import { setFiles, step } from '../testing';
import { type ClipFile, type MeshData, type ModelFile, writeClip, writeMaterial, writeModel } from './write';

/** Two triangles, each a separate part; the second is attached to the second bone. */
const flag: MeshData = {
  positions: Float32Array.of(0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 1, 0, 1, 1, 0, 0, 2, 0),
  normals: new Float32Array(18).fill(1),
  uvs: Float32Array.of(0, 1, 1, 1, 0, 0.5, 0, 0.5, 1, 0.5, 0, 0),
  boneIndices: Float32Array.from({ length: 24 }, (_, index) => (index >= 12 && index % 4 === 0 ? 1 : 0)),
  boneWeights: Float32Array.from({ length: 24 }, (_, index) => (index % 4 === 0 ? 1 : 0)),
  bindPoses: Float32Array.of(
    ...[1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1],
    ...[1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, -1, 0, 1],
  ),
  indices: [Uint32Array.of(0, 1, 2), Uint32Array.of(3, 4, 5)],
};
const bow: ClipFile = {
  duration: 1,
  tracks: [{ path: ['Bip001 '], part: 'position', times: Float32Array.of(0), values: Float32Array.of(0, 0, 3) }],
};
const model: ModelFile = {
  root: {
    name: 'flag',
    animator: { layers: [{ name: '', default: 'bow', states: [{ name: 'bow', clip: 'bow.lani' }] }] },
    children: [
      { name: 'Bip001 ', position: [0, 1, 0], children: [{ name: 'tip', position: [0, 1, 0] }] },
      { name: 'tip' },
      { name: 'cloth', mesh: { mesh: 0, materials: [0, null] }, bones: [['Bip001 '], ['Bip001 ', 'tip']] },
      { name: 'pole', mesh: { mesh: 0, materials: [1, 0] }, scale: [2, 2, 2], active: false, layer: 3 },
      { name: 'eye', camera: { fieldOfView: 35, far: 50 } },
      { name: 'lamp', light: [1, 0.5, 0] },
      { name: 'tail', trail: { trail: { time: 2, width: [0, 1], color: [0, 1, 1, 1, 1] }, material: 2 } },
      {
        name: 'sparks',
        particles: {
          particles: { duration: 1, startLifetime: [1, 2], startSize: [1, 1], shape: { type: 'point' } },
          material: 3,
        },
      },
    ],
  },
  meshes: [flag],
  materials: [
    { type: 'lit', name: 'silk', texture: 'silk.png', mode: 'transparent', bothSides: true, renderQueue: 3100 },
    'wood.lmat',
    { type: 'trail' },
    { type: 'particles', mode: 'additive' },
  ],
};

setFiles({
  'flag.lh': writeModel(model),
  'yard.ls': writeModel({ ...model, root: { ...model.root, name: 'yard' } }),
  'bow.lani': writeClip(bow),
  'wood.lmat': writeMaterial({ type: 'unlit', name: 'wood', texture: 'grain.png', mode: 'cutout' }),
  'silk.png': createCanvas(8, 4).toBuffer('image/png'),
  'grain.png': createCanvas(2, 2).toBuffer('image/png'),
  'bare.lh': writeModel({ root: { name: 'x' }, materials: [{ type: 'lit', texture: 'missing.png' }] }),
  'late.png': createCanvas(2, 2).toBuffer('image/png'),
  'broken.lh': writeModel(model).subarray(0, 300),
  'other.lh': Uint8Array.of(1, 2, 3),
  // This is noticed only when its pictures have loaded.
  'boneless.lh': writeModel({
    root: { name: 'x', mesh: { mesh: 0, materials: [0] }, bones: [['nobody']] },
    meshes: [flag],
    materials: [{ type: 'lit', texture: 'late.png' }],
  }),
});
beforeEach(() => {
  vi.spyOn(host.console, 'error').mockImplementation(() => {});
});

/** Returns the result of a load, after it has had enough time. */
function load(url: string): unknown {
  let found: unknown = 'nothing yet';
  loader.load(url, 'hierarchy', (resource) => {
    found = resource;
  });
  step(0.2);
  return found;
}
const child = <Node extends Sprite3D>(node: Sprite3D, name: string) => node.getChildByName(name) as Node;

describe('a model', () => {
  test('has its nodes in order, their kinds, materials and animations', () => {
    const node = (load('flag.lh') as Prefab3D).create();
    expect(node.children.map(({ name }) => name)).toEqual(model.root.children?.map(({ name }) => name));
    const cloth = child<SkinnedMeshSprite3D>(node, 'cloth');
    const pole = child<MeshSprite3D>(node, 'pole');
    expect(cloth).toBeInstanceOf(SkinnedMeshSprite3D);
    expect(pole).toBeInstanceOf(MeshSprite3D);
    expect([pole.active, pole.layer, pole.transform.localScale]).toEqual([false, 3, new Vector3(2, 2, 2)]);
    const [silk, none] = cloth.renderer.sharedMaterials;
    expect(none).toBeNull();
    expect(silk).toBeInstanceOf(LitMaterial);
    expect(silk).toMatchObject({ name: 'silk', renderQueue: 3100, cull: 'none', blend: true, depthWrite: false });
    expect(silk?.albedoTexture?.width).toBe(8);
    const wood = pole.renderer.sharedMaterial;
    expect(wood).toBeInstanceOf(UnlitMaterial);
    expect([wood?.name, wood?.alphaTest, wood?.albedoTexture?.url]).toEqual(['wood', true, 'grain.png']);
    expect(child<Camera>(node, 'eye')).toMatchObject({ fieldOfView: 35, farPlane: 50, orthographic: false });
    expect(child<DirectionLight>(node, 'lamp').color).toEqual(new Vector3(1, 0.5, 0));
    expect(child(node, 'tail')).toBeInstanceOf(TrailNode3D);
    expect(child<TrailNode3D>(node, 'tail').time).toBe(2);
    expect(child(node, 'sparks').getComponent(ParticleSystem)?.startLifetimeMax).toBe(2);
    expect(node.getComponent(Animator)?.layers[0]?.getState('bow')?.clip.duration).toBe(1);
  });
  test('keeps its vertices', () => {
    const { mesh } = child<MeshSprite3D>((load('flag.lh') as Prefab3D).create(), 'pole').renderer;
    expect([...mesh!.getPositions()].map((value) => +value.toFixed(4))).toEqual([...flag.positions]);
    expect(mesh!.getUVs()[7]).toBeCloseTo(0.5, 4);
    expect([...mesh!.getIndices(1)]).toEqual([3, 4, 5]);
    expect([...mesh!.getBoneIndices()]).toEqual([...flag.boneIndices!]);
  });
  test('that is cached is complete inside the call', () => {
    load('flag.lh');
    let node: Sprite3D | null = null;
    loader.load('flag.lh', 'hierarchy', (prefab) => {
      if (prefab instanceof Prefab3D) node = prefab.create();
    });
    expect(child<SkinnedMeshSprite3D>(node!, 'cloth').renderer.sharedMaterial?.albedoTexture?.ready).toBe(true);
  });
  test('counts its pictures until it is destroyed', () => {
    const prefab = load('flag.lh') as Prefab3D;
    const { bitmap } = loader.getRes('silk.png', 'image')!;
    expect(bitmap._referenceCount).toBe(1);
    const alive = prefab.create();
    prefab.destroy();
    expect(bitmap._referenceCount).toBe(0);
    expect(loader.getRes('flag.lh')).toBeNull();
    alive.destroy();
  });
  test.each(['broken.lh', 'other.lh', 'boneless.lh', 'bare.lh', 'absent.lh'])('%s gives null', (url) => {
    expect([load(url), loader.getRes(url)]).toEqual([null, null]);
    expect(host.console.error).toHaveBeenCalledWith(expect.stringContaining(url));
  });
});

describe('copies', () => {
  test('have their own bones and share the mesh', () => {
    const prefab = load('flag.lh') as Prefab3D;
    const first = prefab.create();
    const second = prefab.create();
    const [one, other] = [first, second].map((node) => child<SkinnedMeshSprite3D>(node, 'cloth').renderer);
    expect(other!.mesh).toBe(one!.mesh);
    expect(other!.bones).toEqual([child(second, 'Bip001 '), child(child(second, 'Bip001 '), 'tip')]);
    child(second, 'Bip001 ').transform.localPositionX = 5;
    // The second bone was at height 1 when the mesh was made, and is at 2 now.
    expect([...other!.getBoneMatrices().subarray(28, 31)]).toEqual([5, 1, 0]);
    expect([...one!.getBoneMatrices().subarray(28, 31)]).toEqual([0, 1, 0]);
  });
  test('of a mesh on the bones of another model stay there', () => {
    const prefab = load('flag.lh') as Prefab3D;
    const body = prefab.create();
    const dress = prefab.create();
    const bones = [child(body, 'Bip001 '), child(body, 'tip')];
    child<SkinnedMeshSprite3D>(dress, 'cloth').renderer.bones = bones;
    expect(child<SkinnedMeshSprite3D>(dress.clone(), 'cloth').renderer.bones).toEqual(bones);
  });
  test('play their default state when they start', () => {
    const scene = stage.addChild(new Scene3D());
    const node = scene.root.addChild((load('flag.lh') as Prefab3D).create());
    step(0);
    expect(child(node, 'Bip001 ').transform.localPosition).toEqual(new Vector3(0, 0, 3));
    scene.destroy();
  });
});

test('a scene file gives the same scene each time, and it outlives its parent', () => {
  const scene = load('yard.ls') as Scene3D;
  expect(scene).toBeInstanceOf(Scene3D);
  expect([scene.name, scene.root.children.length]).toEqual(['yard', 8]);
  const panel = stage.addChild(new Scene3D());
  panel.addChild(scene);
  child(scene.root, 'tip').destroy();
  panel.destroy();
  expect(scene.destroyed).toBe(false);
  expect(load('yard.ls')).toBe(scene);
  expect(scene.root.children).toHaveLength(7);
});

test('a load also ends if its file turns out to be broken only after unzipping', () => {
  vi.spyOn(system, 'unzip').mockImplementation((_bytes, _format, done) =>
    timer.once(100, {}, () => done(Uint8Array.of(1))),
  );
  expect(load('broken.lh')).toBeNull();
});
