import { _G } from '../../../../core/_G';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Sprite } from '../../../../platform';
import type { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { middleOf } from '../../../../ui/helper/places';

const AROUND = { effect: '197', below: 100 } as const;
const SPARKLE = { effect: '196', seconds: 1, linger: 0.5 } as const;

/** Sparkles rise around a finished hand. */
export const sparkleAround = (panel: PanelBase3D, node: Sprite) =>
  panel.playEffectOn(AROUND.effect, node, 0, AROUND.below);

/** Something on the hand has changed, or a step is finished. */
export function sparkleAt(node: Sprite) {
  if (!node.destroyed && _G.effectScene) {
    mgrAlert.playParticleEffect(SPARKLE.effect, middleOf(node), SPARKLE.seconds, SPARKLE.linger);
  }
}
