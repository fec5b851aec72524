import { JUMP_PANEL } from '../../src/tables/codes';
import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseSpecialEventRow } from '../../src/tables/role-house';
import { errands } from '../houses/errands';

export default Object.fromEntries(
  errands.map(({ id, gift, story, icon, texture, check, house }): [string, RoleHouseSpecialEventRow] => [
    id,
    {
      id,
      rewardId: gift,
      cinemaIds: [story],
      icon,
      texture,
      checkFunc: check,
      jumpId: JUMP_PANEL.ROLE_HOUSE_MAP,
      jumpContext: { houseId: house },
    },
  ]),
) satisfies TableContent<'role_house_special_event_db'>;
