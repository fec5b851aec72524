/*
 * Lists the quests of the fire trial and opens the way to the contract screen once none of them is
 * left to do. `buildUi` draws the list and the button, and later each state change of a fire quest
 * refreshes both. The quests themselves stay in `mgrPowerTest`, which is asked again each time.
 */
import { POWER } from '../../../contracts/shared';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrAlert } from '../../../hub/mgrAlert';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import { QUEST_TYPE } from '../../../tables/progress';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { mgrPowerTest } from '../mgrPowerTest';
import type { PowerTestQuestItem } from './PowerTestQuestItem';
import { showTrials } from './trialList';

const OTHER_GAMES = { slot: 1 };
const FLAME = { effect: '210', scale: 4 } as const;

const NODES = {
  cc_nodeEffect1: 'Sprite',
  cc_nodeEffect2: 'Sprite',
  cc_scrollView: listOf<PowerTestQuestItem>(),
  cc_buttonUpContract: 'UIButton',
  cc_spriteJumpOtherGameDrag: 'Sprite',
} as const;

/** The fire trial. When all its quests are done, it leads to the contract that gives the power of fire. */
export class PanelPowerTest extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  override buildUi() {
    showTrials(this.scrollView, POWER.fire);
    this.refreshButton();
    this.registerMsg({
      QUEST_STATE_CHANGE: ({ questDb }) => {
        if (questDb.type !== QUEST_TYPE.fireTrial) return;
        this.scrollView.updateList(mgrPowerTest.questsOf(POWER.fire).length);
        this.refreshButton();
      },
      JUMP_PANEL: () => this.close(),
    });
    for (const node of [this.nodeEffect1, this.nodeEffect2]) {
      this.playEffectOn(FLAME.effect, node).setScale(FLAME.scale);
    }
    // Moves the fire mark to the front of the order in which `checkIcon` goes through the marks.
    mgrPowerTest.activePanel('PanelPowerTest');
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
  }
  private refreshButton() {
    // With an empty quest list the button is visible too, since no quest is then updatable.
    this.buttonUpContract.node.visible = mgrPowerTest.isAllQuestFinished(POWER.fire);
  }

  on_click_buttonUpContract() {
    // `bWelfare` and `contractIdx` are not passed, so the contract screen offers no welfare ads
    // and resets no chips.
    mgrAlert.openPanelLoading('PanelPowerTestContract', { powerId: POWER.fire });
  }
}
