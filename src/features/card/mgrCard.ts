import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { CARD_ITEM, twoYearsCards } from './constants';
import * as daily from './dailyCounts';
import * as arena from './rules/arena';
import * as collection from './rules/collection';
import * as groups from './rules/groups';
import * as lentCards from './rules/lentCards';
import * as lineUp from './rules/lineUp';
import * as opponents from './rules/opponents';
import * as packs from './rules/packs';
import * as ranking from './rules/ranking';
import { cardRecord, changeCardRecord } from './rules/record';
import * as rewards from './rules/rewards';
import * as stages from './rules/stages';
import * as tickets from './rules/tickets';
import * as trading from './rules/trading';
import { SAVED } from './saved';

class Cards extends _mgrBase {
  /** @public For screens that show these cards apart. */
  static readonly twoYearsCards = twoYearsCards;
  /** For developers: the card book shows where its cards stand. */
  static readonly bCardDev: boolean = false;
  /** The path of the festival is closed. */
  static readonly bOpenFestivalStage: boolean = false;

  static override onload() {
    dropLostRows();
    // Old records only have the wins that count for the next reward.
    if (!arena.getPvpWinCountAll()) FileRecord.setData(SAVED.card_pvp_win_count_all, arena.getPvpWinCount());

    if (!cardRecord().isRecordCardConfig) giveFirstTickets();
    tickets.returnHeldTicket();
    ranking.tryInitRank();
  }
  /** A new day brings new opponents. */
  static override beginDay() {
    ranking.tryAddWinCount();
    changeCardRecord((record) => {
      record.pvpEnemyDatas = [];
    });
    FileRecord.setData(SAVED.card_deal_enemy_data, null);
  }

  /** How many packs were opened so far. */
  static get openCardDrawCount(): number {
    return cardRecord().openCardDrawCount;
  }
  /** The cards that can be borrowed for the next fight, and those that are. */
  static get threeHigherCardInfos() {
    return lentCards.offeredCards();
  }
  static get tempAdCardInfos() {
    return lentCards.lentCards();
  }

  /** Trades left today. */
  static get dealCount(): number {
    return daily.trades.count;
  }
  static set dealCount(count: number) {
    daily.trades.count = count;
  }
  /** How often the trader can still be changed today. */
  static get dealChangeEnemyCount(): number {
    return daily.changesOfTrader.count;
  }
  static set dealChangeEnemyCount(count: number) {
    daily.changesOfTrader.count = count;
  }

  /** For developers: removes all cards, and the marks of the stages and groups. */
  static clearAllCardRecord() {
    changeCardRecord((record) => {
      record.cardNums = {};
      record.inBattleCardInfo = { 1: 0, 2: 0, 3: 0 };
      record.cardsFairy = {};
      record.stagePassInfo = {};
      record.stageNewYearPassInfo = {};
      record.stageTwoYearsPassInfo = {};
      record.stageFestivalPassInfo = {};
      record.gotRewardCardGroupIds = [];
    });
  }
}

/** Forgets cards that are no longer in the tables, and opponents who would play them. */
function dropLostRows() {
  const cards = db.get_card_db_map();
  const { cardNums, inBattleCardInfo, pvpEnemyDatas } = cardRecord();
  const isLost = (cardId: number) => cardId !== 0 && !(cardId in cards);
  const hasLostCard = (opponent: (typeof pvpEnemyDatas)[number]) =>
    !(opponent.rankNameId in db.get_rank_name_db_map()) || opponent.cardData.some(({ cardId }) => isLost(cardId));
  if (Object.keys(cardNums).map(Number).some(isLost) || pvpEnemyDatas.some(hasLostCard)) {
    changeCardRecord((record) => {
      record.cardNums = Object.fromEntries(Object.entries(cardNums).filter(([cardId]) => cardId in cards));
      for (const slot of lineUp.SLOTS) if (isLost(inBattleCardInfo[slot])) record.inBattleCardInfo[slot] = 0;
      if (pvpEnemyDatas.some(hasLostCard)) record.pvpEnemyDatas = [];
    });
  }
  if (trading.getCardDealEnemyData()?.cardIds.some(isLost)) FileRecord.setData(SAVED.card_deal_enemy_data, null);
}

function giveFirstTickets() {
  changeCardRecord((record) => {
    record.isRecordCardConfig = true;
  });
  models.mItem.addItem(CARD_ITEM.ticket, db.get_card_config_db(1).initCardTicketNum);
}

/** The state and rules of the card game. Each file in `rules` covers one topic. */
export const mgrCard = Object.assign(Cards, {
  ...collection,
  ...groups,
  ...lineUp,
  ...lentCards,
  ...packs,
  ...rewards,
  ...stages,
  ...opponents,
  ...arena,
  ...ranking,
  ...trading,
});

registry.mgrCard = mgrCard;
declare module '../../core/registry' {
  interface Registry {
    mgrCard: typeof mgrCard;
  }
}
