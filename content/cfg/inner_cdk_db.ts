/** Gift codes. */
import type { TableContent } from '../../src/tables/registry';

export default {
  nihaowawa: { key: 'nihaowawa', receiveCount: 1, rewards: ['1000', '1001'], count: [50, 5000] },
  wawa666: { key: 'wawa666', receiveCount: 1, rewards: ['2002', '1010'], count: [1, 6] },
} satisfies TableContent<'inner_cdk_db'>;
