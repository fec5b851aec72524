import type { ItemId } from '../../contracts/rows';
import { db } from '../../data/tables/db';
import type { Sprite } from '../../platform';
import { ParticleNode } from '../../render/models/ParticleNode';
import type { PanelBase3D } from '../../ui/base/PanelBase3D';

/** The picture of a title with its glitter. Titles are earned in the characters' houses. */
export class TitleBanner {
  private glitter: ParticleNode | null = null;

  /** `scale` is the size of the glitter. */
  constructor(
    private readonly panel: PanelBase3D & { readonly imageTitle: Sprite },
    private readonly scale: number,
  ) {}

  show(titleId: ItemId) {
    const { panel } = this;
    const { textureUrl, effectId } = db.get_role_house_stage_title_db_map()[titleId] ?? {};
    panel.imageTitle.loadImage(textureUrl);
    if (this.glitter) this.glitter.active = false;
    if (!textureUrl || !effectId) return;
    if (this.glitter?.effectId !== effectId) {
      this.glitter?.dispose();
      this.glitter = ParticleNode.over(panel, effectId, panel.imageTitle, this.scale);
      this.glitter.play();
    }
    this.glitter.active = true;
  }
}
