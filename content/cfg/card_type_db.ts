/** The effects of each rarity. `effects/cards.ts` makes them. */
import { CardType } from '../../src/tables/cards';
import type { TableContent } from '../../src/tables/registry';
import { rarityEffect } from '../effects/cards';
import { byId } from '../pipeline/byId';
import { namesOf } from '../pipeline/namesOf';

/**
 * ALL is split off here because it gets no row of its own; what remains has one entry for each
 * rarity.
 */
const { ALL: _, ...rarities } = CardType;

/**
 * The name of a rarity serves twice: it looks up the value that becomes the id, and it picks the
 * five effects, one for each moment.
 */
export default byId(
  namesOf(rarities).map((rarity) => ({
    id: rarities[rarity],
    evolutionEffName: rarityEffect(rarity, 'evolved'),
    superEvolutionEffName: rarityEffect(rarity, 'evolvedAgain'),
    cardGetBackEff: rarityEffect(rarity, 'behind'),
    turnCardEff: rarityEffect(rarity, 'turning'),
    cardGetFrontEff: rarityEffect(rarity, 'before'),
  })),
) satisfies TableContent<'card_type_db'>;
