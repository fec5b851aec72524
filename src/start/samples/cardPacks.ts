import { models } from '../../data/models/models';
import { CURRENCY } from '../../tables/items';
import { ownCards } from '../ownCards';
import { nothing, type Samples } from '../Sample';

/** A collection with cards of all rarities, some of them evolved. */
const COPIES: Readonly<Record<number, number>> = {
  1: 3,
  2: 1,
  3: 9,
  7: 2,
  27: 1,
  48: 1,
  50: 4,
  58: 1,
  64: 9,
  76: 5,
  161: 3,
};

/** Gives the player cards, and diamonds to buy more. */
function collect() {
  ownCards(COPIES);
  models.mItem.addItem(CURRENCY.diamond, 200);
}

export default {
  PanelCardMain: { prepare: collect },
  PanelCardDraw: { prepare: collect },
  PanelCardDrawSpecial: { prepare: collect },
  PanelCardGetResult: {
    prepare: collect,
    context: { cardIds: [76, 64, 50, 3, 1, 161], fOnClose: nothing },
    isComplete: 'cc_nodeNext',
  },
  PanelCardGetTransition: { context: { cardIdsArr: [[1, 27, 48], [64]], cardDrawIds: [3, 6] } },
} satisfies Samples;
