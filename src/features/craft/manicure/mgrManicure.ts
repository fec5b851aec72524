import type { ManicurePartId } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import type { Saved } from '../../../core/save/keys';
import { isMarked, mark } from '../../../core/save/marks';
import { randomOne } from '../../../core/tools/picks';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Image } from '../../../platform';
import { CURRENCY } from '../../../tables/items';
import { loadManicureLayout } from './layouts';
import { SAVED } from './saved';

type StageIds = NonNullable<Saved<typeof SAVED.KEY_MANICURE_SHOP_STAGE_IDS>>;
export const PLACES = [0, 1, 2] as const;
export type Place = (typeof PLACES)[number];
/** How many customers come each day without an ad. */
const FREE_STAGE_COUNT = 10;
const PICTURE = 1;

/** The nail shop: who is waiting there, which parts the player owns, and what she has earned with them. */
export class mgrManicure extends _mgrBase {
  /** The customer whose nails the player is doing. Nobody else can take her place. */
  static servedStageId: number | null = null;
  /** How many customers still come today without an ad. */
  private static freeStageCount = FREE_STAGE_COUNT;

  static override onload() {
    loadManicureLayout(() => {});
    if (FileRecord.getData(SAVED.KEY_MANICURE_SHOP_STAGE_IDS)) this.dropUnknownStages();
    else this.refillPlaces();
    this.takeDefaultParts();
  }
  static override beginDay() {
    this.refillPlaces();
  }
  /** Removes customers who are no longer in the tables. */
  private static dropUnknownStages() {
    const known = db.get_manicure_shop_stage_db_map();
    const stageIds = this.getShopStageIds();
    for (const place of PLACES) if (!known[stageIds[place] ?? '']) this.seat(place, null);
  }
  /** Fills the places on a new day, and on the first one. */
  private static refillPlaces() {
    this.freeStageCount = FREE_STAGE_COUNT - this.fillPlaces(PLACES.length);
  }
  private static takeDefaultParts() {
    for (const { id, bDefaultOwend } of Object.values(db.get_manicure_part_db_map())) {
      if (bDefaultOwend) mark(SAVED.KEY_MANICURE_PARTS, id);
    }
  }

  // Pictures on the hand.

  static createResNode(kind: number, resource: string): Image {
    const node = new Image();
    if (kind !== PICTURE) return node;
    node.skin = resource;
    node.anchorX = 0.5;
    node.anchorY = 0.5;
    return node;
  }
  static removeResNode(node: Image) {
    node.destroy();
  }

  // Customers.

  static getShopStageIds(): Readonly<StageIds> {
    return FileRecord.getData(SAVED.KEY_MANICURE_SHOP_STAGE_IDS) ?? { 0: null, 1: null, 2: null };
  }
  /** Gives a place to a customer, or to nobody. */
  private static seat(place: Place, stageId: number | null) {
    FileRecord.setData(SAVED.KEY_MANICURE_SHOP_STAGE_IDS, { ...this.getShopStageIds(), [place]: stageId });
    _G.sendMsg('MANICURE_SHOP_STAGE_CHANGE');
  }
  /** The places where this customer sits, or where nobody does. */
  private static placesOf(stageId: number | null): Place[] {
    const stageIds = this.getShopStageIds();
    return PLACES.filter((place) => stageIds[place] === stageId);
  }
  /** A customer who is not in the shop; null if all of them are. */
  private static drawStage(): number | null {
    const here: readonly (number | null)[] = Object.values(this.getShopStageIds());
    const stages = Object.values(db.get_manicure_shop_stage_db_map());
    return randomOne(stages.map(({ stageId }) => stageId).filter((id) => !here.includes(id)));
  }
  /** Fills this many empty places, and returns how many were filled. */
  private static fillPlaces(count: number): number {
    const empty = this.placesOf(null).slice(0, count);
    for (const place of empty) this.seat(place, this.drawStage());
    return empty.length;
  }
  /** Brings customers to this many empty places. Returns false if there is none. */
  static addShopStage(count: number): boolean {
    return this.fillPlaces(count) > 0;
  }
  /**
   * Brings this customer. If the shop is full, she replaces somebody who is waiting. Returns false if she is already
   * here.
   */
  static addShopStageById(stageId: number): boolean {
    if (this.placesOf(stageId).length > 0) return false;
    const stageIds = this.getShopStageIds();
    const waiting = PLACES.filter((place) => stageIds[place] !== this.servedStageId);
    this.seat(this.placesOf(null)[0] ?? randomOne(waiting)!, stageId);
    return true;
  }

  /**
   * A customer leaves and pays: first what her drop gives, then coins for parts that nobody has worn before. Both can
   * be null. The list is empty if she was not here.
   */
  static finishShopStage(stageId: number, newPartCount = 0): (ItemInfo | null)[] {
    const left = this.placesOf(stageId);
    if (left.length === 0) return [];
    for (const place of left) this.seat(place, null);
    const row = db.get_manicure_shop_stage_db(stageId);
    const dropped = models.mDrop.makeDrop(row?.dropId).map((gift) => models.mItem.give(gift));
    const coins = newPartCount * (row?.newPartCoinCount ?? 0);
    const forNewParts = coins > 0 ? models.mItem.give({ itemId: CURRENCY.coin, count: coins }) : null;
    if (this.freeStageCount > 0) {
      this.addShopStage(1);
      this.freeStageCount -= 1;
    }
    return [...(dropped.length > 0 ? dropped : [null]), forNewParts];
  }

  // Parts.

  static isPartOwend(partId: ManicurePartId): boolean {
    return isMarked(SAVED.KEY_MANICURE_PARTS, partId);
  }
  static getPart(partId: ManicurePartId) {
    if (!mark(SAVED.KEY_MANICURE_PARTS, partId)) return;
    _G.sendMsg('MANICURE_PART_COUNT_CHANGE');
    mgrAlert.openPanelLoading('PanelManicureItemGet', { partId });
  }
  /** Whether a customer has worn the part. If not, an owned part is new. */
  static isPartUsed(partId: ManicurePartId): boolean {
    return isMarked(SAVED.KEY_MANICURE_USED_PARTS, partId);
  }
  static setPartUsed(partId: ManicurePartId) {
    mark(SAVED.KEY_MANICURE_USED_PARTS, partId);
  }

  // Suits.

  static getShopSuitProgress(suitId: string) {
    const parts = db.get_manicure_shop_suit_db(suitId)?.lotteryPartIds ?? [];
    return { curValue: parts.filter((id) => this.isPartOwend(id)).length, maxValue: parts.length };
  }
  static isShopSuitAwarded(suitId: string): boolean {
    return isMarked(SAVED.KEY_MANICURE_SUIT_DATA, suitId);
  }
  /** Gives the reward for a suit, once. The caller must have checked that it is complete. */
  static getShopSuitAward(suitId: string): ItemInfo | undefined {
    const row = db.get_manicure_shop_suit_db(suitId);
    if (!row || !mark(SAVED.KEY_MANICURE_SUIT_DATA, suitId)) return undefined;
    const award = { itemId: CURRENCY.diamond, count: row.diamondCount };
    mgrAlert.addAndAlert(award);
    return award;
  }
}

registry.mgrManicure = mgrManicure;
declare module '../../../core/registry' {
  interface Registry {
    mgrManicure: typeof mgrManicure;
  }
}
