import type { PartId } from '../../../../contracts/rows';
import { models } from '../../../../data/models/models';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { setStars } from '../../../../ui/effects/stars';
import { addScrollViewClick } from '../../../../ui/helper/taps';
import { mgrPvp } from '../mgrPvp';

const NODES = { cc_icon: 'Sprite', cc_stars: 'UIHVLayout', cc_owned: 'Sprite' } as const;

/** A part that the ladder gives. */
export class PvpRewardItem extends withNodes(ViewBase<void>, NODES) {
  private partId: PartId = '';

  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => this.tell());
  }

  setData(partId: PartId) {
    this.callIfLoaded(() => {
      const part = db.get_item_db(partId);
      this.partId = partId;
      this.icon.loadImage(part?.icon ?? '');
      setStars(this.stars, part?.quality ?? 0);
      this.owned.visible = models.mItem.isOwned(partId);
    });
  }
  private tell() {
    const { partId } = this;
    const wanted = mgrPvp.getPartFrom(partId);
    if (wanted === null || models.mItem.isOwned(partId)) mgrAlert.openPanelLoading('PanelPartInfo', { partId });
    else mgrAlert.alertDialog(`${wanted}获得`);
  }
}
