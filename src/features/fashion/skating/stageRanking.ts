/** The rankings of the skating stages. Everybody on them but the player is invented, and gets faster every day. */
import { FileRecord } from '../../../core/save/FileRecord';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import type { SkatingStageRankRow } from '../../../tables/running';
import { NO_TIME } from '../constants';
import { type Racer, SAVED, type StageRanking } from '../saved';

const record = () => FileRecord.getData(SAVED.SKATING_RECODE);
const rankingOf = (stageId: number) => record()._pvpRankDatas.find((each) => each.stageId === stageId);
const rowOf = (stageId: number) =>
  Object.values(db.get_skating_stage_rank_db_map()).find((row) => row.stageId === stageId);

function save(rankings: readonly StageRanking[]) {
  const sorted = rankings.map(({ stageId, datas }) => ({ stageId, datas: inOrder(datas) }));
  FileRecord.changeData(SAVED.SKATING_RECODE, { _pvpRankDatas: sorted });
}
function inOrder(racers: readonly Racer[]): Racer[] {
  return racers.toSorted((one, other) => one.time - other.time).map((racer, place) => ({ ...racer, rank: place + 1 }));
}
function changeTimes(timeOf: (racer: Racer, ranking: StageRanking) => number) {
  const changed = (ranking: StageRanking) => ({
    ...ranking,
    datas: ranking.datas.map((racer) => ({ ...racer, time: timeOf(racer, ranking) })),
  });
  save(record()._pvpRankDatas.map(changed));
}

/** Invents the rankings that are missing, and those on which somebody has taken longer than the clock allows. */
export function tryInitRank() {
  const rankings = record()._pvpRankDatas;
  const isPossible = ({ datas }: StageRanking, { initTime: [, slowest] }: Readonly<SkatingStageRankRow>) =>
    datas.every(({ uid, time }) => uid === mgrRank.uid || time <= slowest);
  const kept = rankings.filter((ranking) => {
    const row = rowOf(ranking.stageId);
    return !row || isPossible(ranking, row);
  });
  const missing = Object.values(db.get_skating_stage_rank_db_map()).filter(
    (row) => !kept.some(({ stageId }) => stageId === row.stageId),
  );
  if (missing.length > 0) save([...kept, ...missing.map(invent)]);
}
function invent({ stageId, playerCount, initTime }: Readonly<SkatingStageRankRow>): StageRanking {
  const others = Array.from({ length: playerCount }, (_, index) => ({
    uid: `ran_${index + 1}`,
    name: mgrRank.getRandomName(),
    rank: -1,
    time: Mathf.random(...initTime),
  }));
  const own = { uid: mgrRank.uid, name: mgrRank.playerName, rank: -1, time: getStageData(stageId) ?? NO_TIME };
  return { stageId, datas: [...others, own] };
}
/** The player's best time in a stage, in seconds; null if she has never won it. */
export const getStageData = (stageId: number): number | null =>
  record()._stageDatas.find((each) => each.stageId === stageId)?.time ?? null;

/**
 * On a new day, the others have practised and get faster. Each has a limit of her own, between the best possible time
 * and the slowest one, so that they never all end with the same time.
 */
export function refreshAllRankData() {
  changeTimes((racer, { stageId, datas }) => {
    const row = rowOf(stageId);
    if (!row || racer.uid === mgrRank.uid) return racer.time;
    const place = datas.filter(({ uid }) => uid !== mgrRank.uid).indexOf(racer);
    const spread = row.initTime[1] - row.minTime;
    const limit = row.minTime + Math.floor((place / row.playerCount) * spread);
    return Math.min(racer.time, Math.max(limit, racer.time - Mathf.random(...row.subTime)));
  });
}
/** Updates the player's own time. */
export function refreshRankData(changedStage: number) {
  const best = getStageData(changedStage) ?? NO_TIME;
  changeTimes(({ uid, time }, { stageId }) => (stageId === changedStage && uid === mgrRank.uid ? best : time));
}

export function getRankDatas(stageId: number, uid: string): Racer | null {
  return rankingOf(stageId)?.datas.find((racer) => racer.uid === uid) ?? null;
}
/** The first places, as many as the stage shows. */
export function getStageRandDatas(stageId: number): Racer[] | null {
  const ranking = rankingOf(stageId);
  const row = rowOf(stageId);
  return ranking && row ? ranking.datas.slice(0, row.showCount) : null;
}
