import type { Material, Texture, Vector4 } from '../../platform';
import { CartoonMaterial } from '../materials/CartoonMaterial';

interface Paint {
  paintLayer1Texture: Texture | null;
  paintLayer2Texture: Texture | null;
  cutTexture: Texture | null;
  paintLayer1TilingOffset: Vector4;
  paintLayer2TilingOffset: Vector4;
}

/** The materials of that name: the cloth, and the dark line round it, which must be cut and coloured with it. */
export const clothOf = (materials: readonly Material[], name: string) =>
  materials.filter((material) => material instanceof CartoonMaterial && material.name === name) as CartoonMaterial[];

/** Shows a painting on cloth. What is not named stays. */
export function showPaint(cloth: readonly CartoonMaterial[], paint: Partial<Paint>) {
  for (const material of cloth) Object.assign(material, paint);
}
