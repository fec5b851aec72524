import type { ItemInfo } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { calcWheelTarget } from '../../core/tools/picks';
import { ACCOMPANY_GAMES, ANNIVERSARY_QUEST } from '../../data/constants/features';
import { DailyCount } from '../../data/models/DailyCount';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { isMakeupOnly } from '../../data/tables/editions';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { CURRENCY, ITEM_TYPE } from '../../tables/items';
import { mgrAlert } from '../mgrAlert';
import { SAVED } from '../saved';
import { offerInTurn, whenHome } from './afterGame';
import { offerThanks } from './thanks';

/** The companion game in which the doll visits a character whom the player has not won yet. */
export const VISIT = '5';
/** The companion games that are played on the street. */
const OUTSIDE: readonly string[] = [ACCOMPANY_GAMES.LAJI, ACCOMPANY_GAMES.LINGGAN];
/** How much experience a companion game gives. */
const EXPERIENCE = 5;

/** What the character wants to play next, how often she will still play today, and a prize for an ad after a game. */
export class mgrAccompany extends _mgrBase {
  private static readonly games = DailyCount.saved(SAVED.ACCOMPANY_GAME_COUNT, () => this.config.dailyCount);
  private static readonly ads = DailyCount.saved(SAVED.ACCOMPANY_ADV_COUNT, () => this.config.dailyAdvCount);

  static override onload() {
    whenHome(offerThanks);
  }
  private static get config() {
    return db.get_accompany_config_db(1);
  }

  static getCurGameId() {
    return FileRecord.getData(SAVED.ACCOMPANY_GAME_ID);
  }
  /** The screen on which the next game is played. */
  static get place() {
    return OUTSIDE.includes(this.getCurGameId()) ? 'PanelOutside' : 'PanelInside';
  }
  static getNextGameTime() {
    return FileRecord.getData(SAVED.NEXT_ACCOMPANY_GAME_TIME);
  }
  static getCurReward() {
    return FileRecord.getData(SAVED.ACCOMPANY_REWARD);
  }
  /** How many games are left today. */
  static getGameCount() {
    return this.games.count;
  }
  /** Whether all games of today are played. Only skincare is still possible. */
  static get isTired() {
    return this.games.count <= 0;
  }
  /**
   * The count never drops below 0. So skincare, which can be played when no games are left, does not use up those from
   * the next ad.
   */
  static addGameCount(count: number) {
    this.games.count += count;
  }
  static getAdvCount() {
    return this.ads.count;
  }
  static costAdvCount() {
    this.ads.count -= 1;
  }

  /** Draws the next game, but never the visit. */
  static setCurAccompanyGameId() {
    this.drawGame(false);
  }
  private static drawGame(withVisit: boolean) {
    const games = db.get_accompany_games_db_arr().filter(({ id }) => withVisit || id !== VISIT);
    const game = calcWheelTarget(games, 'weight');
    if (game) FileRecord.setData(SAVED.ACCOMPANY_GAME_ID, game.id);
  }

  /** Runs when one of the companion games has ended. */
  static endGame() {
    // The experience comes first, so that a new level is celebrated before the next prize is offered.
    models.mItem.addItem(CURRENCY.experience, EXPERIENCE);
    this.randomNextGame();
    models.mGoal.commit('PLAY_GAME');
    registry.mgrTwoAnniversary.tryEndQuest(...ANNIVERSARY_QUEST.companion);
  }
  /**
   * Draws the next game after one has ended. With `count`, that was one of today's games, and its prize is offered. It
   * is a garment, and in the plain makeup game she could not wear it.
   */
  static randomNextGame(count = true) {
    this.drawGame(registry.mgrGuide.isTutorialOver);
    const isVisit = this.getCurGameId() === VISIT;
    if (isVisit && registry.mgrCollect.randomNoUnlockContractIdx() === null) this.drawGame(false);
    if (count) {
      FileRecord.setData(SAVED.NEXT_ACCOMPANY_GAME_TIME, Timer.time + this.config.cd);
      this.addGameCount(-1);
      const prize = this.getCurReward();
      if (prize && !isMakeupOnly() && mgrAdv.checkActive('get_accompany_reward')) {
        offerInTurn(() => offerPrize(this.replaceSpare(prize)));
      }
      this.drawPrize();
    }
    _G.sendMsg('MSG_REF_RESH_PLAY_MAIN');
  }

  /**
   * Draws the next prize: the first thing in the list that the player does not have, or else some diamonds or coins.
   */
  private static drawPrize() {
    const things = this.config.rewardDropIds.flatMap((drop) => models.mDrop.getAllDropItems(drop));
    const missing = things.find(({ itemId }) => !models.mItem.isOwned(itemId));
    const money = Mathf.trueOrFalse()
      ? { itemId: CURRENCY.diamond, count: 15 }
      : { itemId: CURRENCY.coin, count: 1150 };
    const { itemId, count } = missing ?? money;
    FileRecord.setData(SAVED.ACCOMPANY_REWARD, { itemId, count });
  }

  /**
   * While an offer waits for its turn, an earlier one may bring the same thing. The next prize then takes its place.
   */
  private static replaceSpare(prize: ItemInfo): ItemInfo {
    return models.mItem.isSpare(prize.itemId) ? (this.getCurReward() ?? prize) : prize;
  }
  /** Gives the prize after its ad, and draws the next one. */
  static givePrize(itemInfo: ItemInfo) {
    mgrAlert.addAndAlert(itemInfo);
    this.drawPrize();
    _G.sendMsg('ACCOMPANY_REWARD_CHANGED');
  }
}

registry.mgrAccompany = mgrAccompany;
declare module '../../core/registry' {
  interface Registry {
    mgrAccompany: typeof mgrAccompany;
  }
}

const prizeAd = new AskedAd('get_accompany_reward', (wish) => mgrAccompany.givePrize(wish.itemInfo));

function offerPrize(itemInfo: ItemInfo) {
  const { name, icon, type } = db.get_item_db(itemInfo.itemId) ?? {};
  if (!name) return;
  if (type === ITEM_TYPE.wear) return mgrAlert.openUnasked('PanelAccompanyPartAdv', { itemInfo });
  mgrAdv.statisVideoShow('get_accompany_reward');
  mgrAlert.alertAdvDialog2(
    prizeAd,
    `是否获取奖励\n【${name}×${itemInfo.count}】？`,
    '恭喜',
    () => prizeAd.play({ itemInfo }),
    '免费获取',
    icon,
    1,
  );
}
