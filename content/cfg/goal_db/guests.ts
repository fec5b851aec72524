/** The quests that bring friends into the houses. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { guestTasks } from '../quest_db/tasks';

export default byId(guestTasks.map(({ goal }) => goal)) satisfies TableContent<'goal_db'>;
