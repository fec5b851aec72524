/** The quests that unlock garments. */
import type { TableContent } from '../../../src/tables/registry';
import { garmentTasks } from '../../garments/quests';

export default Object.fromEntries(
  garmentTasks.map(({ quest }) => [quest.id, quest]),
) satisfies TableContent<'quest_db'>;
