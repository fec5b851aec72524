/** What the doll does on her walk through the summer, besides walking. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import { gesture } from './gesture';
import { arm, arms, body, onRight, together } from './moves';

export default {
  /** The doll trips, waves her arms, and finds her balance again. */
  [ANIMATION_DB_ID.zouxiu_diedao_zouxiu_diedao]: gesture(1.1, [
    [0.15, together(arms.out, body.crouch, body.lean)],
    [0.35, together(arm.up, onRight(arm.out), body.crouch, body.leanAway)],
    [0.55, together(arm.out, onRight(arm.up), body.crouch, body.lean)],
    [0.8, together(arms.out, body.up)],
    [1.09, {}],
  ]),
};
