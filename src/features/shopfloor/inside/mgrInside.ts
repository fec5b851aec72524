import type { PartType, RoleId } from '../../../contracts/rows';
import type { Done, ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import type { KeptFiles } from '../../../core/load/KeptFiles';
import { ResLoader } from '../../../core/load/ResLoader';
import { registry } from '../../../core/registry';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { PART_TYPE } from '../../../data/constants/PART_TYPE';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { CaizhuangRow, PaishouRow } from '../../../tables/accompany';
import { mgrOutside, type PlayStatistics } from '../mgrOutside';
import { payCoins } from '../payCoins';

const CLAPS: PlayStatistics = { stage: 7509, finished: 3034 };
const ORDERS: PlayStatistics = { stage: 7510, finished: 3065 };

/** Where on the screen the coins come from. */
const COINS_FROM = { clap: { x: 288, y: 512 }, order: { x: 288, y: 700 } };

/** A tap is perfect between these shares of a clap, and otherwise good. */
const PERFECT = { from: 0.25, to: 0.75 };
export const CLAP_RESULT = { good: 1, perfect: 2 } as const;

const MOST_HEARTS = 5;
/** The types of parts that the first customers in the tutorial want. */
const TUTORIAL_TYPES: readonly PartType[] = [PART_TYPE.eyebrows, PART_TYPE.lips];
/** Characters who never come as customers. */
const NO_CUSTOMERS: readonly RoleId[] = ['main', 'r35', 'r47', 'r43'];

/** A customer who wants one to three parts, each of a certain type. */
export interface Order {
  /** The level of the game, with the budget and the pay. */
  readonly czDb: Readonly<CaizhuangRow>;
  readonly parts: readonly { readonly partType: PartType }[];
  readonly roleId: RoleId;
}

/**
 * The rules of the two games in the shop: clapping, and the customers' orders. Nothing is saved here. The earnings of a
 * game can be read until the next one starts.
 */
export class mgrInside extends _mgrBase {
  // Clapping.

  /** The level of the last game. */
  static curPaiShouDb: Readonly<PaishouRow>;
  static paiShouScore = 0;
  static paiShouCoins = 0;

  static checkPaiShouPlayable(start: Done) {
    mgrOutside.checkGamePlayable('拍手互动', start);
  }
  static startPaiShou() {
    this.paiShouScore = 0;
    this.paiShouCoins = 0;
    this.curPaiShouDb = db.get_paishou_db(mgrOutside.getGameLevel(db.get_paishou_db_arr()))!;
    mgrOutside.beginPlay(CLAPS);
  }
  /** Scores and pays a tap at this share of the clap, from 0 to 1. A good tap gets half of what a perfect one gets. */
  static addPaiShouScore(share: number): 1 | 2 {
    const { score, coins } = this.curPaiShouDb;
    const isPerfect = share > PERFECT.from && share < PERFECT.to;
    const worth = isPerfect ? 1 : 0.5;
    this.paiShouScore += Math.trunc(worth * score);
    this.paiShouCoins += Math.trunc(worth * coins);
    payCoins(worth * coins, COINS_FROM.clap);
    return isPerfect ? CLAP_RESULT.perfect : CLAP_RESULT.good;
  }
  static finishPaiShou(): ItemInfo[] {
    return mgrOutside.endPlay(CLAPS, this.curPaiShouDb, this.paiShouScore);
  }

  // Orders.

  static curCztgDb: Readonly<CaizhuangRow>;
  /** The open orders. */
  static curOrders: Order[] = [];
  static caiZhuangScore = 0;
  static caizhuangCoins = 0;

  static checkCztgPlayable(start: Done) {
    mgrOutside.checkGamePlayable('彩妆推广', start);
  }
  /** Loads the letter and the gift box, which the caller owns. */
  static loadCaiZhuangTuiGuang(loaded: Done): KeptFiles {
    const loader = new ResLoader();
    loader.addModelId(MODEL_DB_ID.xinfeng, MODEL_DB_ID.lihe);
    const { LIHE_IDLE, LIHE_CLOSE, P_LIHE_IDLE, P_LIHE_CLOSE } = MODEL_ANIM;
    loader.addAnimationId(LIHE_IDLE, LIHE_CLOSE, P_LIHE_IDLE, P_LIHE_CLOSE);
    mgrAlert.openWait(loader, loaded);
    return loader.keepFiles();
  }
  static startCztg() {
    this.caiZhuangScore = 0;
    this.caizhuangCoins = 0;
    const level = db.get_caizhuang_db(mgrOutside.getGameLevel(db.get_caizhuang_db_arr()))!;
    this.curCztgDb = level;
    const sizes = level.partsCount.flatMap((count, index) => Array<number>(count).fill(index + 1));
    this.curOrders = sizes.map((size, index) => this.createOrder(level, size, TUTORIAL_TYPES[index]));
    mgrOutside.beginPlay(ORDERS);
  }
  private static createOrder(czDb: Readonly<CaizhuangRow>, size: number, tutorialType?: PartType): Order {
    const types = Array.from({ length: size }, () => Mathf.random(Object.keys(PART_TYPE).length) - 1);
    if (_G.isGuiding && tutorialType !== undefined) types[0] = tutorialType;
    return { czDb, parts: types.map((partType) => ({ partType })), roleId: this.getRandomRole() };
  }
  static getRandomRole(): RoleId {
    return randomOne(Object.keys(db.get_role_db_map()).filter((id) => !NO_CUSTOMERS.includes(id)))!;
  }

  /** How many hearts the parts are worth at this cost. Each tenth of the budget above or below it loses one heart. */
  static calcStar(money: number, cost: number): number {
    const tenths = Math.trunc(10 * Math.abs((money - cost) / money));
    return Math.max(0, MOST_HEARTS - tenths);
  }
  /** Pays for an order, depending on its hearts. */
  static finishOrder({ czDb, parts }: Order, hearts: number) {
    const rates = db.game_cnf.order_star_rate;
    const rate = rates[Mathf.clamp(hearts, 0, rates.length - 1)]!;
    const last = parts.length - 1;
    const coins = [czDb.partCoins1, czDb.partCoins2, czDb.partCoins3][last]! * rate;
    this.caiZhuangScore += Math.trunc(czDb.partsScore[last]! * rate);
    this.caizhuangCoins += coins;
    payCoins(coins, COINS_FROM.order);
  }
  /** Gives the awards, when the last customer has been served. */
  static decideCztg() {
    mgrOutside.giveAwards(this.curCztgDb, this.caiZhuangScore);
  }
  static finishCztg(): ItemInfo[] {
    return mgrOutside.endPlay(ORDERS, this.curCztgDb, this.caiZhuangScore);
  }
}

registry.mgrInside = mgrInside;
declare module '../../../core/registry' {
  interface Registry {
    mgrInside: typeof mgrInside;
  }
}
