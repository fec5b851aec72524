/*
 * Shows as many pieces as the player has fragments, lets the newest one blink, and then offers one
 * of two buttons. The context can suppress both the blinking and the unlock button.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { models } from '../../../data/models/models';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { playBlink } from '../../../ui/effects/loops';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { FRAGMENT } from './gift';
import { FRAGMENTS } from './rewards';

const NODES = {
  cc_spriteFragment: 'Sprite',
  cc_buttonToUnlock: 'UIButton',
  cc_buttonOk: 'UIButton',
} as const;

/** The board of the fate test's suit, with the newest fragment. The fourth fragment gives the suit. */
export class PanelRoleTestSuitReward extends withNodes(PanelBase<PanelContexts['PanelRoleTestSuitReward']>, NODES) {
  override buildUi() {
    // Both start hidden, so the player cannot leave by them before the blinking ends.
    for (const { node } of [this.buttonToUnlock, this.buttonOk]) node.visible = false;
    const count = models.mItem.getItemCount(FRAGMENT);
    const pieces = this.spriteFragment.children;
    showUpTo(pieces, count);
    const button = !this.context.bHideGetButton && count >= FRAGMENTS ? this.buttonToUnlock : this.buttonOk;
    const showButton = () => {
      button.node.visible = true;
    };
    // With 2 fragments this is piece 1, and with 6 the cap gives piece 3. With none the index is
    // -1, so newest is undefined and the button appears at once.
    const newest = pieces[Math.min(count, FRAGMENTS) - 1];
    if (this.context.bHideGetButton || !newest) return showButton();
    playBlink(newest, showButton);
  }

  on_click_buttonToUnlock() {
    this.closeWith(this.context.fOnclick);
  }
  on_click_buttonOk() {
    this.close();
  }
}
