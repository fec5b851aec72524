/** For pages: how much of a frame the two libraries take, and how much is ours. */
import { Camera, timer } from '../../src/platform';
import { gl } from '../../src/platform/gl';
import { loop } from '../../src/platform/loop';
import type { Playtest } from '../../src/start/playtest';
import { median, wait } from './time';

/** Ten seconds of play: what runs only once in a frame has been compiled by then. */
const WARM_UP = 600;
const FRAMES = 600;

/** Adds the ms that go by in calls of a method to a sum, or takes them off. */
function clock<Owner extends object>(owner: Owner, method: keyof Owner & string, time: { spent: number }, sign = 1) {
  const original = owner[method] as (...args: unknown[]) => unknown;
  Object.assign(owner, {
    [method](this: unknown, ...args: unknown[]) {
      const start = performance.now();
      try {
        return original.apply(this, args);
      } finally {
        time.spent += sign * (performance.now() - start);
      }
    },
  });
}

async function until(isSo: () => boolean) {
  while (!isSo()) await wait(250);
}
function frames(count: number) {
  const last = loop.frame + count;
  return until(() => loop.frame >= last);
}

/** Starts the game and waits for its title. */
export async function reachTitle(): Promise<Playtest> {
  // The game looks for its files beside the page.
  document.head.append(Object.assign(document.createElement('base'), { href: '/' }));
  await import('../../src/start/main');
  const page = globalThis as { playtest?: Playtest };
  await until(() => !!page.playtest?.isQuiet());
  watchLibraries();
  return page.playtest!;
}

/** The ms of the frame that runs, as far as the libraries took them. */
const libraries = { spent: 0 };

function watchLibraries() {
  clock(gl.pixi!, 'render', libraries);
  // PixiJS lets the scenes draw themselves on the way. Of that time only the calls of the libraries are theirs.
  clock(Camera.prototype, 'render', libraries, -1);
  clock(gl.pixi!, 'resetState', libraries);
  for (const method of ['render', 'clear', 'setRenderTarget', 'resetState'] as const)
    clock(gl.three!, method, libraries);
}

/**
 * The time of a frame divided by the libraries' share of it, while the game runs by itself. It is the median of many
 * frames: now and then the machine puts the page aside for the time of ten.
 */
export async function measureFrames(playtest: Playtest): Promise<number> {
  // The shipped page has no such watcher.
  timer.clearAll(playtest);
  const ratios: number[] = [];
  const { run } = loop;
  loop.run = (delta) => {
    libraries.spent = 0;
    const start = performance.now();
    run.call(loop, delta);
    ratios.push((performance.now() - start) / libraries.spent);
  };
  await frames(WARM_UP + FRAMES);
  loop.run = run;
  return median(ratios.slice(WARM_UP));
}
