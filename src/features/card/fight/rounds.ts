/** The three rounds of a fight. Nothing can change them after its start, so the screens of the fight only show them. */
import type { CardId, ContractIdx } from '../../../contracts/rows';
import { randomOne } from '../../../core/tools/picks';
import { listedCharacters } from '../../../data/tables/characters';
import { mgrCard } from '../mgrCard';
import { SLOTS } from '../rules/lineUp';
import type { Fighter } from './FightSide';
import type { FightStage } from './stageOf';

/** One card of the player against one of the opponent. */
export interface Round {
  readonly mine: Fighter;
  readonly enemy: Fighter;
  /** The stronger card wins. If both are equally strong, the opponent wins. */
  readonly isWon: boolean;
}

export function drawRounds({ cards, guardians = drawGuardians(cards.length) }: FightStage): Round[] {
  const lineUp = mgrCard.getInBattleCardInfo();
  return SLOTS.map((slot) => {
    const [cardId, copies] = cards[slot - 1]!;
    const mine = myFighter(lineUp[slot]);
    const enemy = enemyFighter(cardId, copies, guardians[slot - 1]);
    return { mine, enemy, isWon: mine.power > enemy.power };
  });
}
/** Draws the guardians of a rival's cards, one for each round. The same character may come twice. */
function drawGuardians(rounds: number): ContractIdx[] {
  const open = listedCharacters();
  return Array.from({ length: rounds }, () => randomOne(open) ?? 0);
}
/** One of the player's cards, or a lent one. */
export function myFighter(cardId: CardId): Fighter {
  return {
    cardId,
    copies: mgrCard.tempAdCardInfos[cardId]?.count ?? mgrCard.getCardNum(cardId),
    power: mgrCard.calcCardPower(cardId, true),
    guardian: mgrCard.getCardFairy(cardId),
    // Lent copies make a card strong, but they do not evolve it.
    evolution: mgrCard.getCardDegreeOfEvolution(cardId),
  };
}
function enemyFighter(cardId: CardId, copies: number, guardian?: ContractIdx): Fighter {
  return {
    cardId,
    copies,
    power: mgrCard.calcEnemyCardPower(cardId, copies),
    guardian,
    evolution: mgrCard.getCardDegreeOfEvolution(cardId, copies),
  };
}
