/*
 * Gives PanelRankHuDong the level board directly as its context.
 */
import { BOARD } from '../../hub/ranks/boards';
import type { Samples } from '../Sample';

export default {
  PanelRankHuDong: { context: BOARD.level },
} satisfies Samples;
