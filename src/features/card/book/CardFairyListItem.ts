/*
 * Draws one candidate guardian for a given card and reports taps to the list's owner. The row
 * keeps only the guardian's id; the rate, the recommendation and the lock are asked for again at
 * each refresh, and the owner says whether the row is focused.
 */
import type { CardId, ContractIdx } from '../../../contracts/rows';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrCard } from '../mgrCard';

const NODES = {
  cc_spriteIcon: 'Sprite',
  cc_labelPowerPromotionRate: 'Label',
  cc_spriteFocus: 'Sprite',
  cc_spriteLock: 'Sprite',
  cc_spriteRecommend: 'Sprite',
} as const;

/** A character who can guard a card, with the power that she would add. */
export class CardFairyListItem extends withNodes(
  ViewBase<{ readonly fOnClickItem: (guardian: ContractIdx) => void }>,
  NODES,
) {
  private guardian: ContractIdx = 0;

  override onCreateComplete() {
    addScrollViewClick(this.spriteIcon, () => this.context.fOnClickItem(this.guardian));
  }
  refreshItem(guardian: ContractIdx, cardId: CardId, isFocused: boolean) {
    // Set before the nodes may be loaded. The tap handler reads this field when it fires, so a row
    // that is refreshed for another guardian reports the new one.
    this.guardian = guardian;
    this.callIfLoaded(() => {
      this.labelPowerPromotionRate.text = `仙力+${mgrCard.getPromotionRateByCardRoleIdAndCardId(cardId, guardian)}%`;
      this.spriteIcon.loadImage(db.get_role_contract_db(guardian)?.headIcon);
      this.spriteFocus.visible = isFocused;
      this.spriteRecommend.visible = mgrCard.getHighestCardRoleIdBuyCardId(cardId) === guardian;
      this.spriteLock.visible = !mgrGame.isContractUnlock(guardian);
    });
  }
}
