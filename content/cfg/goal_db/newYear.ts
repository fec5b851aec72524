/** The goals of the new year's quests. */
import type { TableContent } from '../../../src/tables/registry';
import { newYearTasks } from '../quest_db/tasks';

export default Object.fromEntries(newYearTasks.map(({ goal }) => [goal.id, goal])) satisfies TableContent<'goal_db'>;
