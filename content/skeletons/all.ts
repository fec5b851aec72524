/** Finds all 2D figures. A figure's id is the name of its file: "spine/q_kecen.ts" is `q_kecen`, in "res/spine/". */
import { basename } from 'node:path';
import type { SkeletonFile } from '../../src/platform/skeleton/skeletonFile';
import { fault, sourcesIn } from '../pipeline/sources';
import type { Puppet } from './puppet';

export interface FoundSkeleton {
  readonly id: string;
  /** The path of its source from this folder, without the ending. */
  readonly path: string;
  readonly source: SkeletonFile | Puppet;
}

export const isPuppet = (source: SkeletonFile | Puppet): source is Puppet => 'make' in source;

export async function allSkeletons(): Promise<FoundSkeleton[]> {
  const found = new Map<string, FoundSkeleton>();
  for (const [path, source] of Object.entries(await sourcesIn<SkeletonFile | Puppet>('content/skeletons'))) {
    const id = basename(path);
    if (found.has(id)) fault(`content/skeletons/${path}.ts: another figure already has the id "${id}"`);
    else found.set(id, { id, path, source });
  }
  return [...found.values()];
}
