import { expect, test } from 'vitest';
import { Sprite, stage, startPlatform } from '../../platform';
import { pointer, step } from '../../platform/testing';
import { followPointer } from './followPointer';

startPlatform(576, 1024, () => {});

test('a stroke ends where a button covers the area, and when the area disappears', () => {
  const area = stage.addChild(Object.assign(new Sprite(), { width: 576, height: 1024 }));
  const button = stage.addChild(Object.assign(new Sprite(), { width: 100, height: 100 }));
  button.on('click', button, () => {});
  const drawn: number[] = [];
  followPointer(area, { drag: ({ stageX }) => drawn.push(stageX), release: () => drawn.push(-1) });
  const move = (x: number) => {
    pointer('move', x, 50);
    step(0);
  };
  move(300);
  pointer('down', 300, 50);
  move(200);
  move(50);
  pointer('up', 50, 50);
  move(400);
  expect(drawn).toEqual([200, 50, -1]);

  pointer('down', 400, 50);
  step(0);
  area.destroy();
  move(300);
  expect(drawn).toEqual([200, 50, -1]);
});
