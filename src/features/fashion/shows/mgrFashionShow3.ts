import type { ContractIdx } from '../../../contracts/rows';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { Mathf } from '../../../core/tools/Mathf';
import { DailyCount } from '../../../data/models/DailyCount';
import { db } from '../../../data/tables/db';
import { CastManager } from '../../../hub/cast/CastManager';
import { mgrGame } from '../../../hub/game/mgrGame';
import { SAVED } from '../saved';

const record = () => FileRecord.getData(SAVED.FASHION_SHOW_3_DATA);
const change = (changed: Partial<ReturnType<typeof record>>) =>
  FileRecord.changeData(SAVED.FASHION_SHOW_3_DATA, changed);

const shows = new DailyCount(
  {
    name: 'fashionShow3Data.count',
    read: () => record().fashionShow3Data.count,
    write: (count) => change({ fashionShow3Data: { ...record().fashionShow3Data, count } }),
  },
  2,
);

/** The new-year show: its free runs, its opponents, and the dances that the player has seen. */
export class mgrFashionShow3 extends CastManager {
  static get fashionShow3Count(): number {
    return shows.count;
  }
  static set fashionShow3Count(count: number) {
    shows.count = count;
  }

  /** Whether the dance was ever chosen. */
  static isAnimShowed(danceId: number): boolean {
    return `${danceId}` in record().showAnimDatas;
  }
  static markAnimShowed(danceId: number) {
    if (!this.isAnimShowed(danceId)) change({ showAnimDatas: { ...record().showAnimDatas, [danceId]: true } });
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
