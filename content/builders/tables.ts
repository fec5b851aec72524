/**
 * Builds "res/cfg": all tables in one packed file, and the files of content/cfg/files: "houseData.txt.ts" becomes
 * "res/cfg/houseData.txt". Text files are packed, JSON files are not. Changes that developers have saved in the game's
 * editors are applied to them.
 */
import { rmSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { type LevelRow, REPEATED_TEXTS } from '../../src/tables/levels';
import { tables as allTables } from '../../src/tables/registry';
import { eventFiles } from '../houses/scenes';
import { Output } from '../pipeline/output';
import { FOR_READING, housesWithEvents, Saves } from '../pipeline/saves';
import { sourcesIn } from '../pipeline/sources';
import { readTables } from '../pipeline/tables';

const output = new Output('tables');
const pack = (content: unknown) => gzipSync(JSON.stringify(content), { level: 9 });

/** The file contains every table, even those without rows. */
const empty = Object.entries(allTables).map(([name, { shape }]) => [name, shape === 'ordered' ? [] : {}]);
const tables = { ...Object.fromEntries(empty), ...(await readTables()) };
/** Repeated levels get their texts back when the game reads the file. */
const noTexts = Object.fromEntries(REPEATED_TEXTS.map((text) => [text, undefined]));
const levels = (tables.level_db as LevelRow[]).map((level) => ({
  ...level,
  ...(level.repeats !== undefined && noTexts),
}));
output.write('res/cfg/allCfgDb.txt', pack({ ...tables, level_db: levels }));
output.write('res/cfg/allCfgDb.json', JSON.stringify(tables)); // for builds that do not pack

const saves = new Saves();
const files: Record<string, unknown> = await sourcesIn('content/cfg/files');
for (const [id, events] of Object.entries(eventFiles)) files[`houseEvent_${id}.txt`] = events;
/** An editor may also save a file that has no source, such as the first events of a house. */
for (const name of saves.names) files[name] ??= {};
files['allRoleHouseNames.json'] = housesWithEvents(Object.keys(files));
for (const [name, made] of Object.entries(files)) {
  const content = saves.layOver(name, made);
  output.write(`res/cfg/${name}`, name.endsWith('.json') ? JSON.stringify(content) : pack(content));
}
for (const name of FOR_READING) rmSync(`public/res/cfg/${name}`, { force: true });
output.finish();
