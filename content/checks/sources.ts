/** Every part must be obtained somewhere, and what can be won must not be for sale. */
import { readFileSync } from 'node:fs';
import { runnerImport } from 'vite';
import type { Configuration } from '../../src/tables/registry';
import { requiredRows } from '../../src/tables/required-rows';
import { wardrobe } from '../models/wardrobe/wardrobe';

export async function checkSources(): Promise<string[]> {
  const tables: Configuration = JSON.parse(readFileSync('public/res/cfg/allCfgDb.json', 'utf8'));
  const parts = wardrobe.map(({ id }) => tables.item_db[id]!);

  const ownedAtFirst = new Set([
    ...parts.flatMap(({ id, initCount }) => (initCount ? id : [])),
    ...Object.values(tables.part_type_db).flatMap(({ defaultPartId }) => defaultPartId ?? []),
  ]);
  /** Features give these by their ids. */
  const named = new Set(requiredRows.flatMap(({ table, ids }) => (table === 'item_db' ? ids : [])));
  /** Nobody owns these: they come with a power, and go with it. */
  const lent = new Set(Object.values(tables.power_test_db).flatMap(({ parts: worn }) => worn));
  /** The makeup room lists these only when a dream has given them. */
  const dreamt = new Set(Object.values(tables.dream_printing_db).flatMap(({ rewardPartIds }) => rewardPartIds));
  /** The player makes these herself. */
  const garments = [...Object.values(tables.make_clothes_model_db), ...Object.values(tables.paint_hangings_db)];
  const made = new Set(garments.map(({ itemId }) => itemId));
  const { findLost } = await importFromGame();
  const known = [ownedAtFirst, named, lent, dreamt, made];
  const wanted = parts.map(({ id }) => id).filter((id) => !known.some((ids) => ids.has(id)));
  const lost = findLost(tables, wanted).map((id) => `item_db ${id}: nothing gives this part, and no shop sells it`);

  const prizes = new Set([
    ...Object.values(tables.drop_db).flatMap(({ items }) => items.map(({ id }) => id)),
    ...tables.level_db.map(({ itemId }) => itemId),
  ]);
  const sold = parts.filter(({ id, costItem }) => costItem && prizes.has(id));
  return [...lost, ...sold.map(({ id }) => `item_db ${id}: this part can be won, so it must have no price`)];
}

/** Vite gives the game's modules the settings that they expect of a page. */
async function importFromGame() {
  const path = './content/checks/partSources.ts';
  const options = { configFile: false, logLevel: 'warn' } as const;
  const { module } = await runnerImport<typeof import('./partSources')>(path, options);
  return module;
}
