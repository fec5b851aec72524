import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { showItem } from '../../ui/helper/icons';
import { FEED_STATUS, isSuccess } from '../channel/codes';
import { mgrSdk } from '../channel/mgrSdk';
import { SAVED } from '../saved';
import { FEED_GIFT } from './gifts';

/** The channel's number for the place where it recommends the game. */
const FEED_SCENE = 3;

const NODES = {
  cc_item1: 'Sprite',
  cc_itemAmount1: 'Label',
  cc_buttonSub: 'UIButton',
  cc_buttonReceive: 'UIButton',
  cc_spriteRewarded: 'Sprite',
} as const;

const wasRewarded = () => FileRecord.getData(SAVED.B_OBTAINED_FEED_SUBSCRIBE);

/**
 * Offers diamonds for subscribing to the channel's recommendations. Its buttons wait until the channel has reported the
 * status.
 */
export class PanelFeedSubscribe extends withNodes(PanelBase, NODES) {
  override buildUi() {
    showItem(FEED_GIFT, this.itemAmount1, this.item1);
    for (const node of [this.buttonSub.node, this.buttonReceive.node, this.spriteRewarded]) node.visible = false;
    this.registerMsg({
      CHECK_CHANNEL_FEED_SUBSCRIBE_STATUS_SUC: () => this.showStatus(),
      SDK_REQUEST_CHANNEL_FEED_SUBSCRIBE_RESULT: (answer) => {
        const text = isSuccess(answer) ? '订阅成功！' : answer.msg;
        if (text) registry.mgrAlert.alertText(text);
        this.showStatus();
      },
    });
    mgrSdk.checkChannelFeedSubscribeStatus(FEED_SCENE);
  }
  private showStatus() {
    const isSubscribed = mgrSdk.feedSubscribeStatus === FEED_STATUS.subscribed;
    this.buttonSub.node.visible = mgrSdk.feedSubscribeStatus === FEED_STATUS.notSubscribed;
    this.buttonReceive.node.visible = isSubscribed && !wasRewarded();
    this.spriteRewarded.visible = isSubscribed && wasRewarded();
  }

  on_click_buttonSub() {
    mgrSdk.requestChannelFeedSubscribe(FEED_SCENE);
  }
  on_click_buttonReceive() {
    FileRecord.setData(SAVED.B_OBTAINED_FEED_SUBSCRIBE, true);
    registry.mgrAlert.addAndAlert(FEED_GIFT);
    this.showStatus();
  }
}
