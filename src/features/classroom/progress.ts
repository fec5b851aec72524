import { OPTION, PROP, tween } from '../../core/motion/tween';
import { mgrAlert } from '../../hub/mgrAlert';
import type { Sprite } from '../../platform';

/** Shows the course's marks that have been reached, counted from 1. A new one pops up with a spark. */
export function showProgress(marks: readonly Sprite[], isReached: (mark: number) => boolean) {
  for (const [index, mark] of marks.entries()) {
    const isShown = isReached(index + 1);
    const isNew = isShown && !mark.visible;
    mark.visible = isShown;
    if (!isNew) continue;
    Object.assign(mark, PROP.SCALE0);
    const shine = () => {
      if (!mark.destroyed) mgrAlert.playParticleEffect('296', mark.localToGlobal({ x: 0, y: 0 }));
    };
    tween(mark, true).to(0.3, PROP.SCALE1_2).call(shine).delay(0.1).to(0.2, PROP.SCALE1, OPTION.SINE_OUT).start();
  }
}
