import type { TableContent } from '../../../src/tables/registry';
import { honourTasks } from '../../ladder/honours';

export default Object.fromEntries(honourTasks.map(({ quest }) => [quest.id, quest])) satisfies TableContent<'quest_db'>;
