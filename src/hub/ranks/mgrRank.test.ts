/*
 * Plays through the life of the invented boards. A score goes in through `commit`, opening a board
 * invents its rows, and a further `mgrRank.onload` stands for a restart, because it reads the
 * boards back from the save. The tests compare what survives these steps: rows, podium, name and
 * id.
 */
import { beforeEach, expect, test } from 'vitest';
import { startWardrobe } from '../../avatar/testing';
import { plantInRecord } from '../../core/save/testing';
import { BOARD, type Board, calcRank, getRankPercent } from './boards';
import { mgrRank } from './mgrRank';

/**
 * Names are drawn as a `name` plus a `name1`, each picked on its own, such as "Annbea", so four
 * rows give 16 names.
 */
const NAMES = ['Ann', 'Bea', 'Cleo', 'Dora'].map((name) => ({ name, name1: name.toLowerCase() }));

beforeEach(() => {
  startWardrobe({ item_db: {}, name_db: NAMES });
  // Draws the player's name from the table if none is saved, so the tables have to be in place
  // before.
  mgrRank.onload();
});

/**
 * Opens the board only while it is empty. Repeated calls thus return the same rows until `commit`
 * or `onload` clears them.
 */
const boardOf = (board: Board) => {
  if (!mgrRank.rankDatas[board]?.length) mgrRank.requestRankData(board);
  return mgrRank.rankDatas[board]!;
};
const summary = (board: Board) => boardOf(board).map(({ rank, score }) => [rank, score]);
const ownPlace = (board: Board) => boardOf(board).findIndex(({ selfFlag }) => selfFlag);

test.each([
  [BOARD.duels, 0, 62_501],
  [BOARD.duels, 24, 101],
  [BOARD.duels, 25, 1],
  [BOARD.duels, 30, 1],
  [BOARD.level, 99, 2],
  [BOARD.level, 0, 63_096],
  [BOARD.likes, 19_998, 3],
])('on board %i the score %i gives the place %i', (board, score, place) => {
  expect(calcRank(board, score)).toBe(place);
});

test('a place is worth more the closer it is to the first', () => {
  expect([99_999, 31_251, 1].map((place) => getRankPercent(BOARD.duels, place))).toEqual([0, 0.5, 1]);
});

test('a new player stands among equals, below one with a point more', () => {
  const first = calcRank(BOARD.level, 2);
  // The equals go from `first` + 2 to `first` + 20; no row has the place right after `first`.
  const equals = Array.from({ length: 19 }, (_, index) => [first + index + 2, 1]);
  expect(summary(BOARD.level)).toEqual([[first, 2], ...equals]);
  // Fails both for the top row, 0, and for a missing own row, -1.
  expect(ownPlace(BOARD.level)).toBeGreaterThan(0);
  expect(boardOf(BOARD.level)[ownPlace(BOARD.level)]).toMatchObject({ name: mgrRank.playerName, uid: mgrRank.uid });
  expect(boardOf(BOARD.level).filter(({ name }) => name === mgrRank.playerName)).toHaveLength(1);
});

test('the champions stay until the player takes first place and stands on the podium too', () => {
  mgrRank.commit(24);
  boardOf(BOARD.duels);
  const champions = mgrRank.headRankData[BOARD.duels]!;
  expect(champions.map(({ rank, score }) => [rank, score])).toEqual([
    [1, 25],
    [1, 25],
    [1, 25],
  ]);
  // An equal score passes the check in `commit` and clears the board, but the podium already has
  // three rows and is kept.
  mgrRank.commit(24);
  boardOf(BOARD.duels);
  mgrRank.onload();
  expect(mgrRank.headRankData[BOARD.duels]).toEqual(champions);

  // 25 gives place 1, so opening the board replaces the podium with its first three rows.
  mgrRank.commit(25);
  expect(summary(BOARD.duels)).toEqual(Array.from({ length: 20 }, (_, index) => [index + 1, 25]));
  expect(ownPlace(BOARD.duels)).toBe(0);
  expect(mgrRank.headRankData[BOARD.duels]).toEqual(boardOf(BOARD.duels).slice(0, 3));
});

test('a board survives a restart, until the player gets a score that is no worse', () => {
  mgrRank.commit(10, BOARD.level);
  const rows = boardOf(BOARD.level);
  // 9 is below the saved 10, so `commit` returns before it touches the board.
  mgrRank.commit(9, BOARD.level);
  mgrRank.onload();
  expect(mgrRank.rankDatas[BOARD.level]).toEqual(rows);
  mgrRank.commit(11, BOARD.level);
  mgrRank.onload();
  expect(mgrRank.rankDatas[BOARD.level]).toEqual([]);
  expect(boardOf(BOARD.level)[ownPlace(BOARD.level)]?.score).toBe(11);
});

test('a board whose score differs from the record is invented again', () => {
  boardOf(BOARD.level);
  // The list goes by board. The saved own row still shows the earlier score, and `onload` clears
  // the board because the two differ.
  plantInRecord({ KEY_PLAYER_SCORE: [null, 40] });
  mgrRank.onload();
  expect(mgrRank.rankDatas[BOARD.level]).toEqual([]);
});

test('name and id are invented once', () => {
  const { playerName, uid } = mgrRank;
  mgrRank.onload();
  expect([mgrRank.playerName, mgrRank.uid]).toEqual([playerName, uid]);
  expect(uid).toMatch(/^[\da-f-]{36}$/);
});
