import { afterEach, expect, test } from 'vitest';
import { type Armature, gzip, host, loader, poseOf, stage, startPlatform, Templet, Texture2D, toUtf8 } from '..';
import { step } from '../testing';
import type { SkeletonFile } from './skeletonFile';

const FILE: SkeletonFile = {
  format: 'skeleton-1',
  bones: [
    { name: 'body', x: 10 },
    { name: 'head', parent: 'body', y: -50, rotation: 90 },
  ],
  slots: [
    { name: 'face', bone: 'head' },
    { name: 'dress', bone: 'body' },
  ],
  pictures: { face: { image: 'face.png' } },
  skins: { day: { dress: { image: 'day.png' } }, night: { dress: { image: 'night.png' } } },
  animations: [
    {
      name: 'nod',
      duration: 1,
      bones: {
        head: {
          rotate: [
            [0, 0],
            [1, -90],
          ],
        },
        body: {
          move: [
            [0, 0, 0],
            [1, 20, 0],
          ],
        },
      },
    },
    { name: '1', duration: 0.5, order: [[0.1, { face: 'dress' }]] },
  ],
};
const pictures = Object.fromEntries(['face', 'day', 'night'].map((name) => [name, new Texture2D(20, 20)]));
for (const [name, picture] of Object.entries(pictures)) loader.putRes(`res/${name}.png`, 'image', picture);

function templetOf(file: unknown, pack = (bytes: Uint8Array) => bytes) {
  loader.putRes('res/girl.sk', 'buffer', pack(toUtf8(JSON.stringify(file))));
  const templet = new Templet();
  const heard: string[] = [];
  templet.on('COMPLETE', heard, () => heard.push('COMPLETE'));
  templet.on('ERROR', heard, () => heard.push('ERROR'));
  templet.load('res/girl.sk');
  return { templet, heard };
}

host.console.error = () => {};
startPlatform(576, 1024, () => {});
afterEach(() => {
  stage.destroyChildren();
});
function figure() {
  const armature = stage.addChild(templetOf(FILE).templet.buildArmature(1));
  const heard: string[] = [];
  armature.on('COMPLETE', heard, () => heard.push('COMPLETE'));
  armature.on('STOPPED', heard, () => heard.push('STOPPED'));
  return { armature, heard };
}
const headOf = (armature: Armature) => {
  const { a, b, tx, ty } = armature.getBone('head')!.resultMatrix;
  return [a, b, tx, ty].map((value) => Math.round(value * 100) / 100 + 0);
};

test('a cached file is ready in the same call, packed or not', () => {
  for (const pack of [undefined, gzip]) {
    const { templet, heard } = templetOf(FILE, pack);
    expect([heard, templet.parsed, templet.parseFailed]).toEqual([['COMPLETE'], true, false]);
  }
});

test.each([
  ['a misspelt key', { ...FILE, bonez: [] }],
  ['a missing bone', { ...FILE, slots: [{ name: 'face', bone: 'tail' }] }],
  [
    'keys out of order',
    {
      ...FILE,
      animations: [
        {
          name: 'x',
          duration: 1,
          order: [
            [0.5, {}],
            [0.2, {}],
          ],
        },
      ],
    },
  ],
  ['no skeleton at all', 'hello'],
])('a broken file is reported: %s', (_name, file) => {
  const { templet, heard } = templetOf(file);
  expect([heard, templet.parsed, templet.parseFailed]).toEqual([['ERROR'], false, true]);
});

test('a missing file is reported', () => {
  const templet = new Templet();
  const heard: string[] = [];
  templet.on('ERROR', heard, () => heard.push('ERROR'));
  templet.load('res/nobody.sk');
  step(1);
  expect([heard, templet.parseFailed]).toEqual([['ERROR'], true]);
});

test('bones follow the animation, and its last pose is exact at any speed', () => {
  const { armature, heard } = figure();
  expect([armature.animNames, armature.animDuration(0)]).toEqual([['nod', '1'], 1]);
  armature.play('nod', false);
  expect(headOf(armature)).toEqual([0, 1, 10, -50]);
  step(0.5);
  expect(headOf(armature)).toEqual([0.71, 0.71, 20, -50]);
  armature.play('nobody', true);
  armature.play('nod', false, false);
  armature.playbackRate = 100;
  step(0);
  expect([headOf(armature), poseOf(armature)]).toEqual([[1, 0, 30, -50], { index: 30, total: 31 }]);
  expect(heard).toEqual(['COMPLETE', 'STOPPED']);
});

test('a loop completes each pass and never stops; stopping sends nothing', () => {
  const { armature, heard } = figure();
  armature.play(1, true);
  step(1.1);
  armature.stop();
  const { index } = poseOf(armature);
  step(1);
  expect([heard, poseOf(armature).index]).toEqual([['COMPLETE', 'COMPLETE'], index]);
});

test('a figure can stop at any frame', () => {
  const { armature, heard } = figure();
  armature.standAt(3);
  expect(headOf(armature)).toEqual([0, 1, 10, -50]);
  armature.play('nod', true);
  for (const [index, shown] of [
    [15, [0.71, 0.71, 20, -50]],
    [99, [1, 0, 30, -50]],
    [0, [0, 1, 10, -50]],
  ] as const) {
    armature.standAt(index);
    step(0.5);
    expect([headOf(armature), poseOf(armature).index]).toEqual([shown, Math.min(index, 30)]);
  }
  expect(heard).toEqual([]);
});

test('a listener that plays on hears no end of what it has replaced', () => {
  const { armature, heard } = figure();
  armature.once('COMPLETE', armature, () => armature.play('nod', true));
  armature.play('1', false);
  step(0.6);
  expect(heard).toEqual(['COMPLETE']);
  armature.on('COMPLETE', armature, () => armature.destroy());
  step(1);
  expect(armature.destroyed).toBe(true);
});

test('figures keep their pictures; without them the templet is gone', () => {
  const { templet } = templetOf(FILE);
  const before = pictures.day!._referenceCount;
  const armature = templet.buildArmature(0);
  expect(pictures.day!._referenceCount).toBe(before + 1);
  armature.destroy();
  expect([pictures.day!._referenceCount, templet.destroyed]).toEqual([before, false]);
  pictures.night!.destroy();
  expect(templet.destroyed).toBe(true);
});
