import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { Image, type XY } from '../../platform';
import type { PanelBase } from '../base/PanelBase';
import { fadeIn } from '../effects/entrances';
import { addClickEvent } from '../helper/taps';

export const BACK_SIGN = 'res/ui/kit/round_back.png';
/** After this many seconds, the player may stop waiting. */
const PATIENCE = 5;

/** In the first run the guides lead the player on: if she turned back, she would lose them. */
function canTurnBack() {
  const { mgrGame, mgrGuide } = registry;
  return mgrGame.contractIndex !== null && mgrGuide.isTutorialOver;
}

/**
 * On a bad connection, no loading screen traps the player: after a while there is a way back. `find` returns what leads
 * back, or null while nothing does.
 */
export function offerWayBack(panel: PanelBase, place: XY, find: () => Done | null) {
  const addButton = () => {
    const button = panel.resNode.addChild(new Image());
    Object.assign(button, { name: 'wayBack', skin: BACK_SIGN, anchorX: 0.5, anchorY: 0.5, ...place });
    fadeIn(button);
    addClickEvent(button, () => {
      find()?.();
      _G.sendMsg('TURNED_BACK');
    });
    return button;
  };
  let button: Image | null = null;
  const look = () => {
    const isOpen = !panel.isClosing && canTurnBack() && find() !== null;
    if (isOpen) button ??= addButton();
    // The screen may stay for another wait, which the player cannot skip.
    button?.setVisible(isOpen);
  };
  panel.scheduleOnce(PATIENCE, () => panel.schedule(1, look));
}
