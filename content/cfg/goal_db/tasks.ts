/** The goals of the quests in `quest_db/tasks`. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { tasks } from '../quest_db/tasks';

export default byId(tasks.map(({ goal }) => goal)) satisfies TableContent<'goal_db'>;
