/** What characters with a power wear. These parts are in no menu of the makeup room. */
import type { TableContent } from '../../src/tables/registry';
import { partsOfSet } from '../models/wardrobe/wardrobe';

export default {
  1: { id: '1', parts: partsOfSet(121) },
  2: { id: '2', parts: partsOfSet(122) },
} satisfies TableContent<'power_test_db'>;
