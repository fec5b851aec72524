/** Steps and groups of steps that several scripts share. */
import type { GuideKey } from '../../../contracts/guide';
import { _G } from '../../../core/_G';
import type { XY } from '../../../platform';
import { OPT_IDLE_DELAY_TIME } from '../../constants';
import { GUDHelper } from '../../GUDHelper';
import * as GUD from '../GUD';
import { type GuideStep, TAG_END } from '../GuideScript';

/** Seconds in which the finger slides from one place to another. */
export const SLIDE_TIME = 1.5;
/** After this many seconds the hints of the classroom and of the card packs appear. */
export const LONG_IDLE_TIME = 3;

/** The offset of a bubble that covers the doll's hair, and not her face, where a camera shows only her head. */
export const aboveHerFace = () => -_G.canvasFitHeight / 2 - 190;

export const fromCenter = GUDHelper.getPosByCenterOffset;
export const moved = ({ x, y }: XY, byX: number, byY: number): XY => ({ x: x + byX, y: y + byY });

/** Makes the finger slide between two places, which are looked up when the step runs. */
export function slideFinger(places: () => readonly [from: XY, to: XY], isBackAndForth = false): GuideStep {
  return (guide) => guide.showFingerMoveAnim(...places(), isBackAndForth, SLIDE_TIME);
}
/** Makes the finger slide along a path, which is looked up when the step runs. */
export function traceFinger(path: () => readonly XY[], speed?: number, pause?: number): GuideStep {
  return (guide) => guide.showFingerMovePathAnim(path(), speed, pause);
}
/** The same at a calm speed, with a pause after each round. */
export const traceCalmly = (path: () => readonly XY[]) => traceFinger(path, 400, 2);

/** Clears the screen, and ends the guide for good when everything has faded. */
export const fadeAndSave = (seconds = 0.3) => [GUD.hideAll(), GUD.waitTime(seconds), GUD.closeAndSave()];

interface Hint {
  /** The key that reports that the player has acted. */
  readonly key: GuideKey;
  /** How many seconds the player has before the help appears. */
  readonly after?: number;
  readonly help: readonly GuideStep[];
  /** The key that ends the help, if it is a different one. */
  readonly until?: GuideKey;
  /** A statistics event, which is counted with or without the help. */
  readonly event?: number;
}

/** A complete script that helps only a player who hesitates. It is never saved, so it can come again. */
export function idleHint({ key, after = OPT_IDLE_DELAY_TIME, help, until = key, event }: Hint): GuideStep[] {
  return [
    GUD.setBlockEnabled(false),
    GUD.waitForMsg(key, after, TAG_END),
    ...help,
    GUD.waitForMsg(until),
    TAG_END,
    ...(event ? [GUD.pointEvent(event)] : []),
    GUD.close(),
  ];
}
