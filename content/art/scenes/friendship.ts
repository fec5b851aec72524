/** Where friends meet: a violet evening over a sea of clouds, with a moon and a string of lights. */
import { tones } from '../../kit/theme/color';
import { dice, pick } from '../../models/shape/numbers';
import { alongCord, cord } from '../arranged';
import { heart, star } from '../motifs';
import { backdrop, MIDDLE, W } from '../picture';
import { blur, disc, down, each, group, line, oval, round, times } from '../svg';
import { castle, sparkles } from './nature';
import { cloudBank } from './showcase';

const MOON = { y: 330, radius: 190 };

/** Lamps on a cord from edge to edge. */
function lights(y: number, sag: number, count: number, seed: number): string {
  const roll = dice(seed);
  const colors = [tones.gold.main, tones.pink.main, tones.sky.main, tones.mint.main];
  return (
    line(cord([0, y], [W, y], sag), '#fff3d8', 3, { opacity: 0.7 }) +
    alongCord([0, y], [W, y], sag, count, (x, drop, i) => {
      const fill = pick(colors, roll);
      return (
        disc(x, drop + 16, 34, { fill: round([`${fill}/.55`, `${fill}/0`]) }) +
        (i % 3 ? oval(x, drop + 14, 8, 11, { fill }) : star(x, drop + 18, 32, { fill }))
      );
    })
  );
}

export function friendship(): string {
  const roll = dice(63);
  return (
    backdrop('#6c5bd0', '#8f74e6', '#c48aec', '#f5a6d8', '#ffc9d4', '#ffe2d4') +
    disc(MIDDLE, MOON.y, 470, { fill: round(['#fff6d8/.75', '#ffd9ec/.35', '#ffc9e6/0']) }) +
    disc(MIDDLE, MOON.y, MOON.radius, { fill: down('#fffdf0', '#fff0c8', '#ffdcc8') }) +
    each(
      [
        [-70, -60, 34],
        [60, 40, 46],
        [-40, 90, 22],
        [90, -70, 18],
      ],
      ([x, y, radius]) => oval(MIDDLE + x, MOON.y + y, radius, radius * 0.86, { fill: '#ffe3b8', opacity: 0.45 }),
    ) +
    sparkles(31, 70, W, 620, 24) +
    lights(70, 34, 13, 5) +
    lights(170, 46, 11, 8) +
    times(16, () => {
      const look = { fill: '#fff', opacity: 0.16 + roll() * 0.18 };
      return heart(roll() * W, 150 + roll() * 640, 14 + roll() * 34, look, roll() * 40 - 20);
    }) +
    group(
      { filter: blur(1.2), opacity: 0.8 },
      castle(W - 130, 760, 170, tones.lilac),
      castle(110, 772, 130, tones.pink),
    ) +
    cloudBank(6, 790, 84, '#f3e4ff', '#f2b6dc') +
    cloudBank(10, 880, 110, '#fff4ff', '#f6bfe0') +
    cloudBank(15, 1000, 140, '#ffffff', '#e9bdf0')
  );
}
