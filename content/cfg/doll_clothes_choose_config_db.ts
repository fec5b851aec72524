/** What the doll wears between two guessing games, and the choices of each step. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { TableContent } from '../../src/tables/registry';
import { steps } from '../guessing/candidates';
import { idOf } from '../models/wardrobe/wear';

const { sticker, headdress, earrings, necklace, gloves, wings, heldInHand } = PART_TYPE;
/** Nothing that a client may wish for, and a plain dress. */
const plain = [
  ...[sticker, headdress, earrings, necklace, gloves, wings, heldInHand].map((type) => idOf(type, 0)),
  idOf(PART_TYPE.hair, 22),
  idOf(PART_TYPE.dress, 3),
  idOf(PART_TYPE.shoes, 3),
  idOf(PART_TYPE.lips, 1),
];

export default {
  1: {
    id: 1,
    defaultPartIds: plain,
    ...Object.fromEntries(
      Object.values(steps).map((candidates, index) => [
        `${index + 1}`,
        Object.values(candidates).map(({ partId }) => partId),
      ]),
    ),
  },
} satisfies TableContent<'doll_clothes_choose_config_db'>;
