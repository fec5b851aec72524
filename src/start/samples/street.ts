/*
 * Samples the street and its suit choice by writing the saved game and the list of unused suits.
 */
import { mgrSuit } from '../../avatar/suits/mgrSuit';
import { FileRecord } from '../../core/save/FileRecord';
import { ACCOMPANY_GAMES } from '../../data/constants/features';
import { mgrOutside } from '../../features/shopfloor/mgrOutside';
import { SAVED } from '../../hub/saved';
import type { Samples } from '../Sample';

export default {
  // The games of the street change from one visit to the next.
  PanelOutside: {
    prepare: () => {
      const { LAJI, LINGGAN } = ACCOMPANY_GAMES;
      // LINGGAN is followed by LAJI; any other value, even none, is followed by LINGGAN, so
      // repeated visits alternate.
      const isWaste = FileRecord.getData(SAVED.ACCOMPANY_GAME_ID) === LINGGAN;
      FileRecord.setData(SAVED.ACCOMPANY_GAME_ID, isWaste ? LAJI : LINGGAN);
    },
  },
  PanelSuitSelect: {
    prepare: () => {
      const suits = mgrSuit.getAllSuits().slice(0, 12);
      // At most twelve suits are offered, and those at 0, 1 and 2 carry bAdv.
      mgrOutside.unusedSuits = suits.map((suitId, index) => ({ suitId, bAdv: index < 3 }));
    },
  },
} satisfies Samples;
