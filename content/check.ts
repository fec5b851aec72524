/**
 * Compares views, tables, pictures and code; `npm run check` tells each fault in one line. The content is built first, so
 * that this holds for the sources as they stand. What nobody has begun, a table or a folder of "res", is no fault.
 */
import { existsSync, readFileSync } from 'node:fs';
import type { PictureTable } from '../src/platform/pictures/pictureTable';
import { checkDoll } from './checks/doll';
import { checkFiles } from './checks/files';
import { checkNodes } from './checks/nodes';
import { checkRows } from './checks/rows';
import { runBuilders } from './pipeline/runBuilders';
import { outdated } from './studio/taken';

await runBuilders();

const { atlases } = JSON.parse(readFileSync('public/fileconfig.json', 'utf8')) as PictureTable;
const packed = new Set(Object.values(atlases).flatMap(Object.keys));
const hasFile = (path: string) =>
  packed.has(path) || existsSync(`public/${path}`) || !existsSync(`public/${path.split('/', 2).join('/')}`);

const old = outdated();
if (old.length) console.log(`${old.length} parts have changed since their pictures were taken: npm run taken`);

const faults = [...(await checkNodes()), ...(await checkRows(hasFile)), ...checkFiles(hasFile), ...checkDoll()];
for (const fault of faults) console.error(fault);
if (faults.length) process.exitCode = 1;
