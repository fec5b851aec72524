import type { ActionName } from './actions';

interface Counter {
  readonly keyOf: (values: readonly string[]) => string;
  /** A value that is summed up too, and how the sum is told. */
  readonly sum?: { readonly place: number; readonly text: string };
}

const joined =
  (...places: number[]) =>
  (values: readonly string[]) =>
    places.map((place) => values[place]).join('-');

const COUNTERS: Readonly<Partial<Record<ActionName, Counter>>> = {
  commonEvent: { keyOf: joined(0, 1) },
  levelStart: { keyOf: joined(0) },
  levelComplete: { keyOf: joined(0, 1), sum: { place: 8, text: '时长' } },
  videoPointEvent: { keyOf: joined(0, 1) },
  buyAction: { keyOf: joined(0, 1, 2) },
  coinChange: { keyOf: joined(0, 1, 3), sum: { place: 2, text: '货币数量' } },
};

/** Counts the events of this run, for testers. */
export class EventCounters {
  private readonly counts = new Map<ActionName, Map<string, { count: number; sum: number }>>();

  count(action: ActionName, values: readonly string[]) {
    const counter = COUNTERS[action];
    if (!counter) return;
    const ofAction = this.counts.get(action) ?? new Map();
    this.counts.set(action, ofAction);
    const key = counter.keyOf(values);
    const { count, sum } = ofAction.get(key) ?? { count: 0, sum: 0 };
    const more = Number(values[counter.sum?.place ?? -1]) || 0;
    ofAction.set(key, { count: count + 1, sum: sum + more });
  }

  /** One line for each different event. */
  linesOf(action: ActionName): string[] {
    const { sum: summed } = COUNTERS[action] ?? {};
    const lines = [...(this.counts.get(action) ?? [])].map(
      ([key, { count, sum }]) => `${key}: ${count}${summed ? `   ${summed.text}：${sum}` : ''}`,
    );
    return lines.sort();
  }
}
