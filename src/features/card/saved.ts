/** What the card game keeps in the save record. */
import { saveKeys } from '../../core/save/keys';
import * as shape from '../../core/save/shape';
import { rankedPlayer } from '../../hub/ranks/saved';
import { PVP_DIFFICULTY } from '../../tables/cards';

const cardCount = shape.entry({ cardId: shape.number(), count: shape.number() });
/** A card, and how many copies of it count. */
export type CardCount = shape.ValueOf<typeof cardCount>;

const opponent = shape.entry({
  /** The opponent's row in `card_pvp_range_db`. The misspelt key is what saved records have. */
  diffficulty: shape.oneOf(Object.values(PVP_DIFFICULTY)),
  /** The row of `rank_name_db` with the opponent's name and face. */
  rankNameId: shape.number(),
  /** The cards of the three rounds. */
  cardData: shape.listOf(cardCount),
  bDefeated: shape.flag(false),
});
export type ArenaOpponent = shape.ValueOf<typeof opponent>;

const rankEntry = shape.entry({
  ...rankedPlayer,
  /** The number of the head picture. */
  headUrl: shape.text('1'),
  winCount: shape.number(),
});
export type RankEntry = shape.ValueOf<typeof rankEntry>;

const trader = shape.entry({
  /** The row of `rank_name_db` with the trader's name and face. */
  nameId: shape.number(),
  /** The cards that the trader offers. */
  cardIds: shape.listOf(shape.number()),
});
export type Trader = shape.ValueOf<typeof trader>;

/** Cards that were given: for packs, the cards of each pack, otherwise a single card. */
const givenCards = shape.entry({
  cardIdsArr: shape.listOf(shape.listOf(shape.number())),
  cardDrawIds: shape.listOf(shape.number()),
});
export type GivenCards = shape.ValueOf<typeof givenCards>;

const stageId = shape.optional(shape.number());
const fightResult = shape.entry({
  // One of these says which stage it was.
  stageId,
  twoYearsStageId: stageId,
  newYearStageId: stageId,
  specialStageId: stageId,
  iceLotusStageId: stageId,
  sealStageId: stageId,
  winterStageId: stageId,
  bPvp: shape.optional(shape.flag()),
  index: shape.optional(shape.number()),
  rival: shape.optional(opponent),

  winRoundCount: shape.number(),
  loseRoundCount: shape.number(),
  /** An ad gives the card of the stage, together with its currency. */
  isCardOffered: shape.optional(shape.flag()),
  cards: shape.optional(shape.nullable(givenCards)),
});
export type FightResult = shape.ValueOf<typeof fightResult>;

export const SAVED = saveKeys({
  /** The result of the last fight, until the player has left it. */
  card_result_due: shape.nullable(fightResult),
  /** The ticket of a fight that has not begun. */
  card_held_ticket: shape.nullable(shape.text()),
  KEY_CARD_DATA: shape.fields({
    /** How many copies the player has of each card. Trading can bring a number back to 0. */
    cardNums: shape.counts(),
    /** The card of each round; 0 is an empty slot. */
    inBattleCardInfo: shape.fields({ 1: shape.number(0), 2: shape.number(0), 3: shape.number(0) }),
    /** The guardian of each card, as a contract index. */
    cardsFairy: shape.counts(),
    stagePassInfo: shape.marks(),
    stageNewYearPassInfo: shape.marks(),
    stageTwoYearsPassInfo: shape.marks(),
    stageFestivalPassInfo: shape.marks(),
    gotRewardCardGroupIds: shape.listOf(shape.number()),
    /** Today's opponents in the arena. */
    pvpEnemyDatas: shape.listOf(opponent),
    /** The wins that count for the next reward. */
    pvpWinCount: shape.number(0),
    pvpRewardGotData: shape.marks(),
    /** Whether the first tickets were given. */
    isRecordCardConfig: shape.flag(false),
    openCardDrawCount: shape.number(0),
    /** When a free pack was last offered. */
    lastShowAdDrawTime: shape.past(0),
    stageTwoYearsRewardInfo: shape.marks(),
  }),
  /** The total number of wins in the arena. */
  card_pvp_win_count_all: shape.number(0),
  card_pvp_rank_datas: shape.listOf(rankEntry),
  /** The draws that count towards a reward card of the special packs. */
  card_special_draw_num: shape.number(0),
  /** Which reward card the special stages offer, and which one the ice lotus stages. */
  card_special_stage_reward_index: shape.index(0),
  card_ice_lotus_stage_reward_index: shape.index(0),
  /** How many trades are left today, and how many changes of the trader. */
  card_deal_count: shape.optional(shape.number()),
  card_deal_change_enemy_count: shape.optional(shape.number()),
  card_deal_enemy_data: shape.nullable(trader),
  /** How many of the first traders have come. These have a fixed order. */
  card_deal_enemy_random_count: shape.index(0),
  /** The cards that are lent for the next fight. */
  temp_ad_card_info: shape.mapOf(cardCount),
  last_alert_card_change_time: shape.past(0),
  /** The broken chains of each sealed card, and the fragments of each winter card. */
  card_unseal_count_dict: shape.counts(),
  card_winter_num_dict: shape.counts(),
  stage_new_year_rewarded_info: shape.marks(),
});
