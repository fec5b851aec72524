/**
 * Diamonds for money: whatever the channel answers, and in whichever session, the player gets once what was paid for.
 */
import { expect, test } from 'vitest';
import { handInTestChannel } from '../../src/sdk/testing';
import { CURRENCY } from '../../src/tables/items';
import { clearRewards, enterHub } from './services';
import { tapWords } from './shelves';

const PACK = 60;
const PAID = ['/c/payResult', { code: 1 }] as const;
const FAILED = ['/c/payResult', { code: 0 }] as const;
/** The channel has found a payment whose goods were never delivered. */
const FOUND = ['/c/prePayResult', { code: 1 }] as const;
type Answer = typeof PAID | typeof FAILED | typeof FOUND;

/** What the channel says while the game is still running, and after its next start. */
const CASES = [
  { what: 'it succeeds', now: [PAID], later: [], diamonds: PACK },
  { what: 'it fails', now: [FAILED], later: [], diamonds: 0 },
  { what: 'the answer comes twice', now: [PAID, PAID], later: [PAID], diamonds: PACK },
  { what: 'no answer ever comes', now: [], later: [], diamonds: 0 },
  { what: 'the phone has closed the game in the meantime', now: [], later: [PAID, PAID], diamonds: PACK },
  { what: 'it fails after the game has closed', now: [], later: [FAILED, PAID], diamonds: 0 },
  { what: 'the channel finds the payment again', now: [], later: [FOUND, PAID], diamonds: PACK },
  {
    what: 'the channel finds a payment that a late answer has already delivered',
    now: [],
    later: [PAID, FOUND],
    diamonds: PACK,
  },
];

test('a second tap while the payment is opening buys nothing more', async () => {
  const channel = handInTestChannel({ isPayEnabled: true, payInfo: { 1: {}, 2: {} } });
  channel.answer('/c/openPay', () => null);
  const game = await enterHub();
  game.openSample('PanelShop');
  game.run(1);
  const countAfter = (seconds: number) => {
    game.run(seconds);
    tapWords(game, 'PanelShop', '6元购买');
    return channel.asked('/c/openPay').length;
  };
  // A player who has turned back from the payment may try again, even if the channel has not said so.
  expect([countAfter(1), countAfter(3), countAfter(10)]).toEqual([1, 1, 2]);
});

test('each payment gives its diamonds once', async () => {
  const channel = handInTestChannel({ isPayEnabled: true, payInfo: { 1: {}, 2: {} } });
  channel.answer('/c/openPay', () => null);
  let game = await enterHub();
  const found: string[] = [];
  const expected: string[] = [];
  for (const { what, now, later, diamonds } of CASES) {
    const before = game.count(CURRENCY.diamond);
    game.openSample('PanelShop');
    game.run(1);
    tapWords(game, 'PanelShop', '6元购买');
    const { userData } = channel.asked('/c/openPay').at(-1)!;
    const say = (answers: readonly Answer[]) => {
      for (const [name, data] of answers) channel.say(name, { ...data, userData });
      game.run(1);
    };
    say(now);
    clearRewards(game);
    game.run(2);
    game = await enterHub(game, 60);
    say(later);
    found.push(`${what}: ${game.count(CURRENCY.diamond) - before}`);
    expected.push(`${what}: ${diamonds}`);
  }
  expect(found).toEqual(expected);
});
