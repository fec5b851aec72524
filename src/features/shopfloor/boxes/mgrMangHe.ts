import { lotteryPartsOf } from '../../../avatar/parts/outfits';
import type { PartId } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { randomOne } from '../../../core/tools/picks';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { SAVED } from './saved';

/** The ad point for another box. */
export const BOX_AD = 'open_manghe';
export const ALL_WON = '恭喜，你已经获得所有奖励';
/** How many boxes there are. */
export const BOX_COUNT = 6;

/**
 * The blind boxes: the first one of a day is free, the others need an ad. Each contains a part that the player does not
 * have.
 */
export class mgrMangHe extends _mgrBase {
  static override beginDay() {
    FileRecord.changeData(SAVED.KEY_MANG_HE_DATA, { count: 0, indexs: [] });
  }

  /**
   * How many boxes can be opened today. Without an ad it is only the free one, but a box whose ad was watched can
   * always be opened.
   */
  static get maxCount(): number {
    const most = mgrAdv.getActive(BOX_AD) ? Math.min(mgrAdv.getMaxCount(BOX_AD) + 1, BOX_COUNT) : 1;
    return this.isPaid ? Math.max(most, this.count + 1) : most;
  }
  /** How many were opened today. */
  static get count(): number {
    return FileRecord.getData(SAVED.KEY_MANG_HE_DATA).count;
  }
  static set count(count: number) {
    FileRecord.changeData(SAVED.KEY_MANG_HE_DATA, { count });
  }
  /** Whether an ad was watched for a box that has not been opened yet. */
  static get isPaid(): boolean {
    return FileRecord.getData(SAVED.KEY_MANG_HE_DATA).isPaid;
  }
  static payBox() {
    FileRecord.changeData(SAVED.KEY_MANG_HE_DATA, { isPaid: true });
  }
  /** In spite of its name, this is true while the box is still closed. */
  static isOpened(index: number): boolean {
    return !FileRecord.getData(SAVED.KEY_MANG_HE_DATA).indexs[index];
  }
  static openIndex(index: number) {
    const { count, indexs, isPaid } = FileRecord.getData(SAVED.KEY_MANG_HE_DATA);
    FileRecord.changeData(SAVED.KEY_MANG_HE_DATA, {
      count: count + 1,
      // Saving would change a list with gaps, so they are filled with null.
      indexs: Array.from({ length: BOX_COUNT }, (_, i) => (i === index ? 1 : (indexs[i] ?? null))),
      // If this is the free box of a new day, one that was paid for yesterday can still be opened.
      isPaid: isPaid && count === 0,
    });
  }

  /** All parts that the boxes can contain. */
  static get prizes(): PartId[] {
    return db.game_cnf.mang_he_show_suits.flatMap(lotteryPartsOf);
  }
  /** The parts among them that the player does not have. */
  static get missing(): PartId[] {
    return this.prizes.filter((partId) => !models.mItem.isOwned(partId));
  }
  static get canGetItem(): boolean {
    return this.missing.length > 0;
  }
  /** Draws a part that the player does not have, all with the same chance; null if she has them all. */
  static getRandomItem(): ItemInfo | null {
    const itemId = randomOne(this.missing);
    return itemId === null ? null : { itemId, count: 1 };
  }
}

registry.mgrMangHe = mgrMangHe;
declare module '../../../core/registry' {
  interface Registry {
    mgrMangHe: typeof mgrMangHe;
  }
}
