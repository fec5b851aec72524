/** Votes of the like contest come back, one every five minutes. */
import type { TableContent } from '../../src/tables/registry';

export default {
  1014: { itemId: '1014', increaseDelta: 300, increaseCount: 1, maxCheckItemId: '1015' },
} satisfies TableContent<'auto_increase_db'>;
