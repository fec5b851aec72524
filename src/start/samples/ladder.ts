import { mgrPart } from '../../avatar/parts/mgrPart';
import { db } from '../../data/tables/db';
import { mgrPvp } from '../../features/contests/ladder/mgrPvp';
import { PanelPvpOverReady } from '../../features/contests/ladder/result/PanelPvpOverReady';
import { nothing, type Samples } from '../Sample';

/** The points of the opponent. */
let wanted = '';
/** The player has dressed for a match. */
function dressed() {
  mgrPvp.randomPlayer();
  wanted = `${Math.trunc(mgrPvp.curLevelDb.score)}`;
  mgrPvp.myParts = mgrPart.partsWear;
  mgrPart.calcLevelScore(mgrPvp.myParts, mgrPvp.curLevelDb);
}
const open = () => PanelPvpOverReady.openPanel({ text: db.game_cnf.pvp_texts[0] ?? '', onFinish: nothing });

export default {
  PanelPvpDeclare: { prepare: dressed },
  PanelPvpOverReady: { prepare: dressed, open },
  // Its portraits are taken first.
  PanelPvpOver: {
    prepare: dressed,
    open,
    isComplete: (playtest) =>
      playtest.isOpen('PanelPvpOver') && playtest.textOf('PanelPvpOver/cc_labelScoreLeft') === wanted,
  },
} satisfies Samples;
