/**
 * The numbers of the card game. The strength of a card follows from its rarity, and the line-up of an opponent from the
 * power that the player should have by then. `balance.test.ts` lets a child play through it.
 */
import { type CardStrength, powerAt } from '../../src/features/card/rules/power';
import type { CardInfo, CardOpponent } from '../../src/tables/card-stages';
import type { CardDrawRow, CardRow } from '../../src/tables/cards';
import { CURRENCY } from '../../src/tables/items';
import { mix } from '../models/shape/numbers';
import { type Card, cards, type Rarity } from './cards';

/** Common cards evolve late, but then by much: a child who loves them can go far with them. */
const common = {
  evolutionNum: 3,
  superEvolutionNum: 6,
  repeatCardPromotionRate: 10,
  promotionRate: 20,
  superPromotionRate: 35,
};
const rare = {
  evolutionNum: 2,
  superEvolutionNum: 4,
  repeatCardPromotionRate: 15,
  promotionRate: 20,
  superPromotionRate: 25,
};

interface Rank extends Omit<CardStrength, 'power'> {
  /** The power of the rarity's weakest card. Each further card has one more, so that no two are equal. */
  readonly power: number;
  /** What a card is worth in trading. Two R are worth one SR. */
  readonly worth: number;
  /** What an extra copy turns into. */
  readonly spare: CardRow['repeatReward'];
}
const { coin, diamond } = CURRENCY;
const ranks: Readonly<Record<Rarity, Rank>> = {
  N: { ...common, power: 100, worth: 5, spare: [coin, 100] },
  R: { ...common, power: 125, worth: 10, spare: [coin, 200] },
  SR: { ...common, power: 155, worth: 20, spare: [diamond, 1] },
  SSR: { ...common, superEvolutionNum: 5, superPromotionRate: 28, power: 195, worth: 50, spare: [diamond, 3] },
  UR: { ...rare, power: 240, worth: 110, spare: [diamond, 8] },
  TR: { ...rare, power: 255, worth: 120, spare: [diamond, 8] },
  SGR: { ...rare, power: 270, worth: 130, spare: [diamond, 10] },
  TGR: { ...rare, power: 300, worth: 180, spare: [diamond, 15] },
};
/** How much power a card gets from its favourite guardians, the best first. */
const GUARDIANS = [15, 10, 8, 6];

export const cardsOf = (rarity: Rarity) => cards.filter((card) => card.rarity === rarity);

/** The columns of `card_db` that are numbers. */
export function numbersOf({ id, rarity, likes }: Card) {
  const { power, worth, spare, ...evolution } = ranks[rarity];
  return {
    power: power + cardsOf(rarity).findIndex((card) => card.id === id),
    ...evolution,
    fairyPromotionRateContent: likes.map((roleId, index) => ({ roleId, promotionRate: GUARDIANS[index]! })),
    repeatReward: spare,
    targetScore: worth,
    exchangeScore: worth,
  };
}

// Packs.

/** The chance of each rarity in percent, the most common first. */
export type Odds = Partial<Record<Rarity, number>>;

type Pools = Pick<CardDrawRow, 'normalRewardDropArr' | 'normalRewardNum' | 'betterRewardDropArr' | 'betterRewardNum'>;
/**
 * The pools of a pack with this many cards. The last card comes from the better pool, which contains the rarest cards
 * that the odds allow; over the whole pack each rarity still has exactly its odds.
 */
export function pools(odds: Odds, count: number): Pools {
  const normal: string[] = [];
  const better: string[] = [];
  let left = 100;
  for (const [rarity, chance] of Object.entries(odds).reverse() as [Rarity, number][]) {
    const all = chance * count;
    const inBetter = Math.min(all, left);
    left -= inBetter;
    const ids = cardsOf(rarity).map(({ id }) => id);
    if (inBetter > 0) better.unshift(`${ids}_${inBetter}`);
    if (all > inBetter) normal.unshift(`${ids}_${all - inBetter}`);
  }
  return {
    normalRewardDropArr: normal as CardDrawRow['normalRewardDropArr'],
    normalRewardNum: count - 1,
    betterRewardDropArr: better as CardDrawRow['betterRewardDropArr'],
    betterRewardNum: 1,
  };
}

// Opponents.

type LineUp = Pick<CardOpponent, 'firstCardInfo' | 'secondCardInfo' | 'thirdCardInfo'>;

/** How close to the wanted power a card must be, as a fraction of it. */
const NEAR = 0.06;

/**
 * Three cards of an opponent with this average power, the strongest first. Another `variant` gives other cards, and
 * `favourites` are preferred to all others with about the same strength.
 */
function lineUpOf(power: number, variant: number, favourites: readonly number[]): LineUp {
  const used: number[] = [];
  const [firstCardInfo, secondCardInfo, thirdCardInfo] = [1.08, 1, 0.92].map((share, round): CardInfo => {
    const near = nearestFirst(power * share).filter(({ id }) => !used.includes(id));
    const able = near.filter(({ miss }, place) => place === 0 || miss <= NEAR);
    const chosen = able.find(({ id }) => favourites.includes(id)) ?? able[(variant * 7 + round * 3) % able.length]!;
    used.push(chosen.id);
    return [chosen.id, chosen.copies];
  }) as [CardInfo, CardInfo, CardInfo];
  return { firstCardInfo, secondCardInfo, thirdCardInfo };
}

/** All cards with the number of copies that brings them closest to a power, but not above it. */
function nearestFirst(power: number) {
  return cards
    .map((card) => {
      const strength = numbersOf(card);
      let copies = strength.superEvolutionNum;
      while (copies > 1 && powerAt(strength, copies) > power) copies -= 1;
      return { id: card.id, copies, miss: Math.abs(1 - powerAt(strength, copies) / power) };
    })
    .sort((one, other) => one.miss - other.miss || one.id - other.id);
}

/** The average power of the opponents at the start and at the end of each path. */
const paths = {
  normal: { stages: 40, from: 95, to: 304 },
  festival: { stages: 10, from: 120, to: 260 },
  twoYears: { stages: 7, from: 120, to: 250 },
  newYear: { stages: 12, from: 110, to: 270 },
};
/** Below 1 the opponents grow fast at first, as the player does. */
const STEEPNESS = 0.7;
export type PathName = keyof typeof paths;

/** The cards of the opponent at a place of a path; the first place is 1. */
export function pathLineUp(path: PathName, place: number, favourites: readonly number[]): LineUp {
  const { stages, from, to } = paths[path];
  const share = ((place - 1) / (stages - 1)) ** STEEPNESS;
  return lineUpOf(mix(from, to, share), place, favourites);
}

/** The average power of bosses by their difficulty: easy, recommended and hard. */
const bosses = { 1: 130, 2: 200, 3: 290 };

/** The cards of a boss. Bosses with other numbers have other cards. */
export function bossLineUp(difficulty: keyof typeof bosses, variant: number, favourites: readonly number[]): LineUp {
  return lineUpOf(bosses[difficulty], variant, favourites);
}
