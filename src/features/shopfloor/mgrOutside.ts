import { mgrPart } from '../../avatar/parts/mgrPart';
import { partsOfSuit } from '../../avatar/parts/outfits';
import { mgrSuit } from '../../avatar/suits/mgrSuit';
import type { PartId, StatisticsId, SuitId } from '../../contracts/rows';
import type { Done, ItemInfo } from '../../contracts/shared';
import { _mgrBase } from '../../core/_mgrBase';
import type { KeptFiles } from '../../core/load/KeptFiles';
import { ResLoader } from '../../core/load/ResLoader';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../data/constants/resourceIds';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { noteChipOffer } from '../../hub/chips/dueOffers';
import { mgrAccompany } from '../../hub/game/mgrAccompany';
import { mgrGame } from '../../hub/game/mgrGame';
import { mgrAlert } from '../../hub/mgrAlert';
import { isModelLoaded } from '../../render/models/isModelLoaded';
import { mgrVideoRecorder } from '../../services/share/mgrVideoRecorder';
import type { AccompanyLevel, LajiLevelRow, LajiRow, LingganRow } from '../../tables/accompany';
import { CURRENCY } from '../../tables/items';
import { flyCoins, payCoins } from './payCoins';

/** The statistics of a companion game: its stage, and the event that it was finished. */
export interface PlayStatistics {
  readonly stage: StatisticsId;
  readonly finished: StatisticsId;
}
const BUTTERFLIES: PlayStatistics = { stage: 7511, finished: 3054 };
const WASTE: PlayStatistics = { stage: 7512, finished: 3043 };

const BUTTERFLY_FILES = {
  models: [MODEL_DB_ID.mofabang, MODEL_DB_ID.mofabang_anim, MODEL_DB_ID.hudie],
  clips: [
    MODEL_ANIM.MFB_IDLE,
    ANIMATION_DB_ID.mozhang_anim_mz_atk01,
    ANIMATION_DB_ID.mozhang_anim_mz_atk02,
    MODEL_ANIM.ZHUAN_SHEN,
    MODEL_ANIM.HUDIE_IDLE,
  ],
  effects: ['109', '110', '111', '112'],
} as const;
const WASTE_FILES = {
  clips: [
    MODEL_ANIM.LAJI_1,
    MODEL_ANIM.LAJI_2,
    MODEL_ANIM.LAJI_IDLE,
    MODEL_ANIM.LAJI_CUO,
    MODEL_ANIM.LAJI_WANCHENG,
    MODEL_ANIM.FACE_LAJI_DIU01,
    MODEL_ANIM.FACE_LAJI_DIU02,
    MODEL_ANIM.FACE_LAJI_IDLE,
    MODEL_ANIM.FACE_LAJI_CUO,
    MODEL_ANIM.FACE_LAJI_WANCHENG,
  ],
  bins: ['lajitong1', 'lajitong2'],
} as const;

/** Where on the screen the coins come from. */
const COINS_FROM = { x: 288, y: 700 };
/** Seconds from catching a butterfly to its coins. The spark must reach it first. */
const BUTTERFLY_COINS_DELAY = 0.8;

/** A suit that an inspiration card can show. */
export interface SuitOffer {
  readonly suitId: SuitId;
  /** Whether the suit can be tried once for an ad. */
  bAdv: boolean;
}

/**
 * The rules that all companion games share, and the current game on the street. Nothing is saved here. The earnings of
 * a game can be read until the next one starts.
 */
export class mgrOutside extends _mgrBase {
  /** How many awards of the current game the player already has. */
  private static awardsGiven = 0;

  // Rules for all companion games.

  /** The index of a random level that suits the player. */
  static getGameLevel(levels: readonly AccompanyLevel[]): number {
    const playerLevel = mgrGame.getRoleLevel();
    const start = Mathf.random(levels.length);
    const fits = ({ levelLimit: [lowest, highest] }: AccompanyLevel) => lowest <= playerLevel && playerLevel <= highest;
    return findFrom(levels, start, fits) ?? (start + levels.length - 1) % levels.length;
  }
  /** The award tier of a score, which is also the number of rewards. */
  static getGameAwardCount(score: number): 0 | 1 | 2 | 3 {
    if (score >= 150) return 3;
    if (score >= 100) return 2;
    return score >= 50 ? 1 : 0;
  }
  static getGameAward({ items }: AccompanyLevel, score: number): ItemInfo[] {
    return items.slice(0, this.getGameAwardCount(score)).map(([itemId, count]) => ({ itemId, count }));
  }

  /** Asks whether to start. Companion games cost nothing. */
  static checkGamePlayable(name: string, start: Done) {
    mgrAlert.alertDialog({ desc: `是否开始${name}？`, confirm: start, cancel: () => {} });
  }
  static beginPlay({ stage }: PlayStatistics) {
    this.awardsGiven = 0;
    mgrVideoRecorder.startRecordGameVideo();
    GameStatistics.statisOnStageStart(stage);
  }
  /**
   * Gives the awards for a score that were not given before. A game calls this as soon as it is decided, even while the
   * doll still celebrates: the page may close before the result is shown.
   */
  static giveAwards(level: AccompanyLevel, score: number): ItemInfo[] {
    const awards = this.getGameAward(level, score);
    models.mItem.giveAll(awards.slice(this.awardsGiven));
    this.awardsGiven = awards.length;
    return awards;
  }

  /** Books a finished game. The result screen only shows the rewards. */
  static endPlay({ stage, finished }: PlayStatistics, level: AccompanyLevel, score: number): ItemInfo[] {
    mgrVideoRecorder.stopRecordGameVideo();
    const awards = this.giveAwards(level, score);
    mgrAccompany.endGame();
    noteChipOffer(ROLEIDX_NAME_MAP.RX);
    GameStatistics.statisCommonEvent(finished);
    GameStatistics.statisOnStageEnd(stage);
    return awards;
  }

  // Butterflies.

  static curLingGanIndex = 0;
  /** The level of the last butterfly game; the first level if there was none. */
  static get curLingGanDb(): Readonly<LingganRow> {
    return db.get_linggan_db(this.curLingGanIndex)!;
  }
  static lingGanScore = 0;
  static lingGanCoins = 0;

  static checkLingGanPlayable(start: Done) {
    this.checkGamePlayable('寻找灵感', start);
  }
  /**
   * Loads the files of the game, which the caller owns. Without butterflies there is no game: `loaded` gets false then,
   * or if the player has given up waiting.
   */
  static loadLingGanRes(loaded: (isReady: boolean) => void): KeptFiles {
    this.lingGanScore = 0;
    const loader = new ResLoader('butterflies');
    loader.addModelId(...BUTTERFLY_FILES.models);
    loader.addAnimationId(...BUTTERFLY_FILES.clips);
    loader.addParticleId(...BUTTERFLY_FILES.effects);
    mgrAlert.openWait(loader, (hasWaited) => loaded(hasWaited && isModelLoaded(MODEL_DB_ID.hudie)));
    return loader.keepFiles();
  }
  static startLingGan() {
    this.lingGanScore = 0;
    this.lingGanCoins = 0;
    this.curLingGanIndex = this.getGameLevel(db.get_linggan_db_arr());
    this.beginPlay(BUTTERFLIES);
  }
  /** Counts and pays for a caught butterfly. The coins fly a moment later. */
  static addButterflyScore() {
    const { butterflyScore, butterflyCoins } = this.curLingGanDb;
    this.lingGanScore += butterflyScore;
    this.lingGanCoins += butterflyCoins;
    models.mItem.addItem(CURRENCY.coin, butterflyCoins);
    Timer.callLater(BUTTERFLY_COINS_DELAY, () => flyCoins(butterflyCoins, COINS_FROM));
  }
  /** Gives the awards, when the last butterfly has been caught. */
  static decideLingGan() {
    this.giveAwards(this.curLingGanDb, this.lingGanScore);
  }
  static finishLingGan(): ItemInfo[] {
    return this.endPlay(BUTTERFLIES, this.curLingGanDb, this.lingGanScore);
  }

  // Waste sorting.

  static curLajiIndex = 0;
  static get curLajiLevelDb(): Readonly<LajiLevelRow> {
    return db.get_laji_level_db(this.curLajiIndex)!;
  }
  static lajiScore = 0;
  static lajiCoins = 0;

  static checkLaJiPlayable(start: Done) {
    this.checkGamePlayable('垃圾分类', start);
  }
  static startLaJi() {
    this.lajiScore = 0;
    this.lajiCoins = 0;
    this.curLajiIndex = this.getGameLevel(db.get_laji_level_db_arr());
    this.beginPlay(WASTE);
  }
  /** `loaded` gets false if the player has given up waiting. */
  static loadLajiGame(loaded: (isReady: boolean) => void) {
    const loader = new ResLoader('waste');
    loader.addAnimationId(...WASTE_FILES.clips);
    loader.addSpine(...WASTE_FILES.bins);
    mgrAlert.openWait(loader, loaded);
  }
  /** Draws the things for a game, as indexes in `laji_db`. The same thing can come twice. */
  static createLaJi(): number[] {
    const { lajiCount, speLajiCount } = this.curLajiLevelDb;
    const things = db.get_laji_db_arr();
    const isWanted = Array.from({ length: lajiCount }, (_, index) => index < speLajiCount);
    const drawn = isWanted.flatMap(
      (special) => findFrom(things, Mathf.random(things.length), ({ bSpe = false }) => bSpe === special) ?? [],
    );
    Mathf.shuffle(drawn);
    return drawn;
  }
  /** Counts and pays for a thing that is in the right bin. */
  static addLajiScore({ bSpe }: Readonly<LajiRow>) {
    const { lajiScore, lajiCoins, speLajiScore, speLajiCoins } = this.curLajiLevelDb;
    const coins = bSpe ? speLajiCoins : lajiCoins;
    this.lajiScore += bSpe ? speLajiScore : lajiScore;
    this.lajiCoins += coins;
    payCoins(coins, COINS_FROM);
  }
  /** Gives the awards, when the last thing has been sorted. */
  static decideLaJi() {
    this.giveAwards(this.curLajiLevelDb, this.lajiScore);
  }
  static finishLaJi(): ItemInfo[] {
    return this.endPlay(WASTE, this.curLajiLevelDb, this.lajiScore);
  }

  // Inspiration cards.

  /** The suits that are in no slot, in the order in which they are offered. */
  static unusedSuits: SuitOffer[] = [];
  /** The slot that is being filled. */
  static chooseSuitIndex = 0;

  /**
   * How well a suit suits the idea, by the parts that the player owns. If these are worth nothing, all its parts count.
   */
  static calcSuitShiShangZhi(suitId: SuitId): number {
    const parts = partsOfSuit(suitId);
    const worth = (counted: readonly PartId[]) =>
      counted.reduce((sum, partId) => sum + mgrPart.calcPartScore(partId, this.curLingGanDb), 0);
    return Math.trunc(worth(parts.filter((partId) => models.mItem.isOwned(partId))) || worth(parts));
  }
  /** Fills two lists: the suits of which the player owns a part, from the last to the first, and all others. */
  static getLingGanSuits(begun: SuitId[], others: SuitId[]) {
    const suits = mgrSuit.getAllSuits();
    const isBegun = (suitId: SuitId) => mgrSuit.hasPartCount(suitId) > 0;
    begun.push(...suits.filter(isBegun).reverse());
    others.push(...suits.filter((suitId) => !isBegun(suitId)));
  }
}

/** The index of the first row that fits, searching from `start` on, and then from 0. */
function findFrom<Row>(rows: readonly Row[], start: number, fits: (row: Row) => boolean): number | undefined {
  return rows.map((_, step) => (start + step) % rows.length).find((index) => fits(rows[index]!));
}

registry.mgrOutside = mgrOutside;
declare module '../../core/registry' {
  interface Registry {
    mgrOutside: typeof mgrOutside;
  }
}
