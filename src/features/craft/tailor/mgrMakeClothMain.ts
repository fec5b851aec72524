import type { ContractIdx, PartId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { randomOne } from '../../../core/tools/picks';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GARMENT_DROPS } from '../../../data/constants/garmentDrops';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { CURRENCY } from '../../../tables/items';
import type { MakeClothesStyleRow } from '../../../tables/make-clothes';
import { mgrDIY } from '../garments/mgrDIY';
import type { GarmentReward } from './result/pay';
import { SAVED } from './saved';

/** Statistics: this stage lasts as long as the shop is open. */
export const SHOP_STAGE = 20218;
/** The first customers of each day are two of these. */
const EARLY_BIRDS: readonly ContractIdx[] = [ROLEIDX_NAME_MAP.YKF, ROLEIDX_NAME_MAP.LJW];
const EARLY_BIRDS_A_DAY = 2;
const FIRST_LEVEL = 1;
/** The customer who comes if nobody has been here yet. */
const FALLBACK_ROLE = ROLEIDX_NAME_MAP.TGZ;

/** What one customer gives besides coins: something from this drop. */
const GIFT = { role: ROLEIDX_NAME_MAP.LJW, drop: GARMENT_DROPS.nails, coins: 6000, minReward: 900 };

/**
 * The tailor's shop: who owns it, who comes next, what she wants and what she pays. All lists of customers hold
 * contract indexes, and are lost when the page closes.
 */
export class mgrMakeClothMain extends _mgrBase {
  /** The owner of the shop. */
  static curRoleId: ContractIdx = 0;
  /** Everybody who was drawn since the start of the game, in order and with repeats. */
  private static allEndCustomerIds: ContractIdx[] = [];
  private static lastRandomedCustomerId: ContractIdx | null = null;
  private static clickRoleId: ContractIdx = -1;
  private static advSusIndexs: ContractIdx[] = [];
  /** The part of a suit that the current customer has promised. */
  static rewardPartId: PartId | null = null;

  static override beginDay() {
    FileRecord.setData(SAVED.make_cloth_new_daily_count, EARLY_BIRDS_A_DAY);
  }

  // The owner of the shop and her customers.

  /** Chooses the owner when the shop opens: the character under contract, if she can own one. */
  static getRoleId() {
    const { contractIndex } = mgrGame;
    const isOwner = contractIndex !== null && this.isInMakeDb(contractIndex);
    const owners = Object.values(db.get_make_clothes_customer_db_map());
    this.curRoleId = isOwner ? contractIndex : (randomOne(owners)?.id ?? 0);
  }
  /** Draws the next customer, who can be the same as the last one. */
  static randomRoleId(): ContractIdx | null {
    const idx = randomOne(customersOf(this.curRoleId));
    return idx === null ? null : this.letIn(idx);
  }
  /**
   * Draws a customer from the first or the second list, but never the last one again.
   * @public For a shop whose customers don't follow the levels.
   */
  static randomCustomer(isSecondList: boolean): ContractIdx | null {
    const { customerType = [] } = db.get_make_clothes_customer_db(this.curRoleId) ?? {};
    const type = isSecondList ? 2 : 1;
    const fits = (idx: ContractIdx, place: number) =>
      idx !== this.lastRandomedCustomerId && customerType[place] === type;
    const idx = randomOne(customersOf(this.curRoleId).filter(fits));
    return idx === null ? null : this.letIn(idx);
  }
  /**
   * Draws one of today's first customers. The player's own character is left out, because she cannot be a customer.
   */
  static randomEarlyBird(): ContractIdx {
    return this.letIn(randomOne(EARLY_BIRDS.filter((idx) => idx !== mgrGame.contractIndex))!);
  }
  private static letIn(idx: ContractIdx) {
    this.allEndCustomerIds.push(idx);
    this.setlastRandomedCustomerId(idx, false);
    return idx;
  }
  /**
   * A customer who has been here since the start of the game. @public For a shop whose customers don't follow the
   * levels.
   */
  static getNomalRoleId(): ContractIdx {
    return randomOne(this.allEndCustomerIds) ?? FALLBACK_ROLE;
  }
  /** Notes who is in the shop. With `notify`, the shop is told that she was invited, and lets her in. */
  static setlastRandomedCustomerId(idx: ContractIdx, notify = true) {
    this.lastRandomedCustomerId = idx;
    if (notify) _G.sendMsg('SET_LAST_ROLEID');
  }
  /** @public For a shop whose customers don't follow the levels. */
  static getlastRandomedCustomerId() {
    return this.lastRandomedCustomerId;
  }
  /** The customer whom the player has chosen in the book. */
  static setClickRoleId(idx: ContractIdx) {
    this.clickRoleId = idx;
  }
  static getClickRoleId() {
    return this.clickRoleId;
  }
  static isInMaKe(idx: ContractIdx) {
    return idx === this.lastRandomedCustomerId;
  }
  static isShowInMakeAd(idx: ContractIdx) {
    return idx !== mgrGame.contractIndex && !this.isInMaKe(idx);
  }
  static isInMakeDb(idx: ContractIdx) {
    return idx in db.get_make_clothes_customer_db_map();
  }
  /** Always false: there are no such customers now. */
  static isVip(_idx: ContractIdx) {
    return false;
  }
  /** The owner's customers, with the player's own character at the end, and everybody who has been here. */
  static getAllCustomerIds(): [customers: readonly ContractIdx[], served: readonly ContractIdx[]] {
    const { contractIndex } = mgrGame;
    const customers = customersOf(this.curRoleId);
    const isMissing = contractIndex !== null && this.isInMakeDb(contractIndex) && !customers.includes(contractIndex);
    return [isMissing ? [...customers, contractIndex] : customers, this.allEndCustomerIds];
  }
  /** How many of today's first customers have not come yet; -1 once all have been here. */
  static get newDailyCount(): number {
    return FileRecord.getData(SAVED.make_cloth_new_daily_count) ?? EARLY_BIRDS_A_DAY;
  }
  static useNewDailyCount() {
    FileRecord.setData(SAVED.make_cloth_new_daily_count, this.newDailyCount - 1);
  }

  // What a customer wants, and what she pays.

  /**
   * Draws a style that the player can make, so each thing that she unlocks brings new wishes. The first customers of a
   * day all want a certain garment.
   */
  static randomStyleData(): Readonly<MakeClothesStyleRow> | null {
    const all = Object.values(db.get_make_clothes_style_db_map());
    const styles = this.newDailyCount >= 0 ? all.filter(({ modelId }) => modelId) : all;
    const style = randomOne(styles.filter((row) => mgrDIY.canMake(row))) ?? randomOne(styles);
    if (style) Logger.log('当前样式id：', style.id);
    else Logger.error('make_clothes_style_db table error');
    return style;
  }
  static getCurLevelId(): number {
    return FileRecord.getData(SAVED.mgrMakeClothMain)?.curLevelId ?? levelIds(true)[0] ?? FIRST_LEVEL;
  }
  private static setCurLevelId(curLevelId: number) {
    FileRecord.setData(SAVED.mgrMakeClothMain, { curLevelId });
  }
  /** What the next customer pays. Each call moves on by one level; after the last one it starts again. */
  static getCurLevelReward(): GarmentReward {
    const levels = db.get_make_clothes_level_db_map();
    const { id, itemsId, amounts, minReward } = levels[this.getCurLevelId()] ?? levels[FIRST_LEVEL]!;
    this.setCurLevelId(id + 1);
    return { minReward, items: [...itemsId], amounts: [...amounts] };
  }
  /**
   * Goes through the ordered levels first, then to random ones.
   * @public For screens that end an order.
   */
  static addCurLevel() {
    const ordered = levelIds(true);
    const place = ordered.indexOf(this.getCurLevelId());
    const next = place < 0 ? undefined : ordered[place + 1];
    if (next === undefined) this.randomLevel();
    else this.setCurLevelId(next);
  }
  static randomLevel() {
    this.setCurLevelId(randomOne(levelIds(false)) ?? this.getCurLevelId());
  }
  /** One character pays with a gift. @public For screens that show a customer's gift in advance. */
  static getRoleReward(idx: ContractIdx): GarmentReward | undefined {
    if (idx !== GIFT.role) return undefined;
    const [gift] = models.mDrop.makeDrop(GIFT.drop);
    if (!gift) return undefined;
    return { minReward: GIFT.minReward, items: [CURRENCY.coin, gift.itemId], amounts: [GIFT.coins, gift.count] };
  }
  /** @public For orders that continue after a restart. */
  static getCurGameResMakeClothId() {
    return 0;
  }

  // The characters who have tried on garments for an ad during this visit to the wardrobe.

  /** @public For lists of the characters who came for an ad. */
  static getAdvSus(): readonly ContractIdx[] {
    return this.advSusIndexs;
  }
  static setAdvSus(indexes: readonly ContractIdx[]) {
    this.advSusIndexs = [...indexes];
  }
  static pushAdvSus(idx?: ContractIdx | null) {
    if (idx !== undefined && idx !== null) this.advSusIndexs.push(idx);
  }
  static bAdvSusEnd(idx: ContractIdx) {
    return this.advSusIndexs.includes(idx);
  }

  // Counters.

  /** @public For what only happens at the first visits. */
  static getInMakeClothCount() {
    return FileRecord.getData(SAVED.inMakeClothCount);
  }
  /** @public For what only happens at the first visits. */
  static setInMakeClothCount(count: number) {
    FileRecord.setData(SAVED.inMakeClothCount, count);
  }
  /** How many of the bird's free first chips were given. */
  static getOpenPetGetChipCount() {
    return FileRecord.getData(SAVED.open_pet_get_chip_count);
  }
  static addOpenPetGetChipCount() {
    FileRecord.setData(SAVED.open_pet_get_chip_count, this.getOpenPetGetChipCount() + 1);
  }
}

/** The levels that follow each other, or those that are drawn. */
const levelIds = (isOrdered: boolean) =>
  Object.values(db.get_make_clothes_level_db_map())
    .filter(({ rounter }) => (rounter === 1) === isOrdered)
    .map(({ id }) => id);
const customersOf = (owner: ContractIdx) => db.get_make_clothes_customer_db(owner)?.supportRoleIds ?? [];

registry.mgrMakeClothMain = mgrMakeClothMain;
declare module '../../../core/registry' {
  interface Registry {
    mgrMakeClothMain: typeof mgrMakeClothMain;
  }
}
