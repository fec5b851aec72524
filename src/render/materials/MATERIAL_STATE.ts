/** The values for `setState` of a material. Both `CartoonMaterial` and `PaintMaterialTest` know the first two. */
export const MATERIAL_STATE = {
  normal: 32,
  hidden: 2,

  // Only `PaintMaterialTest` knows these.
  /** Draws the texture coordinates as a colour. */
  showsUv: 1,
  /** Shows the new picture where the mask is red. */
  masked: 4,
  /** Like `masked`, while the rest also turns into the new picture. */
  changing: 8,
  /** Like `masked`, while everything fades. */
  fading: 16,
  dissolving: 64,
  dissolvingFromCenter: 128,

  // Only `CartoonMaterial` knows these.
  /** The fire picture flickers where the mask is red. */
  burning: 256,
  /** The edges glow in the colour of fire. */
  fireRim: 512,
  /** The edges glow in the colour of water. */
  waterRim: 1024,
} as const;
