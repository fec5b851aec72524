/** All tracks by the ids of their models. */
import type { Course } from './course';

interface Track {
  readonly theme: 'winter';
  readonly course: Course;
}

const first: Course = {
  length: 130,
  lesson: 21.6,
  hurdles: [
    { kind: 'wall', lane: 1, at: 12 },
    { kind: 'rail', lane: 1, at: 22.8 },
    { kind: 'wall', lane: 0, at: 34 },
    { kind: 'low', lane: 1, at: 44 },
    { kind: 'fragile', lane: 2, at: 54 },
    { kind: 'arch', lane: 1, at: 66 },
    { kind: 'wall', lane: 1, at: 78 },
    { kind: 'fragile', lane: 0, at: 78 },
    { kind: 'high', lane: 2, at: 90 },
    { kind: 'rail', lane: 1, at: 102 },
    { kind: 'wall', lane: 2, at: 114 },
  ],
  prizes: [
    ...[8, 10, 12, 14].flatMap((at) => [
      { kind: 'coin', lane: 0, at } as const,
      { kind: 'coin', lane: 2, at } as const,
    ]),
    { kind: 'gem', lane: 1, at: 38 },
    { kind: 'rush', lane: 1, at: 58 },
    { kind: 'shield', lane: 2, at: 84 },
    { kind: 'coin', lane: 1, at: 94 },
    { kind: 'coin', lane: 1, at: 96 },
  ],
};
const second: Course = {
  ...first,
  lesson: undefined,
  hurdles: [...first.hurdles, { kind: 'ramp', lane: 1, at: 40 }, { kind: 'long', lane: 0, at: 94 }],
};
const third: Course = {
  ...second,
  prizes: [
    ...first.prizes,
    { kind: 'magnet', lane: 1, at: 30 },
    { kind: 'fan', lane: 0, at: 40 },
    { kind: 'fan', lane: 2, at: 48 },
    { kind: 'fan', lane: 1, at: 88 },
  ],
};

export const tracks: Readonly<Record<string, Track>> = {
  fashion_skating_stage_01: { theme: 'winter', course: first },
  fashion_skating_2nd_stage_01: { theme: 'winter', course: second },
  fashion_skating_3rd_stage_01: { theme: 'winter', course: third },
};

export const trackFile = (id: string) => `res/model/track/${id}.lh`;
export const themePicture = (theme: string) => `res/texture/track/${theme}.webp`;
