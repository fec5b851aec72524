/** Gift codes. */
import { CURRENCY } from '../../src/tables/items';
import type { TableContent } from '../../src/tables/registry';
import { byKey } from '../pipeline/byId';

export default byKey('key', [
  { key: 'nihaowawa', receiveCount: 1, rewards: [CURRENCY.diamond, CURRENCY.coin], count: [50, 5000] },
  { key: 'wawa666', receiveCount: 1, rewards: ['2002', CURRENCY.clientTicket], count: [1, 6] },
  /** The game accepts this code only while the channel has enabled it. */
  { key: 'xianzi888', copKey: 'b_use_inner_cdk', receiveCount: 2, rewards: [CURRENCY.diamond], count: [20] },
]) satisfies TableContent<'inner_cdk_db'>;
