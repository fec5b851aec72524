/** Lines in the 3D world, for developers' tools. */
import { BufferAttribute, BufferGeometry } from 'three';
import { UnlitMaterial } from '../material';
import type { Vector4, XYZ } from '../math';
import { Sprite3D } from '../node3d';
import { Drawn, Surface } from './painter';

const MOST_LINES = 65536;

/** Lines one pixel wide, up to 65,536 of them. */
export class LineSprite3D extends Sprite3D {
  readonly #lines = this.addComponent(Lines);

  addLine(from: XYZ, to: XYZ, color: Vector4): void {
    this.#lines.add(from, to, color);
  }
  clear(): void {
    this.#lines.clear();
  }
  protected override createTwin(): Sprite3D {
    return new LineSprite3D();
  }
}

class Lines extends Drawn {
  private places: number[] = [];
  private colors: number[] = [];
  private geometry: BufferGeometry | null = null;
  private surface: Surface | null = null;

  add(from: XYZ, to: XYZ, { x, y, z, w }: Vector4) {
    if (this.places.length >= MOST_LINES * 6) return;
    this.places.push(from.x, from.y, from.z, to.x, to.y, to.z);
    this.colors.push(x, y, z, w, x, y, z, w);
    this.forget();
  }
  clear() {
    this.places = [];
    this.colors = [];
    this.forget();
  }
  private forget() {
    this.geometry?.dispose();
    this.geometry = null;
  }
  protected override onDestroy() {
    this.forget();
  }

  override surfaces(): readonly Surface[] {
    if (!this.places.length) return [];
    const world = this.owner.transform.currentWorld;
    if (!this.geometry || !this.surface) {
      const places = new BufferAttribute(Float32Array.from(this.places), 3);
      this.geometry = new BufferGeometry()
        .setAttribute('a_Position', places)
        // three.js counts the corners by this name.
        .setAttribute('position', places)
        .setAttribute('a_Color', new BufferAttribute(Float32Array.from(this.colors), 4));
      this.surface = new Surface(this.geometry, world, true);
      this.surface.material = new UnlitMaterial();
    }
    return [this.surface];
  }
  override copyTo(twin: Sprite3D) {
    const copy = twin.getComponent(Lines);
    copy?.places.push(...this.places);
    copy?.colors.push(...this.colors);
  }
}
