import type { TableContent } from '../../src/tables/registry';
import type { RoleHouseSpecialEventCinemaRow } from '../../src/tables/role-house';
import { errands } from '../houses/errands';

/** What a special quest asks for, by its story. */
export default Object.fromEntries(
  errands.map(({ story, desc, snacks }): [string, RoleHouseSpecialEventCinemaRow] => [
    story,
    { id: story, desc: `${desc}给小伙伴送${snacks}份点心吧。` },
  ]),
) satisfies TableContent<'role_house_special_event_cinema_db'>;
