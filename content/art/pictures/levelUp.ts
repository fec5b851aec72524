/** The show for a new level: a dream of clouds at night, and the heart that counts. */

import { tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { heart, shaded, star } from '../motifs';
import { backdrop, FULL_SCREEN, MIDDLE, type Picture, W } from '../picture';
import { cloudSea } from '../scenes/collectionSky';
import { lightSpots, sparkles, sunGlow } from '../scenes/nature';
import { blur, disc, group, round, times } from '../svg';

const { gold, lilac, pink, rose } = tones;

/** A large moon is behind the doll, and she stands on the clouds. */
function dream(): string {
  const moon = { x: MIDDLE, y: 560, r: 270 };
  const roll = dice(11);
  return (
    backdrop('#5f56c8', '#8a6fe0', '#bd8df0', '#f0a9e4', '#ffc9da') +
    lightSpots(5, 26, W, 1000) +
    sunGlow(moon.x, moon.y, 470) +
    disc(moon.x, moon.y, moon.r, {
      fill: round(['#fffdf2', '#fff0d2', '#ffdcea'], 0.42, 0.36, 0.7),
      stroke: '#fff',
      'stroke-width': 6,
    }) +
    group(
      { opacity: 0.35, filter: blur(2) },
      heart(moon.x - 150, moon.y - 60, 70, { fill: pink.main }, -16),
      heart(moon.x + 160, moon.y + 60, 50, { fill: lilac.main }, 14),
    ) +
    times(16, (i) =>
      star(
        roll() * W,
        40 + roll() * 700,
        8 + roll() * 12,
        { fill: i % 3 ? '#fff6cf' : '#ffd3ea', opacity: 0.9 },
        roll() * 60,
      ),
    ) +
    sparkles(23, 26, W, 900) +
    cloudSea(3, 900, 170, 0.5, 40) +
    cloudSea(8, 1010, 210, 0.75, 40) +
    cloudSea(15, 1130, 240, 0.95, 40)
  );
}

/** The heart's box is 106 by 110; its light starts at 6, 28 in it. */
const body = () =>
  heart(53, 57, 104, {
    fill: shaded(rose),
    stroke: gold.light,
    'stroke-width': 6,
    'stroke-linejoin': 'round',
  });
const light = () => heart(47, 29, 84, { fill: shaded(pink) });

export default [
  { path: 'res/ui/bg/dream_bg2.jpg', ...FULL_SCREEN, draw: dream },
  { path: 'res/ui/pnl_main/lv_bg.png', width: 106, height: 110, draw: body },
  { path: 'res/ui/pnl_main/lv_bar.png', width: 94, height: 76, draw: light },
] satisfies Picture[];
