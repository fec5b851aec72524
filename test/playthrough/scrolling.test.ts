/**
 * The game is a frame on another page, and the child scrolls it out of sight again and again. Browsers then stop it
 * without telling it. No game may go on meanwhile, or lose its end.
 */
import { test } from 'vitest';
import { todaysShare } from '../today';
import { comeHome } from './atHome';
import { PLAYS, startToPlay } from './plays';

const DAYS = 5;
/** How many seconds she looks at the game, and how many at something else. */
const PLAYS_FOR = 0.9;
const AWAY = 10;

test.each(todaysShare(PLAYS, DAYS))('%s goes on where she has left it', async (_, play) => {
  const game = await startToPlay();
  const { run } = game;
  let next = PLAYS_FOR;
  game.run = (seconds) => {
    run.call(game, seconds);
    if (game.inside.timer.seconds < next) return;
    game.scrollAway(AWAY);
    next = game.inside.timer.seconds + PLAYS_FOR;
  };
  await play(game);
  comeHome(game);
});
