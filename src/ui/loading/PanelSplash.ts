import { _G } from '../../core/_G';
import { PROP, tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import type { Label, Sprite } from '../../platform';
import { PanelBase } from '../base/PanelBase';
import { addClickEvent } from '../helper/taps';
import { showChannelInfo } from './channelInfo';

/** Seconds in which the next screen covers this one. */
const FAREWELL = 0.5;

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

  override buildUi() {
    this.registerMsg({ GET_BASE_CHANGE_RESULT: () => showChannelInfo(this.logo, this.licenceInfo) });
    this.startProcMsg();
    showChannelInfo(this.logo, this.licenceInfo);
    registry.SDKBridge.sendToSdk('/c/getBaseChannelInfo', {});
    tween(this.spriteTips).delay(0.5).to(0.5, PROP.ALPHA0).to(0.5, PROP.ALPHA1).union().repeatForever().start();
    addClickEvent(this.bg, () => this.startGame(), null, Infinity);
  }
  private startGame() {
    _G.sendMsg('START_GAME');
    this.scheduleOnce(FAREWELL, () => this.close());
  }

  override dispose() {
    this.stopProcMsg();
    super.dispose();
  }
}
