import type { Vector3 } from '../math';
import { Drawn, Surface } from './draw/painter';
import type { Mesh } from './Mesh';
import type { Material } from './material';
import type { Sprite3D } from './Sprite3D';

/** Draws the mesh of its node while it is enabled. */
export abstract class Renderer extends Drawn {
  #mesh: Mesh | null = null;
  #materials: readonly (Material | null)[] = [];
  #parts: Surface[] = [];

  get mesh(): Mesh | null {
    return this.#mesh;
  }
  set mesh(mesh: Mesh | null) {
    if (mesh === this.#mesh || this.destroyed) return;
    mesh?.addReference();
    this.#mesh?.removeReference();
    this.#mesh = mesh;
    this.forget();
  }
  protected override onDestroy(): void {
    this.#mesh?.removeReference();
    for (const material of this.#materials) material?.removeReference();
    this.forget();
  }
  /** Drops what was created for drawing, because it no longer fits. @internal */
  protected forget(): void {
    this.#parts = [];
  }
  /**
   * One material for each part of the mesh; null leaves a part out. Changes to the list take effect when it is
   * assigned.
   */
  get sharedMaterials(): readonly (Material | null)[] {
    return this.#materials;
  }
  set sharedMaterials(materials: readonly (Material | null)[]) {
    if (!this.destroyed) {
      for (const material of materials) material?.addReference();
      for (const material of this.#materials) material?.removeReference();
    }
    this.#materials = [...materials];
    this.#dressParts();
  }
  /** The first of `sharedMaterials`. */
  get sharedMaterial(): Material | null {
    return this.#materials[0] ?? null;
  }
  set sharedMaterial(material: Material | null) {
    this.sharedMaterials = [material, ...this.#materials.slice(1)];
  }

  /** @internal */
  override getCenter(out: Vector3): Vector3 {
    return this.#mesh ? this.owner.transform.toWorld(this.#mesh.middle, out) : super.getCenter(out);
  }
  /** @internal */
  override surfaces(): readonly Surface[] {
    if (!this.#mesh) return [];
    // The surfaces keep this same matrix object; reading it updates it.
    const world = this.owner.transform.currentWorld;
    if (!this.#parts.length) {
      this.#parts = this.#mesh.geometries.map((geometry) => new Surface(geometry, world));
      this.#dressParts();
    }
    return this.#parts;
  }
  #dressParts() {
    for (const [index, surface] of this.#parts.entries()) surface.material = this.#materials[index] ?? null;
  }
  /** @internal */
  override copyTo(twin: Sprite3D, _twins: ReadonlyMap<Sprite3D, Sprite3D>): this {
    const type = this.constructor as new () => this;
    const copy = twin.getOrAddComponent(type);
    copy.mesh = this.#mesh;
    copy.sharedMaterials = this.#materials;
    copy.enabled = this.enabled;
    return copy;
  }
}

export class MeshRenderer extends Renderer {}
