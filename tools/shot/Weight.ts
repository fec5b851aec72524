/** What a screen costs, and how it is measured in the browser. */
import type { Page } from 'playwright-core';

export interface Weight {
  /** Draw calls and triangles of the heaviest frame that was watched, all that shows behind the panel included. */
  readonly drawCalls: number;
  readonly triangles: number;
  /** Megabytes of all textures on the graphics card. */
  readonly textures: number;
  /** Megabytes of files that the panel has loaded on top of the hub's, not compressed. */
  readonly loaded: number;
}

interface Measure {
  readonly key: keyof Weight;
  readonly unit: string;
  readonly decimals: number;
  readonly limit: number;
}

const MEASURES: readonly Measure[] = [
  { key: 'drawCalls', unit: 'draw calls', decimals: 0, limit: 100 },
  { key: 'triangles', unit: 'triangles', decimals: 0, limit: 250_000 },
  // Above this the game begins to throw files out.
  { key: 'textures', unit: 'MB textures', decimals: 0, limit: 180 },
  { key: 'loaded', unit: 'MB loaded', decimals: 2, limit: Number.POSITIVE_INFINITY },
];

export const MEGABYTE = 1024 * 1024;

/** Gives a text for each number of a weight, and tells whether it is over its limit. */
export function describe(weight: Weight): { text: string; isOver: boolean }[] {
  return MEASURES.map(({ key, unit, decimals, limit }) => {
    const isOver = weight[key] > limit;
    return { text: `${weight[key].toFixed(decimals)} ${unit}${isOver ? ` (OVER ${limit})` : ''}`, isOver };
  });
}

const WATCHED_FRAMES = 5;

/** Runs in the page. It counts what reaches WebGL, whichever library draws it. */
const COUNT_DRAWING = `(async () => {
  const gl = WebGL2RenderingContext.prototype;
  const frame = { drawCalls: 0, triangles: 0 };
  const count = (mode, corners, instances = 1) => {
    frame.drawCalls += 1;
    if (mode === gl.TRIANGLES) frame.triangles += (corners / 3) * instances;
    if (mode === gl.TRIANGLE_STRIP || mode === gl.TRIANGLE_FAN) frame.triangles += (corners - 2) * instances;
  };
  const counters = {
    drawArrays: (mode, first, corners) => count(mode, corners),
    drawArraysInstanced: (mode, first, corners, instances) => count(mode, corners, instances),
    drawElements: (mode, corners) => count(mode, corners),
    drawElementsInstanced: (mode, corners, type, offset, instances) => count(mode, corners, instances),
  };
  const originals = {};
  for (const [name, counter] of Object.entries(counters)) {
    originals[name] = gl[name];
    gl[name] = function (...values) {
      counter(...values);
      originals[name].apply(this, values);
    };
  }

  const most = { drawCalls: 0, triangles: 0 };
  for (let watched = 0; watched < ${WATCHED_FRAMES}; ) {
    await new Promise(requestAnimationFrame);
    if (frame.drawCalls > 0) watched += 1;
    for (const key of Object.keys(most)) {
      most[key] = Math.max(most[key], frame[key]);
      frame[key] = 0;
    }
  }
  Object.assign(gl, originals);
  return most;
})()`;

export function countDrawing(page: Page): Promise<Pick<Weight, 'drawCalls' | 'triangles'>> {
  return page.evaluate(COUNT_DRAWING);
}
