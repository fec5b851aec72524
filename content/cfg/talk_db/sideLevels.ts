/** Chats before the special, butterfly and candy-box levels. */
import type { TableContent } from '../../../src/tables/registry';
import { sideTalks } from '../../levels/sideLevels';
import { byId } from '../../pipeline/byId';

export default byId(sideTalks) satisfies TableContent<'talk_db'>;
