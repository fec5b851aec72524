import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseSpecialRow } from '../../src/tables/role-house';
import { gifts } from '../houses/prizes';
import { byKey } from '../pipeline/byId';

/** The things that replace the present after a house's second floor has been opened. */
export default byKey(
  'houseId',
  Object.entries(gifts).flatMap(([houseId, house]): RoleHouseSpecialRow[] => {
    if (!('specials' in house)) return [];
    const names = Object.keys(house.specials.brings);
    return [{ houseId, partName: names, oldName: house.specials.present, itemId: names }];
  }),
) satisfies TableContent<'role_house_special_db'>;
