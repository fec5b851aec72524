import type { Done } from '../../contracts/shared';
import { Script } from '../../platform';
import { _G } from '../_G';
import { Timer } from '../Timer';
import { Mathf } from '../tools/Mathf';

/** @public For code that turns a tweener round. */
enum Direction {
  Reverse = -1,
  Toggle = 0,
  Forward = 1,
}

const { easeInLogic, easeOutLogic, easeInOutLogic, bounceLogic } = Mathf;

const CURVES = {
  Linear: (t: number) => t,
  EaseIn: easeInLogic,
  EaseOut: easeOutLogic,
  EaseInOut: easeInOutLogic,
  BounceIn: bounceLogic,
  BounceOut: (t: number) => 1 - bounceLogic(1 - t),
  /** This curve overshoots and comes back. */
  BounceOnce: (t: number) => (t < 0.8 ? 1.2 * easeInLogic(t / 0.8) : 1.2 - 0.2 * easeInLogic((t - 0.8) / 0.2)),
};

/** The rate of a tweener whose duration is 0. */
const AT_ONCE = 1000;

/** Moves up to two properties of its node to the values in the view file: once, in a loop, or back and forth. */
export class UITweener extends Script {
  static readonly Direction = Direction;
  /** The speed of all tweeners that have `ignoreTimeScale` off. */
  static timeScale = 1;

  // View files set the following fields.
  method: keyof typeof CURVES = 'Linear';
  style: 'Once' | 'Loop' | 'PingPong' = 'Once';
  ignoreTimeScale = true;
  delay = 0;
  duration = 1;
  /** Shows the state at `startFactor` as soon as the component starts. */
  startFromFrom = true;
  startFactor = 0;
  /** Advances by the same step in every frame, however long the frame took. */
  fixedUpdateDelta = false;
  propName1 = '';
  propValue1 = 0;
  propName2 = '';
  propValue2 = 0;

  OnFinished: Done | null = null;

  private mStarted = false;
  private mDelayLeft = 0;
  private mFactor = 0;
  private isReversed = false;
  private props: { name: string; from: number; to: number }[] = [];

  /** The change of the factor per second; negative if it runs backwards. */
  get amountPerDelta() {
    const rate = this.duration > 0 ? 1 / this.duration : AT_ONCE;
    return this.isReversed ? -rate : rate;
  }
  /** @public For a movement defined in a view file. */
  get direction() {
    return this.isReversed ? Direction.Reverse : Direction.Forward;
  }

  protected override onAwake() {
    const named = [
      { name: this.propName1, to: this.propValue1 },
      { name: this.propName2, to: this.propValue2 },
    ].filter(({ name }) => name);
    this.props = named.map(({ name, to }) => ({ name, to, from: this.numbers[name]! }));
    if (this.startFromFrom) {
      this.mFactor = this.isReversed ? 1 - this.startFactor : this.startFactor;
      this.show();
    } else {
      this.advance(0);
    }
  }

  protected override onUpdate() {
    const scale = this.ignoreTimeScale ? 1 : UITweener.timeScale;
    this.advance(this.fixedUpdateDelta ? 1 / _G.gameFrameRate : Timer.deltaTime * scale);
  }

  /** @public For a movement defined in a view file. */
  PlayForward() {
    this.Play(true);
  }
  /** @public For a movement defined in a view file. */
  PlayReverse() {
    this.Play(false);
  }
  Play(forward: boolean) {
    this.isReversed = !forward;
    this.enabled = true;
    this.advance(0);
  }
  /** Reverses the movement, or starts it if it is at the beginning. @public For a movement defined in a view file. */
  Toggle() {
    this.isReversed = this.mFactor > 0 && !this.isReversed;
    this.enabled = true;
  }
  /** @public For a movement defined in a view file. */
  Pause() {
    this.enabled = false;
  }
  /** @public For a movement defined in a view file. */
  Resume() {
    this.enabled = true;
  }
  /** @public For a movement defined in a view file. */
  Stop() {
    this.ResetToBeginning();
    this.enabled = false;
  }

  /** Goes back to the beginning. The movement then runs forwards, after its delay. */
  ResetToBeginning() {
    this.mStarted = false;
    this.isReversed = false;
    this.mFactor = this.startFactor;
    this.show();
  }
  ResetToEnd() {
    this.mStarted = false;
    this.mFactor = this.isReversed ? 0 : 1;
    this.show();
  }
  /** Puts the node at a share of the distance, without applying the curve. */
  ResetTo(share: number) {
    for (const { name, from, to } of this.props) this.numbers[name] = Mathf.lerp(from, to, share);
  }

  private advance(seconds: number) {
    if (!this.mStarted) {
      this.mStarted = true;
      this.mDelayLeft = this.delay;
    }
    if (this.mDelayLeft > 0) {
      this.mDelayLeft -= seconds;
      return;
    }
    this.mFactor += this.amountPerDelta * seconds;
    const hasLeft = this.mFactor < 0 || this.mFactor > 1;
    if (this.style === 'Once') {
      if (hasLeft || this.duration === 0) this.finish();
      else this.show();
      return;
    }
    if (this.style === 'PingPong' && hasLeft) {
      this.mFactor = this.mFactor > 1 ? 1 - (this.mFactor % 1) : -this.mFactor % 1;
      this.isReversed = !this.isReversed;
    } else if (this.mFactor > 1) {
      this.mFactor %= 1;
    }
    this.show();
  }

  private finish() {
    this.ResetToEnd();
    this.mStarted = true;
    this.enabled = false;
    this.OnFinished?.();
  }

  private show() {
    this.ResetTo(CURVES[this.method](Mathf.clamp01(this.mFactor)));
  }

  /** The node, typed so that its properties can be reached by name. */
  private get numbers() {
    return this.owner as unknown as Record<string, number>;
  }
}
