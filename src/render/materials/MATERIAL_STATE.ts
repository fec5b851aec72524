/** What `setState` of a material takes. Both `CartoonMaterial` and `PaintMaterialTest` know the first two. */
export const MATERIAL_STATE = {
  normal: 32,
  hidden: 2,

  // Only `PaintMaterialTest` knows these.
  /** The texture coordinates are drawn as a colour. */
  showsUv: 1,
  /** The new picture shows where the mask is red. */
  masked: 4,
  /** As `masked`, while the rest turns into the new picture too. */
  changing: 8,
  /** As `masked`, while all of it fades. */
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
