import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { ItemId } from '../../contracts/rows';
import { FileRecord } from '../../core/save/FileRecord';
import type { Saved } from '../../core/save/keys';
import { Timer } from '../../core/Timer';
import { SAVED } from '../saved';
import { db } from '../tables/db';
import { _mBase } from './_mBase';
import { models } from './models';

/**
 * Items that refill with time, even while the game is closed. Nothing runs in the background: what is due is added when
 * the count is read.
 */
export class mAutoIncreaseItem extends _mBase {
  private states: Saved<typeof SAVED.aotu_increase_data> = {};
  /** A refill reads counts itself, which must not start another refill. */
  private isRefreshing = false;

  override onload() {
    this.states = FileRecord.getData(SAVED.aotu_increase_data);
    for (const id of Object.keys(db.get_auto_increase_db_map())) this.states[id] ??= { time: Timer.time, added: 0 };
    this.saveData();
  }
  private saveData() {
    FileRecord.setData(SAVED.aotu_increase_data, this.states);
  }

  refresh(id: ItemId) {
    if (this.isRefreshing || !this.states[id]) return;
    this.isRefreshing = true;
    try {
      this.refill(id, this.states[id]);
    } finally {
      this.isRefreshing = false;
    }
  }

  private refill(id: ItemId, state: { time: number; added: number }) {
    const now = Timer.time;
    const row = db.get_auto_increase_db(id);
    if (!row || state.time >= now) return;
    const count = models.mItem.getItemCount(id);
    const most = this.getMaxCount(id);
    if (count >= most) {
      // A full item saves nothing up: the time for its next refill starts when one is used.
      state.time = now;
      return;
    }
    const steps = Math.floor((now - state.time) / row.increaseDelta);
    if (steps < 1) return;
    const refilled = count + steps * (row.increaseCount + state.added);
    state.time = refilled > most ? now : state.time + steps * row.increaseDelta;
    this.saveData();
    models.mItem.addItem(id, Math.min(refilled, most) - count, ITEM_REASON.refill);
  }

  /** The count up to which the item refills; an item without a limit refills forever. */
  getMaxCount(id: ItemId) {
    const limit = db.get_auto_increase_db(id)?.maxCheckItemId;
    return limit ? models.mItem.getItemCount(limit) : Number.MAX_VALUE;
  }

  /** The time of the next refill on the game's clock, or 0 for an item that does not refill. */
  getNextTime(id: ItemId) {
    const state = this.states[id];
    const row = state && db.get_auto_increase_db(id);
    return row ? state.time + row.increaseDelta : 0;
  }
}
