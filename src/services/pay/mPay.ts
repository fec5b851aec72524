import type { PayRow } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { sort_db_by_order } from '../../core/tools/lists';
import { _mBase } from '../../data/models/_mBase';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { mgrSdk } from '../channel/mgrSdk';

type PayId = PayRow['id'];
type Row = Readonly<PayRow>;
type Bought = (success: boolean, items?: ItemInfo[]) => void;

const MONEY = '1003';
/** Of goods that were paid in an earlier run. */
const DELIVERY_REASON = 9;

/** Sells the goods of the shops: for things of the bag, for money through the channel, or for nothing. */
export class mPay extends _mBase {
  override onload() {
    this.registerMsg({
      SDK_PRE_PAY: (payId) => {
        const row = db.get_pay_db(payId);
        if (row) this.giveGoods(row, DELIVERY_REASON);
      },
    });
  }

  /** Whether it can be bought now. */
  getActive(payId: PayId) {
    const row = db.get_pay_db(payId);
    return !!row && models.mSwitch.check(row.switchId);
  }
  /** All goods of a group; those that can be bought now, in order. */
  getAllPays(group: number): PayId[] {
    return rowsOf(group).map(({ id }) => id);
  }
  /** What a shop offers now, in order. Goods for money only where the channel sells them. */
  getPays(group: number): PayId[] {
    const offered = rowsOf(group).filter(
      ({ switchId, payCode }) => models.mSwitch.check(switchId) && (!payCode || isSold(payCode)),
    );
    return offered.sort(sort_db_by_order).map(({ id }) => id);
  }

  /** Money takes its time; all else is done at once. Whether the goods may be bought is for the shop to ask. */
  buyGoods(payId: PayId, done: Bought = () => {}, reason?: number, free = false) {
    const row = db.get_pay_db(payId);
    if (!row) return done(false);
    if (!free && !this.payFirstCost(row, reason)) {
      if (row.costItemId === MONEY) return this.payWithMoney(row, done);
      if (!models.mItem.subItem(row.costItemId, row.costCount, reason)) return done(false);
    }
    done(true, this.giveGoods(row, reason));
  }
  private payFirstCost({ firstCostItemId, firstCostCount = 0 }: Row, reason?: number) {
    return !!firstCostItemId && models.mItem.subItem(firstCostItemId, firstCostCount, reason);
  }
  private payWithMoney(row: Row, done: Bought) {
    mgrSdk.openPay(row.payCode ?? '', row.id, (success, text) => {
      if (success) return done(true, this.giveGoods(row));
      if (text) this.sendMsg('UI_SHOW_TIP', text);
      done(false);
    });
  }

  private giveGoods({ id, switchId, getItemId, getCount, statistics }: Row, reason?: number) {
    models.mSwitch.active(switchId);
    if (!getItemId) return undefined;
    if (statistics) GameStatistics.statisOnItemBought(statistics, 1);
    const items = models.mItem.addWrapItemToList(getItemId, getCount, reason);
    models.mGoal.commit('PAY_SUC', 1, id);
    this.sendMsg('PAY_SUC', id);
    return items;
  }
}

registry.mPay = mPay;
declare module '../../core/registry' {
  interface Registry {
    mPay: typeof mPay;
  }
}

const rowsOf = (group: number) => Object.values(db.get_pay_db_map()).filter(({ gid }) => Number(gid) === Number(group));
const isSold = (payCode: string) => db.cop.isPayEnabled && payCode in mgrSdk.payInfo;
