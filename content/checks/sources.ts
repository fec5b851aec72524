/** Checks that everything that can be collected can be obtained somewhere, and that prizes are not for sale. */
import { readFileSync } from 'node:fs';
import { runnerImport } from 'vite';
import { CHARACTERS } from '../../src/data/constants/CHARACTERS';
import type { Configuration } from '../../src/tables/registry';
import { isTest, readSources } from '../../tools/sources';
import { wardrobe } from '../models/wardrobe/wardrobe';

export async function checkSources(): Promise<string[]> {
  const tables: Configuration = JSON.parse(readFileSync('public/res/cfg/allCfgDb.json', 'utf8'));
  const { findLostParts, findUnreachable } = await importCollectionSources();
  const partIds = wardrobe.map(({ id }) => id);
  const lostParts = findLostParts(tables, partIds);
  const lost = lostParts.map((id) => `item_db ${id}: nothing leads to this part`);
  /** Nobody owns these: they come with a power, and disappear with it. */
  const lent = new Set(Object.values(tables.power_test_db).flatMap(({ parts: worn }) => worn));
  const isOutOfReach = (id: string) => lostParts.includes(id) || lent.has(id) || !tables.item_db[id];
  const broken = Object.values(tables.suit_db).filter(
    ({ parts: pieces }) => !pieces.length || pieces.some(isOutOfReach),
  );

  const prizes = new Set([
    ...Object.values(tables.drop_db).flatMap(({ items }) => items.map(({ id }) => id)),
    ...tables.level_db.map(({ itemId }) => itemId),
    ...Object.values(tables.pay_db).map(({ getItemId }) => getItemId),
  ]);
  const sold = partIds.filter((id) => tables.item_db[id]!.costItem && prizes.has(id));
  return [
    ...lost,
    ...broken.map(({ id, name }) => `suit_db ${id}: nobody can complete ${name}`),
    ...findUnreachable(tables),
    ...findMissingChips(tables),
    ...sold.map((id) => `item_db ${id}: this part can be won, so it must have no price`),
  ];
}

/**
 * Finds characters whose chips nobody gives, or only some of them: clients never bring more. The code of a game that
 * gives them names the character or the chip.
 */
function findMissingChips({ drop_db, level_db }: Configuration): string[] {
  const games = readSources('src').filter(({ path }) => /^src\/(features|hub|room)\//.test(path) && !isTest(path));
  const drawn = new Set(Object.values(drop_db).flatMap(({ items }) => items.map(({ id }) => id)));
  const isGiven = (chip: string, short: string) => {
    const names = new RegExp(`\\.${short}\\b|'${chip}'`);
    return drawn.has(chip) || games.some(({ text }) => names.test(text));
  };
  const brought = (chip: string) =>
    level_db.reduce((sum, { itemId, itemCount = 0 }) => sum + (itemId === chip ? itemCount : 0), 0);
  return Object.entries(CHARACTERS).flatMap(([index, { chip, chips, chipsAre, short, name }]) => {
    const count = brought(chip);
    if (chipsAre || isGiven(chip, short) || count >= chips) return [];
    return `role_contract_db ${index}: ${name} needs ${chips} "${chip}", but no game gives it, and clients bring ${count}`;
  });
}

/** Vite gives the game's modules the settings that they expect in a page. */
async function importCollectionSources(): Promise<typeof import('./collectionSources')> {
  const { module } = await runnerImport<typeof import('./collectionSources')>('./content/checks/collectionSources.ts', {
    configFile: false,
    logLevel: 'warn',
  });
  return module;
}
