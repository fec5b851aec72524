/** A module and everything that it imports from this project, as a source for `Output.cached`. */
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { remembering } from './lazily';
import { hashOf } from './output';

/**
 * An import or export from a file of this project. Those that contain only types are skipped, because they don't change
 * the result of a build.
 */
const IMPORT = /^(?:import|export) (?!type )(?:[^;']*? from )?'(\.[^']+)';/gm;

export const hashOfModule = remembering((file: string) => hashOf(...modulesOf(file)));

/** The same for a job of the builders. */
export const hashOfJob = (name: string) => hashOfModule(`content/builders/jobs/${name}.ts`);

/** The files whose code runs when this one is loaded, including the file itself. */
export function modulesOf(file: string, found = new Set<string>()): Set<string> {
  if (found.has(file)) return found;
  found.add(file);
  for (const [, path = ''] of readFileSync(file, 'utf8').matchAll(IMPORT)) {
    const target = relative('.', join(dirname(file), path));
    const module = [`${target}.ts`, join(target, 'index.ts')].find((candidate) => existsSync(candidate));
    if (module) modulesOf(module, found);
  }
  return found;
}
