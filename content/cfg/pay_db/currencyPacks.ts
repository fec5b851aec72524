/** The shop's packs. What coin packs hold grows with the player's income: the shop writes it here. */
import { CURRENCY, PAY_GROUP, type PayRow } from '../../../src/tables/items';
import type { TableContent } from '../../../src/tables/registry';

const { diamond: diamonds, coin: coins, money } = CURRENCY;
/** The item that stands for a watched ad in a price. */
const ad = '1004';

const pack = (
  id: string,
  icon: string,
  [getItemId, getCount]: readonly [string, number],
  [costItemId, costCount]: readonly [string, number],
  more: Partial<PayRow> = {},
): PayRow => ({
  id,
  gid: PAY_GROUP.currencyPacks,
  order: Number(id),
  icon: `res/ui/icon/pack_${icon}.png`,
  getItemId,
  getCount,
  costItemId,
  costCount,
  ...more,
});

const packs = [
  pack('101', 'diamond_1', [diamonds, 10], [ad, 1], { switchId: '101' }),
  pack('102', 'coin_2', [coins, 16000], [diamonds, 20]),
  pack('103', 'coin_1', [coins, 2700], [ad, 1], { switchId: '103' }),
  pack('104', 'diamond_2', [diamonds, 60], [money, 6], { payCode: 'diamond_60' }),
  pack('105', 'diamond_3', [diamonds, 330], [money, 30], { payCode: 'diamond_330' }),
  pack('106', 'diamond_4', [diamonds, 800], [money, 68], { payCode: 'diamond_800' }),
];

export default Object.fromEntries(packs.map((row) => [row.id, row])) satisfies TableContent<'pay_db'>;
