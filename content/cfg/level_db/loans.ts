/** What the clients lend and give away, and how well a look must suit them. All follows from the wardrobe. */

import { wardrobe } from '../../models/wardrobe/wardrobe';
import { type Style, styles, type Wear } from '../../models/wardrobe/wear';
import firstCharacters from '../role_contract_db/first';
import { type Commission, commissions } from './commissions';

const [DRESS, HAIR] = [12, 8];
/** Every client lends a dress, a hairstyle and one of these. */
const EXTRAS = [7, 14, 13, 10, 9, 11];

/** Of the way from a look that nobody thought about to the best one. The first clients are easily pleased. */
const WANTED = { first: 0.45, last: 0.75 };

type Wish = Commission['styles'];

/** As the game scores a part for two tags of the same weight. */
const fit = ({ more }: Wear, wish: Wish) =>
  wish.reduce((sum, style) => sum + (more.it?.[styles.indexOf(style as Style)] ?? 0), 0) / wish.length;

const startsWith = new Set<string>(firstCharacters[1].defaultParts);
const isForAll = ({ id, more }: Wear) => !startsWith.has(id) && !more.initCount && !!more.quality;

interface Visit {
  readonly lent: readonly Wear[];
  /** Given away, if the client does that. */
  readonly piece: Wear | undefined;
  readonly score: number;
}

function visitAll(): Visit[] {
  const worn = wardrobe.filter(({ id }) => startsWith.has(id));
  const won: Wear[] = [];
  const lentBefore = new Map<Wear, number>();

  return commissions.map(({ styles: wish, reward }, index) => {
    const lend = (type: number): Wear[] => {
      const others = wardrobe.filter((wear) => wear.type === type && isForAll(wear) && !won.includes(wear));
      const worth = (wear: Wear) => fit(wear, wish) - 2 * (lentBefore.get(wear) ?? 0);
      const best = others.sort((one, other) => worth(other) - worth(one))[0];
      if (best) lentBefore.set(best, (lentBefore.get(best) ?? 0) + 1);
      return best ? [best] : [];
    };
    const lent = [DRESS, HAIR, EXTRAS[index % EXTRAS.length]!].flatMap(lend);

    const share = WANTED.first + ((WANTED.last - WANTED.first) * index) / (commissions.length - 1);
    const careless = sum(worn.map((wear) => fit(wear, wish)));
    const best = sum(bestOfEachType([...worn, ...won, ...lent], wish));
    const piece = reward === 'piece' ? lent[Math.floor(index / 2) % lent.length] : undefined;
    if (piece) won.push(piece);
    return { lent, piece, score: Math.ceil(careless + (best - careless) * share) };
  });
}
const sum = (numbers: readonly number[]) => numbers.reduce((all, one) => all + one, 0);

function bestOfEachType(parts: readonly Wear[], wish: Wish): number[] {
  const best = new Map<number, number>();
  for (const part of parts) best.set(part.type, Math.max(best.get(part.type) ?? 0, fit(part, wish)));
  return [...best.values()];
}

export const visits = visitAll();

/** Levels in which the part may be worn without owning it. */
export const lentIn = (partId: string) =>
  visits.flatMap(({ lent }, index) => (lent.some(({ id }) => id === partId) ? [index] : []));
