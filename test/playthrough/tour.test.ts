/**
 * The browser's tour in Node, for visitors with all kinds of luck, on any date, and in any order: a stop must not wait
 * for something that only comes by chance.
 */
import { expect, test, vi } from 'vitest';
import { YEAR } from '../../src/core/tools/seconds';
import { serveLuckyDraw } from '../../tools/luckyDraw/serveLuckyDraw';
import { type Stop, TOUR } from '../browser/tour';
import { seededRandom } from '../seededRandom';
import { startWithEverything } from './everything';
import { freezeTables } from './freezeTables';
import { Game } from './Game';
import { enterHub } from './services';
import { Walker } from './Walker';
import { Child, SEEDS } from './wildTaps';

/** Some visitors always get low random numbers, others high ones, and most fair ones. */
const KINDS_OF_LUCK: readonly ((fair: number) => number)[] = [
  (fair) => fair,
  (fair) => fair ** 4,
  (fair) => 1 - fair ** 4 - Number.EPSILON,
];

function shuffle<Item>(items: readonly Item[], random: () => number): Item[] {
  return items
    .map((item) => ({ item, place: random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);
}

test.each(SEEDS)('whatever happens by chance, every stop of the tour is found, seed %i', async (seed) => {
  const { settings, close } = await serveLuckyDraw();
  vi.stubEnv('VITE_SDK_SETTINGS', settings);
  const random = seededRandom(seed);
  const luck = KINDS_OF_LUCK[seed % KINDS_OF_LUCK.length]!;
  Math.random = () => luck(random());
  const start = async () => {
    const day = await Game.start();
    const game = await enterHub(day, Math.floor(random() * YEAR));
    game.frameMs = 50;
    freezeTables(game);
    return game;
  };
  const lost: string[] = [];
  let game = await start();
  for (const stop of shuffle<Stop>(TOUR, random)) {
    try {
      await new Walker(game).visit(stop);
    } catch (error) {
      lost.push(`${stop.feature}: ${error}`);
      console.error(lost.at(-1));
      game.errors.take();
      game = await start();
    }
  }
  vi.unstubAllEnvs();
  close();
  expect(lost).toEqual([]);
});

/** These no longer come when the player has what they promise. */
const PROMOTIONS = 'promotions';

test('who has everything still finds each game', async () => {
  const game = await startWithEverything();
  game.frameMs = 50;
  const lost: string[] = [];
  // The visitor shortens the list of activities to the one that she looks for.
  const activities = game.registry.db.cop.hot_activity_list_v2;
  for (const stop of TOUR.filter(({ feature }) => feature !== PROMOTIONS)) {
    const { door, feature } = stop;
    if (typeof door === 'object' && 'activity' in door && !activities.includes(door.activity)) {
      lost.push(`${feature}: it is not among the activities`);
    }
    await new Walker(game).find(stop).catch((error) => lost.push(`${feature}: ${error}`));
    new Child(game, Math.random).goHome();
  }
  expect(lost).toEqual([]);
});
