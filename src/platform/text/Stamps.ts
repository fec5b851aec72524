import { Mesh, MeshGeometry, Texture } from '../pixi';

/**
 * Space is added for this many more rectangles at a time, because a new number of vertices makes PixiJS reorder its
 * whole picture.
 */
const STEP = 8;
const INDICES = [0, 1, 2, 0, 2, 3];

/** Many small rectangles of one picture, drawn together: the characters of a text. */
export class Stamps {
  private readonly geometry = new MeshGeometry({
    positions: new Float32Array(0),
    uvs: new Float32Array(0),
    indices: new Uint32Array(0),
  });
  readonly view = new Mesh({ geometry: this.geometry, texture: Texture.EMPTY });
  private positions = new Float32Array(0);
  private uvs = new Float32Array(0);
  private count = 0;

  constructor() {
    this.geometry.batchMode = 'batch';
  }

  /** Removes all rectangles; at most `count` new ones follow. */
  begin(texture: Texture, count: number): void {
    this.count = 0;
    this.view.texture = texture;
    if (count * 8 <= this.positions.length) return;
    const room = Math.ceil(count / STEP) * STEP;
    this.positions = new Float32Array(room * 8);
    this.uvs = new Float32Array(room * 8);
    this.geometry.positions = this.positions;
    this.geometry.uvs = this.uvs;
    this.geometry.indices = Uint32Array.from({ length: room * 6 }, (_, i) => Math.floor(i / 6) * 4 + INDICES[i % 6]!);
  }

  /** Adds a rectangle: where it is shown, and where it is in the picture, from 0 to 1. */
  add(x: number, y: number, width: number, height: number, u: number, v: number, uSize: number, vSize: number): void {
    const at = this.count * 8;
    corners(this.positions, at, x, y, width, height);
    corners(this.uvs, at, u, v, uSize, vSize);
    this.count += 1;
  }

  end(): void {
    this.positions.fill(0, this.count * 8);
    this.geometry.getBuffer('aPosition').update();
    this.geometry.getBuffer('aUV').update();
  }
}

function corners(out: Float32Array, at: number, x: number, y: number, width: number, height: number) {
  out[at] = out[at + 6] = x;
  out[at + 1] = out[at + 3] = y;
  out[at + 2] = out[at + 4] = x + width;
  out[at + 5] = out[at + 7] = y + height;
}
