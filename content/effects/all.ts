/** Finds all effects, in whatever file they stand. */
import { sourcesIn } from '../pipeline/sources';
import type { Effects } from './kit';

export const allEffects = async (): Promise<Effects> =>
  Object.assign({}, ...Object.values(await sourcesIn<Effects>('content/effects')));
export const effectFile = (id: string) => `res/effect/${id}.lh`;
