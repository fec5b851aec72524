import type { ContractIdx } from '../../../contracts/rows';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { formatDate } from '../../../core/tools/dates';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { CastManager } from '../../../hub/cast/CastManager';
import { mgrGame } from '../../../hub/game/mgrGame';
import { SAVED } from '../saved';

/** Free shows of a day. What is left of others, also from ads, is lost. */
const DAILY_SHOWS = 2;

/** The new-year show: its free runs, its opponents, and the dances that were seen. */
export class mgrFashionShow3 extends CastManager {
  static override onload() {
    const { lastRefreshTime } = this.data.fashionShow3Data;
    const dayOf = (seconds: number) => formatDate(seconds * 1000);
    if (dayOf(lastRefreshTime) !== dayOf(Timer.time)) this.save({ lastRefreshTime: Timer.time, count: DAILY_SHOWS });
  }
  private static get data() {
    return FileRecord.getData(SAVED.FASHION_SHOW_3_DATA);
  }
  private static save(fashionShow3Data = this.data.fashionShow3Data, showAnimDatas = this.data.showAnimDatas) {
    FileRecord.setData(SAVED.FASHION_SHOW_3_DATA, { fashionShow3Data, showAnimDatas });
  }

  static get fashionShow3Count(): number {
    return this.data.fashionShow3Data.count;
  }
  static set fashionShow3Count(count: number) {
    this.save({ ...this.data.fashionShow3Data, count });
  }

  /** Whether the dance was ever chosen. */
  static isAnimShowed(danceId: number): boolean {
    return `${danceId}` in this.data.showAnimDatas;
  }
  static markAnimShowed(danceId: number) {
    if (!this.isAnimShowed(danceId)) this.save(undefined, { ...this.data.showAnimDatas, [danceId]: true });
  }

  static getEnemyRoleIdx(own: ContractIdx | null = mgrGame.contractIndex): ContractIdx | null {
    const enemies = Object.values(db.get_fashion_show3_enemy_db_map()).filter(({ contractIdx }) => contractIdx !== own);
    return enemies[Mathf.arrCircleRandom(enemies.map(({ weight }) => weight))]?.contractIdx ?? null;
  }
}

registry.mgrFashionShow3 = mgrFashionShow3;
declare module '../../../core/registry' {
  interface Registry {
    mgrFashionShow3: typeof mgrFashionShow3;
  }
}
