import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { playTurning } from '../../../../ui/effects/loops';
import { PRIZE } from '../prize';

/** How many seconds the light behind the prize takes to turn once. */
const TURN = 5;

const NODES = {
  cc_spriteParty: 'Sprite',
  cc_spriteSuc: 'Sprite',
  cc_imageLight: 'Sprite',
  cc_labelDiamondCount: 'Label',
  cc_spriteFail: 'Sprite',
  cc_buttonSure: 'UIButton',
} as const;

/** The end of the new-year show and of the quiz. It shows the prize, which the player already has. */
export class PanelFashionShow3End extends withNodes(PanelBase<PanelContexts['PanelFashionShow3End']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const { bWin } = this.context;
    this.spriteSuc.visible = this.spriteParty.visible = bWin;
    this.spriteFail.visible = !bWin;
    if (!bWin) return;
    mgrAlert.celebrate();
    this.labelDiamondCount.text = `*${PRIZE}`;
    playTurning(this.imageLight, TURN);
  }
  on_click_buttonSure() {
    this.closeWith(this.context.fOnClose);
  }
}
