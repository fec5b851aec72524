import { DataTexture, FloatType, RGBAFormat } from 'three';
import { Matrix4x4, multiply, type Vector3 } from '../math';
import type { Surface } from './draw/painter';
import { Renderer } from './Renderer';
import type { Sprite3D } from './Sprite3D';

/** Draws a mesh that bones move. */
export class SkinnedMeshRenderer extends Renderer {
  #bones: readonly Sprite3D[] = [];
  accessor rootBone: Sprite3D | null = null;
  #matrices: DataTexture | null = null;
  /** The first of the matrices: it tells where the mesh is. */
  readonly #firstBone = new Matrix4x4();
  /** The latest change of a bone that the matrices know. */
  #version = 0;

  /** The nodes that move the mesh; may be those of another model with the same skeleton. Counts when it is assigned. */
  get bones(): readonly Sprite3D[] {
    return this.#bones;
  }
  set bones(bones: readonly Sprite3D[]) {
    this.#bones = [...bones];
    this.forget();
  }
  protected override forget(): void {
    super.forget();
    this.#matrices?.dispose();
    this.#matrices = null;
  }

  /** For each bone 16 numbers, column after column, that take a stored corner to its world position of this moment. */
  getBoneMatrices(out: Float32Array = new Float32Array(this.#bones.length * 16)): Float32Array {
    const poses = this.mesh?.data.bindPoses;
    let start = 0;
    for (const { transform } of this.#bones) {
      const { elements } = transform.currentWorld;
      if (poses) multiply(elements, poses, start, out);
      else out.set(elements, start);
      start += 16;
    }
    return out;
  }

  /** @internal */
  override getCenter(out: Vector3): Vector3 {
    if (!this.#matrices || !this.mesh) return super.getCenter(out);
    return this.#firstBone.transformCoordinate(this.mesh.middle, out);
  }
  /** @internal */
  override surfaces(): readonly Surface[] {
    const surfaces = super.surfaces();
    const count = this.#bones.length;
    if (!surfaces.length || !count) return surfaces;
    if (!this.#matrices) {
      this.#matrices = new DataTexture(new Float32Array(count * 16), 4, count, RGBAFormat, FloatType);
      this.#version = 0;
      for (const surface of surfaces) {
        surface.bones = this.#matrices;
        // The bones may lead it far from its node.
        surface.three.frustumCulled = false;
      }
    }
    let latest = 0;
    for (const bone of this.#bones) latest = Math.max(latest, bone.transform.version);
    if (latest !== this.#version) {
      this.#version = latest;
      const matrices = this.getBoneMatrices(this.#matrices.image.data as Float32Array);
      for (let index = 0; index < 16; index += 1) this.#firstBone.elements[index] = matrices[index]!;
      this.#matrices.needsUpdate = true;
    }
    return surfaces;
  }

  /** @internal */
  override copyTo(twin: Sprite3D, twins: ReadonlyMap<Sprite3D, Sprite3D>): Renderer {
    const copy = super.copyTo(twin, twins) as SkinnedMeshRenderer;
    copy.bones = this.#bones.map((bone) => twins.get(bone) ?? bone);
    copy.rootBone = this.rootBone && (twins.get(this.rootBone) ?? this.rootBone);
    return copy;
  }
}
