/** The ranking of the arena. Everybody on it but the player is invented, and wins a few more fights each day. */
import { FileRecord } from '../../../core/save/FileRecord';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import { RANK_TYPE, type RankEntry, SAVED } from '../saved';
import { getPvpWinCountAll } from './arena';

const INVENTED = 100;

const storedBoard = () => FileRecord.getData(SAVED.card_pvp_rank_datas);
function saveBoard(board: RankEntry[]) {
  FileRecord.setData(SAVED.card_pvp_rank_datas, inOrder(board));
}
/** Between equal entries, the player comes first. */
function inOrder(board: readonly RankEntry[]): RankEntry[] {
  return [...board]
    .sort((one, other) => other.winCount - one.winCount || one.type - other.type)
    .map((entry, place) => ({ ...entry, rank: place + 1 }));
}
const ownEntry = (): RankEntry => ({
  uid: mgrRank.uid,
  name: mgrRank.playerName,
  rank: -1,
  headUrl: mgrRank.getRandomHead(),
  winCount: getPvpWinCountAll(),
  type: RANK_TYPE.player,
});

/** Invents the ranking, once. */
export function tryInitRank() {
  if (storedBoard().length > 0) return;
  const config = db.get_card_config_db(1);
  if (!config) return;
  const invented = Array.from({ length: INVENTED }, (_, index) => ({
    uid: `ran_${index + 1}`,
    name: mgrRank.getRandomName(),
    rank: -1,
    headUrl: mgrRank.getRandomHead(),
    winCount: Mathf.random(config.rankWinCountMin, config.rankWinCountMax),
    type: RANK_TYPE.invented,
  }));
  saveBoard([...invented, ownEntry()]);
}

/** On a new day, the others win a few more fights. */
export function tryAddWinCount() {
  tryInitRank();
  const config = db.get_card_config_db(1);
  if (!config) return;
  const gain = () => Mathf.random(config.rankWinCountAddMin, config.rankWinCountAddMax);
  saveBoard(
    storedBoard().map((entry) => (entry.uid === mgrRank.uid ? entry : { ...entry, winCount: entry.winCount + gain() })),
  );
}

/** Updates the player's own wins. */
export function refreshWinCountRank() {
  tryInitRank();
  const winCount = getPvpWinCountAll();
  const own = findRankPlayer(mgrRank.uid);
  if (own?.winCount === winCount) return;
  const others = storedBoard().filter((entry) => entry !== own);
  saveBoard([...others, own ? { ...own, winCount } : ownEntry()]);
}

/** The entries from one place to another, both included; the first place is 1. */
export function getRankDatas(first: number, last: number): RankEntry[] {
  refreshWinCountRank();
  return storedBoard().slice(first - 1, last);
}
export function findRankPlayer(uid: string): RankEntry | null {
  return storedBoard().find((entry) => entry.uid === uid) ?? null;
}
