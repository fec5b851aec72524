/**
 * The festivals' crafts: the player makes a rice dumpling and gives it to a friend, and four of them bring the candy
 * box.
 */
import { expect, test } from 'vitest';
import { CURRENCY } from '../../src/tables/items';
import { chooseFriend, dressClient, giveAway, makeCard, makeDumpling } from './festivalPlay';
import type { Game } from './Game';
import { press, takeItem } from './presses';
import { enterHub, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const CHIP = 'candy_box_chip';
const STAFF = '26008';
const PET_CHIP = 'pet_twd_chip';
/** Asks for two clients. */
const CLIENTS_QUEST = '8103';
/** The activities that lead to the dumplings and to the cards. */
const CANDY_BOX = 73;
const BUTTERFLY = 72;
const NOTHING = { diamonds: 0, coins: 0 };

/** Goes from the hub through its list of activities, which shows only this one. */
function goToActivity(game: Game, id: number) {
  game.registry.db.cop.hot_activity_list_v2 = [id];
  game.tap('PanelMain/cc_buttonHotActivity');
  press(game, 'PanelHotActivity/cc_buttonGo');
}

test("the first and the last dumpling, across a restart: from the phone to the candy box in the doll's hand", async () => {
  const game = await enterHub();
  const { mGoal, mQuest } = game.inside.models;
  const { mgrTwoAnniversary } = game.registry;
  mQuest.accept(CLIENTS_QUEST);
  delete mgrTwoAnniversary.signDatas[1];
  game.tap('PanelMain/cc_buttonEntrust');
  press(game, 'PanelPhone/cc_buttonCandyBox');
  dressClient(game, 'PanelMakeZongZi');
  makeDumpling(game);
  giveAway(game);
  // She was a client like any other.
  expect([mGoal.getCurValue(CLIENTS_QUEST), mgrTwoAnniversary.signDatas[1]?.endQuestIds]).toEqual([1, [1]]);
  const diamonds = game.count(CURRENCY.diamond);
  game.give(CURRENCY.diamond, 150);
  tapTwice(game, 'PanelZongZiOver/cc_buttonBuyUnlock');
  expect([game.count(CHIP), game.count(CURRENCY.diamond)]).toEqual([1, diamonds]);
  takeItem(game);
  tapTwice(game, 'PanelSendZongZi/cc_buttonOk');
  game.waitFor('PanelPhone', 20);
  expect(game.panels).not.toContain('PanelSendZongZi');

  const later = await enterHub(game, 600);
  expect(later.count(CHIP)).toBe(1);
  later.give(CHIP, 2);
  goToActivity(later, CANDY_BOX);
  dressClient(later, 'PanelMakeZongZi');
  makeDumpling(later);
  giveAway(later);
  later.tap('PanelZongZiOver/cc_buttonAdvUnlock');
  later.until(() => later.count(CHIP) === 4, 20);
  expect(later.count(STAFF)).toBe(1);
  takeItem(later);
  tapTwice(later, 'PanelZongZiOver/cc_buttonToUnlock');
  const isHolding = (who: Game) => Object.values(who.registry.mgrPart.partsWear).includes(STAFF);
  later.until(() => isHolding(later), 60);
  later.until(() => later.panels.join() === 'PanelMain', 20);
  expect(isHolding(await enterHub(later, 60))).toBe(true);
});

test('a player who leaves during the gift is offered the piece at home, even if she closes the page there', async () => {
  const game = await enterHub();
  goToActivity(game, CANDY_BOX);
  dressClient(game, 'PanelMakeZongZi');
  makeDumpling(game);
  chooseFriend(game);
  game.tap('PanelSendZongZi/cc_buttonNext');
  game.run(5.5);
  game.tap('PanelSendZongZi/cc_buttonClose');
  game.waitFor('PanelZongZiOver', 20);
  expect(game.panels).toEqual(['PanelMain', 'PanelZongZiOver']);
  const later = await enterHub(game, 60);
  later.waitFor('PanelZongZiOver', 20);
});

/** Makes a dumpling for a player who has all pieces. */
async function makeSurprise() {
  const game = await enterHub();
  game.give(CHIP, 4);
  game.openSample('PanelMakeZongZi');
  game.run(1);
  makeDumpling(game);
  return game;
}

test('with all pieces a dumpling brings a surprise, and OK leads home', async () => {
  const game = await makeSurprise();
  const gained = watchPurse(game);
  giveAway(game);
  expect(gained()).not.toEqual(NOTHING);
  expect(game.panels).not.toContain('PanelZongZiOver');
  takeItem(game);
  game.tap('PanelSendZongZi/cc_buttonOk');
  game.until(() => !game.panels.includes('PanelSendZongZi'), 20);
  expect(game.panels).toContain('PanelMain');
});

test('a player who leaves before her friend has thanked her sees the surprise at home', async () => {
  const game = await makeSurprise();
  chooseFriend(game);
  game.tap('PanelSendZongZi/cc_buttonNext');
  game.run(3);
  game.tap('PanelSendZongZi/cc_buttonClose');
  game.until(() => !game.panels.includes('PanelSendZongZi'), 20);
  takeItem(game);
});

test('a player who closes the page before her friend comes has the surprise', async () => {
  const game = await makeSurprise();
  chooseFriend(game);
  const gained = watchPurse(game);
  game.setConnection(() => ({ delay: 100 }));
  game.tap('PanelSendZongZi/cc_buttonNext');
  game.run(1);
  expect(gained(await enterHub(game, 60))).not.toEqual(NOTHING);
});

test('the first and the last card, across a restart: from the page of the butterfly until it comes', async () => {
  const game = await enterHub();
  game.registry.mgrPanel.openPanel('PanelCollectPetDetail', { petId: 5 });
  press(game, 'PanelCollectPetDetail/cc_buttonEntry');
  dressClient(game, 'PanelMakeGreetingCard');
  makeCard(game, 'forAd');
  game.tap('PanelCollectOverPet/cc_buttonAdvUnlock');
  game.until(() => game.count(PET_CHIP) === 1, 20);
  takeItem(game);
  game.until(() => !game.panels.includes('PanelSendGreetingCard'), 20);
  expect(game.panels.filter((name) => name !== 'PanelMain')).toEqual(['PanelCollectPetDetail']);

  const later = await enterHub(game, 600);
  const { mgrGreetingCard, mgrPet } = later.registry;
  expect([1, 2, 4].map((id) => mgrGreetingCard.checkIfUnlockedAnim(id))).toEqual([false, true, false]);
  expect(later.count(PET_CHIP)).toBe(1);
  later.give(PET_CHIP, 2);
  goToActivity(later, BUTTERFLY);
  dressClient(later, 'PanelMakeGreetingCard');
  makeCard(later, 'free');
  later.tap('PanelCollectOverPet/cc_buttonAdvUnlock');
  later.until(() => later.count(PET_CHIP) === 4, 20);
  takeItem(later);
  tapTwice(later, 'PanelCollectOverPet/cc_buttonToUnlock');
  later.until(() => later.panels.join() === 'PanelMain', 90);
  expect(mgrPet.isShow('twd')).toBe(true);
});

wildTaps('PanelMakeZongZi');
wildTaps('PanelSendZongZi');
wildTaps('PanelMakeGreetingCard');
wildTaps('PanelSendGreetingCard');
