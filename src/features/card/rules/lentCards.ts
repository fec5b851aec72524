/** Stronger cards that the player does not own, and may borrow for one fight. */
import type { CardId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { randomGotArrayDatas } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { type CardCount, SAVED } from '../saved';
import { getCardNum, openCards } from './collection';
import { type CardStrength, copiesForPower, powerAt } from './power';
import { changeSaved } from './record';
import { isBeforeFirstWin } from './stages';

const OFFERED = 3;
/** A lent card has this many copies more than it needs to reach the required power. */
const MORE_COPIES = 2;

/** The offer lasts from one stage preview to the end of its fight, and is not saved. */
let offer: readonly CardCount[] = [];

/** The cards on offer for the next fight. */
export function offeredCards() {
  return offer;
}
/**
 * The cards that would be stronger than this if fully evolved.
 * @public For screens that show what could be lent.
 */
export function calcHigherCardIds(power: number): CardId[] {
  return strongerCards(power).map(({ id }) => id);
}
function strongerCards(power: number) {
  return openCards().filter((card) => powerAt(card, card.superEvolutionNum) > power);
}
/** Offers up to three cards that the player does not own and that are stronger than this. */
export function setThreeHigherCardIds(power: number) {
  const cards = strongerCards(power).filter(({ id }) => getCardNum(id) === 0);
  const picked = cards.length > OFFERED ? randomGotArrayDatas(cards, OFFERED) : cards;
  offer = picked.map((card) => ({ cardId: card.id, count: copiesToLend(card, power) }));
}
function copiesToLend(card: CardStrength, power: number): number {
  let copies = Math.min(card.superEvolutionNum, copiesForPower(card, power) + MORE_COPIES);
  // Opponents may stay a little below the power, but a lent card must be above it.
  while (powerAt(card, copies) <= power) copies += 1;
  return copies;
}

/** Lends the player a card. */
export function setTempCardInfos(cardId: CardId, count: number) {
  changeSaved(SAVED.temp_ad_card_info, (lent) => {
    lent[cardId] = { cardId, count };
  });
}
/** The lent cards by their ids. */
export function lentCards(): Readonly<Record<CardId, CardCount>> {
  return FileRecord.getData(SAVED.temp_ad_card_info);
}
export function checkIfTempCard(cardId: CardId) {
  return cardId in lentCards();
}
/** Ends the offer and all loans. */
export function endLoans() {
  FileRecord.setData(SAVED.temp_ad_card_info, {});
  offer = [];
}

/** Calls back when it is time to offer the cards without being asked. */
export function tryAlertCardChange(callback: Done) {
  const { alert_card_change_switch: isOn, alert_card_change_cd: pause } = db.cop;
  if (isOn !== 1 || Timer.time - FileRecord.getData(SAVED.last_alert_card_change_time) <= pause) return;
  // The guide to the first fight may have been cut short, and does not come back after a win.
  const knowsFights = mgrGuide.isGuided('ENTER_CARD_FIGHTING') || !isBeforeFirstWin();
  if (!knowsFights || offer.length === 0) return;
  callback();
  FileRecord.setData(SAVED.last_alert_card_change_time, Timer.time);
}
