/** The pools from which the six quests of a day are drawn, and the hub's quests. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { dailyTasks, mainTasks } from './tasks';

const quests = [...dailyTasks, ...mainTasks].map(({ quest }) => quest);

export default byId(quests) satisfies TableContent<'quest_db'>;
