/** How the surprises of `color_egg_db` are found. Their steps report by name. */
import type { GoalRow } from '../../../src/tables/progress';
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';

const goal = (id: string, actionId: GoalRow['actionId'], value: number, targetId = ''): GoalRow => ({
  id,
  actionId,
  targetId,
  value,
  type: 'min',
});

const goals = [
  goal('6000', 'EGG_CLICK_BUTTERFLY', 1),
  goal('6001', 'EGG_GET_FISH', 1),
  goal('6002', 'EGG_CLEAR_TUYA', 1),
  goal('6010', 'EGG_STEP', 3, 'huaibiao'),
  goal('6011', 'EGG_STEP', 3, 'mianju'),
  goal('6012', 'EGG_STEP', 3, 'yikefu'),
  // The deer's eggs are found in two steps; the third is their ripening.
  goal('6020', 'EGG_STEP', 3, 'zuoqi1'),
  goal('6021', 'EGG_STEP', 3, 'zuoqi2'),
  goal('6022', 'EGG_STEP', 3, 'zuoqi3'),
  goal('6023', 'EGG_STEP', 3, 'zuoqi4'),
];

export default byId(goals) satisfies TableContent<'goal_db'>;
