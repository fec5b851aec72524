import type { PartId, SuitId } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import type { Saved } from '../../../core/save/keys';
import { randomOne } from '../../../core/tools/picks';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { SAVED } from './saved';

/** The ad point that opens a further box. */
export const BOX_AD = 'open_manghe';
/** There are no more boxes than these. */
export const BOX_COUNT = 6;

/** The blind boxes: the first one of a day is free, the others are opened for an ad. Each holds a part that is new. */
export class mgrMangHe extends _mgrBase {
  private static data: Saved<typeof SAVED.KEY_MANG_HE_DATA> = { count: 0, indexs: [], isPaid: false };

  static override onload() {
    this.data = FileRecord.getData(SAVED.KEY_MANG_HE_DATA);
  }
  static override beginDay() {
    this.data = { count: 0, indexs: [], isPaid: this.data.isPaid };
    this.saveData();
  }
  static saveData() {
    FileRecord.setData(SAVED.KEY_MANG_HE_DATA, this.data);
  }

  /**
   * How many boxes may be opened today. It falls back to the free one whenever there is no ad, but the box for which an
   * ad was watched stays open to her.
   */
  static get maxCount(): number {
    const most = mgrAdv.getActive(BOX_AD) ? Math.min(mgrAdv.getMaxCount(BOX_AD) + 1, BOX_COUNT) : 1;
    return this.isPaid ? Math.max(most, this.count + 1) : most;
  }
  /** How many were opened today. */
  static get count(): number {
    return this.data.count;
  }
  static set count(count: number) {
    this.data.count = count;
    this.saveData();
  }
  /** An ad was watched for a box that has not opened yet. */
  static get isPaid(): boolean {
    return this.data.isPaid;
  }
  static payBox() {
    this.data.isPaid = true;
    this.saveData();
  }
  /** In spite of its name, this is true while the box is still closed. */
  static isOpened(index: number): boolean {
    return !this.data.indexs[index];
  }
  static openIndex(index: number) {
    // A list with gaps would come back from storage in another shape.
    this.data.indexs = Array.from({ length: BOX_COUNT }, (_, i) => (i === index ? 1 : (this.data.indexs[i] ?? null)));
    // The free box of a new day leaves what was paid the day before.
    if (this.count > 0) this.data.isPaid = false;
    this.count += 1;
  }

  /** All parts that the boxes can hold. */
  static get prizes(): PartId[] {
    return db.game_cnf.mang_he_show_suits.flatMap(prizesOf);
  }
  /** Those that she still lacks. */
  static get missing(): PartId[] {
    return this.prizes.filter((partId) => !models.mItem.isOwned(partId));
  }
  static get canGetItem(): boolean {
    return this.missing.length > 0;
  }
  /** A part that the player lacks, or null. All of them have the same chance. */
  static getRandomItem(): ItemInfo | null {
    const itemId = randomOne(this.missing);
    return itemId === null ? null : { itemId, count: 1 };
  }
}

const prizesOf = (suitId: SuitId): readonly PartId[] => db.get_suit_db(suitId)?.lotteryParts ?? [];

registry.mgrMangHe = mgrMangHe;
declare module '../../../core/registry' {
  interface Registry {
    mgrMangHe: typeof mgrMangHe;
  }
}
