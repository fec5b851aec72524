/** What the doll shows at home when the quests of the new year have given it to her. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import { gesture } from './gesture';
import { adoresBack, arm, arms, body, cheer, onRight, together, wavesBack } from './moves';

export default {
  // The doll folds her hands and wishes luck.
  'zjm_xinnian-songfu': gesture(3.6, [
    [0.6, arms.chest],
    [1.1, together(arms.chest, body.bow)],
    [1.7, arms.chest],
    [2.2, together(arms.chest, body.bow)],
    [2.9, together(arms.open, body.tiptoe)],
  ]),
  // The doll lifts an invisible lantern, and follows it with her eyes.
  'zjm_xinnian-denglong': gesture(3.8, [
    [0.7, together(onRight(arm.wave), arm.hip, body.lookAway)],
    [1.5, wavesBack],
    [2.4, together(onRight(arm.up), arm.skirt, body.up)],
    [3.1, together(onRight(arm.up), arm.skirt, body.tiptoe, body.up)],
  ]),
  // Fireworks: the doll covers her ears, and cheers.
  'zjm_xinnian-yanhua': gesture(3.6, [
    [0.5, together(arms.cheek, body.crouch)],
    [1.1, adoresBack],
    [1.7, cheer],
    [2.1, together(arms.up, body.crouch)],
    [2.6, cheer],
    [3, together(arms.out, body.crouch)],
  ]),
} satisfies Record<string, ClipFile>;
