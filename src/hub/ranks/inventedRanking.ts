import { FileRecord } from '../../core/save/FileRecord';
import type { SaveKey } from '../../core/save/keys';
import { mgrRank } from './mgrRank';
import { RANK_TYPE, type RankedPlayer } from './saved';

interface Rules<Score extends string, Entry> {
  readonly key: SaveKey<Entry[]>;
  /** The field by which the entries are sorted. */
  readonly score: Score;
  readonly makeEntry: (player: RankedPlayer, score: number) => Entry;
  /** What the player has reached. */
  readonly ownScore: () => number;
  /** The first scores of the others; none while their table is missing. */
  readonly firstScores: () => readonly number[];
}

/** The functions of a saved ranking in which everybody but the player is invented. */
export function inventedRanking<Score extends string, Entry extends RankedPlayer & Record<Score, number>>(
  rules: Rules<Score, Entry>,
) {
  const { key, score, makeEntry, ownScore, firstScores } = rules;
  const entries = () => FileRecord.getData(key);
  /** Between equal entries, the player comes first. */
  const save = (changed: readonly Entry[]) => {
    const sorted = changed.toSorted((one, other) => other[score] - one[score] || one.type - other.type);
    const ranked = sorted.map((entry, place) => ({ ...entry, rank: place + 1 }));
    FileRecord.setData(key, ranked);
  };
  const isOwn = ({ uid }: Entry) => uid === mgrRank.uid;
  const invent = (reached: number, index: number) =>
    makeEntry({ uid: `ran_${index + 1}`, name: mgrRank.getRandomName(), rank: -1, type: RANK_TYPE.invented }, reached);
  const makeOwn = () =>
    makeEntry({ uid: mgrRank.uid, name: mgrRank.playerName, rank: -1, type: RANK_TYPE.player }, ownScore());

  /** Invents the ranking, once. */
  function tryInitRank() {
    if (entries().length > 0) return;
    const others = firstScores().map(invent);
    if (others.length > 0) save([...others, makeOwn()]);
  }
  /** Gives the others new scores. `raise` gets each entry with its place among them, from 0. */
  function raiseOthers(raise: (entry: Entry, place: number, others: readonly Entry[]) => number) {
    tryInitRank();
    const others = entries().filter((entry) => !isOwn(entry));
    const raised = others.map((entry, place) => ({ ...entry, [score]: raise(entry, place, others) }));
    save([...entries().filter(isOwn), ...raised]);
  }
  /** Updates the player's own score. */
  function refreshOwn() {
    tryInitRank();
    const own = entries().find(isOwn);
    if (own?.[score] === ownScore()) return;
    const others = entries().filter((entry) => entry !== own);
    save([...others, own ? { ...own, [score]: ownScore() } : makeOwn()]);
  }
  /** The entries from one place to another, both included; the first place is 1. */
  function getRankDatas(first: number, last: number) {
    refreshOwn();
    return entries().slice(first - 1, last);
  }
  const findRankPlayer = (id: string) => entries().find(({ uid }) => uid === id) ?? null;
  return { tryInitRank, raiseOthers, refreshOwn, getRankDatas, findRankPlayer };
}
