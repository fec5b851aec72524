import { mgrPartLottery } from '../../../avatar/lottery/mgrPartLottery';
import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { GoalId, ItemId, QuestId } from '../../../contracts/rows';
import type { Done, ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { randomGotArrayDatas, randomOne } from '../../../core/tools/picks';
import { models } from '../../../data/models/models';
import { mQuest } from '../../../data/models/mQuest';
import { QUEST_STATE } from '../../../data/models/QUEST_STATE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { whenHome } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { ROOM_ITEM } from '../../../tables/dress-up-room';
import { CURRENCY } from '../../../tables/items';
import { QUEST_TYPE } from '../../../tables/progress';
import { dayHolds } from './dayHolds';
import { SAVED } from './saved';

/** How many quests come from the first pool, which has short ones. The others come from the second. */
const SHORT_QUESTS = 4;
const POOL = { short: 1, long: 2 };

/** What the gift for all quests brings besides, once a day. They pay for turns of the wheel in the doll's room. */
const TICKETS: ItemInfo = { itemId: ROOM_ITEM.ticket, count: 2 };

/** Statistics event: the diamonds for all quests are taken. */
const TAKES_DIAMONDS = 7008;
const BY_AD = 3;

/** Draws six quests a day, and gives something for each of them and for all together. */
export class mgrDailyQuest extends _mgrBase {
  static override beginDay() {
    this.payOldQuests();
    this.drawQuests();
  }
  /**
   * Before new quests replace the old ones, the player gets what she has earned with them. She sees it when she is on
   * the hub.
   */
  private static payOldQuests() {
    const rewards = this.getCurQuests().flatMap((id) =>
      models.mQuest.isCommitable(id) ? this.collect(id, false) : [],
    );
    if (this.isGiftWaiting) rewards.push(...this.takeGift());
    if (rewards.length === 0) return;
    whenHome(() => {
      mgrAlert.alertText('上次完成的任务，奖励送到啦~');
      mgrAlert.alertItems(rewards);
    });
  }
  private static drawQuests() {
    FileRecord.setData(SAVED.DAILY_QUEST_AWARD, false);
    FileRecord.setData(SAVED.DAILY_QUEST_TICKETS, false);
    for (const id of this.getCurQuests()) models.mQuest.cancel(id);
    const wanted = db.game_cnf.daily_quest_count;
    const drawn = [...this.draw(POOL.short, SHORT_QUESTS), ...this.draw(POOL.long, wanted - SHORT_QUESTS)];
    if (drawn.length < wanted) Logger.error('日常任务不足!!');
    for (const id of drawn) models.mQuest.accept(id);
  }
  private static draw(pool: number, count: number): QuestId[] {
    const quests = mQuest.getAllQuest(QUEST_TYPE.daily, pool);
    const suitable = quests.filter((id) => this.checkQuestCanBeFinish(id) && this.fitsInDay(id));
    return randomGotArrayDatas(suitable, count);
  }

  /** Whether the quest can still be done. Something that it asks for may no longer be available. */
  static checkQuestCanBeFinish(questId: QuestId): boolean {
    for (const goal of db.get_quest_db(questId)?.goals ?? []) {
      const { actionId: action, targetId = '' } = db.get_goal_db(goal) ?? {};
      if (action === 'OPEN_BOX' && !registry.mgrMangHe.canGetItem) return false;
      if (action === 'SHOP_PART_BUY') return canBuySomething();
      if (action === 'ITEM_USE' && !canSpend(`${targetId}`, missingFor(questId, goal))) return false;
    }
    return true;
  }

  /** Whether what is left of the day holds all that the quest asks for. */
  static fitsInDay(questId: QuestId): boolean {
    const goals = db.get_quest_db(questId)?.goals ?? [];
    return goals.every((id) => {
      const goal = db.get_goal_db(id);
      return !goal || goal.value <= dayHolds(goal.actionId);
    });
  }

  // Today's quests.

  static getCurQuests(): QuestId[] {
    return models.mQuest.getQuestByType(QUEST_TYPE.daily);
  }
  /** Whether the reward of a quest can be collected. */
  static hasCommitQuest() {
    return this.getCurQuests().some((id) => models.mQuest.isCommitable(id));
  }
  /** How many quests are done, whether collected or not. */
  static getCompleteCount() {
    const { mQuest: quests } = models;
    return this.getCurQuests().filter((id) => quests.isCommitable(id) || quests.isFinish(id)).length;
  }
  /**
   * Takes a quest's reward and a ticket, and returns both to be shown. With `forced`, as after an ad, the quest need
   * not be done.
   */
  static collect(questId: QuestId, forced: boolean): ItemInfo[] {
    const rewards = models.mQuest.commit(questId, forced);
    if (!rewards) return [];
    models.mItem.addItem(ROOM_ITEM.ticket, 1, ITEM_REASON.quest);
    return [...rewards, { itemId: ROOM_ITEM.ticket, count: 1 }];
  }

  // The gift for all quests: a free draw of a garment, or diamonds for players who have all garments.

  static get isGiftWaiting(): boolean {
    return !this.isDailyAward && this.getCompleteCount() >= db.game_cnf.daily_quest_count;
  }
  /** Whether the player can still win a garment today. */
  static get hasGarmentGift(): boolean {
    return !this.isDailyAward && this.garmentsLeft.includes(true);
  }
  /** For each drop of the gift, whether it still holds a new garment. */
  static get garmentsLeft(): boolean[] {
    return db.game_cnf.daily_quest_lottery_drop_id.map((drop) => mgrPartLottery.hasLotteryItem([drop]));
  }
  static get isDailyAward(): boolean {
    return FileRecord.getData(SAVED.DAILY_QUEST_AWARD);
  }
  static setDailyAwarded() {
    FileRecord.setData(SAVED.DAILY_QUEST_AWARD, true);
    const questDb = db.get_quest_db(this.getCurQuests()[0]);
    if (questDb) _G.sendMsg('QUEST_STATE_CHANGE', { state: QUEST_STATE.FINISHED, questDb });
  }
  /** Gives the diamonds, three times as many for an ad. Returns false if today's gift was already taken. */
  static getDailyAward(withAd: boolean): boolean {
    if (this.isDailyAward) return false;
    const diamonds = db.game_cnf.daily_quest_dianmond_count;
    GameStatistics.statisCommonEvent(TAKES_DIAMONDS, withAd ? 1 : 0);
    this.setDailyAwarded();
    mgrAlert.addAndAlert(
      { itemId: CURRENCY.diamond, count: withAd ? BY_AD * diamonds : diamonds },
      withAd ? ITEM_REASON.dailyRewardByAd : ITEM_REASON.dailyReward,
    );
    return true;
  }
  /** Draws the garment for a player who has not taken the gift herself. */
  private static takeGift(): ItemInfo[] {
    const [, board] = mgrPartLottery.getLotteryItems(db.game_cnf.daily_quest_lottery_drop_id);
    const garment = randomOne((board ?? []).filter(({ itemId }) => models.mItem.isMissing(itemId)));
    const gifts = [garment ?? { itemId: CURRENCY.diamond, count: db.game_cnf.daily_quest_dianmond_count }];
    if (!FileRecord.getData(SAVED.DAILY_QUEST_TICKETS)) gifts.push(TICKETS);
    return gifts.map((gift) => models.mItem.give(gift, ITEM_REASON.dailyReward));
  }
  /** The tickets are shown before `next` runs. */
  static giveTickets(next: Done) {
    if (FileRecord.getData(SAVED.DAILY_QUEST_TICKETS)) return next();
    FileRecord.setData(SAVED.DAILY_QUEST_TICKETS, true);
    mgrAlert.addAndAlert(TICKETS, null, next);
  }
}

/** What the part shops can still sell to the player. */
const goodsLeft = () =>
  Object.values(db.get_item_db_map()).filter(({ id, costItem }) => costItem && !models.mItem.isOwned(id));
const canBuySomething = () => goodsLeft().length > 0;
/** Whether there are goods left for this much of a currency. A player who has bought everything cannot spend more. */
function canSpend(currency: ItemId, amount: number) {
  const goods = goodsLeft().filter(({ costItem }) => costItem === currency);
  return goods.reduce((sum, { costCount = 0 }) => sum + costCount, 0) >= amount;
}
function missingFor(questId: QuestId, goal: GoalId) {
  const { mGoal, mQuest: quests } = models;
  return quests.isUpdatable(questId) ? mGoal.getDeltaValue(goal) : mGoal.getDbValue(goal);
}

registry.mgrDailyQuest = mgrDailyQuest;
declare module '../../../core/registry' {
  interface Registry {
    mgrDailyQuest: typeof mgrDailyQuest;
  }
}
