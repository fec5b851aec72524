/**
 * A child who cannot read taps into the hole that a guide shows, so it must lie on its button; and she sees who talks.
 */
import type { Sprite, XY } from '../../src/platform';
import type { Inside } from './loadGame';

/** How many pixels of a button may be under the mask at each side. */
const RIM = 16;

export function boundsOf(node: Sprite) {
  const { x: left, y: top } = node.localToGlobal({ x: 0, y: 0 });
  const { x: right, y: bottom } = node.localToGlobal({ x: node.width, y: node.height });
  return { left, top, right, bottom };
}

/**
 * Reports every tapped hole that does not show all of its button, or lies under the bubble, and every hidden bubble.
 */
export function watchHoles({ PanelGuide, stage }: Inside, tell: (text: string) => void) {
  const { prototype } = PanelGuide;
  const { moveTo, nextStep, on_click_centerNode } = prototype;
  const targets = new WeakMap<object, Sprite | XY>();
  prototype.moveTo = function (target, ...more) {
    targets.set(this, target);
    moveTo.call(this, target, ...more);
  };
  prototype.nextStep = function () {
    nextStep.call(this);
    if (this.isDisposed || !this.msgNode.visible) return;
    // The bubble may still be growing, so its bounds are not those that it will have.
    const { y, height } = this.msgPnl;
    const middle = this.anchorCenter.y + this.msgNode.y + y;
    if (middle < height / 2 || middle > stage.height - height / 2) {
      tell(`The bubble at step ${this.curStepIndex} of a guide is not on the screen: "${this.msgLabel.text}"`);
    }
  };
  prototype.on_click_centerNode = function () {
    const target = targets.get(this);
    // A node outside all panels belongs to a test.
    if (this.curState === 'wait_click' && target && 'localToGlobal' in target && target.parent !== stage) {
      const hole = boundsOf(this.centerNode.node);
      const { left, top, right, bottom } = boundsOf(target);
      const hidden = Math.max(hole.left - left, hole.top - top, right - hole.right, bottom - hole.bottom);
      // A node without a size only holds a character, who is drawn above it.
      if (hidden > RIM && target.width > 0) {
        tell(
          `Step ${this.curStepIndex} of a guide hides ${Math.round(hidden)} pixels of "${target.name || target.parent?.name}"`,
        );
      }
      // When the bubble appears, it briefly becomes a little larger than its size.
      const { pivotX: x, pivotY: y, height } = this.msgPnl;
      const bubble = this.msgPnl.localToGlobal({ x, y }).y;
      const covered = Math.min(bubble + height / 2, hole.bottom) - Math.max(bubble - height / 2, hole.top);
      if (this.msgNode.visible && covered > 1) {
        tell(`The bubble at step ${this.curStepIndex} of a guide covers ${Math.round(covered)} pixels of its hole`);
      }
    }
    on_click_centerNode.call(this);
  };
}
