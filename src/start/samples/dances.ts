/*
 * Opens the dance panels; two wait for a button, and the third gets its animation.
 */
import { DANCE_ANSWER_ANIM_ID } from '../../data/constants/features';
import type { Samples } from '../Sample';

export default {
  PanelDanceDraw: { isComplete: 'cc_buttonColor0' },
  PanelDancePreview: { isComplete: 'cc_buttonToShoe' },
  PanelDanceAnswer: { context: { danceAnimId: DANCE_ANSWER_ANIM_ID } },
} satisfies Samples;
