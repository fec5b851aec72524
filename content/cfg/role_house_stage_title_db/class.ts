/** The titles that hidden class stages give. */
import type { TableContent } from '../../../src/tables/registry';
import { type RoleHouseStageTitleRow, TITLE_TYPE } from '../../../src/tables/role-house';
import { byId } from '../../pipeline/byId';

/**
 * The number serves three times: 50 gives the id title_name_50, the order 50 and the picture
 * 50.png.
 */
const title = (number: number, name: string, bSpecial?: true): RoleHouseStageTitleRow => ({
  id: `title_name_${number}`,
  type: TITLE_TYPE.class,
  order: number,
  name,
  textureUrl: `res/ui/house_title/${number}.png`,
  effectId: 'title_glitter',
  bSpecial,
});

/**
 * The hidden lessons name these ids as their rewards, stage 71 for instance title_name_50, so both
 * lists must change together.
 */
export default byId([
  title(50, '好学生'),
  title(51, '小班长'),
  title(52, '金牌导师', true),
]) satisfies TableContent<'role_house_stage_title_db'>;
