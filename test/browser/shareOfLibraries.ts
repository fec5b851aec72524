/** For pages: which part of a frame's time the two libraries need, and which part is ours. */
import { Camera, timer } from '../../src/platform';
import { gl } from '../../src/platform/gl';
import { FRAME_MS, loop } from '../../src/platform/loop';
import type { Playtest } from '../../src/start/playtest';
import { countCalls } from './canvas';
import { median, wait } from './time';

/** Ten seconds of play: by then, even code that runs only once per frame has been compiled. */
const WARM_UP = 600;
const FRAMES = 600;

/** Adds the milliseconds spent in calls of a method to a sum, or subtracts them. */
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
  drawNothing(gl.pixi!.gl);
  countUploads = countCalls('bufferData', 'bufferSubData', 'texImage2D', 'texSubImage2D');
  return page.playtest!;
}

/** How many milliseconds of the current frame the libraries have used. */
const libraries = { spent: 0 };
/** How many calls have sent something to the GPU. */
let countUploads = () => 0;

function watchLibraries() {
  clock(gl.pixi!, 'render', libraries);
  // PixiJS lets the scenes draw themselves during its own drawing. Of that time only the calls of the libraries count
  // as theirs.
  clock(Camera.prototype, 'render', libraries, -1);
  clock(gl.pixi!, 'resetState', libraries);
  for (const method of ['render', 'clear', 'setRenderTarget', 'resetState'] as const) {
    clock(gl.three!, method, libraries);
  }
}

/**
 * Sends all drawing commands, but with nothing to draw. Only the work before the GPU's counts, and without a graphics
 * card drawing would take almost all of the time.
 */
function drawNothing(context: WebGL2RenderingContext) {
  const drawArrays = context.drawArrays.bind(context);
  const drawElements = context.drawElements.bind(context);
  context.drawArrays = (mode, first) => drawArrays(mode, first, 0);
  context.drawElements = (mode, _count, type, offset) => drawElements(mode, 0, type, offset);
}

/** What a frame costs while the game runs by itself. */
export interface FrameCost {
  /** Its time divided by the libraries' part of it. */
  readonly ratio: number;
  /** How often it sends numbers or pictures to the GPU. */
  readonly uploads: number;
}

/** The medians of many frames, because sometimes the machine interrupts the page for the time of ten frames. */
export async function measureFrames(playtest: Playtest): Promise<FrameCost> {
  // The published page has no such watcher.
  timer.clearAll(playtest);
  const ratios: number[] = [];
  const uploads: number[] = [];
  const { run } = loop;
  // Without a graphics card frames come late. The game must not do the work of several of them in each.
  loop.run = () => {
    libraries.spent = 0;
    const before = countUploads();
    const start = performance.now();
    run.call(loop, FRAME_MS);
    ratios.push((performance.now() - start) / libraries.spent);
    uploads.push(countUploads() - before);
  };
  await frames(WARM_UP + FRAMES);
  loop.run = run;
  return { ratio: median(ratios.slice(WARM_UP)), uploads: median(uploads.slice(WARM_UP)) };
}
