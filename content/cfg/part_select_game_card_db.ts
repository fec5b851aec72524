/** The cards that the keys of the sleeping fortune teller turn over, by their number. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { keyCards, keyPicture } from '../trial/cards';

export default byId(
  keyCards.map(({ words }, index) => ({ id: index + 1, icon: keyPicture(index + 1), desc: words })),
) satisfies TableContent<'part_select_game_card_db'>;
