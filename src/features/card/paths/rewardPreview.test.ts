/*
 * Checks which single reward a stage's row shows, by passing plain reward objects to `previewOf`
 * and comparing the whole result.
 */
import { expect, test } from 'vitest';
import { CURRENCY } from '../../../tables/items';
import { previewOf } from './rewardPreview';

const coins = [CURRENCY.coin, 200] as const;
const card = [22, 1] as const;
const pack = [2, 1] as const;

// The cases follow the order of precedence: each leaves out the reward that won before it. With a
// fragment, even the card in `collectReward2` is ignored.
test.each([
  [
    'a fragment is shown behind the currency, with its number',
    { fragmentReward: ['x', 3], collectReward1: coins, collectReward2: card },
    { item: CURRENCY.coin, count: '' },
  ],
  [
    'a card comes before a pack and the currency',
    { collectReward1: coins, collectReward2: card, collectReward3: pack },
    { card: 22 },
  ],
  ['a pack comes before the currency', { collectReward1: coins, collectReward3: pack }, { pack: 2 }],
  ['the currency shows its amount', { collectReward1: coins }, { item: CURRENCY.coin, count: '*200' }],
  ['a stage can give nothing', {}, null],
] as const)('%s', (_, stage, preview) => expect(previewOf(stage)).toEqual(preview));
