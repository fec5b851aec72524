/** Finds out whether a builder must run. It need not if nothing has changed that it read or made the last time. */
import { existsSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { join, posix } from 'node:path';
import { hashOfData, readSource } from './output';
import { writeWhole } from './writeWhole';

/** What `witness.mjs` records. */
export interface Account {
  /** Files and folders, by their paths from the project's folder, even those that it looked for and did not find. */
  readonly read: readonly string[];
  /** The names of environment variables. */
  readonly variables: readonly string[];
  /** The hash of each file that the builder has made; null for a file that must not exist. */
  readonly made: Readonly<Record<string, string | null>>;
}

/** These contain no sources. */
const SKIPPED = ['node_modules', 'public', 'dist', 'shots'];
/** Every builder depends on these. The last one, which npm writes, lists the installed packages. */
const READ_BY_ALL = ['package.json', 'package-lock.json', 'tsconfig.json', 'node_modules/.package-lock.json'];
const MACHINE = `${process.platform} ${process.arch}`;

/** Compares with the sources as they were when this was created. Changes during a build count for the next one. */
export class LastBuild {
  /** For each file its hash, and for each folder its entries. */
  private readonly sources = new Map<string, string>();
  private readonly general: string;

  constructor(private readonly home = '.') {
    this.look('');
    // No builder lists the project's own folder. With newer versions of Node they only ask whether it exists.
    this.sources.delete('');
    this.general = [MACHINE, ...READ_BY_ALL.map((path) => this.hashOfFile(path))].join();
  }

  isCurrent(builder: string): boolean {
    const state = this.read<string>(builder, 'state');
    const account = this.read<Account>(builder, 'account');
    if (!account || state !== this.stateOf(account)) return false;
    // Somebody may have changed or removed the files that were made.
    return Object.entries(account.made).every(([path, hash]) => hash === this.hashOfFile(path));
  }
  /** Call this before a builder runs. */
  forget(builder: string) {
    for (const part of ['state', 'account']) rmSync(this.fileOf(builder, part), { force: true });
  }
  /** Call this only if a builder has found no fault. */
  remember(builder: string) {
    const account = this.read<Account>(builder, 'account');
    if (account) writeWhole(this.fileOf(builder, 'state'), JSON.stringify(this.stateOf(account)));
  }

  private fileOf(builder: string, part: string) {
    return join(this.home, `.cache/content/${builder}.${part}.json`);
  }
  private read<Content>(builder: string, part: string): Content | undefined {
    const file = this.fileOf(builder, part);
    return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined;
  }
  private hashOfFile(path: string): string | null {
    const file = join(this.home, path);
    return existsSync(file) ? hashOfData(readFileSync(file)) : null;
  }
  private stateOf({ read, variables }: Account): string {
    const sources = read.map((path) => [path, this.sources.get(path)]);
    const values = variables.map((name) => [name, process.env[name]]);
    return hashOfData(JSON.stringify([this.general, sources, values]));
  }

  private look(folder: string) {
    const names = readdirSync(join(this.home, folder)).filter((name) => !name.startsWith('.') && !isTest(name));
    const entries = names.map((name) => {
      const path = posix.join(folder, name);
      if (SKIPPED.includes(path)) return name;
      if (statSync(join(this.home, path)).isDirectory()) {
        this.look(path);
        return name;
      }
      const hash = hashOfData(readSource(join(this.home, path)));
      this.sources.set(path, hash);
      // Who reads a module is recorded when it is imported. Pictures are also read by libraries, so they count for
      // every builder that lists the folder.
      return name.endsWith('.ts') ? name : `${name} ${hash}`;
    });
    this.sources.set(folder, entries.join('\n'));
  }
}

/** No builder reads a test. */
const isTest = (name: string) => name.endsWith('.test.ts');
