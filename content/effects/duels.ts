/** How a duel of the ladder ends. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, onScreen, stream } from './kit';

const { gold, pink, sky, lilac } = tones;
const flight = { drag: 1.6, turn: ALL_ROUND, spin: [-200, 200] } as const;

export default {
  /** The player has won: light, stars and hearts from the middle, and confetti from above. */
  '137': onScreen(
    flash('glow', { size: 760, life: 0.8, colors: GLITTER }),
    flash('ring', { size: 560, life: 0.7, colors: [gold.light, pink.light] }),
    burst('stars', { count: [22, 26], size: [26, 58], life: [0.9, 1.7], speed: [260, 720], gravity: 260, ...flight }),
    burst('hearts', { count: [14, 18], size: [26, 50], life: [1, 1.8], speed: [200, 620], gravity: 200, ...flight }),
    stream('confetti', {
      rate: 46,
      seconds: 2.4,
      size: [14, 26],
      life: [1.3, 2.2],
      area: [620, 10, 0],
      at: [0, 520],
      speed: [-420, -260],
      ...flight,
      drag: 0.2,
    }),
  ),
  /** The player has lost: a soft light and a few petals that sink, because next time she may win. */
  '138': onScreen(
    flash('glow', { size: 520, life: 1, colors: ['#ffffff', sky.light] }),
    stream('petals', {
      rate: 14,
      seconds: 2,
      size: [20, 40],
      life: [1.4, 2.2],
      area: [520, 10, 0],
      at: [0, 330],
      speed: [-190, -110],
      turn: ALL_ROUND,
      spin: [-90, 90],
      colors: [sky.light, lilac.light],
    }),
  ),
} satisfies Effects;
