/** The frozen pond on which character 21 asks for her contract. */

import * as draw from '../../films/backdrops/drawings';
import { tones } from '../../kit/theme/color';
import { softShadow } from '../motifs';
import type { Picture } from '../picture';
import { lightSpots, sparkles } from '../scenes/nature';
import { at, blur, box, contour, down, each, filled, moved, oval, path, round } from '../svg';

const WIDTH = 778;
const HEIGHT = 1288;
/** Where the far bank meets the sky, and where the character stands. */
const BANK = 800;
const FEET = 1020;
const { sky, lilac } = tones;

const northernLight = (y: number, color: string) =>
  path(`M-20,${y} q110,-70 220,0 t220,0 t220,0 t220,0 v-170 q-110,-70 -220,0 t-220,0 t-220,0 t-220,0Z`, {
    fill: down(`${color}/0`, `${color}/.35`, `${color}/.75`, `${color}/0`),
    filter: blur(10),
  });

const pond = () =>
  box(0, BANK, WIDTH, HEIGHT - BANK, 0, { fill: down('#e9f3ff', '#c4dcff', '#a4c2f8') }) +
  oval(WIDTH / 2, FEET, 350, 104, { fill: '#8fb4f0', opacity: 0.5, filter: blur(8) }) +
  oval(WIDTH / 2, FEET - 6, 330, 92, {
    fill: round(['#ffffff', '#e4f4ff', '#b8dcff']),
    stroke: '#ffffff',
    'stroke-width': 7,
  }) +
  oval(WIDTH / 2, FEET - 6, 262, 70, contour('#ffffff', 3, { opacity: 0.8 })) +
  oval(WIDTH / 2, FEET, 92, 20, softShadow(0.35, 6, '#7a6cc8'));

const trees = () =>
  each(
    [
      [60, 860, 1.7],
      [176, 820, 1.15],
      [602, 820, 1.2],
      [716, 866, 1.75],
    ],
    ([x, y, size]) => at(x, y, size, 0, draw.pine(sky)),
  );

export default [
  {
    path: 'res/ui/pnl_concludeacontract/bg.jpg',
    width: WIDTH,
    height: HEIGHT,
    draw: () =>
      filled(WIDTH, BANK + 10, down('#3c46a8', '#5f74d4', '#98b8f4', '#ffe0f0')) +
      moved(-111, -120, draw.stars(820)) +
      northernLight(400, '#8affd8') +
      northernLight(540, '#f0a8ff') +
      at(WIDTH / 2, BANK + 4, 1.9, 0, draw.castle(lilac)) +
      moved(-111, BANK - 990, draw.hills(180, 4, '#ffffff', '#c4d8fc')) +
      pond() +
      trees() +
      at(96, 1120, 0.9, 0, draw.crystals(sky, 130)) +
      at(690, 1130, 0.9, 0, draw.crystals(lilac, 130)) +
      lightSpots(8, 16, WIDTH, HEIGHT) +
      sparkles(4, 40, WIDTH, HEIGHT),
  },
] satisfies Picture[];
