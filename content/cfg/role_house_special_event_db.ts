/*
 * Turns each errand into a quest that points to its gift and its story by id. The tables of
 * rewards and stories are built from the same errands and have those ids as keys. The jump opens
 * the house map with the errand's house.
 */
import { JUMP_PANEL } from '../../src/tables/codes';
import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseSpecialEventRow } from '../../src/tables/role-house';
import { errands } from '../houses/errands';
import { byId } from '../pipeline/byId';

export default byId(
  errands.map(
    ({ id, gift, story, icon, texture, check, house }): RoleHouseSpecialEventRow => ({
      id,
      rewardId: gift,
      cinemaIds: [story],
      icon,
      texture,
      checkFunc: check,
      jumpId: JUMP_PANEL.ROLE_HOUSE_MAP,
      jumpContext: { houseId: house },
    }),
  ),
) satisfies TableContent<'role_house_special_event_db'>;
