import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { DailyCount } from '../../../data/models/DailyCount';
import { db } from '../../../data/tables/db';
import { SAVED } from '../saved';

/** The gifts for the champion: a few each day, with a pause before each. */
export class mgrRankHuDong extends _mgrBase {
  private static readonly gifts = DailyCount.saved(SAVED.gift_count, () => db.game_cnf.gift_count);

  static override beginDay() {
    this.startPause();
  }
  private static startPause() {
    FileRecord.setData(SAVED.gift_time, Timer.time + db.game_cnf.gift_delta_time);
  }

  /** How many gifts are left today. */
  static get giftCount(): number {
    return this.gifts.count;
  }
  static get nextGiftTime(): number {
    return FileRecord.getData(SAVED.gift_time);
  }
  static get canSendGift(): boolean {
    return this.giftCount > 0 && this.nextGiftTime <= Timer.time;
  }
  /** Runs when the gift game has been played. */
  static giftFinish() {
    this.gifts.count -= 1;
    this.startPause();
    _G.sendMsg('EGG_FINISH');
  }
}

registry.mgrRankHuDong = mgrRankHuDong;
declare module '../../../core/registry' {
  interface Registry {
    mgrRankHuDong: typeof mgrRankHuDong;
  }
}
