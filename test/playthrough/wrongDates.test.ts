/**
 * A child visits once a day for two weeks, while the date of the device jumps. Every day has its reset, and no wait
 * takes longer than it should. All saved times are included automatically.
 */
import { expect, test } from 'vitest';
import { STORAGE_KEY } from '../../src/core/save/FileRecord';
import { DAY, HOUR, YEAR } from '../../src/core/tools/seconds';
import { CLOUD_COPY } from '../../src/sdk/demo/cloudStorage';
import { CURRENCY } from '../../src/tables/items';
import { Game } from './Game';
import { numbersIn } from './nights';
import { enterHub } from './services';

const TICKETS_A_DAY = 10;

interface Visit {
  readonly what: string;
  /** How much the device's date was moved since the previous visit, and is moved during play. */
  readonly moved?: number;
  readonly movedInPlay?: number;
  /** How long the player puts the open game aside. */
  readonly aside?: number;
}
const VISITS: readonly Visit[] = [
  { what: 'the first day' },
  { what: 'the date is two days ahead', moved: 2 * DAY },
  { what: 'it is corrected', moved: -2 * DAY },
  { what: 'it is a year ahead', moved: YEAR },
  { what: 'it still is' },
  { what: 'it is corrected', moved: -YEAR },
  { what: 'an ordinary day' },
  { what: 'the battery was empty, and the date is in 1970', moved: -56 * YEAR },
  { what: 'it is corrected', moved: 56 * YEAR },
  { what: 'a day back during play', movedInPlay: -DAY },
  { what: 'it is corrected', moved: DAY },
  { what: 'back by 40 years during play', movedInPlay: -40 * YEAR },
  { what: 'forward again during play', movedInPlay: 40 * YEAR - HOUR },
  { what: 'midnight during play', aside: 13 * HOUR },
  { what: 'the day that started then', moved: HOUR },
];

/** From now on the player waits for everything that can be waited for. Returns the times when these waits are over. */
function waitForEverything({ FileRecord, KEYS, Timer, withLongestWaits }: Game['inside']) {
  const ends = KEYS.flatMap((key) => {
    const waiting = withLongestWaits(key, FileRecord.getData(key));
    const ahead = numbersIn(waiting, key.name).filter(([, end]) => end > Timer.time && end < Timer.time + DAY / 2);
    if (ahead.length > 0) FileRecord.setData(key, waiting);
    return ahead.map(([, end]) => end);
  });
  FileRecord.flush();
  return ends;
}

test('every day has its reset and ends all waiting, wherever the date jumps', async () => {
  const faults: string[] = [];
  let game: Game | undefined;
  let ends: number[] = [];
  let away = 0;
  for (const { what, moved = 0, movedInPlay = 0, aside = 0 } of VISITS) {
    game = await Game.startToTitle(game, away + moved);
    const { FileRecord, Timer, models } = game.inside;
    if (!models.mSwitch.dailyActive) faults.push(`${what}: no new day has started`);
    if (game.count(CURRENCY.clientTicket) !== TICKETS_A_DAY) faults.push(`${what}: no tickets`);
    FileRecord.flush();
    for (const [place, end] of numbersIn(JSON.parse(game.saved[STORAGE_KEY]!), what)) {
      if (ends.includes(end) && end > Timer.time) faults.push(`${place}: the player still has to wait`);
    }

    game.setCount(CURRENCY.clientTicket, 0);
    if (movedInPlay) game.moveClock(movedInPlay);
    if (aside) game.layAside(aside);
    game.run(1);
    ends = waitForEverything(game.inside);
    expect(ends.length).toBeGreaterThan(10);
    away = DAY - aside;
  }
  expect(faults).toEqual([]);
});

test('a player who would have to wait a year because of a wrong date can continue at the next start', async () => {
  const stuck = await Game.startToTitle();
  const ends = waitForEverything(stuck.inside);
  const isLater = (_: string, value: unknown) => (ends.includes(value as number) ? (value as number) + YEAR : value);
  const changeStorage = (saved: Record<string, string>) => {
    delete saved[CLOUD_COPY];
    const { __device__, ...record } = JSON.parse(saved[STORAGE_KEY]!, isLater);
    saved[STORAGE_KEY] = JSON.stringify(record);
  };
  const game = await enterHub(stuck, 60, { changeStorage });
  const { mgrClassRoom, mgrMakeBaby, mgrAccompany, mgrSign } = game.registry;
  expect(mgrClassRoom.getOperateSeatCount()).toBe(6);
  const waits = [
    mgrMakeBaby.getMakingBabyData()!.finishTime,
    mgrAccompany.getNextGameTime(),
    mgrSign.signData.nextTime,
  ];
  expect(waits.filter((end) => end > game.inside.Timer.time)).toEqual([]);
});
