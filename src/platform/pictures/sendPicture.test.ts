import { expect, test, vi } from 'vitest';
import { gl } from '../gl';
import { system } from '../system/node';
import { step } from '../testing';
import { sendPicture } from './sendPicture';
import { Texture2D } from './textures';

const MS_TO_SEND = 20;

test('large pictures go to the GPU one per frame, and nobody frees them meanwhile', () => {
  let time = 0;
  vi.spyOn(system, 'runningTime').mockImplementation(() => time);
  vi.spyOn(gl, 'ready', 'get').mockReturnValue(true);
  vi.spyOn(gl, 'draw').mockReturnValue();
  const getGlSource = vi.fn(() => {
    time += MS_TO_SEND;
  });
  Object.assign(gl, { pixi: { texture: { getGlSource } } });

  const pictures = [new Texture2D(1, 1), new Texture2D(1, 1)];
  const there: Texture2D[] = [];
  for (const picture of pictures) sendPicture(picture, 'pixi', () => there.push(picture));
  expect(pictures.map(({ lock }) => lock)).toEqual([true, true]);
  step(0);
  expect([getGlSource.mock.calls.length, there.length]).toEqual([1, 0]);
  step(0.1);
  expect(there).toEqual(pictures);
  expect(pictures.map(({ lock }) => lock)).toEqual([false, false]);
});

test('without graphics a picture is ready at once', () => {
  vi.restoreAllMocks();
  const done = vi.fn();
  sendPicture(new Texture2D(1, 1), 'three', done);
  expect(done).toHaveBeenCalledOnce();
});
