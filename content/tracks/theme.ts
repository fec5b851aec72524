/** What a theme has to give: the look of each thing on the track, and of all that stands beside it. */
import type { LightPlan } from '../rooms/build/light';
import type { Piece } from '../rooms/build/piece';
import type { HurdleKind, PrizeKind } from './course';

/** The sides of the track are built in stretches of this length, from z = 0 towards -z. */
export const STRETCH = 40;
/** The ice is so wide; scenery stands beyond it. */
export const WIDTH = 4.6;

export type SceneryName = 'sides1' | 'sides2' | 'sky' | 'start' | 'finish' | 'stage';
export type ThingName = HurdleKind | PrizeKind | SceneryName;

export interface Theme {
  readonly light: LightPlan;
  /** The colour of the ground beside the track. */
  readonly ground: string;
  readonly things: Readonly<Record<ThingName, readonly Piece[]>>;
}
