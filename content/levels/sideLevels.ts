/**
 * The rows of the short levels. Their room shows three random tabs and lends nothing. So the client brings a dress,
 * hair and earrings that suit the wish, and asks only for as much more as a new player can reach with the poorest three
 * tabs.
 */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { SHORT_COUNT, SHORT_TYPES } from '../../src/room/menu/shortRooms';
import type { DressLevelRow } from '../../src/tables/levels';
import { wares } from '../cfg/item_db/worth';
import { wishOf } from '../cfg/level_db/clients';
import { bestScore, firstLook, fit, isObvious, mayBeLent } from '../cfg/level_db/loans';
import type { Wear } from '../models/wardrobe/wear';
import { butterflyWishes, candyBoxWishes, type SideWish, staffWishes } from './sideWishes';
import { talkRow } from './talks';

/** No tab of a short room offers these. */
const BROUGHT_TYPES = [PART_TYPE.dress, PART_TYPE.hair, PART_TYPE.earrings];
/** Statistics event: the first special level has ended. The events of the other levels follow it. */
const SPECIAL_LEVEL_ENDED = 40101;

/** Parts that match both styles of the wish come first. */
function broughtFor({ styles }: SideWish): Wear[] {
  const isBetter = (one: Wear, other: Wear) =>
    Number(isObvious(other, styles)) - Number(isObvious(one, styles)) || fit(other, styles) - fit(one, styles);
  const best = (type: number) => wares.filter((wear) => wear.type === type && mayBeLent(wear)).sort(isBetter)[0]!;
  return BROUGHT_TYPES.map(best);
}

function leastGain({ styles }: SideWish): number {
  const owned = (type: number) => firstLook.filter((wear) => wear.type === type);
  const gains = SHORT_TYPES.map((type) => bestScore(owned(type), styles)).sort((one, other) => one - other);
  return gains.slice(0, SHORT_COUNT).reduce((sum, gain) => sum + gain);
}

const WISHES = { special: staffWishes, butterfly: butterflyWishes, candyBox: candyBoxWishes };
type Kind = keyof typeof WISHES;

const talkIdOf = (kind: string, index: number) => `${kind}${index + 1}`;

const levelsOf = (kind: Kind) =>
  WISHES[kind].map((wish, index): DressLevelRow => {
    const brought = broughtFor(wish);
    return {
      ...wishOf(wish),
      id: index + 1,
      parts: brought.map(({ id }) => id),
      talkId: talkIdOf(kind, index),
      score: bestScore(brought, wish.styles) + leastGain(wish),
    };
  });

export const specialLevels = levelsOf('special').map((level, index) => ({
  ...level,
  statistics: SPECIAL_LEVEL_ENDED + index,
}));
export const butterflyLevels = levelsOf('butterfly');
export const candyBoxLevels = levelsOf('candyBox');

export const sideTalks = Object.entries(WISHES).flatMap(([kind, wishes]) =>
  wishes.map(({ client, talk }, index) => talkRow(talkIdOf(kind, index), client, talk)),
);
