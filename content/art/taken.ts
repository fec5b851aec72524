import { existsSync } from 'node:fs';
import { fault } from '../pipeline/sources';

const missing = new Set<string>();

/** Whether a photograph exists. If one is missing, the build does without it, fails at its end, and says what to do. */
export function isTaken(file: string): boolean {
  if (existsSync(file)) return true;
  if (!missing.has(file)) fault(`${file} is missing: npm run taken`);
  missing.add(file);
  return false;
}
