/*
 * Opens the cake game, its start panel and its results. Panels of ordinary levels get a plain
 * context, while those of the endless level are opened in the callback of `loadConfig`. The result
 * panels go through `afterRun`, which also sets up a run before it opens them.
 */
import type { Done } from '../../contracts/shared';
import { ENDLESS_LEVEL } from '../../features/arcade/cakes/cakeStages';
import { winLevel } from '../../features/arcade/cakes/levelChips';
import { PeiZhengEnergy } from '../../features/arcade/cakes/PeiZhengEnergy';
import { DouFuGame } from '../../features/arcade/cakes/run/DouFuGame';
import { DOUFU_VERSION } from '../../features/arcade/constants';
import { mgrAlert } from '../../hub/mgrAlert';
import { Sprite } from '../../platform';
import { own } from '../own';
import type { Playtest } from '../playtest';
import { nothing, type Samples } from '../Sample';

/** The endless cakes need their settings, and their result screens need a finished run. */
const afterRun = (open: Done) => () =>
  PeiZhengEnergy.loadConfig(() => {
    PeiZhengEnergy.curPeiZhengEnergy = 250;
    // Neither the sprites nor the game are kept here. What matters is the state that the run
    // leaves behind, so this has to come before `open`.
    DouFuGame.create(new Sprite(), new Sprite(), DOUFU_VERSION.endless).loadLevel(ENDLESS_LEVEL);
    open();
  });

/**
 * The games open with their start panel on top; closing it lets the game itself be seen.
 */
const begin = (playtest: Playtest) => playtest.close('PanelDouFuLevelStart');

export default {
  PanelDaiRongPiece: {
    prepare() {
      own('dairong_chip', 4);
      winLevel(5);
    },
  },
  PanelDouFuGame: { context: { levelIdx: 3 }, uncover: begin },
  PanelDouFuGamePZ: {
    // A plain `context` would open the panel without waiting, so this sample brings its own
    // `open`.
    open: () =>
      PeiZhengEnergy.loadConfig(() => mgrAlert.openPanelLoading('PanelDouFuGamePZ', { levelIdx: ENDLESS_LEVEL })),
    uncover: begin,
  },
  PanelDouFuLevelStart: { context: { levelIdx: 3, callback: nothing } },
  PanelDouFuOver: { context: { success: true, levelIdx: 10 } },
  PanelDouFuOverPeiZheng: {
    open: afterRun(() =>
      mgrAlert.openPanelLoading('PanelDouFuOverPeiZheng', { success: false, levelIdx: ENDLESS_LEVEL, score: 60 }),
    ),
  },
  PanelDouFuPartnerConfirm: {
    open: afterRun(() =>
      mgrAlert.openPanelLoading('PanelDouFuPartnerConfirm', { onSuccess: nothing, onCancel: nothing }),
    ),
  },
  PanelDouFuPeiZhengAddScore: {
    open: afterRun(() =>
      mgrAlert.openPanelLoading('PanelDouFuPeiZhengAddScore', {
        addPercner: 25,
        score: 60,
        bNewPiece: false,
      }),
    ),
  },
} satisfies Samples;
