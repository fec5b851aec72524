import { _G } from '../../../core/_G';
import { Timer } from '../../../core/Timer';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { goToNewDay } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { playCinema } from '../../../scripts/cinema/playCinema';
import { UITip } from '../../../ui/widgets/UITip';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { FULL_PROGRESS, LEVELS, mgrRoleHouseSpecialEvent, PROGRESS } from '../specialEvents/mgrRoleHouseSpecialEvent';

/** Statistics event: the button is tapped. */
const TAPPED = 20303;
/** Seconds between two checks whether a quest waits. */
const DOT_PERIOD = 60;

/** The button for the special events of a house, and the clock that starts the first of them. */
export class SpecialEventButton {
  private readonly tip: UITip;
  private clock: Timer | null = null;
  /** True once the quest's change to the house was noted, which happens once per visit. */
  private bAddEvent = false;

  constructor(
    private readonly houseId: string,
    button: Sprite,
  ) {
    const isWaiting = () => {
      const { curQuestId } = mgrRoleHouseSpecialEvent;
      return !!curQuestId && models.mQuest.isUpdatable(curQuestId);
    };
    this.tip = new UITip(button, isWaiting, DOT_PERIOD);
  }
  refreshDot() {
    this.tip.updateTip();
  }

  /** Counts the time in houses until the first event, which `mgrRoleHouseSpecialEvent` then offers by itself. */
  startClock() {
    const events = mgrRoleHouseSpecialEvent;
    if (events.onlineTime >= events.needTime) return;
    this.clock = Timer.callLoop(1, (timer) => {
      events.addOnlineTime();
      if (events.onlineTime >= events.needTime) timer.stop();
    });
  }

  tap() {
    GameStatistics.statisCommonEvent(TAPPED);
    const events = mgrRoleHouseSpecialEvent;
    const { houseId } = this;
    const openEvent = () => mgrAlert.openPanelLoading('PanelRoleHouseSpecialEvent', { houseId });

    if (models.mItem.getItemCount(PROGRESS) >= FULL_PROGRESS) return openEvent();
    if (events.curLevel > LEVELS || events.isAllRewardsOwned()) {
      return mgrAlert.alertDialog('仙子小屋特殊事件全部完成啦，敬请期待下次特殊事件吧！');
    }
    if (events.dailyCount <= 0) {
      if (!goToNewDay()) mgrAlert.alertDialog('仙子小屋今日特殊事件完成啦，明日再来吧！');
      return;
    }
    if (events.nextTime > Timer.time) return mgrAlert.openPanelLoading('PanelRoleHouseSpecialEventPreview2');
    if (events.onlineTime < events.needTime) return mgrAlert.openPanelLoading('PanelRoleHouseSpecialEventPreview');

    const begin = () => {
      this.addEventAgain();
      openEvent();
    };
    const { curCinemaId } = events;
    if (!curCinemaId) return begin();
    const ended = () => {
      events.bShowedCinema = true;
      begin();
    };
    playCinema(curCinemaId, ended, { bHideSkip: !events.bShowedCinema });
  }
  private addEventAgain() {
    const { curQuestId } = mgrRoleHouseSpecialEvent;
    if (this.bAddEvent || !curQuestId) return;
    this.bAddEvent = true;
    mgrRoleHouse.addHouseMapEventByQuest(curQuestId);
    _G.sendMsg('UPDATE_ROLE_HOUSE_EVENT');
  }

  dispose() {
    this.clock?.stop();
    this.tip.dispose();
  }
}
