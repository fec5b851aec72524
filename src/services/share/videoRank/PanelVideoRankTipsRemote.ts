import { db } from '../../../data/tables/db';
import type { Image } from '../../../platform';
import { PanelBase } from '../../../ui/base/PanelBase';

/** The rules of the video ranking as a picture that the channel sends. */
export class PanelVideoRankTipsRemote extends PanelBase {
  override resourceName = 'res/ui/PanelVideoRankTipsRemote.json';
  override openAndCloseAnimEnabled = true;
  override _exportNodeInfo = { cc_mask: 'Sprite', cc_bg: 'Box', cc_rankBg: 'Image', cc_buttonClose: 'UIButton' };
  declare readonly rankBg: Image;

  override buildUi() {
    this.rankBg.skin = db.cop.get_rank_tip_url;
  }
  on_click_buttonClose() {
    this.close();
  }
}
