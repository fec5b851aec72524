/** The doll's poses on the large pictures of suits. `npm run taken` photographs her. */
import { arm, arms, body, onRight, together } from '../models/clips/moves';
import type { Pose } from '../models/clips/pose';

export interface Posture {
  readonly pose: Pose;
  /** With "joy" her eyes are closed. */
  readonly mood: 'calm' | 'joy' | 'laugh' | 'amazed';
  /** How many degrees she is turned to the side. */
  readonly turn: number;
}

export const posture = (mood: Posture['mood'], turn: number, ...poses: readonly Pose[]): Posture => ({
  pose: together(...poses),
  mood,
  turn,
});

export const postures = {
  curtsy: posture('joy', 6, arms.skirt, body.curtsy),
  invites: posture('laugh', -10, arm.out, onRight(arm.chest), body.lean),
  waves: posture('laugh', 8, arm.wave, onRight(arm.hip), body.leanAway),
  cheeks: posture('laugh', 4, arms.cheek, body.lean, body.legBack),
  proud: posture('calm', 22, arm.hip, onRight(arm.back), body.lean),
  leaps: posture('laugh', 10, arms.out, body.legBack, body.up),
  cheers: posture('joy', 0, arm.up, onRight(arm.hip), body.lean),
  dreams: posture('calm', -14, arm.chest, onRight(arm.out), body.up, body.tiptoe),
  shows: posture('laugh', 12, arms.open, body.leanAway),
  shy: posture('joy', -8, arms.back, body.low, body.lean),
  wonders: posture('amazed', 6, arm.cheek, onRight(arm.skirt), body.leanAway),
} satisfies Record<string, Posture>;
