/** The items that have levels, and the cat's experience. The levels stand in `role_up_db` and `attr_up_db`. */
import { ITEM_TYPE, TRACK_KIND } from '../../../src/tables/items';
import { item, table } from './row';

export default table([
  item(ITEM_TYPE.track, 'role_level', '娃娃等级', {
    subType: TRACK_KIND.role,
    baseUp: 'role_level',
    initCount: 1,
    icon: 'res/ui/icon/role.png',
  }),
  item(ITEM_TYPE.track, 'cat', '猫咪小店', {
    subType: TRACK_KIND.attribute,
    baseUp: 'cat',
    initCount: 1,
    icon: 'res/ui/icon/cat.png',
  }),
  item(ITEM_TYPE.plain, 'cat_exp', '小店经验', { icon: 'res/ui/icon/cat.png' }),
]);
