/** The quests of the new year. */
import type { TableContent } from '../../../src/tables/registry';
import { newYearTasks } from './tasks';

export default Object.fromEntries(
  newYearTasks.map(({ quest }) => [quest.id, quest]),
) satisfies TableContent<'quest_db'>;
