/** A child skates against the clock, flees from the chaser, and collects fans. */
import { describe, expect, test } from 'vitest';
import { tracks } from '../../content/tracks/tracks';
import { ROLEIDX_NAME_MAP } from '../../src/data/constants/collectIds';
import { handInTestChannel } from '../../src/sdk/testing';
import { CURRENCY } from '../../src/tables/items';
import { todaysShare } from '../today';
import { holdAds, offerVideos } from './channel';
import type { Game } from './Game';
import { press } from './presses';
import { enterHub } from './services';
import { CHASE, CLOCK, FANS, placeOf, skate, startRun, swipe } from './skatingPlay';
import { wildTaps } from './wildTaps';

/** These belong to no suit. */
const SKATES = '13079';

/** Skates against the clock, without a swipe, until the time is over. */
function runOut(game: Game, stage = 8) {
  startRun(game, CLOCK, stage);
  game.waitFor('PanelSkatingRevive', 90);
}
/** Closes all panels over the hub, and any that follow them. */
function clearAway(game: Game) {
  while (game.panels.length > 1) {
    game.playtest.closeAllBut('PanelMain');
    game.run(2);
  }
}

describe('the player wins every track by swiping', () => {
  const phases = [
    [CLOCK, 'skating_stage_db'],
    [CHASE, 'skating_stage_2nd_phase_db'],
    [FANS, 'skating_stage_3rd_phase_db'],
  ] as const;

  // Each day tests one phase.
  const today = todaysShare(phases, phases.length);
  test.each(today)('of %s', async (panel, table) => {
    const game = await enterHub();
    const { mgrSkating, db } = game.registry;
    for (const { id } of Object.values(db[`get_${table}_map`]())) {
      const coins = game.count(CURRENCY.coin);
      startRun(game, panel, id);
      skate(game, panel);
      expect([id, game.panels.at(-1)]).toEqual([id, panel]);
      if (panel === FANS) expect(Number(game.textOf(`${FANS}/cc_labelFanFanNum`))).toBeGreaterThan(0);
      game.until(() => game.find(`${panel}/cc_buttonAgain`) !== null, 12);
      // Whatever the player closes now, the prize is kept.
      const won = game.count(CURRENCY.coin);
      expect(won).toBeGreaterThan(coins);
      game.run(3);
      expect(game.count(CURRENCY.coin)).toBe(won);
      if (panel === CLOCK) expect(mgrSkating.getStageData(id)).toBeGreaterThan(20);
      clearAway(game);
    }
    // The prize is still there on the next day.
    if (panel === CLOCK) {
      expect((await enterHub(game)).registry.mgrSkating.getStageData(8)).toBe(mgrSkating.getStageData(8));
    }
  });
});

test('when the time is over the player buys ten seconds, and then gives up', async () => {
  const game = await enterHub();
  game.give(CURRENCY.diamond, 100);
  const diamonds = game.count(CURRENCY.diamond);
  runOut(game);
  game.tapAtOnce('PanelSkatingRevive/cc_buttonBuy', 'PanelSkatingRevive/cc_buttonBuy');
  game.until(() => game.textOf(`${CLOCK}/cc_labelTime`) === '9秒', 5);
  expect(game.count(CURRENCY.diamond)).toBe(diamonds - 100);

  press(game, 'PanelSkatingRevive/cc_buttonClose');
  game.run(0.5);
  expect(game.find(`${CLOCK}/cc_buttonClose`), 'the player could leave before the result').toBeNull();
  game.until(() => game.find(`${CLOCK}/cc_buttonAgain`) !== null, 5);
  expect(game.registry.mgrSkating.getStageData(8)).toBeNull();
});

test('on a slow device the clock gives the skater the time that she needs', async () => {
  const game = await enterHub();
  game.frameMs = 1000 / 12;
  startRun(game, CLOCK, 8);
  skate(game, CLOCK, game.frameMs);
  expect(game.panels.at(-1)).toBe(CLOCK);
});

test('the result waits for a player who thinks about leaving while the skater arrives', async () => {
  const game = await enterHub();
  startRun(game, CLOCK, 8);
  const exit = game.lookAt(`${CLOCK}/cc_buttonClose`);
  skate(game, CLOCK);
  game.tapAt(exit.x, exit.y);
  game.run(15);
  expect(game.panels).toEqual(['PanelMain', CLOCK, 'PanelDialog']);
  game.tap('PanelDialog/cc_buttonNo');
  game.waitFor('PanelHonorRank', 3);
});

test('an ad that ends after the player has given up pays for the next run', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  game.registry.mgrAdv.checkActive = () => true;
  const ad = 'PanelSkatingRevive/cc_buttonAdv';
  runOut(game);
  channel.answer('/c/openAdv', () => null);
  game.tap(ad);
  game.tap('PanelSkatingRevive/cc_buttonClose');
  channel.endAd();
  game.run(6);
  clearAway(game);

  runOut(game);
  const before = channel.asked('/c/openAdv').length;
  game.tap(ad);
  game.until(() => game.textOf(`${CLOCK}/cc_labelTime`) === '9秒', 5);
  expect(channel.asked('/c/openAdv')).toHaveLength(before);
});

test('an ad for the fans of one run leaves those of the next', async () => {
  const energy = 'PanelSkating3rdPhaseReward';
  const game = await enterHub();
  const { mgrSkating } = game.registry;
  offerVideos(game);
  const ads = holdAds(game);
  game.playtest.open(energy, { fanNum: 7 });
  press(game, `${energy}/cc_buttonInjectAd`, `${energy}/cc_buttonClose`);
  game.run(1);
  startRun(game, FANS);
  skate(game, FANS);
  game.until(() => mgrSkating.fansDue > 0, 20);
  ads.end();
  expect([mgrSkating.getFanFanEnergy(), mgrSkating.fansDue]).toEqual([7, 7]);
});

test('a run that an ad continues waits until the player has answered a question', async () => {
  const game = await enterHub();
  offerVideos(game);
  runOut(game);
  const ads = holdAds(game);
  press(game, 'PanelSkatingRevive/cc_buttonAdv');
  game.registry.mgrAlert.alertDialog('要离开游戏了吗？');
  game.waitFor('PanelDialog');
  ads.end();
  game.run(10);
  expect(game.panels.slice(-2)).toEqual(['PanelSkatingRevive', 'PanelDialog']);
  press(game, 'PanelDialog/cc_buttonYes');
  game.until(() => game.textOf(`${CLOCK}/cc_labelTime`) === '9秒', 5);
});

test('nobody is offered a part that she already has', async () => {
  const game = await enterHub();
  const stage = 8;
  game.give('zou_song_yi_chip', 6);
  // The player came for the chips, and has just got the last one.
  game.registry.mgrCollect.setCollectRoleIdx(ROLEIDX_NAME_MAP.ZSY);
  const endRun = () => {
    runOut(game, stage);
    press(game, 'PanelSkatingRevive/cc_buttonClose', 'PanelHonorRank/cc_buttonSure');
    game.run(3);
    return game.panels.includes('PanelSkatingChallengeRewardNew');
  };
  expect(endRun()).toBe(true);
  clearAway(game);
  for (const part of game.registry.db.get_skating_stage_db(stage)!.partIds) game.give(part, 1);
  expect(endRun()).toBe(false);
});

test('the page of the skates leads to a stage that offers them, not chips', async () => {
  const game = await enterHub();
  const { mgrSkating, db } = game.registry;
  const { id: stage } = Object.values(db.get_skating_stage_db_map()).find(({ partIds }) => partIds.includes(SKATES))!;
  for (let before = 1; before < stage; before++) mgrSkating.setStageData(before, 50);
  game.openPanel('PanelPartInfo', { partId: SKATES });
  press(game, 'PanelPartInfo/cc_buttonGet');
  game.waitFor('PanelSkatingStage', 20);
  runOut(game, stage);
  press(game, 'PanelSkatingRevive/cc_buttonClose', 'PanelHonorRank/cc_buttonSure');
  game.waitFor('PanelSkatingChallengeRewardNew');
});

test('a player who leaves when the time is over is asked nothing more', async () => {
  const game = await enterHub();
  startRun(game, CLOCK, 8);
  game.until(() => game.textOf(`${CLOCK}/cc_labelTime`) === '3秒', 90);
  game.tap(`${CLOCK}/cc_buttonClose`);
  game.run(6);
  expect(game.panels).not.toContain('PanelSkatingRevive');
  game.tap('PanelDialog/cc_buttonYes');
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);
});

test('the flight waits for a player who thinks about leaving, even if the countdown has ended', async () => {
  const game = await enterHub();
  game.playtest.open(CHASE, { stageId: 1 });
  game.until(() => game.playtest.textOf(`${CHASE}/cc_labelCountDown`) === '2', 30);
  game.tap(`${CHASE}/cc_buttonClose`);
  game.run(6);
  expect(placeOf(game, CHASE)).toBe(0);
  game.tap('PanelDialog/cc_buttonNo');
  game.until(() => placeOf(game, CHASE) > 0, 2);
});

test('a player who falls twice in front of the chaser is caught, unless she pays', async () => {
  const game = await enterHub();
  game.give(CURRENCY.diamond, 100);
  const coins = game.count(CURRENCY.coin);
  startRun(game, CHASE, 16);
  game.waitFor('PanelSkating2ndPhaseRevive', 60);
  const place = placeOf(game, CHASE);
  game.run(3);
  expect(placeOf(game, CHASE)).toBe(place);
  game.tap('PanelSkating2ndPhaseRevive/cc_buttonBuy');
  game.until(() => placeOf(game, CHASE) > place, 5);

  press(game, 'PanelSkating2ndPhaseRevive/cc_buttonClose');
  game.waitFor('PanelCollectOverRole');
  expect(game.count(CURRENCY.coin)).toBe(coins);
});

test('a swipe that comes too late is one fall, even if the skater slides from one wall into the next', async () => {
  const game = await enterHub();
  const { db } = game.registry;
  // On this track the first row has a wall in her lane, and one on the right.
  const stage = Object.values(db.get_skating_stage_2nd_phase_db_map()).find(({ stageModelId }) => {
    const [one, other] = tracks[stageModelId]!.course().hurdles;
    return one!.kind === 'wall' && other!.kind === 'wall' && one!.at === other!.at && one!.lane === 1;
  })!;
  const course = tracks[stage.stageModelId]!.course();
  startRun(game, CHASE, stage.id);
  const passed = (distance: number) => () => placeOf(game, CHASE) * course.length >= distance;
  const { at } = course.hurdles[0]!;
  game.until(passed(at - 0.8), 10);
  swipe(game, 'right');
  game.until(passed(at + 2), 3);
  expect(game.panels.at(-1)).toBe(CHASE);
});

test('the first stage teaches the player to dodge and to jump, once', async () => {
  const game = await enterHub();
  game.playtest.allowGuides();
  game.run(3);
  clearAway(game);
  startRun(game, CLOCK);
  const waits = () => {
    const place = placeOf(game, CLOCK);
    game.run(1);
    return placeOf(game, CLOCK) === place;
  };
  game.run(1);
  expect(waits()).toBe(true);
  swipe(game, 'up');
  expect(waits()).toBe(true);
  swipe(game, 'left');
  expect(waits()).toBe(false);
  game.until(waits);
  swipe(game, 'right');
  expect(waits()).toBe(true);
  swipe(game, 'up');
  game.run(4);
  expect(game.registry.mgrGuide.isGuided('ENTER_SKATING_STAGE')).toBe(true);

  clearAway(game);
  startRun(game, CLOCK);
  game.run(1);
  expect(waits()).toBe(false);
});

for (const panel of [CLOCK, CHASE, FANS] as const) wildTaps(panel);
