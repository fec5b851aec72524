import { mgrPart } from '../../avatar/parts/mgrPart';
import { db } from '../../data/tables/db';
import { mgrPvp } from '../../features/contests/ladder/mgrPvp';
import { PanelPvpOverReady } from '../../features/contests/ladder/result/PanelPvpOverReady';
import { nothing, type Samples } from '../Sample';

/** The player has dressed for a match. */
function dressed() {
  mgrPvp.randomPlayer();
  mgrPvp.myParts = mgrPart.partsWear;
  mgrPart.calcLevelScore(mgrPvp.myParts, mgrPvp.curLevelDb);
}
const open = () => PanelPvpOverReady.openPanel({ text: db.game_cnf.pvp_texts[0] ?? '', onFinish: nothing });

const REWARDS = ['PanelItemGet', 'PanelPvpReward'] as const;

export default {
  PanelPvpDeclare: { prepare: dressed },
  PanelPvpOverReady: { prepare: dressed, open },
  // The portraits are taken first. Then the rewards of the win appear and are closed.
  PanelPvpOver: {
    prepare: dressed,
    open,
    isComplete: (playtest) => {
      for (const panel of REWARDS) playtest.close(panel);
      return playtest.canTap('PanelPvpOver/cc_buttonOk');
    },
  },
} satisfies Samples;
