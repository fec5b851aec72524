import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';

/** Seconds in which the last screen has closed, and whatever it leads to has begun to load. */
const SETTLED = 2;

/**
 * The next screen cannot be had. Should the last one have closed for it, so that nothing is left, the player goes home. One
 * who has no doll yet has no home, and starts anew.
 */
export function leadHomeIfLost() {
  Timer.callLater(SETTLED, () => {
    const isSomewhere = [PANEL_LAYER.UI, PANEL_LAYER.FUNCTION].some((layer) => mgrPanel.peekStack(layer));
    if (!isSomewhere && registry.mgrGame.contractIndex !== null) registry.mgrGame.tryEnterMain();
  });
}
