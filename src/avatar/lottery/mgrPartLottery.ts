import type { DropId, PartId } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { countOf, countUp } from '../../core/save/marks';
import { Mathf } from '../../core/tools/Mathf';
import { randomOne } from '../../core/tools/picks';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { CURRENCY } from '../../tables/items';
import type { LotteryPartRow } from '../../tables/parts';
import { SAVED } from '../saved';

/** How many ads a whole suit takes. */
export const ADS_FOR_SUIT = 4;
/** The cells of the lottery's board. */
const BOARD_CELLS = 8;

/** The board of nine cards is filled from this drop and with coins. */
const CARDS = { drop: '58', count: 9, coins: [200, 2000] } as const;

/** A suit of the lottery: its place in `part_lottery_drop_id` and `part_lottery_image`. */
export type SuitKey = 0 | 1;
const SUITS: readonly SuitKey[] = [0, 1];

/** Gives the parts of two suits for ads, and fills the boards of draws. */
export class mgrPartLottery extends _mgrBase {
  static override onload() {
    // The start value must be saved at the first start.
    FileRecord.setData(SAVED.suitAdProgress, FileRecord.getData(SAVED.suitAdProgress));
  }

  /** How many ads the player has watched for this suit. */
  static getSuitAdProgress(suitKey: SuitKey): number {
    return countOf(SAVED.suitAdProgress, suitKey);
  }
  static addSuitAdProgress(suitKey: SuitKey) {
    countUp(SAVED.suitAdProgress, suitKey);
  }

  /** The set that the next ad gives, if possible one of this suit that was not given yet. Each holds something new. */
  static getLotteryPartId(suitKey: LotteryPartRow['suitKey'] | ''): string | null {
    const isMissing = (partId: number) => !models.mItem.isOwned(`${partId}`);
    const sets = Object.values(db.get_lottery_part_db_map()).filter(({ partIds }) => partIds.some(isMissing));
    const given = FileRecord.getData(SAVED.rewardLotteryIds);
    const next = sets.find((row) => !given.includes(row.id) && (!suitKey || row.suitKey === suitKey));
    return (next ?? randomOne(sets))?.id ?? null;
  }
  static setLotteryPartId(id: string) {
    const given = FileRecord.getData(SAVED.rewardLotteryIds);
    if (!given.includes(id)) FileRecord.setData(SAVED.rewardLotteryIds, [...given, id]);
  }

  /** Whether one of these drops still holds something new. */
  static hasLotteryItem(dropIds: readonly DropId[]): boolean {
    return dropIds.some((dropId) => this.getLotteryItem(dropId).some(isNew));
  }

  /** Offers the suit of this part, or any if no part is given. A suit whose ads were all watched is not offered. */
  static openPanelPartLotteryProgress(partId?: PartId) {
    const { mgrAlert } = registry;
    const tellOwned = () => mgrAlert.alertDialog('已经领取了套装哦！');
    if (!partId) {
      if (this.chooseSuit() !== null) mgrAlert.openPanelLoading(this.panel);
      else tellOwned();
      return;
    }
    const set = Object.values(db.get_lottery_part_db_map()).findLast(({ partIds }) => partIds.includes(Number(partId)));
    if (!set) return;
    const suitKey = Number(set.suitKey) as SuitKey;
    if (!this.isOpen(suitKey)) return;
    if (this.hasLotteryItem([db.game_cnf.part_lottery_drop_id[suitKey]!])) {
      mgrAlert.openPanelLoading(this.panel, { suitKey });
    } else tellOwned();
  }
  /** Offers any suit to a player who has not asked for it. */
  static offerSuit() {
    if (this.chooseSuit() !== null) registry.mgrAlert.openUnasked(this.panel);
  }
  private static get panel() {
    return db.cop.b_video_mode === 1 ? 'PanelPartLotteryProgress1' : 'PanelPartLotteryProgress';
  }
  /**
   * The suit that is offered if the player has not asked for one. She first finishes the one for which she has watched
   * the most ads: otherwise four ads, one on each visit, might not give her any.
   */
  static chooseSuit(): SuitKey | null {
    const drops = db.game_cnf.part_lottery_drop_id;
    const suits = SUITS.filter((suitKey) => this.isOpen(suitKey) && this.hasLotteryItem([drops[suitKey]!]));
    const most = Math.max(...suits.map((suitKey) => this.getSuitAdProgress(suitKey)));
    return randomOne(suits.filter((suitKey) => this.getSuitAdProgress(suitKey) === most));
  }
  /** Whether the suit still takes ads. */
  static isOpen(suitKey: SuitKey): boolean {
    return this.getSuitAdProgress(suitKey) < ADS_FOR_SUIT;
  }

  /**
   * Fills a board from one of these drops that still holds something new. New things come first; things that the player
   * already has fill up the rest.
   */
  static getLotteryItems(dropIds: readonly DropId[]): [index: number, items: ItemInfo[]] | [null, null] {
    const boards = dropIds.map((dropId, index) => ({ index, items: this.getLotteryItem(dropId) }));
    const board = randomOne(boards.filter(({ items }) => items.some(isNew)));
    if (!board) return [null, null];
    const items = board.items.toReversed();
    return [board.index, [...items.filter(isNew), ...items.filter((item) => !isNew(item))].slice(0, BOARD_CELLS)];
  }
  /** The rewards on the board of nine cards, shuffled. */
  static getAllLotteryItems(): ItemInfo[] {
    const items = this.getLotteryItem(CARDS.drop);
    while (items.length < CARDS.count) {
      items.push({ itemId: CURRENCY.coin, count: Mathf.random(...CARDS.coins) });
    }
    Mathf.shuffle(items);
    return items;
  }
  /** Everything that a drop can give. */
  static getLotteryItem(dropId: DropId): ItemInfo[] {
    return models.mDrop.getAllDropItems(dropId);
  }
}

/** Whether the item is something that the player lacks and can have only once. */
export const isNew = ({ itemId }: ItemInfo) => models.mItem.isMissing(itemId);

registry.mgrPartLottery = mgrPartLottery;
declare module '../../core/registry' {
  interface Registry {
    mgrPartLottery: typeof mgrPartLottery;
  }
}
