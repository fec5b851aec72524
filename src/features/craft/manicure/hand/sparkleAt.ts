import { _G } from '../../../../core/_G';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Sprite } from '../../../../platform';
import { getSelfGlobalPos } from '../../../../ui/helper/places';

const SPARKLE = { effect: '196', seconds: 1, linger: 0.5 } as const;

/** Something on the hand has changed, or a step is finished. */
export function sparkleAt(node: Sprite) {
  if (!node.destroyed && _G.effectScene) {
    mgrAlert.playParticleEffect(SPARKLE.effect, getSelfGlobalPos(node), SPARKLE.seconds, SPARKLE.linger);
  }
}
