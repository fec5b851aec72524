/** Times and days as numbers and text. Times are in seconds, dates in milliseconds; days are local ones. */
import { host } from '../../platform';
import { HOUR, MINUTE } from './seconds';

const two = (value: number) => `${value}`.padStart(2, '0');

/** Whether two times are on the same day. Returns false if one is missing. */
export function isOneDay(one: number | undefined, other: number | undefined) {
  return one !== undefined && other !== undefined && getMidnightTime(one) === getMidnightTime(other);
}

/** The start of the day of a given time. */
export function getMidnightTime(seconds: number) {
  return new Date(seconds * 1000).setHours(0, 0, 0, 0) / 1000;
}

/** Writes a duration such as 05:07 or 1:02:03. */
export function formatTime(seconds: number) {
  const whole = Math.max(0, Math.ceil(seconds));
  return _formatTime(whole, whole < HOUR ? '%M:%S' : '%h:%M:%S');
}

/** Replaces %h, %m and %s with hours, minutes and seconds; %H, %M and %S with two digits each. */
export function _formatTime(seconds: number, pattern: string) {
  const parts = { h: Math.floor(seconds / HOUR), m: Math.floor(seconds / MINUTE) % 60, s: Math.floor(seconds) % 60 };
  return Object.entries(parts).reduce(
    (text, [letter, value]) => text.replace(`%${letter}`, `${value}`).replace(`%${letter.toUpperCase()}`, two(value)),
    pattern,
  );
}

/** Writes a duration in one unit, such as 12秒, 3分钟 or 2小时. */
export function formatSimpleTime(seconds: number) {
  const whole = Math.max(0, Math.ceil(seconds));
  if (whole < MINUTE) return `${whole}秒`;
  if (whole < HOUR) return `${Math.ceil(whole / MINUTE)}分钟`;
  return `${Math.ceil(whole / HOUR)}小时`;
}

/** Writes a date such as 2024-05-01 09:05:00. */
export function formatFullTime(ms = host.now()) {
  const date = new Date(ms);
  const day = [date.getFullYear(), two(date.getMonth() + 1), two(date.getDate())];
  return `${day.join('-')} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':')}`;
}

/** Writes a date such as 2024-5-1. */
export function formatDate(ms: number) {
  const date = new Date(ms);
  return `${date.getFullYear()}-${date.getMonth() + 1}-${date.getDate()}`;
}

/** Writes a date such as 2024年5月1日. */
export function formatDate2(ms: number) {
  const date = new Date(ms);
  return `${date.getFullYear()}年${date.getMonth() + 1}月${date.getDate()}日`;
}
