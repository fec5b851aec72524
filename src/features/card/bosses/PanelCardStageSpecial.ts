/*
 * Plugs the special stages into ChipBossPanel: it names the ticket, chip and statistics events,
 * and reads the current offer through an index that mgrCard keeps.
 */
import { db } from '../../../data/tables/db';
import { CARD_ITEM } from '../constants';
import { mgrCard } from '../mgrCard';
import { ChipBossPanel, type ChipFamily } from './ChipBossPanel';

/** On the stage of the stars, the player wins chips for cards of the third rarest kind. */
export class PanelCardStageSpecial extends ChipBossPanel {
  protected readonly family: ChipFamily = {
    stage: 35009,
    chosen: [35003, 35004, 35005],
    traded: 35008,
    ticket: CARD_ITEM.specialTicket,
    ticketAd: 'add_card_special_ticket',
    chip: CARD_ITEM.specialChip,
    previewOf: (specialStageId) => ({ specialStageId }),
  };

  protected rows() {
    return db.get_card_special_stage_db_map();
  }
  protected trade() {
    const { cardSpecialStageRewardCardIds: cards, cardSpecialStageRewardNums: prices } = db.get_card_config_db(1);
    const index = mgrCard.getCardSpecialStageRewardIndex();
    return { cardId: cards[index], price: prices[index] ?? 0 };
  }
  protected offerNextCard() {
    // Moves the offer on. The base class calls this after it has read the trade and taken the
    // chips, so the card being paid for does not change.
    mgrCard.addCardSpecialStageRewardIndex();
  }
}
