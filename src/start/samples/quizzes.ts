/*
 * Opens PanelRoleLvupShow through its own openPanel, with ten diamonds as the item.
 */
import { PanelRoleLvupShow } from '../../features/quizzes/levelUp/PanelRoleLvupShow';
import { CURRENCY } from '../../tables/items';
import type { Samples } from '../Sample';

export default {
  PanelRoleLvupShow: { open: () => PanelRoleLvupShow.openPanel({ itemId: CURRENCY.diamond, count: 10 }) },
} satisfies Samples;
