/** The sale of the part shop: its tab, and the ribbons of its discounts, which become brighter with each step. */
import { type Tone, tones } from '../../kit/theme/color';
import { onOval } from '../arranged';
import { letters } from '../letters';
import { edged, heart, rich, rimmed, softShadow, star4 } from '../motifs';
import type { Picture } from '../picture';
import { burst } from '../polygons';
import { at, box, disc, down, each, group, moved, onBothSides, oval, path } from '../svg';

const { gold, mint, pink, rose, sky } = tones;
const SIZE = 66;
const MIDDLE = { x: 33, y: 30 };

const tails = (tone: Tone) =>
  onBothSides(
    at(
      MIDDLE.x - 9,
      MIDDLE.y + 10,
      1,
      16,
      path('M-8,0 H8 V24 L0,18 L-8,24Z', { fill: rich(tone), ...edged(tone, 1.5) }),
    ),
    SIZE,
  );

/** A burst with this many rays. The sharper it is, the longer they are. */
const rosette = (rays: number, sharpness: number, tone: Tone) =>
  moved(MIDDLE.x, MIDDLE.y, path(burst(27, 27 - sharpness, rays), rimmed(tone, 2)));

const plate = (tone: Tone) => disc(MIDDLE.x, MIDDLE.y, 20, { fill: rich(tone), stroke: '#fff', 'stroke-width': 2 });

const ribbon = (sell: number, tone: Tone, shape: () => string, more = ''): Picture => ({
  path: `res/ui/pnl_shop_part/s${sell}.png`,
  width: SIZE,
  height: SIZE,
  draw: () => disc(MIDDLE.x, MIDDLE.y + 3, 25, softShadow(0.35, 2)) + tails(tone) + shape() + plate(tone) + more,
});

/** Petals around a disc. */
const blossom = (tone: Tone) => () =>
  onOval(MIDDLE.x, MIDDLE.y, 19, 19, 10, (x, y) => disc(x, y, 8, rimmed(tone, 1.5)), 0.5);

/** The zero of the title font looks like a Chinese character, so this one is drawn. */
const nought = each(
  [
    [pink.line, 9],
    ['#fff', 4.5],
  ],
  ([stroke, width]) => oval(MIDDLE.x - 9, MIDDLE.y + 0.5, 4.5, 6.5, { fill: 'none', stroke, 'stroke-width': width }),
);
const forNothing = nought + letters('折', MIDDLE.x + 8, MIDDLE.y + 8, 19, pink);

/** The tab shows a price tag with a heart; code writes the remaining time over its bottom edge. */
const tab: Picture = {
  path: 'res/ui/pnl_shop_part/toggle_spe.png',
  width: 72,
  height: 72,
  draw: () =>
    group(
      { transform: 'translate(36 28) rotate(-14)' },
      box(-26, -13, 52, 36, 9, softShadow(0.35, 2)),
      path('M-17,-18 H20 Q27,-18 27,-11 V11 Q27,18 20,18 H-17 L-30,4 V-4Z', {
        fill: down(pink.light, rose.main, rose.deep),
        stroke: '#fff',
        'stroke-width': 3,
        'stroke-linejoin': 'round',
      }),
      disc(-18, 0, 4, { fill: '#fff' }),
    ) +
    letters('特惠', 40, 36, 19, rose, -14) +
    heart(60, 12, 14, { fill: gold.main, stroke: '#fff', 'stroke-width': 8 }, 12) +
    star4(12, 12, 14),
};

export default [
  ribbon(7, sky, blossom(sky)),
  ribbon(6, gold, () => rosette(12, 6, gold)),
  ribbon(5, rose, () => rosette(16, 8, rose)),
  ribbon(0, mint, () => rosette(12, 9, gold) + blossom(mint)(), forNothing),
  tab,
] satisfies Picture[];
