/** The vocabulary for the scenes of the toy theatre. The scenes are data, and `ToyStage` plays them. */
import type { AnimationId, ModelId, SoundId } from '../../../contracts/rows';

/** The robot stands on the left, the kitten in the middle and the piggy bank on the right. */
export type ToyName = 'robot' | 'kitten' | 'pig';
export type Three = readonly [x: number, y: number, z: number];
export type Hand = 'L' | 'R';

/** Something that starts at once. Places are in metres, angles in degrees. */
export type Deed =
  | { readonly does: 'plays'; readonly toy: ToyName; readonly clips: readonly AnimationId[] }
  | { readonly does: 'turns'; readonly toy: ToyName; readonly way: readonly Turn[] }
  | { readonly does: 'moves'; readonly toy: ToyName; readonly x?: number; readonly z?: number }
  | { readonly does: 'getsPart'; readonly toy: ToyName; readonly part: string }
  | { readonly does: 'takes'; readonly toy: ToyName; readonly hand: Hand; readonly at: Three; readonly turn: Three }
  | { readonly does: 'tips' }
  | { readonly does: 'vanishes' }
  | { readonly does: 'sounds'; readonly sound: SoundId }
  | { readonly does: 'getsWell'; readonly toy: ToyName; readonly at: Three };

/** An angle that a toy turns to, in this many seconds. */
type Turn = readonly [angle: number, seconds: number];
/** Deeds that start this many seconds after the previous step. */
export type Step = readonly [seconds: number, ...deeds: readonly Deed[]];

/** A thing falls from above. Somebody sees it coming, somebody catches it, and then the scene goes on. */
export interface Scene {
  readonly thing: ModelId;
  readonly x: number;
  readonly z?: number;
  readonly turn?: Three;
  /** The height at which the thing is caught. */
  readonly caughtAt: number;
  readonly seen: readonly Deed[];
  readonly caught: readonly Deed[];
  readonly next: readonly Step[];
}

const CLIPS: Readonly<Record<ToyName, (number: string) => AnimationId>> = {
  robot: (number) => `mtr_anim-idle${number}`,
  kitten: (number) => `tz_anim-idle${number}`,
  pig: (number) => `jz_anim-idle${number}`,
};
/** The clips of a toy are numbered from 1. */
export const clipOf = (toy: ToyName, number: number) => CLIPS[toy](`${number}`.padStart(2, '0'));

/** Plays the clips one after the other, and repeats the last one. */
export const plays = (toy: ToyName, ...clips: readonly number[]): Deed => ({
  does: 'plays',
  toy,
  clips: clips.map((clip) => clipOf(toy, clip)),
});
export const turns = (toy: ToyName, ...way: readonly Turn[]): Deed => ({ does: 'turns', toy, way });
export const moves = (toy: ToyName, to: { readonly x?: number; readonly z?: number }): Deed => ({
  does: 'moves',
  toy,
  ...to,
});
/** A missing part is added to the toy. */
export const getsPart = (toy: ToyName, part: string): Deed => ({ does: 'getsPart', toy, part });
/** From now on the thing is in a hand, at this place and angle. */
export const takes = (toy: ToyName, hand: Hand, at: Three, turn: Three): Deed => ({
  does: 'takes',
  toy,
  hand,
  at,
  turn,
});
/** The drink in a hand tips over. */
export const tips: Deed = { does: 'tips' };
/** The thing disappears. */
export const vanishes: Deed = { does: 'vanishes' };
export const sounds = (...ids: readonly SoundId[]): Deed[] => ids.map((sound) => ({ does: 'sounds', sound }));
/** Healing stars shine in front of a toy. */
export const getsWell = (toy: ToyName, at: Three): Deed => ({ does: 'getsWell', toy, at });
