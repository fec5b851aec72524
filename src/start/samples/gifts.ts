/*
 * Samples two egg panels: one is opened by its class with two texts, the other is uncovered by
 * closing PanelDialogEgg.
 */
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PanelDialogEgg } from '../../features/arcade/gifts/PanelDialogEgg';
import type { Samples } from '../Sample';

export default {
  PanelDialogEgg: {
    open: () => mgrPanel.openPanel(PanelDialogEgg, { desc: '剩下30秒，赶快抢礼物吧~', title: '提示' }),
  },
  PanelEgg: { uncover: (playtest) => playtest.close('PanelDialogEgg') },
} satisfies Samples;
