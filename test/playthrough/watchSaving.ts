/**
 * If a shape were stricter than the values of its owner, progress would be lost at the next start, without any message.
 */
import { DAY, YEAR } from '../../src/core/tools/seconds';
import type { Inside } from './loadGame';

/** The first place in a saved value that is read back differently. Default values may have been added. */
function findLoss(saved: unknown, read: unknown, path: string): string | undefined {
  if (typeof saved !== 'object' || saved === null) return saved === read ? undefined : path;
  if (typeof read !== 'object' || read === null) return path;
  for (const [field, value] of Object.entries(saved)) {
    const loss = value === undefined ? undefined : findLoss(value, Reflect.get(read, field), `${path}.${field}`);
    if (loss) return loss;
  }
  return undefined;
}

/** The owners of these handle the time themselves. */
const OWN_TIMES = [
  // The time is the name of the order.
  'openPayments',
  'givenPayments',
  // Each row of the table has its own wait, which the model enforces.
  'switch_data',
];
const LONG_AGO = -100 * YEAR;

/** Looks for times in a value, and in the same value read at an earlier time, when they were still in the future. */
function findUndeclaredMoment(saved: unknown, readEarlier: unknown, now: number, path: string): string | undefined {
  if (typeof saved === 'number') {
    const isMoment = [saved, saved / 1000].some((time) => Math.abs(time - now) < DAY);
    return isMoment && saved === readEarlier ? path : undefined;
  }
  if (typeof saved !== 'object' || saved === null || typeof readEarlier !== 'object' || readEarlier === null) return;
  for (const [field, value] of Object.entries(saved)) {
    const found = findUndeclaredMoment(value, Reflect.get(readEarlier, field), now, `${path}.${field}`);
    if (found) return found;
  }
}

const COUNTS = 'items_data';
const findDebt = (counts: object) => Object.keys(counts).find((id) => Reflect.get(counts, id) < 0);

/**
 * Reports every value that the starting game saves but could not read back, every time that is saved as a plain number,
 * and every item with a negative count.
 */
export function watchSaving({ FileRecord, read, Timer }: Inside, tell: (text: string) => void) {
  const readLongAgo = (readBack: () => unknown) => {
    const offset = Timer.time - Timer.reading.time;
    Timer.setTimeOffset(LONG_AGO);
    const value = readBack();
    Timer.setTimeOffset(offset);
    return value;
  };
  const checks = new Map<string, () => string | undefined>();
  const { setData, flush } = FileRecord;
  FileRecord.setData = (key, value) => {
    const readBack = () => read(key.shape, JSON.parse(JSON.stringify(value) ?? 'null'));
    checks.set(key.name, () => {
      const loss = findLoss(value, readBack(), key.name);
      if (loss) return `${loss} does not fit its saved shape, and would be lost at the next start.`;
      if (OWN_TIMES.includes(key.name)) return undefined;
      const moment = findUndeclaredMoment(value, readLongAgo(readBack), Timer.time, key.name);
      return moment && `${moment} is saved as a plain number: declare it by shape.moment or shape.past.`;
    });
    const debt = key.name === COUNTS && findDebt(value as object);
    if (debt) tell(`The count of item ${debt} is below 0.`);
    setData.call(FileRecord, key, value);
  };
  FileRecord.flush = () => {
    for (const check of checks.values()) {
      const fault = check();
      if (fault) tell(fault);
    }
    checks.clear();
    flush.call(FileRecord);
  };
}
