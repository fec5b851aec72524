import type { PanelContexts } from '../../../contracts/panels';
import { PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import type { Sprite } from '../../../platform';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrRoleTest } from '../mgrRoleTest';
import { FRAGMENTS } from './rewards';

const FRAGMENT = 'role_test_reward_fragment';
/** Statistics event; the number of fragments is added. */
const WON = 54000;
const BLINK = 0.2;

const NODES = {
  cc_mask: 'Sprite',
  cc_bg: 'Sprite',
  cc_spriteFragment: 'Sprite',
  cc_buttonToUnlock: 'UIButton',
  cc_buttonOk: 'UIButton',
} as const;

/** The board of the fate test's suit. Each opening adds a fragment, and the fourth brings the suit. */
export class PanelRoleTestSuitReward extends withNodes(
  PanelBase<PanelContexts['PanelRoleTestSuitReward'] | undefined>,
  NODES,
) {
  override resourceName = 'res/ui/PanelRoleTestSuitReward.json';
  override panelStyle = PANEL_STYLE.popup;
  override openAndCloseAnimEnabled = true;

  override buildUi() {
    for (const { node } of [this.buttonToUnlock, this.buttonOk]) node.visible = false;
    const held = models.mItem.getItemCount(FRAGMENT);
    const pieces = this.spriteFragment.children;
    for (const [index, piece] of pieces.entries()) piece.visible = index < held;
    if (this.context?.bHideGetButton) this.buttonOk.node.visible = true;
    else this.unlockOnce(held, pieces[held]);
  }
  /** All is given at once, so that a player who leaves early loses nothing. The button follows the blinking. */
  private unlockOnce(held: number, piece: Sprite | undefined) {
    const count = held + 1;
    models.mItem.addItem(FRAGMENT, 1);
    GameStatistics.statisCommonEvent(WON + count);
    const isComplete = count >= FRAGMENTS;
    if (isComplete) for (const part of mgrRoleTest.roleTestRewardParts) models.mItem.addItem(part, 1);
    const button = isComplete ? this.buttonToUnlock : this.buttonOk;
    const showButton = () => {
      button.node.visible = true;
    };
    if (!piece) return showButton();
    piece.visible = true;
    const blink = tween<Sprite>().to(BLINK, PROP.ALPHA0).delay(BLINK).to(BLINK, PROP.ALPHA1);
    tween(piece).repeat(3, blink).call(showButton).start();
  }

  on_click_buttonToUnlock() {
    this.closeWith(this.context?.fOnclick);
  }
  on_click_buttonOk() {
    this.closeWith();
  }
}
