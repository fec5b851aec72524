/** The dressing show of the fate test: the doll turns while the magic grows, and then enjoys her new suit. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { gesture } from './gesture';
import { adores, adoresBack, arms, body, together, turned } from './moves';

/** The doll has turned around once when the suit changes. */
const ONCE_ROUND = turned(360);

export default {
  [ANIMATION_DB_ID.jiesuan_phzhanshi02]: gesture(4, [
    [0.45, together(arms.chest, body.low)],
    [1.05, together(arms.out, turned(180))],
    [1.7, together(arms.up, body.tiptoe, ONCE_ROUND)],
    [3.6, together(arms.up, body.up, ONCE_ROUND)],
    [4, ONCE_ROUND],
  ]),
  [ANIMATION_DB_ID.jiesuan_phjiesuan05]: gesture(4.2, [
    [0.5, together(arms.skirt, body.low)],
    [1.2, together(arms.skirt, body.curtsy)],
    [1.9, together(arms.open, body.tiptoe, body.up)],
    [2.6, adores],
    [3.3, adoresBack],
  ]),
} satisfies Record<string, ClipFile>;
