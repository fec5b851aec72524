import type { EffectId } from '../../../contracts/rows';
import { EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import type { XYZ } from '../../../platform';

/** One of the five locks on the rim of the round mirror. */
export interface MirrorLock {
  readonly lock: EffectId;
  /** The key of light that flies to the lock, and its rotation in degrees. */
  readonly trail: EffectId;
  readonly turn: XYZ;
  readonly burst: EffectId;
  readonly place: XYZ;
}
const at = (x: number, y: number, z = 0): XYZ => ({ x, y, z });

/** The locks, in the order in which keys open them. */
export const MIRROR_LOCKS: readonly MirrorLock[] = [
  {
    lock: EFFECT_DB_ID.e_jingzi_suo_green,
    trail: EFFECT_DB_ID.e_jingzi_trail_green,
    turn: at(0, 180, 180),
    burst: EFFECT_DB_ID.e_jingzi_once_boom_green,
    place: at(-0.02, 1.88),
  },
  {
    lock: EFFECT_DB_ID.e_jingzi_suo_blue,
    trail: EFFECT_DB_ID.e_jingzi_trail_blue,
    turn: at(180, 0, 0),
    burst: EFFECT_DB_ID.e_jingzi_once_boom_blue,
    place: at(-1.9, 0.23),
  },
  {
    lock: EFFECT_DB_ID.e_jingzi_suo_yellow,
    trail: EFFECT_DB_ID.e_jingzi_trail_yellow,
    turn: at(180, 180, 0),
    burst: EFFECT_DB_ID.e_jingzi_once_boom_yellow,
    place: at(1.88, 0.23),
  },
  {
    lock: EFFECT_DB_ID.e_jingzi_suo_purple,
    trail: EFFECT_DB_ID.e_jingzi_trail_purple,
    turn: at(0, 0, 0),
    burst: EFFECT_DB_ID.e_jingzi_once_boom,
    place: at(-1.2, -1.58),
  },
  {
    lock: EFFECT_DB_ID.e_jingzi_suo_red,
    trail: EFFECT_DB_ID.e_jingzi_trail_red,
    turn: at(0, 180, 0),
    burst: EFFECT_DB_ID.e_jingzi_once_boom_red,
    place: at(1.2, -1.58),
  },
];
