/** What must be in memory before the doll can wear something. */
import type { ModelId, PartId } from '../../contracts/rows';
import type { Outfit } from '../../contracts/shared';
import { mgrRes } from '../../core/load/mgrRes';
import type { ResLoader } from '../../core/load/ResLoader';
import { registry } from '../../core/registry';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../data/constants/resourceIds';
import { db } from '../../data/tables/db';
import { allParts, partsOf, typeOf, usualParts } from './outfits';

/** These clips load with the body. Otherwise the doll would stand stiffly with her arms spread until they arrive. */
const FIRST_CLIPS = [MODEL_ANIM.MAIN_IDLE, MODEL_ANIM.FACE_IDLE01, MODEL_ANIM.FACE_ZHAYAN];

export function addPartFiles(outfit: Outfit, loader: ResLoader, withBody: boolean, isTemporary: boolean) {
  if (withBody) {
    loader.addModelId(MODEL_DB_ID.body, MODEL_DB_ID.face);
    loader.addAnimationId(...FIRST_CLIPS);
  }
  loader.addForOnce(() => {
    for (const partId of partsOf(outfit)) {
      if (registry.mgrDIY.isDiy(partId, isTemporary)) addPaintedPart(partId, loader, isTemporary);
      else addPart(partId, loader);
    }
  });
}

/** Whether the file of a model, or of a picture that lies on one, is in memory. */
function isLoaded(modelId: ModelId) {
  const row = db.get_model_db(modelId);
  return !row || mgrRes.tryLoadRes(row.resPath) !== null;
}
export const isBodyLoaded = () => [MODEL_DB_ID.body, MODEL_DB_ID.face].every(isLoaded);

export function isPartLoaded(partId: PartId, isTemporary: boolean) {
  const { mgrDIY } = registry;
  const ownDesign = mgrDIY.isDiy(partId, isTemporary) && mgrDIY.getPartModelId(partId, isTemporary);
  return ownDesign ? isLoaded(ownDesign) : (db.get_item_db(partId)?.viewList ?? []).every(isLoaded);
}

/**
 * What the doll wears instead of a part whose files fail to load: the usual one of its type, or else any other. Parts
 * that she can do without, such as wings, are not replaced.
 */
export function sparePartFor(partId: PartId, lost: readonly PartId[]): PartId | undefined {
  const type = typeOf(partId);
  const usual = type !== undefined && usualParts()[type];
  if (!usual) return undefined;
  return [usual, ...allParts(type)].find((id) => !lost.includes(id));
}

function addPart(partId: PartId, loader: ResLoader) {
  const { viewList = [], bodyTextures = [], idleAnim } = db.get_item_db(partId) ?? {};
  for (const viewId of viewList) {
    const view = db.get_model_db(viewId);
    if (view?.type === 0) loader.addModelId(viewId);
    else if (view) loader.addTexture2D(view.resPath);
  }
  // Otherwise the skin of the previous clothes would show through for a moment.
  loader.addTexture2D(...bodyTextures);
  loader.addAnimationId(idleAnim);
}

/** Has the player's own design painted again, unless another doll wears it: then it stays, even if she goes. */
function addPaintedPart(partId: PartId, loader: ResLoader, isTemporary: boolean) {
  const { mgrDIY } = registry;
  loader.addModelId(mgrDIY.getPartModelId(partId, isTemporary));
  if (!mgrDIY.getPartPaintCommands(partId, isTemporary)) return;
  const { [partId]: painted } = isTemporary ? mgrDIY.tempMaterials : mgrDIY.cacheMaterials;
  if (painted?.isPainted) return loader.keepMade(painted);
  loader.addCall((next) => {
    const painting = mgrDIY.paintOf(partId, isTemporary);
    if (!painting) return next();
    loader.keepMade(painting);
    painting.whenPainted(next);
  });
}
