/*
 * Runs the real ladder manager on small tables and checks series, ranks, tickets, part awards and
 * the outfits of opponents. Each test begins as a new player; play then feeds in match results,
 * and the state is read back from mgrPvp and the item counts. In the lists of states 1 is the next
 * match, 2 a win and 3 a loss.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { replaceMembers } from '../../../core/testing';
import { DAY } from '../../../core/tools/seconds';
import { models } from '../../../data/models/models';
import { DAILY, items, startData, startManagers, wait } from '../../../data/testing';
import { mgrAlert } from '../../../hub/mgrAlert';
import { CURRENCY } from '../../../tables/items';
import type { PvpRow } from '../../../tables/levels';
import type { GoalRow } from '../../../tables/progress';
import { mgrPvp } from './mgrPvp';

const match: PvpRow = { tag1: 1, tag1Weight: 1, tag2: 0, tag2Weight: 0, score: 25, qualityMin: 2, qualityMax: 3 };
const part = (gid: number, quality: number, worth: number) =>
  ({ type: 2, subType: 1, gid, quality, it: [worth] }) as const;
const goal = (id: string, actionId: GoalRow['actionId'], value: number): GoalRow => ({
  id,
  actionId,
  value,
  targetId: '',
  type: 'min',
  name: id,
});

/**
 * There are five ranks of nine matches. Within a rank the scores rise by 10, from 25 for the first
 * match to 105 for the last.
 */
const tables = {
  item_db: items({
    [CURRENCY.duelTicket]: {},
    [CURRENCY.crystal]: {},
    brows: part(0, 2, 10),
    lashes: part(1, 2, 10),
    hair: part(8, 3, 10),
    gown: part(12, 5, 10),
    lips: part(5, 2, 10),
    pearls: part(10, 2, 10),
    tiara: part(7, 1, 10),
    wings: part(13, 2, 10),
  }),
  part_type_db: {},
  switch_db: { 1: DAILY },
  name_db: [{ name: '星星', name1: '公主' }],
  pvp_db: Object.fromEntries(
    [0, 1, 2, 3, 4].map((rank) => [
      rank,
      Array.from({ length: 9 }, (_, index) => ({ ...match, score: match.score + 10 * index })),
    ]),
  ),
  pvp_base_award_db: [10, 20, 30, 40, 50].map((count) => ({ items: [{ itemId: CURRENCY.crystal, count }] })),
  pvp_part_award_db: {
    gown: { partId: 'gown', goalId: 'second rank', order: 2, statistics: 0 },
    hair: { partId: 'hair', goalId: 'three in a row', order: 1, statistics: 0 },
  },
  goal_db: {
    'second rank': goal('second rank', 'JIN_JI', 2),
    'three in a row': goal('three in a row', 'PVP_ALWAYS_SUC', 3),
  },
} as const;

/**
 * With false the data and the manager start again for a player who already exists, so what is
 * found afterwards comes from the save.
 */
function start(isNewPlayer = true) {
  startData(tables, isNewPlayer);
  startManagers(mgrPvp);
}
/**
 * Gives one answer for each match: true where the win leads to the next rank, otherwise false.
 */
const play = (...results: boolean[]) => results.map((isWon) => mgrPvp.finishPvp(isWon));
const won = true;
const lost = false;

beforeEach(() => {
  // Finished matches give rewards, and the mock takes the place of the window that would show
  // them.
  replaceMembers(mgrAlert, { alertItems: vi.fn() });
  start();
});

test('five wins lead to the next rank; the player gets the rewards at once', () => {
  expect([mgrPvp.totalStar, mgrPvp.duanwei, mgrPvp.curLevelStates, mgrPvp.curFreeTicket]).toEqual([1, 0, [1], 2]);
  expect(play(won, won, won, won, won)).toEqual([false, false, false, false, true]);
  // The total starts at 1, so five wins make 6.
  expect([mgrPvp.totalStar, mgrPvp.duanwei, mgrPvp.curLevelStates]).toEqual([6, 1, [1]]);
  // The last win counts for the new rank.
  expect(models.mItem.getItemCount(CURRENCY.crystal)).toBe(4 * 10 + 20);
});

test('after nine matches without five wins the series starts again, and nothing is lost', () => {
  expect(play(won, won, lost, won, lost, won, lost, lost)).not.toContain(true);
  // Eight matches have brought four wins, one too few, and the ninth is still open.
  expect(mgrPvp.curLevelStates).toEqual([2, 2, 3, 2, 3, 2, 3, 3, 1]);
  play(lost);
  // After the ninth match the total is 1 again, as at the start: the four wins leave no stars
  // behind.
  expect([mgrPvp.curLevelStates, mgrPvp.totalStar]).toEqual([[1], 1]);
});

test('the last rank stays, however many series are won', () => {
  for (let series = 0; series < 4; series++) play(won, won, won, won, won);
  // This is the fifth series. The four before it have led from rank 0 to rank 4, the last one in
  // the tables.
  expect(play(won, won, won, won, won)).not.toContain(true);
  // Five series of five wins on top of the first star make 26.
  expect([mgrPvp.totalStar, mgrPvp.duanwei, mgrPvp.calcRealDuamwei(mgrPvp.totalStar)]).toEqual([26, 4, 5]);
});

test('parts are earned by goals, in order', () => {
  // The field order decides, not the place in the table, where gown stands first.
  expect(mgrPvp.allPvpPartAward).toEqual(['hair', 'gown']);
  // These are three wins, but the loss breaks the row, so the goal for hair stays open.
  play(won, won, lost, won);
  expect([mgrPvp.getPartFrom('hair'), mgrPvp.isPvpAwardCanReceive()]).toEqual(['three in a row', false]);
  // Now the last three matches are wins in a row, which earns hair. They also bring the fifth win
  // of the series, and with it the second rank, which earns gown.
  play(won, won);
  expect([mgrPvp.getPartFrom('hair'), mgrPvp.getPartFrom('gown'), mgrPvp.isPvpAwardCanReceive()]).toEqual([
    null,
    null,
    true,
  ]);
  // Once the parts are owned nothing is left to receive, although the goals are still reached.
  for (const partId of mgrPvp.allPvpPartAward) models.mItem.addItem(partId, 1);
  expect([mgrPvp.isAllPartsGetted, mgrPvp.isPvpAwardCanReceive()]).toEqual([true, false]);
});

test('the series is saved; free tickets never pile up, but other tickets stay', () => {
  mgrPvp.join();
  play(won, lost);
  models.mItem.addItem(CURRENCY.duelTicket, 7);
  wait(DAY);
  start(false);
  // The 7 added tickets and the 2 free ones of the new day make 9. If the free tickets of the
  // first day were kept as well, there could be more.
  expect([mgrPvp.isJoin, mgrPvp.curLevelStates, mgrPvp.curFreeTicket]).toEqual([true, [2, 3, 1], 9]);
});

// Each part is worth 10, so brows, lashes and hair make 30. That covers the score of 25 at index
// 0. Index 1 needs 35, so one more part is added. Index 8 allows 105, more than the parts are
// worth together, so both lips and pearls are worn.
test.each([
  { index: 0, extras: 0 },
  { index: 1, extras: 1 },
  { index: 8, extras: 2 },
])('an opponent wears what match $index allows, until her score is used up', ({ index, extras }) => {
  // The choice is random, so one outfit would prove little; forty are made for each case.
  for (let made = 0; made < 40; made++) {
    const outfit = mgrPvp.randomParts(0, index);
    // The gown is too good for her and the tiara too plain; wings are never chosen.
    expect(outfit.slice(0, 3)).toEqual(['brows', 'lashes', 'hair']);
    const others = outfit.slice(3);
    // The check is turned round on purpose: the extra parts must be among these two, in either
    // order, and may be fewer. The next line fixes their number.
    expect(['lips', 'pearls']).toEqual(expect.arrayContaining(others));
    expect(others).toHaveLength(extras);
  }
});
