/** The parts that the ladder gives, and how each is earned. Goal and part share their number. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { PvpPartAwardRow } from '../../src/tables/levels';
import type { GoalRow } from '../../src/tables/progress';
import { idOf } from '../models/wardrobe/wear';

/** The set whose clothes are won here. Its makeup is sold. */
const SET = 5;
/** Statistics event: the first of these parts is collected. The others follow it. */
const FIRST_EVENT = 6016;

type Wanted = readonly [action: GoalRow['actionId'], value: number];

/**
 * The name says what to do, and the game adds that this gives the part. The player collects the parts in this order, so
 * each is earned before the next one.
 */
const prizes: readonly (readonly [type: number, wanted: Wanted, name: string])[] = [
  [PART_TYPE.gloves, ['PVP_SUC', 1], '胜利1场'],
  [PART_TYPE.necklace, ['PVP_SUC', 3], '胜利3场'],
  [PART_TYPE.headdress, ['JIN_JI', 2], '晋级市级比赛'],
  [PART_TYPE.shoes, ['JIN_JI', 3], '晋级省级比赛'],
  [PART_TYPE.hair, ['JIN_JI', 4], '晋级全国大赛'],
  [PART_TYPE.dress, ['JIN_JI', 5], '晋级世界杯'],
];

export const awardGoals: readonly GoalRow[] = prizes.map(([, [actionId, value], name], index) => ({
  id: `${6200 + index}`,
  actionId,
  value,
  targetId: '',
  type: 'min',
  name,
}));

export const partAwards: readonly PvpPartAwardRow[] = prizes.map(([type], order) => ({
  partId: idOf(type, SET),
  goalId: awardGoals[order]!.id,
  order,
  statistics: FIRST_EVENT + order,
}));
