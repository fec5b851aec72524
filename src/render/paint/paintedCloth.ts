import type { Material, Texture, Vector4 } from '../../platform';
import { CartoonMaterial } from '../materials/CartoonMaterial';

interface Paint {
  paintLayer1Texture: Texture | null;
  paintLayer2Texture: Texture | null;
  cutTexture: Texture | null;
  paintLayer1TilingOffset: Vector4;
  paintLayer2TilingOffset: Vector4;
}

/**
 * The materials with that name: the cloth, and the dark line around it, which must be cut and coloured together with
 * it.
 */
export const clothOf = (materials: readonly Material[], name: string) =>
  materials.filter((material) => material instanceof CartoonMaterial).filter((material) => material.name === name);

/** The materials that carry a garment's paint: those with the same name as the first one. */
export const mainClothOf = (materials: readonly Material[]) => clothOf(materials, materials[0]?.name ?? '');

/** Shows a painting on cloth. Properties that are not given do not change. */
export function showPaint(cloth: readonly CartoonMaterial[], paint: Partial<Paint>) {
  for (const material of cloth) Object.assign(material, paint);
}
