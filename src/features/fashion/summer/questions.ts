import type { PartId } from '../../../contracts/rows';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { mgrSummerParkour } from './mgrSummerParkour';

/** A garment at a gate, and how much of her charm it adds, as a share. */
export interface Answer {
  readonly partId: PartId;
  readonly score: number;
}
export interface Question {
  readonly titleUrl: string;
  /** The left answer and the right one. */
  readonly answers: readonly [Answer, Answer];
}

/** Draws questions of one category. If possible, each asks for a different type of clothes. */
export function drawQuestions(category: number, count: number): Question[] {
  const all = mgrSummerParkour.getQuestionIdsByCategory(category);
  let pool = [...all];
  return Array.from({ length: count }, () => {
    const id = randomOne(pool) ?? randomOne(all)!;
    const type = mgrSummerParkour.getPartTypeByQuestionId(id);
    pool = pool.filter((other) => other !== id && mgrSummerParkour.getPartTypeByQuestionId(other) !== type);
    return drawAnswers(id);
  });
}

function drawAnswers(id: number): Question {
  const { titleUrl, rightPartIds, wrongPartIds, rightScore, wrongScore } = db.get_summer_parkour_question_db(id)!;
  const right = { partId: randomOne(rightPartIds)!, score: rightScore };
  const wrong = { partId: randomOne(wrongPartIds)!, score: wrongScore };
  return { titleUrl, answers: Mathf.trueOrFalse() ? [right, wrong] : [wrong, right] };
}
