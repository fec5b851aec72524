/*
 * Plays whole runs of the cake game in simulated time and checks the score, the tower, the panels
 * opened and the saved energy. One small level and one set of endless settings serve all tests, so
 * the expected numbers follow from them. The list of opened panels is shared, and tests empty it
 * with splice before they look for the next panel. The last two tests need no running game: they
 * build result panels directly and let an ad end too late.
 */
import { expect, test, vi } from 'vitest';
import type { PanelContexts } from '../../../../contracts/panels';
import { _G } from '../../../../core/_G';
import { mgrPanel } from '../../../../core/panel/mgrPanel';
import { Mathf } from '../../../../core/tools/Mathf';
import { models } from '../../../../data/models/models';
import { opened, openedNames } from '../../../../hub/testing';
import { step } from '../../../../platform/testing';
import { holdAds } from '../../../../services/testing';
import { startPanels } from '../../../../ui/testing';
import { DOUFU_VERSION, type DouFuVersion, DOUFU_GAME_STATE as STATE } from '../../constants';
import { PeiZhengEnergy } from '../PeiZhengEnergy';
import { PanelDouFuOver } from '../results/PanelDouFuOver';
import { PanelDouFuOverPeiZheng } from '../results/PanelDouFuOverPeiZheng';
import type { CakeSettings } from '../settings';
import { NEVER, play, playTo, startCakes, startLevel } from './testing';

const level = {
  name: '',
  icon: '',
  chip: '',
  partnerCount: 3,
  deltaTime: 0.5,
  moveInTime: 1,
  moveOutTime: 0.2,
  jumpTime: 0.5,
  jumpHeight: 240,
  makeCount: 3,
};
/**
 * Equal bounds take chance out of the endless mode: the pace stays at 100 percent and a partner is
 * called at one cake. A rate of 8 makes a landing with her worth 9.
 */
const settings: CakeSettings = {
  peizhengFullEnergy: 800,
  unlockScore: [12, 30, 50, 70, 80, 90, 100],
  scoreCfg: [{ count: 100, addScore: 1, changeDelta: [9, 9], changeSpeed: [100, 100] }],
  partnerCfg: [{ percent: 100, rate: 8, time: 30, minCount: 1, maxCount: 1 }],
};

function start(version: DouFuVersion, levelIdx: number) {
  startCakes({ 1: { ...level, id: 1 }, 21: { ...level, id: 21 } }, settings);
  return startLevel(version, levelIdx);
}

test('a level is won with enough cakes, and a child may tap a little early or late', () => {
  for (const late of [0, 0.1, 0.2]) {
    const game = start(DOUFU_VERSION.levels, 1);
    expect(playTo(game, STATE.SUCCESS, () => late)).toBe(STATE.SUCCESS);
    // The tower starts with one cake that scores nothing, so three landings make four floors.
    expect([game.curScore, game.curFloor]).toEqual([3, 4]);
    // The result opens half a second after the win, so the step must be a little longer.
    step(0.6);
    expect(opened.splice(0)).toMatchObject([{ panel: 'PanelDouFuOver', context: { success: true, levelIdx: 1 } }]);
    game.dispose();
  }
});

test('a dancer who does not jump is hit, and may go on once without that cake', () => {
  const game = start(DOUFU_VERSION.levels, 1);
  expect(playTo(game, STATE.FAIL, NEVER)).toBe(STATE.FAIL);
  step(1.6);
  expect(opened.splice(0)).toMatchObject([{ panel: 'PanelDouFuOver', context: { success: false, isAlived: false } }]);
  // The starting cake and the one that hit the dancer. The revival below takes the second away.
  expect(game.curFloor).toBe(2);
  game.alive();
  game.start();
  // The array is filled from left to right, so the floor is read before playTo adds cakes.
  expect([game.curFloor, playTo(game, STATE.SUCCESS)]).toEqual([1, STATE.SUCCESS]);

  // A reset gives the new run its own revival. The first alive below uses it, and the second is
  // refused, so the cake that hit her stays and the floor remains 2.
  game.reset();
  game.start();
  playTo(game, STATE.FAIL, NEVER);
  game.alive();
  game.start();
  playTo(game, STATE.FAIL, NEVER);
  game.alive();
  expect(game.curFloor).toBe(2);
  game.dispose();
  // Longer than the 1.5 seconds before a lost run shows its result. A disposed game must not open
  // it any more.
  step(2);
  expect(openedNames()).toEqual([]);
});

test('a partner comes on a cake, multiplies the score, and leaves after her time', () => {
  // A call with two bounds gives the lower one and a call with one argument gives 100, so the run
  // is the same each time.
  vi.spyOn(Mathf, 'random').mockImplementation((...[low, high]: number[]) => (high === undefined ? 100 : low!));
  const game = start(DOUFU_VERSION.endless, 21);
  // Without chip shares no chip can be earned. A chip would take precedence over the partner on
  // the same landing.
  PeiZhengEnergy.gameCfg = { ...settings, unlockScore: [] };
  playTo(game, STATE.PARTNER_COME);
  const before = game.curScore;
  const offer = opened.splice(0)[0]!;
  expect(offer.panel).toBe('PanelDouFuPartnerConfirm');
  (offer.context as PanelContexts['PanelDouFuPartnerConfirm']).onSuccess();
  // Stands in for the reaction to the message that onSuccess sends. resume must come first: it
  // marks the game as not playing, otherwise start would reset the run.
  game.resume();
  game.start();
  play(game, () => game.curScore > before);
  // One landing scores 1, times the rate of 8 plus 1.
  expect([game.role.hasPartner(), game.curScore - before]).toEqual([true, 9]);
  play(game, () => !game.role.hasPartner());
  expect(game.role.hasPartner()).toBe(false);
  game.dispose();
});

test('chips of the staff come at their share of the full energy, each once', () => {
  start(DOUFU_VERSION.endless, 21).dispose();
  const chips = () => models.mItem.getItemCount('peizheng_staves_chip');
  // The calls share one stock of chips, so their order matters. With 800 as full energy, 12
  // percent is 96: 95 gives nothing, 96 gives one chip, and 96 again gives none. Reaching 400, the
  // 50 percent mark, adds two chips. 799 passes the marks at 560, 640 and 720 together and adds
  // four.
  const counts = [95, 96, 96, 399, 400, 799, 800].map((energy) => [PeiZhengEnergy.refreshChip(energy), chips()]);
  expect(counts).toEqual([
    [false, 0],
    [true, 1],
    [false, 1],
    [true, 2],
    [true, 4],
    [true, 8],
    [true, 9],
  ]);
  // More than the full energy is cut to 800 when it is stored.
  PeiZhengEnergy.curPeiZhengEnergy = 900;
  expect(PeiZhengEnergy.curPeiZhengEnergy).toBe(800);
});

test('the player keeps what a lost run has earned, even if she leaves before the result', () => {
  const game = start(DOUFU_VERSION.endless, 21);
  play(game, () => game.curScore > 0);
  playTo(game, STATE.FAIL, NEVER);
  const { curScore } = game;
  // The next screens still have to count it.
  expect(PeiZhengEnergy.curPeiZhengEnergy).toBe(0);
  // Until now the score was only held. dispose calls keepScore, which moves it into the saved
  // energy.
  game.dispose();
  expect(PeiZhengEnergy.curPeiZhengEnergy).toBe(curScore);
});

test('an ad that ends after the player has left the result does not revive her next run', () => {
  start(DOUFU_VERSION.levels, 1).dispose();
  const ads = holdAds();
  const result = new PanelDouFuOver({ success: false, levelIdx: 1 });
  result.on_click_buttonAdv();
  // The player leaves while the ad is still running, so its end finds a closing panel.
  result.isClosing = true;
  const sent = vi.spyOn(_G, 'sendMsg');
  ads.end();
  expect(sent).not.toHaveBeenCalledWith('MSG_DOU_FU_GAME_ALIVE');
});

test('a revival that comes after the player has left the result does not bring the run back', () => {
  start(DOUFU_VERSION.endless, 21).dispose();
  startPanels();
  const ads = holdAds();
  const sent = vi.spyOn(_G, 'sendMsg');
  // Some screen is open below the result, because the player has entered the game.
  vi.spyOn(mgrPanel, 'peekStack').mockReturnValue(new PanelDouFuOver({ success: false, levelIdx: 21, score: 0 }));
  // Lets the ad end on an open or a closing result, and returns the energy and whether the game
  // was told to revive. A revival that goes through puts the energy back to lastScore, which is 0
  // here. A refused one leaves the 60 untouched.
  const reviveAfter = (isClosing: boolean) => {
    const result = new PanelDouFuOverPeiZheng({ success: false, levelIdx: 21, score: 60 });
    vi.spyOn(result, 'close').mockReturnValue();
    vi.spyOn(mgrPanel, 'getDialogViewStack').mockReturnValue([result]);
    result.on_click_buttonAdv();
    result.isClosing = isClosing;
    PeiZhengEnergy.curPeiZhengEnergy = 60;
    // The spy serves both rounds, so the message of the first must not be found in the second.
    sent.mockClear();
    ads.end();
    step(0.1);
    return [PeiZhengEnergy.curPeiZhengEnergy, sent.mock.calls.some(([name]) => name === 'MSG_DOU_FU_GAME_ALIVE')];
  };
  // The late revival comes last: it makes the next one free.
  expect([reviveAfter(false), reviveAfter(true)]).toEqual([
    [0, true],
    [60, false],
  ]);
});
