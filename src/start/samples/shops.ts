/*
 * Shows the shop at toggle 1, and the part shop after takeLotterySuits has run.
 */
import type { Samples } from '../Sample';
import { takeLotterySuits } from '../takeLotterySuits';

export default {
  PanelShop: { context: { curToggle: 1 }, isComplete: 'cc_buttonBuy' },
  PanelShopPart: { prepare: takeLotterySuits },
} satisfies Samples;
