import { db } from '../../../data/tables/db';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { loadFitted } from '../../../ui/helper/loadFitted';

const NODES = { cc_rankBg: 'Image', cc_spare: 'Image' } as const;

/** The rules of the video ranking, as a picture from the channel. */
export class PanelVideoRankTipsRemote extends withNodes(PanelBase, NODES) {
  override buildUi() {
    loadFitted(this.rankBg, db.cop.get_rank_tip_url, () => {
      this.spare.visible = false;
    });
  }
}
