import type { Done } from '../../contracts/shared';
import { MsgHandler } from '../../core/MsgHandler';
import { mgrGame } from '../game/mgrGame';

/**
 * Leads on when its screen closes, unless another scene has begun, which leads on itself. A screen creates it in
 * `buildUi`: `this.own(new WayOn())`.
 */
export class WayOn {
  /** Whether closing the screen leads on. */
  isOpen = true;
  private readonly messages = new MsgHandler();

  constructor(private readonly go: Done = () => mgrGame.tryEnterMain()) {
    const JUMP_PANEL_BEFORE = () => {
      this.isOpen = false;
    };
    this.messages.registerMsg({ JUMP_PANEL_BEFORE });
  }
  dispose() {
    this.messages.stopProcMsg();
    if (this.isOpen) this.go();
  }
}
