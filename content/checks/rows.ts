/** Checks that every id named by a table or the code has its row, and that every file named by a row exists. */
import { isDeepStrictEqual } from 'node:util';
import { requiredRows } from '../../src/tables/required-rows';
import type { Table } from '../pipeline/tables';
import { follow, readLinks } from './links';

/** Files that columns name by an id. */
const FILES: Readonly<Record<string, (id: string) => string>> = {
  'file:picture': (path) => path,
  file: (path) => path,
  'file:sound': (id) => `res/audio/${id}.mp3`,
  'file:cinema': (id) => `res/cfg/cinema/${id}.json`,
};

type Tables = Readonly<Record<string, Table>>;

/** `houses` are the entries of "houseData.txt", which are named like rows; `made` are the paths of all files. */
export function checkRows(tables: Tables, houses: Table, made: ReadonlySet<string>): string[] {
  // Like the game when it loads. Each row still has the columns of its own table.
  const known = {
    ...tables,
    'file:house': houses,
    item_db: { ...tables.item_db, ...tables.shoe_part_db },
    quest_db: { ...tables.quest_db, ...tables.color_egg_db },
  };
  return [...checkLinks(tables, known, made), ...checkRequired(known)];
}

function checkLinks(tables: Tables, known: Tables, made: ReadonlySet<string>): string[] {
  const links = readLinks();
  const faults: string[] = [];
  for (const [name, table] of Object.entries(tables)) {
    for (const [key, rows] of Object.entries(table)) {
      for (const row of [rows].flat()) {
        follow(row, links[name] ?? {}, (target, id, path) => {
          // Some columns take ids of several kinds.
          const misses = target.split('|').map((kind) => whatMisses(kind, `${id}`, known, made));
          if (misses.every((fault) => fault)) faults.push(`${name} ${key} ${path.join('.')}: ${misses[0]}`);
        });
      }
    }
  }
  return faults;
}

function whatMisses(kind: string, id: string, known: Tables, made: ReadonlySet<string>): string | null {
  const file = FILES[kind]?.(id);
  const table = known[kind];
  if (file && !made.has(file)) return `there is no file ${file}`;
  return table && !(id in table) ? `${kind} has no row "${id}"` : null;
}

/** Rows that code names by id, and the columns that it needs. */
function checkRequired(tables: Tables): string[] {
  return requiredRows.flatMap(({ table, ids, holds }) =>
    ids.flatMap((id) => {
      const row = (tables[table] as Readonly<Record<string, object>> | undefined)?.[id];
      if (!row) return [`${table}: has no row "${id}", which code names`];
      return Object.entries(holds)
        .filter(([column, value]) => !isDeepStrictEqual(Reflect.get(row, column), value))
        .map(([column, value]) => `${table} ${id}: ${column} must be ${value}, as code relies on it`);
    }),
  );
}
