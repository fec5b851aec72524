/** Steps and runs of steps that several scripts share. */
import type { GuideKey } from '../../../contracts/guide';
import type { XY } from '../../../platform';
import { OPT_IDLE_DELAY_TIME } from '../../constants';
import { GUDHelper } from '../../GUDHelper';
import * as GUD from '../GUD';
import { type GuideStep, TAG_END } from '../GuideScript';

/** Seconds in which the finger slides from one place to another. */
export const SLIDE_TIME = 1.5;
/** Seconds after which the hints of the classroom and of the card packs come. */
export const LONG_IDLE_TIME = 3;

/** The offset for a node that turns about its middle, where a step needs one to be given the size of its hole. */
export const MIDDLE: XY = { x: 0, y: 0 };

export const fromCenter = GUDHelper.getPosByCenterOffset;
export const moved = ({ x, y }: XY, byX: number, byY: number): XY => ({ x: x + byX, y: y + byY });

/** Lets the finger slide between two places, which are asked for when the step runs. */
export function slideFinger(places: () => readonly [from: XY, to: XY], isBackAndForth = false): GuideStep {
  return (guide) => guide.showFingerMoveAnim(...places(), isBackAndForth, SLIDE_TIME);
}
/** Lets the finger slide along a path, which is asked for when the step runs. */
export function traceFinger(path: () => readonly XY[], speed?: number, pause?: number): GuideStep {
  return (guide) => guide.showFingerMovePathAnim(path(), speed, pause);
}
/** The same at a calm pace, with a rest after each turn. */
export const traceCalmly = (path: () => readonly XY[]) => traceFinger(path, 400, 2);

/** Takes the masks away, so that the player sees and touches the game. */
export const unmask = () => [GUD.showMaskExceptCenter(), GUD.setMsgMaskVisible(false), GUD.setMaskVisible(false)];
/** Clears the screen, and ends the guide for good when all has faded. */
export const fadeAndSave = (seconds = 0.3) => [GUD.hideAll(), GUD.waitTime(seconds), GUD.closeAndSave()];

interface Hint {
  /** The key that tells that the player has acted. */
  readonly key: GuideKey;
  /** Seconds that she has before the help comes. */
  readonly after?: number;
  readonly help: readonly GuideStep[];
  /** The key that ends the help, if it is another. */
  readonly until?: GuideKey;
  /** An event of the statistics, which is counted with or without the help. */
  readonly event?: number;
}

/** A whole script that helps only a player who hesitates. It is never saved, so it can come again. */
export function idleHint({ key, after = OPT_IDLE_DELAY_TIME, help, until = key, event }: Hint): GuideStep[] {
  return [
    GUD.setBlockEnabled(false),
    GUD.waitForMsg(key, after, TAG_END),
    ...help,
    GUD.waitForMsg(until),
    GUD.hideAll(),
    TAG_END,
    ...(event ? [GUD.pointEvent(event)] : []),
    GUD.close(),
  ];
}
