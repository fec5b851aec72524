import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { PanelBase } from '../../../../ui/base/PanelBase';

const CAT_SLOT = 16;
const SHARE_SLOT = 22;

/** After a solved stage, the lucky cat may appear, and the player can tell her friends. */
export function offerShare(result: PanelBase) {
  PanelDialogCat.tryOpenPanel(CAT_SLOT);
  const offer = { shareIdx: SHARE_SLOT, desc: '快让朋友们一起来探险吧！', descWithoutShare: '探险真有趣！' };
  mgrAlert.offerShare(offer, result);
}
/** The same after a class stage, of which only a recording can be shared. */
export function offerFilm(panel: object) {
  PanelDialogCat.tryOpenPanel(CAT_SLOT);
  mgrAlert.tryOpenShare(panel, SHARE_SLOT, '快让朋友们一起来解谜吧！', '解谜真有趣！');
}
