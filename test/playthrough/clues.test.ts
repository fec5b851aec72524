/** The detective games, to which the queen's class leads. */
import { expect, test, vi } from 'vitest';
import { ITEM_REASON } from '../../src/contracts/ITEM_REASON';
import { DAY } from '../../src/core/tools/seconds';
import { ROLE_SYSTEM_TYPE } from '../../src/data/constants/collectIds';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { holdAds } from './channel';
import type { Game } from './Game';
import { LINE, lineUp } from './linePlay';
import { press, pressTwice } from './presses';
import { clearRewards, enterHub, tapFinger, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const CLASS = 'PanelClassQueenMain';
const FIND = 'PanelGameFind';
const SELECT = 'PanelGameFindRoleSelect';
const SPEAKER = 'PanelGameLineSelect';
const RESULT = 'PanelGameFindRoleResult';
const KECEN = 14;

function goToClass(game: Game) {
  game.goTo(JUMP_PANEL.CLASS_QUEEN, CLASS);
  press(game, `${CLASS}/cc_buttonSkip`);
  game.waitToTap(`${CLASS}/cc_buttonStart`, 4);
}
/** The class draws one of the two games. To get the other one, the player goes back and tries again. */
function lookForClues(game: Game, wanted: typeof FIND | typeof LINE) {
  goToClass(game);
  for (;;) {
    tapTwice(game, `${CLASS}/cc_buttonStart`);
    game.until(() => game.panels.some((panel) => panel === FIND || panel === LINE));
    game.run(1);
    const drawn = game.panels.at(-1);
    expect(game.panels).toHaveLength(2);
    if (drawn === wanted) return;
    game.tap(`${drawn}/cc_btnClose`);
    game.run(1);
  }
}
/** Taps each clue twice; it counts once. */
function findClues(game: Game) {
  for (const clue of [0, 1, 2]) {
    expect(game.panels).not.toContain(SELECT);
    tapTwice(game, `${FIND}/clue${clue}`);
    game.run(0.7);
  }
  game.waitFor(SELECT);
}
/** Chooses a suspect, and confirms the choice. */
function choose(game: Game, panel: typeof SELECT | typeof SPEAKER, roleId: number) {
  const face = game.registry.db.get_game_find_role_db(roleId)!.textureUrl;
  const place = [1, 2, 3].find((each) => game.pictureOf(`${panel}/cc_buttonRole${each}`) === face);
  game.tap(`${panel}/cc_buttonRole${place}`);
  game.tap(`${panel}/cc_buttonSure`);
}

test('the player finds three clues, names somebody and is paid once, whether the answer was right or not', async () => {
  const game = await enterHub();
  lookForClues(game, FIND);
  findClues(game);
  tapTwice(game, `${SELECT}/cc_buttonSure`);
  game.waitFor(RESULT);
  const parts = vi.spyOn(game.inside.models.mItem, 'addItem');
  tapTwice(game, `${RESULT}/cc_buttonAdv`);
  pressTwice(game, `${RESULT}/cc_buttonSure`);
  const given = parts.mock.calls.filter(([, , reason]) => reason === ITEM_REASON.classroom);
  expect(given).toHaveLength(1);
  clearRewards(game);
  game.run(2);
  expect(game.panels).toEqual([CLASS]);

  const nextDay = await enterHub(game, DAY);
  expect(nextDay.count(given[0]![0])).toBe(1);
});

test('every case has its culprit among the suspects, and the right choice is marked as right', async () => {
  const game = await enterHub();
  const { db, models } = game.inside;
  Object.assign(db.cop, { b_show_adv_cost: 1 });
  for (const { id, findRoleId } of Object.values(db.get_game_find_stage_db_map())) {
    models.mItem.setItem(CURRENCY.diamond, 100);
    game.openPanel(FIND, { mapId: id % 3, stageId: id });
    findClues(game);
    choose(game, SELECT, findRoleId);
    game.waitFor(RESULT);
    tapTwice(game, `${RESULT}/cc_buttonCost`);
    expect([game.count(CURRENCY.diamond), !!game.find(`${RESULT}/cc_spriteCorrect`)]).toEqual([0, true]);
    game.run(1);
    // A player who leaves without the reward gets it anyway.
    game.tap(`${RESULT}/cc_buttonClose`);
    clearRewards(game);
    game.run(1);
    expect(game.panels).toEqual(['PanelMain']);
  }
});

test('while the heroine is collected, the answer gives one of her chips and leads to her chain', async () => {
  const game = await enterHub();
  const { mgrCollect, mgrRoleTest } = game.registry;
  mgrCollect.setCollectRoleIdx(KECEN);
  mgrCollect.setRoleSystemType(ROLE_SYSTEM_TYPE.PanelContract);
  lookForClues(game, LINE);
  lineUp(game, [0, 1, 2]);
  press(game, `${SPEAKER}/cc_buttonSure`, `${RESULT}/cc_buttonAdv`, `${RESULT}/cc_buttonSure`);
  expect(mgrRoleTest.getRoleTestedCount(KECEN)).toBe(1);
  game.until(() => !game.panels.includes(RESULT), 60);
  tapFinger(game);
  game.waitFor('PanelContract', 60);
});

test('after the last chip of the heroine, the answer is paid for as for everybody else', async () => {
  const game = await enterHub();
  const { mgrCollect } = game.registry;
  mgrCollect.setCollectRoleIdx(KECEN);
  while (mgrCollect.lacksChipsOfRole(KECEN)) mgrCollect.giveChipOfRole(KECEN);
  game.openSample(RESULT);
  press(game, `${RESULT}/cc_buttonAdv`, `${RESULT}/cc_buttonSure`);
  expect(clearRewards(game)).toHaveLength(1);
});

test('an ad for her chip gives the chip, even if it ends when the player is at home again', async () => {
  const game = await enterHub();
  const { mgrCollect, mgrRoleTest } = game.registry;
  mgrCollect.setCollectRoleIdx(KECEN);
  game.openSample(RESULT);
  game.run(1);
  const ads = holdAds(game);
  game.tap(`${RESULT}/cc_buttonAdv`);
  game.tap(`${RESULT}/cc_buttonClose`);
  game.run(1);
  game.registry.mgrGame.tryEnterMain();
  game.run(1);
  ads.end();
  expect(mgrRoleTest.getRoleTestedCount(KECEN)).toBe(1);
  expect(clearRewards(game)).toEqual(['柯岑碎片*1']);
});

test.each([
  { name: 'right', order: [0, 1, 2], isCorrected: false },
  { name: 'with two things in the wrong place', order: [0, 2, 1], isCorrected: true },
  { name: 'all wrong', order: [1, 2, 0], isCorrected: true },
])('a line-up that is $name leads to the question', async ({ order, isCorrected }) => {
  const game = await enterHub();
  game.openPanel(LINE);
  lineUp(game, order);
  if (isCorrected) press(game, 'PanelDialog/cc_buttonYes');
  game.waitFor(SPEAKER);
  // She cannot read the hint, and goes by the thing beside it.
  const thing = game.pictureOf(`${SPEAKER}/cc_imageThing`);
  const speaker = Object.values(game.inside.db.get_game_line_item_db_map()).find(({ itemUrl }) => itemUrl === thing)!;
  choose(game, SPEAKER, speaker.roleID);
  press(game, `${RESULT}/cc_buttonAdv`);
  game.until(() => game.find(`${RESULT}/cc_spriteCorrect`) !== null);
  game.run(1);
  game.tap(`${RESULT}/cc_buttonSure`);
  clearRewards(game);
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);
});

test.each([
  { opens: SPEAKER, order: [0, 1, 2] },
  { opens: 'PanelDialog', order: [0, 2, 1] },
] as const)('what follows a line-up waits until the player has read a notice: $opens', async ({ opens, order }) => {
  const game = await enterHub();
  game.openPanel(LINE);
  lineUp(game, order);
  game.openSample('PanelSetting');
  game.run(3);
  expect(game.panels.at(-1)).toBe('PanelSetting');
  game.playtest.close('PanelSetting');
  game.waitFor(opens);
});

test('a thing is returned if its cell is full, and nothing opens after the player has left', async () => {
  const game = await enterHub();
  game.openPanel(LINE);
  const placeOf = (node: string) => game.placeOf(game.find(`${LINE}/${node}`)!)!;
  const home = placeOf('cc_imageItem1');
  game.drag([home, placeOf('cc_imageCell5')]);
  expect(placeOf('cc_imageItem1')).toEqual(home);
  game.drag([home, placeOf('cc_imageCell1')]);
  expect(placeOf('cc_imageItem1')).toEqual(placeOf('cc_imageCell1'));
  game.drag([placeOf('cc_imageCell1'), home]);
  expect(placeOf('cc_imageItem1')).toEqual(home);
  lineUp(game, [1, 0, 2]);
  game.tap(`${LINE}/cc_btnClose`);
  game.run(3);
  expect(game.panels).toEqual(['PanelMain']);
});

test('the same case can be played again', async () => {
  const game = await enterHub();
  game.openPanel(FIND, { mapId: 1, stageId: 4 });
  const slots = () => [1, 2, 3].map((slot) => game.pictureOf(`${FIND}/cc_imageAnswer${slot}`)).sort();
  const before = slots();
  game.inside._G.sendMsg('GAME_FIND_RESTART');
  game.run(6);
  game.waitFor(FIND);
  expect([game.panels, slots()]).toEqual([['PanelMain', FIND], before]);
});

for (const panel of [FIND, SELECT, RESULT, LINE, SPEAKER, 'PanelGameLineError'] as const) wildTaps(panel);
