/** The rankings of the skating stages. Everybody on them but the player is invented, and gets faster every day. */
import { FileRecord } from '../../../core/save/FileRecord';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import type { SkatingStageRankRow } from '../../../tables/running';
import { NO_TIME } from '../constants';
import { type Racer, SAVED, type StageRanking } from '../saved';

/** How the ids of the invented competitors begin. Their number follows. */
const INVENTED = 'ran_';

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

/**
 * The best time that a competitor can ever reach. Each has one of her own: the faster it is, the fewer share it. So
 * however long they practise, they never all end with the same time.
 */
function limitOf(uid: string, { playerCount, initTime: [, slowest], minTime }: Readonly<SkatingStageRankRow>) {
  const share = (Number(uid.slice(INVENTED.length)) - 1) / playerCount;
  return minTime + Math.floor((slowest - minTime + 1) * Math.sqrt(share));
}

/** Invents the rankings that are missing, and those on which somebody is slower or faster than she can be. */
export function tryInitRank() {
  const rankings = record()._pvpRankDatas;
  const isPossible = ({ datas }: StageRanking, row: Readonly<SkatingStageRankRow>) =>
    datas.every(({ uid, time }) => uid === mgrRank.uid || (time <= row.initTime[1] && time >= limitOf(uid, row)));
  const kept = rankings.filter((ranking) => {
    const row = rowOf(ranking.stageId);
    return !row || isPossible(ranking, row);
  });
  const missing = Object.values(db.get_skating_stage_rank_db_map()).filter(
    (row) => !kept.some(({ stageId }) => stageId === row.stageId),
  );
  if (missing.length > 0) save([...kept, ...missing.map(invent)]);
}
function invent(row: Readonly<SkatingStageRankRow>): StageRanking {
  const { stageId, playerCount, initTime } = row;
  const others = Array.from({ length: playerCount }, (_, index) => {
    const uid = `${INVENTED}${index + 1}`;
    const time = Math.max(limitOf(uid, row), Mathf.random(...initTime));
    return { uid, name: mgrRank.getRandomName(), rank: -1, time };
  });
  const own = { uid: mgrRank.uid, name: mgrRank.playerName, rank: -1, time: getStageData(stageId) ?? NO_TIME };
  return { stageId, datas: [...others, own] };
}
/** The player's best time in a stage, in seconds; null if she has never won it. */
export const getStageData = (stageId: number): number | null =>
  record()._stageDatas.find((each) => each.stageId === stageId)?.time ?? null;

/** On a new day, the others have practised, and some get faster. */
export function refreshAllRankData() {
  changeTimes(({ uid, time }, { stageId }) => {
    const row = rowOf(stageId);
    if (!row || uid === mgrRank.uid) return time;
    const gained = Math.max(0, Mathf.random(...row.subTime));
    return Math.max(limitOf(uid, row), time - gained);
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
