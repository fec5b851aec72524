/**
 * Nothing that the player has bought, won or earned is less in the morning: for a rich child, and for a poor one who
 * has just paid for something. New saved keys are included automatically; `everyDay.test.ts` checks the nights of a
 * child who plays a lot.
 */
import { expect, test } from 'vitest';
import { STORAGE_KEY } from '../../src/core/save/FileRecord';
import { DAY } from '../../src/core/tools/seconds';
import { CLOUD_COPY } from '../../src/sdk/demo/cloudStorage';
import { comeHome } from './atHome';
import { startWithEverything } from './everything';
import { Game } from './Game';
import { missing, type Numbers, savedNumbers } from './nights';

const NIGHTS = 3;

/**
 * An evening on which the player has other numbers, wherever the record contains one. Everything that was free is used
 * up.
 */
function eveningWith(game: Game, change: (value: number) => number) {
  const { FileRecord, KEYS, withNumbers } = game.inside;
  const changeStorage = (saved: Record<string, string>) => {
    const record = JSON.parse(saved[STORAGE_KEY]!);
    for (const key of KEYS) {
      // The day has started, and must not start again.
      if (key.name === 'switch_data') continue;
      const isFree = key.name === 'free_left';
      record[key.name] = withNumbers(key, FileRecord.getData(key), isFree ? () => 0 : change);
    }
    saved[STORAGE_KEY] = JSON.stringify(record);
    delete saved[CLOUD_COPY];
  };
  return Game.startToTitle(game, 60, { changeStorage });
}

const ways: Readonly<Record<string, (evening: Game) => Promise<Game>>> = {
  'the player starts the game in the morning': (evening) => Game.startToTitle(evening, DAY, { withGreetings: true }),
  'the page stays open for three nights': async (evening) => {
    evening.enterHub();
    for (let night = 0; night < NIGHTS; night++) {
      comeHome(evening);
      evening.layAside(DAY);
      evening.run(1);
    }
    return evening;
  },
};

test.each(Object.entries(ways))('%s', async (_, sleep) => {
  const overNight = async (change: (value: number) => number): Promise<[evening: Numbers, morning: Numbers]> => {
    const evening = await eveningWith(await startWithEverything(), change);
    return [savedNumbers(evening), savedNumbers(await sleep(evening))];
  };
  const [rich, stillRich] = await overNight((value) => value + 7);
  expect(missing(rich, stillRich)).toEqual([]);

  // What the day gives to a player who has nothing must be added to what was bought.
  const [poor, filledUp] = await overNight(() => 0);
  const free = [...filledUp].filter(([place, number]) => number > 0 && poor.get(place) === 0);
  const [paid, morning] = await overNight(() => 2);
  const wanted = free.filter(([place]) => paid.get(place) === 2).map(([place, number]) => [place, number + 2] as const);
  expect(wanted.length).toBeGreaterThan(20);
  expect(missing(new Map(wanted), morning)).toEqual([]);
});
