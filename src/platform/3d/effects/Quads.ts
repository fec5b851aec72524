import { BufferAttribute, InstancedBufferGeometry, InstancedInterleavedBuffer } from 'three';
import type { Vector3, Vector4 } from '../../math';
import type { Surface } from '../draw/painter';
import type { Material } from '../material';
import { interleaved, sendStart } from './interleave';

/** What the shader reads for each quad, and how many numbers that is. */
const COLUMNS = { a_Place: 4, a_Tint: 4, a_Look: 4, a_Way: 3 };
const NUMBERS = 15;

/** Small pictures that face the camera, as the GPU reads them. */
export class Quads {
  readonly surfaces: readonly Surface[];
  private readonly geometry = new InstancedBufferGeometry();
  private readonly numbers: InstancedInterleavedBuffer;
  private count = 0;
  private columns = 1;
  private rows = 1;

  constructor(most: number, material: Material) {
    const corners = Float32Array.of(-0.5, 0.5, 0, -0.5, -0.5, 0, 0.5, 0.5, 0, 0.5, -0.5, 0);
    this.geometry.setAttribute('a_Position', new BufferAttribute(corners, 3));
    this.geometry.setIndex([0, 1, 2, 2, 1, 3]);
    this.numbers = new InstancedInterleavedBuffer(new Float32Array(most * NUMBERS), NUMBERS);
    this.surfaces = [interleaved(this.geometry, this.numbers, COLUMNS, material)];
  }

  /**
   * Starts a new set of quads, whose picture is cut into this many tiles. Negative counts tell the shader to mirror.
   */
  begin(columns: number, rows: number, mirror: Vector3) {
    this.columns = columns * mirror.x;
    this.rows = rows * mirror.y;
    this.count = 0;
  }
  add(place: Vector3, size: number, color: Vector4, rotation: number, tile: number, stretch: Vector3) {
    const { array } = this.numbers;
    const at = this.count * NUMBERS;
    array[at] = place.x;
    array[at + 1] = place.y;
    array[at + 2] = place.z;
    array[at + 3] = size;
    array[at + 4] = color.x;
    array[at + 5] = color.y;
    array[at + 6] = color.z;
    array[at + 7] = color.w;
    array[at + 8] = rotation;
    array[at + 9] = tile;
    array[at + 10] = this.columns;
    array[at + 11] = this.rows;
    array[at + 12] = stretch.x;
    array[at + 13] = stretch.y;
    array[at + 14] = stretch.z;
    this.count += 1;
  }
  end() {
    this.geometry.instanceCount = this.count;
    if (this.count > 0) sendStart(this.numbers, this.count);
  }
  dispose() {
    this.geometry.dispose();
  }
}
