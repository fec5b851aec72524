/** The quests of the new year. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { newYearTasks } from './tasks';

export default byId(newYearTasks.map(({ quest }) => quest)) satisfies TableContent<'quest_db'>;
