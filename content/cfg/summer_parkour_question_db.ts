import type { TableContent } from '../../src/tables/registry';
import { questions } from '../summer/questions';

/** A good answer gives more than a bad one takes. */
const SCORE = { right: 15, wrong: -10 };

export default Object.fromEntries(
  questions.map(({ category, id, picture, right, wrong }) => [
    id,
    {
      id,
      category,
      titleUrl: picture,
      rightPartIds: right,
      wrongPartIds: wrong,
      rightScore: SCORE.right,
      wrongScore: SCORE.wrong,
    },
  ]),
) satisfies TableContent<'summer_parkour_question_db'>;
