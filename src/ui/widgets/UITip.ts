import { clearTween } from '../../core/motion/tween';
import { host, type Sprite, timer } from '../../platform';
import { playTipRot } from '../effects/loops';

/** Seconds between two updates of the dot. */
const TICK = 0.5;

/**
 * Shows the red dot of a button, its child "tip", and makes it wobble, as long as a function says that something is
 * waiting.
 */
export class UITip {
  /** @public For a tip that should catch the eye again. */
  static readonly playTipAnim = playTipRot;

  destroyed = false;
  private readonly tipSprite: Sprite | null;
  private m_Dirty = true;
  private m_leftUpdateTime: number;

  /**
   * The dot is visible while `checker` returns true. With a period in seconds, the checker runs again automatically.
   */
  constructor(
    node: Sprite,
    private m_checker: () => boolean,
    private m_updateTime = 0,
  ) {
    this.m_leftUpdateTime = m_updateTime;
    this.tipSprite = node.getChildByName('tip');
    if (this.tipSprite) {
      this.update(0);
      timer.loop(TICK * 1000, this, this.update, TICK);
    } else {
      host.console.error('UITip:找不到tip节点');
    }
  }

  /** @public For a tip whose condition changes. */
  setChecker(checker: () => boolean, period = 0) {
    this.m_checker = checker;
    this.m_updateTime = period;
    this.updateTip();
  }
  /** Makes the next update run the checker again. */
  updateTip() {
    this.m_Dirty = true;
    this.m_leftUpdateTime = this.m_updateTime;
  }
  /** @public For buttons that do something else while something is waiting. */
  get isActive() {
    return this.tipSprite?.visible ?? false;
  }

  update(seconds: number) {
    const { tipSprite } = this;
    if (!tipSprite || tipSprite.destroyed) return this.dispose();
    if (this.m_Dirty) {
      this.m_Dirty = false;
      tipSprite.visible = this.m_checker();
      if (tipSprite.visible) this.startAnim();
      else this.stopAnim();
    } else if (this.m_updateTime > 0) {
      this.m_leftUpdateTime -= seconds;
      if (this.m_leftUpdateTime <= 0) this.updateTip();
    }
  }
  startAnim() {
    if (this.tipSprite) playTipRot(this.tipSprite);
  }
  stopAnim() {
    clearTween(this.tipSprite);
  }

  dispose() {
    this.destroyed = true;
    timer.clearAll(this);
  }
}
