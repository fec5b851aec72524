/** The light round the dialog of a character who can be won after a ball. */
import { tones } from '../kit/theme/color';
import { type Effects, onScreen, stream } from './kit';

/** The dialog's edges, from the middle of its upper one. */
const DIALOG = { width: 500, height: 330 };
const { pink, gold } = tones;
const twinkle = {
  life: [0.9, 1.7],
  size: [12, 30],
  grow: [0, 0, 0.4, 1, 1, 0],
  speed: [6, 20],
  turn: [-20, 20],
} as const;
const along = (rate: number, x: number, y: number, width: number, height: number) => [
  stream('sparkle', { ...twinkle, rate, area: [width, height, 0], at: [x, y], colors: ['#ffffff', gold.light] }),
  stream('hearts', { ...twinkle, rate: rate * 0.3, size: [14, 24], area: [width, height, 0], at: [x, y] }),
  stream('glow', {
    ...twinkle,
    rate: rate * 0.5,
    area: [width, height, 0],
    at: [x, y],
    colors: [pink.light, pink.main],
  }),
];
const middle = -DIALOG.height / 2;

export default {
  eff_ui_qy_bk: onScreen(
    ...along(9, 0, 0, DIALOG.width, 10),
    ...along(9, 0, -DIALOG.height, DIALOG.width, 10),
    ...along(6, -DIALOG.width / 2, middle, 10, DIALOG.height),
    ...along(6, DIALOG.width / 2, middle, 10, DIALOG.height),
  ),
} satisfies Effects;
