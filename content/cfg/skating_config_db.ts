import type { TableContent } from '../../src/tables/registry';
import { partsOfSet } from '../models/wardrobe/wardrobe';

/** She can only wear these on the ice. */
const SKATES = 79;

export default {
  '1': { id: 1, fanFanNeedEnergy: 100, magnetLastTime: 6, skatingParts: partsOfSet(SKATES) },
} satisfies TableContent<'skating_config_db'>;
