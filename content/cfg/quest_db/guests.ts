/** The quests that bring friends into the houses. */
import type { TableContent } from '../../../src/tables/registry';
import { guestTasks } from './tasks';

export default Object.fromEntries(guestTasks.map(({ quest }) => [quest.id, quest])) satisfies TableContent<'quest_db'>;
