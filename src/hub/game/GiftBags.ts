import { registry } from '../../core/registry';
import { randomOne } from '../../core/tools/picks';
import { db } from '../../data/tables/db';
import type { Sprite } from '../../platform';
import { playBreathe } from '../../ui/effects/loops';
import { addClickEvent } from '../../ui/helper/taps';

/** The gift bags that lie around in the lessons. One of them is visible while there is a character to win. */
export class GiftBags {
  constructor(
    bags: readonly Sprite[],
    /** Shows which character's pieces are in the bag. */
    private readonly head?: Sprite,
  ) {
    const shown = this.showWinner() ? randomOne(bags) : null;
    for (const bag of bags) {
      bag.visible = bag === shown;
      addClickEvent(bag, () =>
        registry.mgrCollect.tryShowRoleReward(false, () => {
          if (bag.destroyed) return;
          bag.visible = false;
          this.showWinner();
        }),
      );
    }
    if (shown) playBreathe(shown);
  }
  private showWinner(): boolean {
    const winner = registry.mgrCollect.roleInGiftBags;
    if (this.head) {
      const row = db.get_role_contract_db_map()[winner ?? -1];
      this.head.visible = winner !== undefined;
      this.head.loadImage(row?.headIcon ?? '');
    }
    return winner !== undefined;
  }
}
