import type { ActionName } from './actions';

export type CountedEvent = Exclude<ActionName, 'itemBuy'> | 'pointEvent';

interface Counter {
  /** The positions of the values that distinguish events of this kind. */
  readonly keyPlaces: readonly number[];
  /** The position of a value that is added up; -1 is the last. */
  readonly sumPlace?: number;
  readonly toLine?: (key: string, count: number, sum: number) => string;
}

const COUNTERS: Readonly<Record<CountedEvent, Counter>> = {
  pointEvent: { keyPlaces: [0, 1] },
  commonEvent: { keyPlaces: [0, 1] },
  levelStart: { keyPlaces: [0] },
  levelComplete: { keyPlaces: [0, 1], sumPlace: -1, toLine: (key, count, sum) => `${key}: ${count}   时长：${sum}` },
  videoPointEvent: { keyPlaces: [0, 1] },
  buyAction: { keyPlaces: [0, 1, 2] },
  coinChange: {
    keyPlaces: [0, 1, 3],
    sumPlace: 2,
    toLine: (key, count, sum) => `${key}  次数：${count}   货币数量：${sum}`,
  },
};

const plainLine = (key: string, count: number) => `${key}: ${count}`;

interface Tally {
  count: number;
  sum: number;
}

/** Counts the events of this run for the testers' debugger, even if the statistics are switched off. */
export class EventCounters {
  private readonly tallies = new Map<CountedEvent, Map<string, Tally>>();

  count(event: CountedEvent, values: readonly string[]) {
    const { keyPlaces, sumPlace } = COUNTERS[event];
    const tallies = this.tallies.get(event) ?? new Map<string, Tally>();
    this.tallies.set(event, tallies);

    const key = keyPlaces.map((place) => values[place]).join('-');
    const tally = tallies.get(key) ?? { count: 0, sum: 0 };
    tallies.set(key, tally);
    tally.count += 1;
    if (sumPlace !== undefined) tally.sum += Number(values.at(sumPlace)) || 0;
  }

  /** Returns one line for each different event of this kind. Numbers are sorted as numbers. */
  linesOf(event: CountedEvent): string[] {
    const { toLine = plainLine } = COUNTERS[event];
    const tallies = [...(this.tallies.get(event) ?? [])];
    tallies.sort(([one], [other]) => one.localeCompare(other, 'en', { numeric: true }));
    return tallies.map(([key, { count, sum }]) => toLine(key, count, sum));
  }
}
