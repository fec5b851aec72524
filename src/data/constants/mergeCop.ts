import { safeParseBool, safeParseInt, splitToNumber } from '../../core/tools/texts';
import { cop } from './cop';

/**
 * Takes over the parameters that have come, each in the form of the value it replaces. Ignored are unknown ones, and those
 * for flags that the channel has left out.
 */
export function mergeCop(parameters: Readonly<Record<string, unknown>>) {
  const values = cop as unknown as Record<string, unknown>;
  for (const key of Object.keys(values)) {
    const next = parameters[key] ?? undefined;
    if (next !== undefined && values[key] !== undefined) values[key] = convert(next, values[key]);
  }
}

/** Numbers are whole ones: "0.5" gives 0. */
function convert(next: unknown, current: unknown) {
  if (typeof current === 'number') return safeParseInt(next, 0, 10);
  if (typeof current === 'boolean') return safeParseBool(next);
  if (typeof current === 'string') return String(next);
  const holdsTexts = Array.isArray(current) && typeof current[0] === 'string';
  return holdsTexts ? String(next).split(';') : splitToNumber(String(next), ';');
}
