/**
 * Cakes: the player wins a level and takes its chip, and the ninth calls a character; the endless cakes fill a staff.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { JUMP_PANEL, type JumpId } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { jumpCakes } from './cakePlay';
import { holdAds } from './channel';
import type { Game } from './Game';
import { press, pressTwice } from './presses';
import { enterHub, followFinger, offerAds, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const CHIP = 'dairong_chip';
const CHARACTER = 15;

function open(game: Game, jump: JumpId, panel: 'PanelDouFuLevel' | 'PanelDouFuLevelPZ') {
  game.goTo(jump, panel);
  game.run(1.5);
}
function winFirstLevel(game: Game) {
  open(game, JUMP_PANEL.DOU_FU_GAME, 'PanelDouFuLevel');
  game.tap('PanelDouFuLevel/cc_nodeLevel1/cc_buttonClick');
  jumpCakes(game, 'PanelDouFuGame', 'PanelDouFuOver');
}

test('a level is won by jumping, and its chip comes once; the ninth calls a character', async () => {
  const game = await enterHub();
  const { mgrGame } = game.registry;
  offerAds(game, 'get_dairong_chip');
  game.give(CHIP, 8);
  winFirstLevel(game);
  tapTwice(game, 'PanelDouFuOver/cc_buttonOk');
  pressTwice(game, 'PanelDaiRongPiece/cc_buttonAdv');
  game.run(3);
  expect([game.count(CHIP), mgrGame.isContractUnlock(CHARACTER)]).toEqual([9, true]);
  tapTwice(game, 'PanelDaiRongPiece/cc_buttonContrack');
  followFinger(game);
  expect([game.panels[0], mgrGame.contractIndex]).toEqual(['PanelMain', CHARACTER]);

  const nextDay = await enterHub(game, DAY);
  expect(nextDay.count(CHIP)).toBe(9);
});

test('the offer of a part waits until the player has left the board of chips', async () => {
  const game = await enterHub();
  game.registry.mgrAdv.checkActive = () => true;
  winFirstLevel(game);
  press(game, 'PanelDouFuOver/cc_buttonOk');
  game.waitFor('PanelDaiRongPiece');
  game.run(3);
  expect(game.panels.at(-1)).toBe('PanelDaiRongPiece');
  press(game, 'PanelDaiRongPiece/cc_buttonClose');
  game.waitFor('PanelAccompanyPartAdv');
});

test('the chip of a won level waits on the board, even if the page closed before the result', async () => {
  const game = await enterHub();
  winFirstLevel(game);
  game.run(1);

  const later = await enterHub(game, 60);
  open(later, JUMP_PANEL.DOU_FU_GAME, 'PanelDouFuLevel');
  later.tap('PanelDouFuLevel/cc_buttonPiece');
  press(later, 'PanelDaiRongPiece/cc_buttonAdv');
  later.run(3);
  expect(later.count(CHIP)).toBe(1);
});

test('a player who already has the character can still finish a level, and is paid for its chip', async () => {
  const game = await enterHub();
  const { mgrGame } = game.registry;
  offerAds(game);
  mgrGame.contractUnlock(CHARACTER);
  const diamonds = game.count(CURRENCY.diamond);
  winFirstLevel(game);
  game.tap('PanelDouFuOver/cc_buttonOk');
  game.waitFor('PanelItemGet', 20);
  expect(game.count(CURRENCY.diamond)).toBeGreaterThan(diamonds);
  expect(game.panels).not.toContain('PanelDaiRongPiece');
  expect(game.find('PanelDouFuLevel/cc_nodeLevel1/cc_spriteFinished')).not.toBeNull();
});

test('closing the board with another finger calls nobody', async () => {
  const game = await enterHub();
  game.give(CHIP, 9);
  game.openSample('PanelDaiRongPiece');
  game.run(2);
  game.tapAtOnce('PanelDaiRongPiece/cc_buttonClose', 'PanelDaiRongPiece/cc_buttonContrack');
  game.run(8);
  expect(game.panels).toEqual(['PanelMain']);
});

/** Starts the run for the staff, in which an ad may revive the player. */
async function startEndlessRun() {
  const game = await enterHub();
  offerAds(game, 'add_dou_fu_score');
  open(game, JUMP_PANEL.DOU_FU_GAME_PZ, 'PanelDouFuLevelPZ');
  game.playtest.close('vCinemaDialog');
  game.run(1);
  game.tap('PanelDouFuLevelPZ/cc_buttonStart');
  return game;
}
/** Waits until a cake pushes the doll over, who stands still without the player. */
function loseRun(game: Game) {
  game.waitFor('PanelDouFuOverPeiZheng', 30);
}
/** Jumps until a partner is offered, who joins the run. */
function jumpToPartner(game: Game) {
  jumpCakes(game, 'PanelDouFuGamePZ', 'PanelDouFuPartnerConfirm');
  game.run(1);
}

test('the endless run fills the energy of the staff, and an ad revives the player once', async () => {
  const game = await startEndlessRun();
  const { PeiZhengEnergy } = game.registry;
  press(game, 'PanelDouFuLevelStart/cc_buttonOk');
  loseRun(game);
  tapTwice(game, 'PanelDouFuOverPeiZheng/cc_buttonAdv');
  game.until(() => !game.panels.includes('PanelDouFuOverPeiZheng'));
  loseRun(game);
  expect(game.find('PanelDouFuOverPeiZheng/cc_buttonAdv')).toBeNull();
  tapTwice(game, 'PanelDouFuOverPeiZheng/cc_buttonContinue');
  game.run(2);
  expect([game.panels.at(-1), PeiZhengEnergy.curPeiZhengEnergy]).toEqual(['PanelDouFuLevelPZ', 0]);

  game.tap('PanelDouFuLevelPZ/cc_buttonStart');
  jumpToPartner(game);
  tapTwice(game, 'PanelDouFuPartnerConfirm/cc_buttonFree');
  loseRun(game);
  const { curPeiZhengEnergy } = PeiZhengEnergy;
  expect(curPeiZhengEnergy).toBeGreaterThan(1);
  const nextDay = await enterHub(game, DAY);
  expect(nextDay.registry.PeiZhengEnergy.curPeiZhengEnergy).toBe(curPeiZhengEnergy);
});

test('a dancer whom an ad revives waits until the player has answered a question', async () => {
  const game = await startEndlessRun();
  press(game, 'PanelDouFuLevelStart/cc_buttonOk');
  loseRun(game);
  const ads = holdAds(game);
  press(game, 'PanelDouFuOverPeiZheng/cc_buttonAdv');
  game.registry.mgrAlert.alertDialog('要离开游戏了吗？');
  game.waitFor('PanelDialog');
  ads.end();
  game.run(5);
  expect(game.panels.slice(-2)).toEqual(['PanelDouFuOverPeiZheng', 'PanelDialog']);
  press(game, 'PanelDialog/cc_buttonYes');
  game.run(1);
  expect(game.panels.at(-1)).toBe('PanelDouFuGamePZ');
});

test('a player who is revived by an ad and then leaves keeps the energy earned before', async () => {
  const game = await startEndlessRun();
  const { PeiZhengEnergy } = game.registry;
  jumpToPartner(game);
  game.tap('PanelDouFuPartnerConfirm/cc_buttonFree');
  loseRun(game);
  const { curPeiZhengEnergy } = PeiZhengEnergy;
  expect(curPeiZhengEnergy).toBeGreaterThan(0);
  game.tap('PanelDouFuOverPeiZheng/cc_buttonAdv');
  game.run(2);
  game.tap('PanelDouFuGamePZ/cc_buttonBack');
  game.run(1);
  expect([game.panels.at(-1), PeiZhengEnergy.curPeiZhengEnergy]).toEqual(['PanelDouFuLevelPZ', curPeiZhengEnergy]);
});

test('a player who leaves an endless run, or closes the page, keeps the energy that its bar showed', async () => {
  const game = await startEndlessRun();
  const { PeiZhengEnergy } = game.registry;
  jumpToPartner(game);
  game.tap('PanelDouFuPartnerConfirm/cc_buttonFree');
  game.run(1);
  const first = Number(game.textOf('PanelDouFuGamePZ/cc_curScore'));
  expect(first).toBeGreaterThan(0);
  game.tap('PanelDouFuGamePZ/cc_buttonBack');
  game.run(2);
  expect([game.panels.at(-1), PeiZhengEnergy.curPeiZhengEnergy]).toEqual(['PanelDouFuLevelPZ', first]);

  game.tap('PanelDouFuLevelPZ/cc_buttonStart');
  jumpToPartner(game);
  const second = Number(game.textOf('PanelDouFuGamePZ/cc_curScore'));
  expect(second).toBeGreaterThan(0);
  game.run(1);
  const nextDay = await enterHub(game, DAY);
  expect(nextDay.registry.PeiZhengEnergy.curPeiZhengEnergy).toBe(first + second);
});

test('who has lost the energy of her chips in an older version gets it back', async () => {
  const game = await enterHub();
  const { PeiZhengEnergy } = game.registry;
  open(game, JUMP_PANEL.DOU_FU_GAME_PZ, 'PanelDouFuLevelPZ');
  PeiZhengEnergy.refreshChip(400);
  expect(game.count('peizheng_staves_chip')).toBe(4);
  game.run(2);
  const later = await enterHub(game, 60);
  open(later, JUMP_PANEL.DOU_FU_GAME_PZ, 'PanelDouFuLevelPZ');
  expect(later.textOf('PanelDouFuLevelPZ/cc_labelPercent')).toBe('50%');
});

wildTaps('PanelDouFuLevel');
wildTaps('PanelDouFuLevelPZ');
wildTaps('PanelDouFuGame');
wildTaps('PanelDouFuGamePZ');
wildTaps('PanelDaiRongPiece');
