/** A module and all that it imports from this project, as a source for `Output.cached`. */
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { hashOf } from './output';

const hashes = new Map<string, string>();

export function hashOfModule(file: string): string {
  if (!hashes.has(file)) hashes.set(file, hashOf(...modulesOf(file)));
  return hashes.get(file)!;
}

function modulesOf(file: string, found = new Set<string>()): Set<string> {
  if (found.has(file)) return found;
  found.add(file);
  for (const [, path] of readFileSync(file, 'utf8').matchAll(/from '(\.[^']+)'/g)) {
    const module = relative('.', join(dirname(file), `${path}.ts`));
    if (existsSync(module)) modulesOf(module, found);
  }
  return found;
}
