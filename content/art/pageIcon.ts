import { tones } from '../kit/theme/color';
import { headFile } from './girls';
import { heart, pale } from './motifs';
import type { Picture } from './picture';
import { disc, filled } from './svg';

const SIZE = 180;
const MIDDLE = SIZE / 2;
const HEAD = 156;

/** The icon of the game on the home screen of a phone, which rounds its corners. */
export const pageIcon: Picture = {
  path: 'icon.png',
  width: SIZE,
  height: SIZE,
  draw: () =>
    filled(SIZE, SIZE, pale(tones.rose)) +
    disc(MIDDLE, MIDDLE, HEAD / 2 + 4, { fill: tones.pink.light, stroke: '#fff', 'stroke-width': 6 }),
  paste: [{ file: headFile('main'), x: (SIZE - HEAD) / 2, y: (SIZE - HEAD) / 2, width: HEAD }],
  cover: () => heart(148, 146, 44, { fill: tones.rose.main, stroke: '#fff', 'stroke-width': 5 }),
};
