/** How the judges of the fashion shows choose their scores. */
import { Mathf } from '../../../core/tools/Mathf';

const ROUNDS = 5;
const BEST_ROUND = 20;

/** The scores of the three judges of the runway. Only the second one is kept between 1 and 10. */
export function getJudgeScoresByTotalScore(total: number): [number, number, number] {
  const first = Math.ceil(total / 3);
  const second = Mathf.clamp(first + Mathf.randomPlusOrMinus() * Mathf.random(1, 2), 1, 10);
  return [first, second, Math.max(0, total - first - second)];
}

/** Splits a total of 5 to 100 into five scores, each from 1 to 20. */
export function splitScore(total: number): number[] {
  const scores: number[] = [];
  let rest = total;
  for (let left = ROUNDS - 1; left > 0; left--) {
    const score = Mathf.random(Math.max(1, rest - BEST_ROUND * left), Math.min(BEST_ROUND, rest - left));
    scores.push(score);
    rest -= score;
  }
  return [...scores, rest];
}

/** Invents the scores of both sides for a result that is already known. The player wins a tie. */
export function genScores(bWin: boolean): { selfScores: number[]; enemyScores: number[] } {
  const own = Mathf.random(60, 99);
  const other = bWin ? Mathf.random(60, own) : Mathf.random(own + 1, 100);
  return { selfScores: splitScore(own), enemyScores: splitScore(other) };
}
