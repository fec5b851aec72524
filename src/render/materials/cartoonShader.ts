/** The program of `CartoonMaterial`: light with hard edges, and everything that can happen to a doll. */
import { LAYERS } from './glsl';

/**
 * With `BONE`, the skin matrix moves the position first and also goes into `world`, so that
 * normals turn with the bones. `v_View` takes `u_WorldMat` instead of `world`, because `position`
 * already contains the skin and would otherwise get it twice. `v_Height` needs the division by w
 * to become a screen height: y = 1 at w = 2 gives 0.5, halfway between the middle and the top. The
 * fragment program compares it with `u_clipPos` and fades the rim look with it, so its range from
 * -1 to 1 must stay.
 */
export const CARTOON_VERTEX = `
attribute vec4 a_Position;
attribute vec3 a_Normal;
attribute vec2 a_Texcoord0;
uniform mat4 u_MvpMatrix;
uniform mat4 u_WorldMat;
uniform vec3 u_CameraPos;
varying vec3 v_Normal;
varying vec3 v_View;
varying vec2 v_Texcoord;
varying float v_Height; // on the screen, -1 at the bottom to 1 at the top

void main() {
  vec4 position = a_Position;
  mat4 world = u_WorldMat;
  #ifdef BONE
    mat4 skin = skinMatrix();
    position = skin * position;
    world = world * skin;
  #endif
  gl_Position = u_MvpMatrix * position;
  v_Normal = mat3(world) * a_Normal;
  v_View = normalize(u_CameraPos - (u_WorldMat * position).xyz);
  v_Texcoord = a_Texcoord0;
  v_Height = gl_Position.y / gl_Position.w;
}
`;

/**
 * `main` takes the first look whose define is set: hidden, rim, face part, then `lit`. Afterwards
 * `DEF_CLIP_POS` cuts by height with a ragged edge: at `u_clipPos` 0 and noise 0.5, everything
 * below -0.05 goes. With `DEF_TRANSITION_DISSOLVE` it compares noise with `u_clipPos` instead,
 * within `lit` only. `band` centres its ramp on the threshold: at 0.5 and boundary 0.09 it rises
 * from 0.45 to 0.55, and the added 0.01 prevents division by zero. In `lit` the cut changes alpha
 * before the alpha test, so that the test can remove cut places. An `u_AlbedoIdentity` of 0.5
 * leaves `u_AlbedoColor` unscaled.
 */
export const CARTOON_FRAGMENT = `
precision mediump float;

struct SunLight {
  vec3 direction;
  vec3 color; // only the direction counts
};
uniform SunLight u_SunLight;
uniform highp float u_Time;

uniform sampler2D u_AlbedoTexture;
uniform vec4 u_AlbedoColor;
uniform float u_AlbedoIdentity;
uniform vec4 u_ShadowColor;
uniform float u_ShadowRange, u_ShadowIntensity, u_ShadowBoundary;
uniform vec4 u_SpecularColor;
uniform float u_SpecularRange, u_SpecularIntensity;
uniform vec4 u_Second_ShadowColor;
uniform float u_Second_ShadowRange, u_Second_ShadowIntensity, u_Second_ShadowBoundary;
uniform vec4 u_Edge_HighlightColor;
uniform float u_Edge_HighlightRange, u_Edge_HighlightIntensity, u_Edge_HighlightBoundary;
uniform float u_AlphaTestValue, u_alpha;

uniform sampler2D u_FireTexture, u_MaskTexture, u_NoiseTexture, u_DisNoiseTexture, u_CutTexture;
uniform highp float u_Time01;
uniform vec4 u_RimColor, u_DisColor;
uniform float u_RimAlpha, u_AlphaLimitOffset, u_clipPos;

varying highp vec3 v_Normal;
varying highp vec3 v_View;
varying highp vec2 v_Texcoord;
varying highp float v_Height;
${LAYERS}
/** 0 below the threshold, 1 above, a ramp between them. */
float band(float value, float threshold, float boundary) {
  return clamp((value - threshold) / (boundary + 0.01) + 0.5, 0.0, 1.0);
}

vec4 fire() {
  vec2 flicker = (texture2D(u_NoiseTexture, v_Texcoord + vec2(0.0, u_Time01)).rg - 0.5) * 0.2;
  return texture2D(u_FireTexture, v_Texcoord + flicker);
}

vec4 baseColor() {
  #if defined(DEF_CLIP_POS) && defined(DEF_TRANSITION_DISSOLVE)
    if (texture2D(u_DisNoiseTexture, v_Texcoord).r <= u_clipPos) return u_DisColor;
  #endif
  #if defined(LAYER1_TEXTURE) || defined(LAYER2_TEXTURE)
    return layersOver(vec4(1.0), v_Texcoord);
  #else
    return texture2D(u_AlbedoTexture, v_Texcoord);
  #endif
}

const vec4 CUT_COLOR = vec4(149.0 / 255.0, 190.0 / 255.0, 217.0 / 255.0, 0.7);

vec4 lit() {
  vec4 base = baseColor();
  #ifdef SHADERDEFINE_CUT_TEXTURE
    // Red can be cut, green is cut, blue shows where.
    vec3 cut = texture2D(u_CutTexture, v_Texcoord).rgb;
    base = mix(base, CUT_COLOR, cut.r * cut.b * (cos(2.0 * u_Time) / 2.0 + 0.5));
    base.a *= 1.0 - cut.g * cut.r;
  #endif
  #ifdef ALPHATEST
    if (base.a <= u_AlphaTestValue) discard;
  #endif

  vec3 normal = normalize(v_Normal);
  float towards = max(dot(normal, -u_SunLight.direction), 0.0);
  float away = max(dot(normal, u_SunLight.direction), 0.0);
  float edge = (1.0 - abs(dot(normal, v_View))) * towards;

  float shadow = (1.0 - band(towards, u_ShadowRange, u_ShadowBoundary)) * u_ShadowIntensity;
  // GLSL leaves 0 to the power of 0 open.
  float specular = u_SpecularRange > 0.0 ? pow(towards, 10.0 * u_SpecularRange) : 1.0;
  vec3 light = (1.0 - shadow) * (1.0 + u_SpecularIntensity * specular * u_SpecularColor.rgb);
  light += shadow * u_ShadowColor.rgb;
  light += band(away, 1.0 - u_Second_ShadowRange, u_Second_ShadowBoundary)
    * u_Second_ShadowIntensity * u_Second_ShadowColor.rgb;
  light += band(edge, 1.0 - u_Edge_HighlightRange, u_Edge_HighlightBoundary)
    * u_Edge_HighlightIntensity * u_Edge_HighlightColor.rgb * 2.0;

  vec4 color = vec4(base.rgb * light, base.a);
  #ifdef WHOLE_ALPHA
    color.a *= u_alpha;
  #endif
  #ifdef ALBEDO_COLOR
    color *= u_AlbedoColor * (u_AlbedoIdentity + 0.5);
  #endif
  #ifdef DEF_FIRE_SIGN
    color.rgb = mix(color.rgb, fire().rgb, texture2D(u_MaskTexture, v_Texcoord).r);
  #endif
  return color;
}

/** Glows at its edges; its picture fades towards the bottom of the screen. */
vec4 rim() {
  vec4 base = texture2D(u_AlbedoTexture, v_Texcoord);
  #ifdef ALPHATEST
    if (base.a < u_AlphaTestValue) discard;
  #endif
  float edge = clamp(1.0 - dot(v_Normal, v_View), 0.0, 1.0);
  float height = clamp(v_Height + u_AlphaLimitOffset, 0.0, 1.0);
  vec4 color = base * height * u_RimAlpha + u_RimColor * edge;
  #ifdef WHOLE_ALPHA
    color.a *= u_alpha;
  #endif
  return color;
}

vec4 facePart() {
  #ifdef DEF_FIRE_SIGN
    return vec4(fire().rgb, texture2D(u_MaskTexture, v_Texcoord).r);
  #else
    vec4 color = texture2D(u_AlbedoTexture, v_Texcoord);
    #ifdef ALPHATEST
      if (color.a <= u_AlphaTestValue) discard;
    #endif
    #ifdef WHOLE_ALPHA
      color.a *= u_alpha;
    #endif
    return color;
  #endif
}

void main() {
  #if defined(DEF_PAINT_NONE)
    gl_FragColor = vec4(0.0);
  #elif defined(DEF_FIRE_RIM)
    gl_FragColor = rim();
  #elif defined(DEF_FACE_PART)
    gl_FragColor = facePart();
  #else
    gl_FragColor = lit();
  #endif
  #if defined(DEF_CLIP_POS) && !defined(DEF_TRANSITION_DISSOLVE)
    if (v_Height < u_clipPos - 0.1 * texture2D(u_DisNoiseTexture, v_Texcoord).r) discard;
  #endif
}
`;
