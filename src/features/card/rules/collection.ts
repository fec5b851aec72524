/** The player's cards, and their guardians. */
import type { CardId, ContractIdx } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { isInEdition } from '../../../data/tables/editions';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type CardRow, CardType, type CardTypeId } from '../../../tables/cards';
import { CARD_ITEM, twoYearsCards } from '../constants';
import { cardRecord, changeCardRecord } from './record';

/** Statistics events: the player has got a card. Those of the second anniversary have an extra one. */
const GAINED = { any: 32000, ofAnniversary: 90009 };

/** A card's row. There is none for 0, which stands for an empty place. */
export function getCardInfo(cardId: CardId) {
  return db.get_card_db(cardId || undefined);
}
/** All cards of this edition, ordered by id. */
export function openCards(): Readonly<CardRow>[] {
  return Object.values(db.get_card_db_map()).filter(isInEdition);
}

/** How many copies of the card the player owns. */
export function getCardNum(cardId: CardId): number {
  return cardRecord().cardNums[cardId] ?? 0;
}
/** Whether the card is fully evolved, so that the player has no use for another copy. */
export function isFullyEvolved(cardId: CardId): boolean {
  const card = getCardInfo(cardId);
  return !!card && getCardNum(cardId) >= card.superEvolutionNum;
}
/**
 * Says that the player should take another card, if this one is fully evolved, and returns whether it is. If so is the
 * whole `choice`, she may take it for the item that the copy turns into.
 */
export function refuseSpare(cardId: CardId, choice?: readonly CardId[]): boolean {
  if (!isFullyEvolved(cardId) || choice?.every(isFullyEvolved)) return false;
  mgrAlert.alertDialog('这张卡牌已经满级啦，换一张吧~');
  return true;
}
/** How many copies of each fully evolved card have turned into items. */
const turned = new Map<CardId, number>();
/** How many copies the player has received: those that she owns, and those that have turned into items. */
export function getReceivedCardNum(cardId: CardId): number {
  return getCardNum(cardId) + (turned.get(cardId) ?? 0);
}

/** Gives the player one copy. If the card is fully evolved, the copy turns into an item. */
export function addCardNum(cardId: CardId) {
  const card = getCardInfo(cardId);
  if (!card) return;
  if (twoYearsCards.includes(cardId)) GameStatistics.statisCommonEvent(GAINED.ofAnniversary, cardId);
  if (isFullyEvolved(cardId)) {
    turned.set(cardId, (turned.get(cardId) ?? 0) + 1);
    models.mItem.addItem(...card.repeatReward);
  } else {
    turned.delete(cardId);
    setCardNum(cardId, getCardNum(cardId) + 1);
  }
  GameStatistics.statisCommonEvent(GAINED.any, cardId);
  _G.sendMsg('CARD_NUM_CHANGE');
}
/** Takes one copy away, if there is any. */
export function costCardNum(cardId: CardId) {
  const owned = getCardNum(cardId);
  if (owned <= 0) return;
  setCardNum(cardId, owned - 1);
  _G.sendMsg('CARD_NUM_CHANGE');
}
function setCardNum(cardId: CardId, count: number) {
  changeCardRecord((record) => {
    record.cardNums[cardId] = count;
  });
}

/** The cards that the player owns, lowest id first. */
export function getAllHadCard(): CardId[] {
  return Object.keys(cardRecord().cardNums)
    .map(Number)
    .filter((cardId) => getCardNum(cardId) > 0);
}
/**
 * The cards of a rarity of which the player has this many copies, lowest id first. For all rarities together, the
 * rarest come first.
 */
export function getCardIdsByType(type: CardTypeId | typeof CardType.ALL, minCount = 1): CardId[] {
  const cards = openCards().filter((card) => type === CardType.ALL || card.type === type);
  if (type === CardType.ALL) cards.sort((one, other) => other.type - one.type || other.id - one.id);
  return cards.map(({ id }) => id).filter((cardId) => getCardNum(cardId) >= minCount);
}
export function checkIfGetAllCardsByType(type: CardTypeId) {
  return openCards().every((card) => card.type !== type || getCardNum(card.id) > 0);
}

export function setCardFairy(cardId: CardId, guardian: ContractIdx) {
  changeCardRecord((record) => {
    record.cardsFairy[cardId] = guardian;
  });
  _G.sendMsg('CARD_NUM_CHANGE');
}
/** The guardian of a card, if it has one. */
export function getCardFairy(cardId: CardId): ContractIdx | undefined {
  return cardRecord().cardsFairy[cardId];
}

/** Whether the player has enough festival items for a festival card. */
export function checkIfRewardSGR() {
  return models.mItem.enoughItem(CARD_ITEM.festivalItem, db.get_card_festival_config_db(1).rewardCost);
}
