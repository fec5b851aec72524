import { BufferAttribute, BufferGeometry } from 'three';
import type { MeshData } from '../files3d/format';
import { Vector3 } from '../math';
import { Resource } from '../Resource';

const NONE = new Float32Array();

/**
 * Vertices and triangles, in parts with one material each. The returned lists may be kept, but not changed. Triangles
 * run counter-clockwise as seen from the front, so (b - a) x (c - a) points to the viewer.
 */
export class Mesh extends Resource {
  #geometries: readonly BufferGeometry[] | null = null;
  #middle: Vector3 | null = null;

  /** @internal */
  constructor(readonly data: MeshData) {
    super();
  }
  get subMeshCount(): number {
    return this.data.indices.length;
  }
  /** 3 numbers per vertex. */
  getPositions(): Float32Array {
    return this.data.positions;
  }
  /** 2 numbers per vertex; v = 0 is the top of the picture. */
  getUVs(): Float32Array {
    return this.data.uvs;
  }
  /** 4 numbers per vertex, indices in the bone list of the renderer; empty without a skeleton. */
  getBoneIndices(): Float32Array {
    return this.data.boneIndices ?? NONE;
  }
  getBoneWeights(): Float32Array {
    return this.data.boneWeights ?? NONE;
  }
  /** 3 vertices per triangle. */
  getIndices(subMesh: number): Uint32Array {
    return this.data.indices[subMesh] ?? new Uint32Array();
  }

  /** One geometry for each part of the mesh, all with the same vertices. @internal */
  get geometries(): readonly BufferGeometry[] {
    this.#geometries ??= this.#createGeometries();
    return this.#geometries;
  }
  #createGeometries(): BufferGeometry[] {
    const { positions, normals, uvs, colors, boneIndices, boneWeights, indices } = this.data;
    const lists = {
      a_Position: [positions, 3],
      a_Normal: [normals, 3],
      a_Texcoord0: [uvs, 2],
      a_Color: [colors, 4],
      layer_boneIndices: [boneIndices, 4],
      layer_boneWeights: [boneWeights, 4],
    } as const;
    const attributes = Object.entries(lists).flatMap(([name, [numbers, size]]) =>
      numbers?.length ? [{ name, attribute: new BufferAttribute(numbers, size) }] : [],
    );
    const whole = new BufferGeometry().setAttribute('position', new BufferAttribute(positions, 3));
    whole.computeBoundingSphere();
    return indices.map((list) => {
      const geometry = new BufferGeometry();
      for (const { name, attribute } of attributes) geometry.setAttribute(name, attribute);
      geometry.setIndex(new BufferAttribute(list, 1));
      geometry.boundingSphere = whole.boundingSphere;
      return geometry;
    });
  }

  /** The centre of the sphere around the mesh's vertices. @internal */
  get middle(): Vector3 {
    this.#middle ??= new Vector3().set(this.geometries[0]?.boundingSphere?.center ?? new Vector3());
    return this.#middle;
  }

  /** The mesh's copy on the GPU is freed with the last node that shows it; the next such node creates it again. */
  override removeReference(): void {
    super.removeReference();
    if (this._referenceCount === 0) this.#free();
  }
  #free() {
    for (const geometry of this.#geometries ?? []) geometry.dispose();
  }
  override destroy(): void {
    this.#free();
    super.destroy();
  }
}
