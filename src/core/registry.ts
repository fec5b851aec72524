import type { Faces } from '../contracts/faces';

/** Classes that lower folders call, under their names. Each adds itself when its file loads. */
export const registry = {} as Faces;
