import type { PartType } from '../../contracts/rows';

/** The types of the parts that the doll wears, by their rows in `part_type_db`. */
export const PART_TYPE = {
  eyebrows: 0,
  lashes: 1,
  eyeShadow: 2,
  lenses: 3,
  blush: 4,
  lips: 5,
  sticker: 6,
  headdress: 7,
  hair: 8,
  earrings: 9,
  necklace: 10,
  gloves: 11,
  dress: 12,
  wings: 13,
  shoes: 14,
  heldInHand: 15,
} as const satisfies Record<string, PartType>;

/** Ornaments of the garments that the player makes. No tab shows them: each is put on and taken off with its dress. */
export const ORNAMENT_TYPE: PartType = 16;
