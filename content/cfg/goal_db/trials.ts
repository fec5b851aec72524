/** The goals of the fire and the water trial's quests. */
import type { TableContent } from '../../../src/tables/registry';
import { trialTasks } from '../quest_db/tasks';

export default Object.fromEntries(trialTasks.map(({ goal }) => [goal.id, goal])) satisfies TableContent<'goal_db'>;
