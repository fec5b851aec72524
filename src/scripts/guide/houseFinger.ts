/** Steps in which a finger shows something in the open house. */
import { registry } from '../../core/registry';
import type { XY } from '../../platform';
import { getSelfGlobalPos } from '../../ui/helper/places';
import type { GuideStep } from './GuideScript';

/** The value of the guide's `userData` that stops a carrying finger. */
const CARRIED = 'close';
/** The seconds of one stroke, and from one to the next. */
const STROKE = { seconds: 1.5, period: 2 };

/** A node of the house, and an offset from it in screen units. */
export type Spot = readonly [name: string, x: number, y: number];

const nodeOf = ([name]: Spot) => registry.HouseCenter.instance?.findChildByName(name) ?? null;
export function placeOf(spot: Spot): XY | null {
  const node = nodeOf(spot);
  if (!node) return null;
  const { x, y } = getSelfGlobalPos(node);
  return { x: x + spot[1], y: y + spot[2] };
}

/**
 * Shows with the finger how one thing is carried to another. Both may move, so each stroke checks their positions
 * again.
 */
export function carry(thing: Spot, goal: Spot): GuideStep {
  return (guide) => {
    guide.userData = undefined;
    const stroke = () => {
      if (guide.userData === CARRIED || !registry.HouseCenter.instance) return guide.unschedule(stroke);
      const from = placeOf(thing);
      const to = placeOf(goal);
      if (from && to) guide.showFingerMoveAnim(from, to, false, STROKE.seconds);
    };
    stroke();
    guide.schedule(STROKE.period, stroke);
  };
}
export const endCarrying: GuideStep = (guide) => {
  guide.userData = CARRIED;
  guide.hideMoveFinger();
};

/** Makes the finger tap on a thing, and follow it. */
export function pointAt(spot: Spot): GuideStep {
  return (guide) => {
    const node = nodeOf(spot);
    if (!node) return;
    guide.moveTo(node, { x: spot[1], y: spot[2] });
    guide.showFingerClickAnim();
  };
}
