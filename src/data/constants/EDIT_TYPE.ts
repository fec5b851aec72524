/** The groups of models in the bone editor, as the column `editType` of `model_db` has them. */
export const EDIT_TYPE = {
  onFace: 1,
  hair: 2,
  headdress: 3,
  earrings: 4,
  necklace: 5,
  clothes: 6,
  shoes: 7,
  stockings: 8,
  hands: 9,
  back: 10,
  /** The models of figures that nobody dresses. */
  npc: 11,
} as const;
