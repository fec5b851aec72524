/** The quests of the fire and the water trial. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { trialTasks } from './tasks';

export default byId(trialTasks.map(({ quest }) => quest)) satisfies TableContent<'quest_db'>;
