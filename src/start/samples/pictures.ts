import { db } from '../../data/tables/db';
import { nothing, type Samples } from '../Sample';

export default {
  PanelAnsweringGameEnergyAdd: { context: { bAdd: true } },
  PanelAnsweringGameStageLoading: {
    context: { callback: nothing },
    // This panel soon opens the next one.
    isComplete: (playtest) => playtest.isOpen('PanelAnsweringGameStageLoading'),
  },
  PanelAnsweringGameStageResult: {
    // The share dialog would cover the result.
    prepare: () => Object.assign(db.cop, { isShareEnabled: false }),
    context: { stageId: '1', fOnClose: nothing },
    uncover: (playtest) => playtest.close('PanelCollectOverRole'),
  },
} satisfies Samples;
