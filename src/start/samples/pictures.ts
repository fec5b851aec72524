import { nothing, type Samples } from '../Sample';
import { withoutShare } from '../withoutShare';

export default {
  PanelAnsweringGameEnergyAdd: { context: { bAdd: true } },
  PanelAnsweringGameStageLoading: {
    context: { callback: nothing },
    // This panel soon opens the next one.
    isComplete: (playtest) => playtest.isOpen('PanelAnsweringGameStageLoading'),
  },
  PanelAnsweringGameStageResult: {
    prepare: withoutShare,
    context: { stageId: '1', fOnClose: nothing },
    uncover: (playtest) => playtest.close('PanelCollectOverRole'),
  },
} satisfies Samples;
