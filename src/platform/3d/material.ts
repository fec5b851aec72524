/** How 3D surfaces are drawn. Colours are used as stored, without any conversion. */
import { Vector4 } from '../math';
import type { Texture } from '../pictures/textures';
import { Resource } from '../Resource';
import { Program, type ShaderValue } from './draw/program';
import { Shading } from './draw/Shading';
import { LIT_FRAGMENT, LIT_VERTEX, UNLIT_FRAGMENT, UNLIT_VERTEX } from './draw/shaders';

export type { ShaderValue } from './draw/program';

export type BlendFactor = 'zero' | 'one' | 'sourceAlpha' | 'oneMinusSourceAlpha' | 'oneMinusDestinationAlpha';

/**
 * Shared by everything that shows it: a change is visible everywhere. Vectors are referenced, not copied: changing a
 * number in one takes effect at the next drawing. By default it is opaque and back sides are not drawn.
 */
export abstract class Material extends Resource {
  static readonly RENDERQUEUE_OPAQUE = 2000;
  static readonly RENDERQUEUE_ALPHATEST = 2450;
  static readonly RENDERQUEUE_TRANSPARENT = 3000;

  /** What it passes to its program. @internal */
  readonly shading: Shading;

  accessor name = '';
  /** Materials of a lower queue are drawn first. From RENDERQUEUE_TRANSPARENT on, farther surfaces come first. */
  accessor renderQueue: number = Material.RENDERQUEUE_OPAQUE;
  accessor cull: 'none' | 'front' | 'back' = 'back';
  accessor blend = false;
  accessor blendSrc: BlendFactor = 'one';
  accessor blendDst: BlendFactor = 'zero';
  accessor depthTest: 'off' | 'less' | 'lessOrEqual' = 'less';
  accessor depthWrite = true;

  /** `shader` is the name given to `Shader3D.add`. */
  constructor(shader: string) {
    super();
    this.shading = this.createShading(shader);
    this.shading.set('u_AlbedoColor', new Vector4(1, 1, 1, 1));
    this.shading.set('u_TilingOffset', new Vector4(1, 1, 0, 0));
    this.shading.set('u_AlphaTestValue', 0.5);
  }
  /** @internal */
  protected createShading(shader: string): Shading {
    return new Shading(shader);
  }

  get albedoTexture(): Texture | null {
    return (this.shading.get('u_AlbedoTexture') as Texture | undefined) ?? null;
  }
  set albedoTexture(texture: Texture | null) {
    this.shading.set('u_AlbedoTexture', texture ?? undefined);
    this.shading.define('ALBEDOTEXTURE', !!texture);
  }
  get albedoColor(): Vector4 {
    return this.shading.get('u_AlbedoColor') as Vector4;
  }
  set albedoColor(color: Vector4) {
    this.shading.set('u_AlbedoColor', color);
  }
  /** x and y repeat the picture, z and w move it: it is read at (u * x + z, (v - 1) * y - w + 1). */
  get tilingOffset(): Vector4 {
    return this.shading.get('u_TilingOffset') as Vector4;
  }
  set tilingOffset(tiling: Vector4) {
    this.shading.set('u_TilingOffset', tiling);
  }

  /** Does not draw points whose alpha is at or below `alphaTestValue`. */
  get alphaTest(): boolean {
    return this.shading.has('ALPHATEST');
  }
  set alphaTest(on: boolean) {
    this.shading.define('ALPHATEST', on);
  }
  get alphaTestValue(): number {
    return this.shading.get('u_AlphaTestValue') as number;
  }
  set alphaTestValue(value: number) {
    this.shading.set('u_AlphaTestValue', value);
  }

  /** Whether it would be completely invisible. Then it is not drawn. */
  get isClear(): boolean {
    return false;
  }

  override destroy(): void {
    if (this.destroyed) return;
    this.shading.release();
    super.destroy();
  }
}

Program.add('Lit', LIT_VERTEX, LIT_FRAGMENT);
Program.add('Unlit', UNLIT_VERTEX, UNLIT_FRAGMENT);

/** The standard material of loaded models, lit by the scene's light. */
export class LitMaterial extends Material {
  constructor() {
    super('Lit');
  }
}

/** Shows its picture as it is. */
export class UnlitMaterial extends Material {
  static readonly RENDERMODE_OPAQUE = 0;
  static readonly RENDERMODE_CUTOUT = 1;
  static readonly RENDERMODE_TRANSPARENT = 2;
  static readonly RENDERMODE_ADDTIVE = 3;

  constructor() {
    super('Unlit');
  }
  /** Sets the queue, the tests and the blending together. */
  set renderMode(mode: RenderMode) {
    setRenderMode(this, mode);
  }
}

const SOLID = {
  renderQueue: Material.RENDERQUEUE_OPAQUE,
  alphaTest: false,
  depthWrite: true,
  blend: false,
  blendSrc: 'one',
  blendDst: 'zero',
};
const TRANSPARENT = {
  renderQueue: Material.RENDERQUEUE_TRANSPARENT,
  alphaTest: false,
  depthWrite: false,
  blend: true,
  blendSrc: 'sourceAlpha',
  blendDst: 'oneMinusSourceAlpha',
};
const RENDER_MODES = {
  [UnlitMaterial.RENDERMODE_OPAQUE]: SOLID,
  [UnlitMaterial.RENDERMODE_CUTOUT]: { ...SOLID, renderQueue: Material.RENDERQUEUE_ALPHATEST, alphaTest: true },
  [UnlitMaterial.RENDERMODE_TRANSPARENT]: TRANSPARENT,
  [UnlitMaterial.RENDERMODE_ADDTIVE]: { ...TRANSPARENT, blendDst: 'one' },
};
type RenderMode = keyof typeof RENDER_MODES;

/** The modes of `UnlitMaterial` also work for the lit kind. @internal */
export function setRenderMode(material: Material, mode: RenderMode): void {
  Object.assign(material, RENDER_MODES[mode]);
}

/**
 * A material with its own program. `Uniforms` lists the program's own values with their types.
 *
 *     interface GlowValues { u_Strength: number; u_GlowColor: Vector4 }
 *     class GlowMaterial extends ShaderMaterial<GlowValues> {
 *       constructor() { super('Glow'); }
 *       set strength(value: number) { this.setValue('u_Strength', value); }
 *     }
 */
export abstract class ShaderMaterial<Uniforms extends { [Name in keyof Uniforms]: ShaderValue }> extends Material {
  getValue<Name extends keyof Uniforms>(name: Name): Uniforms[Name] | undefined {
    return this.shading.get(name as string) as Uniforms[Name] | undefined;
  }
  setValue<Name extends keyof Uniforms>(name: Name, value: Uniforms[Name] | undefined): void {
    this.shading.set(name as string, value);
  }
  /** Switches a part of the program on or off. Each set of defines in use is compiled once, at its first drawing. */
  setDefine(name: string, on: boolean): void {
    this.shading.define(name, on);
  }
  /** @public For effects that switch parts of a shader. */
  hasDefine(name: string): boolean {
    return this.shading.has(name);
  }
}

/**
 * Programs for `ShaderMaterial`, in GLSL ES 1.00 without a version line. The layer sets these names:
 *
 * - attributes `a_Position`, `a_Normal`, `a_Color`, `a_Texcoord0`, `a_Texcoord1`
 * - `u_MvpMatrix`, `u_WorldMat`, `u_CameraPos`, `u_SunLight` with `direction` and `color`, `u_Time` in seconds
 * - `u_AlbedoTexture`, `u_AlbedoColor`, `u_TilingOffset`, `u_AlphaTestValue` from the material
 * - the function `vec2 tiled(vec2 uv, vec4 tiling)`, for pictures with a tiling like `tilingOffset`
 * - define ALBEDOTEXTURE while it has a picture, ALPHATEST while it tests alpha
 * - define BONE on meshes with a skeleton. The vertex program can then call `mat4 skinMatrix()`, which converts
 *   `a_Position` to the world; `u_WorldMat` changes nothing there
 *
 * Values that nobody has set are 0, and pictures are transparent black.
 */
export const Shader3D = {
  /** Adds a program. Call it once for each name. */
  add(name: string, vertex: string, fragment: string): void {
    Program.add(name, vertex, fragment);
  },
};
