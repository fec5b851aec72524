import type { AnimationId } from '../../contracts/rows';
import { randomOne } from '../../core/tools/picks';
import { ANIMATION_DB_ID } from '../../data/constants/resourceIds';

const { zbs_xuanze01, zbs_xuanze02, zbs_xuanze03 } = ANIMATION_DB_ID;

/** The poses of the opponents in a duel, and of the dolls in the magic mirror. */
export const POSES = [zbs_xuanze01, zbs_xuanze02, zbs_xuanze03] as const;
export const randomPose = (): AnimationId => randomOne(POSES);
