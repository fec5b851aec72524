import type { AnimationId } from '../../../contracts/rows';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';

const { zbs_xuanze01, zbs_xuanze02, zbs_xuanze03 } = db.ANIMATION_DB_ID;

/** How the two of a duel stand before the camera. */
export const POSES: readonly AnimationId[] = [zbs_xuanze01, zbs_xuanze02, zbs_xuanze03];
export const randomPose = (): AnimationId => randomOne(POSES)!;
