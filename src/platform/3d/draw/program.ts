/** Shader programs for 3D surfaces, and the values that the layer sets for all of them. */
import { GLSL3, type IUniform, RawShaderMaterial, type Texture as ThreeTexture } from 'three';
import { Matrix4x4, Vector2, Vector3, Vector4 } from '../../math';
import { Texture } from '../../pictures/textures';
import { MATRICES_IN_ROW, TEXELS_IN_MATRIX } from './boneSheet';

export type ShaderValue = number | Vector2 | Vector3 | Vector4 | Matrix4x4 | Texture;

/** Values of the object, the camera and the scene that are being drawn. The drawing code writes them. */
export const drawing = {
  u_MvpMatrix: { value: new Matrix4x4() },
  u_WorldMat: { value: new Matrix4x4() },
  u_CameraPos: { value: new Vector3() },
  u_SunLight: { value: { direction: new Vector3(), color: new Vector3() } },
  u_Time: { value: 0 },
  /** The camera's own axes. */
  layer_right: { value: new Vector3() },
  layer_up: { value: new Vector3() },
  /** -1 flips the picture, for targets whose top row comes first. */
  layer_flip: { value: 1 },
  /** The matrices of all bones, and the index of the first one that moves the object. */
  layer_bones: { value: null as ThreeTexture | null },
  layer_firstBone: { value: 0 },
};

/** Finds the point of a tiled picture. Tiling and offset count from its top left corner. */
const TILED = `
highp vec2 tiled(highp vec2 uv, highp vec4 tiling) {
  return vec2(uv.x * tiling.x + tiling.z, (uv.y - 1.0) * tiling.y - tiling.w + 1.0);
}
`;
/** Lets programs in GLSL ES 1.00 run together with the layer's additions in 3.00. */
const VERTEX_START = `
#define attribute in
#define varying out
#define texture2D texture
${TILED}
uniform float layer_flip;
#ifdef BONE
in vec4 layer_boneIndices;
in vec4 layer_boneWeights;
uniform highp sampler2D layer_bones;
uniform int layer_firstBone;
mat4 layer_bone(float place) {
  int bone = layer_firstBone + int(place);
  int left = bone % ${MATRICES_IN_ROW} * ${TEXELS_IN_MATRIX};
  int row = bone / ${MATRICES_IN_ROW};
  return mat4(
    texelFetch(layer_bones, ivec2(left, row), 0), texelFetch(layer_bones, ivec2(left + 1, row), 0),
    texelFetch(layer_bones, ivec2(left + 2, row), 0), texelFetch(layer_bones, ivec2(left + 3, row), 0));
}
// Few corners hang on four bones, and without a graphics card each bone takes time.
mat4 skinMatrix() {
  mat4 skin = layer_bone(layer_boneIndices.x) * layer_boneWeights.x;
  if (layer_boneWeights.y > 0.0) skin += layer_bone(layer_boneIndices.y) * layer_boneWeights.y;
  if (layer_boneWeights.z > 0.0) skin += layer_bone(layer_boneIndices.z) * layer_boneWeights.z;
  if (layer_boneWeights.w > 0.0) skin += layer_bone(layer_boneIndices.w) * layer_boneWeights.w;
  return skin;
}
#endif
#define main layer_main
`;
const VERTEX_END = `
#undef main
void main() {
  layer_main();
  gl_Position.y *= layer_flip;
}
`;
const FRAGMENT_START = `
#define varying in
#define texture2D texture
#define gl_FragColor layer_color
layout(location = 0) out highp vec4 layer_color;
${TILED}
`;

/** The values of uniforms that nobody has set. Pictures are transparent black. */
const UNSET: Readonly<Record<string, unknown>> = {
  float: 0,
  int: 0,
  bool: 0,
  vec2: new Vector2(),
  vec3: new Vector3(),
  vec4: new Vector4(),
  mat4: new Matrix4x4(),
  sampler2D: null,
};

/** The names and types of the uniforms that a source declares. */
function uniformsOf(source: string): [name: string, type: string][] {
  const declarations = source.matchAll(/\buniform\s+(?:(?:lowp|mediump|highp)\s+)?(\w+)\s+([^;]+);/g);
  return [...declarations].flatMap(([, type = '', names = '']) =>
    names.split(',').map((name): [string, string] => [name.trim(), type]),
  );
}

/** Something that has values for a program: a material. */
export interface ValueOwner {
  get(name: string): ShaderValue | undefined;
  /** A picture as the program reads it; null for none. */
  picture(texture: Texture): ThreeTexture | null;
}

/** A program with one set of defines. All materials that need exactly that set use it in turn. */
export class Variant {
  readonly three: RawShaderMaterial;
  /** The material whose values are used for the current drawing. */
  owner: ValueOwner | null = null;

  constructor(
    readonly program: Program,
    readonly defines: readonly string[],
  ) {
    const uniforms: Record<string, IUniform> = { ...drawing };
    for (const [name, type] of program.uniforms) if (type in UNSET) uniforms[name] ??= this.uniform(name, UNSET[type]);
    this.three = new RawShaderMaterial({
      name: program.name,
      glslVersion: GLSL3,
      vertexShader: program.vertex,
      fragmentShader: program.fragment,
      defines: Object.fromEntries(defines.map((name) => [name, 1])),
      uniforms,
      // three.js keeps the order of transparent objects.
      transparent: true,
      forceSinglePass: true,
    });
    Object.assign(this.three.defaultAttributeValues, { a_Color: [1, 1, 1, 1] });
  }

  private uniform(name: string, unset: unknown): IUniform {
    const read = () => {
      const value = this.owner?.get(name);
      if (value instanceof Texture) return this.owner?.picture(value);
      return value ?? unset;
    };
    return {
      get value() {
        return read();
      },
    };
  }
}

/** One program by its name, in GLSL ES 1.00. */
export class Program {
  private static readonly all: Record<string, Program> = {};
  /** Runs when a program is needed for the first time. */
  static onCompile: (() => void) | null = null;
  /** For developers' tools: runs for everything that is drawn. */
  static onDraw: ((variant: Variant) => void) | null = null;

  static add(name: string, vertex: string, fragment: string): void {
    Program.all[name] = new Program(name, vertex, fragment);
  }
  static get(name: string): Program | null {
    return Program.all[name] ?? null;
  }

  readonly vertex: string;
  readonly fragment: string;
  readonly uniforms: readonly [name: string, type: string][];
  private readonly variants: Record<string, Variant> = {};

  private constructor(
    readonly name: string,
    vertex: string,
    fragment: string,
  ) {
    this.vertex = VERTEX_START + vertex + VERTEX_END;
    this.fragment = FRAGMENT_START + fragment;
    this.uniforms = [...uniformsOf(vertex), ...uniformsOf(fragment)];
  }

  /** The program with a set of defines, which must be in alphabetical order. */
  variant(defines: readonly string[]): Variant {
    const key = defines.join();
    const known = this.variants[key];
    if (known) return known;
    const variant = new Variant(this, defines);
    this.variants[key] = variant;
    Program.onCompile?.();
    return variant;
  }
}
