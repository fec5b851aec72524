/*
 * Keys the ladder's awards by `partId`; `promises.test.ts` reads these keys as garment ids.
 */
import type { TableContent } from '../../src/tables/registry';
import { partAwards } from '../ladder/awards';
import { byKey } from '../pipeline/byId';

export default byKey('partId', partAwards) satisfies TableContent<'pvp_part_award_db'>;
