/** Codes and numbers of the skincare game. */

/** What is done to the face, in this order. */
export const OPT_TYPE = {
  TU_FEI_ZAO: 0,
  SHUI_XI: 1,
  CA_GAN: 2,
  HEI_TOU_TIE: 3,
  SI_HEI_TOU_TIE: 4,
  FU_MIAN_MO: 5,
  SI_MIAN_MO: 6,
  XIU_MEI_MAO: 7,
  QU_DOU_YIN: 8,
  SUCCESS: 9,
} as const;

/** How often a tool can be used. */
export const TOOL_USES = 3;

/** Soap is on when there are so many marks of foam; two marks are never nearer than this. */
export const FOAM_COUNT = 20;
export const FOAM_DISTANCE = 80;
/** The face is dry when this share of the drops is wiped away. */
export const DRY_SHARE = 0.6;
