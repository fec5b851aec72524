import { db } from '../../data/tables/db';

/** Returns an entry of a list in the online parameters: 0 if it is not a number, undefined if there is none. */
export function copValue(key: string, index: number): number | undefined {
  const list = (db.cop as unknown as Readonly<Record<string, readonly (number | null)[] | undefined>>)[key];
  const value = list?.[index];
  return value === null ? 0 : value;
}
