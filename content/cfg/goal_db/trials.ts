/** The goals of the fire and the water trial's quests. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { trialTasks } from '../quest_db/tasks';

export default byId(trialTasks.map(({ goal }) => goal)) satisfies TableContent<'goal_db'>;
