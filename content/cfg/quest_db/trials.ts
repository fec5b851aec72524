/** The quests of the fire and the water trial. */
import type { TableContent } from '../../../src/tables/registry';
import { trialTasks } from './tasks';

export default Object.fromEntries(trialTasks.map(({ quest }) => [quest.id, quest])) satisfies TableContent<'quest_db'>;
