/** The titles of the lottery. */
import type { TableContent } from '../../../src/tables/registry';
import { type RoleHouseStageTitleRow, TITLE_TYPE } from '../../../src/tables/role-house';
import { lotteryTitles, pictureOfTitle } from '../../houses/titles';
import { byId } from '../../pipeline/byId';

/**
 * The order is the place in the list, counted from 1, so a title put in the middle moves all later
 * ones back while their ids stay. A title that isn't special has no bSpecial key.
 */
export default byId(
  lotteryTitles.map(
    ({ id, name, effect, isSpecial }, index): RoleHouseStageTitleRow => ({
      id,
      type: TITLE_TYPE.lottery,
      order: index + 1,
      name,
      textureUrl: pictureOfTitle(id),
      effectId: effect,
      ...(isSpecial && { bSpecial: true }),
    }),
  ),
) satisfies TableContent<'role_house_stage_title_db'>;
