/** Codes of the cake-stacking game and its two editions. */
import { SPINE_DB_ID } from '../../data/constants/resourceIds';
import type { ValueOf } from '../../tables/types';

export const DOUFU_GAME_STATE = {
  EMPTY: 0,
  IDLE: 1,
  MOVE_IN: 2,
  MOVE_OUT: 3,
  MAKE_FINISH: 4,
  FAIL: 5,
  SUCCESS: 6,
  PARTNER_COME: 7,
  GET_CHIP: 8,
} as const;
export const PartnerState = { None: 0, Coming: 1, In: 2 } as const;

/** The eleven levels, and the endless edition. */
export const DOUFU_VERSION = { levels: 0, endless: 1 } as const;
export type DouFuVersion = ValueOf<typeof DOUFU_VERSION>;

/** Who dances on which cake, in each edition. */
export const DOUFU_VERSIONS = [
  { role: SPINE_DB_ID.q_daironghei, cake: SPINE_DB_ID.dangao },
  { role: SPINE_DB_ID.df_guilougongzhu, cake: SPINE_DB_ID.dangao1 },
] as const;
