import { parseJson } from '../../core/tools/json';
import { isValueType } from '../../core/tools/lists';
import { safeParseBool, safeParseInt, splitToNumber } from '../../core/tools/texts';
import { cop } from './cop';

/**
 * Applies the parameters that have arrived, each converted to the type of the value it replaces. It ignores unknown
 * ones, values that cannot be read as text, and flags that are undefined because the channel has not set them.
 */
export function mergeCop(parameters: Readonly<Record<string, unknown>>) {
  for (const [key, current] of Object.entries(cop)) {
    const next = parameters[key];
    if (current !== undefined && isReadable(next)) Object.assign(cop, { [key]: convert(next, current) });
  }
}

const isReadable = (value: unknown) => isValueType(value) || (Array.isArray(value) && value.every(isValueType));

/** Converts a value to the type of the current one. Numbers become whole: "0.5" gives 0, and "0x10" gives 16. */
function convert(next: unknown, current: unknown) {
  if (typeof current === 'number') return safeParseInt(toNumbers(next), 0);
  if (typeof current === 'boolean') return safeParseBool(next);
  if (typeof current === 'string') return String(next);
  const holdsTexts = Array.isArray(current) && typeof current[0] === 'string';
  return holdsTexts ? joinList(next).split(';') : splitToNumber(toNumbers(next), ';');
}

/** A publisher may also write `true` for 1, and "0,1" for "0;1". */
const toNumbers = (value: unknown) =>
  joinList(value)
    .replace(/\btrue\b/gi, '1')
    .replaceAll(',', ';');

/** Writes a list as "0;1". It may also come as JSON, parsed or not: "[0, 1]". */
function joinList(value: unknown): string {
  const list = typeof value === 'string' ? parseJson(value) : value;
  return Array.isArray(list) ? list.join(';') : String(value);
}
