/** The page of a day in the report. */
import { CURRENCY } from '../../src/tables/items';
import type { Entry, WholeDay } from './Ledger';
import { newWishes } from './lacks';

/** A line, unless there is nothing to say. */
function line(title: string, parts: readonly string[], separator = ', '): string[] {
  const said = parts.filter(Boolean).join(separator);
  return said ? [`  ${title.padEnd(8)}${said}`] : [];
}
/** Where money came from, or what it was spent on, the largest first: "1675 coins (quest 1575, tutorial 100)". */
function flow(entries: readonly Entry[], money: 'coin' | 'diamond', sign: 1 | -1): string {
  const sums = new Map<string, number>();
  for (const { source, itemId, change } of entries) {
    if (itemId === CURRENCY[money] && change * sign > 0) sums.set(source, (sums.get(source) ?? 0) + change * sign);
  }
  const total = [...sums.values()].reduce((sum, count) => sum + count, 0);
  const largest = [...sums].sort(([, one], [, other]) => other - one);
  return total ? `${total} ${money}s (${largest.map(([source, count]) => `${source} ${count}`).join(', ')})` : '';
}

export function pageOf(day: WholeDay, lacks: readonly string[]): string {
  const { number, minutes, entries, ads, firsts, refused, evening } = day;
  const { coins, diamonds, clientTickets, wishes, coinPrices, diamondPrices, savesFor, quest, questCount, owns } =
    evening;
  const flows = (sign: 1 | -1) => [flow(entries, 'coin', sign), flow(entries, 'diamond', sign)];
  return [
    `DAY ${number}, after ${Math.round(minutes)} minutes: ${coins} coins, ${diamonds} diamonds, ${clientTickets} client tickets`,
    ...line('plays', firsts),
    ...line('refuses', refused),
    ...line('clients', [`${wishes.length}, ${newWishes(day).length} of them new today`]),
    ...line('gains', flows(1), '; '),
    ...line('spends', flows(-1), '; '),
    ...line('ads', ads),
    ...line(
      'new',
      entries.filter(({ isNew }) => isNew).map(({ name }) => name),
      ' ',
    ),
    ...line(
      'owns',
      Object.entries(owns).map(([name, [have, all]]) => `${name} ${have}/${all}`),
    ),
    ...line('shop', [`${coinPrices.length} garments for coins, ${diamondPrices.length} for diamonds`]),
    ...line('wants', [savesFor]),
    ...line('quest', [quest && `${quest}: ${questCount}`]),
    ...line('LACKS', lacks),
    '',
  ].join('\n');
}
