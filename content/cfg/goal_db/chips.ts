/** The goals of the quests that give the chips of character 12. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { chipTasks } from '../quest_db/tasks';

export default byId(chipTasks.map(({ goal }) => goal)) satisfies TableContent<'goal_db'>;
