import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { ItemId, ItemRow } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { ITEM_TYPE } from '../../tables/items';
import { SAVED } from '../saved';
import { GameStatistics } from '../statistics/GameStatistics';
import { db } from '../tables/db';
import { _mBase } from './_mBase';
import { changeFree } from './DailyCount';
import { models } from './models';

type Row = Readonly<ItemRow>;

/** A pack may contain packs, but not endlessly. */
const DEEPEST_PACK = 20;

/** The player's bag: a count for every kind of thing that the game counts. Every change sends `ITEM_CHANGE`. */
export class mItem extends _mBase {
  readonly uid = '';
  private items: Record<ItemId, number> = {};

  override onload() {
    this.items = FileRecord.getData(SAVED.items_data);
    this.registerMsg({
      ITEM_ADD: (gift) => {
        this.addItem(gift.itemId, gift.count, gift.reason);
        this.sendMsg('UI_SHOW_ITEMS', gift);
      },
    });
  }
  override start() {
    this.resetItems();
    this.openOldPacks();
  }

  private saveData() {
    FileRecord.setData(SAVED.items_data, this.items);
  }

  /** Gives every item its first count, once. An item that is new in the table gets it at the next start. */
  resetItems() {
    for (const [id, { initCount = 0 }] of Object.entries(db.get_item_db_map())) {
      if (initCount <= 0 || Object.hasOwn(this.items, id)) continue;
      this.items[id] = initCount;
      this.tryActiveUp(id);
    }
    this.saveData();
  }

  /** Older versions put some packs into the bag, where the player could not open them. */
  private openOldPacks() {
    for (const id of this.getItemByType(ITEM_TYPE.pack)) {
      const count = this.items[id]!;
      delete this.items[id];
      this.addItem(id, count);
    }
  }

  /** How many of the item the player has. Refills since the last check are added first. */
  getItemCount(id: ItemId) {
    models.mAutoIncreaseItem.refresh(id);
    return this.items[id] ?? 0;
  }
  enoughItem(id: ItemId, count: number) {
    return count <= 0 || this.getItemCount(id) >= count;
  }
  /** Whether the player has at least one of the item. */
  isOwned(id: ItemId) {
    return this.enoughItem(id, 1);
  }

  /** @public For a screen that shows everything the player has. */
  getAllItemInBag(): Readonly<Record<ItemId, number>> {
    return this.items;
  }
  /** The items of a kind that the player has. */
  getItemByType(type: number, subType?: number, gid?: number) {
    const rows = db.get_item_db_map();
    return Object.keys(this.items).filter((id) => this.items[id]! > 0 && isOfKind(rows[id], type, subType, gid));
  }
  /** All items of a kind in the table, whether the player has them or not. */
  static getAllItem(type: number, subType?: number, gid?: number): ItemId[] {
    const rows = db.get_item_db_map();
    return Object.keys(rows).filter((id) => isOfKind(rows[id], type, subType, gid));
  }

  /**
   * Gives the player items, without showing them; of a pack she gets the contents. A count of 0 or less does nothing.
   * `reason` is an `ITEM_REASON`.
   */
  addItem(id: ItemId, count: number, reason?: number | null) {
    if (count === undefined || count === null) return Logger.error('add item null count');
    if (Number.isNaN(Number(count))) return Logger.error('add item isNaN count', count);
    if (count <= 0) return;
    const owned = this.getItemCount(id);
    const row = db.get_item_db(id);
    if (!row) return;
    if (row.type === ITEM_TYPE.pack) {
      this.addWrapItemToList(id, count, reason);
      return;
    }
    if (owned === 0) this.tryActiveUp(id);
    const most = row.autoSell ? 1 : count;
    const kept = this.isSpare(id) ? 0 : most;
    if (kept < count) this.autoSellItem(id, count - kept);
    if (kept === 0) return;

    const lastCount = this.items[id] ?? 0;
    this.items[id] = lastCount + kept;
    this.saveData();
    models.mSwitch.active(row.switch);
    models.mGoal.commit('ITEM_GET', kept, id);
    if (reason && isCounted(row)) GameStatistics.statisOnAddItemAmount(Number(id), kept, reason);
    this.tellChange(row, lastCount, kept, reason);
  }

  /**
   * Whether another copy would be sold: the player has the item and may have only one, or it is a piece of a friend who
   * has come.
   */
  isSpare(id: ItemId): boolean {
    const { autoSell, sellItemId } = db.get_item_db_map()[id] ?? {};
    if (autoSell) return this.isOwned(id);
    return sellItemId !== undefined && registry.mgrCollect.isSpareChip(id);
  }
  /** Whether this is one of the things that the player may have only once, and she lacks it. Nobody lacks coins. */
  isMissing(id: ItemId): boolean {
    return !this.isOwned(id) && !!db.get_item_db_map()[id]?.autoSell;
  }
  /** What the player really gets for a present: spare copies are sold instead. */
  worthOf({ itemId, count }: ItemInfo): ItemInfo {
    const { sellItemId, sellPrice = 0 } = db.get_item_db(itemId) ?? {};
    const isSold = sellItemId && this.isSpare(itemId);
    return isSold ? { itemId: sellItemId, count: sellPrice * count } : { itemId, count };
  }
  /** Gives a present, and returns what the player got. */
  give(present: ItemInfo, reason?: number | null): ItemInfo {
    const gain = this.worthOf(present);
    this.addItem(present.itemId, present.count, reason);
    return gain;
  }
  /** Gives presents that belong together, and returns what the player got: each thing once, with its total count. */
  giveAll(presents: readonly ItemInfo[], reason?: number | null): ItemInfo[] {
    return summedUp(presents.map((present) => this.give(present, reason)));
  }

  /** Pays all or nothing. Returns true if it is paid, also for a price of 0. */
  subItem(id: ItemId, count: number, reason?: number | null) {
    if (count <= 0) return true;
    if (!id || !this.enoughItem(id, count)) return false;
    this.sendMsg('ITEM_USE', { uid: this.uid, itemId: id, count });
    const lastCount = this.items[id] ?? 0;
    this.items[id] = lastCount - count;
    this.saveData();
    models.mGoal.commit('ITEM_USE', count, id);
    const row = db.get_item_db(id);
    if (!row) return true;
    if (reason && isCounted(row)) GameStatistics.statisOnSubItemAmount(Number(id), count, reason);
    this.tellChange(row, lastCount, -count, reason);
    return true;
  }

  /** Sets a count that is reset each day. Goals and statistics are not told; only `ITEM_CHANGE` is sent. */
  setItem(id: ItemId, count: number) {
    const lastCount = this.getItemCount(id);
    if (!id || count < 0 || count === lastCount) return;
    this.items[id] = count;
    this.saveData();
    const row = db.get_item_db(id);
    if (row) this.tellChange(row, lastCount, count - lastCount);
  }

  /** Returns what the player paid for something that did not happen. It is no gain: a free ticket is free again. */
  giveBack(id: ItemId, count: number) {
    changeFree(id, count);
    this.setItem(id, this.getItemCount(id) + count);
  }

  private tellChange(itemDb: Row, lastCount: number, changeCount: number, reason?: number | null) {
    if (changeCount < 0) changeFree(itemDb.id, changeCount);
    const change = {
      uid: this.uid,
      itemId: itemDb.id,
      count: lastCount + changeCount,
      lastCount,
      changeCount,
      reason: reason ?? undefined,
      itemDb,
    };
    this.withRecord('ItemChangeEvent', change, (record) => this.sendMsg('ITEM_CHANGE', record));
  }

  /** Sells spare copies of an item. Returns false if the item has no selling price: the copies are then lost. */
  autoSellItem(id: ItemId, count: number) {
    const { sellItemId, sellPrice = 0 } = db.get_item_db(id) ?? {};
    if (!sellItemId) return false;
    this.addItem(sellItemId, sellPrice * count, ITEM_REASON.autoSold);
    return true;
  }

  /** Starts the item's level track. Returns false for an item that has none. */
  tryActiveUp(id: ItemId) {
    if (db.get_item_db(id)?.type !== ITEM_TYPE.track) return false;
    models.mUp.tryActive(id);
    return true;
  }

  /** Gives an item, or the contents of a pack, and returns what the player got. */
  addWrapItemToList(id: ItemId, count: number, reason?: number | null): ItemInfo[] {
    const gains: ItemInfo[] = [];
    this.unpackItemToList(id, count, gains);
    return gains.map((gain) => this.give(gain, reason));
  }
  unpackItemToList(id: ItemId, count: number, list: ItemInfo[]) {
    this.unpack({ itemId: id, count: count || 1 }, list, 0);
  }
  private unpack(gain: ItemInfo, list: ItemInfo[], depth: number) {
    const row = db.get_item_db(gain.itemId);
    if (row?.type !== ITEM_TYPE.pack) {
      list.push(gain);
      return;
    }
    if (depth === DEEPEST_PACK) return Logger.error('a pack leads back to itself', gain.itemId);
    for (let opened = 0; opened < gain.count; opened++) {
      for (const { itemId, count } of models.mDrop.makeDrop(row.wrapId)) {
        this.unpack({ itemId, count }, list, depth + 1);
      }
    }
  }
}

/** One entry for each item, with its whole count. */
export function summedUp(items: readonly ItemInfo[]): ItemInfo[] {
  const counts = new Map<ItemId, number>();
  for (const { itemId, count } of items) counts.set(itemId, (counts.get(itemId) ?? 0) + count);
  return Array.from(counts, ([itemId, count]) => ({ itemId, count }));
}

function isOfKind(row: Row | undefined, type: number, subType?: number, gid?: number) {
  return (
    row?.type === type && (subType === undefined || row.subType === subType) && (gid === undefined || row.gid === gid)
  );
}

/** Whether the statistics count changes of this item. They only know currencies whose id is a number. */
function isCounted(row: Row) {
  return row.type === ITEM_TYPE.currency && !Number.isNaN(Number(row.id));
}
