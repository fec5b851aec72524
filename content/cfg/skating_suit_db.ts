import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { iconOf, suits } from '../skating/suits';

export default byId(
  suits.map((suit) => ({ ...suit, icon: iconOf(suit.partIds) })),
) satisfies TableContent<'skating_suit_db'>;
