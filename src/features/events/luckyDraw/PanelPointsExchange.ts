import type { PointsOffer } from '../../../contracts/messages';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { models } from '../../../data/models/models';
import { mgrAlert } from '../../../hub/mgrAlert';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { mgrLuckDraw } from './mgrLuckDraw';
import { PrizeItem } from './PrizeItem';
import { itemsOf, sortOffers } from './prizes';

const NODES = { cc_scrollView1: listOf<PrizeItem>(), cc_btnClose: 'UIButton', cc_labelPoint: 'Label' } as const;

/** The player exchanges points of the wheel for prizes. */
export class PanelPointsExchange extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  private offers: readonly PointsOffer[] = [];

  override buildUi() {
    this.scrollView1.onItemCreate = () => fadeInEntry(new PrizeItem());
    this.scrollView1.onItemChange = (item, index) => item.setData(this.offers[index]!);
    this.registerMsg({
      MSG_GET_EXCHANGE_LIST: ({ exchangeItemList }) => this.showOffers(exchangeItemList),
      MSG_GET_ITEM_EXCHANGE: (prize) => {
        const items = itemsOf(prize);
        if (items.length > 0) mgrAlert.alertItems(items);
        else mgrAlert.alertDialog('恭喜你兑换成功');
        this.updatePoint();
      },
    });
    // The wheel already has a list. The next one may not arrive.
    this.showOffers(mgrLuckDraw.getExchangeList());
    mgrLuckDraw.requestExchangeList();
    this.updatePoint();
  }
  private showOffers(offers: readonly PointsOffer[] = []) {
    this.offers = sortOffers(offers);
    this.scrollView1.updateList(this.offers.length);
  }
  private updatePoint() {
    this.labelPoint.text = `${models.mItem.getItemCount(CURRENCY.drawPoints)}`;
  }
  on_click_btnClose() {
    this.close();
  }
}
