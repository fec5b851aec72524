import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseSpecialEventRewardRow } from '../../src/tables/role-house';
import { errands } from '../houses/errands';
import { byId } from '../pipeline/byId';

/** The gifts of the special quests. Every third one is for an ad. */
export default byId(
  errands.map(
    ({ gift, order }): RoleHouseSpecialEventRewardRow => ({
      id: gift,
      level: order,
      ...(order % 3 === 0 && { bAdv: true }),
    }),
  ),
) satisfies TableContent<'role_house_special_event_reward_db'>;
