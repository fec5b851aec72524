import type { EffectId } from '../../../contracts/rows';
import type { Sprite3D } from '../../../platform';
import { ParticleNode } from '../../../render/models/ParticleNode';

/** Effects on a runner. Each slot holds one effect, which the next one replaces. */
export class EffectSlots<Slot extends string> {
  private readonly shown = new Map<Slot, ParticleNode>();

  constructor(private readonly parent: Sprite3D) {}

  show(slot: Slot, id: EffectId) {
    this.hide(slot);
    const effect = this.parent.addChild(new ParticleNode(id));
    effect.play();
    this.shown.set(slot, effect);
  }
  hide(slot: Slot) {
    this.shown.get(slot)?.destroy();
    this.shown.delete(slot);
  }
}
