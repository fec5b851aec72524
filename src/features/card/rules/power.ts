/** How strong a card is. These rules only look at the card's own row, so the tables can be balanced with them too. */
import type { CardRow } from '../../../tables/cards';

/** The columns that make a card strong. */
export type CardStrength = Readonly<
  Pick<
    CardRow,
    'power' | 'evolutionNum' | 'superEvolutionNum' | 'promotionRate' | 'superPromotionRate' | 'repeatCardPromotionRate'
  >
>;

/** How far a card has evolved. */
const EVOLUTION = { plain: 0, evolved: 1, superEvolved: 2 };

export function evolutionAt(card: CardStrength, copies: number) {
  if (copies >= card.superEvolutionNum) return EVOLUTION.superEvolved;
  return copies >= card.evolutionNum ? EVOLUTION.evolved : EVOLUTION.plain;
}

/** How many percent of power a card gains by evolving. */
export function evolutionRate(card: CardStrength, copies: number) {
  return [0, card.promotionRate, card.superPromotionRate][evolutionAt(card, copies)]!;
}
/** How many percent of power a card gains by its extra copies. */
export function repeatRate(card: CardStrength, copies: number) {
  return copies > 1 ? card.repeatCardPromotionRate * (copies - 1) : 0;
}
export function powerAt(card: CardStrength, copies: number, guardianRate = 0) {
  return raised(card.power, evolutionRate(card, copies) + repeatRate(card, copies) + guardianRate);
}

/** The order of these steps decides how the result is rounded: 100 plus 15 percent is 114. */
function raised(power: number, rate: number) {
  return Math.floor(power * (1 + rate / 100));
}

/** How many copies bring an opponent's card close to a power. */
export function copiesForPower(card: CardStrength, target: number) {
  const {
    power,
    evolutionNum,
    superEvolutionNum,
    promotionRate,
    superPromotionRate,
    repeatCardPromotionRate: each,
  } = card;
  if (power >= target) return 1;
  const missing = 100 * (target / power - 1);
  if (raised(power, each * (evolutionNum - 2)) >= target) return Math.floor(missing / each + 1);
  if (raised(power, promotionRate + each * (superEvolutionNum - 2)) >= target) {
    return Math.max(Math.floor((missing - promotionRate) / each + 1), evolutionNum);
  }
  // Both rates are subtracted, though a card only has one of them. That keeps the strongest opponents a little weaker.
  return Math.min(superEvolutionNum, Math.floor((missing - promotionRate - superPromotionRate) / each + 1));
}

/** Whether some number of copies gives the card this power. The powers that it skips when it evolves don't count. */
export function canHavePower(card: CardStrength, target: number) {
  const { evolutionNum, superEvolutionNum } = card;
  const isWithin = (low: number, high: number) => low <= target && target <= high;
  return (
    isWithin(card.power, powerAt(card, evolutionNum - 1)) ||
    isWithin(powerAt(card, evolutionNum), powerAt(card, superEvolutionNum - 1)) ||
    target === powerAt(card, superEvolutionNum)
  );
}
