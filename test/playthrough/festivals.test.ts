/** The festivals' crafts: a rice dumpling is made and given to a friend, and four of them bring the candy box. */
import { expect, test } from 'vitest';
import { CURRENCY } from '../../src/tables/items';
import { Game } from './Game';
import { Room } from './Room';
import { wildTaps } from './wildTaps';

const CHIP = 'candy_box_chip';
const STAFF = '26008';

async function startInHub(earlier?: Game, seconds?: number) {
  const game = await Game.startToTitle(earlier, seconds);
  game.enterHub();
  return game;
}

/** The places of the list's cells. */
const CELLS = [
  [112, 680],
  [288, 680],
  [464, 832],
] as const;

/** Chooses a filling, a flavour and a shape. */
function makeDumpling(game: Game) {
  for (const [x, y] of CELLS) {
    game.tap('PanelMakeZongZi/cc_buttonNext2');
    game.run(0.2);
    expect(game.find('PanelMakeZongZi/cc_buttonNext')).toBeNull();
    game.tapAt(x, y);
    game.run(0.6);
    game.tap('PanelMakeZongZi/cc_buttonNext');
    game.run(0.3);
  }
  game.waitFor('PanelSendZongZi');
}
/** Without a friend nothing is given. Afterwards the next dialog is there. */
function giveAway(game: Game) {
  game.run(5);
  game.tap('PanelSendZongZi/cc_buttonNext');
  game.run(3);
  expect(game.find('PanelSendZongZi/cc_buttonOk')).toBeNull();
  game.tapAt(90, 840);
  game.run(0.5);
  game.tap('PanelSendZongZi/cc_buttonNext');
  game.until(() => game.find('PanelSendZongZi/cc_buttonOk') !== null, 20);
  game.run(1);
}

/** Closes the screen that shows a gift, which offers more for an ad or not. */
function takeGift(game: Game) {
  const buttons = ['PanelItemGet/cc_buttonOk', 'PanelItemGet/cc_buttonClose'];
  const find = () => buttons.find((path) => game.playtest.canTap(path));
  game.until(() => find() !== undefined, 15);
  game.tap(find()!);
  game.run(2);
}

test('from the phone to the first piece of the candy box', { timeout: 120_000 }, async () => {
  const game = await startInHub();
  game.registry.mgrAlert.openPanelLoading('PanelPhone');
  game.waitFor('PanelPhone');
  game.run(2);
  game.tap('PanelPhone/cc_buttonCandyBox');
  game.until(() => game.panels.some((name) => name === 'PanelTalk' || name === 'PanelRoom'), 20);
  game.run(4);
  if (game.panels.includes('PanelTalk')) game.tap('PanelTalk/cc_buttonStart');
  const room = new Room(game);
  room.openList(0);
  room.tapPart(room.list[0]!.partId);
  game.tap('PanelRoom/cc_btnOk');
  game.waitFor('PanelDialog');
  game.tap('PanelDialog/cc_buttonYes');
  game.waitFor('PanelMakeZongZi', 20);
  makeDumpling(game);
  giveAway(game);

  const diamonds = game.count(CURRENCY.diamond);
  game.inside.BaseFacade.mItem.addItem(CURRENCY.diamond, 150);
  game.tap('PanelZongZiOver/cc_buttonBuyUnlock');
  game.tap('PanelZongZiOver/cc_buttonBuyUnlock');
  expect([game.count(CHIP), game.count(CURRENCY.diamond)]).toEqual([1, diamonds]);
  game.waitFor('PanelItemGet');
  expect((await startInHub(game, 60)).count(CHIP)).toBe(1);
});

test('the fourth piece brings the staff at once, and then she calls it', { timeout: 120_000 }, async () => {
  const game = await startInHub();
  const { mItem } = game.inside.BaseFacade;
  mItem.addItem(CHIP, 3);
  mItem.addItem(CURRENCY.diamond, 150);
  game.registry.mgrPanel.openPanel('PanelZongZiOver');
  game.waitFor('PanelZongZiOver');
  game.tap('PanelZongZiOver/cc_buttonBuyUnlock');
  expect([game.count(CHIP), game.count(STAFF)]).toEqual([4, 1]);
  takeGift(game);
  game.tap('PanelZongZiOver/cc_buttonToUnlock');
  game.until(() => Object.values(game.registry.mgrPart.partsWear).includes(STAFF), 60);
  game.until(() => !game.panels.includes('PanelZongZiOver'), 20);
});

test('with all pieces a dumpling brings a surprise, and OK leads home', { timeout: 120_000 }, async () => {
  const game = await startInHub();
  game.inside.BaseFacade.mItem.addItem(CHIP, 4);
  game.openSample('PanelMakeZongZi');
  game.run(1);
  makeDumpling(game);
  const before = [CURRENCY.coin, CURRENCY.diamond].map((id) => game.count(id));
  giveAway(game);
  expect([CURRENCY.coin, CURRENCY.diamond].map((id) => game.count(id))).not.toEqual(before);
  expect(game.panels).not.toContain('PanelZongZiOver');
  takeGift(game);
  game.tap('PanelSendZongZi/cc_buttonOk');
  game.until(() => !game.panels.includes('PanelSendZongZi'), 20);
  expect(game.panels).toContain('PanelMain');
});

wildTaps('PanelMakeZongZi');
wildTaps('PanelSendZongZi');

/** The first entries of the list of poses and of frames. */
const CARD_CELLS = { free: [100, 812], forAd: [246, 812] } as const;

test('a greeting card brings a piece of the butterfly, and its unlocked pose stays', { timeout: 120_000 }, async () => {
  const game = await startInHub();
  game.openSample('PanelMakeGreetingCard');
  game.run(2);
  expect(game.find('PanelMakeGreetingCard/cc_buttonNext')).toBeNull();
  game.tapAt(...CARD_CELLS.forAd);
  game.until(() => game.find('PanelMakeGreetingCard/cc_buttonNext') !== null, 20);
  game.run(1);
  game.tap('PanelMakeGreetingCard/cc_buttonNext');
  game.run(1);
  expect(game.find('PanelMakeGreetingCard/cc_buttonNext')).toBeNull();
  game.tapAt(...CARD_CELLS.free);
  game.run(1);
  game.tap('PanelMakeGreetingCard/cc_buttonNext');
  game.waitFor('PanelSendGreetingCard', 20);
  game.run(5);
  game.tapAt(90, 840);
  game.run(0.5);
  game.tap('PanelSendGreetingCard/cc_buttonNext');
  game.waitFor('PanelCollectOverPet', 20);
  game.tap('PanelCollectOverPet/cc_buttonClose');
  game.until(() => !game.panels.includes('PanelSendGreetingCard'), 20);
  expect(game.panels).toContain('PanelMain');

  const nextDay = await startInHub(game, 24 * 3600);
  const { mgrGreetingCard } = nextDay.registry;
  expect([1, 2, 4].map((id) => mgrGreetingCard.checkIfUnlockedAnim(id))).toEqual([false, true, false]);
});

wildTaps('PanelMakeGreetingCard');
wildTaps('PanelSendGreetingCard');
