/** Builds the finished page with its content. */
import { readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { build } from 'vite';
import { md5 } from '../src/platform/codecs';

/** Builds the page with the current content of `public`, and returns the number of content files. */
export async function buildPage(folder: string, mode = 'production'): Promise<number> {
  await build({ mode, logLevel: 'warn', build: { outDir: folder, emptyOutDir: true } });
  /** Every file of the content gets its digest in its name, so that browsers may keep it forever. */
  const versions: Record<string, string> = {};
  for (const entry of readdirSync(join(folder, 'res'), { recursive: true, withFileTypes: true })) {
    if (!entry.isFile()) continue;
    const path = join(entry.parentPath, entry.name);
    const version = md5(readFileSync(path)).slice(0, 8);
    renameSync(path, path.replace(/(\.\w+)?$/, `-${version}$1`));
    versions[relative(folder, path).replaceAll(sep, '/')] = version;
  }
  writeFileSync(join(folder, 'version.json'), JSON.stringify(versions));
  return Object.keys(versions).length;
}
