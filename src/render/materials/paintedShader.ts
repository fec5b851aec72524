/**
 * The program of `PaintMaterialTest`: an unlit picture, and the ways in which it changes into another or disappears.
 */

export const PAINTED_VERTEX = `
attribute vec4 a_Position;
attribute vec2 a_Texcoord0;
uniform mat4 u_MvpMatrix;
varying vec2 v_Texcoord;
varying vec2 v_Screen; // -1 to 1, y up

void main() {
  vec4 position = a_Position;
  #ifdef BONE
    position = skinMatrix() * position;
  #endif
  gl_Position = u_MvpMatrix * position;
  v_Texcoord = a_Texcoord0;
  v_Screen = gl_Position.xy / gl_Position.w;
}
`;

export const PAINTED_FRAGMENT = `
precision highp float;
uniform sampler2D u_AlbedoTexture, u_maskTexture, u_newTexture, u_noiseTexture;
uniform vec4 u_AlbedoColor;
uniform float u_AlphaTestValue, u_alpha, u_transition, u_clipPos;
varying vec2 v_Texcoord;
varying vec2 v_Screen;

vec4 albedo() {
  #ifdef ALBEDOTEXTURE
    return u_AlbedoColor * texture2D(u_AlbedoTexture, v_Texcoord);
  #else
    return u_AlbedoColor;
  #endif
}
vec4 tested() {
  vec4 color = albedo();
  #ifdef ALPHATEST
    if (color.a <= u_AlphaTestValue) discard;
  #endif
  return color;
}

/** The new picture where the mask is red. */
vec4 masked() {
  vec4 newColor = texture2D(u_newTexture, v_Texcoord);
  vec4 color = mix(albedo(), newColor, texture2D(u_maskTexture, v_Texcoord).r);
  #ifdef DEF_TRANSITION_COLOR
    color = mix(color, newColor, u_transition);
  #endif
  #ifdef DEF_TRANSITION_ALPHA
    color.a *= 1.0 - u_transition;
  #endif
  return color;
}

/** Goes along the clouds of the noise, with a pale edge before a blue band. */
vec4 dissolved() {
  float noise = texture2D(u_noiseTexture, v_Texcoord).r;
  if (noise <= u_transition) discard;
  vec4 color = tested();
  float near = u_transition / noise;
  if (near >= 0.95) return vec4(0.83, 1.0, 1.0, 1.0);
  if (near >= 0.9) return vec4(0.28, 0.36, 0.96, 1.0);
  return color;
}

/** Goes from the middle of the screen outwards, with a soft rim that turns from violet to pink. */
vec4 dissolvedFromCenter() {
  // Blurred, so that no scraps stay behind.
  float noise = texture2D(u_noiseTexture, v_Texcoord * 2.0, 5.0).r;
  float left = 0.707 * length(v_Screen) - noise / 6.0 - u_transition;
  if (left <= 0.0) discard;
  float edge = smoothstep(0.0, 0.1, left);
  vec3 rim = mix(vec3(0.84, 0.58, 1.0), vec3(0.8, 0.3, 0.5), edge);
  return vec4(albedo().rgb + rim * (1.0 - edge), edge);
}

void main() {
  #if defined(DEF_PAINT_UV)
    gl_FragColor = vec4(1.0, v_Texcoord, 1.0);
  #elif defined(DEF_PAINT_NONE)
    gl_FragColor = vec4(0.0);
  #elif defined(DEF_PAINT_MASK)
    gl_FragColor = masked();
  #elif defined(DEF_TRANSITION_DISSOLVE)
    gl_FragColor = dissolved();
  #elif defined(DEF_TRANSITION_DISSOLVE_DIR)
    gl_FragColor = dissolvedFromCenter();
  #else
    gl_FragColor = tested();
  #endif
  #ifdef WHOLE_ALPHA
    gl_FragColor.a *= u_alpha;
  #endif
  #ifdef DEF_CLIP_POS
    if (v_Screen.y < u_clipPos - 0.1 * texture2D(u_noiseTexture, v_Texcoord).r) discard;
  #endif
}
`;
