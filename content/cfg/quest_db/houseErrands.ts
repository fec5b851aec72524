/** The special quests of the houses. */
import { QUEST_TYPE, type QuestRow } from '../../../src/tables/progress';
import type { TableContent } from '../../../src/tables/registry';
import { errands } from '../../houses/errands';

export default Object.fromEntries(
  errands.map(({ id, floor, order, goal, name, desc, icon, house, event }): [string, QuestRow] => [
    id,
    { id, type: QUEST_TYPE.houseEvent, gid: floor, order, goals: [goal], name, desc, icon, events: [house, event] },
  ]),
) satisfies TableContent<'quest_db'>;
