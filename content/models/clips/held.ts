import type { Pose } from './pose';

/** The keys of a pose that lasts from one moment to another. In an act, the friend on the right may have her own. */
export const held = <Poses extends readonly Pose[]>(from: number, to: number, ...poses: Poses) =>
  [
    [from, ...poses],
    [to, ...poses],
  ] as const;
