import type { AnimationId } from '../../contracts/rows';
import { randomOne } from '../../core/tools/picks';
import { db } from '../../data/tables/db';

const { zbs_xuanze01, zbs_xuanze02, zbs_xuanze03 } = db.ANIMATION_DB_ID;

/** The poses of the opponents in a duel, and of the dolls in the magic mirror. */
export const POSES: readonly AnimationId[] = [zbs_xuanze01, zbs_xuanze02, zbs_xuanze03];
export const randomPose = (): AnimationId => randomOne(POSES)!;
