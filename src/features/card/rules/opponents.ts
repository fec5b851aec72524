/** Makes up the opponents of the arena. Their cards are about as strong as the player's own. */
import type { CardId } from '../../../contracts/rows';
import { Logger } from '../../../core/Logger';
import { Mathf } from '../../../core/tools/Mathf';
import { calcWheelTarget, randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import type { CardPvpRangeRow } from '../../../tables/cards';
import type { ArenaOpponent, CardCount } from '../saved';
import { getCardInfo, openCards } from './collection';
import { calcCardPower, getMyHighestPowerCardIds } from './lineUp';
import { canHavePower, copiesForPower, powerAt } from './power';
import { changeCardRecord } from './record';

const OPPONENTS = 5;

/** Draws five new opponents for the arena. No two have the same name. */
export function randomEnemyDatas(): ArenaOpponent[] {
  const difficulties = Object.values(db.get_card_pvp_range_db_map());
  const opponents: ArenaOpponent[] = [];
  for (let made = 0; made < OPPONENTS; made++) {
    const drawn = calcWheelTarget(difficulties, 'weight');
    const names = opponents.map(({ rankNameId }) => rankNameId);
    const opponent = drawn && getEnemyDataByDifficulty(drawn.id, names);
    if (opponent) opponents.push(opponent);
  }
  changeCardRecord((record) => {
    record.pvpEnemyDatas = opponents;
  });
  return opponents;
}

/** Makes up one opponent, or returns null if the tables have no cards or names left for it. */
export function getEnemyDataByDifficulty(
  difficulty: CardPvpRangeRow['id'],
  usedNames: readonly number[] = [],
): ArenaOpponent | null {
  const row = db.get_card_pvp_range_db(difficulty);
  if (!row) return null;
  const strongest = getMyHighestPowerCardIds();
  const cardData: CardCount[] = [];
  for (const [round, [low, high]] of [row.range1, row.range2, row.range3].entries()) {
    const target = calcCardPower(strongest[round] ?? 0) + Mathf.random(low, high);
    const used = cardData.map(({ cardId }) => cardId);
    const cardId = randomOne(getAllCardIdsByPower(target, used));
    if (cardId === null) return null;
    cardData.push({ cardId, count: calcEnemyCardCount(cardId, target) });
  }
  const names = Object.keys(db.get_rank_name_db_map()).map(Number);
  const rankNameId = randomOne(names.filter((id) => !usedNames.includes(id)));
  if (rankNameId === null) {
    Logger.error('no name is left for an opponent');
    return null;
  }
  return { diffficulty: difficulty, rankNameId, cardData, bDefeated: false };
}

/** The cards that can have this power, or else the nearest power above it, up to the highest of all. */
export function getAllCardIdsByPower(power: number, usedCards: readonly CardId[] = []): CardId[] {
  const cards = openCards().filter(({ id }) => !usedCards.includes(id));
  if (cards.length === 0) {
    Logger.error('no card is left for an opponent');
    return [];
  }
  const highest = Math.max(...cards.map((card) => powerAt(card, card.superEvolutionNum)));
  let target = Math.min(power, highest);
  const able = () => cards.filter((card) => canHavePower(card, target));
  // Ends at the highest power at the latest, because some card has that.
  while (able().length === 0) target += 1;
  return able().map(({ id }) => id);
}

/** How many copies bring an opponent's card close to this power. */
export function calcEnemyCardCount(cardId: CardId, power: number): number {
  const card = getCardInfo(cardId);
  return card ? copiesForPower(card, power) : 0;
}
