/**
 * What developers have saved in the game's editors. `content/saves` contains one file for each file of "res/cfg" that
 * they have changed, with only the changes: everything else still follows its sources. The changes are written as a
 * JSON merge patch (RFC 7396): objects are merged, null removes an entry, and any other value replaces what was made.
 */
import { existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join, parse } from 'node:path';
import { isDeepStrictEqual } from 'node:util';
import { writeWhole } from './writeWhole';

/** The editors also write these, for developers to read. The game never loads them, so the next build removes them. */
export const FOR_READING: readonly string[] = ['3dConfig.json', 'shaderVariantLog.json'];

type Entries = Record<string, unknown>;

const isObject = (value: unknown): value is Entries =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Returns `made` with the changes. */
function applyChanges(made: unknown, changes: unknown): unknown {
  if (!isObject(changes)) return changes;
  const result: Entries = isObject(made) ? { ...made } : {};
  for (const [key, change] of Object.entries(changes)) {
    if (change === null) delete result[key];
    else result[key] = applyChanges(result[key], change);
  }
  return result;
}

/** The changes that turn `made` into `saved`, or undefined if there are none. */
function changesBetween(made: unknown, saved: unknown): unknown {
  if (isDeepStrictEqual(made, saved)) return undefined;
  if (!isObject(saved)) return saved;
  const before = isObject(made) ? made : {};
  const changes: Entries = {};
  for (const key of Object.keys(before)) if (!(key in saved)) changes[key] = null;
  for (const [key, value] of Object.entries(saved)) {
    const change = changesBetween(before[key], value);
    if (change !== undefined) changes[key] = change;
  }
  return changes;
}

export class Saves {
  private readonly folder: string;
  /** The folder in which the last build has left its results without the saved changes. */
  private readonly made: string;

  constructor(home = '.') {
    this.folder = join(home, 'content/saves');
    this.made = join(home, '.cache/made');
  }
  private fileOf(name: string) {
    return join(this.folder, `${name}.json`);
  }
  private madeFileOf(name: string) {
    return join(this.made, `${name}.json`);
  }

  /** The files that have been saved, by their names in "res/cfg". */
  get names(): string[] {
    return existsSync(this.folder) ? readdirSync(this.folder).map((file) => parse(file).name) : [];
  }

  /** For the build: returns the content of a file with its saved changes. */
  layOver(name: string, made: unknown): unknown {
    writeWhole(this.madeFileOf(name), JSON.stringify(made));
    const file = this.fileOf(name);
    return existsSync(file) ? applyChanges(made, readJson(file)) : made;
  }
  /** For the editors: saves the differences from the last build. */
  keep(name: string, content: unknown): void {
    const madeFile = this.madeFileOf(name);
    const changes = changesBetween(existsSync(madeFile) ? readJson(madeFile) : {}, content);
    const file = this.fileOf(name);
    if (changes === undefined) rmSync(file, { force: true });
    else writeWhole(file, `${JSON.stringify(changes, null, 2)}\n`);
  }
}

const readJson = (file: string): unknown => JSON.parse(readFileSync(file, 'utf8'));

/** The content of "allRoleHouseNames.json": the houses whose event files are among these files. */
export const housesWithEvents = (files: readonly string[]): string[] =>
  files.flatMap((name) => name.match(/^houseEvent_(.+)\.txt$/)?.[1] ?? []);
