/** The shop's packs. The content of coin packs grows with the player's income: the shop calculates it. */
import { CURRENCY, PAY_GROUP, type PayRow } from '../../../src/tables/items';
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';

const { diamond: diamonds, coin: coins, money, ad } = CURRENCY;

const pack = (
  id: string,
  icon: string,
  [getItemId, getCount]: readonly [string, number],
  [costItemId, costCount]: readonly [string, number],
  more: Partial<PayRow>,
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

/** The packs for ads come first, so that the heaps grow along the shelf. */
const packs = [
  pack('101', 'diamond_1', [diamonds, 10], [ad, 1], { switchId: '101' }),
  pack('102', 'coin_2', [coins, 4320], [diamonds, 20], { order: 103 }),
  pack('103', 'coin_1', [coins, 720], [ad, 1], { switchId: '103', order: 102 }),
  // A pack for money is only offered if the channel knows its code. The demo channel knows the first two.
  pack('104', 'diamond_2', [diamonds, 60], [money, 6], { payCode: '1' }),
  pack('105', 'diamond_3', [diamonds, 200], [money, 18], { payCode: '2' }),
  pack('106', 'diamond_4', [diamonds, 800], [money, 68], { payCode: '3' }),
];

export default byId(packs) satisfies TableContent<'pay_db'>;
