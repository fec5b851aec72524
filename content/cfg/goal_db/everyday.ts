/** The goals of the quests in `quest_db/everyday`. */
import type { TableContent } from '../../../src/tables/registry';
import { dailyTasks, mainTasks } from '../quest_db/tasks';

const goals = [...dailyTasks, ...mainTasks].map(({ goal }) => goal);

export default Object.fromEntries(goals.map((row) => [row.id, row])) satisfies TableContent<'goal_db'>;
