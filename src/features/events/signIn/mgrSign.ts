import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { SAVED } from './saved';

/** How many presents a day has. */
export const PRESENTS = 5;
/** After the last day of the table, this many of its last days repeat. */
const REPEATED_DAYS = 3;

/** Statistics event: the first present is taken. The numbers of the others follow. */
const TAKES_PRESENT = 7302;
/** The value of that event. */
const GIVEN = { one: 0, allByAd: 1 };

/**
 * The daily sign-in: five presents, each of which ripens some time after the one before. A sign-in day ends on the next
 * day of play, but only if a present was taken.
 */
export class mgrSign extends _mgrBase {
  static get signData() {
    return FileRecord.getData(SAVED.KEY_SIGN_DATA);
  }
  static set signData(data) {
    FileRecord.setData(SAVED.KEY_SIGN_DATA, data);
  }

  static override beginDay() {
    const { day, index } = this.signData;
    if (index === 0) return;
    this.signData = { day: day + 1, index: 0, gains: [], nextTime: 0 };
    _G.sendMsg('SIGN_UPDATE');
  }

  /** The row of the table for the current sign-in day. */
  static dayToIndex() {
    const { day } = this.signData;
    const single = db.get_sign_db_arr().length - REPEATED_DAYS;
    return day < single ? day : ((day - single) % REPEATED_DAYS) + single;
  }
  private static getDailyItems(): ItemInfo[] {
    const items = db.get_sign_db(this.dayToIndex())?.items ?? [];
    return items.map(([itemId, count]) => ({ itemId, count }));
  }

  /** What the player got for the presents that are taken, and would get now for the others. */
  static get gains(): ItemInfo[] {
    const { gains } = this.signData;
    return [
      ...gains,
      ...this.getDailyItems()
        .slice(gains.length)
        .map((present) => models.mItem.worthOf(present)),
    ];
  }

  static get isTodayFinish() {
    return this.signData.index >= PRESENTS;
  }
  static canGetAward() {
    return !this.isTodayFinish && this.signData.nextTime <= Timer.time;
  }

  /** Gives the next present, or with `all` every one that is left. The caller must check whether it is ripe. */
  static getAward(all = false) {
    const { index } = this.signData;
    const presents = this.getDailyItems().slice(index, all ? PRESENTS : index + 1);
    if (presents.length === 0) return;
    GameStatistics.statisCommonEvent(TAKES_PRESENT + index, all ? GIVEN.allByAd : GIVEN.one);
    const taken = index + presents.length;
    FileRecord.changeData(SAVED.KEY_SIGN_DATA, { index: taken, gains: this.gains.slice(0, taken) });
    const pause = db.game_cnf.sign_award_delta_time[index];
    if (!all && pause !== undefined) FileRecord.changeData(SAVED.KEY_SIGN_DATA, { nextTime: Timer.time + pause });
    mgrAlert.addAndAlertItems(presents, all ? ITEM_REASON.signInAllRewards : ITEM_REASON.signInOneReward);
    _G.sendMsg('SIGN_UPDATE');
  }
}

registry.mgrSign = mgrSign;
declare module '../../../core/registry' {
  interface Registry {
    mgrSign: typeof mgrSign;
  }
}
