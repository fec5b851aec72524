/**
 * The rounds of the quiz. Before the opponent answers, a child has had time to read the answers and see a few parts.
 */
import type { TableContent } from '../../src/tables/registry';
import { outfits } from '../shows/quiz';

const answerTime = (index: number) => 13 + 2 * (index % 4);

export default Object.fromEntries(
  outfits.map(({ theme, parts }, index) => [
    index + 1,
    { id: index + 1, showPartIds: parts, rightTitle: theme, enemyAnswerTime: answerTime(index) },
  ]),
) satisfies TableContent<'fashion_show4_stage_db'>;
