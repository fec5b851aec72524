/*
 * Shows the panel of a found egg.
 */
import { COLOR_EGGS_QUEST } from '../../data/constants/features';
import { mgrColorEggs } from '../../hub/eggs/mgrColorEggs';
import type { Samples } from '../Sample';

export default {
  PanelColorEggGet: {
    context: COLOR_EGGS_QUEST.HUAI_BIAO,
    // The egg is accepted first and then finished, so that it is a running quest that ends.
    prepare() {
      mgrColorEggs.accept(COLOR_EGGS_QUEST.HUAI_BIAO);
      mgrColorEggs.finishColorEgg(COLOR_EGGS_QUEST.HUAI_BIAO);
    },
  },
} satisfies Samples;
