/** The layer's own programs for 3D surfaces. */

export const UNLIT_VERTEX = `
attribute vec4 a_Position;
attribute vec4 a_Color;
attribute vec2 a_Texcoord0;
uniform mat4 u_MvpMatrix;
uniform vec4 u_TilingOffset;
varying vec2 v_Texcoord;
varying vec4 v_Color;
void main() {
  vec4 position = a_Position;
  #ifdef BONE
    position = skinMatrix() * position;
  #endif
  v_Texcoord = tiled(a_Texcoord0, u_TilingOffset);
  v_Color = a_Color;
  gl_Position = u_MvpMatrix * position;
}
`;

const ALBEDO = `
precision highp float;
uniform sampler2D u_AlbedoTexture;
uniform vec4 u_AlbedoColor;
uniform float u_AlphaTestValue;
varying vec2 v_Texcoord;
varying vec4 v_Color;
vec4 albedo() {
  vec4 color = u_AlbedoColor * v_Color;
  #ifdef ALBEDOTEXTURE
    color *= texture2D(u_AlbedoTexture, v_Texcoord);
  #endif
  #ifdef ALPHATEST
    if (color.a <= u_AlphaTestValue) discard;
  #endif
  return color;
}
`;

export const UNLIT_FRAGMENT = `
${ALBEDO}
void main() {
  gl_FragColor = albedo();
}
`;

export const LIT_VERTEX = `
attribute vec4 a_Position;
attribute vec3 a_Normal;
attribute vec4 a_Color;
attribute vec2 a_Texcoord0;
uniform mat4 u_MvpMatrix;
uniform mat4 u_WorldMat;
uniform vec4 u_TilingOffset;
varying vec2 v_Texcoord;
varying vec4 v_Color;
varying vec3 v_Normal;
void main() {
  mat4 world = u_WorldMat;
  vec4 position = a_Position;
  #ifdef BONE
    mat4 skin = skinMatrix();
    position = skin * position;
    world = world * skin;
  #endif
  v_Texcoord = tiled(a_Texcoord0, u_TilingOffset);
  v_Color = a_Color;
  v_Normal = mat3(world) * a_Normal;
  gl_Position = u_MvpMatrix * position;
}
`;

/** Full light shows the picture as it is stored; surfaces that face away stay bright enough to be seen. */
export const LIT_FRAGMENT = `
${ALBEDO}
struct SunLight { vec3 direction; vec3 color; };
uniform SunLight u_SunLight;
varying vec3 v_Normal;
void main() {
  vec4 color = albedo();
  float light = max(dot(normalize(v_Normal), -u_SunLight.direction), 0.0);
  gl_FragColor = vec4(color.rgb * (0.55 + 0.45 * light * u_SunLight.color), color.a);
}
`;

/**
 * Quads that face the camera: `a_Place` holds x, y, z and size, `a_Look` the rotation, the tile, and the columns and
 * rows of the picture.
 */
export const PARTICLE_VERTEX = `
attribute vec3 a_Position;
attribute vec4 a_Place;
attribute vec4 a_Tint;
attribute vec4 a_Look;
attribute vec3 a_Way;
uniform mat4 u_MvpMatrix;
uniform vec3 layer_right;
uniform vec3 layer_up;
varying vec2 v_Texcoord;
varying vec4 v_Tint;
void main() {
  vec2 corner = a_Position.xy;
  vec2 tiles = abs(a_Look.zw);
  vec2 tile = vec2(mod(a_Look.y, tiles.x), floor(a_Look.y / tiles.x));
  v_Texcoord = (vec2(corner.x + 0.5, 0.5 - corner.y) + tile) / tiles;
  v_Tint = a_Tint;
  corner *= a_Place.w * sign(a_Look.zw);
  vec2 way = vec2(dot(a_Way, layer_right), dot(a_Way, layer_up));
  float stretch = length(way);
  float turn = a_Look.x;
  if (stretch > 0.0) {
    corner.y *= 1.0 + stretch / max(a_Place.w, 0.0001);
    turn = atan(-way.x, way.y);
  }
  corner = vec2(corner.x * cos(turn) - corner.y * sin(turn), corner.x * sin(turn) + corner.y * cos(turn));
  gl_Position = u_MvpMatrix * vec4(a_Place.xyz + layer_right * corner.x + layer_up * corner.y, 1.0);
}
`;

/** A strip that faces the camera: `a_Place` holds x, y, z and width, `a_Position` x its side. */
export const TRAIL_VERTEX = `
attribute vec3 a_Position;
attribute vec4 a_Place;
attribute vec4 a_Tint;
attribute vec3 a_Way;
uniform mat4 u_MvpMatrix;
uniform vec3 layer_right;
uniform vec3 layer_up;
varying vec2 v_Texcoord;
varying vec4 v_Tint;
void main() {
  v_Texcoord = vec2(a_Position.y, a_Position.x + 0.5);
  v_Tint = a_Tint;
  vec2 way = vec2(dot(a_Way, layer_right), dot(a_Way, layer_up));
  vec2 side = vec2(-way.y, way.x) / max(length(way), 0.0001) * a_Position.x * a_Place.w;
  gl_Position = u_MvpMatrix * vec4(a_Place.xyz + layer_right * side.x + layer_up * side.y, 1.0);
}
`;

/** One blend mode serves both kinds: additive effects do not change the alpha below them. */
export const EFFECT_FRAGMENT = `
precision highp float;
uniform sampler2D u_AlbedoTexture;
uniform vec4 u_AlbedoColor;
uniform float u_Add;
varying vec2 v_Texcoord;
varying vec4 v_Tint;
void main() {
  vec4 color = v_Tint * u_AlbedoColor;
  #ifdef ALBEDOTEXTURE
    vec4 picture = texture2D(u_AlbedoTexture, v_Texcoord);
  #else
    vec4 picture = vec4(1.0);
  #endif
  gl_FragColor = vec4(picture.rgb * color.rgb, picture.a * (1.0 - u_Add)) * color.a;
}
`;
