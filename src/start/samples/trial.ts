import { nothing, type Samples } from '../Sample';

/** A talk box in front of the player's doll and her friend. */
const story = { cinemaId: 'trial_101_right', bgUrl: 'res/ui/scene/beach.jpg', npcId: 7, animIdx: 0 } as const;

export default {
  PanelDialogCard: { context: { idx: 3 } },
  PanelSelectPartGameStage: {
    context: { level: 4 },
    isComplete: 'cc_buttonInfo1',
  },
  PanelSelectPartGameCinema: { context: { cinemaData: story, fCloseCallback: nothing } },
} satisfies Samples;
