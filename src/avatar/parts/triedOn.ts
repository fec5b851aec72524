/**
 * A child tries on a hundred things in one visit, and each takes up to 10 MiB. The files of the last few are kept for
 * changing back and forth; older ones are freed.
 */
import type { ModelRow, PartId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { isUnused } from '../../core/pool/unusedFiles';
import { db } from '../../data/tables/db';
import { loader, Prefab3D } from '../../platform';
import { GModel } from '../../render/models/GModel';

const KEPT_PARTS = 2;

/** The parts that were replaced, the oldest first. */
const replaced = new Set<PartId>();

export function noteChange(before: PartId | undefined, now: PartId) {
  if (before) replaced.add(before);
  replaced.delete(now);
}

/** Notes a part that was loaded ahead. It is freed in its turn, unless the doll puts it on. */
export function noteUnworn(partId: PartId) {
  replaced.add(partId);
}

/** Does nothing while files load, because the screen that waits for them counts on those already in memory. */
export function freeTriedOnParts() {
  if (loader.isLoading) return;
  for (const partId of [...replaced].slice(0, -KEPT_PARTS)) {
    replaced.delete(partId);
    freePart(partId);
  }
}

/** Frees a part, except for what another doll or another part still shows. */
function freePart(partId: PartId) {
  const { viewList = [], bodyTextures = [] } = db.get_item_db(partId) ?? {};
  const views = viewList.flatMap((viewId) => db.get_model_db(viewId) ?? []);
  const own = [...views.map(({ resPath }) => resPath), ...bodyTextures];
  // Pictures that only the freed models used are unused afterwards, and so can be freed as well.
  const textures = loader.textures.filter((texture) => own.includes(texture.url) || !isUnused(texture));
  for (const view of views) freeModel(view);
  for (const texture of textures) if (texture.url && isUnused(texture)) texture.destroy();
}

function freeModel({ id, resPath }: ModelRow) {
  _G.poolManager.clean(GModel, id);
  const file = loader.getRes(resPath);
  if (file instanceof Prefab3D && isUnused(file)) file.destroy();
}
