import { Matrix4x4 } from '../../math';
import type { Transform } from '../Transform';
import { type BonePlace, boneSheet } from './boneSheet';

/** The bone matrices of a skinned mesh, as the GPU reads them. */
export class Skin {
  readonly place: BonePlace;
  /** The first of the matrices: it tells where the mesh is. */
  readonly first = new Matrix4x4();
  /** The latest change of a bone that is included in the matrices. */
  #version = 0;

  constructor(
    private readonly bones: readonly Transform[],
    private readonly bindPoses: Float32Array | undefined,
  ) {
    this.place = boneSheet.take(bones.length);
  }

  /** 16 numbers for each bone, column by column, that convert a stored vertex to its world position. */
  get matrices(): Float32Array {
    const { first, count } = this.place;
    return boneSheet.matrices.slice(first * 16, (first + count) * 16);
  }

  /** Updates the matrices of the bones that have moved. */
  refresh(): this {
    const { bones, bindPoses } = this;
    const { matrices, texture } = boneSheet;
    const start = this.place.first * 16;
    const known = this.#version;
    for (let index = 0; index < bones.length; index++) {
      const bone = bones[index]!;
      const { version } = bone;
      if (version <= known) continue;
      this.#version = Math.max(this.#version, version);
      const at = start + index * 16;
      if (bindPoses) pose(bone.currentWorld.elements, bindPoses, index * 16, matrices, at);
      else matrices.set(bone.currentWorld.elements, at);
    }
    if (this.#version === known) return this;
    for (let index = 0; index < 16; index++) this.first.elements[index] = matrices[start + index]!;
    texture.needsUpdate = true;
    return this;
  }
  dispose() {
    boneSheet.free(this.place);
  }
}

/**
 * Multiplies a bone's matrix with its bind pose. `start` and `at` are the offsets of the pose and of the result. The
 * last rows are 0, 0, 0, 1.
 */
function pose(bone: Float32Array, poses: Float32Array, start: number, out: Float32Array, at: number) {
  for (let row = 0; row < 3; row++) {
    const a = bone[row]!;
    const b = bone[row + 4]!;
    const c = bone[row + 8]!;
    out[at + row] = a * poses[start]! + b * poses[start + 1]! + c * poses[start + 2]!;
    out[at + row + 4] = a * poses[start + 4]! + b * poses[start + 5]! + c * poses[start + 6]!;
    out[at + row + 8] = a * poses[start + 8]! + b * poses[start + 9]! + c * poses[start + 10]!;
    out[at + row + 12] = a * poses[start + 12]! + b * poses[start + 13]! + c * poses[start + 14]! + bone[row + 12]!;
  }
  out[at + 15] = 1;
}
