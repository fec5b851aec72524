/** Writes the files that one builder makes in public/, and keeps slow results until their sources change. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { filesBelow } from './filesBelow';
import { writeWhole } from './writeWhole';

export type Bytes = Uint8Array;

export class Output {
  /** Paths in public/, as the game requests them. */
  private readonly written = new Set<string>();
  private readonly used = new Set<string>();
  private readonly public: string;
  private readonly cache: string;
  /** Lists what this builder made last time. */
  private readonly list: string;

  constructor(builder: string, home = '.') {
    this.public = join(home, 'public');
    this.cache = join(home, '.cache/content', builder);
    this.list = `${this.cache}.json`;
    mkdirSync(this.cache, { recursive: true });
  }

  /** `make` runs only if there is no stored result for this source: a text, or the hash of the files that it reads. */
  async cached(source: string, make: () => Promise<Bytes> | Bytes): Promise<Bytes> {
    const key = hashOfData(source).slice(0, 32);
    this.used.add(key);
    const file = join(this.cache, key);
    if (existsSync(file)) return readFileSync(file);
    const data = await make();
    writeWhole(file, data);
    return data;
  }

  write(path: string, data: Bytes | string): void {
    this.written.add(path);
    const file = join(this.public, path);
    const bytes: Bytes = typeof data === 'string' ? Buffer.from(data) : data;
    if (!existsSync(file) || !readFileSync(file).equals(bytes)) writeWhole(file, bytes);
  }

  /** Writes a result, which it makes only if it is not cached. */
  async make(path: string, source: string, make: () => Promise<Bytes> | Bytes): Promise<void> {
    this.write(path, await this.cached(source, make));
  }

  /** Call this last: it removes files that this builder made earlier and no longer makes. */
  finish(): void {
    const earlier: string[] = existsSync(this.list) ? JSON.parse(readFileSync(this.list, 'utf8')) : [];
    for (const path of earlier) if (!this.written.has(path)) rmSync(join(this.public, path), { force: true });
    writeWhole(this.list, JSON.stringify([...this.written]));
    for (const key of readdirSync(this.cache)) if (!this.used.has(key)) rmSync(join(this.cache, key), { force: true });
  }
}

export const hashOfData = (data: Bytes | string) => createHash('sha256').update(data).digest('hex');

/** The hash of all these files, and of all files in these folders: a source for `cached`. */
export function hashOf(...paths: string[]): string {
  const hash = createHash('sha256');
  for (const path of paths.flatMap(filesBelow).sort()) hash.update(path).update(readSource(path));
  return hash.digest('hex');
}

const COMMENT = /^ *(?:\/\*\*[\s\S]*?\*\/|\/\/.*)\n/gm;

/** What a file tells the builders. Comments in a module change nothing that they make. */
export const readSource = (file: string): Bytes | string =>
  file.endsWith('.ts') ? readFileSync(file, 'utf8').replace(COMMENT, '') : readFileSync(file);
