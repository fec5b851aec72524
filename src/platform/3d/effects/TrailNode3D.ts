import { BufferGeometry, InterleavedBuffer } from 'three';
import type { TrailData } from '../../files3d/format';
import { loop } from '../../loop';
import { type Vector3, Vector4 } from '../../math';
import { Drawn, type Surface } from '../draw/painter';
import { Sprite3D } from '../Sprite3D';
import { sample, tint } from './curves';
import type { EffectMaterial } from './EffectMaterial';
import { interleaved, sendStart } from './interleave';

/** The most points that a ribbon can have. */
const MOST_POINTS = 120;
/** A new point is added when the node has moved this far. */
const SHORTEST_WAY = 0.01;
/** What the shader reads for each vertex, and how many numbers that is. */
const COLUMNS = { a_Position: 3, a_Place: 4, a_Tint: 4, a_Way: 3 };
const NUMBERS = 14;
const running = new Set<Ribbon>();
/** For temporary use within one call. */
const paint = new Vector4();

/** A ribbon behind a moving node. */
export class TrailNode3D extends Sprite3D {
  readonly #ribbon = this.addComponent(Ribbon);

  /** Seconds that the ribbon lasts. Setting it to 0 for one frame clears the ribbon. */
  get time(): number {
    return this.#ribbon.time;
  }
  set time(seconds: number) {
    this.#ribbon.time = seconds;
  }
  /** The ribbon's points, the newest first. @internal */
  get points(): readonly Point[] {
    return this.#ribbon.points;
  }
  /** Adds the node's current position to the ribbon, as every frame does. @internal For tests. */
  follow(seconds: number): void {
    this.#ribbon.trace(seconds);
  }
  /** @internal */
  setUp(data: TrailData, material: EffectMaterial | null): void {
    this.#ribbon.setUp(data, material);
  }
  protected override createTwin(): Sprite3D {
    return new TrailNode3D();
  }
}

interface Point {
  readonly place: Vector3;
  age: number;
}

class Ribbon extends Drawn {
  time = 0;
  #data: TrailData = { time: 0, width: [0, 0], color: [0, 1, 1, 1, 1] };
  #material: EffectMaterial | null = null;
  /** The newest point comes first. It moves with the node. */
  points: Point[] = [];
  #strip: Strip | null = null;

  setUp(data: TrailData, material: EffectMaterial | null) {
    this.#data = data;
    this.#material = material;
    this.time = data.time;
  }
  protected override onEnable() {
    running.add(this);
  }
  protected override onDisable() {
    running.delete(this);
    this.points = [];
  }
  protected override onDestroy() {
    this.#strip?.geometry.dispose();
  }

  /** Extends the ribbon to the node's position in this frame. */
  trace(seconds: number) {
    for (const point of this.points) point.age += seconds;
    this.points = this.points.filter((point) => point.age < this.time).slice(0, MOST_POINTS - 1);
    const place = this.owner.transform.position;
    const [head, next] = this.points;
    if (head && next && next.place.distance(place) < SHORTEST_WAY) {
      head.place.set(place);
      head.age = 0;
    } else {
      this.points.unshift({ place, age: 0 });
    }
  }

  override surfaces(): readonly Surface[] {
    if (this.points.length < 2 || !this.#material || !this.time) return [];
    this.#strip ??= new Strip(this.#material);
    const { width, color } = this.#data;
    for (const [index, { place, age }] of this.points.entries()) {
      const part = age / this.time;
      const before = this.points[index - 1]?.place ?? place;
      const after = this.points[index + 1]?.place ?? place;
      tint(paint.setTo(1, 1, 1, 1), color, part);
      this.#strip.put(index, place, sample(width, part), paint, before.sub(after), part);
    }
    this.#strip.end(this.points.length);
    return this.#strip.surfaces;
  }

  override copyTo(twin: Sprite3D) {
    const copy = twin.getComponent(Ribbon)!;
    copy.setUp(this.#data, this.#material);
    copy.time = this.time;
  }
}

loop.on('later', () => {
  for (const ribbon of running) ribbon.trace(loop.delta / 1000);
});

/** The vertices of a ribbon as the GPU reads them, two per point. */
class Strip {
  readonly geometry = new BufferGeometry();
  readonly surfaces: readonly Surface[];
  private readonly numbers = new InterleavedBuffer(new Float32Array(MOST_POINTS * 2 * NUMBERS), NUMBERS);

  constructor(material: EffectMaterial) {
    const triangles = Array.from({ length: MOST_POINTS - 1 }, (_, piece) =>
      [0, 1, 2, 2, 1, 3].map((corner) => piece * 2 + corner),
    );
    this.geometry.setIndex(triangles.flat());
    this.surfaces = [interleaved(this.geometry, this.numbers, COLUMNS, material)];
  }

  put(index: number, place: Vector3, width: number, color: Vector4, way: Vector3, part: number) {
    const { array } = this.numbers;
    for (let side = 0; side < 2; side++) {
      const at = (index * 2 + side) * NUMBERS;
      array[at] = side - 0.5;
      array[at + 1] = part;
      array[at + 3] = place.x;
      array[at + 4] = place.y;
      array[at + 5] = place.z;
      array[at + 6] = width;
      array[at + 7] = color.x;
      array[at + 8] = color.y;
      array[at + 9] = color.z;
      array[at + 10] = color.w;
      array[at + 11] = way.x;
      array[at + 12] = way.y;
      array[at + 13] = way.z;
    }
  }
  end(points: number) {
    this.geometry.setDrawRange(0, (points - 1) * 6);
    sendStart(this.numbers, points * 2);
  }
}
