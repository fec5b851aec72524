import { Shader3D } from '../../platform';
import { PLAIN_VERTEX } from './glsl';
import { alpha, materialWith, number } from './properties';
import { applyMode, MODE_NAMES, MODES } from './renderModes';

const SHADER = 'LightMapMaterial';

const FRAGMENT = `
precision highp float;
uniform sampler2D u_AlbedoTexture;
uniform vec4 u_TilingOffset;
uniform float u_AlphaTestValue, u_AlbedoIntensity, u_alpha;
varying vec2 v_Texcoord;
// The light fades to violet: its blue goes last.
const vec3 DUSK = vec3(0.95, 1.05, 0.62);
void main() {
  vec4 color = texture2D(u_AlbedoTexture, tiled(v_Texcoord, u_TilingOffset));
  #ifdef ALPHATEST
    if (color.a <= u_AlphaTestValue) discard;
  #endif
  #ifdef WHOLE_ALPHA
    color.a *= u_alpha;
  #endif
  gl_FragColor = vec4(color.rgb * pow(vec3(u_AlbedoIntensity), DUSK), color.a);
}
`;

const Base = materialWith(SHADER, {
  /** The brightness: 1 in daylight, and less at night. */
  albedoIntensity: number('u_AlbedoIntensity', 1),
  alpha,
});

/** The material of rooms, whose light is part of their pictures. */
export class LightMapMaterial extends Object.assign(Base, MODE_NAMES) {
  static initShader() {
    Shader3D.add(SHADER, PLAIN_VERTEX, FRAGMENT);
  }

  /** Takes one of the `RENDERMODE_` constants of this class. */
  set renderMode(mode: number) {
    applyMode(this, MODES[mode], SHADER);
  }
}
