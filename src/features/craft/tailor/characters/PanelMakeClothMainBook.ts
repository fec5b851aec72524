import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { mgrMakeClothMain } from '../mgrMakeClothMain';
import { INVITE_AD, makeClothItem } from './makeClothItem';

const NODES = {
  cc_scrollView: listOf<makeClothItem>(),
} as const;

/** The customers of the shop. For an ad, the player invites one of them, who then comes next. No way leads here yet. */
export class PanelMakeClothMainBook extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const [roleIds] = mgrMakeClothMain.getAllCustomerIds();
    const isAdActive = mgrAdv.checkActive(INVITE_AD);
    this.scrollView.onItemCreate = () => fadeInEntry(new makeClothItem());
    this.scrollView.onItemChange = (item, index) => item.refreshItem(roleIds[index]!, isAdActive);
    this.scrollView.updateList(roleIds.length);
    this.registerMsg({ SET_LAST_ROLEID: () => this.close() });
  }
}
