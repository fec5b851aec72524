/** The opponents who wait on the frozen lake until the lotus opens. */
import { CARD_ITEM } from '../../src/features/card/constants';
import type { TableContent } from '../../src/tables/registry';
import { bosses } from '../cards/opponents';

const chips = (count: number) => ({ collectReward1: [CARD_ITEM.iceLotusChip, count] });

export default bosses([
  ['冰上花苞', 3, chips(2)],
  ['莲叶小舟', 22, chips(2)],
  ['冰莲初放', 25, chips(4)],
  ['雪鹭之约', 2, chips(4)],
  ['极光莲台', 34, chips(7)],
  ['月下冰莲', 7, chips(7)],
]) satisfies TableContent<'card_stage_ice_lotus_db'>;
