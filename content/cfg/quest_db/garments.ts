/** The quests that unlock garments. */
import type { TableContent } from '../../../src/tables/registry';
import { garmentTasks } from '../../garments/quests';
import { byId } from '../../pipeline/byId';

/**
 * Each task pairs a quest with its goal; only the quest goes into this table.
 */
export default byId(garmentTasks.map(({ quest }) => quest)) satisfies TableContent<'quest_db'>;
