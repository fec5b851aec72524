/*
 * Lists, under the event of each prize that is put together from materials, the ids of those
 * materials.
 */
import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseMergeResultRow } from '../../src/tables/role-house';
import { materials, prizes } from '../houses/prizes';
import { byId } from '../pipeline/byId';

export default byId(
  prizes.flatMap(({ event, way }): RoleHouseMergeResultRow[] => {
    // A way that is a string names no materials, so the empty list makes flatMap leave the prize
    // out.
    if (typeof way === 'string') return [];
    return [{ id: event, materialIds: way.map((name) => materials[name].id) }];
  }),
) satisfies TableContent<'role_house_merge_result_db'>;
