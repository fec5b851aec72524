/**
 * The clips of the gift box that the guardians of the star signs bring. `models/clips/signs.ts` holds their hands under
 * it.
 */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import { smooth, TURN } from '../../models/shape/numbers';
import { loop, motion } from './motion';
import type { Props } from './props';

/** The box is a little in front of the guardian; from there it is moved into her hands. */
const PLACE = [0.04, 0.88, 0.18] as const;
const OPENING = 1.2;

export default {
  clips: {
    [ANIMATION_DB_ID.xingzuo_lihe_idle_xingzuo]: loop(3, (t) => {
      // Sometimes something inside knocks on the lid.
      const knock = smooth(0.55, 0.6, t) * (1 - smooth(0.78, 0.84, t));
      return {
        gift: {
          place: [PLACE[0], PLACE[1] + 0.008 * (1 - Math.cos(t * 2 * TURN)), PLACE[2]],
          turn: [0, 0, 3 * Math.sin(t * 12 * TURN) * knock],
          scale: 1.15,
        },
        'gift/lid': {
          place: [0, 0.02 * knock * Math.abs(Math.sin(t * 12 * TURN)), 0],
          turn: [0, 0, 5 * knock * Math.sin(t * 12 * TURN)],
        },
      };
    }),
    /** It crouches, and its lid flies off. */
    [ANIMATION_DB_ID.xingzuo_lihe_kai_xingzuo]: motion(OPENING, (_, second) => {
      const crouch = smooth(0, 0.16, second) * (1 - smooth(0.16, 0.26, second));
      const flying = Math.max(0, second - 0.2);
      const gone = smooth(0.85, OPENING, second);
      return {
        gift: { place: PLACE, turn: [0, 0, 0], scale: (1.15 - 0.16 * crouch) * (1 - 0.98 * gone) },
        'gift/lid': {
          place: [0.4 * flying, 1.5 * flying - 1.1 * flying ** 2, -0.3 * flying],
          turn: [-200 * flying, 0, -170 * flying],
        },
      };
    }),
  },
} satisfies Props;
