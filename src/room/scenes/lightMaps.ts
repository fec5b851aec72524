/**
 * Rooms have their light in their pictures. So their standard materials are replaced by materials that can be dimmed.
 */
import { clearTween, tween } from '../../core/motion/tween';
import { LitMaterial, type Material, type Scene3D, type Sprite3D } from '../../platform';
import { LightMapMaterial } from '../../render/materials/LightMapMaterial';
import { findAllMeshRenderers } from '../../ui/helper/nodes';

/** The new materials of each scene that has been converted. */
const converted = new WeakMap<Scene3D, readonly LightMapMaterial[]>();

function lightMapOf(source: Material, cutout: string, scene: Scene3D) {
  const { name, albedoTexture, tilingOffset } = source;
  const renderMode = name === cutout ? LightMapMaterial.RENDERMODE_CUTOUT : LightMapMaterial.RENDERMODE_OPAQUE;
  const material = Object.assign(new LightMapMaterial(), { name, albedoTexture, tilingOffset, renderMode });
  scene.resources.push(material);
  return material;
}

/**
 * Converts a scene's materials, once. `cutout` names the one with holes. Meshes that also have other kinds of materials
 * stay as they are; with `eachAlone` only those other materials stay.
 */
export function useLightMaps(scene: Scene3D, map: Sprite3D, cutout: string, eachAlone = false) {
  if (converted.has(scene)) return;
  const all: LightMapMaterial[] = [];
  for (const renderer of findAllMeshRenderers(map, null, true)) {
    const sources = renderer.sharedMaterials.filter((material) => material !== null);
    if (eachAlone || sources.every((source) => source instanceof LitMaterial)) {
      renderer.sharedMaterials = sources.map((source) =>
        source instanceof LitMaterial ? lightMapOf(source, cutout, scene) : source,
      );
    }
    all.push(...renderer.sharedMaterials.filter((material) => material instanceof LightMapMaterial));
  }
  converted.set(scene, all);
}

/** Fades a scene's light; 1 is daylight. */
export function dimLightMaps(scene: Scene3D, light: number, seconds: number) {
  for (const material of converted.get(scene) ?? []) {
    tween(material, true).to(seconds, { albedoIntensity: light }).start();
  }
}

/** Makes the room solid and as bright as in daylight, at once. */
export function resetLightMaps(scene: Scene3D) {
  for (const material of converted.get(scene) ?? []) {
    clearTween(material);
    material.alpha = null;
    material.albedoIntensity = 1;
  }
}
