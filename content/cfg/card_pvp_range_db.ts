/**
 * The opponents of the arena. Each of their cards is stronger by this factor than the player's own in the same place.
 */
import { PVP_DIFFICULTY } from '../../src/tables/cards';
import type { TableContent } from '../../src/tables/registry';
import { diamonds, pack } from '../cards/opponents';

const { EASY, RECOMMEND, HARD } = PVP_DIFFICULTY;
const tag = (name: string) => `res/ui/pnl_card_pvp/${name}.png`;

export default {
  [EASY]: {
    id: EASY,
    weight: 40,
    range1: [-60, -25],
    range2: [-50, -20],
    range3: [-45, -15],
    roleIds: [1, 3, 4, 8, 18, 35],
    icon: tag('easy'),
    ...diamonds(3),
  },
  [RECOMMEND]: {
    id: RECOMMEND,
    weight: 40,
    range1: [-15, 20],
    range2: [-15, 15],
    range3: [-20, 10],
    roleIds: [0, 5, 13, 14, 22, 26],
    icon: tag('recommend'),
    ...diamonds(5),
  },
  [HARD]: {
    id: HARD,
    weight: 20,
    range1: [5, 40],
    range2: [-10, 15],
    range3: [-25, 0],
    roleIds: [2, 7, 21, 25, 31, 37],
    icon: tag('hard'),
    ...pack(1),
  },
} satisfies TableContent<'card_pvp_range_db'>;
