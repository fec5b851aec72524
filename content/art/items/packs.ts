import { tones } from '../../kit/theme/color';
import { bow, heart } from '../motifs';
import { at, box, down, each, path } from '../svg';
import { drawn } from './drawn';

const { gold, lilac, rose, pink } = tones;

/** The shop's money packs: the larger the amount, the larger its container. */
export const packs: Record<string, () => string> = {
  pack_coin_1: () =>
    at(-20, 14, 0.62, -12, drawn.coin()) + at(20, 14, 0.62, 10, drawn.coin()) + at(0, -16, 0.66, 0, drawn.coin()),
  pack_coin_2: () =>
    each(
      [
        [-26, 2],
        [0, -8],
        [26, 2],
        [-13, 14],
        [14, 14],
      ],
      (x, y) => at(x, y - 14, 0.5, x / 2, drawn.coin()),
    ) +
    path('M-44,8 H44 L36,42 Q34,46 28,46 H-28 Q-34,46 -36,42Z', { fill: down(rose.light, pink.main, pink.deep) }) +
    box(-47, 2, 94, 12, 6, { fill: down(gold.light, gold.main) }) +
    bow(0, 22, 44, gold),
  pack_diamond_1: () => at(0, 0, 0.9, 0, drawn.diamond()),
  pack_diamond_2: () =>
    at(-20, 16, 0.58, -12, drawn.diamond()) +
    at(22, 16, 0.58, 12, drawn.diamond()) +
    at(0, -14, 0.7, 0, drawn.diamond()),
  pack_diamond_3: () =>
    each(
      [
        [-24, -8],
        [24, -8],
        [0, -20],
        [-10, 0],
        [12, 2],
      ],
      (x, y) => at(x, y, 0.5, x, drawn.diamond()),
    ) +
    path('M-40,4 H40 C46,24 38,46 24,46 H-24 C-38,46 -46,24 -40,4Z', {
      fill: down(lilac.light, lilac.main, lilac.deep),
    }) +
    box(-43, -1, 86, 11, 5, { fill: down(gold.light, gold.main) }) +
    heart(0, 26, 28, { fill: '#fff' }),
  pack_diamond_4: () =>
    each(
      [
        [-28, -14],
        [28, -14],
        [0, -26],
        [-14, -4],
        [15, -4],
      ],
      (x, y) => at(x, y, 0.52, x, drawn.diamond()),
    ) +
    box(-45, 0, 90, 46, 8, { fill: down(pink.main, pink.deep) }) +
    path('M-45,14 H45', { stroke: gold.main, 'stroke-width': 6 }) +
    box(-11, 6, 22, 24, 6, { fill: down(gold.light, gold.main, gold.deep) }) +
    heart(0, 18, 13, { fill: rose.main }),
};
