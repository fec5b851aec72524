import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseSpecialEventRewardRow } from '../../src/tables/role-house';
import { errands } from '../houses/errands';

/** The gifts of the special quests. Every third one is for an ad. */
export default Object.fromEntries(
  errands.map(({ gift, order }): [string, RoleHouseSpecialEventRewardRow] => [
    gift,
    { id: gift, level: order, ...(order % 3 === 0 && { bAdv: true }) },
  ]),
) satisfies TableContent<'role_house_special_event_reward_db'>;
