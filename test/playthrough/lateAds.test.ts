/**
 * An ad may start long after the tap that requested it. By then the player has left the screen, and still gets the
 * reward.
 */
import { expect, test, vi } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import { POWER } from '../../src/contracts/shared';
import { DAY, HOUR } from '../../src/core/tools/seconds';
import { PET_STATE, ROLEIDX_NAME_MAP, STAFFID_NAME_MAP } from '../../src/data/constants/collectIds';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { CanteenRoleItem } from '../../src/features/classroom/canteen/CanteenRoleItem';
import { SAVED } from '../../src/features/collect/pets/saved';
import type { PanelSuitSelect } from '../../src/features/shopfloor/inspiration/PanelSuitSelect';
import { handInTestChannel } from '../../src/sdk/testing';
import { CURRENCY } from '../../src/tables/items';
import { EGGS_TYPE } from '../../src/tables/progress';
import { TOOL_BUTTON } from '../skincareStrokes';
import { WON } from './cardPlay';
import { holdAds } from './channel';
import type { Game } from './Game';
import { press } from './presses';
import { Room } from './Room';
import { clearRewards, declineLottery, enterHub, filmsOf } from './services';
import { tapWords } from './shelves';

interface Screen {
  /** Sets up what the screen needs, before it opens. */
  readonly prepare?: (game: Game) => void;
  /** Requests the ad. */
  readonly ask: (game: Game) => void;
  /** The button that leaves the screen. Screens without one end with a question or a film, and are simply closed. */
  readonly leave?: string;
  /** Counts what the ad gives. */
  readonly count: (game: Game) => number;
  readonly brings: (game: Game) => number;
}

/** After this many seconds away, the doll's income no longer grows. */
const AWAY = 3 * HOUR;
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
    // What the player owns leaves the day's sale.
    count: (game) => -game.registry.mgrPart.speBuyPartData.length,
    brings: () => 1,
  },
  PanelClassRoom: {
    prepare: ({ registry }) => registry.mgrClassRoom.setStudentLeave(0),
    ask: (game) => game.tap('PanelClassRoom/cc_buttonFindSeat1'),
    count: ({ registry }) => registry.mgrClassRoom.getOperateSeatCount(),
    brings: () => 1,
  },
  PanelCanteen: {
    ask: (game) => {
      const { line } = game.view<{ line: { item: CanteenRoleItem }[] }>('PanelCanteen');
      game.tap(line.find(({ item }) => item.isAdRole())!.item.bg);
    },
    count: ({ registry }) => Object.keys(registry.mgrCanteen.adUnlockRole).length,
    brings: () => 1,
  },
  PanelPowerTestContract: {
    ask: (game) => {
      game.tap('PanelPowerTestContract/cc_buttonUpContract');
      press(game, 'PanelAdvAndOtherDialog/cc_buttonAdv');
    },
    leave: 'cc_buttonClose',
    count: ({ registry }) =>
      Object.values(POWER).filter((power) => registry.mgrPowerTest.hasRolePower(1, power)).length,
    brings: () => 1,
  },
  PanelUnlockWYMX: {
    prepare: (game) => {
      game.setCount('pet_bear_energy', 4);
      game.inside.FileRecord.setData(SAVED.B_PET_BEAR_LOCKED, true);
    },
    ask: (game) => game.tap('PanelUnlockWYMX/cc_buttonAdvUnlock'),
    count: ({ registry }) => Number(registry.mgrPet.isPetAdUnlocked('wymx')),
    brings: () => 1,
  },
  PanelSkincare: {
    ask: (game) => press(game, TOOL_BUTTON.ad),
    leave: 'cc_buttonClose',
    count: (game) => game.count(CURRENCY.coin),
    brings: () => 75,
  },
  PanelSuitSelect: {
    prepare: (game) => {
      const { db, mgrSuit } = game.registry;
      for (const id of mgrSuit.getAllSuits().slice(0, 5)) {
        game.setCount(db.get_suit_db(id)!.parts[0]!, 1);
      }
      game.openSample('PanelLingGan');
      game.run(2);
    },
    ask: (game) => {
      const { reuseScrollView } = game.view<PanelSuitSelect>('PanelSuitSelect');
      game.tap(reuseScrollView.getItem(0)!.node);
    },
    leave: 'cc_buttonClose',
    // After one suit is tried, no other is offered.
    count: ({ registry }) => registry.mgrOutside.unusedSuits.filter(({ bAdv }) => bAdv).length,
    brings: () => -3,
  },
  PanelRoom: {
    ask: (game) => {
      const room = new Room(game);
      room.openList(PART_TYPE.dress);
      const entry = room.scrollTo(({ menu, partDb }) => menu.data.bAdv && !partDb?.bAdvGet && !partDb?.costItem);
      game.tap(entry.node);
    },
    // A part is lent only in the room, so the next trial is free instead.
    count: ({ registry }) => registry.mgrAdv.freeWishes('try_part'),
    brings: () => 1,
  },
};

test.each(Object.entries(SCREENS))('%s pays for an ad that ends after it has closed', async (panel, screen) => {
  const channel = handInTestChannel();
  const game = await enterHub();
  game.setCount(CURRENCY.clientTicket, 0);
  game.moveClock(AWAY);
  screen.prepare?.(game);
  game.openSample(panel as PanelName);
  game.run(4);
  if (panel === 'PanelShopPart') declineLottery(game);
  channel.answer('/c/openAdv', () => null);
  const expected = screen.count(game) + screen.brings(game);
  screen.ask(game);
  game.run(1);
  const request = channel.asked('/c/openAdv').at(-1);
  if (screen.leave) game.tap(`${panel}/${screen.leave}`);
  else game.playtest.close(panel as PanelName);
  game.run(4);
  expect(game.panels).not.toContain(panel);
  channel.endAd(request);
  channel.endAd(request);
  clearRewards(game);
  expect(screen.count(game)).toBe(expected);
});

test.each([true, false])(
  'a present whose ad ends late is shown when the player is back (has left: %s)',
  async (hasLeft) => {
    const game = await enterHub();
    game.registry.mgrAdv.checkActive = () => true;
    game.openSample('PanelManicureShopLottery');
    game.run(2);
    const ads = holdAds(game);
    game.tap('PanelManicureShopLottery/cc_buttonLottery');
    if (hasLeft) game.playtest.close('PanelManicureShopLottery');
    game.openSample('PanelSuitType');
    game.run(2);
    ads.end();
    game.run(2);
    expect(game.panels.at(-1)).toBe('PanelSuitType');
    game.playtest.close('PanelSuitType');
    game.run(2);
    expect(game.panels).toEqual(['PanelMain', 'PanelManicureItemGet']);
  },
);

test('a player who takes the coins while the ad is loading keeps them, even if the ad fails', async () => {
  const game = await enterHub();
  const ads = holdAds(game);
  game.moveClock(AWAY);
  game.openSample('PanelOffline');
  game.run(1);
  const expected = game.count(CURRENCY.coin) + game.registry.mgrOffline.offlineProfit;
  game.tap('PanelOffline/cc_buttonAdv');
  game.run(1);
  game.tap('PanelOffline/cc_buttonGet');
  ads.end(false);
  clearRewards(game);
  expect(game.count(CURRENCY.coin)).toBe(expected);
});

function openAllEggs(game: Game) {
  const { mgrColorEggs } = game.registry;
  for (const egg of mgrColorEggs.getAllQuest(EGGS_TYPE.PET)) {
    mgrColorEggs.accept(egg);
    mgrColorEggs.finishColorEgg(egg);
    game.inside.models.mQuest.commit(egg);
  }
}
/** How many films play that may ask for a tap. */
const countFilms = (game: Game) => filmsOf(game).filter((film) => 'clickFinger' in film).length;
const isDeerHers = ({ registry: { mgrPet } }: Game) => mgrPet.getPetState(1) !== PET_STATE.LOCKED;

/** A new-year stage whose card is still to be taken. */
const NEW_YEAR_CARD = { newYearStageId: 5, bWantReward: true, ...WON };
const CONTEXTS: Readonly<Record<string, object>> = {
  PanelCardFightingResultNewYear: NEW_YEAR_CARD,
  PanelFashionShow3Contract: {},
};
const openPage = (game: Game, panel: PanelName) =>
  game.registry.mgrPanel.openPanel(panel, CONTEXTS[panel] as undefined);

/** Opens a page whose ad ends in a film, and requests the ad. The returned function lets the ad end. */
async function askForFilm(panel: PanelName, button: string, prepare: (game: Game) => void) {
  const game = await enterHub();
  const { mgrAdv } = game.registry;
  mgrAdv.checkActive = mgrAdv.getActive = () => true;
  prepare(game);
  openPage(game, panel);
  game.waitToTap(`${panel}/${button}`, 60);
  game.run(1);
  const ads = holdAds(game);
  game.tap(`${panel}/${button}`);
  game.run(1);
  return { game, end: () => ads.end() };
}

test.each([
  [
    'PanelUnlockALZS',
    'cc_buttonAdvGet',
    (game: Game) => game.give('alzs_chip', 4),
    (game: Game) => game.count(STAFFID_NAME_MAP.ALZS) === 1,
  ],
  ['PanelPetColorEggs', 'cc_buttonAdvGet', openAllEggs, isDeerHers],
] as const)(
  'a player who has left %s gets what the ad gives, and is not interrupted by a film',
  async (panel, button, prepare, isHers) => {
    const { game, end } = await askForFilm(panel, button, prepare);
    game.tap(`${panel}/cc_buttonClose`);
    game.run(4);
    end();
    game.run(1);
    expect(countFilms(game)).toBe(0);
    clearRewards(game);
    expect([isHers(game), game.panels]).toEqual([true, ['PanelMain']]);
  },
);

test.each([
  ['PanelGameFindRoleResult', 'cc_buttonAdv', 'cc_buttonCost'],
  ['PanelSkating3rdPhaseReward', 'cc_buttonInjectAd', 'cc_buttonInject'],
] as const)(
  'a player who pays in %s while an ad is loading gets the next one free, even on the next day',
  async (panel, adButton, buyButton) => {
    const channel = handInTestChannel();
    channel.answer('/c/openAdv', () => null);
    const open = (game: Game) => {
      game.registry.mgrAdv.checkActive = () => true;
      game.registry.db.cop.b_show_adv_cost = 1;
      game.openSample(panel);
      game.waitToTap(`${panel}/${adButton}`);
      game.run(1);
    };
    const today = await enterHub();
    today.give(CURRENCY.diamond, 1000);
    open(today);
    today.tap(`${panel}/${adButton}`);
    today.run(0.5);
    const ad = channel.asked('/c/openAdv').at(-1)!;
    today.tap(`${panel}/${buyButton}`);
    channel.endAd(ad);
    today.run(2);

    const tomorrow = await enterHub(today, DAY);
    open(tomorrow);
    const isSame = ({ tag }: { tag?: unknown }) => tag === ad.tag;
    const before = channel.asked('/c/openAdv').filter(isSame).length;
    tomorrow.tap(`${panel}/${adButton}`);
    tomorrow.run(1);
    expect(tomorrow.playtest.canTap(`${panel}/${adButton}`)).toBe(false);
    expect(channel.asked('/c/openAdv').filter(isSame)).toHaveLength(before);
  },
);

test.each([
  ['PanelUnlockALZS', 'cc_buttonAdvGet', 'cc_buttonBuyGet', (game: Game) => game.give('alzs_chip', 4)],
  ['PanelUnlockDNDH', 'cc_buttonAdvUnlock', 'cc_buttonBuyUnlock', (game: Game) => game.give('pet_dndh_chip', 4)],
  ['PanelChanGongZhuContract', 'cc_buttonAdv', 'cc_buttonBuy', () => {}],
  [
    'PanelCardFightingResultNewYear',
    'cc_buttonAdvUnlock',
    'cc_buttonBuyUnlock',
    ({ registry: { mgrCard } }: Game) => mgrCard.markCardNewYearStagePass(NEW_YEAR_CARD.newYearStageId),
  ],
  [
    'PanelFashionShow3Contract',
    'cc_buttonAddAd',
    'cc_buttonAdd',
    ({ registry: { mgrCollect } }: Game) => {
      const [held, needed] = mgrCollect.getRoleCurrentAndNeedChipCount(ROLEIDX_NAME_MAP.DCGZ);
      for (let chips = held; chips < needed - 1; chips++) mgrCollect.giveChipOfRole(ROLEIDX_NAME_MAP.DCGZ);
    },
  ],
] as const)('a player who is back in %s when her ad ends does not pay again', async (panel, button, price, prepare) => {
  const { game, end } = await askForFilm(panel, button, prepare);
  game.playtest.close(panel);
  game.run(1);
  openPage(game, panel);
  game.waitToTap(`${panel}/${price}`, 60);
  game.setCount(CURRENCY.diamond, 1000);
  end();
  game.run(1);
  clearRewards(game);
  game.tap(`${panel}/${price}`);
  game.run(1);
  expect(game.count(CURRENCY.diamond)).toBe(1000);
});

test('a player who has left hears that an ad has brought her pet, and can call it', async () => {
  const { game, end } = await askForFilm('PanelUnlockDNDH', 'cc_buttonAdvUnlock', (started) =>
    started.give('pet_dndh_chip', 4),
  );
  game.tap('PanelUnlockDNDH/cc_buttonClose');
  game.run(4);
  game.openPanel('PanelCollectPetDetail', { petId: 3 });
  game.run(1);
  const told = vi.spyOn(game.registry.mgrAlert, 'alertText');
  end();
  game.run(1);
  expect(told.mock.calls).toEqual([['恭喜你获得了靛霓缎狐']]);
  expect(game.find('PanelCollectPetDetail/cc_buttonCall')).not.toBeNull();
});

test('a pet that was bought while its ad was loading comes in one film', async () => {
  const { game, end } = await askForFilm('PanelUnlockDNDH', 'cc_buttonAdvUnlock', (started) => {
    started.give('pet_dndh_chip', 4);
    started.give(CURRENCY.diamond, 150);
  });
  game.tap('PanelUnlockDNDH/cc_buttonBuyUnlock');
  game.run(3);
  const before = countFilms(game);
  end();
  game.run(3);
  expect([before > 0, countFilms(game)]).toEqual([true, before]);
});

test('a question that opens over a reward while an ad for more is loading does not hold the reward back', async () => {
  const game = await enterHub();
  game.registry.mgrAdv.checkActive = () => true;
  game.openSample('PanelItemGet');
  game.waitToTap('PanelItemGet/cc_buttonAdv', 10);
  const ads = holdAds(game);
  game.tap('PanelItemGet/cc_buttonAdv');
  game.run(1);
  game.registry.mgrAlert.alertDialog('要离开游戏了吗？');
  game.run(1);
  ads.end();
  game.run(2);
  game.tap('PanelDialog/cc_buttonYes');
  clearRewards(game);
  expect(game.panels).toEqual(['PanelMain']);
});
