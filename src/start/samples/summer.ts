import type { Samples } from '../Sample';
import { nothing } from '../Sample';

export default {
  PanelSummerParkour: { isComplete: (playtest) => playtest.canTap('PanelSummerParkour/cc_buttonStart') },
  PanelSummerParkourContract: { context: { fOnContract: nothing } },
} satisfies Samples;
