/** The rooms, the tools and the table of the nail shop. */
import { tones } from '../../kit/theme/color';
import { CLOTH, shopTable } from '../../manicure/tablecloths';
import { around } from '../arranged';
import { edged, rimmed, star } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { COUNTER, nailCounter, nailSalon } from '../scenes/nailSalon';
import { across, box, disc, down, line, moved, oval, path, round, turned } from '../svg';
import { speechBubble } from './stories';

const { pink, gold, lilac, rose } = tones;

const tool = (name: string, width: number, height: number, draw: () => string): Picture => ({
  path: `res/ui/pnl_manicure/${name}.png`,
  width,
  height,
  draw: () => moved(width / 2, height / 2, draw()),
});

/** Brushes lean to the top left. */
const leaning = (...drawing: string[]) => turned(-45, ...drawing);

export default [
  { path: 'res/ui/bg/manicure_shop.jpg', ...FULL_SCREEN, draw: nailSalon },
  { path: 'res/ui/pnl_manicure/counter.png', ...COUNTER, draw: nailCounter },
  speechBubble('res/ui/pnl_manicure/bubble.png'),
  {
    path: 'res/ui/bg/manicure_table.jpg',
    ...CLOTH,
    isSoft: true,
    draw: () => moved(CLOTH.width / 2, CLOTH.height / 2, shopTable()),
  },
  tool('brush_body', 100, 100, () =>
    leaning(
      path('M-8,-36 C-12,-10 -13,30 -8,50 Q0,58 8,50 C13,30 12,-10 8,-36Z', {
        fill: across(pink.light, pink.main, pink.deep),
        stroke: pink.line,
        'stroke-width': 2,
      }),
      star(0, 30, 16, { fill: '#fff' }, 45),
    ),
  ),
  tool('brush_head', 40, 40, () =>
    leaning(
      box(-9, -9, 18, 18, 4, {
        fill: across(gold.light, gold.main, gold.deep),
        ...edged(gold, 1.8),
      }),
    ),
  ),
  tool('brush_light', 70, 70, () => leaning(line('M-4,-26 C-6,-8 -7,8 -5,24', '#fff', 3.4, { opacity: 0.85 }))),
  tool(
    'dish',
    138,
    138,
    () =>
      oval(0, 6, 62, 61, { fill: lilac.line, opacity: 0.22 }) +
      around(0, 0, 18, disc(0, -54, 11, { fill: '#fff', stroke: pink.main, 'stroke-width': 2 })) +
      disc(0, 0, 55, {
        fill: round(['#ffffff', '#fff5fa', pink.light], 0.5, 0.45, 0.62),
        stroke: pink.main,
        'stroke-width': 2,
      }),
  ),
  tool('bar_back', 46, 222, () => box(-21, -109, 42, 218, 21, { fill: '#fff', stroke: pink.main, 'stroke-width': 3 })),
  tool(
    'bar',
    34,
    210,
    () =>
      box(-17, -105, 34, 210, 17, { fill: down(gold.main, pink.main, rose.main) }) +
      box(-11, -94, 8, 188, 4, { fill: '#fff', opacity: 0.45 }),
  ),
  tool(
    'drop',
    50,
    50,
    () =>
      path('M0,-21 C5,-10 17,-3 17,8 A17,15 0 0 1 -17,8 C-17,-3 -5,-10 0,-21Z', {
        fill: down(pink.light, rose.main),
        stroke: '#fff',
        'stroke-width': 3.5,
      }) + oval(-6, 4, 3.4, 5, { fill: '#fff', opacity: 0.9 }),
  ),
  tool('star', 62, 62, () => star(0, 0, 52, rimmed(gold, 5))),
  tool(
    'dream',
    270,
    270,
    () =>
      around(0, 0, 14, disc(0, -104, 29, { fill: '#fff', stroke: pink.main, 'stroke-width': 3 })) +
      disc(0, 0, 118, { fill: round(['#ffffff', '#fff0f7', pink.light], 0.5, 0.45, 0.6) }),
  ),
  tool('dream_mask', 232, 232, () => disc(0, 0, 114, { fill: '#fff' })),
] satisfies readonly Picture[];
