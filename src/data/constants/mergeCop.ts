import { safeParseBool, safeParseInt, splitToNumber } from '../../core/tools/texts';
import { cop } from './cop';

/**
 * Takes over the parameters that have come, each in the form of the value it replaces. Ignored are unknown ones, those
 * for flags that the channel has left out, and those that cannot be read as a text.
 */
export function mergeCop(parameters: Readonly<Record<string, unknown>>) {
  const values = cop as unknown as Record<string, unknown>;
  for (const key of Object.keys(values)) {
    const next = parameters[key];
    if (isReadable(next) && values[key] !== undefined) values[key] = convert(next, values[key]);
  }
}

const isPlain = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);
const isReadable = (value: unknown) => isPlain(value) || (Array.isArray(value) && value.every(isPlain));

/** Brings a value into the form of the current one. Numbers become whole: "0.5" gives 0, and "0x10" gives 16. */
function convert(next: unknown, current: unknown) {
  if (typeof current === 'number') return safeParseInt(next, 0);
  if (typeof current === 'boolean') return safeParseBool(next);
  if (typeof current === 'string') return String(next);
  const holdsTexts = Array.isArray(current) && typeof current[0] === 'string';
  return holdsTexts ? String(next).split(';') : splitToNumber(String(next), ';');
}
