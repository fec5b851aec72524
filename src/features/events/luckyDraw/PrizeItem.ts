import type { PointsOffer } from '../../../contracts/messages';
import { mgrAlert } from '../../../hub/mgrAlert';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { loadFitted } from '../../../ui/helper/loadFitted';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { NO_SHIPPING } from './delivery';
import { mgrLuckDraw } from './mgrLuckDraw';
import { isSentByPost, OFFER_OPEN } from './prizes';

const NODES = {
  cc_bg: 'Sprite',
  cc_icon: 'Sprite',
  cc_rewardName: 'Label',
  cc_nodePrice: 'Sprite',
  cc_price: 'Label',
  cc_nodeFinish: 'Sprite',
} as const;

/** An offer in the exchange of points. */
export class PrizeItem extends withNodes(ViewBase<void>, NODES) {
  private offer: PointsOffer | null = null;

  override onCreateComplete() {
    addScrollViewClick(this.bg, () => this.offer && this.onTap(this.offer));
    this.registerMsg({
      MSG_GET_ITEM_EXCHANGE: ({ exchangeId, status }) => {
        if (this.offer?.exchangeId !== exchangeId) return;
        this.offer.status = status;
        this.refresh(this.offer);
      },
    });
  }
  setData(offer: PointsOffer) {
    this.offer = offer;
    this.callIfLoaded(() => this.refresh(offer));
  }
  private refresh({ itemName, imgUrl, needScore, status }: PointsOffer) {
    this.rewardName.text = itemName;
    loadFitted(this.icon, imgUrl);
    this.price.text = `*${needScore}`;
    this.nodePrice.visible = status === OFFER_OPEN;
    this.nodeFinish.visible = status !== OFFER_OPEN;
  }

  private onTap(offer: PointsOffer) {
    if (offer.status !== OFFER_OPEN) return mgrAlert.alertText('已达到该物品最大兑换次数。');
    const exchange = () => mgrLuckDraw.requestItemExchange(offer.exchangeId, NO_SHIPPING, offer.needScore);
    // If there are too few points, the server says so itself.
    if (!mgrLuckDraw.mayPay(offer.needScore)) return exchange();
    const content = `是否确定兑换【${offer.itemName}】奖品？`;
    if (isSentByPost(offer)) {
      mgrAlert.openPanelLoading('PanelAddressTipDialog', { content, data: offer });
    } else {
      mgrAlert.alertDialog({ desc: content, confirm: exchange, cancel: () => {} });
    }
  }
}
