import { _G } from '../../core/_G';
import { safeParseBool, safeParseInt, splitToNumber } from '../../core/tools/texts';
import { db } from '../../data/tables/db';

/** Read a value by the type in its row: number, text, flag, list of numbers, list of texts. */
const READERS: Partial<Record<string, (value: string) => unknown>> = {
  I: (value) => safeParseInt(value, 0),
  S: (value) => value,
  B: safeParseBool,
  IT: (value) => splitToNumber(value, ';'),
  ST: (value) => value.split(';'),
};

/**
 * Sets the constants and online parameters to the values in the tables. Code that has already read the old values keeps
 * them. A row of an unknown type leaves its constant without a value.
 */
export function updateCfg() {
  if (!_G.H5_TEST) return;
  for (const { name, type, value } of db.get_game_cnf_arr()) Reflect.set(db.game_cnf, name, READERS[type]?.(value));
  for (const { name, type, value } of db.get_cop_arr()) Reflect.set(db.cop, name, READERS[type]?.(value));
}
