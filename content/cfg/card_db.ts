/** The cards of the collection. */
import { type CardRow, CardType, type CardTypeId } from '../../src/tables/cards';
import type { TableContent } from '../../src/tables/registry';
import { type Card, cardFigure, cardFrame, cardIcon, cardPicture, cards, elementIcon } from '../cards/cards';

/** Numbers that all cards of a rarity share. */
const ranks: Readonly<Record<CardTypeId, Pick<CardRow, 'power' | 'targetScore' | 'exchangeScore'>>> = {
  [CardType.N]: { power: 100, targetScore: 10, exchangeScore: 8 },
  [CardType.R]: { power: 150, targetScore: 20, exchangeScore: 16 },
  [CardType.SR]: { power: 220, targetScore: 40, exchangeScore: 32 },
  [CardType.SSR]: { power: 320, targetScore: 80, exchangeScore: 64 },
  [CardType.UR]: { power: 450, targetScore: 160, exchangeScore: 130 },
  [CardType.TR]: { power: 520, targetScore: 200, exchangeScore: 160 },
  [CardType.SGR]: { power: 600, targetScore: 240, exchangeScore: 190 },
  [CardType.TGR]: { power: 760, targetScore: 320, exchangeScore: 260 },
};
/** How much power the guardians add whom a card likes, the dearest first. */
const LIKED = [15, 10, 8, 6];

function row({ id, rarity, name, skill, element, likes }: Card): CardRow {
  const type = CardType[rarity];
  return {
    id,
    type,
    levelName: rarity,
    cardName: name,
    skillName: skill,
    img: cardPicture(id),
    cardFrame: cardFrame(rarity),
    icon: cardIcon(id),
    skillIcon: elementIcon(element),
    drawing: cardFigure(id),
    ...ranks[type],
    evolutionNum: 3,
    superEvolutionNum: 6,
    promotionRate: 20,
    superPromotionRate: 35,
    repeatCardPromotionRate: 10,
    fairyPromotionRateContent: likes.map((roleId, index) => ({ roleId, promotionRate: LIKED[index]! })),
    repeatReward: ['1001', 100],
  };
}

export default Object.fromEntries(cards.map((card) => [card.id, row(card)])) satisfies TableContent<'card_db'>;
