/** The groups of models in the bone editor: the values of the column `editType` of `model_db`. */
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
  /** The models of figures that cannot be dressed. */
  npc: 11,
};
