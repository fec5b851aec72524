/*
 * Keeps a game's free plays and ad refills in one saved record, beside the time of their last
 * renewal. The getters never check the date, so on a new day renew() has to run before they are
 * read, or they still give the old counts.
 */
import { FileRecord } from '../../core/save/FileRecord';
import type { Saved, SaveKey } from '../../core/save/keys';
import { Timer } from '../../core/Timer';
import { isOneDay } from '../../core/tools/dates';
import { SAVED } from '../saved';

type Plays = Saved<typeof SAVED.ZHENZHEN_LIFE_DATA>;

/** How often a game can be played today: free plays, and refills for an ad. The first start of a day renews both. */
class DailyPlays {
  constructor(
    private readonly key: SaveKey<Plays>,
    private readonly full: Omit<Plays, 'lastRefreshTime'>,
  ) {}

  private get data(): Plays {
    return FileRecord.getData(this.key);
  }
  renew() {
    if (isOneDay(this.data.lastRefreshTime, Timer.time)) return;
    FileRecord.setData(this.key, { lastRefreshTime: Timer.time, ...this.full });
  }

  get count() {
    return this.data.count;
  }
  set count(count: number) {
    // The spread keeps lastRefreshTime and the other count, which would otherwise be lost from the
    // record.
    FileRecord.setData(this.key, { ...this.data, count });
  }
  get countAd() {
    return this.data.countAd;
  }
  set countAd(countAd: number) {
    FileRecord.setData(this.key, { ...this.data, countAd });
  }
}

export const dollClothesPlays = new DailyPlays(SAVED.DOLL_CLOTHES_CHOOSE_DATA, { count: 2, countAd: 2 });
export const zhenzhenLifePlays = new DailyPlays(SAVED.ZHENZHEN_LIFE_DATA, { count: 2, countAd: 1 });
