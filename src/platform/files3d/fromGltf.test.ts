import { Document, NodeIO } from '@gltf-transform/core';
import { expect, test } from 'vitest';
import { fromGltf } from './fromGltf';

test('parts become slots of one mesh, and tracks name their nodes exactly', async () => {
  const file = new Document();
  const buffer = file.createBuffer();
  const list = (numbers: Float32Array | Uint16Array, type: 'VEC3' | 'SCALAR' | 'VEC4') =>
    file.createAccessor().setArray(numbers).setType(type).setBuffer(buffer);
  const part = (name: string, x: number) =>
    file
      .createPrimitive()
      .setAttribute('POSITION', list(Float32Array.of(x, 0, 0, x, 1, 0, x, 0, 1), 'VEC3'))
      .setIndices(list(Uint16Array.of(0, 1, 2), 'SCALAR'))
      .setMaterial(file.createMaterial(name).setAlphaMode(name === 'lace' ? 'BLEND' : 'OPAQUE'));
  const bone = file.createNode('Bip001 L Hand');
  const cloth = file
    .createNode('cloth')
    .setMesh(file.createMesh('any').addPrimitive(part('silk', 0)).addPrimitive(part('lace', 5)));
  file.createScene().addChild(file.createNode('dress').addChild(bone).addChild(cloth));
  const sampler = file
    .createAnimationSampler()
    .setInput(list(Float32Array.of(0, 2), 'SCALAR'))
    .setOutput(list(Float32Array.of(0, 0, 0, 1, 0, 1, 0, 0), 'VEC4'));
  const channel = file.createAnimationChannel().setTargetNode(bone).setTargetPath('rotation').setSampler(sampler);
  file.createAnimation('wave').addSampler(sampler).addChannel(channel);

  const { model, clips } = await fromGltf(await new NodeIO().writeBinary(file), { pictureUrl: (name) => name });
  expect(model.root.children?.map(({ name }) => name)).toEqual(['Bip001 L Hand', 'cloth']);
  expect(model.root.children?.[1]?.mesh).toEqual({ mesh: 0, materials: [0, 1] });
  expect(model.meshes?.[0]?.indices).toEqual([Uint32Array.of(0, 1, 2), Uint32Array.of(3, 4, 5)]);
  expect(model.meshes?.[0]?.positions[9]).toBe(5);
  expect(model.materials?.map((material) => typeof material === 'object' && material.mode)).toEqual([
    undefined,
    'transparent',
  ]);
  expect(clips.wave).toMatchObject({ duration: 2, tracks: [{ path: ['Bip001 L Hand'], part: 'rotation' }] });
});
