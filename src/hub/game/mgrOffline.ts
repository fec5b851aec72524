import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { ItemInfo } from '../../contracts/shared';
import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { isMakeupOnly } from '../../data/tables/editions';
import { CURRENCY } from '../../tables/items';
import { MAX_OFFLINE_TIME } from '../constants';
import { mgrAlert } from '../mgrAlert';
import { SAVED } from '../saved';
import { mgrGame } from './mgrGame';

/** For this many seconds after a payment, there is nothing to collect. */
const MIN_OFFLINE_TIME = 1800;
/** Statistics event: the coins are paid. Its value is 1 if an ad has tripled them. */
const OFFLINE_PAID = 7061;

/**
 * Coins that the doll earns until the player collects them, by the player's level. The time counts whether the game is
 * open or closed.
 */
export class mgrOffline extends _mgrBase {
  /** True from the very first start until the first hub. */
  static firstPlayGame = false;
  /**
   * Whether the player has already seen today what the doll has earned. Also true for a new player, who has no earnings
   * yet.
   */
  static offlineShowed = false;

  static override onload() {
    // The start value is the current time. It must be saved at the first start.
    FileRecord.setData(SAVED.KEY_OFFLINE_DATA, FileRecord.getData(SAVED.KEY_OFFLINE_DATA));
  }
  static override beginDay() {
    this.offlineShowed = false;
  }
  static resetOfflineTime() {
    FileRecord.setData(SAVED.KEY_OFFLINE_DATA, { lastTime: Timer.time });
  }

  static get offlineTime() {
    const { lastTime } = FileRecord.getData(SAVED.KEY_OFFLINE_DATA);
    return Math.min(MAX_OFFLINE_TIME, Timer.time - lastTime);
  }
  static get offlinePerSecond() {
    return mgrGame.curRoleUpDb?.offlineProfit ?? 0;
  }
  /** In the plain makeup game there is nothing to collect. */
  static get offlineProfit() {
    if (isMakeupOnly() || this.offlineTime <= MIN_OFFLINE_TIME) return 0;
    return Math.floor(this.offlineTime * this.offlinePerSecond);
  }

  /** Pays the coins, or three times as many for an ad. Returns what was paid. */
  static tryGetOfflineProfit(triple = false): ItemInfo | null {
    const { offlineProfit } = this;
    if (offlineProfit <= 0) {
      mgrAlert.alertText('没有收益可以领取');
      return null;
    }
    const count = offlineProfit * (triple ? 3 : 1);
    models.mItem.addItem(CURRENCY.coin, count, triple ? ITEM_REASON.offlineIncomeTripled : ITEM_REASON.offlineIncome);
    this.resetOfflineTime();
    GameStatistics.statisCommonEvent(OFFLINE_PAID, triple ? 1 : 0);
    return { itemId: CURRENCY.coin, count };
  }
}

registry.mgrOffline = mgrOffline;
declare module '../../core/registry' {
  interface Registry {
    mgrOffline: typeof mgrOffline;
  }
}
