/** The staves: their page, the films in which they come, and the screens on which they are won piece by piece. */
import { expect, test } from 'vitest';
import type { ContextOf, PanelName } from '../../src/contracts/panels';
import { DAY } from '../../src/core/tools/seconds';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { SAVED } from '../../src/features/collect/staves/saved';
import { CURRENCY } from '../../src/tables/items';
import { endVideos, holdAds, offerVideos } from './channel';
import type { Game } from './Game';
import { shownPet } from './onHub';
import { press, takeItem } from './presses';
import { enterHub, filmsOf, tapFinger, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const MAIN = 'PanelCollectMain';
const PAGE = 'PanelCollectStaffDetail';
const HEART_STAFF = '26001';
const MIRROR_STAFF = '26002';
const BOOK = '26005';
const STAR_STAFF = '26006';

function open<Name extends PanelName>(game: Game, panel: Name, context?: ContextOf<Name>) {
  game.openPanel(panel, context);
  game.run(1);
}
const held = (game: Game) => game.registry.mgrPart.partsWear[PART_TYPE.heldInHand];

/**
 * Watches the film that a screen plays, and goes home. Taps where the film's finger points, and closes what is shown
 * after that.
 */
function goHomeFrom(game: Game, screen: PanelName) {
  game.until(() => {
    const finger = game.find('finger');
    if (finger) game.tapAt(finger.x, finger.y);
    return game.panels.includes('PanelMain') && !game.panels.includes(screen);
  }, 60);
  game.run(5);
  if (game.panels.includes('PanelItemGet')) takeItem(game);
  expect(game.panels).toEqual(['PanelMain']);
}

test('a staff is chosen and called; the doll holds it on the hub, even the next day', async () => {
  const game = await enterHub();
  game.give(HEART_STAFF, 1);
  game.tap('PanelMain/cc_buttonSuit');
  press(game, `${MAIN}/cc_buttonStaff`);
  game.waitFor(PAGE, 20);
  game.run(2);
  // The first one comes from the part lottery.
  expect([game.find(`${PAGE}/cc_buttonCall`), game.textOf(`${PAGE}/cc_labelProgress`)]).toEqual([null, '0/1']);
  game.tapAt(207, 930);
  game.run(1);
  expect(game.textOf(`${PAGE}/cc_labelStaffName`)).toBe('柯岑法杖');
  tapTwice(game, `${PAGE}/cc_buttonCall`);
  goHomeFrom(game, PAGE);
  expect(held(game)).toBe(HEART_STAFF);

  game.run(2);
  expect(held(await enterHub(game, DAY))).toBe(HEART_STAFF);
});

test('a staff that is missing leads to its pieces, and the last of them calls it', async () => {
  const game = await enterHub();
  const { db, mgrJumpPanel } = game.registry;
  game.give('kecen_staves_chip', 5);
  mgrJumpPanel.tryAlertJumpToUnlockStaff(HEART_STAFF);
  game.waitFor('PanelCollectStaffGet');
  game.run(1);
  expect(game.textOf('PanelCollectStaffGet/cc_labelUnlockProgress')).toBe('5/6');
  game.tap('PanelCollectStaffGet/cc_buttonClose');
  game.run(1);

  game.setCount(CURRENCY.diamond, 250);
  db.cop.b_show_adv_cost = 1;
  open(game, 'PanelStavesKeCen', { bReward: true });
  tapTwice(game, 'PanelStavesKeCen/cc_buttonCost');
  goHomeFrom(game, 'PanelStavesKeCen');
  expect([game.count(CURRENCY.diamond), game.count('kecen_staves_chip'), game.count(HEART_STAFF), held(game)]).toEqual([
    150,
    6,
    1,
    HEART_STAFF,
  ]);
});

test.each([
  ['an ad', 'cc_buttonGetAdv', 0],
  ['diamonds on a day without videos', 'cc_buttonBuyGet', 150],
] as const)('every piece cracks the mirror, and after the last one the staff costs %s', async (_, button, price) => {
  const game = await enterHub();
  const screen = 'PanelStavesPeiZheng';
  if (price > 0) endVideos(game);
  game.setCount(CURRENCY.diamond, 200);
  game.give('peizheng_staves_chip', 9);
  open(game, PAGE);
  game.registry.mgrJumpPanel.tryAlertJumpToUnlockStaff(MIRROR_STAFF);
  press(game, `${screen}/cc_buttonPlay`);
  tapFinger(game);
  game.until(() => filmsOf(game).length === 0);
  game.run(1);
  tapTwice(game, `${screen}/${button}`);
  goHomeFrom(game, screen);
  expect([game.count(MIRROR_STAFF), held(game), game.count(CURRENCY.diamond)]).toEqual([1, MIRROR_STAFF, 200 - price]);
});

test('the book of rain is blown apart once, mended, and given away', async () => {
  const game = await enterHub();
  game.give('alzs_chip', 4);
  game.give(CURRENCY.diamond, 500);
  const diamonds = game.count(CURRENCY.diamond);
  open(game, 'PanelUnlockALZS', { bAddKey: true });
  game.run(32);
  expect(game.textOf('PanelDialog/cc_descLabel')).toContain('恭喜你修复了霭霖之书');
  game.tap('PanelDialog/cc_buttonYes');
  game.run(1);
  tapTwice(game, 'PanelUnlockALZS/cc_buttonBuyGet');
  goHomeFrom(game, 'PanelUnlockALZS');
  expect([diamonds - game.count(CURRENCY.diamond), game.count(BOOK), held(game)]).toEqual([150, 1, BOOK]);

  game.run(2);
  const nextDay = await enterHub(game, DAY);
  open(nextDay, 'PanelUnlockALZS');
  nextDay.run(3);
  expect(nextDay.find('PanelUnlockALZS/cc_buttonBuyGet')).toBeNull();
  nextDay.tap('PanelUnlockALZS/cc_buttonClose');
  nextDay.run(1);
  expect(nextDay.panels).toEqual(['PanelMain']);
});

test('the praise for the mended book waits until the film that she is watching is over', async () => {
  const game = await enterHub();
  const { CoverScene, FileRecord } = game.inside;
  FileRecord.setData(SAVED.B_ALZS_LOCKED, true);
  game.give('alzs_chip', 4);
  open(game, 'PanelUnlockALZS', { bAddKey: true });
  game.tap('PanelUnlockALZS/cc_buttonCinema');
  game.run(8);
  expect([CoverScene.isPlaying, game.panels.includes('PanelDialog')]).toEqual([true, false]);
  game.waitFor('PanelDialog', 30);
  expect([CoverScene.isPlaying, game.textOf('PanelDialog/cc_descLabel')]).toEqual([
    false,
    '恭喜你修复了霭霖之书，快去领取吧！',
  ]);
});

test('one flower breaks in each visit, and after the third the staff is free', async () => {
  const game = await enterHub();
  const { mgrCollect } = game.registry;
  mgrCollect.setCollectStaffId(STAR_STAFF);
  game.give(CURRENCY.diamond, 500);
  game.give('ygz_staves_chip', 1);
  const diamonds = game.count(CURRENCY.diamond);
  for (const chips of [2, 3]) {
    open(game, 'PanelUnlockStaveYGZ', { bAddKey: true });
    game.tap('PanelUnlockStaveYGZ/cc_buttonBuyUnlock');
    game.run(4);
    game.tap('PanelDialog/cc_buttonYes');
    game.run(2);
    expect(game.count('ygz_staves_chip')).toBe(chips);
    if (chips < 3) {
      game.tap('PanelItemGet/cc_buttonClose');
      game.run(1);
      game.playtest.close('PanelUnlockStaveYGZ');
      game.run(1);
    }
  }
  tapTwice(game, 'PanelUnlockStaveYGZ/cc_buttonGet');
  goHomeFrom(game, 'PanelUnlockStaveYGZ');
  expect([diamonds - game.count(CURRENCY.diamond), game.count(STAR_STAFF), held(game)]).toEqual([300, 1, STAR_STAFF]);
});

test('who leaves as soon as she has paid for the last flower learns that she has the staff', async () => {
  const game = await enterHub();
  game.give(CURRENCY.diamond, 150);
  game.give('ygz_staves_chip', 2);
  open(game, 'PanelUnlockStaveYGZ', { bAddKey: true });
  game.tap('PanelUnlockStaveYGZ/cc_buttonBuyUnlock');
  game.run(0.5);
  game.tap('PanelUnlockStaveYGZ/cc_buttonClose');
  game.waitFor('PanelItemGet', 20);
});

test('an ad opens a film in the theater for good', async () => {
  const game = await enterHub();
  game.registry.db.cop.b_open_theater = 1;
  const before = held(game);
  open(game, 'PanelTheater');
  press(game, ['PanelTheater/cc_buttonStavesPZAd', 'PanelTheater/cc_buttonStavesPZ']);
  game.run(30);
  expect([game.panels, held(game)]).toEqual([['PanelMain'], before]);
});

test('a film that an ad opens while the player is asked something waits until she has answered', async () => {
  const game = await enterHub();
  offerVideos(game);
  open(game, 'PanelTheater');
  const ads = holdAds(game);
  game.tap('PanelTheater/cc_buttonStavesPZAd');
  game.registry.mgrAlert.alertDialog('要离开游戏了吗？');
  game.waitFor('PanelDialog');
  ads.end();
  game.run(2);
  expect(game.playtest.isOpen('PanelTheater')).toBe(true);
  press(game, 'PanelDialog/cc_buttonYes');
  game.until(() => !game.playtest.isOpen('PanelTheater'));
});

test('in the theatre, a player who has the deer calls it', async () => {
  const game = await enterHub();
  const { mgrPet, mgrGame, db } = game.registry;
  db.cop.b_open_theater = 1;
  mgrPet.unlock(mgrGame.contractIndex!);
  open(game, 'PanelTheater');
  game.tap('PanelTheater/cc_buttonPetCall');
  game.until(() => shownPet(game) !== undefined, 60);
  expect(game.panels).toEqual(['PanelMain']);
});

for (const panel of [
  PAGE,
  'PanelCollectStaffGet',
  'PanelStavesKeCen',
  'PanelStavesPeiZheng',
  'PanelUnlockALZS',
  'PanelUnlockStaveYGZ',
] as const) {
  wildTaps(panel, { moves: 90 });
}
wildTaps('PanelTheater', { moves: 60 });
