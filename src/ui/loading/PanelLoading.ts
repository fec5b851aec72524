import { Logger } from '../../core/Logger';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { withNodes } from '../base/withNodes';
import { placeIn } from '../helper/places';
import { growWithNotice, showChannelInfo } from './channelInfo';
import { PanelLoadingBase } from './PanelLoadingBase';
import { ride } from './ride';

const NODES = {
  cc_bg: 'Image',
  cc_followTarget: 'Sprite',
  cc_kouHong: 'Sprite',
  cc_logo: 'Image',
  cc_buttonAgeTip: 'UIButton',
  cc_advice: 'Sprite',
  cc_licenceInfo: 'Label',
  cc_progressLabel: 'Label',
} as const;

/** From the middle of the wreath down to the lipstick at its lowest point. */
const WREATH_REACH = 120;

/** The first loading screen: the progress of the game's start, in percent. */
export class PanelLoading extends withNodes(PanelLoadingBase, NODES) {
  override buildUi() {
    this.registerMsg({ GET_BASE_CHANGE_RESULT: () => this.refreshLogo() });
    growWithNotice(this.advice, this.licenceInfo);
    this.advice.on('resize', this, this.liftWreath);
    this.refreshLogo();
    ride(this.kouHong, this.followTarget, this.bg);
  }
  private refreshLogo() {
    const info = registry.mgrSdk.getBaseChannelInfo();
    Logger.log('vLoadingScene.refreshLogo', info);
    showChannelInfo(this.logo, this.licenceInfo);
    this.buttonAgeTip.node.visible = !!info?.isShowAgeLevelInfo;
  }

  /** On a low screen a long notice reaches up to the wreath. The lipstick follows it by itself. */
  private liftWreath() {
    const wreath = this.followTarget.parent!;
    const lift = Math.max(0, wreath.y + WREATH_REACH - placeIn(this.bg, this.advice).y);
    wreath.y -= lift;
    this.progressLabel.y -= lift;
  }

  protected override onLoadProgress(progress: number) {
    this.progressLabel.text = `${Math.round(progress * 100)}%`;
  }

  on_click_buttonAgeTip() {
    // Loading screens lie above the shield that blocks taps while a panel loads.
    mgrPanel.openPanelWithSingleton('PanelAgeTipDialog2');
  }
}
