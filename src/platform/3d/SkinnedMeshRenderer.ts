import type { Vector3 } from '../math';
import type { Surface } from './draw/painter';
import { Skin } from './draw/Skin';
import { Renderer } from './Renderer';
import type { Sprite3D } from './Sprite3D';

/** Draws a mesh that bones move. */
export class SkinnedMeshRenderer extends Renderer {
  #bones: readonly Sprite3D[] = [];
  #skin: Skin | null = null;

  /**
   * The nodes that move the mesh; they may belong to another model with the same skeleton. Changes take effect when it
   * is assigned.
   */
  get bones(): readonly Sprite3D[] {
    return this.#bones;
  }
  set bones(bones: readonly Sprite3D[]) {
    this.#bones = [...bones];
    this.forget();
  }
  protected override forget(): void {
    super.forget();
    this.#skin?.dispose();
    this.#skin = null;
  }
  get #currentSkin(): Skin {
    this.#skin ??= new Skin(
      this.#bones.map((bone) => bone.transform),
      this.mesh?.data.bindPoses,
    );
    return this.#skin.refresh();
  }

  /** 16 numbers for each bone, column by column, that convert a stored vertex to its current world position. */
  getBoneMatrices(): Float32Array {
    return this.#currentSkin.matrices;
  }

  /** @internal */
  override getCenter(out: Vector3): Vector3 {
    const { mesh } = this;
    return mesh && this.#bones.length ? this.#skin!.first.transformCoordinate(mesh.middle, out) : super.getCenter(out);
  }
  /** @internal */
  override surfaces(): readonly Surface[] {
    const surfaces = super.surfaces();
    if (!surfaces.length || !this.#bones.length) return surfaces;
    const { place } = this.#currentSkin;
    if (surfaces[0]!.bones) return surfaces;
    for (const surface of surfaces) {
      surface.bones = place;
      // The bones may move the mesh far from its node, so it is never culled.
      surface.three.frustumCulled = false;
    }
    return surfaces;
  }

  /** @internal */
  override copyTo(twin: Sprite3D, twins: ReadonlyMap<Sprite3D, Sprite3D>): this {
    const copy = super.copyTo(twin, twins);
    copy.bones = this.#bones.map((bone) => twins.get(bone) ?? bone);
    return copy;
  }
}
