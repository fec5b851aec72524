import type { ItemRow } from '../../contracts/rows';

type Row = Readonly<ItemRow>;

/** The meaning of the general columns of an item's row, for each kind of thing. */
export class DbExt {
  static getBrushId = (row: Row) => row.p1 ?? 0;
  static getSkincareScore = (row: Row) => row.num0 ?? 0;
  /** Style tags count from 1; 0 is none. */
  static getTag1 = (row: Row) => row.num0 ?? 0;
  static getTag2 = (row: Row) => row.num1 ?? 0;
  /**
   * The part's weight for each style tag; the one for tag 1 is at index 0.
   * @public For contests that judge by style.
   */
  static getTagWeights = (row: Row) => row.it ?? [];
  /** The part's price in the customers' orders. */
  static getTgPrice = (row: Row) => row.num2 ?? 0;
  /** @public For rows that lead to a screen. */
  static getJumpType = (row: Row) => row.num3 ?? 0;
  /** @public For customers who bring events. */
  static getCustEventWeights = (row: Row) => row.it ?? [];
  /** @public For rows that start a guide. */
  static getGuideId = (row: Row) => row.num1 ?? 0;
  /** @public For rows that start a guide. */
  static getGuideParam = (row: Row) => row.num1 ?? 0;
  /** @public For texts that say "he" or "she". */
  static isMan = (row: Row) => row.num2 === 1;
}
