/** The star signs: sign and age, a show in five acts, the lucky dress on the hub, and a reward. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { overHerForehead } from './hiddenShoes';
import { press } from './presses';
import { clearRewards, declineLottery, enterHub, tapTwice, watchPurse } from './services';
import { AGE, BOOK, chooseSign, goToStart, pressInShow, SHOW, START, watchShow } from './starPlay';
import { wildTaps } from './wildTaps';

/** The character whose chips the show gives. */
const PIPER = 8;
/** The spirit of fire. */
const FIRE = 101;
/** The suit that it gives to a player who has all of them. */
const SUIT = '35';
const GEMINI = 3;
const LEO = 5;

function enterThroughHall(game: Game) {
  game.tap('PanelMain/cc_buttonRoleTest');
  press(game, 'PanelRoleTestPreview/cc_nodeConstellationTest');
}

test.each([
  ['a character', PIPER],
  ['a spirit', FIRE],
])('%s who brings the lucky dress speaks beside her face, not over it', async (_, guardian) => {
  const game = await enterHub();
  game.playtest.open(SHOW, { guardian, chip: null, gift: { itemId: CURRENCY.diamond, count: 1 } });
  press(game, `${SHOW}/cc_buttonNext`);
  game.waitToTap(`${SHOW}/cc_buttonStart`);
  game.run(2);
  expect(game.find(`${SHOW}/cc_nodeBubble`)?.scaleX).toBe(1);
  expect(overHerForehead(game, SHOW)).toEqual([]);
});

test('from the book to a lucky dress, which shines on the hub on the next day too', async () => {
  const game = await enterHub();
  const { mgrConstellationTest, mgrRoleTest, mgrPart, db } = game.registry;
  // Some lucky dresses are not for sale, because clients give them.
  const lucky = db.get_constellation_test_parts_db(1)!;
  const forSale = lucky.parts!.filter((id) => db.get_item_db(id)!.costItem);
  Object.assign(lucky, { parts: forSale });
  enterThroughHall(game);
  chooseSign(game, LEO, 0, 1, 2, 3);
  // A 0 at the start and a third digit are rejected.
  expect(game.textOf(`${AGE}/cc_labelAge`)).toBe('12');
  goToStart(game);
  game.tap(`${START}/cc_buttonStartAd`);
  watchShow(game);
  pressInShow(game, 'buttonStartSuitAd');
  game.until(() => mgrConstellationTest.getLuckyPartId() !== undefined, 20);
  const dress = mgrConstellationTest.getLuckyPartId()!;
  expect(forSale).toContain(dress);
  expect([
    Object.values(mgrPart.partsWear).includes(dress),
    mgrConstellationTest.getConstellationProgress(LEO),
  ]).toEqual([true, 40]);

  // The player has the chip before its window closes, which leads home.
  game.waitFor('PanelItemGet', 20);
  expect(mgrRoleTest.getRoleTestedCount(PIPER)).toBe(1);
  game.run(2);
  game.tap('PanelItemGet/cc_buttonOk');
  game.until(() => game.panels.at(-1) === 'PanelMain', 40);
  game.run(1);
  expect([mgrRoleTest.getRoleTestedCount(PIPER), game.panels]).toEqual([1, ['PanelMain']]);

  const nextDay = await enterHub(game, DAY);
  const { registry } = nextDay;
  expect(registry.mgrConstellationTest.getLuckyPartId()).toBe(dress);
  expect(Object.values(registry.mgrPart.partsWear)).toContain(dress);
  expect(registry.mgrConstellationTest.getConstellationProgress(LEO)).toBe(40);

  // The guardian has only lent it, but the player can buy it.
  const { costItem, costCount } = registry.db.get_item_db(dress)!;
  nextDay.give(costItem!, costCount!);
  nextDay.openPanel('PanelSuitDetail', { suitIdOrParts: [dress] });
  declineLottery(nextDay);
  nextDay.tap('PanelSuitDetail/cc_buttonBuy');
  expect([clearRewards(nextDay).length, nextDay.count(dress)]).toEqual([1, 1]);
});

test('a guardian who stays after the show is announced', async () => {
  const game = await enterHub();
  enterThroughHall(game);
  chooseSign(game, GEMINI, 6);
  goToStart(game);
  game.tap(`${START}/cc_buttonStartAd`);
  watchShow(game);
  pressInShow(game, 'buttonStartSuit');
  game.waitFor('PanelItemGet', 20);
  expect(game.textOf('PanelItemGet/cc_itemName')).toBe('荇蔻碎片');
  expect(game.textOf('PanelItemGet/cc_labelDesc')).toContain('更换娃娃');
  expect(clearRewards(game)).toHaveLength(2);
});

test('a start is paid for once; a player who has all chips gets a part of the suit, and may play again', async () => {
  const game = await enterHub();
  const { mgrRoleTest, mgrConstellationTest, mgrPart } = game.registry;
  for (let chips = 0; chips < 4; chips++) mgrRoleTest.addRoleTestedCount(PIPER);
  game.give(CURRENCY.diamond, 250);
  const purse = watchPurse(game);
  const worn = mgrPart.partsWear;
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.ROLE_TEST_PREVIEW_CONSTELLATION);
  chooseSign(game, 2, 9);
  goToStart(game);
  tapTwice(game, `${START}/cc_buttonStart`);
  watchShow(game);
  expect(purse().diamonds).toBe(-100);
  pressInShow(game, 'buttonStartSuit');
  game.waitFor('PanelItemGet', 20);
  expect(clearRewards(game)).toHaveLength(2);
  expect([mgrConstellationTest.getLuckyPartId(), mgrPart.partsWear]).toEqual([undefined, worn]);
  pressInShow(game, 'buttonPlayAgin');
  press(game, `${BOOK}/cc_buttonClose`);
  game.until(() => game.panels.at(-1) === 'PanelMain', 40);
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);
});

test('a player who leaves the show early sees what it has given, once', async () => {
  const game = await enterHub();
  enterThroughHall(game);
  chooseSign(game, LEO, 8);
  goToStart(game);
  game.tap(`${START}/cc_buttonStartAd`);
  game.waitFor(SHOW, 40);
  tapTwice(game, `${SHOW}/cc_buttonClose`);
  expect(clearRewards(game)).toEqual([expect.stringContaining('碎片')]);
  game.waitFor(BOOK, 20);
  expect([game.panels.at(-1), game.registry.mgrRoleTest.getRoleTestedCount(PIPER)]).toEqual([BOOK, 1]);
});

test('a player who collects the suit and turns back before she pays is on its page again', async () => {
  const game = await enterHub();
  game.openPanel('PanelSuitDetail', { suitIdOrParts: SUIT });
  declineLottery(game);
  press(game, 'PanelSuitDetail/cc_buttonGo');
  chooseSign(game, LEO, 8);
  goToStart(game);
  press(game, `${START}/cc_buttonClose`);
  game.waitFor('PanelSuitDetail', 40);
});

test('every guardian has everything that she needs', async () => {
  const game = await enterHub();
  const { mgrConstellationTest, db } = game.registry;
  const rows = Object.values(db.get_constellation_test_over_db_map());
  for (const { constellationId, age } of rows) {
    mgrConstellationTest.setConstellationId(constellationId);
    for (let years = 1; years < 100; years++) {
      mgrConstellationTest.setConstellationAge(years);
      expect(db.get_role_contract_db_map()[mgrConstellationTest.getRoleId() ?? -1]).toBeDefined();
    }
    // The show may end at any time.
    mgrConstellationTest.setConstellationAge(age[constellationId % 3]![0]);
    game.playtest.open(SHOW, { guardian: mgrConstellationTest.getRoleId(), gift: null });
    game.until(() => game.playtest.isOpen(SHOW), 30);
    pressInShow(game, 'buttonNext');
    game.run(constellationId % 4);
    game.playtest.close(SHOW);
    game.run(0.5);
  }
});

wildTaps(BOOK);
wildTaps(START);
wildTaps(SHOW);
