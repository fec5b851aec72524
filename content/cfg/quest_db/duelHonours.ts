/*
 * Takes only the quest from each honour task and leaves out its goal.
 */
import type { TableContent } from '../../../src/tables/registry';
import { honourTasks } from '../../ladder/honours';
import { byId } from '../../pipeline/byId';

export default byId(honourTasks.map(({ quest }) => quest)) satisfies TableContent<'quest_db'>;
