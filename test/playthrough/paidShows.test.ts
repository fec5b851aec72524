/**
 * The player may turn back while something loads that is already paid for, or the page may close. Then the show of a
 * paid test or the called partner is there on the next visit, and the energy of a stage is returned.
 */
import { expect, test } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import { DAY } from '../../src/core/tools/seconds';
import { CURRENCY } from '../../src/tables/items';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import { drawLine } from './dancePlay';
import { fillBall } from './fateBall';
import type { Game } from './Game';
import { press, turnBack } from './presses';
import { clearRewards, enterHub, watchPurse } from './services';
import { chooseSign, goToStart, pressInShow } from './starPlay';

interface PaidTest {
  readonly name: string;
  readonly entrance: PanelName;
  /** Continues from the entrance until the button that pays can be pressed, and returns its name. */
  readonly play: (game: Game) => string;
  /** Whether the show is visible. */
  readonly isShown: (game: Game) => boolean;
  /** What the player must do to see all of it. */
  readonly see?: (game: Game) => void;
}

/** Draws a line, and agrees to call somebody. */
function call(game: Game, ball: PanelName) {
  press(game, `${ball}/cc_buttonColor3`);
  drawLine(game, ball);
  press(game, `${ball}/cc_buttonOk`);
  game.waitFor('PanelAdvCostDialog');
  return 'PanelAdvCostDialog/cc_buttonCost';
}
function dance(game: Game, ball: PanelName) {
  press(game, `${ball}/cc_buttonDance`);
  game.waitFor('PanelItemGet', 20);
}

const TESTS: readonly PaidTest[] = [
  {
    name: 'fate',
    entrance: 'PanelRoleTest',
    play: (game) => {
      fillBall(game);
      return 'PanelRoleTest/cc_buttonBuy';
    },
    isShown: (game) => game.playtest.isOpen('PanelRoleTestOver'),
    see: (game) => game.run(5),
  },
  {
    name: 'star signs',
    entrance: 'PanelConstellationTestBook',
    play: (game) => {
      chooseSign(game, 5, 1, 2);
      goToStart(game);
      return 'PanelConstellationTest/cc_buttonStart';
    },
    isShown: (game) => game.playtest.isOpen('PanelConstellationTestOver'),
    see: (game) => pressInShow(game, 'buttonNext'),
  },
  {
    name: 'partners',
    entrance: 'PanelCpTest',
    play: (game) => {
      press(game, 'PanelCpTest/cc_button0', 'PanelCpTest/cc_button3', 'PanelCpTest/cc_button6');
      return 'PanelCpTest/cc_buttonCost';
    },
    isShown: (game) => game.panels.includes('PanelCpOver'),
  },
  {
    name: 'magic ball',
    entrance: 'PanelDanceDraw',
    play: (game) => call(game, 'PanelDanceDraw'),
    isShown: (game) => game.playtest.canTap('PanelDanceDraw/cc_buttonDance'),
    see: (game) => dance(game, 'PanelDanceDraw'),
  },
  {
    name: 'duet',
    entrance: 'PanelDanceWithMe',
    play(game) {
      press(game, 'PanelDanceWithMe/cc_buttonCallPartner');
      return call(game, 'PanelDanceWithMe');
    },
    isShown: (game) => game.playtest.canTap('PanelDanceWithMe/cc_buttonDance'),
    see: (game) => dance(game, 'PanelDanceWithMe'),
  },
];

function enter(game: Game, { entrance }: PaidTest) {
  game.playtest.open(entrance);
  game.waitFor(entrance, 20);
}
/** Nothing more has to be paid, and after the show the test starts as usual. */
function seeShow(game: Game, paid: PaidTest) {
  const purse = watchPurse(game);
  enter(game, paid);
  game.until(() => paid.isShown(game), 60);
  expect(purse().diamonds).toBe(0);
  paid.see?.(game);
  game.playtest.closeAllBut('PanelMain');
  game.run(1);
  clearRewards(game);
  enter(game, paid);
  game.run(15);
  expect(paid.isShown(game)).toBe(false);
}

/** Plays a test up to the button that pays for it. */
async function playToPayment(paid: PaidTest) {
  const game = await enterHub();
  game.playtest.setParameters({ b_show_adv_cost: 1 });
  game.give(CURRENCY.diamond, 150);
  enter(game, paid);
  const button = paid.play(game);
  return { game, buy: () => press(game, button) };
}

test.each(TESTS)('$name: turning back without a connection keeps the show', async (paid) => {
  const { game, buy } = await playToPayment(paid);
  game.errors.allow(FAILED_LOAD);
  game.setConnection(() => ({ failure: 0 }));
  buy();
  turnBack(game);
  game.run(3);
  expect(paid.isShown(game)).toBe(false);
  game.setConnection(() => ({}));
  game.playtest.closeAllBut('PanelMain');
  // The prize of a duet is offered on the hub.
  game.run(2);
  game.playtest.closeAllBut('PanelMain');
  seeShow(game, paid);
});

test.each(TESTS)('$name: a player whose page closes while the show loads sees it on the next day', async (paid) => {
  const { game, buy } = await playToPayment(paid);
  buy();
  // The curtain opens a moment after the show is ready behind it. The other screens have no curtain.
  if (['PanelRoleTest', 'PanelConstellationTestBook'].includes(paid.entrance)) game.until(() => paid.isShown(game));
  game.run(1.2);
  seeShow(await enterHub(game, DAY), paid);
});

test.each(TESTS)(
  '$name: a show that she has seen is over, even if the page closes on its last screen',
  async (paid) => {
    const { game, buy } = await playToPayment(paid);
    buy();
    game.until(() => paid.isShown(game), 60);
    paid.see?.(game);
    game.run(2);
    const nextDay = await enterHub(game, DAY);
    clearRewards(nextDay);
    enter(nextDay, paid);
    nextDay.run(15);
    expect(paid.isShown(nextDay)).toBe(false);
  },
);

test.each<[PanelName, (game: Game) => number]>([
  ['PanelRoleHouseStagePreview', ({ registry }) => registry.mgrRoleHouseStage.energyCount],
  ['PanelRoleHouseStageClassPreview', ({ registry }) => registry.mgrRoleHouseStage.classEnergyCount],
])('a player who turns back without a connection after %s keeps the energy', async (panel, energyOf) => {
  const game = await enterHub();
  const before = energyOf(game);
  game.openSample(panel);
  game.run(3);
  game.errors.allow(FAILED_LOAD);
  game.setConnection(() => ({ failure: 0 }));
  game.tap(`${panel}/cc_buttonStart`);
  game.run(0.5);
  expect(energyOf(game)).toBeLessThan(before);
  turnBack(game);
  game.run(1);
  expect(energyOf(game)).toBe(before);
});
