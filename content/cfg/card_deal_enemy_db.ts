/** The card traders. Each loves a few worlds, and offers the cards that she collected there. */
import type { CardDealEnemyRow } from '../../src/tables/cards';
import type { TableContent } from '../../src/tables/registry';
import { cards, type Rarity, type World } from '../cards/cards';
import { byId } from '../pipeline/byId';

/** The festival card is for players who offer one. */
type Trader = readonly [worlds: readonly World[], festivalCard?: number];

const traders: readonly Trader[] = [
  [['garden', 'sea']],
  [['peach', 'bamboo'], 64],
  [['rain', 'clouds']],
  [['lanterns', 'palace'], 66],
  [['snow', 'crystal']],
  [['candy', 'garden'], 71],
  [['night', 'dream']],
  [['stage', 'sunset']],
  [['storm', 'sea']],
  [['palace', 'peach'], 68],
  [['bamboo', 'rain']],
  [['clouds', 'dream']],
  [['sunset', 'lanterns'], 67],
  [['crystal', 'night']],
  [['candy', 'stage']],
  [['snow', 'garden']],
  [['storm', 'bamboo'], 73],
  [['sea', 'palace']],
  [['dream', 'candy']],
  [['night', 'clouds'], 70],
];
/** No trader gives away her very best cards. */
const KEPT: readonly Rarity[] = ['TR', 'SGR', 'TGR'];
const offered = (worlds: readonly World[]) =>
  cards.filter(({ world, rarity }) => worlds.includes(world) && !KEPT.includes(rarity)).map(({ id }) => id);

/** In the tutorial she offers card 20. */
const FIRST_TRADER = { id: 124, cardIds: [20, 11, 12, 29, 33, 37] };

const rows = traders.map(
  ([worlds, festivalCard], index): CardDealEnemyRow => ({
    id: index + 1,
    cardIds: festivalCard ? [festivalCard, ...offered(worlds)] : offered(worlds),
    bOwnFestivalCard: festivalCard !== undefined,
  }),
);

export default byId([...rows, FIRST_TRADER]) satisfies TableContent<'card_deal_enemy_db'>;
