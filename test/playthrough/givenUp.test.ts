/**
 * Every wait for files in the middle of a game. Just when it begins, the connection dies, and the player taps the arrow
 * that lets her stop waiting. She must find the way home, although the connection stays dead. It works again when the
 * hub itself loads.
 */
import { expect, test } from 'vitest';
import { LOSSES } from '../../tools/ErrorLog';
import { seededRandom } from '../seededRandom';
import { todaysShare } from '../today';
import { comeHome } from './atHome';
import type { Game } from './Game';
import { PLAYS, startToPlay } from './plays';
import { turnBack } from './presses';
import { ScreenWatch } from './ScreenWatch';
import { Child } from './wildTaps';

const DAYS = 30;
class Waits extends Error {}

/** Counts the waits in which files are missing. The connection dies with the wait at `place`. */
function watchWaits(game: Game, place?: number): () => number {
  const alerts = game.registry.mgrAlert as { openWait: Game['registry']['mgrAlert']['openWait'] };
  const { openWait } = alerts;
  let count = 0;
  alerts.openWait = (loader, done) => {
    const isIt = count + 1 === place;
    if (isIt) game.setConnection(() => ({ failure: 0 }));
    const cancel = openWait(loader, done);
    if (loader.resCount > 0) count += 1;
    else if (isIt) game.setConnection(() => ({}));
    return cancel;
  };
  return () => count;
}

/** Plays until this wait, gives it up, and goes home. */
async function giveUp(play: (game: Game) => unknown, place: number) {
  const game = await startToPlay();
  const { run } = game;
  const waits = watchWaits(game, place);
  game.run = (seconds) => {
    run.call(game, seconds);
    if (waits() === place) throw new Waits();
  };
  game.errors.allow(...LOSSES);
  try {
    await play(game);
  } catch (error) {
    if (!(error instanceof Waits)) throw error;
  }
  game.run = run;
  if (waits() < place) return;
  turnBack(game);
  new ScreenWatch(game, ({ name }) => {
    if (name === 'PanelMain') game.setConnection(() => ({}));
  });
  const child = new Child(game, seededRandom(place));
  try {
    child.goHome();
  } catch (error) {
    throw new Error(`${error}\nThe last moves were:\n${child.moves.slice(-4).join('\n')}`);
  }
}

const today = todaysShare(PLAYS, DAYS);
test.each(today)('%s: who stops waiting for files gets home', async (_, play) => {
  const first = await startToPlay();
  const waits = watchWaits(first);
  await play(first);
  comeHome(first);
  const problems: string[] = [];
  for (let place = 1; place <= waits(); place++) {
    try {
      await giveUp(play, place);
    } catch (error) {
      first.errors.take();
      problems.push(`wait ${place}: ${error}`);
      console.warn(problems.at(-1));
    }
  }
  expect(problems).toEqual([]);
});
