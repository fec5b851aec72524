/*
 * Sets up four festival panels: one with two chips in hand, one with an item, two with a button to
 * wait for.
 */
import { own } from '../own';
import type { Samples } from '../Sample';

export default {
  PanelZongZiOver: { prepare: () => own('candy_box_chip', 2) },
  PanelNewYearItemGet: { context: { itemInfo: { itemId: 'cp_new_year_anim1', count: 1 } } },
  PanelSendZongZi: { isComplete: 'cc_buttonNext' },
  PanelSendGreetingCard: { isComplete: 'cc_buttonNext' },
} satisfies Samples;
