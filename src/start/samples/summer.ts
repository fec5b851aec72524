/*
 * Samples the parkour start, and its contract with a callback.
 */
import { nothing, type Samples } from '../Sample';

export default {
  PanelSummerParkour: { isComplete: 'cc_buttonStart' },
  PanelSummerParkourContract: { context: { fOnContract: nothing } },
} satisfies Samples;
