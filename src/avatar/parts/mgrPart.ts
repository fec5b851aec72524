import type { ItemRow, PartId, Scored, SuitId } from '../../contracts/rows';
import type { Done, Outfit, PartMap, RoomType } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { guarded } from '../../core/guarded';
import { Logger } from '../../core/Logger';
import { mgrRes } from '../../core/load/mgrRes';
import type { ResLoader } from '../../core/load/ResLoader';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { removeFrom } from '../../core/tools/lists';
import { Mathf } from '../../core/tools/Mathf';
import { getFileName } from '../../core/tools/texts';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { fromUtf8, Texture, Texture2D, unzipFile } from '../../platform';
import { ITEM_TYPE } from '../../tables/items';
import { SAVED } from '../saved';
import { mgrSuit } from '../suits/mgrSuit';
import { byPrice, drawOffers, type Offer, replaceOffers } from './dailySale';
import { allParts, isPart } from './outfits';
import { addPartFiles } from './partFiles';
import { priceOf } from './priceOf';
import { fitsTags, type OutfitScore, scoreOf, scoreOutfit, type TagWish } from './scores';
import { WornParts } from './WornParts';

/** Where a picture can be painted: columns of cells. */
type PaintArea = readonly (readonly number[])[];

/** The player's wardrobe: what the doll wears, today's sale and trials, and how outfits score. */
export class mgrPart extends WornParts {
  static readonly photoWidth = 98;
  static readonly photoHeight = 96;
  /** How many ads make all trials free for the rest of the day. */
  static readonly free_try_part_count_limit = 4;
  /** How many ads give the tried part for good. */
  static readonly get_part_try_count = 3;

  /** What was chosen in the last level. */
  static partsLevel: PartMap = {};
  /** The result of the last `calcLevelScore`. */
  static partScoreResult: OutfitScore;
  static nextAlertPartTryTime = 0;
  /** The last photo of the doll. */
  static roleTexture: Texture | null = null;
  private static paintData: Readonly<Record<string, PaintArea>> = {};

  static override onload() {
    super.onload();
    this.loadPaintData();
    this.initSpeBuyPart();
    this.registerMsg({
      ITEM_CHANGE: ({ lastCount, itemDb }) => {
        if (lastCount === 0 && isPart(itemDb)) this.onGetNewPart(itemDb);
      },
    });
  }

  static override beginDay() {
    this.drawSale();
    FileRecord.setData(SAVED.free_try_part_adv_count, 0);
  }

  /** Returns false if the player already has the part. */
  static giveFreePart(partId: PartId): boolean {
    if (models.mItem.isOwned(partId)) return false;
    registry.mgrAlert.addAndAlert({ itemId: partId, count: 1 });
    return true;
  }
  /**
   * Most parts are only lent by the makeup room, but some belong to the player after one ad. Returns false if the
   * player can no longer get the part.
   */
  static lendPart(partId: PartId): boolean {
    if (db.get_item_db(partId)?.bAdvGet) return this.giveFreePart(partId);
    return registry.PanelRoom.canLend(partId);
  }

  private static onGetNewPart({ id }: Readonly<ItemRow>) {
    if (this.speBuyPartData.some(({ itemId }) => itemId === id)) {
      this.speBuyPartData = this.speBuyPartData.filter(({ itemId }) => itemId !== id);
    }
    _G.sendMsg('GET_NEW_PART', id);
    models.mGoal.commit('PART_COUNT');
    const suitId = mgrSuit.findSuit(id);
    if (!suitId || !mgrSuit.hasSuit(suitId)) return;
    models.mGoal.commit('NEW_SUIT');
    const event = db.get_suit_db(suitId)?.finishStatistics;
    if (event) GameStatistics.statisCommonEvent(event);
    _G.sendMsg('SUIT_UPDATE');
  }

  static override setContractParts(parts: PartMap) {
    const offers = this.speBuyPartData;
    super.setContractParts(parts);
    this.completeSale(offers);
  }

  /** Removes from the list, in place, all items that cannot be worn. */
  static removeUnchoosePart(list: PartId[]) {
    const isOther = (id: PartId) => (db.get_item_db(id)?.type ?? ITEM_TYPE.wear) !== ITEM_TYPE.wear;
    for (const id of list.filter(isOther)) removeFrom(list, id);
  }
  /**
   * Adds all files that these parts need to the loader; with `withBody` also those of body and face, and of the default
   * parts that a doll wears besides.
   */
  static addPartResList(parts: Outfit | null, loader: ResLoader, withBody = false, temporaryDiy = false) {
    if (parts) addPartFiles(withBody ? this.checkDefaultParts(parts) : parts, loader, withBody, temporaryDiy);
  }

  // Scores of outfits.

  static calcPartScore(partId: PartId, level: Scored): number {
    return scoreOf(partId, level);
  }
  static calcLevelScore(parts: Outfit, level: Scored): OutfitScore {
    this.partScoreResult = scoreOutfit(parts, level);
    return this.partScoreResult;
  }
  static isMatchTag(tag: TagWish, tag1: number, tag2: number): boolean {
    return fitsTags(tag, tag1, tag2);
  }

  // Shop and trials.

  /** Parts that can be bought and that the player lacks. */
  static getBuyParts(): PartId[] {
    return allParts().filter((id) => priceOf(id) !== null && !models.mItem.isOwned(id));
  }
  /** Today's sale; `sell` is tenths of the price. A part leaves it when the player gets one, wherever that is. */
  static get speBuyPartData(): Offer[] {
    return FileRecord.getData(SAVED.spe_buy_parts) ?? [];
  }
  static set speBuyPartData(offers: Offer[]) {
    FileRecord.setData(SAVED.spe_buy_parts, offers);
  }
  static initSpeBuyPart() {
    const kept = FileRecord.getData(SAVED.spe_buy_parts);
    if (!kept) return this.drawSale();
    this.speBuyPartData = kept.filter(({ itemId }) => !models.mItem.isOwned(itemId)).toSorted(byPrice);
  }
  private static drawSale() {
    this.speBuyPartData = drawOffers(this.getBuyParts()).toSorted(byPrice);
  }
  /**
   * When a character comes in clothes that were on sale, other parts take their place. The first character comes after
   * the sale was drawn.
   */
  private static completeSale(before: readonly Offer[]) {
    const left = this.speBuyPartData;
    const gone = before.filter((offer) => !left.includes(offer));
    if (gone.length === 0) return;
    const isNew = (partId: PartId) => left.every(({ itemId }) => itemId !== partId);
    this.speBuyPartData = [...left, ...replaceOffers(gone, this.getBuyParts().filter(isNew))].toSorted(byPrice);
  }

  static get freeTryPartAdvCount(): number {
    return FileRecord.getData(SAVED.free_try_part_adv_count);
  }
  static addFreeTryPartAdvCount() {
    FileRecord.setData(SAVED.free_try_part_adv_count, this.freeTryPartAdvCount + 1);
  }
  static get isFreeTryPart(): boolean {
    return this.freeTryPartAdvCount >= this.free_try_part_count_limit;
  }
  static get tryPartCount(): number {
    return FileRecord.getData(SAVED.try_part_count);
  }
  static addTryPartCount() {
    FileRecord.setData(SAVED.try_part_count, this.tryPartCount + 1);
  }
  static resetTryPartCount() {
    FileRecord.setData(SAVED.try_part_count, 0);
  }
  static get isGetPartTry(): boolean {
    return this.tryPartCount >= this.get_part_try_count;
  }
  static get isCanAlertPartTry(): boolean {
    return Timer.time >= this.nextAlertPartTryTime && Mathf.randomEnable(db.cop.alert_part_try_adv_ratio);
  }

  // Pictures.

  /** Keeps a new photo of the doll and frees the previous one. */
  static setRolePhoto(photo: Texture | Texture2D | null) {
    if (photo && photo === this.roleTexture) return;
    this.roleTexture?.destroy(true);
    this.roleTexture = photo instanceof Texture2D ? new Texture(photo) : photo;
    // Nothing shows the photo between the photo shoot and the post, so it must be locked in memory.
    if (this.roleTexture) this.roleTexture.lock = true;
  }

  private static loadPaintData() {
    mgrRes.loadBuffer('res/cfg/paintData.txt', (bytes) => {
      if (!bytes) return;
      unzipFile(bytes, (plain) =>
        guarded('mgrPart.loadPaintData', () => {
          this.paintData = JSON.parse(fromUtf8(plain ?? bytes));
        }),
      );
    });
  }
  /** Where a picture can be painted. It is found by its file name, whatever the folder and extension. */
  static getPaintData(url: string): PaintArea | undefined {
    const name = getFileName(url).split('.')[0];
    if (name) return this.paintData[name];
    Logger.warn("can't find paint data by url:", url);
    return undefined;
  }

  // Screens.

  /** Opens the makeup room. `covered` runs when the curtain hides the screen. */
  static openPanelRoom(type: RoomType, parts?: Outfit | null, covered?: Done | null, data?: unknown) {
    registry.mgrAlert.openGameLoading('PanelRoom', { type, parts: parts ?? this.partsWear, data }, covered);
  }
  /**
   * Shows a suit or an outfit. Its page never leads back, so the opener may close itself in `covered`. With `suitType`
   * the page turns to other suits of that group only.
   */
  static openPanelSuitDetal(suitIdOrParts: SuitId | Outfit, covered: Done, suitType?: number) {
    registry.mgrAlert.openGameLoading('PanelSuitDetail', { suitIdOrParts, suitType }, covered);
  }
}

registry.mgrPart = mgrPart;
declare module '../../core/registry' {
  interface Registry {
    mgrPart: typeof mgrPart;
  }
}
