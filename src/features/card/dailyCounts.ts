/** What each day gives in the card game. */
import { DailyCount } from '../../data/models/DailyCount';
import { db } from '../../data/tables/db';
import { CARD_ITEM } from './constants';
import { SAVED } from './saved';

/**
 * As functions, these look up the row at each call, so defining them needs no loaded table.
 */
const config = () => db.get_card_config_db(1);
const festival = () => db.get_card_festival_config_db(1);

// The results of these three calls are not kept; they matter for what they do when the module is
// imported.
DailyCount.ofItem(CARD_ITEM.ticket, () => config().dailyRecoveryCardTicketNum);
DailyCount.ofItem(CARD_ITEM.specialTicket, () => config().dailyRecoveryCardSpecialTicketNum);
DailyCount.ofItem(CARD_ITEM.iceLotusTicket, () => config().dailyRecoveryCardIceLotusTicketNum);
export const trades = DailyCount.saved(SAVED.card_deal_count, () => festival().dailyDealCount);
export const changesOfTrader = DailyCount.saved(
  SAVED.card_deal_change_enemy_count,
  () => festival().dailyDealChangeEnemyCount,
);
