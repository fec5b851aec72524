/*
 * Readies three mirror contest panels: one waits for a button, one needs the worn parts, one needs
 * a like.
 */
import { mgrPart } from '../../avatar/parts/mgrPart';
import { mgrSzz } from '../../features/contests/mirror/mgrSzz';
import type { Samples } from '../Sample';

export default {
  PanelSzz: { isComplete: 'cc_buttonYes2' },
  PanelSzzShow: { prepare: () => mgrSzz.setMyParts(mgrPart.partsWear) },
  PanelLottery: { prepare: () => mgrSzz.addLike() },
} satisfies Samples;
