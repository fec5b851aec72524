/** How the toon material draws each kind of surface: the rows of the game's settings file. */
import { createMaterialInfo, type MaterialInfo } from '../../../src/render/materials/MaterialInfo';
import { channelsOf } from '../../kit/theme/color';

const color = (hex: string) => [...channelsOf(hex).map((channel) => Math.round(channel / 0.255) / 1000), 1];
/** A surface that shows its picture and nothing else. */
const plain: MaterialInfo = { ...createMaterialInfo(), secondShadowIntensity: 0, EdgeHightIntensity: 0 };

/** Skin has a wide, pink edge between light and shadow, and a little light from below. */
const skin: MaterialInfo = {
  ...plain,
  shadowRange: 0.36,
  shadowBoundary: 0.3,
  shadowIntensity: 1,
  shadowColor: color('#f8c8c6'),
  specularRange: 0.6,
  specularIntensity: 0.02,
  secondShadowRange: 0.94,
  secondShadowIntensity: 0.1,
  secondShadowColor: color('#ffd8e8'),
};
const cloth: MaterialInfo = {
  ...plain,
  shadowRange: 0.44,
  shadowBoundary: 0.42,
  shadowIntensity: 1,
  shadowColor: color('#e2ccec'),
  specularRange: 0.6,
  specularIntensity: 0.02,
};
/** A bright rim, for solid things. On cloth it would follow each fold, and make it look like a sausage. */
const rim: Partial<MaterialInfo> = { EdgeHightRange: 0.76, EdgeHightBoundary: 0.1, EdgeHightIntensity: 0.07 };
/** The picture of gold already contains the reflections of lights and horizon, so little more is added. */
const gold: MaterialInfo = {
  ...cloth,
  ...rim,
  shadowRange: 0.34,
  shadowBoundary: 0.2,
  shadowColor: color('#ecc0a0'),
  specularRange: 1,
  specularIntensity: 0.22,
  specularColor: color('#e0e4ff'),
};

export const surfaces = {
  skin,
  face: { ...skin, shadowRange: 0.3 },
  facePattern: { ...plain, renderMode: 4 },
  cloth,
  /** Cloth that can be cut and painted. Its inner side is visible, too. */
  canvas: { ...cloth, shadowRange: 0.82, shadowBoundary: 0.36, shadowColor: color('#cdb8ea'), renderMode: 3 },
  /** Satin shines where a fold faces the camera. */
  satin: { ...cloth, specularRange: 1, specularIntensity: 0.22, specularColor: color('#ffe6f6') },
  /** Lace around the doll. Its inner side is invisible, or the far half would show through the near one. */
  lace: { ...cloth, shadowColor: color('#f0e4f8'), renderMode: 4 },
  /** Lace that stands open, so that its inner side is visible, too. */
  frill: { ...cloth, shadowColor: color('#f0e4f8'), renderMode: 5 },
  gold,
  silver: { ...gold, shadowColor: color('#c8c8ea') },
  gem: { ...cloth, ...rim, shadowRange: 0.7, shadowColor: color('#b890d0'), specularRange: 1, specularIntensity: 0.35 },
  glass: { ...plain, specularRange: 1, specularIntensity: 0.3, renderMode: 4 },
  /** Wings, veils, soap bubbles. */
  sheer: { ...plain, renderMode: 5 },
} satisfies Record<string, MaterialInfo>;
export type SurfaceName = keyof typeof surfaces;
/** The surface of hair. Its highlights are blue: they multiply the picture, and others would make yellow hair green. */
export const hair = (shadow: string): MaterialInfo => ({
  ...cloth,
  ...rim,
  shadowRange: 0.3,
  shadowBoundary: 0.35,
  shadowColor: color(shadow),
  EdgeHightIntensity: 0.1,
  EdgeHightColor: color('#90a0ff'),
});

/** The materials of a mesh, by the numbers of its slots. */
export const bySlot = (infos: readonly MaterialInfo[]) => Object.fromEntries(infos.entries());

/** The dark line around a shape: its own colours, darker. */
export const line = (tint: string): MaterialInfo => ({ ...plain, albedoColor: color(tint) });
const clothLine = line('#c08aac');
export const lines = {
  skin: line('#c47c74'),
  cloth: clothLine,
  /** This line is cut with its cloth. */
  canvas: { ...clothLine, renderMode: 2 },
  gold: line('#8a5030'),
};
