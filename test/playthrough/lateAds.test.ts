/** An ad may begin long after the tap that asked for it. The player has left the screen by then, and is paid all the same. */
import { expect, test } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import { PANEL_LAYER } from '../../src/core/panel/PANEL_LAYER';
import { PET_STATE, STAFFID_NAME_MAP } from '../../src/data/constants/collectIds';
import { handInTestChannel } from '../../src/sdk/testing';
import { CURRENCY } from '../../src/tables/items';
import { EGGS_TYPE } from '../../src/tables/progress';
import type { Game } from './Game';
import { clearRewards, declineLottery, enterHub } from './services';
import { tapWords } from './shelves';

interface Screen {
  /** Asks for the ad. */
  readonly ask: (game: Game) => void;
  readonly leave: string;
  /** What the ad brings is counted here. */
  readonly count: (game: Game) => number;
  readonly brings: (game: Game) => number;
}

/** After so many hours away, the doll's income no longer grows. */
const AWAY = 3 * 3600;
const ticketsOf = (game: Game) => game.count(CURRENCY.clientTicket);

const SCREENS: Readonly<Partial<Record<PanelName, Screen>>> = {
  PanelOffline: {
    ask: (game) => game.tap('PanelOffline/cc_buttonAdv'),
    leave: 'cc_buttonGet',
    count: (game) => game.count(CURRENCY.coin),
    brings: (game) => 3 * game.registry.mgrOffline.offlineProfit,
  },
  PanelPhone: {
    ask: (game) => game.tap('PanelPhone/cc_buttonYes'),
    leave: 'cc_buttonClose',
    count: ticketsOf,
    brings: () => 5,
  },
  PanelItemChipGet: {
    ask: (game) => game.tap('PanelItemChipGet/cc_buttonAdvUnlock'),
    leave: 'cc_buttonClose',
    count: (game) => game.registry.mgrGame.getItemChipCount(STAFFID_NAME_MAP.ZYQ),
    brings: () => 1,
  },
  PanelShop: {
    ask: (game) => tapWords(game, 'PanelShop', '免费领取'),
    leave: 'cc_buttonClose',
    count: (game) => game.count(CURRENCY.diamond),
    brings: () => 10,
  },
  PanelShopPart: {
    ask: (game) => game.tap('PanelShopPart/cc_buttonAdvBuy'),
    leave: 'cc_buttonBack',
    // What is hers leaves the day's sale.
    count: (game) => -game.registry.mgrPart.speBuyPartData.length,
    brings: () => 1,
  },
};

test.each(Object.entries(SCREENS))(
  '%s pays for an ad that ends after it has closed',
  { timeout: 60_000 },
  async (panel, screen) => {
    const channel = handInTestChannel();
    const game = await enterHub();
    game.inside.BaseFacade.mItem.subItem(CURRENCY.clientTicket, ticketsOf(game));
    game.moveClock(AWAY);
    game.openSample(panel as PanelName);
    game.run(4);
    if (panel === 'PanelShopPart') declineLottery(game);
    channel.answer('/c/openAdv', () => null);
    const expected = screen.count(game) + screen.brings(game);
    screen.ask(game);
    game.run(1);
    game.tap(`${panel}/${screen.leave}`);
    game.run(4);
    expect(game.panels).not.toContain(panel);
    const watched = { ...channel.asked('/c/openAdv').at(-1), code: 1 };
    channel.say('/c/openAdvResult', watched);
    channel.say('/c/openAdvResult', watched);
    clearRewards(game);
    expect(screen.count(game)).toBe(expected);
  },
);

const give = (game: Game, itemId: string, count: number) => game.inside.BaseFacade.mItem.addItem(itemId, count);
function openAllEggs(game: Game) {
  const { mgrColorEggs } = game.registry;
  for (const egg of mgrColorEggs.getAllQuest(EGGS_TYPE.PET)) {
    mgrColorEggs.accept(egg);
    mgrColorEggs.finishColorEgg(egg);
    game.inside.BaseFacade.mQuest.commit(egg);
  }
}
function filmsOf(game: Game) {
  const { children } = game.registry.mgrPanel.getLayerNode(PANEL_LAYER.DIALOG);
  return children.filter((child) => 'clickFinger' in child).length;
}
const isDeerHers = ({ registry: { mgrPet } }: Game) => mgrPet.getPetState(1) !== PET_STATE.LOCKED;

/** Opens a page whose ad ends in a film, and asks for the ad. The function lets it end. */
async function askForFilm(panel: PanelName, button: string, prepare: (game: Game) => void) {
  const channel = handInTestChannel();
  const game = await enterHub();
  const { mgrAdv, mgrPanel } = game.registry;
  mgrAdv.checkActive = mgrAdv.getActive = () => true;
  prepare(game);
  mgrPanel.openPanel(panel as 'PanelUnlockALZS');
  game.until(() => game.playtest.canTap(`${panel}/${button}`), 60);
  game.run(1);
  channel.answer('/c/openAdv', () => null);
  game.tap(`${panel}/${button}`);
  game.run(1);
  const watched = { ...channel.asked('/c/openAdv').at(-1), code: 1 };
  return { game, end: () => channel.say('/c/openAdvResult', watched) };
}

test.each([
  [
    'PanelUnlockALZS',
    'cc_buttonAdvGet',
    (game: Game) => give(game, 'alzs_chip', 4),
    (game: Game) => game.count(STAFFID_NAME_MAP.ALZS) === 1,
  ],
  ['PanelPetColorEggs', 'cc_buttonAdvGet', openAllEggs, isDeerHers],
] as const)(
  'who has left %s gets what the ad brings, and no film takes her away',
  { timeout: 60_000 },
  async (panel, button, prepare, isHers) => {
    const { game, end } = await askForFilm(panel, button, prepare);
    game.tap(`${panel}/cc_buttonClose`);
    game.run(4);
    end();
    game.run(1);
    expect(filmsOf(game)).toBe(0);
    clearRewards(game);
    expect([isHers(game), game.panels]).toEqual([true, ['PanelMain']]);
  },
);

test('a pet that was bought while its ad was coming comes in one film', { timeout: 60_000 }, async () => {
  const { game, end } = await askForFilm('PanelUnlockDNDH', 'cc_buttonAdvUnlock', (started) => {
    give(started, 'pet_dndh_chip', 4);
    give(started, CURRENCY.diamond, 150);
  });
  game.tap('PanelUnlockDNDH/cc_buttonBuyUnlock');
  game.run(3);
  const before = filmsOf(game);
  end();
  game.run(3);
  expect([before > 0, filmsOf(game)]).toEqual([true, before]);
});
