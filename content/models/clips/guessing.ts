/** The doll shows what she has on her back. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { gesture } from './gesture';
import { arms, body, together, turned } from './moves';

/**
 * Between 1 and 1.7 seconds she turns only from 170 to 190 degrees, so her back stays in view. The
 * key at 3.19 holds the full turn; without it she would unwind from 2.8 on.
 */
export default {
  [ANIMATION_DB_ID.zouxiu_show_hxz]: gesture(3.2, [
    [0.4, together(arms.skirt, body.crouch)],
    [1, together(arms.out, body.tiptoe, turned(170))],
    [1.7, together(arms.out, body.look, turned(190))],
    [2.3, together(arms.open, body.tiptoe, turned(360))],
    [2.8, together(arms.open, body.lean, turned(360))],
    [3.19, turned(360)],
  ]),
} satisfies Record<string, ClipFile>;
