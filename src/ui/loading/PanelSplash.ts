import { _G } from '../../core/_G';
import { PROP, tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import type { Label, Sprite } from '../../platform';
import { PanelBase } from '../base/PanelBase';
import { addClickEvent } from '../helper/taps';
import { showChannelInfo } from './channelInfo';

/** The title: a tap anywhere starts the game. */
export class PanelSplash extends PanelBase {
  override resourceName = 'res/ui/PanelSplash.json';
  override _exportNodeInfo = {
    cc_bg: 'Image',
    cc_logo: 'Image',
    cc_spriteTips: 'Sprite',
    cc_licenceInfo: 'Label',
  };
  declare readonly bg: Sprite;
  declare readonly logo: Sprite;
  declare readonly spriteTips: Sprite;
  declare readonly licenceInfo: Label;
  private hasStarted = false;

  override buildUi() {
    this.registerMsg({ GET_BASE_CHANGE_RESULT: () => showChannelInfo(this.logo, this.licenceInfo) });
    this.startProcMsg();
    showChannelInfo(this.logo, this.licenceInfo);
    registry.SDKBridge.sendToSdk('/c/getBaseChannelInfo', {});
    tween(this.spriteTips).delay(0.5).to(0.5, PROP.ALPHA0).to(0.5, PROP.ALPHA1).union().repeatForever().start();
    addClickEvent(this.bg, () => this.startGame());
  }
  private startGame() {
    this.hasStarted = true;
    _G.sendMsg('START_GAME');
  }
  /** It stays until the next screen is there. */
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    if (!isFocused && this.hasStarted) this.scheduleOnce(0, () => this.close());
  }

  override dispose() {
    this.stopProcMsg();
    super.dispose();
  }
}
