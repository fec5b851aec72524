import { registry } from '../../core/registry';
import { randomOne } from '../../core/tools/picks';
import { db } from '../../data/tables/db';
import type { Sprite } from '../../platform';
import { playBreathe } from '../../ui/effects/loops';
import { addClickEvent } from '../../ui/helper/taps';

/**
 * Shows one of the gift bags that lie around in the lessons, while there is a character to win. `head` is for the
 * picture of the character whose pieces are in the bag.
 */
export function showGiftBag(bags: readonly Sprite[], head?: Sprite) {
  const shown = showWinner(head) ? randomOne(bags) : null;
  for (const bag of bags) {
    bag.visible = bag === shown;
    addClickEvent(bag, () =>
      registry.mgrCollect.tryShowRoleReward(false, () => {
        if (bag.destroyed) return;
        bag.visible = false;
        showWinner(head);
      }),
    );
  }
  if (shown) playBreathe(shown);
}

/** Returns false if nobody is left to win. */
function showWinner(head?: Sprite): boolean {
  const winner = registry.mgrCollect.roleInGiftBags;
  if (head) {
    head.visible = winner !== undefined;
    head.loadImage(db.get_role_contract_db(winner)?.headIcon);
  }
  return winner !== undefined;
}
