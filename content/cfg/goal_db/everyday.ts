/** The goals of the quests in `quest_db/everyday`. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { dailyTasks, mainTasks } from '../quest_db/tasks';

const goals = [...dailyTasks, ...mainTasks].map(({ goal }) => goal);

export default byId(goals) satisfies TableContent<'goal_db'>;
