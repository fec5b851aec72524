/** Lights that twinkle along the edges of a dialog or a card. */
import { tones } from '../kit/theme/color';
import { GLITTER, stream, TWINKLE } from './kit';

const { pink } = tones;
const twinkle = {
  life: [0.9, 1.7],
  size: [12, 30],
  grow: TWINKLE,
  speed: [6, 20],
  turn: [-20, 20],
} as const;
const along = (rate: number, x: number, y: number, width: number, height: number) => [
  stream('sparkle', { ...twinkle, rate, area: [width, height, 0], at: [x, y], colors: GLITTER }),
  stream('hearts', { ...twinkle, rate: rate * 0.3, size: [14, 24], area: [width, height, 0], at: [x, y] }),
  stream('glow', {
    ...twinkle,
    rate: rate * 0.5,
    area: [width, height, 0],
    at: [x, y],
    colors: [pink.light, pink.main],
  }),
];

/** How far the middle of the frame is below that of the effect. */
export const glitterRound = (width: number, height: number, below = 0) => [
  ...along(9, 0, height / 2 - below, width, 10),
  ...along(9, 0, -height / 2 - below, width, 10),
  ...along(6, -width / 2, -below, 10, height),
  ...along(6, width / 2, -below, 10, height),
];
