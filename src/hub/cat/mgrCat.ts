import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { PartId, PayRow } from '../../contracts/rows';
import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { byOrderIn } from '../../core/tools/lists';
import { MINUTE } from '../../core/tools/seconds';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { CURRENCY, PAY_GROUP } from '../../tables/items';
import { mgrGame } from '../game/mgrGame';
import { mgrAlert } from '../mgrAlert';
import { SAVED } from '../saved';

type PayId = PayRow['id'];

/** The item whose level track is the cat's. */
export const CAT = 'cat';
const EXPERIENCE = 'cat_exp';
/** For this many seconds after a collection, the cat saves nothing. */
const PAUSE = 5;

/** The coins that the lucky cat saves up, its level, and the goods that its shop offers at each level. */
export class mgrCat extends _mgrBase {
  static override onload() {
    // The start value is the current time. It must be saved at the first start.
    FileRecord.setData(SAVED.KEY_CAT_COIN_TIME, FileRecord.getData(SAVED.KEY_CAT_COIN_TIME));
  }

  private static get row() {
    return models.mUp.getUpDb(CAT);
  }
  static get catLevel() {
    return models.mUp.getLevel(CAT);
  }
  static get isMax() {
    return models.mUp.isMax(CAT);
  }
  /** The player's level that is needed for the next step; 0 if she has reached it. */
  static get limitLevel() {
    const { roleLvLimit = 0 } = this.row ?? {};
    return roleLvLimit > mgrGame.getRoleLevel() ? roleLvLimit : 0;
  }

  // Coins.

  /** The coins that the cat has saved since the last collection. */
  static get curCoinCount() {
    const elapsed = Timer.time - FileRecord.getData(SAVED.KEY_CAT_COIN_TIME);
    if (elapsed < PAUSE) return 0;
    const { coinPerMin = 0, catCoinMax = 0 } = this.row ?? {};
    return Math.min(Math.floor((coinPerMin * elapsed) / MINUTE), catCoinMax);
  }
  /** How full the cat is, from 0 to 1. */
  static getCoinPercent() {
    return this.curCoinCount / (this.row?.catCoinMax || 1);
  }
  /** Gives the player what the cat has saved. */
  static getCoin() {
    models.mItem.addItem(CURRENCY.coin, this.curCoinCount, ITEM_REASON.coinCat);
    FileRecord.setData(SAVED.KEY_CAT_COIN_TIME, Timer.time);
  }

  // Experience and levels.

  static addExp() {
    models.mItem.addItem(EXPERIENCE, 1);
  }
  /** How full the bar of experience is, from 0 to 1. */
  static getProgress() {
    return models.mItem.getItemCount(EXPERIENCE) / (this.row?.reqCnt1 || 1);
  }
  static getProgressStr() {
    return `${models.mItem.getItemCount(EXPERIENCE)}/${this.row?.reqCnt1 ?? 0}`;
  }
  /** Pays for the next level, and rises to it. */
  static lvup() {
    return models.mUp.lvupAttr(CAT);
  }

  private static goodsOf(level: number): PayId[] {
    const counts = models.mUp.getAllUp(CAT).map(({ reqCnt1 }) => reqCnt1);
    const ofLowerLevels = counts.slice(1, level).reduce((sum, count) => sum + count, 0);
    const goods = models.mPay.getAllPays(PAY_GROUP.catShop).sort(byOrderIn(db.get_pay_db_map()));
    return goods.slice(ofLowerLevels, ofLowerLevels + (counts[level] ?? 0));
  }
  /**
   * Opens the shop, perhaps for a part that the player wants. If the cat must grow before it sells the part, a dialog
   * says so first.
   */
  static openShopFor(partId?: PartId) {
    const open = () => mgrAlert.openPanelLoading('PanelShopLvup');
    const sells = (level: number) => this.goodsOf(level).some((id) => db.get_pay_db(id)?.getItemId === partId);
    let level = this.catLevel;
    while (level < models.mUp.getMaxLevel(CAT) && !sells(level)) level += 1;
    if (level === this.catLevel || !sells(level)) return open();
    const desc = `猫咪小店升到${level}级，就有这件衣饰啦！`;
    mgrAlert.alertDialog({ desc, confirmText: '去看看', confirm: open, close: () => {} });
  }
  /** The goods of this level: those that can still be bought come first. */
  static getPays(): PayId[] {
    const goods = this.goodsOf(this.catLevel);
    const isActive = (id: PayId) => models.mPay.getActive(id);
    return [...goods.filter(isActive), ...goods.filter((id) => !isActive(id))];
  }
}

registry.mgrCat = mgrCat;
declare module '../../core/registry' {
  interface Registry {
    mgrCat: typeof mgrCat;
  }
}
