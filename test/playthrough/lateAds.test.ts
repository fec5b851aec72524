/** An ad may begin long after the tap that asked for it. The player has left the screen by then, and is paid all the same. */
import { expect, test } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import { STAFFID_NAME_MAP } from '../../src/data/constants/collectIds';
import { handInTestChannel } from '../../src/sdk/testing';
import { CURRENCY } from '../../src/tables/items';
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
