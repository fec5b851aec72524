import { type Sprite3D, UnlitMaterial, Vector4 } from '../../../platform';
import { findAllMeshRenderers } from '../../../ui/helper/nodes';

/** The lights of the street at night: lamps, windows, stars. */
export class NightLights {
  private readonly materials: readonly UnlitMaterial[];
  private brightness = 0;

  constructor(private readonly nodes: readonly Sprite3D[]) {
    this.materials = nodes
      .flatMap((node) => findAllMeshRenderers(node, null, true))
      .flatMap(({ sharedMaterials }) => sharedMaterials)
      .filter((material) => material instanceof UnlitMaterial);
    this.light = 0;
  }

  /** 0 during the day, 1 at night. */
  get light() {
    return this.brightness;
  }
  set light(light: number) {
    this.brightness = light;
    for (const node of this.nodes) node.active = light > 0;
    for (const material of this.materials) material.albedoColor = new Vector4(1, 1, 1, light);
  }
}
