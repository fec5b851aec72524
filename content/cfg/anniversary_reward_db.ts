/** The garment at the end of the first review: the dress of the anniversary's character. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { TableContent } from '../../src/tables/registry';
import { characters } from '../models/wardrobe/characters';
import { idOf } from '../models/wardrobe/wear';

const ANNIVERSARY_ROLE = 21;

export default {
  1: { id: 1, itemId: idOf(PART_TYPE.dress, characters[ANNIVERSARY_ROLE]!.set), count: 1 },
} satisfies TableContent<'anniversary_reward_db'>;
