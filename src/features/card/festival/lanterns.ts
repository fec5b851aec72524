/** The lanterns that buy festival cards, as several screens show them. */
import type { CardId } from '../../../contracts/rows';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import type { Label } from '../../../platform';
import type { UIBarMask } from '../../../ui/components/UIBarMask';
import type { UIButton } from '../../../ui/components/UIButton';
import { setBreathing } from '../../../ui/effects/loops';
import { showCount } from '../../../ui/helper/showCount';
import { CARD_ITEM } from '../constants';
import { mgrCard } from '../mgrCard';

/** The cards among which the player chooses. */
export function festivalCards(): readonly CardId[] {
  const config = db.get_card_festival_config_db(1);
  return mgrCard.isNewYearEdition() ? config.newYearRewardCardIds : config.rewardCardIds;
}
/** Shows how many lanterns the player has, and how many the next card costs. */
export function showLanterns(bar: UIBarMask, label: Label) {
  const count = models.mItem.getItemCount(CARD_ITEM.festivalItem);
  const cost = db.get_card_festival_config_db(1).rewardCost;
  showCount(bar, label, count, cost);
}
/** Shows the button to the cards if there are enough lanterns for one, and returns whether there are. */
export function showWayToCards({ node }: UIButton): boolean {
  const isEnough = mgrCard.checkIfRewardSGR();
  node.visible = isEnough;
  setBreathing(node, isEnough);
  return isEnough;
}
