/** The reward for a complete suit. */
import { expect, test } from 'vitest';
import { handInTestChannel } from '../../src/sdk/testing';
import type { Game } from './Game';
import { clearRewards, enterHub, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const AWARD = 'PanelSuitAward';
const SUIT = '15';

const isShown = (game: Game) =>
  ['cc_buttonGet', 'cc_buttonAdvGet', 'cc_buttonClose'].map((name) => game.find(`${AWARD}/${name}`) !== null);

test.each([
  { offer: 'an ad', strict: 0, shown: [false, true, true], button: 'cc_buttonAdvGet', times: 3 },
  { offer: 'an ad that is refused', strict: 0, shown: [false, true, true], button: 'cc_buttonClose', times: 1 },
  { offer: 'a choice', strict: 1, shown: [true, true, true], button: 'cc_buttonGet', times: 1 },
])('with $offer the suit pays $times times its diamonds, once', async ({ strict, shown, button, times }) => {
  const game = await enterHub();
  game.playtest.setParameters({ b_headline_strict_ad: strict });
  game.openPanel(AWARD, SUIT);
  const gained = watchPurse(game);
  const { diamondCount } = game.registry.db.get_suit_db(SUIT)!;
  expect([isShown(game), game.textOf(`${AWARD}/cc_awardCount`)]).toEqual([shown, `${diamondCount}`]);
  tapTwice(game, `${AWARD}/${button}`);
  expect(clearRewards(game)).toEqual([`钻石*${times * diamondCount}`]);
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);

  game.openPanel(AWARD, SUIT);
  game.tap(`${AWARD}/cc_buttonClose`);
  expect(clearRewards(game)).toEqual([]);
  const later = await enterHub(game, 60);
  expect([gained(later), later.registry.mgrSuit.isSuitAwarded(SUIT)]).toEqual([
    { coins: 0, diamonds: times * diamondCount },
    true,
  ]);
});

test('without ads there is only one button, and a failed ad leaves the choice open', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  const { mgrAdv } = game.registry;
  game.openPanel(AWARD, SUIT);
  channel.answer('/c/openAdv', () => ({ code: 0 }));
  game.tap(`${AWARD}/cc_buttonAdvGet`);
  game.run(3);
  expect(isShown(game)).toEqual([false, true, true]);
  game.playtest.close(AWARD);
  game.run(1);

  mgrAdv.getActive = () => false;
  game.openPanel(AWARD, SUIT);
  expect(isShown(game)).toEqual([true, false, false]);
});

test('an ad that ends after the player has left still triples the diamonds', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  const gained = watchPurse(game);
  game.openPanel(AWARD, SUIT);
  channel.answer('/c/openAdv', () => null);
  game.tap(`${AWARD}/cc_buttonAdvGet`);
  game.tap(`${AWARD}/cc_buttonClose`);
  game.run(1);
  expect([gained().diamonds, game.panels]).toEqual([0, ['PanelMain']]);
  channel.endAd();
  clearRewards(game);
  expect(gained().diamonds).toBe(3 * game.registry.db.get_suit_db(SUIT)!.diamondCount);
});

wildTaps(AWARD);
