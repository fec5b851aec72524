/** A player who has won everything: what a record contains after years of play, when nothing is left to win. */
import { isPart } from '../../src/avatar/parts/outfits';
import type { GoalId } from '../../src/contracts/rows';
import { POWER } from '../../src/contracts/shared';
import { STORAGE_KEY } from '../../src/core/save/FileRecord';
import { PET_NAME } from '../../src/data/constants/collectIds';
import { isCharacter } from '../../src/data/tables/characters';
import { CURRENCY, ITEM_TYPE } from '../../src/tables/items';
import { QUEST_TYPE } from '../../src/tables/progress';
import type { Game } from './Game';
import { enterHub } from './services';
import { KEYS } from './strangeRecord';

/** These quests only have to be done: they have no reward to collect. */
const WITHOUT_PAY: readonly number[] = [QUEST_TYPE.newFriend, QUEST_TYPE.pvpHonour];
const PURSE = 999_999;
/** More than any character, pet or staff costs. */
const CHIPS = 12;
const TICKETS = 50;
const MANY = 99;

type Tables = Game['registry']['db'];
type Rows = Readonly<Record<string, { readonly id: string | number }>>;

const idsOf = (table: Rows) => Object.values(table).map(({ id }) => id);
const marked = (ids: readonly (string | number)[]) => Object.fromEntries(ids.map((id) => [id, true]));
const counted = (ids: readonly (string | number)[], count: number) => Object.fromEntries(ids.map((id) => [id, count]));
const ALL_PIECES = Array.from({ length: CHIPS }, () => true);

/** Fills the bag, and completes everything that the models count. */
function winEverything({ registry, inside }: Game) {
  const { db, mgrGame } = registry;
  const { mGoal, mItem, mQuest, mUp } = inside.models;
  const reach = (goal: GoalId) => {
    const { actionId, value, targetId } = db.get_goal_db(goal)!;
    mGoal.commit(actionId, value, targetId);
  };
  for (const row of Object.values(db.get_item_db_map())) {
    const { id, type } = row;
    if (type === ITEM_TYPE.house || isPart(row)) mItem.setItem(id, 1);
    if (type === ITEM_TYPE.currency) mItem.setItem(id, /chip|_key|gemstone/.test(id) ? CHIPS : TICKETS);
  }
  for (const row of Object.values(db.get_role_contract_db_map())) {
    if (isCharacter(row)) mgrGame.contractUnlock(row.contractIdx);
  }
  for (const track of ['role_level', 'cat']) {
    while (!mUp.isMax(track)) mUp.lvupAttr(track, undefined, true);
  }
  for (const { id, type, goals } of Object.values(db.get_quest_db_map())) {
    if (type === QUEST_TYPE.daily) continue;
    if (!mQuest.isAccept(id)) mQuest.accept(id);
    if (WITHOUT_PAY.includes(type)) for (const goal of goals) reach(goal);
    else mQuest.commit(id, true);
  }
  for (const money of [CURRENCY.diamond, CURRENCY.coin, CURRENCY.crystal]) mItem.setItem(money, PURSE);
}

const clients = (db: Tables) => ({
  KEY_LAST_LEVEL: { 0: { index: db.get_level_db_arr().length - 1, bPass: true } },
});
const clothes = (db: Tables) => ({
  KEY_SUIT_DATA: marked(Object.keys(db.get_suit_db_map())),
  suitAdProgress: { 0: 4, 1: 4 },
  rewardLotteryIds: Object.keys(db.get_lottery_part_db_map()),
  DIY_UNLOCKED_ITEM_IDS: marked([
    ...idsOf(db.get_make_clothes_model_db_map()),
    ...idsOf(db.get_paint_color_db_map()),
    ...idsOf(db.get_paint_print_db_map()),
    ...idsOf(db.get_paint_hangings_db_map()),
  ]),
  KEY_MANICURE_PARTS: marked(Object.keys(db.get_manicure_part_db_map())),
  KEY_MANICURE_SUIT_DATA: marked(Object.keys(db.get_manicure_shop_suit_db_map())),
  KEY_MANICURE_USED_PARTS: marked(Object.keys(db.get_manicure_part_db_map())),
  DRESS_UP_ROOM_PART_IDS: marked(Object.keys(db.get_dress_up_room_part_db_map())),
});
const friends = (db: Tables) => ({
  pet_ad_unlock_data: marked(Object.values(PET_NAME)),
  shoe_data: { pieces: ALL_PIECES, piecesRuiQiao: ALL_PIECES, piecesShaoNvQiongQu: ALL_PIECES },
  shoe_play_count: MANY,
  npc_data: {
    npc: marked(Object.keys(db.get_cp_npc_map())),
    cp: marked(Object.keys(db.get_cp_npc_fixed_map())),
    testCount: MANY,
  },
  ROLE_TESTED_COUNT: counted(Object.keys(db.get_role_contract_db_map()), CHIPS),
  KEY_ROLE_POWER: Object.fromEntries(
    Object.keys(db.get_role_contract_db_map()).map((id) => [id, marked(Object.values(POWER))]),
  ),
  KEY_CLASS_ROOM_AD_UNLOCKED_ROLE: marked(Object.keys(db.get_class_room_role_db_map())),
  ZHENZHEN_LIFE_ENDING_DATAS: Object.fromEntries(
    db.get_zhenzhen_life_ending_db_arr().map(({ id }) => [id, { bShow: true, bReward: true }]),
  ),
  DREAM_TEST_LIGHTED_PRINTING: marked(Object.keys(db.get_dream_printing_db_map())),
  DANCE_TESTED_DATA: marked(Object.keys(db.get_dance_anim_db_map())),
  DANCE_WITH_ME_TESTED_DATA: marked(Object.keys(db.get_dance_with_me_anim_db_map())),
});
const cards = (db: Tables) => ({
  KEY_CARD_DATA: {
    cardNums: counted(idsOf(db.get_card_db_map()), 9),
    inBattleCardInfo: { 1: 1, 2: 2, 3: 3 },
    stagePassInfo: marked(Object.keys(db.get_card_stage_db_map())),
    stageNewYearPassInfo: marked(Object.keys(db.get_card_new_year_stage_db_map())),
    stageTwoYearsPassInfo: marked(Object.keys(db.get_card_two_years_stage_db_map())),
    stageFestivalPassInfo: marked(Object.keys(db.get_card_special_stage_db_map())),
    gotRewardCardGroupIds: idsOf(db.get_card_group_db_map()),
    isRecordCardConfig: true,
  },
});
const stages = (db: Tables) => ({
  answering_game_current_stage_ids: { 1: 'FINISHED' },
  unlock_dou_fu_level: marked(idsOf(db.get_doufu_level_db_map())),
  dairone_piece_data: ALL_PIECES,
  pei_zheng_energy: 800,
  SKATING_RECODE: {
    _stageDatas: idsOf(db.get_skating_stage_db_map()).map((stageId) => ({ stageId, time: 30 })),
    _unlockSuitIds: idsOf(db.get_skating_suit_db_map()),
    _stageRewardDatas: idsOf(db.get_skating_stage_db_map()),
    _fanFanEnergy: 100,
  },
  RECORD_SUMMER_PARKOUR: { _stageId: 10, _passedStageId: 10, _charmLevel: 10, _energyLevel: 10 },
  role_house_finished_stage_ids: marked(Object.keys(db.get_role_house_stage_db_map())),
  role_house_adv_data: counted(
    Object.values(db.get_house_db_map()).map(({ houseId }) => houseId),
    3,
  ),
  mgrRoleHouseSpecialEvent: { curLevel: 4 },
});

/**
 * Restarts the game for a player who has everything that can be won. Only the gift of the second review is still
 * waiting.
 */
export async function startWithEverything(): Promise<Game> {
  const game = await enterHub();
  winEverything(game);
  game.run(2);

  const { db } = game.registry;
  const record = Object.assign({}, ...[clients, clothes, friends, cards, stages].map((part) => part(db)));
  const unknown = Object.keys(record).filter((name) => !KEYS.some((key) => key.name === name));
  if (unknown.length > 0) throw new Error(`No key has these names: ${unknown}`);
  const changeStorage = (items: Record<string, string>) => {
    items[STORAGE_KEY] = JSON.stringify({ ...JSON.parse(items[STORAGE_KEY]!), ...record });
  };
  return enterHub(game, 60, { changeStorage });
}
