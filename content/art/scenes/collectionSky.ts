/** The sky in which the islands of the collection float: evening light, a rainbow, and a sea of clouds below. */
import { tones } from '../../kit/theme/color';
import { dice, mix, TURN } from '../../models/shape/numbers';
import { heart, pale, star } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { at, blur, box, down, group, path, times } from '../svg';
import { castle, cloud, flowerBank, lightSpots, rainbow, sparkles, sunGlow } from './nature';

const { gold, lilac, pink, sky } = tones;

/** The path from island to island: small stars along a curve. */
function trail(points: readonly (readonly [number, number])[], count: number): string {
  const roll = dice(7);
  return times(count, (i) => {
    const place = (i / (count - 1)) * (points.length - 1);
    const from = Math.min(points.length - 2, Math.floor(place));
    const share = place - from;
    const [x0, y0] = points[from]!;
    const [x1, y1] = points[from + 1]!;
    const x = mix(x0, x1, share);
    const y = mix(y0, y1, share) + Math.sin(place * TURN) * 12;
    return star(x, y, 9 + roll() * 9, { fill: '#fff8d8', opacity: 0.95 }, roll() * 60);
  });
}

const balloon = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size / 100,
    4,
    path('M-17,52 L-9,82 M17,52 L9,82', { stroke: '#fff', 'stroke-width': 3 }),
    path('M0,-60 C46,-60 62,-18 44,14 C32,36 18,46 14,56 H-14 C-18,46 -32,36 -44,14 C-62,-18 -46,-60 0,-60Z', {
      fill: pale(pink),
      stroke: '#fff',
      'stroke-width': 4,
    }),
    path('M0,-60 C22,-60 28,-18 20,14 C15,36 8,46 6,56 H-6 C-8,46 -15,36 -20,14 C-28,-18 -22,-60 0,-60Z', {
      fill: '#fff',
      opacity: 0.55,
    }),
    heart(0, -8, 34, { fill: pink.deep }),
    box(-12, 80, 24, 19, 5, { fill: down(gold.light, gold.deep), stroke: '#fff', 'stroke-width': 3 }),
  );

/** Clouds side by side across the whole picture. None is more than `drop` lower than `y`. */
export function cloudSea(seed: number, y: number, size: number, opacity: number, drop = 50): string {
  const roll = dice(seed);
  return times(8, (i) => cloud(i * 112 + roll() * 40 - 20, y + roll() * drop, size * (0.8 + roll() * 0.5), opacity));
}

export function collectionSky(): string {
  return (
    backdrop('#8ea6f6', '#a9aefa', '#ccb4f8', '#f0bfe8', '#ffcfd9', '#ffe2cf') +
    sunGlow(MIDDLE + 60, 440, 460) +
    group({ filter: blur(2) }, rainbow(MIDDLE - 20, 930, 450, 15, 0.5)) +
    lightSpots(17, 22, W, 900) +
    group({ filter: blur(1.4), opacity: 0.5 }, castle(70, 300, 110, lilac), castle(690, 250, 90, sky)) +
    cloud(70, 322, 74, 0.8) +
    cloud(692, 268, 66, 0.75) +
    cloud(280, 220, 84, 0.55) +
    cloud(560, 640, 96, 0.4) +
    cloud(170, 740, 90, 0.45) +
    cloudSea(3, 1000, 120, 0.6) +
    balloon(572, 880, 110) +
    balloon(132, 252, 48) +
    trail(
      [
        [206, 960],
        [372, 800],
        [230, 640],
        [480, 500],
        [556, 700],
        [400, 790],
      ],
      46,
    ) +
    cloudSea(5, 1070, 140, 0.8) +
    cloudSea(8, 1170, 170, 0.95) +
    box(0, 940, W, H - 940, 0, { fill: down('#ffd0e8/0', '#ffc6e2/.5', '#d3bcfa/.75') }) +
    flowerBank(31, -10, 120, 1120, 60) +
    flowerBank(37, 640, W + 10, 1120, 60) +
    flowerBank(17, -10, 190, 1236, 92) +
    flowerBank(23, 590, W + 10, 1236, 92) +
    sparkles(43, 60, W, 1040, 30)
  );
}
