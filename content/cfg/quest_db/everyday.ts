/** The pools from which the six quests of a day are drawn, and the hub's quests. */
import type { TableContent } from '../../../src/tables/registry';
import { dailyTasks, mainTasks } from './tasks';

const quests = [...dailyTasks, ...mainTasks].map(({ quest }) => quest);

export default Object.fromEntries(quests.map((row) => [row.id, row])) satisfies TableContent<'quest_db'>;
