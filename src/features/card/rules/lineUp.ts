/** The power of the player's cards, the three that she sends into a fight, and the orders in which lists show them. */
import type { CardId, ContractIdx } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { Mathf } from '../../../core/tools/Mathf';
import { mgrAlert } from '../../../hub/mgrAlert';
import { getAllHadCard, getCardFairy, getCardInfo, getCardNum } from './collection';
import { endLoans, lentCards, offeredCards } from './lentCards';
import { evolutionAt, evolutionRate, powerAt, repeatRate } from './power';
import { cardRecord, changeCardRecord } from './record';

/** The places of the line-up, one for each round. */
export const SLOTS = [1, 2, 3] as const;
export type Slot = (typeof SLOTS)[number];
export type LineUp = Record<Slot, CardId>;

/** The power of one of the player's cards. `withLent` includes the copies that are offered for the next fight. */
export function calcCardPower(cardId: CardId, withLent = false): number {
  const card = getCardInfo(cardId);
  if (!card) return 0;
  const lent = withLent ? offeredCards().find((offer) => offer.cardId === cardId) : undefined;
  const guardian = getCardFairy(cardId);
  const guardianRate = guardian === undefined ? 0 : getPromotionRateByCardRoleIdAndCardId(cardId, guardian);
  return powerAt(card, lent?.count ?? getCardNum(cardId), guardianRate);
}
/** The power of an opponent's card. Guardians add nothing to it. */
export function calcEnemyCardPower(cardId: CardId, copies: number): number {
  const card = getCardInfo(cardId);
  return card ? powerAt(card, copies) : 0;
}
/** How many percent of power the card gains by evolving with this many copies. */
export function getEvolutionCardPromotionRate(cardId: CardId, copies: number): number {
  const card = getCardInfo(cardId);
  return card ? evolutionRate(card, copies) : 0;
}
/** How many percent of power the card gains by the copies themselves. */
export function getRepeatCardPromotionRate(cardId: CardId, copies: number): number {
  const card = getCardInfo(cardId);
  return card ? repeatRate(card, copies) : 0;
}
/** How many percent of power a guardian adds to the card. */
export function getPromotionRateByCardRoleIdAndCardId(cardId: CardId, guardian: ContractIdx): number {
  const liked = getCardInfo(cardId)?.fairyPromotionRateContent ?? [];
  return liked.findLast(({ roleId }) => roleId === guardian)?.promotionRate ?? 0;
}
/** The guardian who adds most to the card, if any does. */
export function getHighestCardRoleIdBuyCardId(cardId: CardId): ContractIdx | undefined {
  const liked = getCardInfo(cardId)?.fairyPromotionRateContent ?? [];
  const highest = Math.max(0, ...liked.map(({ promotionRate }) => promotionRate));
  return highest > 0 ? liked.find(({ promotionRate }) => promotionRate === highest)?.roleId : undefined;
}
/** 0 for a plain card, 1 after one evolution, 2 after two. Without `copies`, the player's own count. */
export function getCardDegreeOfEvolution(cardId: CardId, copies?: number) {
  const card = getCardInfo(cardId);
  return card ? evolutionAt(card, copies || getCardNum(cardId)) : 0;
}

/** The card in each slot; 0 is an empty one. */
export function getInBattleCardInfo(): Readonly<LineUp> {
  return cardRecord().inBattleCardInfo;
}
export function setInBattleCards(lineUp: Readonly<LineUp>) {
  changeCardRecord((record) => {
    record.inBattleCardInfo = { ...lineUp };
  });
  _G.sendMsg('BATTLE_CARD_CHANGE');
}
export function checkInBattleCard(cardId: CardId) {
  return SLOTS.some((slot) => getInBattleCardInfo()[slot] === cardId);
}
/** Takes all lent cards back. The player's strongest free cards replace them in the line-up. */
export function clearTempCardInfos() {
  const lent = lentCards();
  const lineUp = { ...getInBattleCardInfo() };
  const free = sortedCards().others;
  for (const slot of SLOTS) if (lineUp[slot] in lent) lineUp[slot] = free.shift() ?? 0;
  endLoans();
  setInBattleCards(lineUp);
}
/** The power of the line-up, lent cards included. */
export function getTotalPower(): number {
  return SLOTS.reduce((sum, slot) => sum + calcCardPower(getInBattleCardInfo()[slot], true), 0);
}

/** The strongest three cards of the player, or none when she has fewer. */
export function getMyHighestPowerCardIds(): CardId[] {
  const owned = getAllHadCard();
  if (owned.length >= SLOTS.length) return strongestFirst(owned).slice(0, SLOTS.length);
  Logger.warn('少于3张卡');
  return [];
}
export function getMyHighestPower(): number {
  return getMyHighestPowerCardIds().reduce((sum, cardId) => sum + calcCardPower(cardId), 0);
}
/** Lines up the strongest cards. A slot for which there is none keeps its card. */
export function chooseHighestPowerCards() {
  const strongest = strongestFirst(getAllHadCard());
  const lineUp = { ...getInBattleCardInfo() };
  for (const slot of SLOTS) lineUp[slot] = strongest[slot - 1] ?? lineUp[slot];
  mgrAlert.alertText('当前已经是最强阵容！');
  setInBattleCards(lineUp);
}

/** The player's cards: first those in the line-up, then the others, strongest first. */
export function getCardIdsBySort(): CardId[] {
  const { chosen, others } = sortedCards();
  return [...chosen, ...others];
}
/** The player's cards: those in the line-up come last. */
export function getCardIdsBySort2(): CardId[] {
  const { chosen, others } = sortedCards();
  return [...others, ...chosen];
}
function sortedCards() {
  const owned = getAllHadCard();
  return {
    chosen: owned.filter(checkInBattleCard),
    others: strongestFirst(owned.filter((cardId) => !checkInBattleCard(cardId))),
  };
}

/**
 * Puts the strongest cards first. Each place in turn takes over any stronger card that is found behind it, and this
 * decides how cards of equal power stand: a stable sort would give another order.
 */
export function strongestFirst(cardIds: readonly CardId[]): CardId[] {
  const cards = cardIds.map((cardId) => ({ cardId, power: calcCardPower(cardId) }));
  for (let place = 0; place < cards.length; place++) {
    for (let behind = place + 1; behind < cards.length; behind++) {
      if (cards[behind]!.power > cards[place]!.power) Mathf.swap(cards, place, behind);
    }
  }
  return cards.map(({ cardId }) => cardId);
}
