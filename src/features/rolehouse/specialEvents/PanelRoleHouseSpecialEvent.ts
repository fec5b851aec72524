import type { PanelContexts } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { QUEST_TYPE } from '../../../tables/progress';
import { withNodes } from '../../../ui/base/withNodes';
import { playBreathe } from '../../../ui/effects/loops';
import { floorChecks } from './floorChecks';
import { FULL_PROGRESS, mgrRoleHouseSpecialEvent } from './mgrRoleHouseSpecialEvent';
import { SpecialEventPage } from './SpecialEventPage';

/** Statistics event: the player goes to the house. */
const ON_THE_WAY = 20309;

const NODES = { cc_buttonGo: 'UIButton', cc_buttonReward: 'UIButton' } as const;

/** The current special quest, with a button to its house or to the gift. */
export class PanelRoleHouseSpecialEvent extends withNodes(
  SpecialEventPage<PanelContexts['PanelRoleHouseSpecialEvent'] | null>,
  NODES,
) {
  override buildUi() {
    playBreathe(this.buttonReward.node);
    this.refresh();
    this.registerMsg({
      QUEST_STATE_CHANGE: ({ questDb }) => {
        if (questDb.type === QUEST_TYPE.houseEvent) this.refresh();
      },
    });
  }
  private refresh() {
    const { progress } = this;
    // The two buttons are at the same place, so only one is shown.
    this.buttonGo.node.visible = progress < FULL_PROGRESS;
    this.buttonReward.node.visible = progress >= FULL_PROGRESS;
    if (this.showQuest()) this.showProgress(progress);
  }

  on_click_buttonGo() {
    GameStatistics.statisCommonEvent(ON_THE_WAY);
    const { event } = this;
    if (!event) return;
    const { checkFunc = '', jumpId, jumpContext } = event;
    /** If the floor of the quest is closed, a dialog says so. */
    const checkFloor = () =>
      !Object.hasOwn(floorChecks, checkFunc) || floorChecks[checkFunc as keyof typeof floorChecks](true);
    if (jumpContext && jumpContext.houseId === this.context?.houseId) {
      if (!checkFloor()) return;
      mgrAlert.alertText('就在当前娃娃屋哦~');
      this.close();
      return;
    }
    const leave = () => {
      // The map opens over the current house, and two houses cannot be open at once.
      _G.sendMsg('CLOSE_ROLE_HOUSE');
      this.close();
      checkFloor();
    };
    mgrJumpPanel.jumpTo(jumpId, leave, jumpContext);
  }
  on_click_buttonReward() {
    const { curRewardId } = mgrRoleHouseSpecialEvent;
    if (curRewardId) {
      mgrAlert.openPanelLoading('PanelRoleHouseItemGet', { itemId: curRewardId, fOnSuccess: () => this.close() });
    }
  }
}
