/** Every part must be obtained somewhere, and what can be won must not be for sale. */
import { readFileSync } from 'node:fs';
import { runnerImport } from 'vite';
import { partsWithoutSource } from '../../src/tables/partsWithoutSource';
import type { Configuration } from '../../src/tables/registry';
import { wardrobe } from '../models/wardrobe/wardrobe';

export async function checkSources(): Promise<string[]> {
  const tables: Configuration = JSON.parse(readFileSync('public/res/cfg/allCfgDb.json', 'utf8'));
  const parts = wardrobe.map(({ id }) => tables.item_db[id]!);

  const { findLost } = await importFromGame();
  const others = partsWithoutSource(tables);
  const wanted = parts.map(({ id }) => id).filter((id) => !others.has(id));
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
