/**
 * The rounds of the quiz. The opponent answers in the last seconds of the clock, which counts 40, after all parts were
 * shown.
 */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { alsoRight, outfits } from '../shows/quiz';

const answerTime = (index: number) => 31 + 2 * (index % 4);

export default byId(
  outfits.map((outfit, index) => ({
    id: index + 1,
    showPartIds: outfit.parts,
    rightTitle: outfit.theme,
    alsoRightTitles: alsoRight(outfit),
    enemyAnswerTime: answerTime(index),
  })),
) satisfies TableContent<'fashion_show4_stage_db'>;
