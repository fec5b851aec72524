import { Mathf } from '../../core/tools/Mathf';
import type { RankRow } from './saved';

/** The boards by what they rank: stars in duels, the player's level, and popularity in the like contest. */
export const BOARD = { duels: 0, level: 1, likes: 2 } as const;

const RULES = {
  [BOARD.duels]: { maxScore: 25, placeOf: (missing: number) => 1 + Math.trunc(100 * missing ** 2) },
  [BOARD.level]: { maxScore: 100, placeOf: (missing: number) => 1 + Math.floor(missing ** 2.4) },
  [BOARD.likes]: { maxScore: 20_000, placeOf: (missing: number) => 1 + Math.floor(missing ** 1.1) },
};
export type Board = keyof typeof RULES;
export const BOARDS = Object.values(BOARD);

/** The champion's score. */
export const getMaxScore = (board: Board) => RULES[board].maxScore;

/**
 * The place that a score gives. The first points overtake tens of thousands of players, and the last ones only a few.
 */
export function calcRank(board: Board, score: number) {
  const { maxScore, placeOf } = RULES[board];
  return placeOf(maxScore - Math.min(score, maxScore));
}

/** How good a place is: 0 for a player without any points, 1 for the champion. */
export const getRankPercent = (board: Board, rank: number) => Mathf.inverseLerp(calcRank(board, 0), 1, rank);

const ROWS = 20;

/**
 * Invents a board around the player's own row. With the highest score the player leads it. Otherwise the player's row
 * stands somewhere among equal scores, below a player who has one point more. The place right below that player stays
 * empty.
 */
export function makeBoard(board: Board, own: RankRow, invent: (score: number, rank: number) => RankRow): RankRow[] {
  const others = (count: number) => Array.from({ length: count }, (_, index) => invent(own.score, index + 2));
  if (own.rank === 1) return [own, ...others(ROWS - 1)];
  const equals = [own, ...others(ROWS - 2)];
  Mathf.shuffle(equals);
  const better = own.score + 1;
  const first = invent(better, calcRank(board, better));
  for (const [index, row] of equals.entries()) row.rank = first.rank + index + 2;
  return [first, ...equals];
}
