import type { Texture as ThreeTexture } from 'three';
import { RenderTexture } from '../../pictures/RenderTexture';
import { Texture } from '../../pictures/textures';
import { Program, type ShaderValue, type ValueOwner, type Variant } from './program';

/** What a material passes to its program: values, pictures and the set of defines. */
export class Shading implements ValueOwner {
  readonly #program: Program;
  readonly #values: Record<string, ShaderValue | undefined> = {};
  #pictures: readonly Texture[] = [];
  #borrowed: readonly Texture[] = [];
  readonly #defines = new Set<string>();
  /** The program with the current defines, for plain and for skinned meshes. */
  #plain: Variant | null = null;
  #skinned: Variant | null = null;
  #isReleased = false;

  constructor(shader: string) {
    const program = Program.get(shader);
    if (!program) throw new Error(`There is no shader "${shader}"`);
    this.#program = program;
  }

  get(name: string): ShaderValue | undefined {
    return this.#values[name];
  }
  /** Sets a value, and updates the reference counts of pictures. */
  set(name: string, value: ShaderValue | undefined): void {
    const before = this.#values[name];
    if (value === before || this.#isReleased) return;
    if (value instanceof Texture) value.addReference();
    if (before instanceof Texture) before.removeReference();
    this.#values[name] = value;
    if (!(value instanceof Texture || before instanceof Texture)) return;
    this.#pictures = Object.values(this.#values).filter((each) => each instanceof Texture);
    this.#borrowed = this.#pictures.filter((picture) => this.isBorrowed(picture));
  }

  has(define: string): boolean {
    return this.#defines.has(define);
  }
  define(name: string, on: boolean): void {
    if (on === this.#defines.has(name)) return;
    if (on) this.#defines.add(name);
    else this.#defines.delete(name);
    this.#plain = null;
    this.#skinned = null;
  }

  /** The program to draw with. */
  variant(isSkinned: boolean): Variant {
    if (isSkinned) {
      this.#skinned ??= this.#program.variant([...this.#defines, 'BONE'].sort());
      return this.#skinned;
    }
    this.#plain ??= this.#program.variant([...this.#defines].sort());
    return this.#plain;
  }
  /** A picture as the program reads it. */
  picture(texture: Texture): ThreeTexture | null {
    return texture.destroyed ? null : texture.bitmap.three;
  }
  /** Whether PixiJS keeps a picture on the GPU. */
  protected isBorrowed(texture: Texture): boolean {
    return texture.bitmap instanceof RenderTexture;
  }
  /** Prepares the pictures that PixiJS keeps, while PixiJS still owns the GL state. */
  prepare(): void {
    for (const picture of this.#borrowed) this.picture(picture);
  }

  release(): void {
    this.#isReleased = true;
    for (const picture of this.#pictures) picture.removeReference();
  }
}
