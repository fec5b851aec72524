/*
 * Checks the rules of the companion games in `mgrOutside`: drawing a level, awards by score,
 * paying for butterflies, drawing waste and valuing suits. The first two tests pass their rows in
 * directly, while the others start the hub with small tables. The state of `mgrOutside` is static,
 * so a test that depends on the current game starts one or sets the index itself.
 */
import { expect, test, vi } from 'vitest';
import { mgrSuit } from '../../avatar/suits/mgrSuit';
import { _G } from '../../core/_G';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { often, replaceMembers } from '../../core/testing';
import { items } from '../../data/testing';
import { mgrAccompany } from '../../hub/game/mgrAccompany';
import { mgrGame } from '../../hub/game/mgrGame';
import { startHub } from '../../hub/testing';
import { step } from '../../platform/testing';
import { mgrVideoRecorder } from '../../services/share/mgrVideoRecorder';
import type { LajiLevelRow, LajiRow } from '../../tables/accompany';
import { CURRENCY } from '../../tables/items';
import { mgrOutside } from './mgrOutside';

const level = (lowest: number, highest: number) => ({ levelLimit: [lowest, highest] as const, items: [] });
const games = {
  accompany_config_db: { 1: { id: 1, dailyCount: 5, dailyAdvCount: 3, cd: 60, rewardDropIds: [] } },
  accompany_games_db: [{ id: '0', weight: 1, icon: '', bubbleText: '' }],
} satisfies Parameters<typeof startHub>[1];
/**
 * The suits share their parts, so owning one part can begin several suits: the hat belongs to
 * suits 1 and 3, the shoes to 1 and 2. The only idea has one award, which needs 50 points.
 */
const tables = {
  ...games,
  linggan_db: [
    {
      levelLimit: [0, 99],
      butterflyScore: 20,
      butterflyCoins: 15,
      items: [[CURRENCY.diamond, 5]],
      tag1: 1,
      tag1Weight: 2,
    },
  ],
  item_db: items({
    hat: { type: 2, it: [3] },
    shoes: { type: 2, it: [4] },
    plain: { type: 2, it: [0] },
    [CURRENCY.diamond]: {},
    [CURRENCY.coin]: {},
  }),
  suit_db: {
    1: { id: '1', parts: ['hat', 'shoes'] },
    2: { id: '2', parts: ['plain', 'shoes'] },
    3: { id: '3', parts: ['hat'] },
  },
};
const start = () => {
  registry.mgrTwoAnniversary = partly({ tryEndQuest: () => true });
  registry.mgrCollect = partly({ lacksChipsOf: () => false });
  return startHub([mgrSuit, mgrAccompany], tables);
};

test('a level that suits the player is drawn, or else the one before the random start', () => {
  const rows = [level(1, 3), level(4, 6), level(7, 9), level(10, 20), level(21, 30)];
  const drawn = () => often(() => mgrOutside.getGameLevel(rows));
  vi.spyOn(mgrGame, 'getRoleLevel').mockReturnValue(15);
  // Level 15 fits only the row from 10 to 20, so the search ends at index 3 from whatever row it
  // starts.
  expect(drawn()).toEqual(new Set([3]));
  vi.spyOn(mgrGame, 'getRoleLevel').mockReturnValue(99);
  // No row reaches level 99, so the result is the row before the start: start 0 gives (0 + 5 - 1)
  // % 5 = 4, and start 1 gives 0.
  expect(drawn()).toEqual(new Set([0, 1, 2, 3, 4]));
  vi.spyOn(Math, 'random').mockReturnValue(0.999);
  expect(mgrOutside.getGameLevel(rows)).toBe(4);
});

test('a score earns up to three awards', () => {
  const row = {
    levelLimit: [0, 9],
    items: [
      ['a', 1],
      ['b', 2],
      ['c', 3],
      ['d', 4],
    ],
  } as const;
  const ids = (score: number) =>
    mgrOutside
      .getGameAward(row, score)
      .map(({ itemId }) => itemId)
      .join('');
  // The scores lie on both sides of the limits 50, 100 and 150. The row has a fourth item, which
  // even the highest tier leaves out.
  expect([49, 50, 99, 100, 149, 150].map(ids)).toEqual(['', 'a', 'a', 'ab', 'ab', 'abc']);
});

test('each butterfly pays at once, before its coins fly; the end of the game gives one play, five points of experience and the awards', () => {
  const { mItem, mGoal } = start();
  const flown: number[] = [];
  vi.spyOn(_G, 'sendMsg').mockImplementation((name, value) => {
    if (name === 'ADD_COINS_HUDONG_GAME') flown.push((value as { count: number }).count);
  });
  const commit = vi.spyOn(mGoal, 'commit');
  replaceMembers(mgrVideoRecorder, { startRecordGameVideo() {}, stopRecordGameVideo() {} });
  const plays = mgrAccompany.getGameCount();
  mgrOutside.startLingGan();
  for (let caught = 0; caught < 3; caught++) mgrOutside.addButterflyScore();
  // Three butterflies at 15 coins are paid, but no coins have flown, because their timers have not
  // run yet.
  expect([mItem.getItemCount(CURRENCY.coin), flown]).toEqual([45, []]);
  step(0.9);
  // A step of 0.9 seconds passes the delay of 0.8. The flight is only a picture, so the player
  // still has 45 coins.
  expect([mItem.getItemCount(CURRENCY.coin), flown]).toEqual([45, [15, 15, 15]]);
  mgrOutside.decideLingGan();
  // The score of 3 × 20 = 60 earns one award. `finishLingGan` returns the full list although
  // `decideLingGan` has already given it; the count of 5 diamonds below shows that it was not
  // given twice.
  expect(mgrOutside.finishLingGan()).toEqual([{ itemId: CURRENCY.diamond, count: 5 }]);
  expect([mgrOutside.lingGanScore, mgrOutside.lingGanCoins]).toEqual([60, 45]);
  expect(mgrAccompany.getGameCount()).toBe(plays - 1);
  // The player has everything before the result is shown, because the page may be reloaded in between.
  expect([mItem.getItemCount(CURRENCY.experience), mItem.getItemCount(CURRENCY.diamond)]).toEqual([5, 5]);
  expect(commit).toHaveBeenCalledWith('PLAY_GAME');
});

test('a sorting game has special things among the others, if there are any', () => {
  const thing = (bSpe: boolean) => ({ bSpe }) as LajiRow;
  const draw = (things: LajiRow[]) => {
    const row = { ...level(0, 99), lajiCount: 10, speLajiCount: 3 } as unknown as LajiLevelRow;
    startHub([mgrAccompany], { ...games, laji_db: things, laji_level_db: [row] });
    mgrOutside.startLaJi();
    return mgrOutside.createLaJi().map((index) => things[index]!.bSpe);
  };
  // The first three of the ten draws ask for a special thing and the other seven for a normal one.
  // With just two of each in the table, things must repeat.
  const drawn = draw([thing(true), thing(false), thing(false), thing(true)]);
  expect([drawn.length, drawn.filter(Boolean).length]).toEqual([10, 3]);
  // The three draws for special things find nothing and drop out, which leaves 10 - 3 = 7.
  expect(draw([thing(false), thing(false)])).toHaveLength(7);
});

test('a suit is worth the parts that the player owns, or all its parts if these are worth nothing', () => {
  const { mItem } = start();
  // The index is static and may be left over from another game, and the value of a part depends on
  // the idea.
  mgrOutside.curLingGanIndex = 0;
  mItem.addItem('hat', 1);
  mItem.addItem('plain', 1);
  // The hat is worth 6, the shoes 8 and the plain part 0. Suit 1 counts the owned hat alone. The
  // owned part of suit 2 is worth nothing, so all its parts count: 0 + 8. Suit 3 is just the hat.
  expect(['1', '2', '3'].map((id) => mgrOutside.calcSuitShiShangZhi(id))).toEqual([6, 8, 6]);
  const begun: string[] = [];
  const others: string[] = [];
  mgrOutside.getLingGanSuits(begun, others);
  // Each suit has an owned part, so all are begun, in reverse order of the table.
  expect([begun, others]).toEqual([['3', '2', '1'], []]);
});
