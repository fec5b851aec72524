/** Rooms bring their light in their pictures: their standard materials give way to some that can be dimmed. */
import { clearTween } from '../../core/motion/tween';
import { LitMaterial, type Material, type Scene3D, type Sprite3D } from '../../platform';
import { LightMapMaterial } from '../../render/materials/LightMapMaterial';
import { findAllMeshRenderers } from '../../ui/helper/nodes';

/** The materials of each scene that has been converted. */
const converted = new WeakMap<Scene3D, readonly Material[]>();

function lightMapOf(source: Material, cutout: string) {
  const { name, albedoTexture, tilingOffset } = source;
  const renderMode = name === cutout ? LightMapMaterial.RENDERMODE_CUTOUT : LightMapMaterial.RENDERMODE_OPAQUE;
  return Object.assign(new LightMapMaterial(), { name, albedoTexture, tilingOffset, renderMode });
}

/** Converts a scene's materials, once. `cutout` names the one with holes. Meshes with other kinds stay as they are. */
export function useLightMaps(scene: Scene3D, map: Sprite3D, cutout: string) {
  if (converted.has(scene)) return;
  const all: Material[] = [];
  for (const renderer of findAllMeshRenderers(map, null, true)) {
    const sources = renderer.sharedMaterials.filter((material) => material !== null);
    if (sources.every((source) => source instanceof LitMaterial)) {
      renderer.sharedMaterials = sources.map((source) => lightMapOf(source, cutout));
    }
    all.push(...renderer.sharedMaterials.filter((material) => material !== null));
  }
  converted.set(scene, all);
}

/** Makes the room as solid and as bright as by day, at once. */
export function resetLightMaps(scene: Scene3D) {
  for (const material of converted.get(scene) ?? []) {
    clearTween(material);
    if (!(material instanceof LightMapMaterial)) continue;
    material.alpha = null;
    material.albedoIntensity = 1;
  }
}
