/** The lucky clothes that the guardians of the star signs bring. */
import type { TableContent } from '../../src/tables/registry';
import { luckyDresses } from '../models/wardrobe/sets';

export default {
  0: { id: 0, parts: luckyDresses },
  1: { id: 1, parts: luckyDresses },
} satisfies TableContent<'constellation_test_parts_db'>;
