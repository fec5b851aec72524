/** The cards that the keys of the sleeping fortune teller turn over, by their number. */
import type { TableContent } from '../../src/tables/registry';
import { keyCards, keyPicture } from '../trial/cards';

export default Object.fromEntries(
  keyCards.map(({ words }, index) => [index + 1, { id: index + 1, icon: keyPicture(index + 1), desc: words }]),
) satisfies TableContent<'part_select_game_card_db'>;
