import { expect, test } from 'vitest';
import { _G } from '../../core/_G';
import { Mathf } from '../../core/tools/Mathf';
import { Sprite, Sprite3D, stage, startPlatform } from '../../platform';
import { pointer, step } from '../../platform/testing';
import { NodeOperate } from './NodeOperate';

startPlatform(576, 1024, () => {});

test('the pointer turns and moves a model, depending on the keys that are held', () => {
  const area = stage.addChild(Object.assign(new Sprite(), { width: 576, height: 1024 }));
  const moveNode = new Sprite3D();
  const rotNode = moveNode.addChild(new Sprite3D());
  const operate = new NodeOperate(area, moveNode, rotNode);
  const turn = () => Math.round(rotNode.transform.localRotationEulerY);
  const place = () => Object.values(moveNode.transform.localPosition).map((value) => Mathf.round(value, 3));
  const move = (x: number, y: number) => {
    pointer('move', x, y);
    step(0);
  };
  const key = { keyCode: 0, ctrlKey: false, shiftKey: false, altKey: false };

  pointer('down', 100, 100);
  for (let x = 100; x < 120; x += 2) move(x, 100);
  expect(turn()).toBe(0);
  move(183, 100);
  expect(turn()).toBe(90);

  // If Ctrl is pressed during a drag, the model moves from then on, until any key is released.
  _G.sendMsg('SYS_KEY_DOWN', { ...key, ctrlKey: true });
  move(283, 50);
  expect([turn(), place()]).toEqual([90, [0.2, 0.1, 0]]);
  _G.sendMsg('SYS_KEY_UP', key);
  _G.sendMsg('SYS_KEY_DOWN', { ...key, altKey: true });
  move(383, 50);
  expect(place()).toEqual([0.2, 0.1, 0.4]);
  _G.sendMsg('SYS_KEY_UP', key);

  operate.enable = false;
  operate.enable = true;
  move(500, 50);
  expect(turn()).toBe(90);
  operate.dispose();
});
