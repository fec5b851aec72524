/** Builds the configuration tables from their sources. */
import { tables } from '../../src/tables/registry';
import { sceneTables } from '../houses/scenes';
import { fault, sourcesIn } from './sources';

export type Table = Record<string, unknown> | unknown[];

/**
 * Each table has a source, content/cfg/NAME.ts, or several in a folder, content/cfg/NAME/*.ts. Those of single houses
 * and stages come from content/houses/scenes.
 */
export async function readTables(): Promise<Record<string, Table>> {
  const found: Record<string, Table> = { ...sceneTables };
  for (const [source, content] of Object.entries(await sourcesIn<Table>('content/cfg'))) {
    const [name = ''] = source.split('/');
    if (name in tables) found[name] = join(found[name], content, source);
    else if (name !== 'files') fault(`content/cfg/${source}.ts: the game has no table "${name}"`);
  }
  return found;
}

/** Adds the rows of a further source of the same table. */
function join(table: Table | undefined, more: Table, source: string): Table {
  if (!table) return more;
  if (Array.isArray(table) && Array.isArray(more)) return [...table, ...more];
  for (const key of Object.keys(more))
    if (key in table) fault(`content/cfg/${source}.ts: "${key}" is also in another file`);
  return { ...table, ...more };
}
