/**
 * What the clients lend and give away, and the score that an outfit must reach. All of it is calculated from the
 * wardrobe.
 */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { partAwards } from '../../ladder/awards';
import type { Commission } from '../../levels/commission';
import { mix } from '../../models/shape/numbers';
import { characters } from '../../models/wardrobe/characters';
import { styles, tagOf, type Wear } from '../../models/wardrobe/wear';
import drops from '../drop_db/clothes';
import { wares } from '../item_db/worth';
import suits from '../suit_db';
import { commissions, FIRST_DRESS } from './commissions';

/** Every client lends a dress, a hairstyle and one of these. */
const EXTRAS = [
  PART_TYPE.headdress,
  PART_TYPE.shoes,
  PART_TYPE.wings,
  PART_TYPE.necklace,
  PART_TYPE.earrings,
  PART_TYPE.gloves,
];

/** Clients want more and more until this one, and lend better and better parts. */
const LAST_STEP = 59;
/** The score to pass, as a fraction of the best possible score. The first clients are easy to please. */
const WANTED = { first: 0.68, last: 0.82 };
/**
 * The doll's first outfit must never pass: the score to pass is at least this fraction of the way from its score to the
 * best one.
 */
const LEAST_CHANGE = 0.15;
/** The stars of the lent parts, from the first client to the last. */
const STARS = { first: 2, last: 4 };
/** The bonus, in the choice of a loan, for a part whose card shows the tags of both wished styles. */
const OBVIOUS = 6;
/** The penalties, in the choice of a loan, for each star too many and for each earlier loan of the same part. */
const TOO_GOOD = 6;
const TOO_OFTEN = 3;

/** The weight of each of the two styles in a part's score. */
export const STYLE_WEIGHT = 2;

type Wish = Commission['styles'];

/** The score of a part for a wish, calculated in the same way as in the game. */
export const fit = ({ more }: Wear, wish: Wish) =>
  wish.reduce((sum, style) => sum + STYLE_WEIGHT * (more.it?.[styles.indexOf(style)] ?? 0), 0) / wish.length;

export const isObvious = ({ more }: Wear, wish: Wish) =>
  wish.every((style) => [more.num0, more.num1].includes(tagOf(style)));

/** The parts of the doll with whom every player starts. */
const startsWith = new Set(characters[1]!.parts);
export const firstLook = wares.filter(({ id }) => startsWith.has(id));
export const mayBeLent = ({ id, more }: Wear) => !startsWith.has(id) && id !== FIRST_DRESS && !!more.costItem;

/**
 * The parts that the player gets elsewhere. A client gives none of them; otherwise the other prize would be worthless.
 */
const givenElsewhere = new Set([
  ...Object.values(drops).flatMap(({ items }) => items.map(({ id }) => id)),
  ...partAwards.map(({ partId }) => partId),
  ...Object.values(suits).flatMap(({ lotteryParts = [] }) => lotteryParts),
]);

const mayBeGiven = (wear: Wear) => mayBeLent(wear) && !givenElsewhere.has(wear.id);

interface Visit {
  readonly lent: readonly Wear[];
  /** The lent part that the client gives away, if that is her reward. */
  readonly piece: Wear | undefined;
  readonly score: number;
}

function visitAll(): Visit[] {
  const owned = [...firstLook];
  const loans = new Map<Wear, number>();

  return commissions.map(({ styles: wish, reward }, index) => {
    const progress = Math.min(1, index / LAST_STEP);
    const stars = mix(STARS.first, STARS.last, progress);
    const worth = (wear: Wear) =>
      fit(wear, wish) +
      (isObvious(wear, wish) ? OBVIOUS : 0) -
      TOO_GOOD * Math.max(0, (wear.more.quality ?? 0) - stars) -
      TOO_OFTEN * (loans.get(wear) ?? 0);
    const bestOf = (parts: Wear[]) => parts.sort((one, other) => worth(other) - worth(one))[0];
    const lend = (type: number): Wear[] => {
      const chosen = bestOf(wares.filter((wear) => wear.type === type && mayBeLent(wear) && !owned.includes(wear)));
      if (chosen) loans.set(chosen, (loans.get(chosen) ?? 0) + 1);
      return chosen ? [chosen] : [];
    };
    const lent = [PART_TYPE.dress, PART_TYPE.hair, EXTRAS[index % EXTRAS.length]!].flatMap(lend);
    const best = bestScore([...owned, ...lent], wish);
    const unchanged = bestScore(firstLook, wish);
    const score = Math.max(best * mix(WANTED.first, WANTED.last, progress), mix(unchanged, best, LEAST_CHANGE));
    // Some clients lend only parts that are given elsewhere, and bring another piece that suits them.
    const others = wares.filter((wear) => mayBeGiven(wear) && !owned.includes(wear));
    const gifts = lent.some(mayBeGiven) ? lent.filter(mayBeGiven) : [bestOf(others)];
    const piece = reward === 'piece' ? gifts[Math.floor(index / 2) % gifts.length] : undefined;
    if (piece) owned.push(piece);
    return { lent, piece, score: Math.round(score) };
  });
}

/** The score of an outfit with the best of these parts for each type. */
export function bestScore(parts: readonly Wear[], wish: Wish): number {
  const best = new Map<number, number>();
  for (const part of parts) best.set(part.type, Math.max(best.get(part.type) ?? 0, fit(part, wish)));
  return [...best.values()].reduce((sum, score) => sum + score, 0);
}

export const visits = visitAll();

/** The levels in which a part may be worn without owning it. */
export const lentIn = (partId: string) =>
  visits.flatMap(({ lent }, index) => (lent.some(({ id }) => id === partId) ? [index] : []));
