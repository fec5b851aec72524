import type { TableContent } from '../../../src/tables/registry';
import { studentTasks } from '../quest_db/tasks';

export default Object.fromEntries(studentTasks.map(({ goal }) => [goal.id, goal])) satisfies TableContent<'goal_db'>;
