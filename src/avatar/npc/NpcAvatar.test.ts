import { expect, test } from 'vitest';
import { loader, Scene3D, stage } from '../../platform';
import { passTime, step } from '../../platform/testing';
import { CartoonMaterial } from '../../render/materials/CartoonMaterial';
import { makeModels, skin } from '../../render/testing';
import { NpcAvatar } from './NpcAvatar';

test('what she is told before she has loaded happens once she has', () => {
  CartoonMaterial.initShader();
  const bone = { name: 'Bip001', children: [{ name: 'toufa_guadian' }] };
  const model = [bone, skin('mesh', ['Bip001'])];
  makeModels({ body: model, face: model, hair: model }, { bow: 1, idle: 2, smile: 1 });
  const scene = stage.addChild(new Scene3D());
  const judge = scene.root.addChild(new NpcAvatar('body', 'face', 'hair'));
  const heard: string[] = [];
  judge.playAnimations(['bow', 'idle'], ['smile']);
  judge.onceAnimExit(heard, (id) => heard.push(id));
  judge.changeToFireRim();
  passTime(0.1);
  const head = judge.body.findChild('toufa_guadian');
  expect([judge.body, judge.face, judge.hair].map((part) => part.getParent())).toEqual([judge, head, head]);
  const isGlowing = ({ sharedMaterials }: NpcAvatar['body']) => sharedMaterials.every(({ blend }) => blend);
  expect([judge.body, judge.face, judge.hair].map(isGlowing)).toEqual([true, false, true]);
  step(1.2);
  expect([heard, judge.body.curAnimationId]).toEqual([['bow'], 'idle']);

  judge.fadeout(0.5);
  step(0.6);
  expect([judge.body, judge.face, judge.hair].map(({ sharedMaterial }) => sharedMaterial.alpha)).toEqual([0, 0, 0]);
  judge.destroy();
  step(31);
  expect(loader.getRes('model/body.lh')).toBeNull();
});
