/** All tracks by the ids of their models. */
import { mix } from '../models/shape/numbers';
import { lazily } from '../pipeline/lazily';
import { compose, type Wish } from './compose';
import type { Course, PrizeKind } from './course';

export const THEMES = ['winter', 'candy', 'blossom', 'aurora'] as const;
type ThemeId = (typeof THEMES)[number];

export interface Track {
  readonly theme: ThemeId;
  /** Units per second. */
  readonly speed: number;
  readonly course: () => Course;
}

/** How much speed a speed-up adds, and how long it lasts. */
export const RUSH = { more: 2, seconds: 3 };

const SPEED = { first: 4.2, last: 5.8 };
const SECONDS = { first: 30, last: 44 };

interface Phase {
  readonly count: number;
  readonly finds: readonly PrizeKind[];
  readonly trailEnd?: PrizeKind;
  readonly level: readonly [first: number, last: number];
  readonly isChase: boolean;
  readonly seed: number;
  /** What is different on some tracks, by their numbers. */
  readonly special?: Readonly<Record<number, Partial<Wish>>>;
}

const phases: Readonly<Record<string, Phase>> = {
  stage: {
    count: 8,
    seed: 100,
    finds: ['rush', 'shield', 'gem', 'rush'],
    level: [1, 4.5],
    isChase: false,
    special: {
      // The lessons: first a move to the side, then a jump over a rail; on the second track the player ducks under a
      // banner.
      1: {
        opening: { at: 10, rows: ['.#.', '...', '...', '...', '...', '...', '___'], rest: 12 },
        lesson: 20.8,
        untaught: '=',
      },
      2: { opening: { at: 3.4, rows: ['==='], rest: 12 } },
    },
  },
  '2nd_stage': {
    count: 16,
    seed: 200,
    finds: ['shield', 'rush', 'gem', 'shield', 'rush'],
    level: [1, 5],
    isChase: true,
  },
  '3rd_stage': {
    count: 16,
    seed: 300,
    finds: ['magnet', 'shield', 'gem', 'magnet', 'rush'],
    trailEnd: 'fan',
    level: [1, 5],
    isChase: true,
  },
};

const between = ({ first, last }: { first: number; last: number }, share: number) =>
  Math.round(mix(first, last, share) * 10) / 10;

export const tracks: Readonly<Record<string, Track>> = Object.fromEntries(
  Object.entries(phases).flatMap(([phase, { count, level, seed, special = {}, ...wish }]) =>
    Array.from({ length: count }, (_, i): [string, Track] => {
      const number = i + 1;
      const share = i / (count - 1);
      const speed = between(SPEED, share);
      const hardest = mix(...level, share);
      const course = lazily(() =>
        compose(
          {
            ...wish,
            seed: seed + number,
            seconds: between(SECONDS, share),
            level: [Math.max(1, hardest - 1), hardest + 0.6],
            ...special[number],
          },
          { speed, rush: RUSH },
        ),
      );
      const theme = THEMES[Math.floor((i * THEMES.length) / count)]!;
      return [`fashion_skating_${phase}_${String(number).padStart(2, '0')}`, { theme, speed, course }];
    }),
  ),
);

export const trackFile = (id: string) => `res/model/track/${id}.lh`;
