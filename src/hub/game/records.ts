/** What the game remembers for single features: dances, nails, the free lottery, and the endings of a story. */
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import type { Saved } from '../../core/save/keys';
import { countOf, countUp, isMarked, mark } from '../../core/save/marks';
import { randomOne } from '../../core/tools/picks';
import { DANCE_UNLOCK_CONTRACT_IDX } from '../../data/constants/features';
import { db } from '../../data/tables/db';
import { SAVED } from '../saved';

// Dancing the same dance this many times unlocks a character.

const DANCES_FOR_CHARACTER = 3;

export const checkDanceIsTested = (danceId: string) => isMarked(SAVED.DANCE_TESTED_DATA, danceId);
export const markDanceTested = (danceId: string) => mark(SAVED.DANCE_TESTED_DATA, danceId);
export const getRecordAdDanceAnswer = (danceId: string) => isMarked(SAVED.AD_DANCE_ANSWER_DATA, danceId);
export const addRecordAdDanceAnswer = (danceId: string) => mark(SAVED.AD_DANCE_ANSWER_DATA, danceId);
export const getRecordDanceCount = (danceId: string) => countOf(SAVED.DANCE_COUNT_DATA, danceId);
export function addRecordDanceCount(danceId: string) {
  const count = countUp(SAVED.DANCE_COUNT_DATA, danceId);
  if (count >= DANCES_FOR_CHARACTER) registry.mgrGame.contractUnlock(DANCE_UNLOCK_CONTRACT_IDX);
  _G.sendMsg('DANCE_COUNT_CHANGED');
}

/** Draws the first nails that are offered, unless there are some. */
export function initManicure() {
  if (FileRecord.getData(SAVED.MANICURE_STAGE_DATA)) return;
  const look = randomOne(Object.values(db.get_manicure_stage_db_map()));
  if (look) FileRecord.setData(SAVED.MANICURE_STAGE_DATA, look);
}

/** Saved nails as they look now, because an update may have changed their pictures. */
export function currentNails<Nails extends { readonly id: number }>(saved: Nails) {
  return db.get_manicure_stage_db_map()[saved.id] ?? saved;
}

// The lottery has one free draw a day.

export const resetLotteryCount = () => FileRecord.setData(SAVED.free_lottery, false);
/** @public For a lottery with one free draw. */
export const isFreeLottery = () => !FileRecord.getData(SAVED.free_lottery);
/** @public For a lottery with one free draw. */
export const setLottery = () => FileRecord.setData(SAVED.free_lottery, true);

// Each ending of the story game has two marks: that it was seen, and that its reward was given.

type Ending = Saved<typeof SAVED.ZHENZHEN_LIFE_ENDING_DATAS>[string];

export function getZhenzhenLifeEndingData(endingId: string | number): Ending {
  return FileRecord.getData(SAVED.ZHENZHEN_LIFE_ENDING_DATAS)[endingId] ?? { bShow: false, bReward: false };
}
/** Sets a mark of an ending. Returns false if it was already set. */
function markEnding(endingId: string | number, field: keyof Ending) {
  const ending = getZhenzhenLifeEndingData(endingId);
  if (ending[field]) return false;
  FileRecord.changeData(SAVED.ZHENZHEN_LIFE_ENDING_DATAS, { [endingId]: { ...ending, [field]: true } });
  return true;
}
export function markZhenzhenLifeEndingShow(endingId: string | number) {
  if (markEnding(endingId, 'bShow')) _G.sendMsg('ZHENZHEN_LIFE_ENDING_SHOW');
}
export function markZhenzhenLifeEndingReward(endingId: string | number) {
  if (markEnding(endingId, 'bReward')) _G.sendMsg('ZHENZHEN_LIFE_ENDING_REWARD_GET');
}
