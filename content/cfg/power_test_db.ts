/** What dolls with a power wear. */
import type { TableContent } from '../../src/tables/registry';
import { partsOfSet } from '../models/wardrobe/wardrobe';

export default {
  1: { id: '1', parts: partsOfSet(45) },
  2: { id: '2', parts: partsOfSet(17) },
} satisfies TableContent<'power_test_db'>;
