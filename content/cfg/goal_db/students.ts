/*
 * Takes each goal from its student task, so a quest and its goal are edited together.
 */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { studentTasks } from '../quest_db/tasks';

export default byId(studentTasks.map(({ goal }) => goal)) satisfies TableContent<'goal_db'>;
