/** What the ladder of dress-up duels keeps in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';
import type { ValueOf } from '../../../tables/types';

export const MATCH = { next: 1, won: 2, lost: 3 } as const;
export type MatchState = ValueOf<typeof MATCH>;

/** How many matches a series has at most. Five wins end it earlier. */
export const SERIES_LENGTH = 9;

/** The matches of the current series: those that are over, and at the end the next one. */
const series = shape.startingAs(
  shape.checked<MatchState[]>((value) => {
    if (!Array.isArray(value) || value.length > SERIES_LENGTH) return false;
    const isOver = (state: unknown) => state === MATCH.won || state === MATCH.lost;
    return value.at(-1) === MATCH.next && value.slice(0, -1).every(isOver);
  }),
  () => [MATCH.next],
);

export const SAVED = saveKeys({
  /** Missing before the first start. */
  KEY_PVP: shape.optional(
    shape.fields({
      bJoin: shape.flag(false),
      winCount: shape.index(0),
      star: shape.index(1),
      levelStates: series,
      award: shape.listOf(shape.text()),
      /** Wins in a row. */
      sucCount: shape.index(0),
      /** The outfit of the champion of the rank list. */
      rankParts: shape.listOf(shape.text()),
    }),
  ),
  /** Matches that were won on the result screen. */
  key_pvp_win_count: shape.index(0),
});
