/** What can happen in the toy theatre, as functions. The scenes are made of them, and `ToyStage` plays them. */
import type { AnimationId, ModelId, SoundId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { tween } from '../../../core/motion/tween';
import { mgrSound } from '../../../core/sound/mgrSound';
import { EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { Vector3 } from '../../../platform';
import type { GModel } from '../../../render/models/GModel';
import { Particle } from '../../../render/models/Particle';
import type { Triple } from '../../../tables/types';
import type { ToyStage } from './ToyStage';

/** The robot stands on the left, the kitten in the middle and the piggy bank on the right. */
export type ToyName = 'robot' | 'kitten' | 'pig';

/** Something that starts at once. Places are in metres, angles in degrees. */
export type Deed = (stage: ToyStage) => void;
/** Deeds that start this many seconds after the previous step. */
export type Step = readonly [seconds: number, ...deeds: readonly Deed[]];

/** A thing falls from above. Somebody sees it coming, somebody catches it, and then the scene goes on. */
export interface Scene {
  readonly thing: ModelId;
  readonly x: number;
  readonly z?: number;
  readonly turn?: Triple;
  /** The height at which the thing is caught. */
  readonly caughtAt: number;
  readonly seen: readonly Deed[];
  readonly caught: readonly Deed[];
  readonly next: readonly Step[];
}

export const FADE_SECONDS = 0.1;
const MOVE_SECONDS = 0.3;
const TIPPED = { localPositionY: 0.03, localPositionZ: 0.03, localRotationEulerY: 180 };
/** The healing stars. */
export const STARS = { effect: EFFECT_DB_ID.eff_role_mtr_cure, seconds: 5, linger: 1 };

const CLIPS: Readonly<Record<ToyName, (number: string) => AnimationId>> = {
  robot: (number) => `mtr_anim-idle${number}`,
  kitten: (number) => `tz_anim-idle${number}`,
  pig: (number) => `jz_anim-idle${number}`,
};
/** The clips of a toy are numbered from 1. */
export const clipOf = (toy: ToyName, number: number) => CLIPS[toy](`${number}`.padStart(2, '0'));

/** Plays the clips one after the other, and repeats the last one. */
export const plays =
  (name: ToyName, ...clips: readonly number[]): Deed =>
  ({ toys }) => {
    const toy = toys[name];
    // A model measures a fade as a share of the current clip.
    const present = toy.getAnimationDuration(toy.lastAnimationId) || 1;
    toy.playAnims(
      FADE_SECONDS / present,
      clips.map((clip) => clipOf(name, clip)),
      true,
    );
  };
/** The toy turns to one angle after the other, each in this many seconds. */
export const turns =
  (toy: ToyName, ...way: readonly (readonly [angle: number, seconds: number])[]): Deed =>
  ({ toys }) => {
    const turning = tween(toys[toy].transform);
    for (const [localRotationEulerY, seconds] of way) turning.to(seconds, { localRotationEulerY });
    turning.start();
  };
export const moves =
  (toy: ToyName, to: { readonly localPositionX?: number; readonly localPositionZ?: number }): Deed =>
  ({ toys }) =>
    tween(toys[toy].transform).to(MOVE_SECONDS, to).start();

export function showPart(toy: GModel, name: string, isShown: boolean) {
  toy.callIfLoaded(() => {
    const part = toy.getChild(name);
    if (part) part.active = isShown;
  });
}
/** A missing part is added to the toy. */
export const getsPart =
  (toy: ToyName, part: string): Deed =>
  ({ toys }) =>
    showPart(toys[toy], part, true);
/** From now on the thing is in a hand, at this place and angle. */
export const takes =
  (toy: ToyName, hand: 'L' | 'R', at: Triple, turn: Triple): Deed =>
  ({ toys, things }) => {
    const thing = things.at(-1);
    thing?.setParent(toys[toy].findChild(`Bip001 ${hand} Hand`));
    thing?.setPosition(...at);
    thing?.setRotation(...turn);
  };
/** The drink in a hand tips over. */
export const tips: Deed = ({ things }) => tween(things.at(-1)!.transform).to(MOVE_SECONDS, TIPPED).start();
/** The thing disappears. */
export const vanishes: Deed = ({ things }) => things.pop()?.dispose();
export const sounds =
  (...ids: readonly SoundId[]): Deed =>
  () => {
    for (const id of ids) mgrSound.playSound(id);
  };
/** Healing stars shine in front of a toy. */
export const getsWell =
  (toy: ToyName, at: Triple): Deed =>
  ({ toys }) =>
    _G.poolManager.get(Particle, STARS.effect).play(new Vector3(...at), STARS.seconds, STARS.linger, toys[toy].resNode);
