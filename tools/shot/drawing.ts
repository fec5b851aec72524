/** Watches what reaches WebGL, whichever library draws it. The scripts are texts, because they run in the page. */
import type { Page } from 'playwright-core';
import type { Weight } from './Weight';

const WATCHED_FRAMES = 3;
/** If the game draws nothing for this many frames of the page, it has stopped. */
const MOST_FRAMES = 60;

/**
 * Runs before the game. It counts the drawing, and blocks all drawing to the screen until `drawAndCount`: without a
 * graphics card, the frames on the way to a panel would take most of the time. Drawing into textures continues.
 *
 * A program that gets its places in pictures with less than high precision is an error: phones round them, and texts
 * look smudged.
 */
export const WATCH_DRAWING = `{
  const gl = WebGL2RenderingContext.prototype;
  const drawing = { isShown: false, drawCalls: 0, triangles: 0 };
  globalThis.drawing = drawing;

  let isOnScreen = true;
  const { bindFramebuffer } = gl;
  gl.bindFramebuffer = function (target, framebuffer) {
    if (target !== gl.READ_FRAMEBUFFER) isOnScreen = !framebuffer;
    bindFramebuffer.call(this, target, framebuffer);
  };

  const watch = (name, cornersAt, instancesAt) => {
    const draw = gl[name];
    gl[name] = function (...values) {
      const [mode] = values;
      const corners = values[cornersAt];
      const instances = values[instancesAt] ?? 1;
      drawing.drawCalls += 1;
      if (mode === gl.TRIANGLES) drawing.triangles += (corners / 3) * instances;
      if (mode === gl.TRIANGLE_STRIP || mode === gl.TRIANGLE_FAN) drawing.triangles += (corners - 2) * instances;
      if (drawing.isShown || !isOnScreen) draw.apply(this, values);
    };
  };
  const { clear } = gl;
  gl.clear = function (mask) {
    if (drawing.isShown || !isOnScreen) clear.call(this, mask);
  };
  watch('drawArrays', 2);
  watch('drawArraysInstanced', 2, 3);
  watch('drawElements', 1);
  watch('drawElementsInstanced', 1, 4);

  const { shaderSource } = gl;
  gl.shaderSource = function (shader, source) {
    shaderSource.call(this, shader, source);
    if (source.includes('gl_Position')) return;
    const [, usual] = source.match(/precision (\\w+) float/) ?? [];
    for (const [, precision = usual, places] of source.matchAll(/(?:in|varying) (?:(\\w+p) )?vec2 ([^;)]+);/g)) {
      if (precision !== 'highp') console.error('A program gets places in pictures as ' + precision + ': ' + places);
    }
  };
}`;

const DRAW_AND_COUNT = `(async () => {
  const most = { drawCalls: 0, triangles: 0 };
  await new Promise(requestAnimationFrame);
  drawing.isShown = true;
  for (let watched = 0, waited = 0; watched < ${WATCHED_FRAMES} && waited < ${MOST_FRAMES}; waited++) {
    drawing.drawCalls = 0;
    drawing.triangles = 0;
    await new Promise(requestAnimationFrame);
    if (drawing.drawCalls > 0) watched += 1;
    most.drawCalls = Math.max(most.drawCalls, drawing.drawCalls);
    most.triangles = Math.max(most.triangles, drawing.triangles);
  }
  return most;
})()`;

/** Lets the game draw to the screen from now on, and returns the numbers of the heaviest of its next frames. */
export function drawAndCount(page: Page): Promise<Pick<Weight, 'drawCalls' | 'triangles'>> {
  return page.evaluate(DRAW_AND_COUNT);
}
