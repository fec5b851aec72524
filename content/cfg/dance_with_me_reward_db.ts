/** The parts of the two suits of dance-with-me that a dance gives: everything in which their characters do not come. */
import type { TableContent } from '../../src/tables/registry';
import { characters } from '../models/wardrobe/characters';
import { partsOfSet } from '../models/wardrobe/wardrobe';
import { byId } from '../pipeline/byId';

/** The numbers of the characters. */
const DREAMER = 23;
const PRINCESS = 25;
const DANCES = 3;

/** The parts of a character's suit besides her clothes, divided among the dances. */
function treasures(character: number): string[][] {
  const { set, parts } = characters[character]!;
  const rest = partsOfSet(set).filter((id) => !parts.includes(id));
  return Array.from({ length: DANCES }, (_, dance) => rest.filter((_, place) => place % DANCES === dance));
}
const dreams = treasures(DREAMER);
const illusions = treasures(PRINCESS);

export default byId(
  dreams.map((partIds, index) => ({ id: index + 1, partIds, HJTGZpartIds: illusions[index] })),
) satisfies TableContent<'dance_with_me_reward_db'>;
