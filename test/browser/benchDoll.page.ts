/** A whole frame of the game with the dressed doll, against what the two libraries take for their own part in it. */
import { Camera, stage } from '../../src/platform';
import { painter } from '../../src/platform/3d/draw/painter';
import { gl } from '../../src/platform/gl';
import { FRAME_MS, loop } from '../../src/platform/loop';
import { createDoll, startGame } from './doll.page';

const WARM_UP = 80;
const FRAMES = 100;

type Methods<Name extends string> = { [Key in Name]: (...values: never[]) => unknown };

/** Puts a stopwatch around a method, and tells the milliseconds of all calls since then. */
function watch<Name extends string>(owner: Methods<Name>, name: Name): () => number {
  const call = owner[name] as (...values: unknown[]) => unknown;
  let spent = 0;
  const watched = function (this: unknown, ...values: unknown[]) {
    const start = performance.now();
    const result = call.apply(this, values);
    spent += performance.now() - start;
    return result;
  };
  Object.assign(owner, { [name]: watched });
  return () => spent;
}

/** Without a graphics card drawing takes longer than the code: what is read must have been drawn. */
function waitForPicture() {
  const context = gl.pixi!.gl;
  context.readPixels(0, 0, 1, 1, context.RGBA, context.UNSIGNED_BYTE, new Uint8Array(4));
}
function playFrames(count: number) {
  for (let frame = 0; frame < count; frame += 1) {
    loop.run(FRAME_MS);
    waitForPicture();
  }
}

export default async function run() {
  await startGame();
  for (const node of stage.children) node.visible = false;
  const doll = await createDoll(['12001', '11001', '13001']);
  doll.playIdle();
  playFrames(WARM_UP);

  const whole = watch(loop, 'run');
  // PixiJS calls our cameras, these call three.js, and that asks us about each surface.
  const pixi = watch(gl.pixi!, 'render');
  const cameras = watch(Camera.prototype, 'render');
  const three = watch(gl.three!, 'render');
  const surfaces = watch(painter, 'prepare');
  // Drawing in one context, each must forget what the other has changed.
  const resets = [watch(gl.pixi!, 'resetState'), watch(gl.three!, 'resetState')];
  playFrames(FRAMES);
  const own = pixi() - cameras() + three() - surfaces() + resets.reduce((sum, spent) => sum + spent(), 0);
  return whole() / own;
}
