/** The quests that bring friends into the houses. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { guestTasks } from './tasks';

export default byId(guestTasks.map(({ quest }) => quest)) satisfies TableContent<'quest_db'>;
