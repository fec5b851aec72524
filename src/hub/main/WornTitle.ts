/*
 * Each refresh looks up the worn title, puts its picture on the hub and reuses a single glitter
 * node, which is replaced only when the effect changes.
 */
import type { EffectId } from '../../contracts/rows';
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';
import { Vector3 } from '../../platform';
import { ParticleNode } from '../../render/models/ParticleNode';
import type { HubView } from './HubView';

const SCALE = 0.8;

/** The title that the player wears, with its glitter. Titles are earned in the characters' houses. */
export class WornTitle {
  private effectNode: ParticleNode | null = null;

  constructor(private readonly hub: HubView) {}

  refresh() {
    const id = registry.mgrRoleHouseStage.getWearTitleId();
    // Without an id, or without a row for it, both fields are undefined: the picture is cleared
    // and no glitter starts.
    const { textureUrl, effectId } = (id && db.get_role_house_stage_title_db_map()[id]) || {};
    this.hub.imageTitle.skin = textureUrl ?? '';
    // Hidden but kept, so that a later title with the same effect can turn it on again.
    if (this.effectNode) this.effectNode.active = false;
    if (textureUrl && effectId) this.glitter(effectId);
  }
  private glitter(effectId: EffectId) {
    // Also true the first time, because a null node gives undefined here.
    if (this.effectNode?.effectId !== effectId) {
      this.effectNode?.dispose();
      this.effectNode = this.create(effectId);
    }
    this.effectNode.active = true;
  }
  private create(effectId: EffectId) {
    const { scene3DEffect, cameraEffect, imageTitle } = this.hub;
    const node = scene3DEffect.root.addChild(new ParticleNode(effectId));
    node.transform.localScale = new Vector3(SCALE, SCALE, SCALE);
    node.followTarget(imageTitle, cameraEffect);
    node.play();
    return node;
  }
}
