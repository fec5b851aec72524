import { _G } from '../../core/_G';
import { PROP, tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import { freeView } from '../base/freeView';
import { PanelBase } from '../base/PanelBase';
import { withNodes } from '../base/withNodes';
import { addClickEvent } from '../helper/taps';
import { growWithNotice, showChannelInfo } from './channelInfo';

const LOADING_VIEW = 'res/ui/PanelLoading.json';
const PICTURES = 'res/ui/pnl_loading/';

const NODES = {
  cc_bg: 'Image',
  cc_logo: 'Image',
  cc_spriteTips: 'Sprite',
  cc_advice: 'Sprite',
  cc_licenceInfo: 'Label',
} as const;

/** The title: a tap anywhere starts the game. */
export class PanelSplash extends withNodes(PanelBase, NODES) {
  private hasStarted = false;

  override buildUi() {
    this.registerMsg({ GET_BASE_CHANGE_RESULT: () => showChannelInfo(this.logo, this.licenceInfo) });
    growWithNotice(this.advice, this.licenceInfo);
    showChannelInfo(this.logo, this.licenceInfo);
    registry.SDKBridge.sendToSdk('/c/getBaseChannelInfo', {});
    tween(this.spriteTips).delay(0.5).to(0.5, PROP.ALPHA0).to(0.5, PROP.ALPHA1).union().repeatForever().start();
    addClickEvent(this.bg, () => this.startGame());
  }
  private startGame() {
    this.hasStarted = true;
    _G.sendMsg('START_GAME');
  }
  /** The title stays until the next screen covers it. */
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    if (!isFocused && this.hasStarted) this.scheduleOnce(0, () => this.close());
  }

  override dispose() {
    super.dispose();
    // Neither the title nor the loading screen before it comes back, so their pictures can be freed.
    freeView(LOADING_VIEW);
    freeView(this.resourceName, PICTURES);
  }
}
