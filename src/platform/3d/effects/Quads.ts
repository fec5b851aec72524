import { BufferAttribute, DynamicDrawUsage, InstancedBufferAttribute, InstancedBufferGeometry } from 'three';
import type { Vector3, Vector4 } from '../../math';
import { Surface } from '../draw/painter';
import type { Material } from '../material';

/** Small pictures that face the camera, as the GPU takes them. */
export class Quads {
  readonly surfaces: readonly Surface[];
  private readonly geometry = new InstancedBufferGeometry();
  private readonly places: InstancedBufferAttribute;
  private readonly colors: InstancedBufferAttribute;
  private readonly looks: InstancedBufferAttribute;
  private readonly ways: InstancedBufferAttribute;
  private count = 0;
  private columns = 1;
  private rows = 1;

  constructor(most: number, material: Material) {
    const corners = Float32Array.of(-0.5, 0.5, 0, -0.5, -0.5, 0, 0.5, 0.5, 0, 0.5, -0.5, 0);
    this.geometry.setAttribute('a_Position', new BufferAttribute(corners, 3));
    this.geometry.setIndex([0, 1, 2, 2, 1, 3]);
    const list = (name: string, size: number) => {
      const attribute = new InstancedBufferAttribute(new Float32Array(most * size), size).setUsage(DynamicDrawUsage);
      this.geometry.setAttribute(name, attribute);
      return attribute;
    };
    this.places = list('a_Place', 4);
    this.colors = list('a_Tint', 4);
    this.looks = list('a_Look', 4);
    this.ways = list('a_Way', 3);
    const surface = new Surface(this.geometry);
    surface.three.frustumCulled = false;
    surface.material = material;
    this.surfaces = [surface];
  }

  /** Begins a new set of quads, whose picture is cut into this many tiles. The shader mirrors by the counts' signs. */
  begin(columns: number, rows: number, mirror: Vector3) {
    this.columns = columns * mirror.x;
    this.rows = rows * mirror.y;
    this.count = 0;
  }
  add(place: Vector3, size: number, color: Vector4, rotation: number, tile: number, stretch: Vector3) {
    this.places.setXYZW(this.count, place.x, place.y, place.z, size);
    this.colors.setXYZW(this.count, color.x, color.y, color.z, color.w);
    this.looks.setXYZW(this.count, rotation, tile, this.columns, this.rows);
    this.ways.setXYZ(this.count, stretch.x, stretch.y, stretch.z);
    this.count += 1;
  }
  end() {
    this.geometry.instanceCount = this.count;
    for (const attribute of [this.places, this.colors, this.looks, this.ways]) {
      attribute.clearUpdateRanges();
      attribute.addUpdateRange(0, this.count * attribute.itemSize);
      attribute.needsUpdate = true;
    }
  }
  dispose() {
    this.geometry.dispose();
  }
}
