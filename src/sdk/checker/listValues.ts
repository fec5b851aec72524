import { maskCredentials } from '../settings/credentials';

/** One line for each value, by name. */
export function listValues(values: Readonly<Record<string, unknown>>): string {
  const lines = Object.entries(maskCredentials(values)).map(([key, value]) => `[${key}] = [${JSON.stringify(value)}]`);
  return lines.sort().join('\n');
}
