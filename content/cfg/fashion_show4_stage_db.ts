/** The rounds of the quiz. A child has read the answers and seen a few parts before the opponent answers. */
import type { TableContent } from '../../src/tables/registry';
import { outfits } from '../shows/quiz';

const answerTime = (index: number) => 13 + 2 * (index % 4);

export default Object.fromEntries(
  outfits.map(({ theme, parts }, index) => [
    index + 1,
    { id: index + 1, showPartIds: parts, rightTitle: theme, enemyAnswerTime: answerTime(index) },
  ]),
) satisfies TableContent<'fashion_show4_stage_db'>;
