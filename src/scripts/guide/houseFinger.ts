/** Steps in which a finger shows something in the house that is open. */
import { registry } from '../../core/registry';
import type { XY } from '../../platform';
import { getSelfGlobalPos } from '../../ui/helper/places';
import type { GuideStep } from './GuideScript';

/** The guide's `userData` that ends a carrying finger. */
const CARRIED = 'close';
/** Seconds of one stroke, and from one to the next. */
const STROKE = { seconds: 1.5, period: 2 } as const;

/** A node of the house, and an offset from it in screen units. */
export type Spot = readonly [name: string, x: number, y: number];

const nodeOf = ([name]: Spot) => registry.HouseCenter.instance?.findChildByName(name) ?? null;
function placeOf(spot: Spot): XY | null {
  const node = nodeOf(spot);
  if (!node) return null;
  const { x, y } = getSelfGlobalPos(node);
  return { x: x + spot[1], y: y + spot[2] };
}

/** The finger shows how one thing is carried to another. Both may move, so each stroke asks anew where they are. */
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

/** The finger taps on a thing, and follows it. */
export function pointAt(spot: Spot): GuideStep {
  return (guide) => {
    const node = nodeOf(spot);
    if (!node) return;
    guide.moveTo(node, { x: spot[1], y: spot[2] });
    guide.showFingerClickAnim();
  };
}
