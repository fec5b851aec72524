import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrConstellationTest } from './mgrConstellationTest';

const SHARE_SLOT = 26;

/** Lets the player share what was recorded. The offer comes also when the screen that asks for it has closed. */
export const offerShare = () =>
  mgrAlert.tryOpenShare(mgrConstellationTest, SHARE_SLOT, '叫闺蜜一起来祈福星座仙子吧！', '恭喜你完成了星座祈福！');
