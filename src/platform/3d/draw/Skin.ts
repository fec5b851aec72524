import { DataTexture, FloatType, RGBAFormat } from 'three';
import { Matrix4x4 } from '../../math';
import type { Transform } from '../Transform';

/** The bone matrices of a skinned mesh, as the GPU takes them. */
export class Skin {
  /** For each bone 16 numbers, column after column, that take a stored corner to its world position. */
  readonly matrices: Float32Array;
  readonly texture: DataTexture;
  /** The first of the matrices: it tells where the mesh is. */
  readonly first = new Matrix4x4();
  /** The latest change of a bone that the matrices know. */
  #version = 0;

  constructor(
    private readonly bones: readonly Transform[],
    private readonly bindPoses: Float32Array | undefined,
  ) {
    this.matrices = new Float32Array(bones.length * 16);
    this.texture = new DataTexture(this.matrices, 4, bones.length, RGBAFormat, FloatType);
  }

  /** Follows the bones that have moved. */
  refresh(): this {
    const { bones, bindPoses, matrices } = this;
    const known = this.#version;
    for (let index = 0; index < bones.length; index += 1) {
      const bone = bones[index]!;
      const { version } = bone;
      if (version <= known) continue;
      this.#version = Math.max(this.#version, version);
      if (bindPoses) pose(bone.currentWorld.elements, bindPoses, index * 16, matrices);
      else matrices.set(bone.currentWorld.elements, index * 16);
    }
    if (this.#version === known) return this;
    for (let index = 0; index < 16; index += 1) this.first.elements[index] = matrices[index]!;
    this.texture.needsUpdate = true;
    return this;
  }
}

/** A bone's matrix after its bind pose, which begins at `start` as the result does. The last rows are 0, 0, 0, 1. */
function pose(bone: Float32Array, poses: Float32Array, start: number, out: Float32Array) {
  for (let row = 0; row < 3; row += 1) {
    const a = bone[row]!;
    const b = bone[row + 4]!;
    const c = bone[row + 8]!;
    out[start + row] = a * poses[start]! + b * poses[start + 1]! + c * poses[start + 2]!;
    out[start + row + 4] = a * poses[start + 4]! + b * poses[start + 5]! + c * poses[start + 6]!;
    out[start + row + 8] = a * poses[start + 8]! + b * poses[start + 9]! + c * poses[start + 10]!;
    out[start + row + 12] = a * poses[start + 12]! + b * poses[start + 13]! + c * poses[start + 14]! + bone[row + 12]!;
  }
  out[start + 15] = 1;
}
