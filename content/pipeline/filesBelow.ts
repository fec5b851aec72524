import { readdirSync, statSync } from 'node:fs';
import { posix } from 'node:path';

/**
 * The path itself if it is a file, or all files in it, with forward slashes on every system. Hidden files, such as
 * .DS_Store, are left out.
 */
export function filesBelow(path: string): string[] {
  const found = statSync(path, { throwIfNoEntry: false });
  if (!found) return [];
  if (!found.isDirectory()) return [path];
  const names = readdirSync(path).filter((name) => !name.startsWith('.'));
  return names.flatMap((name) => filesBelow(posix.join(path, name)));
}
