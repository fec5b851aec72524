/** The picture quiz: a child solves all eight pictures, and wins the chips of its host. */
import { expect, test } from 'vitest';
import { questionsOf } from '../../content/hidden/hidden';
import { pictures } from '../../content/hidden/pictures';
import { DAY } from '../../src/core/tools/seconds';
import { JUMP_PANEL } from '../../src/tables/codes';
import type { Game } from './Game';
import { RESULT, STAGE, solvePicture } from './picturePlay';
import { hesitate } from './presses';
import { clearRewards, enterHub, offerAds, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const LIST = 'PanelAnsweringGameStageSelect';
const CHIPS = 'PanelCollectOverRole';
const HOST = 12;
const CHIPS_NEEDED = 6;

function openList(game: Game) {
  game.goTo(JUMP_PANEL.ANSWERING_GAME, 'PanelAnsweringGamePreview');
  game.run(2);
  tapTwice(game, 'PanelAnsweringGamePreview/cc_buttonStart');
  game.waitFor(LIST);
  game.run(1);
}
const startButtons = (game: Game) => game.targets.filter(({ path }) => path.endsWith('cc_spriteBtn'));

/** The board of the host covers the result until the player has all chips. */
function takeChip(game: Game) {
  if (!game.panels.includes(CHIPS)) return;
  tapTwice(game, `${CHIPS}/cc_buttonAdvUnlock`);
  game.run(2);
  clearRewards(game);
  game.playtest.close(CHIPS);
  game.run(1);
}

test('eight pictures are solved, with the energy of one day and of the ads after each', async () => {
  const game = await enterHub();
  const { mgrAnsweringGame, mgrRoleTest } = game.registry;
  offerAds(game, 'add_answering_game_energy_result', 'get_ningheng_key');
  openList(game);
  expect(startButtons(game)).toHaveLength(1);
  tapTwice(game, startButtons(game)[0]!.node);

  let energy = mgrAnsweringGame.getEnergyCount() + 10;
  for (const [place, picture] of Object.values(pictures).entries()) {
    solvePicture(game);
    energy -= 10 + questionsOf(picture).flatMap(({ answerIds }) => answerIds).length;
    expect([place, mgrAnsweringGame.getEnergyCount()]).toEqual([place, energy]);
    takeChip(game);
    tapTwice(game, `${RESULT}/cc_buttonGet`);
    game.run(1);
    energy += 20;
    if (place < 7) tapTwice(game, `${RESULT}/cc_buttonNext`);
  }
  expect(clearRewards(game)).toEqual(['第一章已解锁，期待其他篇章吧~']);
  expect(mgrRoleTest.getRoleTestedCount(HOST)).toBe(CHIPS_NEEDED);
  tapTwice(game, `${RESULT}/cc_buttonBack`);
  game.run(1);
  expect([game.panels.at(-1), mgrAnsweringGame.getEnergyCount()]).toEqual([LIST, energy]);

  const nextDay = await enterHub(game, DAY);
  expect(nextDay.registry.mgrAnsweringGame.getCurStageId('1')).toBe('FINISHED');
  expect(nextDay.registry.mgrRoleTest.getRoleTestedCount(HOST)).toBe(CHIPS_NEEDED);
});

test('a wrong tap costs energy, a correct answer none, and a hint stays until the question is solved', async () => {
  const game = await enterHub();
  const { mgrAnsweringGame } = game.registry;
  offerAds(game, 'answering_game_tips');
  game.openPanel(STAGE, { stageId: '6' });
  game.run(3);
  const energy = mgrAnsweringGame.getEnergyCount();
  const spentAfter = (path: string) => {
    game.tap(`${STAGE}/${path}`);
    game.run(0.6);
    return energy - mgrAnsweringGame.getEnergyCount();
  };
  expect([spentAfter('cc_button0'), spentAfter('cc_button0'), spentAfter('cc_button5')]).toEqual([1, 1, 2]);
  // Of two taps in one frame the first counts.
  game.tapAtOnce(`${STAGE}/cc_button6`, `${STAGE}/cc_button7`);
  game.run(0.6);
  expect(energy - mgrAnsweringGame.getEnergyCount()).toBe(3);

  tapTwice(game, `${STAGE}/cc_buttonTips`);
  game.run(2);
  expect(game.find(`${STAGE}/cc_buttonTips`)).toBeNull();
  for (const [place, answer] of ['cc_button1', 'cc_button5'].entries()) {
    expect(spentAfter(answer)).toBe(4 + place);
    expect(game.find(`${STAGE}/cc_buttonTips`)).toBeNull();
  }

  // Without energy taps do nothing.
  mgrAnsweringGame.tryCostEnergy(mgrAnsweringGame.getEnergyCount());
  game.tap(`${STAGE}/cc_button2`);
  expect(clearRewards(game)).toEqual(['体力不足~']);
});

test('on a slow connection, each question still comes with its own sign', async () => {
  const game = await enterHub();
  game.openPanel(STAGE, { stageId: '1' });
  game.setConnection(() => ({ delay: 5 }));
  for (const { question, sign, answerIds } of questionsOf(pictures.bedroom)) {
    game.until(() => game.textOf(`${STAGE}/cc_labelQuestion`) === question, 30);
    expect(game.pictureOf(`${STAGE}/cc_imageQuestion`)).toBe(sign);
    for (const answer of answerIds) {
      game.run(0.2);
      game.tap(`${STAGE}/cc_button${answer}`);
    }
  }
});

test('the result waits while the player is asked whether she wants to leave', async () => {
  const game = await enterHub();
  game.openPanel(STAGE, { stageId: '1' });
  for (const { question, answerIds } of questionsOf(pictures.bedroom)) {
    game.until(() => game.textOf(`${STAGE}/cc_labelQuestion`) === question, 30);
    for (const answer of answerIds) {
      game.run(0.2);
      game.tap(`${STAGE}/cc_button${answer}`);
    }
  }
  hesitate(game, STAGE, RESULT);
});

test('the guide of the first stage leads to its first answer', async () => {
  const game = await enterHub();
  const { mgrAnsweringGame } = game.registry;
  const energy = mgrAnsweringGame.getEnergyCount();
  game.playtest.allowGuides();
  game.openPanel(STAGE, { stageId: '1' });
  game.run(3);
  expect(game.panels).toContain('PanelGuide');
  // A gift of the first day may cover the stage.
  game.playtest.close('PanelItemGet');
  game.run(1);
  for (const node of ['cc_labelQuestion', 'cc_button0']) {
    game.tap(`${STAGE}/${node}`);
    game.run(2);
  }
  expect(game.panels).not.toContain('PanelGuide');
  expect(mgrAnsweringGame.getEnergyCount()).toBe(energy - 1);
});

test('the last stages can be scrolled out from under the strip of other games', async () => {
  const game = await enterHub();
  game.playtest.switchOn('more_game_banner_switch', 'some_function');
  game.openSample(LIST);
  game.run(2);
  const strip = game.find('MoreGameBanner')!;
  const list = game.find(`${LIST}/cc_listStage`)!;
  const top = strip.localToGlobal({ x: 0, y: 0 }).y;
  expect(strip.visible).toBe(true);
  expect(list.localToGlobal({ x: 0, y: list.height }).y).toBeLessThanOrEqual(top);
});

wildTaps('PanelAnsweringGamePreview');
wildTaps(LIST);
wildTaps(STAGE);
