/** How far the player has come on the paths and against the bosses. */
import type { CardId } from '../../../contracts/rows';
import { FileRecord } from '../../../core/save/FileRecord';
import type { SaveKey } from '../../../core/save/keys';
import { countOf, countUp, isMarked, mark } from '../../../core/save/marks';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { CARD_STAGE_TYPE } from '../../../tables/card-stages';
import { type GivenCards, SAVED } from '../saved';
import { addCardNum } from './collection';
import { cardRecord, changeCardRecord, changeSaved } from './record';
import { giveCards } from './rewards';

/** Statistics event: a piece of a winter card was won. */
const WINTER_PIECE = 52004;

type StageId = number;
type Marks = Readonly<Record<StageId, true>>;

// The paths, whose stages are played in the order of their ids.

export function getCardNormalStageIds() {
  return idsOf(db.get_card_stage_db_map(), CARD_STAGE_TYPE.normal);
}
export function getCardFestivalStageIds() {
  return idsOf(db.get_card_stage_db_map(), CARD_STAGE_TYPE.festival);
}
export function getCardTwoYearsStageIds() {
  return idsOf(db.get_card_two_years_stage_db_map(), CARD_STAGE_TYPE.twoYears);
}
export function getCardNewYearStageIds(): StageId[] {
  return Object.keys(db.get_card_new_year_stage_db_map()).map(Number);
}
function idsOf(stages: Readonly<Record<StageId, { readonly id: StageId; readonly type: number }>>, type: number) {
  return Object.values(stages)
    .filter((stage) => stage.type === type)
    .map(({ id }) => id);
}

/** The next stage of a path; undefined when all are passed. */
export function getCurNormalStageId() {
  return firstWithout(cardRecord().stagePassInfo, getCardNormalStageIds());
}
/** Whether the player has never won a stage of the normal path. Until then a guide leads her to the first one. */
export function isBeforeFirstWin() {
  return getCurNormalStageId() === getCardNormalStageIds()[0];
}
export function getCurFestivalStageId() {
  return firstWithout(cardRecord().stageFestivalPassInfo, getCardFestivalStageIds());
}
export function getCurTwoYearsStageId() {
  return firstWithout(cardRecord().stageTwoYearsPassInfo, getCardTwoYearsStageIds());
}
export function getCurNewYearStageId() {
  return firstWithout(cardRecord().stageNewYearPassInfo, getCardNewYearStageIds());
}
function firstWithout(marks: Marks, stageIds: readonly StageId[]) {
  return stageIds.find((stageId) => !marks[stageId]);
}

/**
 * Marks a stage of the normal or the festival's path as passed. Gives its rewards other than the item, and returns the
 * cards.
 */
export function markCardStagePass(stageId: StageId): GivenCards | null {
  const stage = db.get_card_stage_db(stageId);
  if (!stage) return null;
  changeCardRecord((record) => {
    record[stage.type === CARD_STAGE_TYPE.festival ? 'stageFestivalPassInfo' : 'stagePassInfo'][stageId] = true;
  });
  const { collectReward2, collectReward3, fragmentReward } = stage;
  return giveCards({ collectReward2, collectReward3, fragmentReward });
}

export function markCardTwoYearStagePass(stageId: StageId) {
  changeCardRecord((record) => {
    record.stageTwoYearsPassInfo[stageId] = true;
  });
}
export function ismarkCardTwoYearStagePass(stageId: StageId) {
  return stageId in cardRecord().stageTwoYearsPassInfo;
}
/** Notes that the card of an anniversary stage was taken. */
export function markCardTwoYearStageReward(stageId: StageId) {
  changeCardRecord((record) => {
    record.stageTwoYearsRewardInfo[stageId] = true;
  });
}
export function ismarkCardTwoYearStageReward(stageId: StageId) {
  return stageId in cardRecord().stageTwoYearsRewardInfo;
}

export function markCardNewYearStagePass(stageId: StageId) {
  changeCardRecord((record) => {
    record.stageNewYearPassInfo[stageId] = true;
  });
}
/** Notes that the card of a new-year stage was taken. */
export function markCardNewYearStageCardRewardReceived(stageId: StageId) {
  mark(SAVED.stage_new_year_rewarded_info, stageId);
}
/** Whether the stage is passed, but its card has not been taken. */
export function checkNewYearStageRewardCouldReceive(stageId: StageId) {
  const isPassed = stageId in cardRecord().stageNewYearPassInfo;
  return isPassed && !isMarked(SAVED.stage_new_year_rewarded_info, stageId);
}

/** For developers: passes all stages. */
export function passAllStage() {
  changeCardRecord((record) => {
    for (const id of getCardNormalStageIds()) record.stagePassInfo[id] = true;
    for (const id of getCardFestivalStageIds()) record.stageFestivalPassInfo[id] = true;
    for (const id of getCardNewYearStageIds()) record.stageNewYearPassInfo[id] = true;
    for (const id of getCardTwoYearsStageIds()) record.stageTwoYearsPassInfo[id] = true;
  });
}

// The bosses, whose reward cards come in turn.

/** The reward card that the special stages offer now, as an index. */
export function getCardSpecialStageRewardIndex() {
  return FileRecord.getData(SAVED.card_special_stage_reward_index);
}
export function addCardSpecialStageRewardIndex() {
  offerNext(SAVED.card_special_stage_reward_index, db.get_card_config_db(1).cardSpecialStageRewardCardIds);
}
/** The reward card that the ice lotus stages offer now, as an index. */
export function getCardIceLotusStageRewardIndex() {
  return FileRecord.getData(SAVED.card_ice_lotus_stage_reward_index);
}
export function addCardIceLotusStageRewardIndex() {
  offerNext(SAVED.card_ice_lotus_stage_reward_index, db.get_card_config_db(1).cardIceLotusStageRewardCardIds);
}
function offerNext(key: SaveKey<number>, cards: readonly CardId[]) {
  const next = FileRecord.getData(key) + 1;
  FileRecord.setData(key, next < cards.length ? next : 0);
}

/** Breaks one chain of a sealed card. */
export function addCardUnsealCount(cardId: CardId) {
  countUp(SAVED.card_unseal_count_dict, cardId);
}
export function getCardUnsealCount(cardId: CardId) {
  return countOf(SAVED.card_unseal_count_dict, cardId);
}
/** Gives the player the freed card, which is then sealed again for the next time. */
export function getCardUnseal(cardId: CardId) {
  exchange(SAVED.card_unseal_count_dict, cardId);
}

export function addCardWinterFragmentNum(cardId: CardId) {
  GameStatistics.statisCommonEvent(WINTER_PIECE, cardId);
  countUp(SAVED.card_winter_num_dict, cardId);
}
export function getCardWinterFragmentNum(cardId: CardId) {
  return countOf(SAVED.card_winter_num_dict, cardId);
}
/** Gives the player a winter card for its fragments. */
export function getCardWinter(cardId: CardId) {
  exchange(SAVED.card_winter_num_dict, cardId);
}

function exchange(key: SaveKey<Record<CardId, number>>, cardId: CardId) {
  addCardNum(cardId);
  changeSaved(key, (counts) => {
    counts[cardId] = 0;
  });
}
