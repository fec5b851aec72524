/** Simulated children climb the ladder by the game's own rules, with what the game gives them. */
import { expect, test } from 'vitest';
import { scoreOf, scoreOutfit } from '../../src/avatar/parts/scores';
import { db } from '../../src/data/tables/db';
import { CURRENCY, ITEM_TYPE, type ItemRow } from '../../src/tables/items';
import type { PvpRow } from '../../src/tables/levels';
import type { Configuration } from '../../src/tables/registry';
import { FIRST_DOLLS } from '../cfg/item_db/promotion';
import { readTables } from '../pipeline/tables';

const tables = (await readTables()) as unknown as Configuration;
db.setAllDbs(tables);
const { pvp_db: matches, item_db: items, role_contract_db: characters, pvp_base_award_db: wages } = tables;

const clothes = Object.values(items).filter(
  ({ type, gid }) => type === ITEM_TYPE.wear && gid !== undefined && gid < 16,
);
/** What a player owns who started with this doll. */
const firstWardrobe = (doll: number) =>
  clothes.filter(({ id, initCount }) => initCount || characters[doll]!.defaultParts.includes(id));

/** The child chooses by the tags on the cards, and by the stars. */
function dress(owned: readonly ItemRow[], match: PvpRow) {
  const signs = ({ num0, num1, quality = 0 }: ItemRow) =>
    3 * [num0, num1].filter((tag) => tag === match.tag1).length +
    2 * [num0, num1].filter((tag) => tag === match.tag2).length +
    quality / 2;
  const look = new Map<number, ItemRow>();
  for (const part of owned) {
    const before = look.get(part.gid!);
    if (!before || signs(part) > signs(before)) look.set(part.gid!, part);
  }
  return [...look.values()].map(({ id }) => id);
}
const scoreIn = (owned: readonly ItemRow[], match: PvpRow) => scoreOutfit(dress(owned, match), match).totalScore;

test('a new player can win the first rank with any doll, but has to dress for it', () => {
  for (const doll of FIRST_DOLLS) {
    const owned = firstWardrobe(doll);
    const lost = matches[0]!.filter((match) => scoreIn(owned, match) < Math.trunc(match.score));
    expect(lost.length, `doll ${doll}`).toBeLessThanOrEqual(4);
    const firstLook = characters[doll]!.defaultParts;
    const unchanged = matches[0]!.filter((match) => scoreOutfit(firstLook, match).suc);
    expect(unchanged.length, `doll ${doll} as she came`).toBeLessThanOrEqual(4);
  }
});

test('no two matches have the same theme, and each rank asks for more', () => {
  const all = Object.values(matches).flat();
  expect(all).toHaveLength(45);
  expect(new Set(all.map(({ tag1, tag2 }) => `${tag1} ${tag2}`)).size).toBe(45);
  const totals = Object.values(matches).map((rank) => rank.reduce((sum, { score }) => sum + score, 0));
  expect(totals).toEqual(totals.toSorted((one, other) => one - other));
});

const TICKETS_A_DAY = 2;
/** How many coins two clients pay per day. */
const COINS_A_DAY = 1200;
const HELP = { crystals: 120, points: 10 };

test('a child who buys what a theme asks for reaches the last rank within a month', () => {
  const owned = firstWardrobe(1);
  let coins = 2000;
  let crystals = 0;
  let rank = 0;
  const log: string[] = [];
  let series: boolean[] = [];
  for (let day = 1; rank < 4; day++) {
    expect(day, log.join('\n')).toBeLessThan(31);
    coins += COINS_A_DAY;
    for (let ticket = 0; ticket < TICKETS_A_DAY && rank < 4; ticket++) {
      const match = matches[rank]![series.length]!;
      const missing = () => match.score - scoreIn(owned, match);
      while (missing() > 0) {
        const gain = (part: ItemRow) => scoreOf(part.id, match) / part.costCount!;
        const wanted = clothes.filter(
          (part) => part.costItem === CURRENCY.coin && part.costCount! <= coins && !owned.includes(part),
        );
        const better = wanted.filter((part) => scoreIn([...owned, part], match) > scoreIn(owned, match));
        const [next] = better.sort((one, other) => gain(other) - gain(one));
        if (!next) break;
        owned.push(next);
        coins -= next.costCount!;
      }
      const isHelped = missing() > 0 && missing() <= HELP.points && crystals >= HELP.crystals;
      if (isHelped) crystals -= HELP.crystals;
      const isWon = isHelped || missing() <= 0;
      log.push(
        `day ${day} rank ${rank} match ${series.length}: ${isWon ? 'won' : 'lost'}${isHelped ? ' with help' : ''}, ${Math.round(missing())} missing, ${coins} coins`,
      );
      series.push(isWon);
      const isUp = series.filter(Boolean).length === 5;
      if (isUp) rank += 1;
      if (isWon) {
        for (const { itemId, count } of wages[rank]!.items) {
          if (itemId === CURRENCY.coin) coins += count;
          if (itemId === CURRENCY.crystal) crystals += count;
        }
      }
      if (isUp || series.length === 9) series = [];
    }
  }
  expect(log.some((line) => line.includes('lost'))).toBe(true);
});
