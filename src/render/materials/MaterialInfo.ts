/**
 * The settings of one `CartoonMaterial`, each with the name of its property. Colours have four numbers; alpha has its
 * own setting.
 */
export interface MaterialInfo {
  albedoColor: number[];
  albedoIdentity: number;
  shadowRange: number;
  shadowIntensity: number;
  shadowColor: number[];
  shadowBoundary: number;
  specularRange: number;
  specularIntensity: number;
  specularColor: number[];
  outlineWidth: number;
  outlineLightness: number;
  outlineColor: number[];
  secondShadowRange: number;
  secondShadowIntensity: number;
  secondShadowBoundary: number;
  secondShadowColor: number[];
  EdgeHightRange: number;
  EdgeHightBoundary: number;
  EdgeHightColor: number[];
  EdgeHightIntensity: number;
  alphaTestValue: number;
  /** The render mode must come last, because it sets several states at once. */
  renderMode: number;
}

/** Settings that show the picture as it is, almost without light. */
export const createMaterialInfo = (): MaterialInfo => ({
  albedoColor: [1, 1, 1, 1],
  albedoIdentity: 0.5,
  shadowRange: 0,
  shadowIntensity: 0,
  shadowColor: [0, 0, 0, 0],
  shadowBoundary: 0,
  specularRange: 0,
  specularIntensity: 0,
  specularColor: [1, 1, 1, 1],
  outlineWidth: 0,
  outlineLightness: 1,
  outlineColor: [0, 0, 0, 0],
  secondShadowRange: 0,
  secondShadowIntensity: 1,
  secondShadowBoundary: 0,
  secondShadowColor: [1, 1, 1, 1],
  EdgeHightRange: 0,
  EdgeHightBoundary: 0,
  EdgeHightColor: [1, 1, 1, 1],
  EdgeHightIntensity: 1,
  alphaTestValue: 0.5,
  renderMode: 0,
});
