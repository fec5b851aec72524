import { Shader3D } from '../../platform';
import { LAYERS, PLAIN_VERTEX } from './glsl';
import { materialWith, paintLayers } from './properties';
import { applyMode, CANVAS_MODES, MODE_NAMES } from './renderModes';

const SHADER = 'MergeMaterial';

const FRAGMENT = `
precision highp float;
uniform float u_AlphaTestValue;
varying vec2 v_Texcoord;
${LAYERS}
void main() {
  gl_FragColor = layersOver(vec4(0.0), v_Texcoord);
  #ifdef ALPHATEST
    if (gl_FragColor.a <= u_AlphaTestValue) discard;
  #endif
}
`;

/** Combines two paint layers into one: drawn into a canvas, it looks on a garment like both did. */
export class MergeMaterial extends Object.assign(materialWith(SHADER, paintLayers), MODE_NAMES) {
  static initShader() {
    Shader3D.add(SHADER, PLAIN_VERTEX, FRAGMENT);
  }

  set renderMode(mode: number) {
    applyMode(this, CANVAS_MODES[mode], SHADER);
  }
}
