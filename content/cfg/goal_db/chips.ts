/** The goals of the quests that give the chips of character 12. */
import type { TableContent } from '../../../src/tables/registry';
import { chipTasks } from '../quest_db/tasks';

export default Object.fromEntries(chipTasks.map(({ goal }) => [goal.id, goal])) satisfies TableContent<'goal_db'>;
