/** Pieces that the programs of several materials share. */

/** Hands the texture coordinate on. */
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

/** Tiling and offset count from the upper left corner of the picture. */
export const TILED = `
highp vec2 tiled(highp vec2 uv, highp vec4 tiling) {
  return vec2(uv.x * tiling.x + tiling.z, (uv.y - 1.0) * tiling.y - tiling.w + 1.0);
}
`;
