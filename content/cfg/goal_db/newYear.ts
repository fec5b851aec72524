/** The goals of the new year's quests. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { newYearTasks } from '../quest_db/tasks';

export default byId(newYearTasks.map(({ goal }) => goal)) satisfies TableContent<'goal_db'>;
