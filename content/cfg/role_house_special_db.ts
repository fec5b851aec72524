import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseSpecialRow } from '../../src/tables/role-house';
import type { HouseScene } from '../../src/tables/types';
import { gifts } from '../houses/prizes';

/** The things that replace the present after a house's second floor has been opened. */
export default Object.fromEntries(
  Object.entries(gifts).flatMap(([houseId, house]): [HouseScene, RoleHouseSpecialRow][] => {
    if (!('specials' in house)) return [];
    const names = Object.keys(house.specials.brings);
    return [[houseId, { houseId, partName: names, oldName: house.specials.present, itemId: names }]];
  }),
) satisfies TableContent<'role_house_special_db'>;
