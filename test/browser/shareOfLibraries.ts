/** For pages: how much of a frame the two libraries take, and how much is ours. */
import { Camera } from '../../src/platform';
import { gl } from '../../src/platform/gl';
import { loop } from '../../src/platform/loop';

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

/** Begins to measure. The function that it gives tells the time of all frames since then, divided by the libraries'. */
export function measureFrames(): () => number {
  const frame = clock(loop, 'run');
  const pixi = clock(gl.pixi!, 'render');
  // PixiJS lets the scenes draw themselves on the way. Of that time only the calls of the libraries are theirs.
  const scenes = clock(Camera.prototype, 'render');
  const inScenes = [
    ...(['render', 'clear', 'setRenderTarget', 'resetState'] as const).map((method) => clock(gl.three!, method)),
    clock(gl.pixi!, 'resetState'),
  ];
  return () => frame.spent / (pixi.spent - scenes.spent + inScenes.reduce((sum, { spent }) => sum + spent, 0));
}

/** Without a graphics card drawing takes longer than the code, and frames pile up. What is read back has been drawn. */
export function finishPicture() {
  const context = gl.pixi!.gl;
  context.readPixels(0, 0, 1, 1, context.RGBA, context.UNSIGNED_BYTE, new Uint8Array(4));
}
