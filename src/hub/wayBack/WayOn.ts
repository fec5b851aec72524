import type { Done } from '../../contracts/shared';
import type { PanelBase } from '../../ui/base/PanelBase';
import { mgrGame } from '../game/mgrGame';

/**
 * Leads on when its screen has closed, unless another scene has begun, which leads on itself. A screen creates it in
 * `buildUi`: `new WayOn(this)`.
 */
export class WayOn {
  /** Whether closing the screen leads on. */
  isOpen = true;

  constructor(screen: PanelBase, go: Done = () => mgrGame.tryEnterMain()) {
    screen.registerMsg({
      JUMP_PANEL_BEFORE: () => {
        this.isOpen = false;
      },
    });
    screen.onEnded = () => {
      if (this.isOpen) go();
    };
  }
}
