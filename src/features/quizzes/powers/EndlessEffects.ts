import type { EffectId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import type { Particle } from '../../../render/models/Particle';
import { middleOf } from '../../../ui/helper/places';

/** Effects that play in front of a panel as long as it is on top. */
export class EndlessEffects {
  private effects: Particle[] = [];

  /** Plays an effect at the place of the node. */
  add(id: EffectId, node: Sprite) {
    const effect = mgrAlert.playParticleForever(id, middleOf(node));
    if (effect) this.effects.push(effect);
  }
  onFocus(isFocused: boolean) {
    for (const effect of this.effects) {
      if (isFocused) effect.play();
      else effect.stop();
    }
  }
  dispose() {
    for (const effect of this.effects.splice(0)) _G.poolManager.put(effect);
  }
}
