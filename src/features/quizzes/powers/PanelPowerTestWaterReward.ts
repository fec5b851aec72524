import { POWER } from '../../../contracts/shared';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { mgrPowerTest } from '../mgrPowerTest';
import { TOKENS, tokenCounts } from './tokens';

const NODES = {
  cc_button1: 'UIButton',
  cc_button2: 'UIButton',
  cc_button3: 'UIButton',
  cc_button4: 'UIButton',
  cc_button5: 'UIButton',
  cc_buttonSure: 'UIButton',
} as const;

/** The player chooses one of the five drops as the reward of the water trial, and gets new quests. */
export class PanelPowerTestWaterReward extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /** The number of the chosen drop, counted from 1. */
  private selectedIdx = 0;

  private get buttons() {
    return [this.button1, this.button2, this.button3, this.button4, this.button5].map(({ node }) => node);
  }

  override buildUi() {
    const counts = tokenCounts();
    for (const [index, button] of this.buttons.entries()) {
      addUIButtonClick(button, () => this.onSelect(index + 1));
      button.getChildByName('empty')?.setVisible(counts[index] === 0);
    }
    this.onSelect(counts.indexOf(Math.min(...counts)) + 1);
  }
  private onSelect(number: number) {
    this.selectedIdx = number;
    for (const [index, button] of this.buttons.entries()) {
      button.getChildByName('focus')?.setVisible(index + 1 === number);
    }
  }

  on_click_buttonSure() {
    const itemId = TOKENS[this.selectedIdx - 1];
    if (!itemId) return;
    this.closeWith(() => {
      mgrPowerTest.resetCommitCount(POWER.water);
      mgrPowerTest.randomQuest(POWER.water);
      mgrAlert.addAndAlert({ itemId, count: 1 });
    });
  }
}
