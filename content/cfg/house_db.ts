/** The houses, and who may come into each: "true" from the first day on, else the quest that lets her in. */

import type { TableContent } from '../../src/tables/registry';
import { GUEST } from '../houses/build/cast';
import { sceneSources } from '../houses/scenes';

const house = (houseId: string, title: string) => ({
  houseId,
  titleImage: `res/ui/pnl_role_house/title_${title}.png`,
  rolePartId: GUEST,
});

const houses = {
  House_TGZ: house('House_TGZ', 'tgz'),
  House_LTW: house('House_LTW', 'ltw'),
  House_WHP: house('House_WHP', 'whp'),
  House_WGL: house('House_WGL', 'wgl'),
  House_TTB: house('House_TTB', 'ttb'),
  House_SHC: house('House_SHC', 'shc'),
  House_KC: house('House_KC', 'kc'),
} satisfies TableContent<'house_db'>;

/** Only houses that are built. */
export default Object.fromEntries(
  Object.entries(houses).filter(([id]) => id in sceneSources),
) satisfies TableContent<'house_db'>;
