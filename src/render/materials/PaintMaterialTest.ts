import type { Done } from '../../contracts/shared';
import { clearTween, tween } from '../../core/motion/tween';
import { Shader3D } from '../../platform';
import { cloudNoise } from './cloudNoise';
import { PAINTED_FRAGMENT, PAINTED_VERTEX } from './paintedShader';
import { alpha, materialWith, number, picture } from './properties';
import { applyMode, PAINTED_MODES } from './renderModes';

const SHADER = 'PaintMaterialTest';

const Base = materialWith(SHADER, {
  alpha,
  /** Comes through where the mask is red. */
  newTexture: picture('u_newTexture'),
  maskTexture: picture('u_maskTexture'),
  noiseTexture: picture('u_noiseTexture'),
  /** 0 all there, 1 changed or gone. */
  transition: { ...number('u_transition', 0), whenDestroyed: 0 },
  /** It is eaten away from the bottom of the screen while there is one. The same picture as `noiseTexture`. */
  disNoiseTexture: picture('u_noiseTexture', 'DEF_CLIP_POS'),
});

const NORMAL = 32;
const DISSOLVE = 64;
const DISSOLVE_FROM_CENTER = 128;

/** What each state switches on in the program. */
const STATES: Readonly<Record<number, readonly string[]>> = {
  1: ['DEF_PAINT_UV'],
  2: ['DEF_PAINT_NONE'],
  4: ['DEF_PAINT_MASK'],
  8: ['DEF_PAINT_MASK', 'DEF_TRANSITION_COLOR'],
  16: ['DEF_PAINT_MASK', 'DEF_TRANSITION_ALPHA'],
  [DISSOLVE]: ['DEF_TRANSITION_DISSOLVE'],
  [DISSOLVE_FROM_CENTER]: ['DEF_TRANSITION_DISSOLVE_DIR'],
};
const STATE_DEFINES = new Set(Object.values(STATES).flat());

/** The look without light of faces and of props that come and go: it can be painted on, fade and dissolve. */
export class PaintMaterialTest extends Base {
  static initShader() {
    Shader3D.add(SHADER, PAINTED_VERTEX, PAINTED_FRAGMENT);
  }

  readonly isPaintShader = true;
  private _state = NORMAL;

  get state(): number {
    return this._state;
  }
  /**
   * 1 its texture coordinates as colour, 2 nothing, 4 the new picture through the mask, 8 turning into the new picture,
   * 16 fading, 32 normal, 64 dissolving, 128 dissolving from the middle of the screen.
   */
  setState(state: number) {
    if (state === this._state) return;
    this._state = state;
    for (const define of STATE_DEFINES) this.setDefine(define, STATES[state]?.includes(define) ?? false);
  }
  setToNormal() {
    this.clearTween();
    this.setState(NORMAL);
  }

  /** The constants of `UnlitMaterial`. */
  set renderMode(mode: number) {
    applyMode(this, PAINTED_MODES[mode], 'UnlitMaterial');
  }

  /** From -1, the bottom of the screen, to 1; see `disNoiseTexture`. */
  setClipPos(place: number) {
    this.setValue('u_clipPos', place);
  }

  playDissolveIn(seconds: number, delay = 0) {
    this.dissolve(DISSOLVE, 1, 0, seconds, delay, () => this.setToNormal());
  }
  /** It stays away. */
  playDissolveOut(seconds: number, delay = 0, done: Done = () => {}) {
    this.dissolve(DISSOLVE, 0, 1, seconds, delay, done);
  }
  playDissolveOutFromCenter(seconds: number, delay = 0, done: Done = () => {}) {
    this.dissolve(DISSOLVE_FROM_CENTER, 0, 1, seconds, delay, done);
  }
  private dissolve(state: number, from: number, to: number, seconds: number, delay: number, done: Done) {
    this.setState(state);
    this.noiseTexture = cloudNoise();
    this.transition = from;
    tween<PaintMaterialTest>(this).delay(delay).to(seconds, { transition: to }).call(done).start();
  }
  clearTween() {
    clearTween(this);
  }
}
