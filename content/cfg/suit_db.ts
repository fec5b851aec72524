/** Suits to collect: sets of clothes with the makeup that goes with them. Each pays once when it is complete. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { SuitRow } from '../../src/tables/parts';
import type { TableContent } from '../../src/tables/registry';
import { sets } from '../models/wardrobe/sets';
import { partsOfSet } from '../models/wardrobe/wardrobe';
import { idOf, type Style } from '../models/wardrobe/wear';
import { byId } from '../pipeline/byId';
import { ratings } from './item_db/worth';

/** A set is a suit only if it has parts of these types. */
const NEEDED = [PART_TYPE.hair, PART_TYPE.dress, PART_TYPE.shoes];
/** The numbers of the sets that the blind boxes and the third house give. */
const DRAWN = [20, 21, 44];
/** The page of the album for each style. */
const pages: Readonly<Record<Style, number>> = {
  cute: 0,
  sweet: 0,
  elegant: 1,
  fresh: 2,
  lively: 2,
  cool: 3,
  dreamy: 3,
  classical: 4,
};

/** The fullest page puts its elegant suits on the palace page. */
const pageOf = (first: Style, second: Style) => pages[first === 'dreamy' && second === 'elegant' ? second : first];

const rows = sets.flatMap(({ number, name }): SuitRow[] => {
  const parts = partsOfSet(number);
  if (!NEEDED.every((type) => parts.includes(idOf(type, number)))) return [];
  const id = `${number}`;
  const [stars, first, second] = ratings[number]!;
  return [
    {
      id,
      name,
      parts,
      gid: pageOf(first, second),
      order: stars,
      icon: `res/icon/suit/${id}.png`,
      image: `res/icon/suitPosed/${id}.png`,
      diamondCount: 10 * stars,
      ...(DRAWN.includes(number) && { lotteryParts: parts }),
    },
  ];
});

export default byId(rows) satisfies TableContent<'suit_db'>;
