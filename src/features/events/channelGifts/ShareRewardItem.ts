/*
 * Shows one task for inviting friends, and pays its diamonds when the player asks for them. The
 * panel fills the item with a task and the current number of friends. Whether the task was paid is
 * read from mgrShareReward, so after a payment the item has to be filled again.
 */
import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrSdk } from '../../../services/channel/mgrSdk';
import type { ShareRewardRow } from '../../../tables/ads';
import { CURRENCY } from '../../../tables/items';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrShareReward } from './mgrShareReward';

const NODES = {
  cc_labelDesc: 'Label',
  cc_labelProgress: 'Label',
  cc_labelRewardCount: 'Label',
  cc_buttonShare: 'UIButton',
  cc_buttonReceive: 'UIButton',
  cc_received: 'Sprite',
} as const;

/** A task for inviting friends. */
export class ShareRewardItem extends withNodes(ViewBase<void>, NODES) {
  private task!: Readonly<ShareRewardRow>;

  fillData(task: Readonly<ShareRewardRow>, shareCount: number) {
    this.task = task;
    this.callIfLoaded(() => this.refresh(task, shareCount));
  }
  private refresh({ id, desc, count, rewardCount }: Readonly<ShareRewardRow>, shareCount: number) {
    const isReceived = mgrShareReward.isRewardReceived(id);
    const isDone = shareCount >= count;
    this.labelDesc.text = desc;
    // Friends beyond the goal aren't shown: 7 friends for a task of 5 give "5/5".
    this.labelProgress.text = `${Math.min(shareCount, count)}/${count}`;
    this.labelRewardCount.text = `*${rewardCount}`;
    this.received.visible = isReceived;
    // Exactly one of three is visible: the share button, the receive button or the received mark.
    // A rewarded task shows the mark even if the reported count is below its goal.
    this.buttonShare.node.visible = !isReceived && !isDone;
    this.buttonReceive.node.visible = !isReceived && isDone;
  }

  on_click_buttonShare() {
    mgrSdk.share();
  }
  on_click_buttonReceive() {
    // Marking sends a message on which the panel sorts and refills its list, so `this.task` may
    // then be another task with another reward.
    const { task } = this;
    // The list now gives this item another task.
    mgrShareReward.markRewardReceived(task.id);
    mgrAlert.addAndAlert({ itemId: CURRENCY.diamond, count: task.rewardCount }, ITEM_REASON.sharing);
  }
}
