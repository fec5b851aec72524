import type { PanelContexts } from '../../contracts/panels';
import { scaleTo } from '../../core/motion/tween';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { mgrLevel } from '../../hub/game/mgrLevel';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { placeRefusal } from '../../services/ads/placeRefusal';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { mgrSpecialLevel } from '../mgrSpecialLevel';
import { addBonus } from '../roomModes';
import { oweReward, payLateAd } from './owedReward';
import { ADD_SCORE, isSpecial, levelOf } from './shownLevel';

/** The place of this screen in the list of chances to hide the ad mark. */
const AD_FLAG_SLOT = 4;

const NODES = {
  cc_nodeButtons: 'Sprite',
  cc_buttonNo: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_spriteAdFlag: 'Image',
} as const;

/** The client is not quite happy: an ad changes her mind. */
export class PanelOverRemedy extends withNodes(PanelBase<PanelContexts['PanelOverRemedy']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = false;

  private readonly ad = this.own(new AskedAd(ADD_SCORE, () => this.passLevel()));

  override buildUi() {
    mgrAdv.setAdFlag(this.spriteAdFlag, AD_FLAG_SLOT);
    const scale = placeRefusal(this.buttonNo, this.buttonAdv) ? 0.9 : 1;
    Object.assign(this.nodeButtons, scaleTo(scale));
  }
  /** Ends the level again, this time as passed. That costs no second ticket. */
  private passLevel() {
    if (this.isClosing) return payLateAd();
    const { roomType, fOnClick } = this.context;
    const level = levelOf(roomType);
    if (level) addBonus(level);
    oweReward(isSpecial(roomType) ? null : mgrLevel.curLevelDb, true);
    if (isSpecial(roomType)) mgrSpecialLevel.endLevel(true);
    else mgrLevel.endLevel(true);
    fOnClick();
    this.close();
  }

  on_click_buttonAdv() {
    this.ad.play();
  }
  on_click_buttonNo() {
    this.close();
  }

  override dispose() {
    super.dispose();
    this.context.fOnClose?.();
  }
}
