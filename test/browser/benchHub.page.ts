/** What a frame of the hub costs, against what PixiJS and three.js take of it. */
import { Camera } from '../../src/platform';
import { gl } from '../../src/platform/gl';
import { loop } from '../../src/platform/loop';
import type { Playtest } from '../../src/start/playtest';

/** Until all buttons stand in their places. */
const SETTLES_MS = 4000;
const FRAMES = 100;

/** Adds up the ms that go by in calls of a method. */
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
const wait = (ms: number) => new Promise((next) => setTimeout(next, ms));
async function until(isSo: () => boolean) {
  while (!isSo()) await wait(50);
}

export default async function run() {
  // The game looks for its files beside the page.
  document.head.append(Object.assign(document.createElement('base'), { href: '/' }));
  await import('../../src/start/main');
  const playtest = () => (globalThis as { playtest?: Playtest }).playtest;
  await until(() => !!playtest()?.isQuiet());
  playtest()!.open('PanelMain');
  await until(() => playtest()!.isQuiet());
  await wait(SETTLES_MS);

  const frame = clock(loop, 'run');
  const pixi = clock(gl.pixi!, 'render');
  // PixiJS lets the scenes draw themselves on the way. Of that time only the calls of the libraries are theirs.
  const scenes = clock(Camera.prototype, 'render');
  const inScenes = [
    ...(['render', 'clear', 'setRenderTarget', 'resetState'] as const).map((method) => clock(gl.three!, method)),
    clock(gl.pixi!, 'resetState'),
  ];
  const last = loop.frame + FRAMES;
  await until(() => loop.frame >= last);
  return frame.spent / (pixi.spent - scenes.spent + inScenes.reduce((sum, { spent }) => sum + spent, 0));
}
