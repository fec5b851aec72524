import { mgrPart } from '../../../avatar/parts/mgrPart';
import { isPart, partsOf } from '../../../avatar/parts/outfits';
import type { PartId } from '../../../contracts/rows';
import type { Done, ItemInfo, Outfit, PartMap } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { ResLoader } from '../../../core/load/ResLoader';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { HOUR } from '../../../core/tools/seconds';
import { PART_TYPE } from '../../../data/constants/PART_TYPE';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { BOARD } from '../../../hub/ranks/boards';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import { ContestWardrobe } from './ContestWardrobe';
import { boardStart, lottery_each_count, prizePlace } from './prizes';
import { SAVED } from './saved';

const FIRST_POPULARITY = 15;
/** Each start of the game adds this many points for every hour since the contest started, plus a random number. */
const POINTS_PER_HOUR = 5;
const LUCK = { least: 10, most: 30 };

const { dress, hair, headdress, lenses } = PART_TYPE;
const FIRST_CLOTHES = [hair, hair, hair, dress, dress, dress, headdress, lenses];

/** Somebody whom the mirror shows. */
export interface Contestant {
  readonly parts: readonly PartId[];
  readonly name: string;
  readonly renqi: 0;
}

/** The like contest: the player's likes, what they win, the look that she has entered, and the other contestants. */
export class mgrSzz extends _mgrBase {
  private static wardrobe = new ContestWardrobe([]);
  private static hasFirstClothes = false;
  /** The likes since the game was started. */
  static likedCount = 0;

  static override onload() {
    const stored = FileRecord.getData(SAVED.KEY_WGL_DATA);
    if (stored) {
      stored.renqi += this.popularityGained(stored.lastTime);
      this.saveData();
    } else this.enterContest();
    this.wardrobe = new ContestWardrobe(Object.values(db.get_item_db_map()).filter(isPart));
  }
  private static enterContest() {
    FileRecord.setData(SAVED.KEY_WGL_DATA, {
      like: db.game_cnf.like_lottery_count - 1,
      renqi: FIRST_POPULARITY,
      awardIndex: 0,
      lastTime: Timer.time,
      parts: null,
    });
  }
  private static popularityGained(since: number) {
    const hours = (Timer.time - since) / HOUR;
    return Math.floor(POINTS_PER_HOUR * hours + Mathf.random(LUCK.least, LUCK.most));
  }
  static override start() {
    mgrRank.commit(this.data.renqi, BOARD.likes);
  }
  /** It exists since the first start. */
  private static get data() {
    return FileRecord.getData(SAVED.KEY_WGL_DATA)!;
  }
  static saveData() {
    FileRecord.setData(SAVED.KEY_WGL_DATA, this.data);
  }

  // The player's own look.

  static getMyParts(): PartMap | null {
    return this.data.parts;
  }
  static setMyParts(parts: PartMap) {
    this.data.parts = { ...parts };
    this.saveData();
    _G.sendMsg('SZZ_PARTS_CHANGE');
  }

  // The other contestants.

  /** Invents the next contestant, who looks different from the one before. */
  static getNextSzz(previous?: readonly PartId[]): Contestant {
    return { parts: this.getOtherParts(previous), renqi: 0, name: mgrRank.getRandomName() };
  }
  static getOtherParts(previous?: readonly PartId[]): readonly PartId[] {
    return mgrPart.checkDefaultParts(this.wardrobe.drawLook(previous));
  }
  /** Lets the contestants wear these parts from now on. */
  static setLoadedParts(parts: Outfit) {
    for (const partId of partsOf(parts)) this.wardrobe.add(partId);
  }
  /** Loads some first clothes. Without them the first contestants would all look like the player's doll. */
  static loadFirstClothes(done: Done) {
    const types = this.hasFirstClothes ? [] : FIRST_CLOTHES;
    this.hasFirstClothes = true;
    const parts = types.flatMap((type) => this.wardrobe.drawMissingOf(type) ?? []);
    this.loadClothes(parts, done);
  }
  /** Loads one more piece of clothing for the contestants. */
  static randomLoad(done?: Done) {
    const partId = this.wardrobe.drawMissing();
    if (partId) this.loadClothes([partId], done);
    else done?.();
  }
  private static loadClothes(parts: readonly PartId[], done?: Done) {
    const loader = new ResLoader('mgrSzz');
    mgrPart.addPartResList(parts, loader);
    loader.setLoadingCallback((success) => {
      if (success) this.setLoadedParts(parts);
      done?.();
    });
    loader.loadAll();
  }

  // Likes and prizes.

  static get likeCount() {
    return this.data.like;
  }
  /**
   * The index of the next prize: the first garment that the player lacks, even if the mirror has passed it before.
   * Prizes that she already owns are skipped.
   */
  static get awardIndex() {
    const { awardIndex } = this.data;
    const [missing] = models.mDrop.getMissingItems(db.game_cnf.szz_lottery_drop_id);
    if (missing) return this.prizes.findIndex(({ itemId }) => itemId === missing.itemId);
    const ahead = this.prizes.slice(awardIndex).findIndex(({ itemId }) => !models.mItem.isSpare(itemId));
    return awardIndex + Math.max(0, ahead);
  }
  static addLike() {
    this.data.like = Math.min(db.game_cnf.like_lottery_count, this.data.like + 1);
    this.likedCount += 1;
    this.saveData();
    models.mGoal.commit('ADD_LIKE');
  }
  static canLottery(isForced = false) {
    return isForced || this.data.like >= db.game_cnf.like_lottery_count;
  }

  private static get prizes(): ItemInfo[] {
    const drop = models.mDrop.getAllDropItems(db.game_cnf.szz_lottery_drop_id);
    return drop.map(({ itemId, count }) => ({ itemId, count }));
  }
  /** The prizes of the current board. */
  static getAwardItems(): ItemInfo[] {
    const { prizes } = this;
    const start = boardStart(this.awardIndex, prizes.length);
    return prizes.slice(start, start + lottery_each_count);
  }
  /** Draws a prize, which the caller must give to the player. Returns nothing if there are too few likes. */
  static makeLottery(isForced = false): ItemInfo | undefined {
    const { prizes, awardIndex } = this;
    const prize = prizes[prizePlace(awardIndex, prizes.length)];
    if (!prize || !this.canLottery(isForced)) return undefined;
    this.data.awardIndex = awardIndex + 1;
    this.data.like = 0;
    this.saveData();
    models.mGoal.commit('LOTTERY');
    return prize;
  }
}

registry.mgrSzz = mgrSzz;
declare module '../../../core/registry' {
  interface Registry {
    mgrSzz: typeof mgrSzz;
  }
}
