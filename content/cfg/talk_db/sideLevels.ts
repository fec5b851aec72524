/** Chats before the special, butterfly and candy-box levels. */
import type { TableContent } from '../../../src/tables/registry';
import { sideTalks } from '../../levels/sideLevels';

export default Object.fromEntries(sideTalks.map((talk) => [talk.id, talk])) satisfies TableContent<'talk_db'>;
