/** The quests that bring new students to class. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { studentTasks } from './tasks';

export default byId(studentTasks.map(({ quest }) => quest)) satisfies TableContent<'quest_db'>;
