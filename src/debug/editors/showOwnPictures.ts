import { mgrRes } from '../../core/load/mgrRes';
import { db } from '../../data/tables/db';
import { CartoonMaterial } from '../../render/materials/CartoonMaterial';
import type { GModel } from '../../render/models/GModel';

/** Models that share a file have different pictures, which normally load only with the parts that the doll wears. */
export function showOwnPictures(model: GModel) {
  const pictures = new Map<number, string>();
  for (const { type, modelId, matIndex = 0, resPath } of Object.values(db.get_model_db_map())) {
    const isOwn = type !== 0 && modelId === model.modelId;
    if (isOwn && !pictures.has(matIndex)) pictures.set(matIndex, resPath);
  }
  for (const [slot, url] of pictures) {
    mgrRes.loadTexture2D(url, (texture) => {
      const material = model.callable ? model.renderer?.sharedMaterials[slot] : null;
      if (texture && material instanceof CartoonMaterial) material.albedoTexture = texture;
    });
  }
}
