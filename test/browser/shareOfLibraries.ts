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
  countUploads(gl.pixi!.gl);
  return page.playtest!;
}

/** The ms of the frame that runs, as far as the libraries took them, and its calls that send something to the GPU. */
const libraries = { spent: 0 };
const gpu = { uploads: 0 };

function watchLibraries() {
  clock(gl.pixi!, 'render', libraries);
  // PixiJS lets the scenes draw themselves on the way. Of that time only the calls of the libraries are theirs.
  clock(Camera.prototype, 'render', libraries, -1);
  clock(gl.pixi!, 'resetState', libraries);
  for (const method of ['render', 'clear', 'setRenderTarget', 'resetState'] as const)
    clock(gl.three!, method, libraries);
}

function countUploads(context: WebGL2RenderingContext) {
  for (const method of ['bufferData', 'bufferSubData', 'texImage2D', 'texSubImage2D'] as const) {
    const original = context[method] as (...args: unknown[]) => void;
    Object.assign(context, {
      [method](...args: unknown[]) {
        gpu.uploads += 1;
        original.apply(context, args);
      },
    });
  }
}

/** What a frame costs while the game runs by itself. */
export interface FrameCost {
  /** Its time divided by the libraries' share of it. */
  readonly ratio: number;
  /** How often it sends numbers or pictures to the GPU. */
  readonly uploads: number;
}

/** The medians of many frames: now and then the machine puts the page aside for the time of ten. */
export async function measureFrames(playtest: Playtest): Promise<FrameCost> {
  // The shipped page has no such watcher.
  timer.clearAll(playtest);
  const ratios: number[] = [];
  const uploads: number[] = [];
  const { run } = loop;
  loop.run = (delta) => {
    libraries.spent = 0;
    gpu.uploads = 0;
    const start = performance.now();
    run.call(loop, delta);
    ratios.push((performance.now() - start) / libraries.spent);
    uploads.push(gpu.uploads);
  };
  await frames(WARM_UP + FRAMES);
  loop.run = run;
  return { ratio: median(ratios.slice(WARM_UP)), uploads: median(uploads.slice(WARM_UP)) };
}
