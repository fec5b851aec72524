import type { Sprite, Sprite3D, XY } from '../../platform';
import { Mathf } from '../tools/Mathf';
import { BezierTo } from './actions/BezierTo';
import { Follow2D } from './actions/Follow2D';
import { JumpBy } from './actions/JumpBy';
import { JumpTo } from './actions/JumpTo';
import { LookAt } from './actions/LookAt';
import { NumberTo } from './actions/NumberTo';
import { StringOneByOne } from './actions/StringOneByOne';
import { Easing } from './Easing';
import { TweenBuilder } from './TweenBuilder';
import { TweenSystem } from './TweenSystem';

/**
 * Starts a chain of steps. `clear` first ends all tweens of the target. A chain without a target is a step for another
 * one.
 */
export function tween<Target extends object>(target?: Target, clear = false): TweenBuilder<Target> {
  if (clear) clearTween(target);
  return new TweenBuilder(target);
}

/** Ends all tweens of this object, but not those of its children. Nodes of a view that never loaded have none. */
export function clearTween(target: object | null | undefined) {
  TweenSystem.create().ActionManager.removeAllActionsFromTarget(target);
}

export const Ease = Easing;

/** Moves by an offset in hops of this height. A positive height is upwards in 2D; 3D targets need a negative one. */
export const jumpBy = (seconds: number, x: number, y: number, height: number, jumps = 1) =>
  new JumpBy(seconds, x, y, -height, jumps);
/** Like `jumpBy`, but to a place. */
export const jumpTo = (seconds: number, x: number, y: number, height: number, jumps = 1) =>
  new JumpTo(seconds, x, y, -height, jumps);

/** Moves along one curve through the control points x0, y0, x1, y1, ... */
export const bezierTo = (seconds: number, points: readonly number[], segments?: number) =>
  new BezierTo(seconds, points, segments, points.length / 2 - 1);

/** Moves along a curve that bends to a random side; `bend` is a share of the distance. */
export function bezierFromTo(seconds: number, from: XY, to: XY, bend = 0.5) {
  const angle = Mathf.random(629) / 100;
  const distance = bend * Mathf.distance(from, to);
  const x = from.x + distance * Math.cos(angle);
  const y = from.y + distance * Math.sin(angle);
  return bezierTo(seconds, [from.x, from.y, x, y, to.x, to.y], 10);
}

/** Counts from one number to another on a label. */
export const numberTo = (seconds: number, from: number, to: number, formatter?: (value: number) => string) =>
  new NumberTo(seconds, from, to, formatter);
export const stringOneByOne = (seconds: number, text: string) => new StringOneByOne(seconds, text);
export const follow2d = (followed: Sprite, seconds = 0, offset?: XY) => new Follow2D(seconds, followed, offset);
/** @public For models that turn towards something. */
export const lookAt = (seconds: number, seen: Sprite3D) => new LookAt(seconds, seen);

/** Values for `to` and `by`. */
export const PROP = {
  EMPTY: {},
  SCALE0: { scaleX: 0, scaleY: 0 },
  SCALE0_6: { scaleX: 0.6, scaleY: 0.6 },
  SCALE1: { scaleX: 1, scaleY: 1 },
  SCALE1_2: { scaleX: 1.2, scaleY: 1.2 },
  SCALE1_3: { scaleX: 1.3, scaleY: 1.3 },
  ALPHA0: { alpha: 0 },
  ALPHA1: { alpha: 1 },
  SCALE_ALPHA0: { scaleX: 0, scaleY: 0, alpha: 0 },
  SCALE_ALPHA1: { scaleX: 1, scaleY: 1, alpha: 1 },
};

export const scaleTo = (scale: number) => ({ scaleX: scale, scaleY: scale });

/** Options for `to` and `by`. */
export const OPTION = {
  BACK_OUT: { easing: Easing.backOut },
  BACK_IN: { easing: Easing.backIn },
  SINE_IN: { easing: Easing.sineIn },
  SINE_OUT: { easing: Easing.sineOut },
  SINE_IN_OUT: { easing: Easing.sineInOut },
  SINE_OUT_IN: { easing: Easing.sineOutIn },
  CIRC_IN: { easing: Easing.circIn },
  CIRC_OUT: { easing: Easing.circOut },
  EXPO_IN: { easing: Easing.expoIn },
  EXPO_OUT: { easing: Easing.expoOut },
  CUBIC_IN: { easing: Easing.cubicIn },
  CUBIC_OUT: { easing: Easing.cubicOut },
  QUINT_OUT: { easing: Easing.quintOut },
  BOUNCE_IN: { easing: Easing.bounceIn },
  BOUNCE_OUT: { easing: Easing.bounceOut },
} as const;
