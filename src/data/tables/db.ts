import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { type Accessors, type Configuration, tables } from '../../tables/registry';
import type { Table } from '../../tables/shapes';
import { cop } from '../constants/cop';
import { game_cnf } from '../constants/game_cnf';
import { ANIMATION_DB_ID, EFFECT_DB_ID, MODEL_DB_ID, SPINE_DB_ID } from '../constants/resourceIds';

type Key = string | number;
type Rows = Readonly<Record<Key, unknown>>;

let allDbs: Readonly<Record<string, unknown>> = {};

/**
 * A whole table by its name. This also works for tables whose name is created at run time, such as those of a house.
 */
function getDb(table: string): unknown {
  const found = allDbs[table];
  if (!found) Logger.console_error(`[警告] db.getDb db not found! dbName=[${table}]`);
  return found;
}

/** Reads only the table's own keys, so that "constructor" is not a row. */
const entryOf = (rows: unknown, key: Key) => (rows && Object.hasOwn(rows, key) ? (rows as Rows)[key] : undefined);

/** Reads one row; in a two-level table, by the key of its list and the index there. */
function rowReader(name: string, { shape, keyWord }: Table) {
  return (key: Key | null | undefined, position: number) => {
    if (key === undefined || key === null || key === '') return undefined;
    const entry = entryOf(getDb(name), key);
    const row = shape === 'twoLevel' ? entryOf(entry, position) : entry;
    if (!row) {
      const asked = shape === 'twoLevel' ? position : key;
      Logger.console_error(`can't find data in ${name} by ${keyWord} [${asked}]`);
    }
    return row;
  };
}

const accessors = Object.fromEntries(
  Object.entries<Table>(tables).flatMap(([name, table]) => [
    [`get_${name}`, rowReader(name, table)],
    [`get_${name}_${table.shape === 'ordered' ? 'arr' : 'map'}`, () => getDb(name)],
  ]),
) as unknown as Accessors;

/**
 * The tables, read with `db.get_item_db(id)`, `db.get_item_db_map()` and so on. A missing row is reported and gives
 * undefined. Without an id, the answer is also undefined, but there is nothing to report.
 */
export const db = {
  ...accessors,
  getDb,
  setAllDbs(configuration: Partial<Configuration>) {
    allDbs = configuration;
  },
  cop,
  game_cnf,
  ANIMATION_DB_ID,
  EFFECT_DB_ID,
  MODEL_DB_ID,
  SPINE_DB_ID,
};

registry.db = db;
declare module '../../core/registry' {
  interface Registry {
    db: typeof db;
  }
}
