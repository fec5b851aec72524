import { BufferAttribute, BufferGeometry } from 'three';
import { Drawn, Surface } from '../3d/draw/painter';
import { UnlitMaterial } from '../3d/material';
import { Sprite3D } from '../3d/Sprite3D';
import type { Matrix4x4, Vector4, XYZ } from '../math';

const MOST_LINES = 65536;

/** Lines one pixel wide, up to 65,536 of them. */
export class LineSprite3D extends Sprite3D {
  readonly #lines = this.addComponent(Lines);

  addLine(from: XYZ, to: XYZ, color: Vector4): void {
    this.#lines.add(from, to, color);
  }
  protected override createTwin(): Sprite3D {
    return new LineSprite3D();
  }
}

class Lines extends Drawn {
  #places: number[] = [];
  #colors: number[] = [];
  #surface: Surface | null = null;

  add(from: XYZ, to: XYZ, { x, y, z, w }: Vector4) {
    if (this.#places.length >= MOST_LINES * 6) return;
    this.#places.push(from.x, from.y, from.z, to.x, to.y, to.z);
    this.#colors.push(x, y, z, w, x, y, z, w);
    this.#forget();
  }
  #forget() {
    this.#surface?.three.geometry.dispose();
    this.#surface = null;
  }
  protected override onDestroy() {
    this.#forget();
  }

  override surfaces(): readonly Surface[] {
    if (!this.#places.length) return [];
    // The surface keeps this same matrix object; reading it updates it.
    const world = this.owner.transform.currentWorld;
    this.#surface ??= this.#createSurface(world);
    return [this.#surface];
  }
  #createSurface(world: Matrix4x4): Surface {
    const places = new BufferAttribute(Float32Array.from(this.#places), 3);
    const geometry = new BufferGeometry()
      .setAttribute('a_Position', places)
      // three.js uses this name to count the vertices.
      .setAttribute('position', places)
      .setAttribute('a_Color', new BufferAttribute(Float32Array.from(this.#colors), 4));
    const surface = new Surface(geometry, world, true);
    surface.material = new UnlitMaterial();
    return surface;
  }
  override copyTo(twin: Sprite3D) {
    const copy = twin.getComponent(Lines)!;
    copy.#places = [...this.#places];
    copy.#colors = [...this.#colors];
  }
}
