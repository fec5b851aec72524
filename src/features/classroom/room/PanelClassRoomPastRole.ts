import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrColorEggs } from '../../../hub/eggs/mgrColorEggs';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { EGGS_TYPE, QUEST_TYPE } from '../../../tables/progress';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

/** Statistics events: the player goes to the contract, or to the eggs. */
const TO_CONTRACT = 2559;
const TO_EGGS = 2561;
/** Half the distance between the two buttons. */
const BUTTON_X = 70;

const NODES = {
  cc_buttonContract: 'UIButton',
  cc_buttonColorEgg: 'UIButton',
} as const;

/** The card of a student from earlier classes, who can still be unlocked. No way leads here yet. */
export class PanelClassRoomPastRole extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const hasEggs = mgrAdv.checkActive('open_class_egg');
    this.buttonColorEgg.node.visible = hasEggs;
    this.buttonContract.node.x = hasEggs ? -BUTTON_X : 0;
    this.refreshDot();
    this.registerMsg({
      JUMP_PANEL: () => this.close(),
      START_CONTRACT: () => this.close(),
      QUEST_STATE_CHANGE: ({ questDb }) => {
        if (questDb.type === QUEST_TYPE.colorEgg) this.refreshDot();
      },
    });
  }
  /** A red dot shows that an egg can be collected. */
  private refreshDot() {
    this.buttonColorEgg.node.getChildByName('tip')?.setVisible(mgrColorEggs.hasAwardEgg(EGGS_TYPE.CLASS));
  }

  on_click_buttonContract() {
    GameStatistics.statisCommonEvent(TO_CONTRACT);
    mgrAlert.openPanelLoading('PanelClassRoleGet');
  }
  on_click_buttonColorEgg() {
    GameStatistics.statisCommonEvent(TO_EGGS);
    mgrAlert.openPanelLoading('PanelClassColorEggs');
  }
}
