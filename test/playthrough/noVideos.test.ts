/**
 * A day on which the channel has no videos left. Every game must still lead from its door to its reward, for diamonds
 * where it takes an ad on other days.
 */
import { expect, test, vi } from 'vitest';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { todaysShare } from '../today';
import { comeHome } from './atHome';
import { finishBaby } from './babyPlay';
import { endVideos } from './channel';
import type { Game } from './Game';
import { PLAYS, startToPlay } from './plays';
import { press } from './presses';
import { followPoster } from './weekDoors';

/** Each game has its turn once in this many days. */
const DAYS = 5;
/** The ball is closed on such days, as its garment's page says. */
const games = PLAYS.filter(([name]) => name !== 'magicBall');

async function startWith(diamonds: number) {
  const game = await startToPlay();
  game.setCount(CURRENCY.diamond, diamonds);
  endVideos(game);
  return game;
}

/** Names the baby that is ready, and wants to pay for it. */
function baby(game: Game) {
  finishBaby(game);
  followPoster(game, JUMP_PANEL.MAKE_BABY);
  const buttons = ['SelectName', 'LetterOk', 'FinishBuy'];
  press(game, ...buttons.map((name) => `PanelMakeBabyGetBaby/cc_button${name}`));
  game.run(2);
}

const todays = [...todaysShare(games, DAYS), ['baby', baby] as const];
test.each(todays)('%s', async (_, play) => {
  const game = await startWith(1000);
  await play(game);
  comeHome(game);
});

test.each(todays)('%s, without diamonds: she never has to give up what she has made', async (_, play) => {
  const game = await startWith(0);
  const alertDialog = vi.spyOn(game.registry.mgrAlert, 'alertDialog');
  try {
    await play(game);
  } catch (error) {
    // Where only diamonds lead on, she turns back.
    if (!`${error}`.includes('Not within')) throw error;
  }
  comeHome(game);
  const questions = alertDialog.mock.calls.map(([words]) => JSON.stringify(words));
  expect(questions.filter((question) => /(无法|不能)获得/.test(question))).toEqual([]);
});

/** These cover the screen while something loads. */
const WITHOUT_BUTTON = ['PanelWait', 'PanelWaitTime'];

test('no screen locks her in', async () => {
  const first = await startWith(1000);
  const home = first.playtest.openPanels;
  function isLocked(game: Game, panel: (typeof home)[number]) {
    const { playtest } = game;
    playtest.close(panel);
    playtest.open(panel);
    for (let seconds = 0; seconds < 30 && game.targets.length === 0; seconds++) game.run(1);
    const hasTargets = game.targets.length > 0;
    playtest.closeAllBut(...home);
    game.run(1);
    return !hasTargets;
  }
  const locked: string[] = [];
  for (const panel of first.playtest.allPanels) {
    // Some screens close the hub, so a suspect gets a game of its own.
    if (isLocked(first, panel) && isLocked(await startWith(1000), panel)) locked.push(panel);
  }
  expect(locked).toEqual(WITHOUT_BUTTON);
});
