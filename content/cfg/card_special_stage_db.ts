/** The musicians of the star stage. */
import { CARD_ITEM } from '../../src/features/card/constants';
import type { TableContent } from '../../src/tables/registry';
import { bosses } from '../cards/opponents';

/**
 * Makes the reward part of a stage: chips(4) becomes a collectReward1 of 4 special chips. The
 * opponents come in pairs that give 2, 4 and 7.
 */
const chips = (count: number) => ({ collectReward1: [CARD_ITEM.specialChip, count] });

export default bosses([
  ['热身鼓点', 32, chips(2)],
  ['即兴小调', 35, chips(2)],
  ['双人合唱', 8, chips(4)],
  ['旋转舞步', 20, chips(4)],
  ['电光独奏', 28, chips(7)],
  ['安可之夜', 101, chips(7)],
]) satisfies TableContent<'card_special_stage_db'>;
