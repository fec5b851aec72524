import type { ItemId, ItemRow } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { DbExt } from '../../data/tables/DbExt';
import { db } from '../../data/tables/db';
import { noteChipOffer } from '../../hub/chips/dueOffers';
import { mgrAccompany } from '../../hub/game/mgrAccompany';
import { mgrGame } from '../../hub/game/mgrGame';
import { mgrAlert } from '../../hub/mgrAlert';
import { mgrVideoRecorder } from '../../services/share/mgrVideoRecorder';
import { COUNTER, CURRENCY } from '../../tables/items';
import { PLAY_STAGE } from './steps';

/** How many tools for diamonds or ads may be used in one play. */
const PAID_USES = 3;
/** The score of a step that is played without a tool. */
const BARE_FINGER_SCORE = 20;
const TOP_SCORE = 150;
/** The share of the level's mood that each award tier gives. */
const MOOD_SHARES = [0, 0.5, 0.75, 1] as const;
/** From this share of the highest mood on, the doll is happy. */
const CONTENT_SHARE = 0.7;

/** Tools of these reward classes earn more with each paid tool that was used before them. */
const GROWING_CLASSES: readonly number[] = [2, 3];
const AD_FACTOR = 3;
const DIAMOND_FACTOR = 2;

/** The score, the coins and the reward of the current skincare play. Nothing of it is saved. */
export class mgrSkincare extends _mgrBase {
  static skincareScore = 0;
  /** The coins that the chosen tool earns, and their multiplier. They are shown when its step is done. */
  static curCoinsCount = 0;
  static curCoinsTime = 0;
  private static areCoinsPaid = false;

  private static coinsCount = 0;
  private static useTimesCount = PAID_USES;
  private static videoCount = 0;
  private static diamondCount = 0;

  /** @public For an entrance to the skincare game. */
  static checkPlayable(start: Done) {
    mgrAlert.alertDialog({
      desc: '是否开始护肤？',
      confirm: () => {
        start();
        mgrVideoRecorder.startRecordGameVideo();
      },
    });
  }

  static startSkincare() {
    this.skincareScore = 0;
    this.coinsCount = 0;
    this.forgetCoins();
    mgrVideoRecorder.startRecordGameVideo();
    GameStatistics.statisOnStageStart(PLAY_STAGE);
  }
  /** Scores a finished step by its tool. If the player owns the tool, one is used up. */
  static finishOpt(toolId: ItemId | null) {
    const tool = db.get_item_db(toolId);
    if (tool && models.mItem.enoughItem(tool.id, 1)) models.mItem.subItem(tool.id, 1);
    this.skincareScore += tool ? DbExt.getSkincareScore(tool) : BARE_FINGER_SCORE;
  }
  /** Counts the play, gives its reward, and returns how much the doll's mood has risen. */
  static finishSkincare(asTopTier = false): number {
    mgrVideoRecorder.stopRecordGameVideo();
    mgrAccompany.endGame();
    if (registry.mgrGuide.isTutorialOver) noteChipOffer(ROLEIDX_NAME_MAP.RX);
    GameStatistics.statisOnStageEnd(PLAY_STAGE);
    models.mGoal.commit('SKINCARE');

    const { xinQingAddition = 0, xinQingMax = 0 } = mgrGame.curRoleUpDb ?? {};
    const tier = registry.mgrOutside.getGameAwardCount(asTopTier ? TOP_SCORE : this.skincareScore);
    const room = Math.max(0, xinQingMax - models.mItem.getItemCount(COUNTER.mood));
    const gain = Math.min(Math.trunc(xinQingAddition * MOOD_SHARES[tier]), room);
    models.mItem.addItem(COUNTER.mood, gain);
    return gain;
  }
  /** @public For screens that show the doll's mood. */
  static get isXinQingFull() {
    return models.mItem.getItemCount(COUNTER.mood) >= CONTENT_SHARE * (mgrGame.curRoleUpDb?.xinQingMax ?? 0);
  }

  // Tools.

  /** The price in diamonds. The player's level may have its own price. */
  static getItemPrice(toolId: ItemId): number {
    return mgrGame.curRoleUpDb?.[toolId as `${number}`] || (db.get_item_db(toolId)?.num1 ?? 0);
  }
  /** The factor by which the tool would multiply its coins now. */
  static getTimesCount(tool: Readonly<ItemRow>): number {
    const rewardClass = DbExt.getSkincareScore(tool);
    if (!GROWING_CLASSES.includes(rewardClass)) return rewardClass;
    return rewardClass * AD_FACTOR ** this.videoCount * DIAMOND_FACTOR ** this.diamondCount;
  }
  /**
   * Notes the coins of a chosen tool. If the player has paid for the tool, they are given at once, otherwise when the
   * step is done.
   */
  static bookCoins(tool: Readonly<ItemRow>, times: number, isToolPaid: boolean) {
    this.forgetCoins();
    this.curCoinsCount = times * (tool.num3 ?? 0);
    this.curCoinsTime = times;
    if (isToolPaid) this.payCoins();
  }
  static payCoins() {
    if (this.areCoinsPaid) return;
    this.areCoinsPaid = true;
    models.mItem.addItem(CURRENCY.coin, this.curCoinsCount);
    this.addCoinsCount(this.curCoinsCount);
  }
  /** Forgets the coins once they have been shown. */
  static forgetCoins() {
    this.curCoinsCount = 0;
    this.curCoinsTime = 0;
    this.areCoinsPaid = false;
  }

  static refreshUseTimesCount() {
    this.useTimesCount = PAID_USES;
    this.videoCount = 0;
    this.diamondCount = 0;
    this.coinsCount = 0;
  }
  /** How many tools for diamonds or ads may still be used. */
  static getUseTimesCount() {
    return this.useTimesCount;
  }
  /** @public For offers that end after this many ads. */
  static getVideoCount() {
    return this.videoCount;
  }
  static addVideoCount() {
    this.videoCount += 1;
    this.useTimesCount -= 1;
  }
  /** @public For screens that show the price of a tool. */
  static getDiamond() {
    return this.diamondCount;
  }
  static addDiamond() {
    this.diamondCount += 1;
    this.useTimesCount -= 1;
  }

  /** The coins that were paid in this play. */
  static getCoinsCount() {
    return this.coinsCount;
  }
  static addCoinsCount(count: number) {
    this.coinsCount += count;
  }
}

registry.mgrSkincare = mgrSkincare;
declare module '../../core/registry' {
  interface Registry {
    mgrSkincare: typeof mgrSkincare;
  }
}
