/** What a theme must contain: the look of each thing on the track, and of everything beside it. */
import type { HurdleKind, PrizeKind } from './course';
import type { ThemeSource } from './workshop';

/** The sides of the track are built in sections of this length, from z = 0 towards -z. */
export const STRETCH = 40;
/** The ice is this wide; scenery is beyond it. */
export const WIDTH = 4.6;

type SceneryName = 'sides1' | 'sides2' | 'sky' | 'start' | 'finish' | 'stage';
export type ThingName = HurdleKind | PrizeKind | SceneryName;

export type Theme = ThemeSource<ThingName>;
