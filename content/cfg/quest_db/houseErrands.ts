/** The special quests of the houses. */
import { QUEST_TYPE, type QuestRow } from '../../../src/tables/progress';
import type { TableContent } from '../../../src/tables/registry';
import { errands } from '../../houses/errands';
import { byId } from '../../pipeline/byId';

/**
 * Each errand becomes a quest with exactly one goal, grouped by its floor. `events` is a pair by
 * position, house before event. No `dropId` is set, so the row names no reward.
 */
export default byId(
  errands.map(
    ({ id, floor, order, goal, name, desc, icon, house, event }): QuestRow => ({
      id,
      type: QUEST_TYPE.houseEvent,
      gid: floor,
      order,
      goals: [goal],
      name,
      desc,
      icon,
      events: [house, event],
    }),
  ),
) satisfies TableContent<'quest_db'>;
