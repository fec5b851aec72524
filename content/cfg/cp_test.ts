/** Which partner three symbols bring to the player's character. */
import type { TableContent } from '../../src/tables/registry';
import { IN_TEST, matches, partners } from '../partners/partners';
import { byId } from '../pipeline/byId';

export default byId(
  matches(partners.slice(0, IN_TEST)).map(({ ids, ...row }) => ({ ...row, npcIds: ids })),
) satisfies TableContent<'cp_test'>;
