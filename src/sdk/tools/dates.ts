/**
 * Date functions that the SDK needs in addition to those of the core. Times are seconds since 1970, and days are local
 * ones.
 */
import { Timer } from '../../core/Timer';
import { getMidnightTime } from '../../core/tools/dates';

/** Returns the seconds since the last midnight. @public For the modules of channels. */
export function timeInDay() {
  return Timer.now - getMidnightTime(Timer.now);
}

/** @public For the modules of channels. */
export function isOneMonth(one: number, other: number) {
  const monthOf = (seconds: number) => formatDate(new Date(seconds * 1000), 'yyyy-MM');
  return monthOf(one) === monthOf(other);
}

/**
 * Writes a date by a pattern such as "yyyy-MM-dd HH:mm:ss"; "q" is the quarter and "S" the milliseconds. A single
 * letter gives the plain number, several give two digits, and the year has as many digits as letters. Only the first
 * group of each letter is replaced.
 */
export function formatDate(date: Date, pattern: string): string {
  const parts = {
    M: date.getMonth() + 1,
    d: date.getDate(),
    H: date.getHours(),
    m: date.getMinutes(),
    s: date.getSeconds(),
    q: Math.floor(date.getMonth() / 3) + 1,
    S: date.getMilliseconds(),
  };
  let text = pattern.replace(/y+/, (run) => `${date.getFullYear()}`.slice(-run.length));
  for (const [letter, value] of Object.entries(parts)) {
    const twoDigits = `${value}`.padStart(2, '0').slice(-2);
    text = text.replace(new RegExp(`${letter}+`), (run) => (run.length === 1 ? `${value}` : twoDigits));
  }
  return text;
}
