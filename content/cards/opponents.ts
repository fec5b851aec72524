/** The child's opponents, and their places: each opponent is a character, and prefers her own cards. */
import { CARD_ITEM } from '../../src/features/card/constants';
import type { CardBossRow, CardOpponent } from '../../src/tables/card-stages';
import { CURRENCY } from '../../src/tables/items';
import { figureOf, headOf } from '../models/wardrobe/characters';
import { byId } from '../pipeline/byId';
import { bossLineUp, type PathName, pathLineUp } from './balance';
import { cardOf, cards } from './cards';

const cardsWith = (character: number) => cards.filter((card) => card.character === character).map(({ id }) => id);

type LineUp = ReturnType<typeof pathLineUp>;
/** The guardians of her three cards. Each card gets its favourite among those that are still free. */
function guardiansOf({ firstCardInfo, secondCardInfo, thirdCardInfo }: LineUp) {
  const guardians: number[] = [];
  for (const [cardId] of [firstCardInfo, secondCardInfo, thirdCardInfo]) {
    const { likes } = cardOf(cardId);
    guardians.push(likes.find((one) => !guardians.includes(one)) ?? likes[0]!);
  }
  const [enemyFairyIdx1, enemyFairyIdx2, enemyFairyIdx3] = guardians as [number, number, number];
  return { enemyFairyIdx1, enemyFairyIdx2, enemyFairyIdx3 };
}
const opponent = (id: number, name: string, character: number, lineUp: LineUp) => ({
  id,
  name,
  enemyRoleIdx: character,
  ...lineUp,
  ...guardiansOf(lineUp),
});

/** A stage: the name of its place, her contract index, and what it gives. */
export type Stage<Rewards> = readonly [name: string, character: number, rewards: Rewards];
export const path = <Rewards>(way: PathName, firstId: number, stages: readonly Stage<Rewards>[]) =>
  stages.map(([name, character, rewards], index): CardOpponent & Rewards => ({
    ...opponent(firstId + index, name, character, pathLineUp(way, index + 1, cardsWith(character))),
    icon: headOf(character),
    ...rewards,
  }));

/** The stages of strong opponents: two of each difficulty, the easy ones first. */
export const bosses = <Rewards>(family: readonly Stage<Rewards>[]) =>
  byId(
    family.map(([name, character, rewards], index): CardBossRow & Rewards => {
      const type = (Math.floor(index / 2) + 1) as CardBossRow['type'];
      return {
        ...opponent(index + 1, name, character, bossLineUp(type, index, cardsWith(character))),
        type,
        icon: figureOf(character),
        ...rewards,
      };
    }),
  );

// Rewards, as the tables write them.

export const coins = (count: number) => ({ collectReward1: [CURRENCY.coin, count] }) as const;
export const diamonds = (count: number) => ({ collectReward1: [CURRENCY.diamond, count] }) as const;
export const tickets = (count: number) => ({ collectReward1: [CARD_ITEM.ticket, count] }) as const;
/** Half of the sky lanterns come with the win, and half as the reward that an ad may multiply. */
export const lanterns = (count: number) =>
  ({ collectReward1: [CARD_ITEM.festivalItem, count], fragmentReward: [CARD_ITEM.festivalItem, count] }) as const;
export const card = (id: number) => ({ collectReward2: [id, 1] }) as const;
export const pack = (id: number) => ({ collectReward3: [id, 1] }) as const;
