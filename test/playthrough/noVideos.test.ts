/**
 * A day on which the channel has no videos left. Every game must still lead from its door to its reward, for diamonds
 * where it takes an ad on other days.
 */
import { test } from 'vitest';
import { CURRENCY } from '../../src/tables/items';
import { hasTurn } from '../today';
import { comeHome } from './atHome';
import { endVideos } from './channel';
import { PLAYS } from './plays';
import { enterHub } from './services';

/** Each game has its turn once in this many days. `SHARE=all npx vitest run test/playthrough/noVideos` plays all. */
const DAYS = 5;
/** The ball is closed on such days, as its garment's page says. */
const games = PLAYS.filter(([name]) => name !== 'magicBall');
test.each(games.filter((_, index) => hasTurn(index, DAYS)))('%s', { timeout: 120_000 }, async (_, play) => {
  const game = await enterHub();
  game.frameMs = 50;
  // Otherwise the lottery would open where nobody expects it.
  game.inside.takeLotterySuits();
  game.inside.models.mItem.addItem(CURRENCY.diamond, 1000);
  endVideos(game);
  await play(game);
  comeHome(game);
});
