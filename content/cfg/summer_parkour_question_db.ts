import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { questions } from '../summer/questions';

/** A good answer gives more than a bad one takes. */
const SCORE = { right: 15, wrong: -10 };

export default byId(
  questions.map(({ category, id, picture, right, wrong }) => ({
    id,
    category,
    titleUrl: picture,
    rightPartIds: right,
    wrongPartIds: wrong,
    rightScore: SCORE.right,
    wrongScore: SCORE.wrong,
  })),
) satisfies TableContent<'summer_parkour_question_db'>;
