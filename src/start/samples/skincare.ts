/*
 * Samples a result with 175 coins and two items, and the skincare panel once tool2 is there.
 */
import { CURRENCY } from '../../tables/items';
import type { Samples } from '../Sample';

export default {
  PanelOverCommon: {
    context: {
      coins: 175,
      items: [
        { itemId: CURRENCY.diamond, count: 5 },
        { itemId: CURRENCY.clientTicket, count: 1 },
      ],
    },
  },
  PanelSkincare: { isComplete: 'tool2' },
} satisfies Samples;
