/** What earns the parts and the honours of the ladder. */
import type { TableContent } from '../../../src/tables/registry';
import { awardGoals } from '../../ladder/awards';
import { honourTasks } from '../../ladder/honours';
import { byId } from '../../pipeline/byId';

const goals = [...awardGoals, ...honourTasks.map(({ goal }) => goal)];

export default byId(goals) satisfies TableContent<'goal_db'>;
