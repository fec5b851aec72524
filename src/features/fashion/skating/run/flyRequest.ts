import type { EffectId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { OPTION, PROP, tween } from '../../../../core/motion/tween';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Sprite } from '../../../../platform';
import { middleOf, placeIn } from '../../../../ui/helper/places';
import { readingTime } from '../../../../ui/helper/readingTime';

/** The effect at the counter when the request arrives there. */
export const REACHED: EffectId = '132';
const REACHED_SECONDS = 2;

/** Shows what the player has to do, and lets it fly to the node that counts it. */
export function flyRequest(request: Sprite, counter: Sprite, done: Done) {
  Object.assign(request, PROP.SCALE0, { visible: true });
  const { x, y } = placeIn(request.parent!, counter);
  tween(request, true)
    .delay(0.6)
    .to(0.3, PROP.SCALE1, OPTION.BACK_OUT)
    .delay(readingTime(request))
    .to(0.3, { x, y, ...PROP.SCALE0 })
    .hide()
    .call(() => {
      mgrAlert.playParticleEffect(REACHED, middleOf(counter), REACHED_SECONDS);
      done();
    })
    .start();
}
