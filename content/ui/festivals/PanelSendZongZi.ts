/*
 * Asks whom to invite for zongzi, before the zongzi-making screen's backdrop.
 */
import { presentPage } from './friends';

export default presentPage('res/ui/pnl_make_zongzi/bg.jpg', '想邀请哪位仙子来品尝美味的粽子呢？');
