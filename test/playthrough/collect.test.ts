/**
 * The collection: from the hub to its islands, through the picture scroll, and to a character who is called with her
 * last chip.
 */
import { expect, test, vi } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { PETID_NAME_MAP, ROLEIDX_NAME_MAP, STAFFID_NAME_MAP } from '../../src/data/constants/collectIds';
import type { Game } from './Game';
import { press } from './presses';
import { enterHub, followFinger } from './services';
import { wildTaps } from './wildTaps';

const MAIN = 'PanelCollectMain';
const SCROLL = 'PanelCollectRoleEmaki';
const GET = 'PanelCollectRoleGet';
/** This character makes clothes for four chips. */
const TAILOR = 3;

function openCollection(game: Game) {
  game.tap('PanelMain/cc_buttonSuit');
  game.waitFor(MAIN, 20);
  game.run(1);
}

test('each island shows its progress, and that of the characters leads to the scroll and back', async () => {
  const game = await enterHub();
  const { db, mgrCollect } = game.registry;
  db.cop.b_version_open = [0];
  mgrCollect.setCollectRoleIdx(TAILOR);
  const staves = Object.keys(db.get_collect_staff_db_map());
  game.give(staves[0]!, 1);
  openCollection(game);
  expect(mgrCollect.getCollectRoleIdx()).toBeNull();
  const [have, all] = mgrCollect.getHouseCollectProgress();
  expect(game.textOf(`${MAIN}/cc_labelProgressHouse`)).toBe(`${Math.floor((100 * have) / all)}%`);
  // Anything else that the doll may hold in her hand is not a staff.
  expect(game.textOf(`${MAIN}/cc_labelProgressStaff`)).toBe(`${Math.floor(100 / staves.length)}%`);

  game.tap(`${MAIN}/cc_buttonHouse`);
  press(game, 'PanelRoleHouseMap/cc_buttonClose');
  game.waitFor(MAIN, 20);
  expect(game.panels).toEqual(['PanelMain', MAIN]);

  game.tap(`${MAIN}/cc_buttonRole`);
  game.waitFor(SCROLL, 20);
  expect(game.panels).toEqual(['PanelMain', SCROLL]);
  // A new player has the second character. The character is on the third page, and those of later editions are hidden.
  game.tap(`${SCROLL}/cc_buttonType3`);
  game.run(1);
  expect([1, 0].map((index) => game.find(`${SCROLL}/cc_spriteRole${index}`) !== null)).toEqual([true, false]);
  game.tap(`${SCROLL}/cc_buttonType5`);
  game.run(1);
  expect([25, 22].map((index) => game.find(`${SCROLL}/cc_buttonRole${index}`) !== null)).toEqual([false, true]);
  const events = vi.spyOn(game.inside.GameStatistics, 'statisCommonEvent');
  game.tap(`${SCROLL}/cc_buttonRole22`);
  expect(events).toHaveBeenCalledWith(37017, 22);
  press(game, 'PanelCollectRoleDetail/cc_buttonToRoleEmaki');
  game.waitFor(SCROLL, 20);
  game.run(1);

  game.tap(`${SCROLL}/cc_buttonClose`);
  press(game, `${MAIN}/cc_buttonClose`);
  game.waitFor('PanelMain');
  expect(game.panels).toEqual(['PanelMain']);
});

test('the last chip calls a character, who is there the next day', async () => {
  const ask = (game: Game) => {
    game.registry.mgrJumpPanel.tryAlertJumpToUnlockRole(TAILOR);
    game.waitFor(GET);
    game.run(1);
    return [game.textOf(`${GET}/cc_labelUnlockProgress`), game.textOf(`${GET}/cc_labelBtn`)];
  };
  const first = await enterHub();
  expect(ask(first)).toEqual(['0/4', '立即前往']);
  first.tap(`${GET}/cc_buttonGo`);
  first.waitFor('PanelMakingClothes', 30);

  const game = await enterHub(first, 60);
  const { mgrGame, mgrRoleTest } = game.registry;
  for (let chip = 0; chip < 4; chip++) mgrRoleTest.addRoleTestedCount(TAILOR);
  expect(ask(game)).toEqual(['4/4', '召唤芮荞']);
  game.tap(`${GET}/cc_buttonGo`);
  followFinger(game);
  expect([mgrGame.contractIndex, game.panels[0], game.panels.includes(GET)]).toEqual([TAILOR, 'PanelMain', false]);

  game.run(2);
  const nextDay = await enterHub(game, DAY);
  expect([nextDay.registry.mgrGame.contractIndex, nextDay.registry.mgrRoleTest.getRoleTestedCount(TAILOR)]).toEqual([
    TAILOR,
    4,
  ]);
});

/** The pages with a row of everything below, and the last entries there that the player may collect. */
test.each([
  ['PanelCollectRoleDetail', (game: Game) => game.registry.mgrCollect.setCollectRoleIdx(ROLEIDX_NAME_MAP.PWJ)],
  ['PanelCollectPetDetail', (game: Game) => game.registry.mgrCollect.setCollectPetId(PETID_NAME_MAP.TUZI)],
  ['PanelCollectStaffDetail', (game: Game) => game.registry.mgrCollect.setCollectStaffId(STAFFID_NAME_MAP.TGH)],
] as const)('%s shows in its row which one the player is collecting', async (page, collect) => {
  const game = await enterHub();
  collect(game);
  game.registry.mgrPanel.openPanel(page);
  game.waitFor(page, 20);
  game.run(1);
  expect(game.placeOf(game.find(`${page}/cc_spriteFocus`)!)).not.toBeNull();
});

/** What each island of the collection opens. */
const ISLANDS = {
  cc_buttonHouse: 'PanelRoleHouseMap',
  cc_buttonRole: SCROLL,
  cc_buttonPet: 'PanelCollectPetEmaki',
  cc_buttonStaff: 'PanelCollectStaffDetail',
  cc_buttonSuit: 'PanelSuitType',
} as const;

/** Goes to every island and back to the collection, and from there to the hub. */
function goRound(game: Game) {
  game.waitToTap('PanelMain/cc_buttonSuit');
  openCollection(game);
  for (const [button, panel] of Object.entries(ISLANDS)) {
    game.tap(`${MAIN}/${button}`);
    press(game, `${panel}/cc_buttonClose`);
    game.waitFor(MAIN, 30);
    game.run(1);
    expect(game.panels, panel).toEqual(['PanelMain', MAIN]);
  }
  game.tap(`${MAIN}/cc_buttonClose`);
  game.waitFor('PanelMain');
  expect(game.panels).toEqual(['PanelMain']);
}

test('a game leads back to what she collects, and on to where it is won only while it is missing', async () => {
  const game = await enterHub();
  const { mgrAlert, mgrCollect, mgrGame, mgrPet } = game.registry;
  const { GZKC } = ROLEIDX_NAME_MAP;
  const { DNDH } = PETID_NAME_MAP;
  const { KCFZ } = STAFFID_NAME_MAP;
  const pages = [
    ['PanelCollectRoleDetail', () => mgrCollect.setCollectRoleIdx(GZKC), () => mgrGame.contractUnlock(GZKC)],
    ['PanelCollectPetDetail', () => mgrCollect.setCollectPetId(DNDH), () => mgrPet.setPetAdUnlocked('dndh')],
    ['PanelCollectStaffDetail', () => mgrCollect.setCollectStaffId(KCFZ), () => game.give(KCFZ, 1)],
  ] as const;
  for (const [page, collect, win] of pages) {
    const comeBack = () => {
      collect();
      mgrAlert.openGameLoading(page, { doJump: true });
      game.waitFor(page, 20);
      game.run(8);
      const isThere = game.panels.join() === `PanelMain,${page}`;
      game.playtest.goHome();
      game.run(2);
      return isThere;
    };
    expect(comeBack(), page).toBe(false);
    win();
    expect(comeBack(), page).toBe(true);
  }
});

test('every island leads back home, even if the game was closed on the way to a character', async () => {
  const first = await enterHub();
  goRound(first);

  openCollection(first);
  first.tap(`${MAIN}/cc_buttonRole`);
  press(first, `${SCROLL}/cc_buttonType3`);
  first.run(1);
  first.tap(`${SCROLL}/cc_buttonRole0`);
  press(first, 'PanelCollectRoleDetail/cc_buttonEntry', `${GET}/cc_buttonGo`);
  first.waitFor('PanelCpTestPreview', 30);
  first.run(2);

  goRound(await enterHub(first, 60));
});

for (const panel of [MAIN, SCROLL, GET] as const) wildTaps(panel);
