/*
 * Puts the icon of a row's reward card into the place it is given, while subclasses supply the
 * rows and the family.
 */
import type { CardId } from '../../../contracts/rows';
import { db } from '../../../data/tables/db';
import type { Sprite } from '../../../platform';
import type { CardBossRow } from '../../../tables/card-stages';
import { BossPanel } from './BossPanel';

/** Opponents who are fought for a card. A try is free. */
export abstract class CardBossPanel<Row extends CardBossRow & { rewardCardId: CardId }> extends BossPanel<Row> {
  protected showReward(place: Sprite, { rewardCardId }: Readonly<Row>) {
    const icon = db.get_card_db(rewardCardId)?.icon;
    // Without a card row or an icon, the place keeps its picture.
    if (icon) place.getChildByName('spriteReward')?.loadImage(icon);
  }
}
