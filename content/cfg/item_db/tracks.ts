/** What has levels, and what the levels are made of. Their steps stand in `role_up_db` and `attr_up_db`. */
import { ITEM_TYPE } from '../../../src/tables/items';
import { item, table } from './row';

export default table([
  item(ITEM_TYPE.track, 'role_level', '娃娃等级', {
    subType: 1,
    baseUp: 'role_level',
    initCount: 1,
    icon: 'res/ui/icon/role.png',
  }),
  item(ITEM_TYPE.track, 'cat', '猫咪小店', { subType: 0, baseUp: 'cat', initCount: 1, icon: 'res/ui/icon/cat.png' }),
  item(ITEM_TYPE.plain, 'cat_exp', '小店经验', { icon: 'res/ui/icon/cat.png' }),
]);
