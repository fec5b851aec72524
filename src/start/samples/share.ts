/*
 * Samples two sharing panels, after opening one slot for sharing.
 */
import { db } from '../../data/tables/db';
import { ShareMode } from '../../services/share/ShareButton';
import { CURRENCY } from '../../tables/items';
import type { Samples } from '../Sample';

/** Only here can something be shared. */
const SLOT = 5;

export default {
  PanelShare: {
    prepare: () => {
      // A changed copy replaces the list, so the other slots keep their modes. The list must reach
      // index 5, or with() throws.
      db.cop.share_mode = db.cop.share_mode.with(SLOT, ShareMode.Normal);
    },
    context: { shareIdx: SLOT, desc: '把漂亮的造型分享给好朋友吧！', descWithoutShare: '真漂亮！' },
  },
  PanelVideoShareReward: { context: { gifts: [{ itemId: CURRENCY.diamond, count: 10 }], isFirst: true } },
} satisfies Samples;
