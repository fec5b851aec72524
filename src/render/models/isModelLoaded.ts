import type { ModelId } from '../../contracts/rows';
import { mgrRes } from '../../core/load/mgrRes';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { db } from '../../data/tables/db';

/** Whether the file of a model is in memory, so that it can be shown at once. */
export const isModelLoaded = (id: ModelId) =>
  mgrRes.tryLoadRes(db.get_model_db(id)?.resPath ?? '', RES_TYPE.PREFAB3D) !== null;
