/*
 * Two figures with a minimal skeleton stand at the origin of a scene while only their hips move,
 * so the shadow positions that are read back come from the hips alone.
 */
import { expect, test } from 'vitest';
import { Scene3D, stage } from '../../platform';
import { passTime, step } from '../../platform/testing';
import { CartoonMaterial } from '../../render/materials/CartoonMaterial';
import { makeModels, skin } from '../../render/testing';
import { NpcAvatar } from '../npc/NpcAvatar';
import { GroundShadow } from './GroundShadow';

test('each of two dancers has her shadow below her, until she leaves', () => {
  CartoonMaterial.initShader();
  const model = [{ name: 'Bip001', children: [{ name: 'toufa_guadian' }] }, skin('mesh', ['Bip001'])];
  makeModels({ body: model, face: model, hair: model }, {});
  const { root } = stage.addChild(new Scene3D());
  const dancers = [0, 1].map(() => root.addChild(new NpcAvatar('body', 'face', 'hair')));
  for (const dancer of dancers) GroundShadow.below(dancer);
  passTime(0.1);
  // A dance moves their bodies, not the figures themselves.
  for (const [index, { body }] of dancers.entries()) {
    // The first dancer's hips go to 0.3 - 0.6 * 0 = 0.3, the second's to 0.3 - 0.6 * 1 = -0.3, so
    // swapped shadows would fail.
    Object.assign(body.getChild('Bip001')!.transform, { localPositionX: 0.3 - 0.6 * index, localPositionZ: 0.2 });
  }
  step(0.1);
  const shadows = () =>
    root.children.flatMap((node) => {
      const { localPositionX: x, localPositionZ: z } = node.transform;
      return node instanceof GroundShadow && node.active ? [[x, z]] : [];
    });
  expect(shadows()).toEqual([
    [0.3, 0.2],
    [-0.3, 0.2],
  ]);
  // A hidden figure keeps an inactive shadow, and a destroyed one takes hers along. Both happen in
  // the next frame loop, hence the step.
  dancers[0]!.active = false;
  dancers[1]!.destroy();
  step(0.1);
  expect(shadows()).toEqual([]);
});
