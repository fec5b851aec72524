import type { AnimationId } from '../../contracts/rows';
import { mgrRes } from '../../core/load/mgrRes';
import { db } from '../../data/tables/db';

/** Whether a clip is in memory, so that a model can play it at once. */
export const isClipLoaded = (id: AnimationId) => mgrRes.tryLoadRes(db.get_animation_db(id)?.path ?? '') !== null;
