/*
 * Tells the player how to start the game from the channel's side bar, and uses one button for both
 * steps. The saved state in mgrLaunchReward decides what the button does: while the gift can't be
 * taken, a tap sends the player to the side bar; once it can, a tap takes the gift. The label and
 * the tap read the same getter.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrSdk } from '../../../services/channel/mgrSdk';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrLaunchReward } from './mgrLaunchReward';

const GIFT = { itemId: CURRENCY.coin, count: 2888 };

const NODES = {
  cc_labelName1: 'Label',
  cc_labelName2: 'Label',
  cc_buttonToGo: 'UIButton',
  cc_labelToGoState: 'Label',
} as const;

/** Shows how to start the game from the channel's side bar, and rewards a player who has done so. */
export class PanelLaunchReward extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const gameName = mgrSdk.getBaseChannelInfo()?.gameName ?? '';
    this.labelName1.text = `点击${gameName}`;
    this.labelName2.text = gameName;
    this.refreshButton();
    // The same message makes mgrLaunchReward save that the gift can be taken, unless it was taken
    // before.
    this.registerMsg({ SDK_LAUNCH_REWARD_RESULT: () => this.refreshButton() });
  }
  private refreshButton() {
    this.labelToGoState.text = mgrLaunchReward.canLaunchReward ? '领取奖励' : '进入侧边栏';
  }

  on_click_buttonToGo() {
    // The panel stays open here, so the button can change when the channel reports the start.
    if (!mgrLaunchReward.canLaunchReward) return mgrSdk.navigateLaunchRewardScene();
    // The gift is marked as taken first, and given only if that returned true.
    if (mgrLaunchReward.recieveReward()) mgrAlert.addAndAlert(GIFT);
    this.close();
  }
}
