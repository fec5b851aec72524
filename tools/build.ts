/** `npm run build`: makes the page that is shipped, in `dist`. */
import { readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';
import { md5 } from '../src/platform/codecs';
import { buildContent } from './run';

if (!buildContent()) process.exit(1);
await build({ logLevel: 'warn' });

/** Every file of the content gets its digest into its name, so that browsers may keep it for ever. */
const versions: Record<string, string> = {};
for (const entry of readdirSync('dist/res', { recursive: true, withFileTypes: true })) {
  if (!entry.isFile()) continue;
  const path = join(entry.parentPath, entry.name);
  const version = md5(readFileSync(path)).slice(0, 8);
  renameSync(path, path.replace(/(\.\w+)?$/, `-${version}$1`));
  versions[path.replace(/^dist\//, '')] = version;
}
writeFileSync('dist/version.json', JSON.stringify(versions));
console.log(`dist: ${Object.keys(versions).length} files of content`);
