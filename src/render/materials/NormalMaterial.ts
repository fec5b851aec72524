/*
 * Copies a texture through a fragment program that writes colours multiplied by alpha. Setting
 * `albedoTexture` also decides, through the `PREMULTIPLIED` define, whether the program still has
 * to do that multiplication. `renderMode` looks its mode up in `CANVAS_MODES`.
 */
import { RenderTexture, Shader3D, type Texture } from '../../platform';
import { PLAIN_VERTEX } from './glsl';
import { alpha, materialWith } from './properties';
import { applyMode, CANVAS_MODES, MODE_NAMES } from './renderModes';

const SHADER = 'NormalMaterial';

/**
 * The alpha test comes first, so it sees the alpha of the picture and not the faded one. `u_alpha`
 * scales all four numbers because the colour already contains alpha: (1, 0.5, 0, 0.5) becomes
 * (0.5, 0.25, 0, 0.5), and at `u_alpha` 0.5 it ends as (0.25, 0.125, 0, 0.25).
 */
const FRAGMENT = `
precision highp float;
uniform sampler2D u_AlbedoTexture;
uniform float u_AlphaTestValue, u_alpha;
varying vec2 v_Texcoord;
void main() {
  vec4 color = texture2D(u_AlbedoTexture, v_Texcoord);
  #ifdef ALPHATEST
    if (color.a <= u_AlphaTestValue) discard;
  #endif
  #ifndef PREMULTIPLIED
    color.rgb *= color.a;
  #endif
  #ifdef WHOLE_ALPHA
    color *= u_alpha;
  #endif
  gl_FragColor = color;
}
`;

/**
 * Draws a picture or a canvas unchanged into another canvas. Its output colours are multiplied by alpha, as canvases
 * store them.
 */
export class NormalMaterial extends Object.assign(materialWith(SHADER, { alpha }), MODE_NAMES) {
  static initShader() {
    Shader3D.add(SHADER, PLAIN_VERTEX, FRAGMENT);
  }

  /**
   * The getter is needed beside the setter: a class that redefines only the setter hides the
   * inherited getter, and reading would give undefined.
   */
  override get albedoTexture(): Texture | null {
    return super.albedoTexture;
  }
  override set albedoTexture(texture: Texture | null) {
    super.albedoTexture = texture;
    // Multiplying a canvas a second time would darken it: half-transparent white, stored as 0.5,
    // would become 0.25. Null counts as a plain picture.
    this.setDefine('PREMULTIPLIED', texture instanceof RenderTexture);
  }

  set renderMode(mode: number) {
    applyMode(this, CANVAS_MODES[mode], SHADER);
  }
}
