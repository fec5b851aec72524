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
    ...findMissingChips(prizes),
    ...sold.map((id) => `item_db ${id}: this part can be won, so it must have no price`),
  ];
}

/** Finds characters whose chips nobody gives. The code of a game that does so names the character or the chip. */
function findMissingChips(prizes: ReadonlySet<string | undefined>): string[] {
  const games = readSources('src').filter(({ path }) => /^src\/(features|hub|room)\//.test(path) && !isTest(path));
  const isGiven = (chip: string, short: string) => {
    const names = new RegExp(`\\.${short}\\b|'${chip}'`);
    return prizes.has(chip) || games.some(({ text }) => names.test(text));
  };
  return Object.entries(CHARACTERS)
    .filter(([, { chip, short, chipsAre }]) => !chipsAre && !isGiven(chip, short))
    .map(([index, { chip, name }]) => `role_contract_db ${index}: nothing gives "${chip}", the chips of ${name}`);
}

/** Vite gives the game's modules the settings that they expect in a page. */
async function importCollectionSources(): Promise<typeof import('./collectionSources')> {
  const { module } = await runnerImport<typeof import('./collectionSources')>('./content/checks/collectionSources.ts', {
    configFile: false,
    logLevel: 'warn',
  });
  return module;
}
