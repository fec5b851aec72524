/**
 * Checks only the tables: `npm run check -- rows` reports within seconds whether everything that a changed row names
 * exists.
 */
import { readFileSync } from 'node:fs';
import { gunzipSync } from 'node:zlib';
import { checkRows } from './checks/rows';
import { filesMade } from './checks/stock';
import { runBuilders } from './pipeline/runBuilders';

const read = (name: string) => readFileSync(`public/res/cfg/${name}`);

function findFaults(): string[] {
  const tables = JSON.parse(`${read('allCfgDb.json')}`);
  const houses = JSON.parse(`${gunzipSync(read('houseData.txt'))}`);
  return checkRows(tables, houses, new Set(filesMade()));
}

await runBuilders(['tables']);
if (process.exitCode) process.exit();
let faults = findFaults();
if (faults.length > 0) {
  // A row may name a new picture.
  await runBuilders();
  faults = findFaults();
}
for (const fault of faults) console.error(fault);
if (faults.length > 0) process.exitCode = 1;
