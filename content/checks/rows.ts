/** Every id that a table or the code names has its row, and every file that a row names is there. */
import { isDeepStrictEqual } from 'node:util';
import { requiredRows } from '../../src/tables/required-rows';
import { readSources } from '../../tools/sources';
import { scenes } from '../houses/scenes';
import { readTables, type Table } from '../pipeline/tables';
import { follow, readLinks } from './links';

/** Files that columns name by an id of their own. */
const FILES: Readonly<Record<string, (id: string) => string>> = {
  'file:picture': (path) => path,
  file: (path) => path,
  'file:sound': (id) => `res/audio/${id}.mp3`,
  'file:cinema': (id) => `res/cfg/cinema/${id}.json`,
};

type HasFile = (path: string) => boolean;

/** Tables that nobody has begun are no fault. */
export async function checkRows(hasFile: HasFile): Promise<string[]> {
  const tables = await readTables();
  // A house is an entry of a file, which is read like a table.
  const own = { ...tables, 'file:house': scenes };
  // As the game does at loading. Each row still has the columns of its own table.
  const known = {
    ...own,
    item_db: { ...tables.item_db, ...tables.shoe_part_db },
    quest_db: { ...tables.quest_db, ...tables.color_egg_db },
  };
  return [...checkLinks(own, known, hasFile), ...checkRequired(known)];
}

type Tables = Readonly<Record<string, Table>>;

function checkLinks(tables: Tables, known: Tables, hasFile: HasFile): string[] {
  const links = readLinks();
  const faults: string[] = [];
  for (const [name, table] of Object.entries(tables)) {
    for (const [key, rows] of Object.entries(table)) {
      for (const row of [rows].flat()) {
        follow(row, links[name] ?? {}, (target, id, path) => {
          // Some columns take ids of several kinds.
          const misses = target.split('|').map((kind) => whatMisses(kind, `${id}`, known, hasFile));
          if (misses.every((fault) => fault)) faults.push(`${name} ${key} ${path.join('.')}: ${misses[0]}`);
        });
      }
    }
  }
  return faults;
}

function whatMisses(kind: string, id: string, known: Tables, hasFile: HasFile): string | null {
  const file = FILES[kind]?.(id);
  const table = known[kind];
  if (file && !hasFile(file)) return `there is no file ${file}`;
  return table && !(id in table) ? `${kind} has no row "${id}"` : null;
}

/** Rows that code names by id. Those that only lists of constants name may come with their feature. */
function checkRequired(tables: Readonly<Record<string, Table>>): string[] {
  const code = readSources('src').filter(
    ({ path }) => !/^src\/(tables|contracts|platform)\/|constants|\.test\.ts$/.test(path),
  );
  const lines = code.flatMap(({ text }) => text.split('\n').filter((line) => /['"`]\w+['"`]/.test(line)));
  /** A short number may stand for anything: then the line must speak of the table, as in "dropId: '20'". */
  const isNamed = (table: string, id: string) => {
    const subject = table.replace(/_db$/, '').split('_').at(-1)!;
    return lines.some((line) => line.includes(`'${id}'`) && (id.length > 3 || line.toLowerCase().includes(subject)));
  };
  return requiredRows.flatMap(({ table, ids, holds }) => {
    const rows = tables[table] as Readonly<Record<string, object>> | undefined;
    if (!rows) return [];
    return ids.flatMap((id) => {
      const row = rows[id];
      if (!row) return isNamed(table, id) ? [`${table}: has no row "${id}", which code names`] : [];
      return Object.entries(holds)
        .filter(([column, value]) => !isDeepStrictEqual(Reflect.get(row, column), value))
        .map(([column, value]) => `${table} ${id}: ${column} must be ${value}, as code relies on it`);
    });
  });
}
