import { Shader3D, Vector4 } from '../../platform';
import { PLAIN_VERTEX } from './glsl';
import { alpha, materialWith, picture, vector } from './properties';
import { applyMode, MODE_NAMES, MODES } from './renderModes';

const SHADER = 'PaintMaterial';

const FRAGMENT = `
precision highp float;
uniform sampler2D u_PageBase, u_PaintTexture, u_PaintMask;
uniform vec4 u_PaintTilingOffset;
uniform vec4 u_Channels;
uniform float u_alpha;
varying vec2 v_Texcoord;
void main() {
  vec4 color = vec4(0.0);
  #if defined(PAGE_BASE) && defined(PAINT_TEXTURE) && defined(PAINT_MASK)
    vec4 paint = texture2D(u_PaintTexture, tiled(v_Texcoord, u_PaintTilingOffset));
    paint.rgb *= paint.a;
    color = mix(texture2D(u_PageBase, v_Texcoord), paint, texture2D(u_PaintMask, v_Texcoord).a * u_Channels);
  #endif
  #ifdef ALPHATEST
    if (color.a <= 0.1) discard;
  #endif
  #ifdef WHOLE_ALPHA
    color.a *= u_alpha;
  #endif
  gl_FragColor = color;
}
`;

const Base = materialWith(SHADER, {
  pageBase: picture('u_PageBase', 'PAGE_BASE'),
  paintTexture: picture('u_PaintTexture', 'PAINT_TEXTURE'),
  paintMask: picture('u_PaintMask', 'PAINT_MASK'),
  paintTilingOffset: vector('u_PaintTilingOffset', 1, 1, 0, 0),
  alpha,
});

/**
 * Lays a paint over a base, as strongly as the mask's alpha says, in the chosen channels. Shows nothing unless all
 * three pictures are set. Until it gets a render mode it replaces what it covers, including alpha.
 */
export class PaintMaterial extends Object.assign(Base, MODE_NAMES) {
  static initShader() {
    Shader3D.add(SHADER, PLAIN_VERTEX, FRAGMENT);
  }

  /** Contains 1 for each channel that gets the paint. */
  private readonly channels = new Vector4();

  constructor() {
    super();
    this.alpha = 1;
    this.setValue('u_Channels', this.channels);
  }

  get bBlendR(): boolean {
    return this.channels.x === 1;
  }
  set bBlendR(on: boolean) {
    this.channels.x = Number(on);
  }
  get bBlendG(): boolean {
    return this.channels.y === 1;
  }
  set bBlendG(on: boolean) {
    this.channels.y = Number(on);
  }
  get bBlendB(): boolean {
    return this.channels.z === 1;
  }
  set bBlendB(on: boolean) {
    this.channels.z = Number(on);
  }
  get bBlendA(): boolean {
    return this.channels.w === 1;
  }
  set bBlendA(on: boolean) {
    this.channels.w = Number(on);
  }

  set renderMode(mode: number) {
    applyMode(this, MODES[mode], SHADER);
  }
}
