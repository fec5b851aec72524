/** What the clients lend and give away, and how well a look must suit them. All follows from the wardrobe. */
import { characters } from '../../models/wardrobe/characters';
import { wardrobe } from '../../models/wardrobe/wardrobe';
import { styles, type Wear } from '../../models/wardrobe/wear';
import { type Commission, commissions } from './commissions';

const [DRESS, HAIR] = [12, 8];
/** Every client lends a dress, a hairstyle and one of these. */
const EXTRAS = [7, 14, 13, 10, 9, 11];

/** So much of the best possible score is wanted. The first clients are easily pleased. */
const WANTED = { first: 0.68, last: 0.82 };
/** The look in which she came never does: at least so much of the way from there to the best. */
const LEAST_CHANGE = 0.4;
/** Stars of what is lent, from the first client to the last. */
const STARS = { first: 2, last: 4 };
/** Both signs of the wish on its card speak for a part. */
const OBVIOUS = 6;
/** What a star too many, or another loan of the same part, counts against it. */
const TOO_GOOD = 6;
const TOO_OFTEN = 3;

/** Of each of the two styles in a part's score. */
export const STYLE_WEIGHT = 2;

type Wish = Commission['styles'];

/** As the game scores a part. */
export const fit = ({ more }: Wear, wish: Wish) =>
  wish.reduce((sum, style) => sum + STYLE_WEIGHT * (more.it?.[styles.indexOf(style)] ?? 0), 0) / wish.length;

export const isObvious = ({ more }: Wear, wish: Wish) =>
  wish.every((style) => [more.num0, more.num1].includes(styles.indexOf(style) + 1));

/** The doll with whom everybody begins. */
const startsWith = new Set(characters[1]!.parts);
export const firstLook = wardrobe.filter(({ id }) => startsWith.has(id));
export const isForSale = ({ id, more }: Wear) => !startsWith.has(id) && !!more.costItem;

interface Visit {
  readonly lent: readonly Wear[];
  /** Given away, if the client does that. */
  readonly piece: Wear | undefined;
  readonly score: number;
}

function visitAll(): Visit[] {
  const owned = [...firstLook];
  const loans = new Map<Wear, number>();

  return commissions.map(({ styles: wish, reward }, index) => {
    const progress = index / (commissions.length - 1);
    const stars = mix(STARS, progress);
    const worth = (wear: Wear) =>
      fit(wear, wish) +
      (isObvious(wear, wish) ? OBVIOUS : 0) -
      TOO_GOOD * Math.max(0, (wear.more.quality ?? 0) - stars) -
      TOO_OFTEN * (loans.get(wear) ?? 0);
    const lend = (type: number): Wear[] => {
      const others = wardrobe.filter((wear) => wear.type === type && isForSale(wear) && !owned.includes(wear));
      const best = others.sort((one, other) => worth(other) - worth(one))[0];
      if (best) loans.set(best, (loans.get(best) ?? 0) + 1);
      return best ? [best] : [];
    };
    const lent = [DRESS, HAIR, EXTRAS[index % EXTRAS.length]!].flatMap(lend);
    const best = bestScore([...owned, ...lent], wish);
    const unchanged = bestScore(firstLook, wish);
    const score = Math.max(best * mix(WANTED, progress), unchanged + (best - unchanged) * LEAST_CHANGE);
    const piece = reward === 'piece' ? lent[Math.floor(index / 2) % lent.length] : undefined;
    if (piece) owned.push(piece);
    return { lent, piece, score: Math.round(score) };
  });
}
const mix = ({ first, last }: typeof WANTED, progress: number) => first + (last - first) * progress;

/** With the best part of each type. */
export function bestScore(parts: readonly Wear[], wish: Wish): number {
  const best = new Map<number, number>();
  for (const part of parts) best.set(part.type, Math.max(best.get(part.type) ?? 0, fit(part, wish)));
  return [...best.values()].reduce((sum, score) => sum + score, 0);
}

export const visits = visitAll();

/** Levels in which the part may be worn without owning it. */
export const lentIn = (partId: string) =>
  visits.flatMap(({ lent }, index) => (lent.some(({ id }) => id === partId) ? [index] : []));
