/** Finds the effects of all files. */
import { gather } from '../pipeline/sources';
import type { Effects } from './kit';

export const allEffects = (): Promise<Effects> => gather('effect', 'content/effects');
export const effectFile = (id: string) => `res/effect/${id}.lh`;
