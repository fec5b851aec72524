/*
 * Lets the player pick one token and pays it out. buildUi preselects a token, a tap on a button
 * changes selectedIdx through onSelect, and the sure button turns that number into an item id.
 * Confirming also resets the trial's commit count and draws new quests.
 */
import { POWER } from '../../../contracts/shared';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { mgrPowerTest } from '../mgrPowerTest';
import { TOKENS, tokenCounts } from './tokens';

const REWARDS = [1, 2, 3, 4, 5] as const;
const NODES = {
  ...numbered('cc_button', REWARDS, 'UIButton'),
  cc_buttonSure: 'UIButton',
} as const;

/** The player chooses one of the five drops as the reward of the water trial, and gets new quests. */
export class PanelPowerTestWaterReward extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /** The number of the chosen drop, counted from 1. */
  private selectedIdx = 0;

  private get buttons() {
    return REWARDS.map((reward) => this[`button${reward}`].node);
  }

  override buildUi() {
    const counts = tokenCounts();
    for (const [index, button] of this.buttons.entries()) {
      addUIButtonClick(button, () => this.onSelect(index + 1));
      button.getChildByName('empty')?.setVisible(counts[index] === 0);
    }
    // Preselects the token the player has fewest of, the first one on a tie. Counts of 2, 0, 1, 0,
    // 3 have the minimum 0 at index 1, so number 2 is chosen.
    this.onSelect(counts.indexOf(Math.min(...counts)) + 1);
  }
  private onSelect(number: number) {
    this.selectedIdx = number;
    for (const [index, button] of this.buttons.entries()) {
      button.getChildByName('focus')?.setVisible(index + 1 === number);
    }
  }

  on_click_buttonSure() {
    // Numbers start at 1 and TOKENS at 0. With nothing chosen, index -1 gives undefined and the
    // click ends here.
    const itemId = TOKENS[this.selectedIdx - 1];
    if (!itemId) return;
    this.closeWith(() => {
      mgrPowerTest.resetCommitCount(POWER.water);
      mgrPowerTest.randomQuest(POWER.water);
      mgrAlert.addAndAlert({ itemId, count: 1 });
    });
  }
}
