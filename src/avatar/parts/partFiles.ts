/** What must be in memory before the doll can wear something. */

import type { PartId } from '../../contracts/rows';
import type { Outfit } from '../../contracts/shared';
import type { ResLoader } from '../../core/load/ResLoader';
import { registry } from '../../core/registry';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { db } from '../../data/tables/db';
import { partsOf } from './outfits';
import { repaint } from './repaint';

/** Else she would stand stiff with spread arms until they come. */
const FIRST_CLIPS = [MODEL_ANIM.MAIN_IDLE, MODEL_ANIM.FACE_IDLE01, MODEL_ANIM.FACE_ZHAYAN];

export function addPartFiles(outfit: Outfit, loader: ResLoader, withBody: boolean, isTemporary: boolean) {
  if (withBody) {
    for (const id of [db.MODEL_DB_ID.body, db.MODEL_DB_ID.face]) loader.addModelId(id);
    for (const id of FIRST_CLIPS) loader.addAnimationId(id);
  }
  for (const partId of partsOf(outfit)) {
    if (registry.mgrDIY.isDiy(partId, isTemporary)) addPaintedPart(partId, loader, isTemporary);
    else addPart(partId, loader);
  }
}

function addPart(partId: PartId, loader: ResLoader) {
  const { viewList = [], bodyTextures = [], idleAnim } = db.get_item_db(partId) ?? {};
  for (const viewId of viewList) {
    const view = db.get_model_db(viewId);
    if (view?.type === 0) loader.addModelId(viewId);
    else if (view) loader.addTexture2D(view.resPath);
  }
  // Else the skin of the clothes before would shine through for a moment.
  for (const url of bodyTextures) if (url) loader.addTexture2D(url);
  if (idleAnim) loader.addAnimationId(idleAnim);
}

/** Her own design is painted again, step by step, unless that has been done before. */
function addPaintedPart(partId: PartId, loader: ResLoader, isTemporary: boolean) {
  const { mgrDIY } = registry;
  const modelId = mgrDIY.getPartModelId(partId, isTemporary);
  if (modelId) loader.addModelId(modelId);
  const commands = mgrDIY.getPartPaintCommands(partId, isTemporary);
  const materials = isTemporary ? mgrDIY.tempMaterials : mgrDIY.cacheMaterials;
  if (!commands || materials[partId]) return;
  loader.addCall((next) =>
    repaint(commands, (material) => {
      materials[partId] = material;
      next();
    }),
  );
}
