/*
 * Checks the dream rules against small tables made up here, which are set up again before each
 * test. The tests give the player parts or coins through the item model and then read the locks,
 * prices, hearts and tips that follow from what she owns.
 */
import { beforeEach, expect, test } from 'vitest';
import { models } from '../../../data/models/models';
import { startData } from '../../../data/testing';
import { CURRENCY } from '../../../tables/items';
import { mgrDream, SUIT_LOCK } from './mgrDream';

const own = (...ids: string[]) => {
  for (const id of ids) models.mItem.addItem(id, 1);
};

beforeEach(() => {
  startData({
    role_db: {
      her: { id: 'her', suits: ['1', '2'] },
      friend: { id: 'friend', suits: ['3'], preRole: 'her', preRoleHeart: 2 },
      nobody: { id: 'nobody', suits: [] },
    },
    suit_db: {
      1: { id: '1', lotteryParts: ['a', 'b'], prices: [10, 20], talkId: 'story' },
      2: { id: '2', lotteryParts: ['c'], prices: [30] },
      3: { id: '3', lotteryParts: ['d'], prices: [5] },
    },
    item_db: Object.fromEntries([...'abcd', CURRENCY.coin].map((id) => [id, { id, type: 2 }])),
  });
  mgrDream.onload();
});

test("the parts of a character's suits are her hearts, and open the next suit and the next character", () => {
  expect(mgrDream.getAllRole()).toEqual(['her', 'friend']);
  // Suit 1 is the first of a character without a `preRole`, so it is open. Suit 2 waits for suit
  // 1, and suit 3 waits for two hearts of `her`.
  expect(['1', '2', '3'].map((suit) => mgrDream.isUnlockSuit(suit))).toEqual([
    SUIT_LOCK.open,
    SUIT_LOCK.suitBefore,
    SUIT_LOCK.character,
  ]);
  own('b');
  // Only `a` is missing, so the random start of the search cannot change the answer. One owned
  // part selects the second price, 20.
  expect([mgrDream.randomNextPart('1'), mgrDream.getNextPrice('1'), mgrDream.getRoleHeard('her')]).toEqual([
    'a',
    20,
    1,
  ]);
  own('a');
  // Two owned parts make two hearts, exactly the `preRoleHeart` of `friend`, so suit 3 opens
  // together with suit 2.
  expect(['1', '2', '3'].map((suit) => mgrDream.isUnlockSuit(suit))).toEqual([0, 0, 0]);
  // The suit is complete, so the price starts again with the first.
  expect([mgrDream.randomNextPart('1'), mgrDream.getNextPrice('1')]).toEqual([null, 10]);
});

test('a tip is shown while the player can pay for a part or has a story to watch; watched stories are saved', () => {
  expect(mgrDream.isTip).toBe(false);
  models.mItem.addItem(CURRENCY.coin, 10);
  expect([mgrDream.checkSuitTip('1'), mgrDream.isTip]).toEqual([true, true]);
  // The tip of suit 1 now comes from its unwatched story and no longer from the coins. Suit 3 is
  // open too and costs 5 of the 10 coins, which is why the checks from here on ask about suit 1
  // and not `isTip`.
  own('a', 'b');
  expect(mgrDream.checkSuitTip('1')).toBe(true);
  mgrDream.WatchStory('story');
  mgrDream.onload();
  expect([mgrDream.isWatchedStroy('story'), mgrDream.checkSuitTip('1')]).toEqual([true, false]);
});
