/** The quests that bring new students to class. */
import type { TableContent } from '../../../src/tables/registry';
import { studentTasks } from './tasks';

export default Object.fromEntries(
  studentTasks.map(({ quest }) => [quest.id, quest]),
) satisfies TableContent<'quest_db'>;
