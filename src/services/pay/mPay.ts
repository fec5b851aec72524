import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { PayRow } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { sort_db_by_order } from '../../core/tools/lists';
import { _mBase } from '../../data/models/_mBase';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { CURRENCY, PAY_GROUP } from '../../tables/items';
import { mgrSdk } from '../channel/mgrSdk';
import { Payments } from '../channel/Payments';
import { freeCoins, paidCoins } from './packs';

type PayId = PayRow['id'];
type Row = Readonly<PayRow>;
type Bought = (success: boolean, items?: ItemInfo[]) => void;

/** Sells the goods of the shops: for things in the bag, for money through the channel, or for free. */
export class mPay extends _mBase {
  override onload() {
    this.registerMsg({
      SDK_PRE_PAY: (payId) => {
        const row = db.get_pay_db(payId);
        if (row) this.givePaidGoods(row, ITEM_REASON.purchaseDelivered);
      },
    });
  }

  /** Whether the goods can be bought now. */
  getActive(payId: PayId) {
    const row = db.get_pay_db(payId);
    return !!row && models.mSwitch.check(row.switchId);
  }
  /**
   * Whether the bag contains the first of the goods' prices. Money always counts as enough.
   * @public For goods that are paid for with items.
   */
  isCostEnough(payId: PayId) {
    const row = db.get_pay_db(payId);
    if (!row) return false;
    if (row.costItemId === CURRENCY.money) return true;
    if (row.firstCostItemId) return models.mItem.enoughItem(row.firstCostItemId, row.firstCostCount ?? 0);
    return models.mItem.enoughItem(row.costItemId, row.costCount);
  }
  /** How much the goods contain. Packs of coins grow with the player's income. */
  countIn({ gid, getItemId, costItemId, getCount }: Row) {
    if (gid !== PAY_GROUP.currencyPacks || getItemId !== CURRENCY.coin) return getCount;
    return costItemId === CURRENCY.ad ? freeCoins() : paidCoins();
  }
  /** All goods of a group, whether or not they can be bought now. */
  getAllPays(group: number): PayId[] {
    return rowsOf(group).map(({ id }) => id);
  }
  /** What a shop offers now, in order. Goods for money are included only if the channel sells them. */
  getPays(group: number): PayId[] {
    const offered = rowsOf(group).filter(
      ({ switchId, payCode }) => models.mSwitch.check(switchId) && (!payCode || isSold(payCode)),
    );
    return offered.sort(sort_db_by_order).map(({ id }) => id);
  }

  /** `done` runs at once, except for goods that cost money. The shop must have checked `getActive` first. */
  buyGoods(payId: PayId, done: Bought = () => {}, reason?: number, free = false) {
    const row = db.get_pay_db(payId);
    if (!row) return done(false);
    if (!free && !this.payFirstCost(row, reason)) {
      if (row.costItemId === CURRENCY.money) return this.payWithMoney(row, done);
      if (!models.mItem.subItem(row.costItemId, row.costCount, reason)) return done(false);
    }
    done(true, this.giveGoods(row, reason));
  }
  private payFirstCost({ firstCostItemId, firstCostCount = 0 }: Row, reason?: number) {
    return !!firstCostItemId && models.mItem.subItem(firstCostItemId, firstCostCount, reason);
  }
  private payWithMoney(row: Row, done: Bought) {
    if (Payments.isOpening) return registry.mgrAlert.alertText('正在打开支付，请稍候~');
    mgrSdk.openPay(row.payCode ?? '', row.id, (success, text) => {
      if (success) return done(true, this.givePaidGoods(row));
      if (text) registry.mgrAlert.alertText(text);
      done(false);
    });
  }

  /** The channel now counts them as given, so they are saved at once. */
  private givePaidGoods(row: Row, reason?: number) {
    const items = this.giveGoods(row, reason);
    FileRecord.flush();
    return items;
  }

  private giveGoods(row: Row, reason?: number) {
    const { id, switchId, getItemId, statistics } = row;
    models.mSwitch.active(switchId);
    if (!getItemId) return undefined;
    if (statistics) GameStatistics.statisOnItemBought(statistics, 1);
    const items = models.mItem.addWrapItemToList(getItemId, this.countIn(row), reason);
    models.mGoal.commit('PAY_SUC', 1, id);
    this.sendMsg('PAY_SUC', id);
    return items;
  }
}

const rowsOf = (group: number) => Object.values(db.get_pay_db_map()).filter(({ gid }) => gid === group);
const isSold = (payCode: string) => db.cop.isPayEnabled && payCode in mgrSdk.payInfo;

registry.mPay = mPay;
declare module '../../core/registry' {
  interface Registry {
    mPay: typeof mPay;
  }
}
