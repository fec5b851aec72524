import { parseJson } from '../../core/tools/json';

/**
 * Returns the value in the type of the setting that it replaces, or undefined if it does not fit. Numbers and tables
 * may come as text, and "nil" means an empty text.
 */
export function convert(value: unknown, current: unknown) {
  if (current === undefined) return value === 'nil' ? '' : value;
  if (typeof current === 'string') {
    if (typeof value === 'object') return undefined;
    return value === 'nil' ? '' : String(value);
  }
  const given = typeof value === 'string' ? parseJson(value) : value;
  const isTable = typeof current === 'object' && current !== null;
  return given !== null && typeof given === (isTable ? 'object' : 'number') ? given : undefined;
}
