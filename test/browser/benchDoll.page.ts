/** How long a frame with the dressed doll takes, and how much of that the two libraries need for their own drawing. */
import { Camera, type Sprite, stage } from '../../src/platform';
import { painter } from '../../src/platform/draw3d/painter';
import { gl } from '../../src/platform/gl';
import { FRAME_MS, loop } from '../../src/platform/loop';
import { createDoll, startGame } from './doll.page';

const WARM_UP = 30;
const FRAMES = 150;

/** Milliseconds spent in each of them, all calls together. */
const spent = { pixi: 0, ours: 0, three: 0, oursInThree: 0 };

/** Puts a stopwatch around a method. */
function watch<Name extends string>(
  owner: { [key in Name]: (...values: never[]) => unknown },
  name: Name,
  sum: keyof typeof spent,
) {
  const call = owner[name] as (...values: unknown[]) => unknown;
  Object.assign(owner, {
    [name](...values: unknown[]) {
      const start = performance.now();
      const result = call.apply(this, values);
      spent[sum] += performance.now() - start;
      return result;
    },
  });
}

const pixel = new Uint8Array(4);
/** What a page reads must have been drawn. */
function waitForGpu() {
  const context = gl.pixi!.gl;
  context.readPixels(0, 0, 1, 1, context.RGBA, context.UNSIGNED_BYTE, pixel);
}

export default async function run() {
  await startGame();
  for (const node of [...stage.children] as Sprite[]) node.visible = false;
  const doll = await createDoll(['12001', '11001', '13001']);
  doll.playIdle();
  // PixiJS calls our cameras, these call three.js, and that asks us about each surface.
  watch(gl.pixi!, 'render', 'pixi');
  watch(Camera.prototype, 'render', 'ours');
  watch(gl.three!, 'render', 'three');
  watch(painter, 'prepare', 'oursInThree');
  let whole = 0;
  for (let count = 0; count < FRAMES; count += 1) {
    if (count === WARM_UP) {
      whole = 0;
      Object.assign(spent, { pixi: 0, ours: 0, three: 0, oursInThree: 0 });
    }
    const start = performance.now();
    loop.run(FRAME_MS);
    whole += performance.now() - start;
    waitForGpu();
    if (count % 20 === 0) await new Promise((next) => setTimeout(next));
  }
  doll.scene?.destroy();
  return [whole / (FRAMES - WARM_UP), spent, whole / (spent.pixi - spent.ours + spent.three - spent.oursInThree)];
}
