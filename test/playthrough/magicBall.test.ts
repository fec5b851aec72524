/** The magic ball: a stroke calls a partner and a dance, and three dances win its character. */
import { expect, test, vi } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { ROLE_SYSTEM_TYPE, ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../src/data/constants/collectIds';
import { DANCE_ANSWER_ANIM_ID } from '../../src/data/constants/features';
import { MUSIC } from '../../src/data/constants/MUSIC';
import { POWER_TEST_FIRE_QUEST } from '../../src/features/quizzes/constants';
import { handInTestChannel } from '../../src/sdk/testing';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { PanelBase3D } from '../../src/ui/base/PanelBase3D';
import { FINGER_EFFECT } from '../../src/ui/effects/GuideFinger';
import { holdAds } from './channel';
import { Game } from './Game';
import { skipFirstRun } from './guideSigns';
import { press } from './presses';
import { beginDailyQuest, clearRewards, enterHub, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const BALL = 'PanelDanceDraw';
const { JJW } = ROLEIDX_NAME_MAP;

function goToBall(game: Game) {
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.DANCE_DRAW_INSIDE);
  waitForPad(game);
}
function waitForPad(game: Game) {
  game.waitToTap(`${BALL}/cc_buttonColor0`);
  game.run(0.3);
}
/** Draws a small circle in a cell; the answers number the cells from 1 to 9. */
function drawIn(game: Game, cell: number, pen = 3) {
  game.tap(`${BALL}/cc_buttonColor${pen}`);
  const pad = game.find(`${BALL}/cc_nodePad`)!;
  const x = (((cell - 1) % 3) + 0.5) * (pad.width / 3);
  const y = (Math.floor((cell - 1) / 3) + 0.5) * (pad.height / 3);
  const points = Array.from({ length: 12 }, (_, i) => {
    const angle = (i / 11) * 2 * Math.PI;
    return pad.localToGlobal({ x: x + 40 * Math.cos(angle), y: y + 40 * Math.sin(angle) });
  });
  game.drag(points);
}
function summon(game: Game) {
  game.tap(`${BALL}/cc_buttonOk`);
  game.waitToTap(`${BALL}/cc_buttonDance`);
  game.run(1.2);
}
/** Dances to the end, and closes the reward. */
function dance(game: Game) {
  tapTwice(game, `${BALL}/cc_buttonDance`);
  game.run(5);
  game.tap(`${BALL}/cc_buttonInteraction2`);
  game.until(() => game.panels.at(-1) === 'PanelItemGet', 20);
  game.run(1.5);
  return clearRewards(game);
}
function goHome(game: Game) {
  game.tap(`${BALL}/cc_buttonClose`);
  game.until(() => game.panels.join() === 'PanelMain', 40);
  game.run(1);
}

test('each dance comes from the cell that its answer names, and any three win the character', async () => {
  let game = await enterHub();
  const count = () => game.registry.mgrGame.getRecordDanceCount(DANCE_ANSWER_ANIM_ID);
  const dances = Object.values(game.registry.db.get_dance_anim_db_map());
  expect(dances).toHaveLength(12);
  for (const [index, { id, tipPos }] of dances.entries()) {
    const { animationIds } = game.registry.db.get_dance_box_animation(tipPos! - 1)!;
    goToBall(game);
    drawIn(game, tipPos!, index % 7);
    const isQuestDone = beginDailyQuest(game, POWER_TEST_FIRE_QUEST.PLAY_DANCE);
    // Makes the draw choose this dance of the cell.
    const draw = vi.spyOn(Math, 'random').mockReturnValue((animationIds.indexOf(id) + 0.5) / animationIds.length);
    summon(game);
    draw.mockRestore();
    // The dance counts as soon as it is paid for.
    expect([game.registry.mgrGame.checkDanceIsTested(id), isQuestDone()]).toEqual([true, true]);
    if (index < 3) expect([count(), game.registry.mgrGame.isContractUnlock(JJW)]).toEqual([index + 1, index === 2]);
    const pointsAtWayOut = () => game.view<PanelBase3D>(BALL).getEffect(FINGER_EFFECT, false) !== null;
    expect(pointsAtWayOut()).toBe(false);
    expect(dance(game)).not.toEqual([]);
    expect(pointsAtWayOut()).toBe(true);
    goHome(game);
    if (index === 1) game = await enterHub(game, DAY);
  }
  const nextDay = await enterHub(game, DAY);
  const { mgrGame } = nextDay.registry;
  expect([mgrGame.isContractUnlock(JJW), dances.every(({ id }) => mgrGame.checkDanceIsTested(id))]).toEqual([
    true,
    true,
  ]);
});

test('the hall leads to the answer of the named dance, and from there to a new pad', async () => {
  const game = await enterHub();
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.DANCE_DRAW);
  press(game, 'PanelDancePreview/cc_buttonPastRole', 'PanelDancePastRole/cc_buttonAdv');
  game.waitFor('PanelDanceAnswer');
  const { tipPos } = game.registry.db.get_dance_anim_db_map()[DANCE_ANSWER_ANIM_ID]!;
  expect(game.find('PanelDanceAnswer/cc_spriteTip')!.parent!.name).toBe(`cc_node${tipPos}`);
  tapTwice(game, 'PanelDanceAnswer/cc_buttonJump');
  waitForPad(game);
  expect(game.panels).toEqual(['PanelDancePreview', BALL]);

  // The list remembers the answer, and a new pad replaces the open one.
  drawIn(game, 5);
  game.tap(`${BALL}/cc_buttonDancePre`);
  game.waitToTap('PanelDancePreDestination/cc_buttonClose');
  game.run(1);
  game.tap('PanelDancePreDestination/cc_buttonShow');
  press(game, 'PanelDanceAnswer/cc_buttonJump');
  waitForPad(game);
  expect(game.panels).toEqual(['PanelDancePreview', BALL]);
  expect(game.find(`${BALL}/cc_buttonOk`)).toBeNull();
  goHome(game);
  expect(game.registry.mgrSound.getPlayingMusicSoundId()).toBe(MUSIC.bedroom);
});

test('diamonds call once; a player who collects the character gets her chip and is led back', async () => {
  const game = await enterHub();
  const { mgrCollect, db } = game.registry;
  mgrCollect.setCollectRoleIdx(JJW);
  mgrCollect.setRoleSystemType(ROLE_SYSTEM_TYPE.PanelContract);
  db.cop.b_show_adv_cost = 1;
  goToBall(game);
  drawIn(game, 1);
  const call = () => {
    game.tap(`${BALL}/cc_buttonOk`);
    game.waitFor('PanelAdvCostDialog');
    tapTwice(game, 'PanelAdvCostDialog/cc_buttonCost');
    game.run(1);
  };
  game.setCount(CURRENCY.diamond, 0);
  call();
  expect(game.find(`${BALL}/cc_buttonOk`)).not.toBeNull();
  game.tap('PanelDiamondGift/cc_buttonClose');
  game.run(1);

  game.give(CURRENCY.diamond, 250);
  const purse = watchPurse(game);
  call();
  // The present of the dance may contain a few diamonds.
  expect([Math.round(purse().diamonds / 100), game.find(`${BALL}/cc_buttonOk`)]).toEqual([-1, null]);
  press(game, `${BALL}/cc_buttonDance`);
  const shown: string[] = [];
  const exits = ['PanelItemGet/cc_buttonOk', 'PanelItemGet/cc_buttonClose'];
  while (!game.panels.includes('PanelContract')) {
    game.run(0.5);
    const exit = exits.find((button) => game.playtest.canTap(button));
    if (!exit) continue;
    shown.push(game.textOf('PanelItemGet/cc_itemName'));
    game.tap(exit);
  }
  expect(shown.at(-1)).toBe(db.get_item_db(db.get_role_contract_db(JJW)!.chipId)!.name);
  game.waitFor('PanelContract');
  expect(game.panels).not.toContain(BALL);
});

test('an ad that ends after a payment with diamonds calls nobody a second time', async () => {
  const game = await enterHub();
  const ads = holdAds(game);
  game.registry.db.cop.b_show_adv_cost = 1;
  game.give(CURRENCY.diamond, 250);
  goToBall(game);
  drawIn(game, 1);
  for (const way of ['cc_buttonAdv', 'cc_buttonCost']) {
    game.tap(`${BALL}/cc_buttonOk`);
    press(game, `PanelAdvCostDialog/${way}`);
    game.run(1);
  }
  const purse = watchPurse(game);
  ads.end();
  game.run(1);
  expect(purse()).toEqual({ coins: 0, diamonds: 0 });
  game.waitToTap(`${BALL}/cc_buttonDance`);
});

test('a player who has the whole suit that she came for sees what her next dance gives', async () => {
  const game = await enterHub();
  const { mgrCollect, db } = game.registry;
  for (const part of db.get_suit_db(SUITID_NAME_MAP.JJW)!.parts) game.give(part, 1);
  mgrCollect.setCollectSuitId(SUITID_NAME_MAP.JJW);
  goToBall(game);
  drawIn(game, 1);
  summon(game);
  game.tap(`${BALL}/cc_buttonDance`);
  game.waitFor('PanelItemGet', 20);
});

test('a call that is paid for gives its present, even if the player leaves before the dance or during the ad', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  goToBall(game);
  drawIn(game, 1);
  const purse = watchPurse(game);
  const countClothes = () =>
    Object.values(game.registry.db.get_item_db_map()).filter(({ id, autoSell }) => autoSell && game.count(id)).length;
  const before = countClothes();
  const gained = () => purse().coins + purse().diamonds + countClothes() - before;
  channel.answer('/c/openAdv', () => ({ code: 0 }));
  game.tap(`${BALL}/cc_buttonOk`);
  game.run(1);
  expect(gained()).toBe(0);
  channel.answer('/c/openAdv', () => ({ code: 1 }));
  game.tap(`${BALL}/cc_buttonOk`);
  game.run(1);
  const once = gained();
  expect(once).toBeGreaterThan(0);
  goHome(game);

  // The partner is waiting for the player, and has been paid for.
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.DANCE_DRAW_INSIDE);
  game.waitToTap(`${BALL}/cc_buttonDance`);
  game.run(1.2);
  dance(game);
  goHome(game);
  expect(gained()).toBe(once);

  goToBall(game);
  drawIn(game, 1);
  channel.answer('/c/openAdv', () => null);
  game.tap(`${BALL}/cc_buttonOk`);
  game.run(1);
  const asked = channel.asked('/c/openAdv').at(-1);
  goHome(game);
  channel.endAd(asked);
  game.run(1);
  expect(gained()).toBeGreaterThan(once);
});

test('the fairy does not follow a player who leaves in the middle of the lesson', async () => {
  const game = await Game.newPlayer({ withGuides: true });
  const { mgrCollect, mgrGuide, mgrJumpPanel } = game.registry;
  skipFirstRun(game);
  game.enterHub();
  mgrCollect.setCollectSuitId(SUITID_NAME_MAP.JJW);
  mgrJumpPanel.jumpTo(JUMP_PANEL.DANCE_DRAW_INSIDE);
  // The player has taken a pen, and is asked to draw.
  press(game, 'PanelGuide/cc_centerNode');
  game.run(1);
  game.tap(`${BALL}/cc_buttonClose`);
  game.waitFor('PanelSuitDetail', 30);
  expect(mgrGuide.isGuiding).toBe(false);
});

test('a dance that an ad shows is no lesson in drawing', async () => {
  const game = await Game.newPlayer({ withGuides: true });
  skipFirstRun(game);
  game.enterHub();
  game.playtest.switchOn('b_show_advget_dialog_ratio');
  game.openPanel('PanelDancePreview');
  press(game, 'PanelAdvDialog1/cc_buttonYes');
  game.waitFor(BALL);
  game.run(5);
  expect([game.panels.at(-1), game.registry.mgrGuide.isGuiding]).toEqual([BALL, false]);
});

wildTaps(BALL);
wildTaps('PanelDancePreview');
wildTaps('PanelDancePreDestination');
wildTaps('PanelDancePastRole');
wildTaps('PanelDanceRoleGet');
