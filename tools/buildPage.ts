/** Builds the finished page with its content. */
import { readdirSync, readFileSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { build } from 'vite';
import { rename } from '../content/pipeline/writeWhole';
import { md5, toUtf8 } from '../src/platform/codecs';
import { LASTING } from './serveFolders';

const LIST = 'version.json';
const PAGE = 'index.html';
/** These keep their names: the list of the others, and what phones fetch again for a home screen. */
const KEPT = [LIST, 'icon.png'];
/** The time of all files that never change. A zip file can store it, and browsers keep a file longer if it is old. */
const LONG_AGO = new Date('2001-01-01');
const digestOf = (bytes: Uint8Array) => md5(bytes).slice(0, 8);
/** Puts a digest into the name of a file, before its ending. */
const nameWith = (digest: string, name: string) => name.replace(/(\.\w+)?$/, `-${digest}$1`);

/** Builds the page with the current content of `public`, and returns the number of content files. */
export async function buildPage(folder: string, mode = 'production'): Promise<number> {
  await build({ mode, logLevel: 'warn', build: { outDir: folder, emptyOutDir: true } });
  /** Every file of the content gets its digest in its name, so that browsers may keep it forever. */
  const versions: Record<string, string> = {};
  rmSync(join(folder, LIST));
  for (const entry of readdirSync('public', { recursive: true, withFileTypes: true })) {
    if (!entry.isFile() || KEPT.includes(entry.name)) continue;
    const name = relative('public', join(entry.parentPath, entry.name));
    const version = digestOf(readFileSync(join(folder, name)));
    rename(join(folder, name), join(folder, nameWith(version, name)));
    versions[name.replaceAll(sep, '/')] = version;
  }
  // The list's own digest stands for the whole build: for the content, and for the script that the page names.
  const list = JSON.stringify(versions);
  const page = readFileSync(join(folder, PAGE), 'utf8');
  const listName = nameWith(digestOf(toUtf8(page + list)), LIST);
  writeFileSync(join(folder, listName), list);
  writeFileSync(join(folder, PAGE), page.replace(LIST, listName));
  // Servers and uploads take a file's time for its identity: with a new one, every player would load it again.
  for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
    if (LASTING.test(entry.name)) utimesSync(join(entry.parentPath, entry.name), LONG_AGO, LONG_AGO);
  }
  return Object.keys(versions).length;
}
