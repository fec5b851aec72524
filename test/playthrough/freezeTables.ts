import { type TableName, tables } from '../../src/tables/registry';
import type { Game } from './Game';

function freeze(value: unknown) {
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return;
  Object.freeze(value);
  for (const part of Object.values(value)) freeze(part);
}

/** All readers share the tables. From now on, whoever writes into them causes an error. */
export function freezeTables({ registry: { db } }: Game) {
  for (const name of Object.keys(tables) as TableName[]) freeze(db.getDb(name));
}
