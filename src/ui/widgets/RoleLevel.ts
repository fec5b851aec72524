import { MsgHandler } from '../../core/MsgHandler';
import { registry } from '../../core/registry';
import type { Label } from '../../platform';
import { CURRENCY } from '../../tables/items';

/** Shows the character's level on a bar and a label. */
export class RoleLevel {
  private readonly handlers = new MsgHandler();

  constructor(
    private readonly bar: { progress: number },
    private readonly label: Label,
  ) {
    this.handlers.registerMsg({
      ITEM_CHANGE: ({ itemId }) => {
        if (itemId === CURRENCY.experience) this.updateLevel();
      },
      UP_STATE_CHANGE: ({ itemId }) => {
        if (itemId === 'role_level') this.updateLevel();
      },
    });
    this.updateLevel();
  }

  updateLevel() {
    this.label.text = `${registry.mgrGame.getRoleLevel()}`;
    this.bar.progress = registry.mgrGame.getRoleProgress();
  }

  dispose() {
    this.handlers.stopProcMsg();
  }
}
