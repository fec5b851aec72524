import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { db } from '../../../data/tables/db';
import { SAVED } from '../saved';

/** The gifts that were grabbed today. The first ones of a day hold diamonds. */
export class mgrEgg extends _mgrBase {
  static override beginDay() {
    this.eggCount = 0;
  }
  static get eggCount(): number {
    return FileRecord.getData(SAVED.egg_count);
  }
  static set eggCount(count: number) {
    FileRecord.setData(SAVED.egg_count, count);
  }
  static get isEggDiamond(): boolean {
    return this.eggCount < db.cop.egg_diamond_count;
  }
  /** @public For a door to the eggs. */
  static get isEggEnable(): boolean {
    return this.eggCount < db.cop.egg_count_max;
  }
}

registry.mgrEgg = mgrEgg;
declare module '../../../core/registry' {
  interface Registry {
    mgrEgg: typeof mgrEgg;
  }
}
