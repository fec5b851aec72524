/*
 * Runs the models for the bag, the drops and the timed refills together on small tables that each
 * test passes to `startData`. One listener, shared by all tests, notes every `ITEM_CHANGE`, and
 * the clean-up after each test empties that list, so the tests do not depend on their order. A
 * second `startData` with `false` keeps the saved record, which is how a test plays a later
 * edition on top of an older one.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Mathf } from '../../core/tools/Mathf';
import { CURRENCY, DROP_LOOP, DROP_TYPE, ITEM_TYPE } from '../../tables/items';
import { SWITCH_TYPE } from '../../tables/progress';
import { db } from '../tables/db';
import { drop, items, listen, posted, startData, wait } from '../testing';

/**
 * The bag ignores items without a row, so a table with this dress also needs `coin`, or the sale
 * would bring nothing.
 */
const dress = { autoSell: true, sellItemId: 'coin', sellPrice: 10 };

/** Every change of a count, in order. */
const changes: [id: string, from: number, to: number, reason?: number][] = [];
// The values are copied because the record is lent from a pool and reused after sending.
listen({ ITEM_CHANGE: ({ itemId, lastCount, count, reason }) => changes.push([itemId, lastCount, count, reason]) });
afterEach(() => {
  changes.length = 0;
  db.cop.b_open_statics_item = 0;
  vi.restoreAllMocks();
});

// Of the first 3 copies one is kept and 2 are sold for 20 coins. The sale is made before the dress
// is counted, so its message comes first. The next 2 are both spare: 20 more coins, and no message
// for the dress. The reason 7 stays with the dress.
test('the player keeps only one copy of a dress, the others are sold first', () => {
  const { mItem } = startData({ item_db: items({ dress, coin: {} }) });
  mItem.addItem('dress', 3, 7);
  mItem.addItem('dress', 2, 7);
  expect(changes).toEqual([
    ['coin', 0, 20, 0],
    ['dress', 0, 1, 7],
    ['coin', 20, 40, 0],
  ]);
});

test('a present reports what it has brought', () => {
  const { mItem } = startData({ item_db: items({ dress, coin: {} }) });
  // The worth is worked out before the item is added. Otherwise the first dress would already
  // count as owned and be reported as coins.
  expect([mItem.give({ itemId: 'dress', count: 1 }), mItem.give({ itemId: 'dress', count: 1 })]).toEqual([
    { itemId: 'dress', count: 1 },
    { itemId: 'coin', count: 10 },
  ]);
  expect(mItem.getAllItemInBag()).toEqual({ dress: 1, coin: 10 });
});

test('what the player cannot pay changes nothing; a price of 0 is always paid', () => {
  const { mItem } = startData({ item_db: items({ coin: { initCount: 5 } }) });
  expect([mItem.subItem('coin', 6), mItem.subItem('coin', 0), mItem.subItem('coin', 5), mItem.isOwned('coin')]).toEqual(
    [false, true, true, false],
  );
  // NaN needs its own check in `addItem`, because `NaN <= 0` is false and the count would be
  // spoiled for good.
  for (const count of [0, -1, Number.NaN]) mItem.addItem('coin', count);
  expect(changes).toEqual([['coin', 5, 0, undefined]]);
});

test('first counts are given once, also for items that come with a later edition', () => {
  const { mItem } = startData({ item_db: items({ coin: { initCount: 5 } }) });
  mItem.subItem('coin', 5);
  // The coins stay at 0 because the record has an entry for them, even an empty one. Only an item
  // without an entry gets its first count.
  const again = startData({ item_db: items({ coin: { initCount: 5 }, gem: { initCount: 2 } }) }, false);
  expect(again.mItem.getAllItemInBag()).toEqual({ coin: 0, gem: 2 });
});

const pack = (wrapId: string) => ({ type: ITEM_TYPE.pack, wrapId });

test('packs are opened completely, even nested ones, and one that contains itself comes to an end', () => {
  const { mItem } = startData({
    item_db: items({ big: pack('1'), small: pack('2'), endless: pack('3'), coin: {}, gem: {} }),
    drop_db: { 1: drop('1', ['small', 2], ['gem', 1]), 2: drop('2', ['coin', 5]), 3: drop('3', ['endless', 1]) },
  });
  // Each of the 2 big packs holds 2 small ones with 5 coins each, so 4 × 5 = 20 coins. The gains
  // are listed one by one, not summed up.
  const gains = mItem.addWrapItemToList('big', 2, 25);
  expect(gains.map(({ itemId, count }) => `${itemId} ${count}`)).toEqual([
    ...['coin 5', 'coin 5', 'gem 1'],
    ...['coin 5', 'coin 5', 'gem 1'],
  ]);
  expect(mItem.getAllItemInBag()).toEqual({ coin: 20, gem: 2 });
  expect(mItem.addWrapItemToList('endless', 1)).toEqual([]);
});

test('no pack stays closed, whoever gives it, nor one that an older game has left in the bag', () => {
  const coin = {};
  const drop_db = { 1: drop('1', ['coin', 5]) };
  const older = startData({ item_db: items({ present: {}, coin }), drop_db });
  older.mItem.addItem('present', 2);
  // The same item is now a pack. The start takes the 2 old ones out of the bag and opens them, for
  // 2 × 5 coins.
  const { mItem } = startData({ item_db: items({ present: pack('1'), coin }), drop_db }, false);
  expect(mItem.getAllItemInBag()).toEqual({ coin: 10 });
  mItem.addItem('present', 1);
  expect(mItem.getAllItemInBag()).toEqual({ coin: 15 });
});

test('currencies are counted if there is a reason and the statistics want them', () => {
  // Neither of the last two may be counted: `some_chip` is not a number, and 9 is not a currency.
  const { mItem } = startData({ item_db: items({ [CURRENCY.coin]: {}, some_chip: {}, 9: { type: ITEM_TYPE.plain } }) });
  const spendAll = () => {
    for (const id of [CURRENCY.coin, 'some_chip', '9']) mItem.addItem(id, 3, 6);
    mItem.addItem(CURRENCY.coin, 3);
    mItem.subItem(CURRENCY.coin, 2, 8);
  };
  spendAll();
  expect(posted).toEqual([]);
  db.cop.b_open_statics_item = 1;
  spendAll();
  expect(posted).toEqual([
    ['coinChange', CURRENCY.coin, '1', '3', '6'],
    ['coinChange', CURRENCY.coin, '0', '2', '8'],
  ]);
});

test('an item refills up to its limit, and a started step counts towards the next refill', () => {
  const { mItem, mAutoIncreaseItem } = startData({
    item_db: items({ like: { initCount: 0 }, most: { initCount: 5 } }),
    auto_increase_db: { like: { itemId: 'like', increaseDelta: 300, increaseCount: 1, maxCheckItemId: 'most' } },
  });
  // After 1000 seconds 3 steps of 300 are done and 100 seconds are left over; 199 more are one too
  // few, and the next one completes the step. The 9999 seconds would lead far beyond 5, so the
  // count stops there and the remainder is dropped.
  const counts = [1000, 199, 1, 9999, 299].map((seconds) => {
    wait(seconds);
    return mItem.getItemCount('like');
  });
  expect(counts).toEqual([3, 3, 4, 5, 5]);
  mItem.subItem('like', 1);
  wait(299);
  expect(mItem.getItemCount('like')).toBe(4);
  const next = mAutoIncreaseItem.getNextTime('like');
  wait(1);
  // The count must be read first, since reading it does the refill that moves the next time on by
  // 300.
  expect([mItem.getItemCount('like'), mAutoIncreaseItem.getNextTime('like') - next]).toEqual([5, 300]);
});

test('a refill that is new in an edition also works for players of the old one', () => {
  const item_db = items({ like: {} });
  startData({ item_db });
  const auto_increase_db = { like: { itemId: 'like', increaseDelta: 60, increaseCount: 2 } };
  const { mItem } = startData({ item_db, auto_increase_db }, false);
  // The second start begins the clock for the new row, so 120 seconds give 2 steps of 2.
  wait(120);
  expect(mItem.getItemCount('like')).toBe(4);
});

test('drops', () => {
  const entries = (...rates: number[]) => rates.map((rate, index) => ({ id: `${index}`, min: 1, max: 1, rate }));
  const inOrder = (id: string, loop: 0 | 1 | 2) => ({ id, type: DROP_TYPE.inOrder, loop, items: entries(0, 0, 0) });
  const { mDrop } = startData({
    drop_db: {
      each: { id: 'each', type: DROP_TYPE.eachByChance, items: entries(10_000, 5000, 0) },
      one: { id: 'one', type: DROP_TYPE.oneByWeight, items: entries(5000, 3000) },
      unknown: { id: 'unknown', type: 9 as never, items: entries(10_000) },
      stop: inOrder('stop', DROP_LOOP.stop),
      restart: inOrder('restart', DROP_LOOP.restart),
      repeatLast: inOrder('repeatLast', DROP_LOOP.repeatLast),
    },
  });
  const drawn = (id: string, roll = 1, preview = false) => {
    // The fixed roll also becomes the count of each reward, so only the indexes are compared.
    vi.spyOn(Mathf, 'random').mockReturnValue(roll);
    return mDrop.makeDrop(id, preview).map(({ index }) => index);
  };
  expect([drawn('each', 5000), drawn('each', 5001)]).toEqual([[0, 1], [0]]);
  // The rates share one roll: up to 5000 is the first entry, the next 3000 are the second, and
  // from 8001 on there is nothing.
  expect([5000, 5001, 8000, 8001].map((roll) => drawn('one', roll))).toEqual([[0], [1], [1], []]);
  expect(drawn('unknown')).toEqual([]);
  const rounds = (id: string) => [1, 2, 3, 4, 5].flatMap(() => drawn(id));
  // These previews must not move the drop on, or the rounds below would not start at 0.
  expect([drawn('stop', 1, true), drawn('stop', 1, true)]).toEqual([[0], [0]]);
  expect(['stop', 'restart', 'repeatLast'].map(rounds)).toEqual([
    [0, 1, 2],
    [0, 1, 2, 0, 1],
    [0, 1, 2, 2, 2],
  ]);
});

test('a drop skips clothes that the player has, as long as it holds something else', () => {
  const entries = ['hat', 'dress', 'scarf'].map((id) => ({ id, min: 1, max: 1, rate: 3333 }));
  const { mDrop, mItem } = startData({
    item_db: items({ hat: dress, dress, scarf: dress, coin: {} }),
    drop_db: {
      turns: { id: 'turns', type: DROP_TYPE.inOrder, items: entries },
      one: { id: 'one', type: DROP_TYPE.oneByWeight, items: entries },
    },
  });
  const draw = (id: string) => mDrop.makeDrop(id).map(({ itemId }) => itemId);
  mItem.addItem('hat', 1);
  expect(mDrop.makeDrop('turns', true)[0]?.itemId).toBe('dress');
  vi.spyOn(Mathf, 'random').mockReturnValue(1);
  // The roll hits the hat, which is spare, so one of the other two replaces it. Either may come.
  expect(['dress', 'scarf']).toContain(draw('one')[0]);
  expect([draw('turns'), draw('turns'), mDrop.getMissingItems('one').length]).toEqual([['dress'], ['scarf'], 2]);
  // The caller did not give the player the dress.
  mItem.addItem('scarf', 1);
  // The list has reached its end, but the dress is still missing and is offered again. Once she
  // has it, nothing is left.
  expect([draw('turns'), mItem.addItem('dress', 1), draw('turns')]).toEqual([['dress'], undefined, []]);
  // With no other entry to choose, the drawn one stays, even though it is spare.
  expect(draw('one')).toEqual(['hat']);
});

test('presents that belong together are reported once for each thing', () => {
  const { mItem } = startData({ item_db: items({ hat: dress, dress, scarf: dress, coin: {} }) });
  for (const id of ['hat', 'dress']) mItem.addItem(id, 1);
  const gains = mItem.giveAll(['hat', 'dress', 'scarf'].map((itemId) => ({ itemId, count: 1 })));
  expect(gains).toEqual([
    { itemId: 'coin', count: 20 },
    { itemId: 'scarf', count: 1 },
  ]);
});

test.each([
  ['each by chance', DROP_TYPE.eachByChance],
  ['one by weight', DROP_TYPE.oneByWeight],
  ['in order', DROP_TYPE.inOrder],
])('a drop of the kind "%s" uses up its switch', (_, type) => {
  const certain = [{ id: 'coin', min: 1, max: 1, rate: 10_000 }];
  // The restart matters for the drop in order: with a single entry it would otherwise be empty
  // after the first draw, whatever the switch says.
  const { mDrop } = startData({
    drop_db: { gift: { id: 'gift', type, switchId: 'twice', loop: DROP_LOOP.restart, items: certain } },
    switch_db: { twice: { id: 'twice', type: SWITCH_TYPE.cooldown, count: 2, delta: 600 } },
  });
  expect([1, 2, 3].map(() => mDrop.makeDrop('gift').length)).toEqual([1, 1, 0]);
});
