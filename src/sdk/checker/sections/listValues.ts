import { maskCredentials } from '../../settings/credentials';

/** Writes one line for each value, sorted by name. Secrets are masked. */
export function listValues(values: Readonly<Record<string, unknown>>): string {
  const masked = maskCredentials(values);
  const names = Object.keys(masked).sort();
  return names.map((name) => `[${name}] = [${JSON.stringify(masked[name])}]`).join('\n');
}
