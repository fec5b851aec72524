/** The quests that bring friends into the houses. */
import type { TableContent } from '../../../src/tables/registry';
import { guestTasks } from '../quest_db/tasks';

export default Object.fromEntries(guestTasks.map(({ goal }) => [goal.id, goal])) satisfies TableContent<'goal_db'>;
