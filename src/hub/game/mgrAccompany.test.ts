/*
 * Checks how the companion games are drawn, counted and rewarded, against small tables with one
 * prize and six games. Calling start() begins with a new player, and start(false) starts the hub
 * again on the same record, which shows what was saved. Offers of prizes are caught in a list
 * instead of being shown, so a test decides when each one gets its turn.
 */
import { expect, test, vi } from 'vitest';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { often, replaceMembers } from '../../core/testing';
import { DAY } from '../../core/tools/seconds';
import { drop, items, wait } from '../../data/testing';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { CURRENCY } from '../../tables/items';
import { mgrAlert } from '../mgrAlert';
import { startHub } from '../testing';
import { mgrAccompany } from './mgrAccompany';

/**
 * vi.mock is moved above the imports, so the list that its factory uses has to be created by
 * vi.hoisted.
 */
const turn = vi.hoisted(() => ({ offers: [] as (() => void)[] }));
vi.mock(import('./afterGame'), async (actual) => ({
  ...(await actual()),
  offerInTurn: (show) => void turn.offers.push(show),
}));

/**
 * The visit, game 5, weighs 1000 against 5 for the other games together. It is drawn about 995
 * times in 1000 when it is allowed, so repeated draws without it show that it was left out.
 */
const tables = {
  accompany_config_db: { 1: { id: 1, dailyCount: 5, dailyAdvCount: 3, cd: 60, rewardDropIds: ['50'] } },
  accompany_games_db: ['0', '1', '2', '3', '4', '5'].map((id) => ({ id, weight: id === '5' ? 1000 : 1 })),
  drop_db: { 50: drop('50', ['hat', 1]) },
  item_db: items({ hat: { type: 2, autoSell: true }, [CURRENCY.diamond]: {}, [CURRENCY.coin]: {} }),
};
const start = (isNewPlayer = true) => startHub([mgrAccompany], tables, isNewPlayer);

test('the character starts with skincare and plays five games a day', () => {
  start();
  expect([mgrAccompany.getCurGameId(), mgrAccompany.getGameCount(), mgrAccompany.getAdvCount()]).toEqual(['0', 5, 3]);
  mgrAccompany.randomNextGame(false);
  expect(mgrAccompany.getGameCount()).toBe(5);
  mgrAccompany.randomNextGame();
  start(false);
  expect(mgrAccompany.getGameCount()).toBe(4);
  wait(DAY);
  start(false);
  expect(mgrAccompany.getGameCount()).toBe(5);
});

// Five games use up the day and two more leave the count at 0. The three added then give 3; a
// count that fell to -2 would give 1.
test('an extra game after those of the day does not reduce the games that are bought next', () => {
  start();
  for (let game = 0; game < 7; game++) mgrAccompany.randomNextGame();
  mgrAccompany.addGameCount(3);
  expect(mgrAccompany.getGameCount()).toBe(3);
});

test('the character only visits others after the tutorial, while somebody is left, and no other game is wanted', () => {
  start();
  registry.mgrCollect = partly({ randomNoUnlockContractIdx: () => 3 });
  const drawn = (draw: () => void) => {
    const games = often(() => {
      draw();
      return mgrAccompany.getCurGameId();
    });
    return games.has('5');
  };
  registry.mgrGuide = partly({ isTutorialOver: false });
  expect(drawn(() => mgrAccompany.randomNextGame(false))).toBe(false);
  registry.mgrGuide = partly({ isTutorialOver: true });
  expect(drawn(() => mgrAccompany.randomNextGame(false))).toBe(true);
  // This way of drawing leaves the visit out even when the tutorial is over and somebody is left
  // to visit.
  expect(drawn(() => mgrAccompany.setCurAccompanyGameId())).toBe(false);
  registry.mgrCollect = partly({ randomNoUnlockContractIdx: () => null });
  expect(drawn(() => mgrAccompany.randomNextGame(false))).toBe(false);
});

test('the prize is something that the player does not have, or else money; an ad gives it after the next game', () => {
  const { mItem } = start();
  mgrAccompany.randomNextGame();
  expect(mgrAccompany.getCurReward()).toEqual({ itemId: 'hat', count: 1 });
  replaceMembers(mgrAdv, { checkActive: () => true, statisVideoShow: vi.fn() });
  const openUnasked = vi.fn();
  const alertAdvDialog2 = vi.fn();
  replaceMembers(mgrAlert, { openUnasked, alertAdvDialog2, addAndAlert: ({ itemId }) => mItem.addItem(itemId, 1) });
  mgrAccompany.randomNextGame();
  mgrAccompany.randomNextGame();
  const [first, second] = turn.offers.splice(0);
  first!();
  expect(openUnasked.mock.calls).toEqual([['PanelAccompanyPartAdv', { itemInfo: { itemId: 'hat', count: 1 } }]]);
  // Now that the hat is owned, the prize drawn next can only be money. The second offer still
  // holds the hat, finds it spare when its turn comes, and takes that money instead, so it opens
  // the ad dialog and not the garment panel.
  mgrAccompany.givePrize({ itemId: 'hat', count: 1 });
  // The second game has promised the same hat.
  second!();
  expect([openUnasked.mock.calls.length, alertAdvDialog2.mock.calls.length]).toEqual([1, 1]);
  expect([CURRENCY.diamond, CURRENCY.coin]).toContain(mgrAccompany.getCurReward()?.itemId);
});
