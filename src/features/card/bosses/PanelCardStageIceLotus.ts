/*
 * Supplies ChipBossPanel with the ice lotus rows, items and current card offer, while the base
 * class handles tickets, ads, progress and payment.
 */
import { db } from '../../../data/tables/db';
import { CARD_ITEM } from '../constants';
import { mgrCard } from '../mgrCard';
import { ChipBossPanel, type ChipFamily } from './ChipBossPanel';

/** On the frozen lake, the player wins chips for cards of the rarest kind. */
export class PanelCardStageIceLotus extends ChipBossPanel {
  protected readonly family: ChipFamily = {
    stage: 43008,
    chosen: [43004, 43005, 43006],
    traded: 43007,
    ticket: CARD_ITEM.iceLotusTicket,
    ticketAd: 'add_card_ice_lotus_ticket',
    chip: CARD_ITEM.iceLotusChip,
    previewOf: (iceLotusStageId) => ({ iceLotusStageId }),
  };

  protected rows() {
    return db.get_card_stage_ice_lotus_db_map();
  }
  protected trade() {
    const { cardIceLotusStageRewardCardIds: cards, cardIceLotusStageRewardNums: prices } = db.get_card_config_db(1);
    // One index picks from both lists, so they must keep the same order: index 1 pairs cards[1]
    // with prices[1]. A missing price becomes 0.
    const index = mgrCard.getCardIceLotusStageRewardIndex();
    return { cardId: cards[index], price: prices[index] ?? 0 };
  }
  protected offerNextCard() {
    mgrCard.addCardIceLotusStageRewardIndex();
  }
}
