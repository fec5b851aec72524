/** Content sources are modules: a module that is put into its folder is in the game. */
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { filesBelow } from './filesBelow';

/**
 * The default export of every module in a folder, by its path there without ".ts". Modules without one only contain
 * what others share. A module that cannot be read is reported and left out, so that the others are still built.
 */
export async function sourcesIn<Source>(folder: string): Promise<Record<string, Source>> {
  const files = filesBelow(folder).filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  const sources: Record<string, Source> = {};
  // The error of a module also fails every source that imports it.
  const reported = new Set<unknown>();
  for (const file of files.sort()) {
    const name = file.slice(folder.length + 1, -'.ts'.length);
    try {
      const module = (await import(pathToFileURL(resolve(file)).href)) as { default?: Source };
      if (module.default !== undefined) sources[name] = module.default;
    } catch (error) {
      if (reported.has(error)) continue;
      reported.add(error);
      fault(`${file}: ${error instanceof Error ? error.message : error}`);
    }
  }
  return sources;
}

/** Joins the records of several sources. An id in two of them is a fault; `kind` says what the ids name. */
export function joinById<Thing>(
  kind: string,
  sources: Readonly<Record<string, Readonly<Record<string, Thing>>>>,
): Record<string, Thing> {
  const things: Record<string, Thing> = {};
  const homes = new Map<string, string>();
  for (const [source, record] of Object.entries(sources)) {
    for (const [id, thing] of Object.entries(record)) {
      if (homes.has(id)) fault(`The ${kind} "${id}" is both in ${homes.get(id)}.ts and in ${source}.ts`);
      homes.set(id, source);
      things[id] = thing;
    }
  }
  return things;
}

/** All things in a folder whose modules each export some of them by id. */
export async function gather<Thing>(kind: string, folder: string): Promise<Record<string, Thing>> {
  return joinById(kind, await sourcesIn<Record<string, Thing>>(folder));
}

/** Reports what is wrong with a source, and lets the build fail at its end. */
export function fault(text: string): void {
  console.error(text);
  process.exitCode = 1;
}
