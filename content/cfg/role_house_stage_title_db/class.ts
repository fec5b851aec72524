/** The titles that hidden class stages give. */
import type { TableContent } from '../../../src/tables/registry';
import { type RoleHouseStageTitleRow, TITLE_TYPE } from '../../../src/tables/role-house';

const title = (number: number, name: string, bSpecial?: true): RoleHouseStageTitleRow => ({
  id: `title_name_${number}`,
  type: TITLE_TYPE.class,
  order: number,
  name,
  textureUrl: `res/ui/house_title/${number}.png`,
  effectId: 'title_glitter',
  bSpecial,
});

export default {
  title_name_50: title(50, '好学生'),
  title_name_51: title(51, '小班长'),
  title_name_52: title(52, '金牌导师', true),
} satisfies TableContent<'role_house_stage_title_db'>;
