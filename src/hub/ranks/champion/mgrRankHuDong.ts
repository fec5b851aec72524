import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { SAVED } from '../saved';

/** The gifts for the champion: a few each day, with a pause before each. */
export class mgrRankHuDong extends _mgrBase {
  static override onload() {
    if (models.mSwitch.dailyActive) this.allowGifts(db.game_cnf.gift_count);
  }
  private static allowGifts(count: number) {
    FileRecord.setData(SAVED.gift_count, count);
    FileRecord.setData(SAVED.gift_time, Timer.time + db.game_cnf.gift_delta_time);
  }

  /** How many gifts are left today. */
  static get giftCount(): number {
    return FileRecord.getData(SAVED.gift_count) ?? db.game_cnf.gift_count;
  }
  static get nextGiftTime(): number {
    return FileRecord.getData(SAVED.gift_time);
  }
  static get canSendGift(): boolean {
    return this.giftCount > 0 && this.nextGiftTime <= Timer.time;
  }
  /** The gift game calls this when it has been played. */
  static giftFinish() {
    this.allowGifts(this.giftCount - 1);
    _G.sendMsg('EGG_FINISH');
  }
}

registry.mgrRankHuDong = mgrRankHuDong;
declare module '../../../core/registry' {
  interface Registry {
    mgrRankHuDong: typeof mgrRankHuDong;
  }
}
