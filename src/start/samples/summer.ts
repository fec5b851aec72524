import { nothing, type Samples } from '../Sample';

export default {
  PanelSummerParkour: { isComplete: (playtest) => playtest.canTap('PanelSummerParkour/cc_buttonStart') },
  PanelSummerParkourContract: { context: { fOnContract: nothing } },
} satisfies Samples;
