import { Logger } from '../../core/Logger';
import { tween } from '../../core/motion/tween';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { Material, Shader3D, type Texture, timer, Vector4 } from '../../platform';
import { CLEAR_PICTURE } from './CLEAR_PICTURE';
import { CARTOON_FRAGMENT, CARTOON_VERTEX } from './cartoonShader';
import { cloudNoise } from './cloudNoise';
import { MATERIAL_STATE } from './MATERIAL_STATE';
import { alpha, materialWith, number, paintLayers, picture, share, vector } from './properties';
import { MODEL_MODE_NAMES, MODEL_MODES } from './renderModes';

const SHADER = 'CartoonShader';

const Base = materialWith(SHADER, {
  // Each band of light has a position, a strength, a soft edge and a colour.
  shadowRange: share('u_ShadowRange', 0.002),
  shadowIntensity: share('u_ShadowIntensity', 0.98),
  shadowBoundary: share('u_ShadowBoundary', 0.015),
  shadowColor: vector('u_ShadowColor', 0.6663285, 0.6544118, 1, 1),
  specularRange: share('u_SpecularRange', 0.99),
  specularIntensity: share('u_SpecularIntensity', 0.09),
  specularColor: vector('u_SpecularColor', 1, 1, 1, 1),
  /** The second shadow is light that comes back from behind. */
  secondShadowRange: share('u_Second_ShadowRange', 0),
  secondShadowIntensity: share('u_Second_ShadowIntensity', 0.98),
  secondShadowBoundary: share('u_Second_ShadowBoundary', 0),
  secondShadowColor: vector('u_Second_ShadowColor', 1, 1, 1, 1),
  EdgeHightRange: share('u_Edge_HighlightRange', 0),
  EdgeHightIntensity: share('u_Edge_HighlightIntensity', 0.98),
  EdgeHightBoundary: share('u_Edge_HighlightBoundary', 0),
  EdgeHightColor: vector('u_Edge_HighlightColor', 0, 1, 0, 1),
  // The outline's values are kept for the settings file; no outline is drawn.
  outlineWidth: share('u_OutlineWidth', 0.001, 0.05),
  outlineLightness: share('u_OutlineLightness', 0.25),
  outlineColor: vector('u_OutlineColor', 1, 1, 1, 1),

  alphaTestValue: share('u_AlphaTestValue', 0.5),
  alpha,

  /** The fire appears where the mask is red, and the noise makes it flicker. */
  fireTexture: picture('u_FireTexture'),
  maskTexture: picture('u_MaskTexture'),
  noiseTexture: picture('u_NoiseTexture'),
  /** How far the fire has moved through the noise. */
  time01: { ...number('u_Time01', 0), fit: (time: number) => time % 1 },

  rimColor: vector('u_RimColor', 1, 1, 1, 1),
  rimAlpha: number('u_RimAlpha', 1),
  /** How far down the screen the picture behind a rim is visible. */
  alphaLimitOffset: number('u_AlphaLimitOffset', 0),

  /** While this noise is set, the model dissolves along it. */
  disNoiseTexture: picture('u_DisNoiseTexture', 'DEF_CLIP_POS'),
  disColor: vector('u_DisColor', 1, 1, 1, 1),

  /** Paint layers are shown instead of the albedo picture. */
  ...paintLayers,
});

const STATE_DEFINES: Readonly<Record<number, string>> = {
  [MATERIAL_STATE.hidden]: 'DEF_PAINT_NONE',
  [MATERIAL_STATE.burning]: 'DEF_FIRE_SIGN',
  [MATERIAL_STATE.fireRim]: 'DEF_FIRE_RIM',
  [MATERIAL_STATE.waterRim]: 'DEF_FIRE_RIM',
};
/** A glowing material is blended, but still hides what is behind it. */
const GLOWING = {
  alphaTest: false,
  depthWrite: true,
  cull: 'back',
  blend: true,
  blendSrc: 'sourceAlpha',
  blendDst: 'oneMinusSourceAlpha',
  depthTest: 'less',
} as const;
const RIMS: Readonly<Record<number, { color: readonly number[]; alphaLimitOffset: number }>> = {
  [MATERIAL_STATE.fireRim]: { color: [1, 0.37, 0.09, 1], alphaLimitOffset: 0.5 },
  [MATERIAL_STATE.waterRim]: { color: [0.5, 0.5, 0.6, 1], alphaLimitOffset: 2 },
};

const PLAIN_IDENTITY = 0.5;

/** The toon look of dolls, clothes, pets and props. */
export class CartoonMaterial extends Object.assign(Base, MODEL_MODE_NAMES) {
  static initShader() {
    Shader3D.add(SHADER, CARTOON_VERTEX, CARTOON_FRAGMENT);
  }

  readonly isCartoonShader = true;
  /** The value that an `albedoIntensity` of 1 means. */
  baseAlbedoIntensity = 1;
  private state: number = MATERIAL_STATE.normal;
  private mode: number | null = null;

  constructor() {
    super();
    this.albedoIdentity = PLAIN_IDENTITY;
  }

  // The tint is the colour times the identity; a white colour and an identity of 0.5 change nothing and cost nothing.
  override get albedoColor(): Vector4 {
    return super.albedoColor;
  }
  override set albedoColor(color: Vector4) {
    super.albedoColor = color;
    this.refreshTint();
  }
  get albedoIdentity(): number {
    return this.getValue('u_AlbedoIdentity') as number;
  }
  set albedoIdentity(identity: number) {
    this.setValue('u_AlbedoIdentity', Mathf.clamp(identity, 0, 10));
    this.refreshTint();
  }
  private refreshTint() {
    const { x, y, z, w } = this.albedoColor;
    this.setDefine('ALBEDO_COLOR', [x, y, z, w].some((part) => part !== 1) || this.albedoIdentity !== PLAIN_IDENTITY);
  }
  /** @public For models whose brightness changes. */
  get albedoIntensity(): number {
    return this.albedoIdentity / this.baseAlbedoIntensity;
  }
  set albedoIntensity(intensity: number) {
    this.albedoIdentity = intensity * this.baseAlbedoIntensity;
  }

  /**
   * In this picture red marks what can be cut, green what has been cut, and blue where a hint appears. Null turns
   * cutting off.
   */
  get cutTexture(): Texture | null {
    return (this.getValue('u_CutTexture') as Texture | undefined) ?? null;
  }
  set cutTexture(texture: Texture | null) {
    if (texture) this.setValue('u_CutTexture', texture);
    this.setDefine('SHADERDEFINE_CUT_TEXTURE', texture !== null);
  }

  /** Draws the material without light, as part of the face. */
  set isFacePart(on: boolean) {
    this.setDefine('DEF_FACE_PART', on);
  }

  get renderMode(): number | null {
    return this.mode;
  }
  /** A number that is not a `RENDERMODE_` is a render queue. */
  set renderMode(mode: number) {
    this.mode = mode;
    Object.assign(this, MODEL_MODES[mode] ?? { renderQueue: mode });
  }

  override get isClear(): boolean {
    if (this.albedoTexture?.url !== CLEAR_PICTURE || !this.blend || this.state !== MATERIAL_STATE.normal) return false;
    // Paint and a covering colour also show on a clear picture.
    return !(this.paintLayer1Texture || this.paintLayer2Texture || this.disNoiseTexture);
  }

  /** Takes a `MATERIAL_STATE`. */
  setState(state: number) {
    if (state === this.state) return;
    this.state = state;
    this.stopTimer();
    for (const define of Object.values(STATE_DEFINES)) this.setDefine(define, define === STATE_DEFINES[state]);

    if (state === MATERIAL_STATE.normal && this.mode !== null) this.renderMode = this.mode;
    if (state === MATERIAL_STATE.burning) Object.assign(this, GLOWING);
    const rim = RIMS[state];
    if (rim) {
      Object.assign(this, GLOWING, { renderQueue: Material.RENDERQUEUE_ALPHATEST });
      this.rimColor = new Vector4(...rim.color);
      this.alphaLimitOffset = rim.alphaLimitOffset;
      this.rimAlpha = 1;
    }
    if (state !== MATERIAL_STATE.normal && !STATE_DEFINES[state]) Logger.error('CartoonMaterial no state:', state);
  }
  setToNormal() {
    this.setState(MATERIAL_STATE.normal);
  }

  /** Lets the fire flicker until the state changes. */
  startTime(speed = 1) {
    if (!this.destroyed) timer.frameLoop(1, this, this.moveFire, speed);
  }
  private moveFire(speed: number) {
    this.time01 = Timer.time * speed;
  }
  stopTimer() {
    timer.clear(this, this.moveFire);
  }

  /**
   * Lets the clip position dissolve the model, from the bottom of the screen, -1, to the top, 1.
   * @public For a single material that dissolves.
   */
  enableDis(on: boolean) {
    this.disNoiseTexture = on ? cloudNoise() : null;
  }
  setClipPos(place: number) {
    this.setValue('u_clipPos', place);
  }
  /** @public For a single material that dissolves. */
  setDisValue(place: number) {
    this.setClipPos(place);
  }
  /** @public For a single material that dissolves. */
  playDisAnim(seconds = 0.5, from = -1, to = 1) {
    this.setClipPos(from);
    const show = (progress: number) => {
      if (!this.destroyed) this.setClipPos(Mathf.lerp(from, to, progress));
    };
    tween({}).during(seconds, show).start();
  }
  /** Lets the clip position, now from 0 to 1, spread `disColor` over the model instead of dissolving it. */
  setDisToWhiteState(on: boolean) {
    this.setDefine('DEF_TRANSITION_DISSOLVE', on);
  }

  override destroy() {
    timer.clearAll(this);
    super.destroy();
  }
}
