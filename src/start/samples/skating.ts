import { nothing, type Samples } from '../Sample';

export default {
  PanelSkatingRevive: { context: { fOnClick: nothing } },
  PanelSkating2ndPhaseRevive: { context: { fOnClick: nothing } },
} satisfies Samples;
