import { db } from '../../data/tables/db';

/** Gives an entry of a list among the online parameters: 0 for one that is no number, undefined where there is none. */
export function copValue(key: string, index: number): number | undefined {
  const list = (db.cop as unknown as Readonly<Record<string, readonly (number | null)[] | undefined>>)[key];
  const value = list?.[index];
  return value === null ? 0 : value;
}
