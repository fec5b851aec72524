/** A river town at night, from which hundreds of lanterns rise. */

import * as draw from '../../films/backdrops/drawings';
import { dice } from '../../models/shape/numbers';
import { skyLantern } from '../items/cardGoods';
import { H, W } from '../picture';
import { at, box, disc, down, each, filled, group, line, moved, round, times } from '../svg';
import { sparkles } from './nature';

/**
 * The sky is painted down to this height and the water from here on, while the hills, pagodas,
 * ripples and lilies are placed relative to it. Lanterns form two layers: many small, faint ones
 * with random places, and five large ones set by hand that are painted over nearly everything
 * else. One dice serves the far lanterns first and the ripples afterwards, so changing the number
 * of lanterns also moves the ripples.
 */
const RIVER = 900;

/**
 * The tilt comes from x instead of a roll: for 70 it is 490 % 13 - 6 = 3 degrees. It ranges from
 * -6 to just under 7.
 */
const lantern = (x: number, y: number, size: number, opacity: number) =>
  group({ opacity }, draw.light(x, y, size * 1.1, '#ffcf8c'), at(x, y, size / 100, ((x * 7) % 13) - 6, skyLantern()));

export function lanternSky(): string {
  const roll = dice(41);
  const far = times(46, () => {
    // Heights end at 760, which keeps the middle of each lantern above the river.
    const y = 60 + roll() * 700;
    return lantern(roll() * W, y, 16 + roll() * 26, 0.55 + roll() * 0.3);
  });
  const near = each(
    [
      [70, 330, 96],
      [690, 250, 110],
      [150, 700, 84],
      [640, 640, 92],
      [400, 190, 64],
    ],
    ([x, y, size]) => lantern(x, y, size, 1),
  );
  return (
    filled(W, RIVER, down('#2c2c7c', '#4c48ac', '#8c70cc', '#e0a0c8', '#ffd0b8')) +
    disc(560, 250, 300, { fill: round(['#fff3d0/.8', '#ffd8b8/.3', '#ffd8b8/0']) }) +
    disc(560, 250, 92, { fill: down('#fffdf0', '#fff0c8') }) +
    moved(-116, RIVER - 1000, draw.hills(240, 4, '#8c78d0', '#b890d4')) +
    each(
      [
        [70, 1.5],
        [220, 1.1],
        [580, 1.2],
        [704, 1.6],
      ],
      ([x, size]) => at(x, RIVER + 6, size, 0, draw.pagoda('#ffe6cc', '#7c4ca0')),
    ) +
    far +
    box(0, RIVER, W, H - RIVER, 0, { fill: down('#f0b0cc', '#8c78d8', '#4c4cac') }) +
    times(26, () => {
      const y = RIVER + 20 + roll() * 320;
      return line(`M${roll() * W},${y} h${30 + roll() * 90}`, '#ffe2b0', 4, { opacity: 0.5 });
    }) +
    each(
      [
        [110, RIVER + 130, 1],
        [660, RIVER + 90, 0.8],
        [600, RIVER + 250, 1.3],
        [210, RIVER + 290, 1.2],
      ],
      ([x, y, size]) => at(x, y, size, 0, draw.waterLily({ light: '#fff', main: '#ffb4d4', deep: '#f080b4' })),
    ) +
    near +
    sparkles(23, 50, W, 620, 20)
  );
}
