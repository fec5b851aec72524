/**
 * Builds "res/cfg": all tables in one packed file, and what stands in content/cfg/files: "houseData.txt.ts" becomes
 * "res/cfg/houseData.txt". Text files are packed, JSON files are not.
 */
import { gzipSync } from 'node:zlib';
import { tables as allTables } from '../../src/tables/registry';
import { eventFiles } from '../houses/scenes';
import { Output } from '../pipeline/output';
import { sourcesIn } from '../pipeline/sources';
import { readTables } from '../pipeline/tables';

const output = new Output('tables');
const pack = (content: unknown) => gzipSync(JSON.stringify(content), { level: 9 });

/** Code reads every table, also those that have no rows yet. */
const empty = Object.entries(allTables).map(([name, { shape }]) => [name, shape === 'ordered' ? [] : {}]);
const tables = { ...Object.fromEntries(empty), ...(await readTables()) };
output.write('res/cfg/allCfgDb.txt', pack(tables));
output.write('res/cfg/allCfgDb.json', JSON.stringify(tables)); // for builds that do not pack
for (const [name, content] of Object.entries(await sourcesIn('content/cfg/files'))) {
  output.write(`res/cfg/${name}`, name.endsWith('.json') ? JSON.stringify(content) : pack(content));
}
for (const [id, events] of Object.entries(eventFiles)) output.write(`res/cfg/houseEvent_${id}.txt`, pack(events));
output.finish();
