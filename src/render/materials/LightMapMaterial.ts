import type { LightMapMaterial as Face } from '../../contracts/faces/render';
import { registry } from '../../core/registry';
import { Shader3D } from '../../platform';
import { PLAIN_VERTEX, TILED } from './glsl';
import { materialWith, number } from './properties';
import { applyMode, MODES } from './renderModes';

const SHADER = 'LightMapMaterial';

const FRAGMENT = `
precision highp float;
uniform sampler2D u_AlbedoTexture;
uniform vec4 u_TilingOffset;
uniform float u_AlphaTestValue, u_AlbedoIntensity;
varying vec2 v_Texcoord;
${TILED}
void main() {
  vec4 color = texture2D(u_AlbedoTexture, tiled(v_Texcoord, u_TilingOffset));
  #ifdef ALPHATEST
    if (color.a <= u_AlphaTestValue) discard;
  #endif
  gl_FragColor = vec4(color.rgb * u_AlbedoIntensity, color.a);
}
`;

const Base = materialWith(SHADER, {
  /** 1 by day; night dims it. */
  albedoIntensity: number('u_AlbedoIntensity', 1),
});

/** Rooms, whose light is part of their pictures. */
export class LightMapMaterial extends Base implements Face {
  static initShader() {
    Shader3D.add(SHADER, PLAIN_VERTEX, FRAGMENT);
  }

  /** 1 opaque, 2 and 3 cut out, 4 and 5 transparent; 3 and 5 show both sides. */
  set renderMode(mode: number) {
    applyMode(this, MODES[mode], SHADER);
  }
}
registry.LightMapMaterial = LightMapMaterial;
