import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrConstellationTest } from './mgrConstellationTest';

const SHARE_SLOT = 26;

/** Offers to share the recording, even if the screen that calls this has been closed. */
export const offerShare = () =>
  mgrAlert.tryOpenShare(mgrConstellationTest, SHARE_SLOT, '叫闺蜜一起来祈福星座仙子吧！', '恭喜你完成了星座祈福！');
