/*
 * Draws one present of the list from the values it is handed and from the play time in
 * `mgrAnniversary`, so it has to be filled again for the countdown to move.
 */
import { formatTime } from '../../../core/tools/dates';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { showItem } from '../../../ui/helper/icons';
import { mgrAnniversary, type OnlineReward } from './mgrAnniversary';

const NODES = {
  cc_spriteIcon: 'Sprite',
  cc_labelCount: 'Label',
  cc_labelTime: 'Label',
  cc_spriteGet: 'Sprite',
} as const;

/** A present for time spent in the game. It is grey until it can be taken. */
export class AnniversarySignItem extends withNodes(ViewBase<void>, NODES) {
  fillData(reward: OnlineReward, isTaken: boolean, day: number) {
    this.callIfLoaded(() => {
      const isToday = day === mgrAnniversary.curOnlineData.dayId;
      // Only an untaken present of the current day counts down. One due at 180 seconds has 50 left
      // after 130; at 0 or below, the grey and the time both go.
      const left = isToday && !isTaken ? reward.time - mgrAnniversary.curDayOnlineTime : 0;
      showItem(reward, this.labelCount, this.spriteIcon);
      this.spriteGet.visible = isTaken;
      this.spriteIcon.gray = left > 0;
      this.labelTime.visible = left > 0;
      this.labelTime.text = formatTime(left);
    });
  }
}
