/*
 * Gives PanelStoryEnd a context whose only callback is the shared `nothing`.
 */
import { nothing, type Samples } from '../Sample';

export default {
  PanelStoryEnd: { context: { fOnChoose: nothing } },
} satisfies Samples;
