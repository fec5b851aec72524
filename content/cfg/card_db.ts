/** The cards of the collection. */
import { type CardRow, CardType } from '../../src/tables/cards';
import type { TableContent } from '../../src/tables/registry';
import { fightOf } from '../cards/attacks';
import { numbersOf } from '../cards/balance';
import { type Card, cardFigure, cardFrame, cardIcon, cardPicture, cards, elementIcon } from '../cards/cards';
import { byId } from '../pipeline/byId';

/**
 * Joins the card's own texts with pictures chosen by its id, rarity or element, and with its
 * numbers and fight values. Those last two are spread at the end, so a field of theirs with the
 * same name as one above would replace it.
 */
function row(card: Card): CardRow {
  const { id, rarity, name, skill, element } = card;
  return {
    id,
    type: CardType[rarity],
    levelName: rarity,
    cardName: name,
    skillName: skill,
    img: cardPicture(id),
    cardFrame: cardFrame(rarity),
    icon: cardIcon(id),
    skillIcon: elementIcon(element),
    drawing: cardFigure(id),
    ...numbersOf(card),
    ...fightOf(element, rarity),
  };
}

export default byId(cards.map(row)) satisfies TableContent<'card_db'>;
