/** GLSL code that several materials share. */

/** A vertex program that only passes on the texture coordinate. */
export const PLAIN_VERTEX = `
attribute vec4 a_Position;
attribute vec2 a_Texcoord0;
uniform mat4 u_MvpMatrix;
varying vec2 v_Texcoord;
void main() {
  v_Texcoord = a_Texcoord0;
  gl_Position = u_MvpMatrix * a_Position;
}
`;

/** Lays the paint layers, whose colours are multiplied by alpha, over a colour. */
export const LAYERS = `
uniform sampler2D u_PaintLayer1Texture, u_PaintLayer2Texture;
uniform highp vec4 u_PaintLayer1TilingOffset, u_PaintLayer2TilingOffset;
vec4 over(vec4 below, vec4 layer) {
  return below * (1.0 - layer.a) + layer;
}
vec4 layersOver(vec4 color, highp vec2 uv) {
  #ifdef LAYER1_TEXTURE
    color = over(color, texture2D(u_PaintLayer1Texture, tiled(uv, u_PaintLayer1TilingOffset)));
  #endif
  #ifdef LAYER2_TEXTURE
    color = over(color, texture2D(u_PaintLayer2Texture, tiled(uv, u_PaintLayer2TilingOffset)));
  #endif
  return color;
}
`;
