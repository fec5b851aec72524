/** The sky of the dream test: stars on threads over a sea of clouds. */
import { tones } from '../../kit/theme/color';
import { star, star4 } from '../motifs';
import { backdrop, MIDDLE, W } from '../picture';
import { blur, down, each, group, oval, path } from '../svg';
import { cloud, sparkles, starDust } from './nature';
import { cloudBank } from './showcase';

const { gold, lilac, mint, pink, sky } = tones;

export function dreamSky(): string {
  return (
    backdrop('#4353b8', '#6a6ce0', '#a48af0', '#dfa6f0', '#ffc9e2') +
    group(
      { filter: blur(50), opacity: 0.5 },
      oval(120, 380, 260, 90, { fill: '#8fe0ff', transform: 'rotate(-24 120 380)' }),
      oval(W - 120, 620, 280, 100, { fill: '#ffb0dc', transform: `rotate(-24 ${W - 120} 620)` }),
    ) +
    starDust(31, 110, W, 800) +
    each(
      [
        [36, 250, 40, pink],
        [74, 330, 30, gold],
        [W - 60, 470, 40, mint],
        [W - 16, 360, 30, sky],
      ],
      ([x, y, size, tone]) =>
        path(`M${x},0 V${y}`, { stroke: '#fff', 'stroke-width': 2, opacity: 0.6 }) +
        star(x, y + 8, size, { fill: down('#fff', tone.light, tone.main), stroke: '#fff', 'stroke-width': 7 }, x % 20),
    ) +
    sparkles(29, 34, W, 900) +
    each(
      [
        [120, 470, 60],
        [W - 130, 620, 74],
        [90, 760, 80],
      ],
      ([x, y, size]) => cloud(x, y, size, 0.45),
    ) +
    star4(MIDDLE - 60, 90, 34) +
    cloudBank(5, 930, 90, '#d9cbff', '#c99aec') +
    cloudBank(11, 1030, 120, '#f1e2ff', '#eab2e6') +
    cloudBank(17, 1150, 150, '#ffffff', lilac.light)
  );
}
