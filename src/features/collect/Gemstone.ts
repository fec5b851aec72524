import type { ModelId } from '../../contracts/rows';
import { registry } from '../../core/registry';
import { mgrGame } from '../../hub/game/mgrGame';
import { GModel } from '../../render/models/GModel';
import { ParticleNode } from '../../render/models/ParticleNode';

/** The effect of a power, in place of the gem. */
export const POWER_EFFECTS = { 1: '210', 2: '217' } as const;

/** The gem or magic book that a character sleeps in. */
export class Gemstone extends GModel {
  /** Without `withPower`, it looks the same for every character. */
  constructor(modelId: ModelId, withPower = true) {
    super(modelId);
    this.create();
    this.initPaint();
    this.initAnimator();
    if (withPower) this.callIfLoaded(() => this.showPower());
  }
  private showPower() {
    const power = mgrGame.curRolePowerId;
    const place = this.findChild('gemstone');
    if (!power || !place) return;
    const gem = place.children[0];
    if (gem) gem.active = false;
    place.addChild(new ParticleNode(POWER_EFFECTS[power])).play();
  }
}

registry.Gemstone = Gemstone;
declare module '../../core/registry' {
  interface Registry {
    Gemstone: typeof Gemstone;
  }
}
