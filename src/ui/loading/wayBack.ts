import type { Done } from '../../contracts/shared';
import { PROP, tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import { Image, type XY } from '../../platform';
import type { PanelBase } from '../base/PanelBase';
import { addClickEvent } from '../helper/taps';

export const BACK_SIGN = 'res/ui/kit/round_back.png';
/** Seconds after which the player may give up waiting. */
const PATIENCE = 5;

/** In her first run the fingers lead her on: if she turned back, she would lose them. */
function canTurnBack() {
  const { mgrGame, mgrGuide } = registry;
  return mgrGame.contractIndex !== null && (mgrGuide.isSkipAll || mgrGuide.isAllGuideFinished());
}

/**
 * On a bad line nobody is held by a screen that loads: after a while there is a way back. `find` gives what leads back, or
 * null while nothing does.
 */
export function offerWayBack(panel: PanelBase, place: XY, find: () => Done | null) {
  const addButton = () => {
    const button = panel.resNode.addChild(new Image());
    Object.assign(button, { name: 'wayBack', skin: BACK_SIGN, anchorX: 0.5, anchorY: 0.5, alpha: 0, ...place });
    tween(button).to(0.3, PROP.ALPHA1).start();
    addClickEvent(button, () => find()?.());
    return button;
  };
  let button: Image | null = null;
  const look = () => {
    const isOpen = !panel.isClosing && canTurnBack() && find() !== null;
    if (isOpen) button ??= addButton();
    // The screen may stay for somebody else, who cannot do without his files.
    button?.setVisible(isOpen);
  };
  panel.scheduleOnce(PATIENCE, () => panel.schedule(1, look));
}
