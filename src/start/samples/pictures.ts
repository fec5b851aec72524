/*
 * Samples three answering game panels; the loading one counts as complete once open, and the
 * result is uncovered by closing PanelCollectOverRole.
 */
import { nothing, type Samples } from '../Sample';

export default {
  PanelAnsweringGameEnergyAdd: { context: { bAdd: true } },
  PanelAnsweringGameStageLoading: {
    context: { callback: nothing },
    // This panel soon opens the next one.
    isComplete: (playtest) => playtest.isOpen('PanelAnsweringGameStageLoading'),
  },
  PanelAnsweringGameStageResult: {
    context: { stageId: '1', fOnClose: nothing },
    uncover: (playtest) => playtest.close('PanelCollectOverRole'),
  },
} satisfies Samples;
