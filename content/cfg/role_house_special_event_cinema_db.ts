import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseSpecialEventCinemaRow } from '../../src/tables/role-house';
import { errands } from '../houses/errands';
import { byId } from '../pipeline/byId';

/** What a special quest asks for, by its story. */
export default byId(
  errands.map(
    ({ story, desc, snacks }): RoleHouseSpecialEventCinemaRow => ({
      id: story,
      desc: `${desc}给小伙伴送${snacks}份点心吧。`,
    }),
  ),
) satisfies TableContent<'role_house_special_event_cinema_db'>;
