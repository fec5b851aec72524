/**
 * The obstacles for a skater, as small maps. The skater comes from above; each row is `ROW` units long and has a
 * character for each lane.
 *
 *     #  a wall           _  jump over it (three side by side are one long rail)
 *     *  it breaks        =  duck under it (three are one wide banner)
 *     L  a long wall      /  a ramp
 *     G  a gem            .  free
 */
import type { HurdleKind } from './course';

export const ROW = 2;
/** In a chase, a second fall soon after the first one is the last. So there a row is longer: it lasts these seconds. */
export const CHASE_ROW_SECONDS = 0.5;

export interface Pattern {
  /** From 1, for beginners, to 5. */
  readonly level: 1 | 2 | 3 | 4 | 5;
  readonly rows: readonly string[];
  /** Only the later phases have long walls and ramps. */
  readonly isChase?: boolean;
}

export const signs: Readonly<Record<string, HurdleKind>> = {
  '#': 'wall',
  '*': 'fragile',
  _: 'low',
  '=': 'high',
  L: 'long',
  '/': 'ramp',
};

export const patterns: readonly Pattern[] = [
  // One thing at a time.
  { level: 1, rows: ['.#.'] },
  { level: 1, rows: ['#.#'] },
  { level: 1, rows: ['##.'] },
  { level: 1, rows: ['___'] },
  { level: 1, rows: ['*.*'] },
  { level: 1, rows: ['===', '...'] },
  { level: 1, rows: ['#_#'] },

  // Two things, with time between them.
  { level: 2, rows: ['##.', '...', '...', '...', '.##'] },
  { level: 2, rows: ['___', '...', '...', '...', '==='] },
  { level: 2, rows: ['#=#', '...'] },
  { level: 2, rows: ['*#.', '...', '...', '...', '___'] },
  { level: 2, rows: ['.#*', 'G..', '...', '...', '#.#'] },
  { level: 2, rows: ['#_#', '...', '...', '...', '*.*'] },

  // The skater has to look ahead.
  { level: 3, rows: ['##.', '...', '...', '.##', '...', '...', '##.'] },
  { level: 3, rows: ['___', '...', '...', '___', '...', '...', '___'] },
  { level: 3, rows: ['#=_', '...', '...', '...', '_#='] },
  { level: 3, rows: ['*.#', '...', '...', '#.*', '...', '...', '==='] },
  { level: 3, rows: ['=_=', '...', '.G.', '...', '#.#'] },

  // Quick changes.
  { level: 4, rows: ['#.#', '...', '...', '.##', '...', '...', '___', '...', '...', '##.'] },
  { level: 4, rows: ['_#_', '...', '...', '=#=', '...', '...', '#_#'] },
  { level: 4, rows: ['##_', '...', '...', '...', '_##', '...', '...', '.*#'] },
  { level: 4, rows: ['===', '...', '...', '...', '___', '...', '...', '*.*'] },
  { level: 5, rows: ['##.', '...', '...', '.##', '...', '...', '#_#', '...', '...', '##.'] },
  { level: 5, rows: ['#_#', '...', '...', '___', '...', '...', '#=#', '...', '...', '...'] },
  { level: 5, rows: ['=##', '...', '...', '##_', '...', '...', '...', '#.#'] },

  // Long walls and flights.
  { level: 1, isChase: true, rows: ['L.L', '...', '...'] },
  { level: 1, isChase: true, rows: ['#/#', '._.', '...', '...'] },
  { level: 2, isChase: true, rows: ['.L.', '...', '...', '...', '...', '#.#'] },
  { level: 2, isChase: true, rows: ['./.', '...', '.G.', '...', '...', '##.'] },
  { level: 3, isChase: true, rows: ['L_L', '...', '...', '...', '...', '.##'] },
  { level: 3, isChase: true, rows: ['/#/', '_._', '...', '...', '...', '...', '==='] },
  { level: 4, isChase: true, rows: ['LL.', '...', '...', '...', '...', '...', '.LL'] },
  { level: 4, isChase: true, rows: ['#/#', '#_#', '...', '...', '...', '...', '##.'] },
  { level: 5, isChase: true, rows: ['L=L', '...', '...', '...', '...', '/#/', '_#_', '...', '...', '...'] },
];
