/** Trading cards. */
import { ALL_ROUND, burst, type Effects, flash, onScreen } from './kit';

/** The effect follows the trader's hand, whose finger points down. */
const TIP = [0, -30] as const;

export default {
  /** The trader presses a button. */
  '83_ui_once_bao_12': onScreen(
    flash('ring', { size: 130, at: TIP }),
    burst('stars', {
      count: [9, 12],
      size: [16, 30],
      speed: [130, 320],
      drag: 2.6,
      gravity: 120,
      life: [0.6, 1],
      turn: ALL_ROUND,
      spin: [-200, 200],
      at: TIP,
    }),
  ),
} satisfies Effects;
