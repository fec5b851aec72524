import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseMergeResultRow } from '../../src/tables/role-house';
import { materials, prizes } from '../houses/prizes';

export default Object.fromEntries(
  prizes.flatMap(({ event, way }): [string, RoleHouseMergeResultRow][] => {
    if (typeof way === 'string') return [];
    return [[event, { id: event, materialIds: way.map((name) => materials[name].id) }]];
  }),
) satisfies TableContent<'role_house_merge_result_db'>;
