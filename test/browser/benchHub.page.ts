/** What a frame of the hub costs beyond what PixiJS and three.js need to draw it. */
import { Camera } from '../../src/platform';
import { gl } from '../../src/platform/gl';
import { loop } from '../../src/platform/loop';
import type { Playtest } from '../../src/start/playtest';

const SETTLES_MS = 4000;
const FRAMES = 240;

/** Counts the time that goes by in a method, in ms. */
function clock<Owner extends object>(owner: Owner, method: keyof Owner & string) {
  const time = { spent: 0 };
  const original = owner[method] as (...args: unknown[]) => unknown;
  Object.assign(owner, {
    [method](this: unknown, ...args: unknown[]) {
      const start = performance.now();
      try {
        return original.apply(this, args);
      } finally {
        time.spent += performance.now() - start;
      }
    },
  });
  return time;
}
const until = async (isSo: () => boolean) => {
  while (!isSo()) await new Promise((next) => setTimeout(next, 50));
};
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!;

export default async function run() {
  document.head.append(Object.assign(document.createElement('base'), { href: '/' }));
  await import('../../src/start/main');
  const playtest = () => (globalThis as { playtest?: Playtest }).playtest;
  await until(() => !!playtest()?.isQuiet());
  playtest()!.open('PanelMain');
  await until(() => playtest()!.isQuiet());
  await new Promise((next) => setTimeout(next, SETTLES_MS));

  const frame = clock(loop, 'run');
  const pixi = clock(gl.pixi!, 'render');
  // PixiJS lets the scenes draw themselves on the way.
  const scenes = clock(Camera.prototype, 'render');
  const inScenes = [
    ...(['render', 'clear', 'setRenderTarget', 'resetState'] as const).map((method) => clock(gl.three!, method)),
    clock(gl.pixi!, 'resetState'),
  ];
  const ratios: number[] = [];
  const sum = { frame: 0, libs: 0 };
  const finish = () => {
    const libraries = pixi.spent - scenes.spent + inScenes.reduce((sum, { spent }) => sum + spent, 0);
    ratios.push(frame.spent / libraries);
    sum.frame += frame.spent;
    sum.libs += libraries;
    for (const each of [frame, pixi, scenes, ...inScenes]) each.spent = 0;
    gl.pixi!.gl.finish();
  };
  const tick = loop.run.bind(loop);
  loop.run = (delta) => {
    tick(delta);
    finish();
  };
  await until(() => ratios.length >= FRAMES);
  return [median(ratios), sum.frame / sum.libs, sum.frame / ratios.length];
}
