import type { TweenBuilder } from '../../core/motion/TweenBuilder';
import { tween } from '../../core/motion/tween';
import { type PointerInput, Script, type Sprite, stage, timer } from '../../platform';

/** Seconds for each half of the pulse. */
const PULSE = 0.05;

/**
 * Turns its node into a button: a press makes it pulse briefly, a release on the node sends `uibutton_click`. The view
 * that listens also plays the sound.
 */
export class UIButton extends Script {
  static readonly TRANSITION_SCALE = 'SCALE';
  /** @public For view files: a button that does not move. */
  static readonly TRANSITION_NONE = 'NONE';

  // View files and code set the following fields.
  transition: 'SCALE' | 'NONE' = 'SCALE';
  /** How far the pulse goes, as a factor on the node's own scale. */
  zoomScale = 1.2;
  /** Seconds between two clicks. */
  clickDelta = 0.5;
  /** Whether the button keeps clicking while it is held. */
  pressToKeepClick = false;
  /** Whether the nodes above do not hear of presses, moves and releases. */
  stopPropagation = false;

  private canInteract = true;
  private pressed = false;
  private repeating = false;
  /** Whether the button has just clicked and ignores presses for now. */
  private isResting = false;
  /** The node's own scale. The pulse ends there, even if it started in the middle of another. */
  private ownScale = { scaleX: 1, scaleY: 1 };
  private lastPulse: TweenBuilder<Sprite> | null = null;

  get node() {
    return this.owner;
  }

  /** Whether the button takes presses. */
  get interactable() {
    return this.canInteract;
  }
  set interactable(interactable: boolean) {
    this.canInteract = interactable;
    if (!interactable) this.cancel();
  }

  /** Whether the button looks grey. A grey button can still be pressed. */
  get gray() {
    return this.owner.gray;
  }
  set gray(gray: boolean) {
    this.owner.gray = gray;
  }

  /**
   * Stops the clicks of a held button until the pointer moves on it.
   * @public For a button that becomes something to drag.
   */
  stopTransition() {
    this.repeating = false;
  }

  protected override onAwake() {
    const { owner } = this;
    this.ownScale = { scaleX: owner.scaleX, scaleY: owner.scaleY };
    owner.on('mousedown', this, this.press);
    owner.on('mousemove', this, this.move);
    owner.on('mouseup', this, this.release);
    owner.on('mouseout', this, this.cancel);
    owner.on('click', this, this.keepClick);
  }
  protected override onDisable() {
    this.cancel();
    Object.assign(this.owner, this.ownScale);
  }

  private press(input: PointerInput) {
    if (this.stopPropagation) input.stopPropagation();
    if (!input.isMeant || !this.canInteract || !this.enabled || this.isResting) return;
    this.pressed = true;
    this.repeating = true;
    if (this.transition === UIButton.TRANSITION_SCALE) this.pulse();
    this.repeat();
  }
  /** Stops only the last pulse, because other tweens may be moving the button. */
  private pulse() {
    const { scaleX, scaleY } = this.ownScale;
    this.lastPulse?.stop();
    this.lastPulse = tween(this.owner)
      .to(PULSE, { scaleX: scaleX * this.zoomScale, scaleY: scaleY * this.zoomScale })
      .to(PULSE, this.ownScale)
      .start();
  }
  private move(input: PointerInput) {
    if (this.stopPropagation) input.stopPropagation();
    this.repeating = this.pressed;
    this.repeat();
  }
  private release(input: PointerInput) {
    if (this.stopPropagation) input.stopPropagation();
    const { pressed } = this;
    this.cancel();
    if (pressed && input.isMeant) this.click();
    else stage.endTap();
  }
  private cancel() {
    this.pressed = false;
    this.repeating = false;
  }
  /** The nodes above a button hear nothing of its clicks. */
  private keepClick(input?: PointerInput) {
    input?.stopPropagation();
  }

  private click() {
    if (this.isResting) return;
    if (this.clickDelta > 0) {
      this.isResting = true;
      timer.once(this.clickDelta * 1000, this, this.endRest);
    }
    this.owner.event('uibutton_click', this);
  }
  private endRest() {
    this.isResting = false;
    this.repeat();
  }
  private repeat() {
    if (this.repeating && this.pressToKeepClick && this.clickDelta > 0) this.click();
  }
}
