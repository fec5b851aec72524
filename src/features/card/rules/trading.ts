/** Who trades cards with the player, and what an offer is worth. */
import type { CardId } from '../../../contracts/rows';
import { FileRecord } from '../../../core/save/FileRecord';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import type { CardDealEnemyRow } from '../../../tables/cards';
import { SAVED, type Trader } from '../saved';
import { getCardInfo, getCardNum } from './collection';

/** The trader of the tutorial. */
const FIRST_TRADER = 124;
/** How many traders come in a fixed order, each with a festival card. */
const FIXED_TRADERS = 3;

/** The current trader, if there is one. */
export function getCardDealEnemyData(): Trader | null {
  return FileRecord.getData(SAVED.card_deal_enemy_data);
}
/** Brings a new trader. */
export function randomDealEnemyData(): Trader | null {
  const row = mgrGuide.isGuiding ? db.get_card_deal_enemy_db(FIRST_TRADER) : nextTrader();
  const name = randomOne(Object.values(db.get_rank_name_db_map()));
  const trader = row && name ? { nameId: name.id, cardIds: [...row.cardIds] } : null;
  FileRecord.setData(SAVED.card_deal_enemy_data, trader);
  return trader;
}
function nextTrader(): Readonly<CardDealEnemyRow> | null {
  const rows = Object.values(db.get_card_deal_enemy_db_map());
  const come = FileRecord.getData(SAVED.card_deal_enemy_random_count);
  if (come >= FIXED_TRADERS) return randomOne(rows);
  const festival = rows.filter(({ bOwnFestivalCard }) => bOwnFestivalCard);
  const next = festival[come];
  if (!next) return randomOne(festival);
  FileRecord.setData(SAVED.card_deal_enemy_random_count, come + 1);
  return next;
}

/** How much patience an offer costs. `percent` is the offer's value as a share of what the card costs. */
export function calcPatienceCost(percent: number): number {
  return db.get_card_deal_patience_mapping_db_arr().findLast((row) => row.percent <= percent)?.costPatience ?? 0;
}
/** What the offered cards are worth, and what the wanted card costs. */
export function calcDealScore(wanted: CardId, offered: readonly CardId[]): [offered: number, asked: number] {
  const worth = offered.reduce((sum, cardId) => sum + (getCardInfo(cardId)?.exchangeScore ?? 0), 0);
  return [worth, getCardInfo(wanted)?.targetScore ?? 0];
}
/** How many more copies of a card can be offered. The player always keeps one. */
export function getSpareCardNum(cardId: CardId, offered: readonly CardId[]): number {
  return getCardNum(cardId) - offered.filter((offeredId) => offeredId === cardId).length - 1;
}
