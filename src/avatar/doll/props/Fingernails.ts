import type { ModelId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { mgrRes } from '../../../core/load/mgrRes';
import { registry } from '../../../core/registry';
import { db } from '../../../data/tables/db';
import { GModel } from '../../../render/models/GModel';
import type { ManicureStageRow } from '../../../tables/manicure';
import type { LivingDoll } from '../LivingDoll';

/** The doll's nails, as the last visitor of the nail shop wanted them. */
export class Fingernails {
  private readonly nails = new Map<number, GModel>();

  constructor(private readonly doll: LivingDoll) {}

  refresh() {
    const look = registry.mgrGame.getUsedManicureStageData();
    if (!this.doll.isInit || !look) return;
    for (const { id, modelId } of Object.values(db.get_manicure_model_db_map())) {
      const nail = this.nails.get(id) ?? this.create(modelId);
      this.nails.set(id, nail);
      this.paint(nail, look);
    }
  }
  private create(modelId: ModelId) {
    const nail = _G.poolManager.get(GModel, modelId);
    this.doll.baseBody.addToChild(nail.modelDb?.attachNode ?? '', nail);
    nail.initPart();
    return nail;
  }
  private paint(nail: GModel, { modelMaps }: ManicureStageRow) {
    const url = modelMaps[nail.modelId];
    if (!url) return;
    nail.callIfLoaded(() =>
      mgrRes.loadTexture2D(url, (texture) => {
        const isCurrent = registry.mgrGame.getUsedManicureStageData()?.modelMaps[nail.modelId] === url;
        if (texture && isCurrent && !nail.isDisposed) nail.sharedMaterial.albedoTexture = texture;
      }),
    );
  }

  clear() {
    for (const nail of this.nails.values()) _G.poolManager.put(nail);
    this.nails.clear();
  }
}
