/** The garden table for trading cards: flags above, and a cloth with a wavy edge. */
import { tones } from '../../kit/theme/color';
import { flower } from '../motifs';
import { H, W } from '../picture';
import { blur, box, disc, down, each, filled, path, times } from '../svg';
import { pennants } from './furniture';
import { bush, cloud, flowerBank, sparkles } from './nature';

/** Where the table starts. The trader sits behind it. */
const EDGE = 282;
const WAVE = 64;
const { peach, pink } = tones;

/** A cloth in soft squares, with lace along its edge. */
const cloth = () => {
  const waves = Math.ceil(W / WAVE);
  const shape = `M0,${EDGE} ${times(waves, () => `q${WAVE / 2},-26 ${WAVE},0 `)} V${H} H0Z`;
  const square = 64;
  return (
    path(shape, { fill: '#7a4aa6', opacity: 0.3, transform: 'translate(0 -7)', filter: blur(6) }) +
    path(shape, { fill: '#fff' }) +
    box(0, EDGE + 8, W, H - EDGE, 0, { fill: down('#ffe3ef', '#ffd6ea', '#f3cdf3') }) +
    times(Math.ceil(W / square / 2), (index) =>
      box(index * square * 2, EDGE + 8, square, H, 0, { fill: '#fff', opacity: 0.34 }),
    ) +
    times(Math.ceil(H / square / 2), (index) =>
      box(0, EDGE + 8 + index * square * 2, W, square, 0, { fill: '#fff', opacity: 0.34 }),
    ) +
    times(waves, (index) => disc(index * WAVE + WAVE / 2, EDGE - 2, 4.5, { fill: pink.light })) +
    path(`M0,${EDGE + 14} H${W}`, { stroke: pink.main, 'stroke-width': 3, 'stroke-dasharray': '10 9', opacity: 0.6 })
  );
};

/** Hedges in flower under a clear sky. */
const garden = () =>
  filled(W, EDGE + 40, down('#8fc9ff', '#c9e6ff', '#fff0f6')) +
  each(
    [
      [110, 70, 46],
      [640, 58, 54],
      [420, 150, 30],
    ],
    ([x, y, size]) => cloud(x, y, size, 0.9),
  ) +
  times(13, (index) => bush(index * 64, EDGE - 44 - ((index * 37) % 26), 58 + ((index * 23) % 20))) +
  flowerBank(28, -6, W + 10, EDGE - 6, 28);

export const swapTable = () =>
  garden() +
  pennants(0, 118, W, 118, 14, 24) +
  sparkles(12, 20, W, EDGE - 40, 6) +
  cloth() +
  each(
    [
      [34, 330, 44, 0],
      [W - 40, 352, 52, 20],
      [26, H - 60, 60, 40],
      [W - 30, H - 84, 46, 10],
    ],
    ([x, y, size, turn]) =>
      flower(x, y, size, turn, { light: '#fffdf8', main: peach.light, deep: peach.main, line: peach.deep }),
  );
