import { gzipSync } from 'node:zlib';
import { readFigure } from '../../src/platform/skeleton/readFigure';
import type { SkeletonFile } from '../../src/platform/skeleton/skeletonFile';

/** The file that the game requests, by the path of its source from this folder. */
export const skeletonFile = (path: string) => `res/${path}.sk`;

/** The game's own reader reads the file first, so that a mistake stops the build and never reaches a player. */
export function skeletonBytes(file: SkeletonFile): Buffer {
  readFigure(file);
  return gzipSync(JSON.stringify(file));
}
