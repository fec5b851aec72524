/** The pose and mood of each character who can be under contract, for her picture. `npm run taken` photographs her. */
import { arm, arms, body, onRight, together } from '../models/clips/moves';
import type { Pose } from '../models/clips/pose';
import type { Contracted } from '../models/wardrobe/characters';
import type { Posture } from './poses';

/** One arm. */
const wide: Pose = { armL: [0, -10, 8], elbowL: [-10, 0, 22], handL: [0, 0, 20] };
const high: Pose = { armL: [0, -10, 62], elbowL: [0, 0, 40], handL: [0, 0, 10] };
const offering: Pose = { armL: [-10, -30, 0], elbowL: [-40, 0, 40], handL: [-30, 0, 20] };
const greeting: Pose = { armL: [0, -10, -8], elbowL: [-40, 0, 118] };
const atChin: Pose = { armL: [-26, -20, -34], elbowL: [-120, 0, -30] };

const legAhead: Pose = { thighL: [-14, 6, 0], kneeL: [22, 0, 0], footL: [-4, 0, 0] };
export const legsCrossed: Pose = { thighR: [-6, 0, 10], kneeR: [10, 0, 0], footR: [6, 0, 0] };

export const stances = {
  offers: together(offering, onRight(arm.skirt), body.lean),
  hails: together(high, onRight(arm.hip), body.leanAway),
  cheers: together(high, onRight(high), body.legBack),
  glides: together(wide, onRight(wide), body.lean, legsCrossed),
  strolls: together(wide, onRight(arm.skirt), body.leanAway, legAhead),
  beckons: together(arm.wave, onRight(wide), body.lean, legAhead),
  greets: together(greeting, onRight(arm.hip), body.leanAway),
  welcomes: together(arms.open, body.lean, legAhead),
  curtsies: together(arms.skirt, body.curtsy),
  dreams: together(arms.chest, body.up, legsCrossed),
  promises: together(arm.chest, onRight(wide), body.leanAway, legsCrossed),
  hides: together(arms.back, body.lean, legsCrossed),
  wonders: together(arm.cheek, onRight(arm.skirt), body.lean, body.legBack),
  ponders: together(atChin, onRight(arm.chest), body.lean),
  proud: together(arm.hip, onRight(arm.back), body.lean, legAhead),
  blushes: together(arms.cheek, body.lean, body.legBack),
} satisfies Record<string, Pose>;

const stand = (stance: keyof typeof stances, mood: Posture['mood'], turn: number): Posture => ({
  pose: stances[stance],
  mood,
  turn,
});

/** By contract index. Neighbours in the lists have different poses. */
export const portraits: Readonly<Record<number, Posture>> = {
  0: stand('beckons', 'laugh', 8),
  1: stand('offers', 'laugh', 8),
  2: stand('strolls', 'laugh', -6),
  3: stand('glides', 'laugh', 6),
  4: stand('blushes', 'joy', 4),
  5: stand('promises', 'calm', 12),
  6: stand('curtsies', 'joy', 6),
  7: stand('proud', 'calm', 18),
  8: stand('hails', 'laugh', 0),
  9: stand('strolls', 'calm', -8),
  10: stand('ponders', 'calm', 10),
  11: stand('welcomes', 'laugh', 6),
  12: stand('cheers', 'joy', 0),
  13: stand('promises', 'laugh', -8),
  14: stand('greets', 'laugh', 6),
  15: stand('offers', 'calm', 16),
  16: stand('hides', 'joy', -14),
  17: stand('glides', 'joy', 10),
  18: stand('wonders', 'amazed', 6),
  19: stand('hails', 'joy', 8),
  20: stand('greets', 'calm', -6),
  21: stand('curtsies', 'laugh', -8),
  22: stand('welcomes', 'calm', 10),
  23: stand('dreams', 'laugh', 12),
  24: stand('blushes', 'laugh', -6),
  25: stand('strolls', 'laugh', 8),
  26: stand('curtsies', 'calm', 10),
  27: stand('glides', 'laugh', -6),
  28: stand('proud', 'laugh', 22),
  29: stand('hides', 'laugh', 12),
  30: stand('cheers', 'laugh', 4),
  31: stand('glides', 'joy', 6),
  32: stand('ponders', 'amazed', -6),
  33: stand('promises', 'laugh', 10),
  34: stand('glides', 'calm', -8),
  35: stand('greets', 'joy', 4),
  36: stand('offers', 'joy', 10),
  37: stand('beckons', 'joy', 6),
  101: stand('hails', 'laugh', 10),
  102: stand('welcomes', 'joy', -8),
} satisfies Record<Contracted, Posture>;

/** The large picture of the character's upper half. */
export const largeBustFile = (character: number) => `content/taken/busts/${character}.png`;
