import type { Done } from '../../contracts/shared';
import { clearTween, tween } from '../../core/motion/tween';
import { Shader3D } from '../../platform';
import { CLEAR_PICTURE } from './CLEAR_PICTURE';
import { cloudNoise } from './cloudNoise';
import { MATERIAL_STATE } from './MATERIAL_STATE';
import { PAINTED_FRAGMENT, PAINTED_VERTEX } from './paintedShader';
import { alpha, materialWith, number, picture } from './properties';
import { applyMode, PAINTED_MODES } from './renderModes';

const SHADER = 'PaintMaterialTest';

const Base = materialWith(SHADER, {
  alpha,
  /** The new picture appears where the mask is red. */
  newTexture: picture('u_newTexture'),
  maskTexture: picture('u_maskTexture'),
  noiseTexture: picture('u_noiseTexture'),
  /** The progress of the change: at 0 everything is as before, at 1 it is changed or gone. */
  transition: { ...number('u_transition', 0), whenDestroyed: 0 },
  /**
   * While this noise is set, the model dissolves from the bottom of the screen. It shares the slot of `noiseTexture`.
   */
  disNoiseTexture: picture('u_noiseTexture', 'DEF_CLIP_POS'),
});

/** What each state switches on in the program. */
const STATES: Readonly<Record<number, readonly string[]>> = {
  [MATERIAL_STATE.showsUv]: ['DEF_PAINT_UV'],
  [MATERIAL_STATE.hidden]: ['DEF_PAINT_NONE'],
  [MATERIAL_STATE.masked]: ['DEF_PAINT_MASK'],
  [MATERIAL_STATE.changing]: ['DEF_PAINT_MASK', 'DEF_TRANSITION_COLOR'],
  [MATERIAL_STATE.fading]: ['DEF_PAINT_MASK', 'DEF_TRANSITION_ALPHA'],
  [MATERIAL_STATE.dissolving]: ['DEF_TRANSITION_DISSOLVE'],
  [MATERIAL_STATE.dissolvingFromCenter]: ['DEF_TRANSITION_DISSOLVE_DIR'],
};
const STATE_DEFINES = new Set(Object.values(STATES).flat());

/** The unlit look of faces and of props that appear and disappear: it can be painted on, fade and dissolve. */
export class PaintMaterialTest extends Base {
  static initShader() {
    Shader3D.add(SHADER, PAINTED_VERTEX, PAINTED_FRAGMENT);
  }

  readonly isPaintShader = true;
  private _state: number = MATERIAL_STATE.normal;

  /** @public For code that waits for the end of a change. */
  get state(): number {
    return this._state;
  }
  /** Takes a `MATERIAL_STATE`. */
  setState(state: number) {
    if (state === this._state) return;
    this._state = state;
    for (const define of STATE_DEFINES) this.setDefine(define, STATES[state]?.includes(define) ?? false);
  }
  override get isClear(): boolean {
    return this._state === MATERIAL_STATE.normal && this.blend && this.albedoTexture?.url === CLEAR_PICTURE;
  }
  setToNormal() {
    this.clearTween();
    this.setState(MATERIAL_STATE.normal);
  }

  /** Takes one of the render modes of `UnlitMaterial`. */
  set renderMode(mode: number) {
    applyMode(this, PAINTED_MODES[mode], 'UnlitMaterial');
  }

  /** Sets the height up to which `disNoiseTexture` dissolves the model: -1 is the bottom of the screen, 1 the top. */
  setClipPos(place: number) {
    this.setValue('u_clipPos', place);
  }

  /** Makes the model as invisible as after `playDissolveOut`. */
  setDissolved() {
    this.prepareDissolve(MATERIAL_STATE.dissolving, 1);
  }
  playDissolveIn(seconds: number, delay = 0) {
    this.dissolve(MATERIAL_STATE.dissolving, 1, 0, seconds, delay, () => this.setToNormal());
  }
  /** Dissolves the model, which then stays invisible. */
  playDissolveOut(seconds: number, delay = 0, done: Done = () => {}) {
    this.dissolve(MATERIAL_STATE.dissolving, 0, 1, seconds, delay, done);
  }
  playDissolveOutFromCenter(seconds: number, delay = 0, done: Done = () => {}) {
    this.dissolve(MATERIAL_STATE.dissolvingFromCenter, 0, 1, seconds, delay, done);
  }
  private prepareDissolve(state: number, transition: number) {
    this.setState(state);
    this.noiseTexture = cloudNoise();
    this.transition = transition;
  }
  private dissolve(state: number, from: number, to: number, seconds: number, delay: number, done: Done) {
    this.prepareDissolve(state, from);
    tween<PaintMaterialTest>(this).delay(delay).to(seconds, { transition: to }).call(done).start();
  }
  clearTween() {
    clearTween(this);
  }
}
