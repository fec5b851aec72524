/** What earns the parts and the honours of the ladder. */
import type { TableContent } from '../../../src/tables/registry';
import { awardGoals } from '../../ladder/awards';
import { honourTasks } from '../../ladder/honours';

const goals = [...awardGoals, ...honourTasks.map(({ goal }) => goal)];

export default Object.fromEntries(goals.map((goal) => [goal.id, goal])) satisfies TableContent<'goal_db'>;
