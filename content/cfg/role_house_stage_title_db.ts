/*
 * Joins the titles of the class and of the lottery into one table. The list a title comes from
 * decides its type, while its order is taken from the title itself.
 */
import type { TableContent } from '../../src/tables/registry';
import { type RoleHouseStageTitleRow, TITLE_TYPE } from '../../src/tables/role-house';
import { classTitles, lotteryTitles } from '../houses/titles';
import { byId } from '../pipeline/byId';

const rows = (type: RoleHouseStageTitleRow['type'], titles: typeof lotteryTitles) =>
  titles.map(({ id, order, name, banner, effect, isSpecial }) => ({
    id,
    type,
    order,
    name,
    textureUrl: banner,
    effectId: effect,
    ...(isSpecial && { bSpecial: true }),
  }));

/**
 * Both lists share one set of keys, so an id may stand in only one of them.
 */
export default byId([
  ...rows(TITLE_TYPE.class, classTitles),
  ...rows(TITLE_TYPE.lottery, lotteryTitles),
]) satisfies TableContent<'role_house_stage_title_db'>;
