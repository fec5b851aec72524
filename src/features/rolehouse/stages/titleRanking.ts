/** The ranking by titles. Everybody on it but the player is invented, and can get a title each day. */
import { FileRecord } from '../../../core/save/FileRecord';
import { Mathf } from '../../../core/tools/Mathf';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import { RANK_TYPE, SAVED, type TitleRank } from './saved';

const storedBoard = () => FileRecord.getData(SAVED.role_house_stage_rank_datas);
function saveBoard(board: readonly TitleRank[]) {
  FileRecord.setData(SAVED.role_house_stage_rank_datas, inOrder(board));
}
/** Between equal entries, the player comes first. */
function inOrder(board: readonly TitleRank[]): TitleRank[] {
  return [...board]
    .sort((one, other) => other.titleCount - one.titleCount || one.type - other.type)
    .map((entry, place) => ({ ...entry, rank: place + 1 }));
}
const ownEntry = (): TitleRank => ({
  uid: mgrRank.uid,
  name: mgrRank.playerName,
  rank: -1,
  titleCount: calcOwnTitleCount(),
  type: RANK_TYPE.player,
});

/** How many different titles the player has. */
export function calcOwnTitleCount(): number {
  return Object.keys(db.get_role_house_stage_title_db_map()).filter((id) => models.mItem.isOwned(id)).length;
}

/** Invents the ranking, once. */
export function tryInitRank() {
  if (storedBoard().length > 0) return;
  const config = db.get_role_house_stage_config_db('1');
  if (!config) return;
  const count = Mathf.random(config.rankPlayerCountMin, config.rankPlayerCountMax);
  const invented = Array.from({ length: count }, (_, index) => ({
    uid: `ran_${index + 1}`,
    name: mgrRank.getRandomName(),
    rank: -1,
    titleCount: Mathf.random(config.rankTitleCountMin, config.rankTitleCountMax),
    type: RANK_TYPE.invented,
  }));
  saveBoard([...invented, ownEntry()]);
}

/**
 * On a new day, the others may have got more titles. The first can get all of them, and the last hardly any, so that
 * they never all end with the same number.
 */
export function tryAddTitleCount() {
  tryInitRank();
  const config = db.get_role_house_stage_config_db('1');
  if (!config) return;
  const own = storedBoard().filter(({ uid }) => uid === mgrRank.uid);
  const others = storedBoard().filter(({ uid }) => uid !== mgrRank.uid);
  const raise = ({ titleCount }: TitleRank, place: number) => {
    const limit = Math.ceil(config.maxTitleCount * (1 - place / others.length));
    return Math.min(limit, titleCount + Mathf.random(config.rankTitleCountAddMin, config.rankTitleCountAddMax));
  };
  saveBoard([...own, ...others.map((entry, place) => ({ ...entry, titleCount: raise(entry, place) }))]);
}

/** Updates the number of the player's own titles. */
export function refreshTitleCountRank() {
  tryInitRank();
  const titleCount = calcOwnTitleCount();
  const own = findRankPlayer(mgrRank.uid);
  if (own?.titleCount === titleCount) return;
  const others = storedBoard().filter((entry) => entry !== own);
  saveBoard([...others, own ? { ...own, titleCount } : ownEntry()]);
}

/** The entries from one place to another, both included; the first place is 1. */
export function getRankDatas(first: number, last: number): TitleRank[] {
  refreshTitleCountRank();
  return storedBoard().slice(first - 1, last);
}
export function findRankPlayer(uid: string): TitleRank | null {
  return storedBoard().find((entry) => entry.uid === uid) ?? null;
}
