/*
 * Adds a tap to the part picture, which opens the part's details or names the goal that is still
 * to be reached.
 */
import { SuitPartItem } from '../../../../avatar/suits/previews/SuitPartItem';
import { models } from '../../../../data/models/models';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { addScrollViewClick } from '../../../../ui/helper/taps';
import { mgrPvp } from '../mgrPvp';

/** A part that the ladder gives. A tap tells where it comes from. */
export class PvpRewardItem extends SuitPartItem {
  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => this.tell());
  }

  private tell() {
    const { partId } = this;
    // The result is the name of the goal, or null once it is reached. An owned part opens its
    // details in either case.
    const wanted = mgrPvp.getPartFrom(partId);
    if (wanted === null || models.mItem.isOwned(partId)) mgrAlert.openPanelLoading('PanelPartInfo', { partId });
    else mgrAlert.alertDialog(`${wanted}获得`);
  }
}
