/** The pages of single suits. */
import { tones } from '../../kit/theme/color';
import type { Picture } from '../picture';
import { seal } from '../seal';

export default [seal('res/ui/pnl_suit/rewarded.png', '已领取', tones.rose)] satisfies Picture[];
