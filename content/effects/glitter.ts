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
const along = (rate: number, x: number, y: number, width: number, height: number) => {
  const edge = { ...twinkle, area: [width, height, 0], at: [x, y] } as const;
  return [
    stream('sparkle', { ...edge, rate, colors: GLITTER }),
    stream('hearts', { ...edge, rate: rate * 0.3, size: [14, 24] }),
    stream('glow', { ...edge, rate: rate * 0.5, colors: [pink.light, pink.main] }),
  ];
};

/** Lights along the four edges of a frame. `below` is how far its middle is below that of the effect. */
export const glitterRound = (width: number, height: number, below = 0) => [
  ...along(9, 0, height / 2 - below, width, 10),
  ...along(9, 0, -height / 2 - below, width, 10),
  ...along(6, -width / 2, -below, 10, height),
  ...along(6, width / 2, -below, 10, height),
];
