/**
 * The four bins of the sorting game, in its order. Their lids are 2D figures with faces, and open like mouths; their
 * bodies are one picture in front of them, behind which a thing falls in.
 */
import { emoji } from '../art/items/emoji';
import type { Drawing } from '../art/items/sticker';
import { edged, softShadow } from '../art/motifs';
import type { Picture } from '../art/picture';
import { at, box, contour, disc, down, each, line, moved, oval, path, scaled } from '../art/svg';
import { palette, type Tone, tones } from '../kit/theme/color';
import { drawings } from './drawings';

interface Bin {
  readonly tone: Tone;
  readonly sign: Drawing;
}
export const bins: readonly Bin[] = [
  { tone: tones.rose, sign: drawings.rechargeable },
  { tone: tones.lilac, sign: emoji('roll-of-paper') },
  { tone: tones.sky, sign: emoji('recycling-symbol') },
  { tone: tones.mint, sign: emoji('red-apple') },
];

/** The width of each bin's lane, and of the bin itself. */
export const LANE = 147;
const WIDTH = 130;
/** The height of the front picture, and of the rim in it. */
const HEIGHT = 267;
export const RIM = 194;
/** The rim is seen from above, so it is an ellipse. */
export const OPENING = { width: 62, height: 13 };

function body({ tone, sign }: Bin, index: number): string {
  const x = (index + 0.5) * LANE;
  const top = HEIGHT - RIM;
  const half = WIDTH / 2;
  const shape =
    `M${x - half},${top} A${half},${OPENING.height + 1} 0 0 0 ${x + half},${top} ` +
    `L${x + half - 9},${HEIGHT - 30} Q${x + half - 11},${HEIGHT - 12} ${x + half - 28},${HEIGHT - 12} ` +
    `H${x - half + 28} Q${x - half + 11},${HEIGHT - 12} ${x - half + 9},${HEIGHT - 30}Z`;
  const rib = (y: number) =>
    path(`M${x - half + 10},${y} Q${x},${y + 13} ${x + half - 10},${y}`, contour('#fff', 3, { opacity: 0.35 }));
  return [
    oval(x, HEIGHT - 12, half - 4, 9, softShadow(0.35, 4)),
    path(shape, { fill: down(tone.main, tone.main, tone.deep), stroke: tone.line, 'stroke-width': 3 }),
    line(`M${x - half + 14},${top + 24} L${x - half + 21},${HEIGHT - 40}`, '#fff', 8, { opacity: 0.35 }),
    path(
      `M${x - half},${top} A${half},${OPENING.height + 1} 0 0 0 ${x + half},${top} v9 A${half},${OPENING.height + 1} 0 0 1 ${x - half},${top + 9}Z`,
      { fill: tone.light, stroke: tone.line, 'stroke-width': 2.5 },
    ),
    rib(HEIGHT - 26),
    // The plate for the words.
    box(x - half + 5, HEIGHT - 130, WIDTH - 10, 40, 20, { fill: tone.line }),
    at(x, HEIGHT - 56, 0.62, 0, disc(0, 0, 46, { fill: '#fff', opacity: 0.9 }), scaled(0.72, sign())),
  ].join('');
}

export const front: Picture = {
  path: 'res/ui/pnl_outside/laji_front.png',
  width: LANE * bins.length,
  height: HEIGHT,
  draw: () => each(bins, body),
};

const SMALL = 0.44;
/** Each bin alone, for the sheet that explains the kinds. */
export const kindPictures: readonly Picture[] = bins.map((bin, index) => {
  const middle = (index + 0.5) * LANE;
  return {
    path: `res/ui/pnl_outside/kind_${index}.png`,
    width: 72,
    height: 110,
    draw: () =>
      at(
        36 - middle * SMALL,
        -6,
        SMALL,
        0,
        body(bin, index),
        moved(middle, HEIGHT - RIM, lid(bin.tone), face('open', index)),
      ),
  };
});

/** The lid, with its bottom edge at 0. */
export const lid = (tone: Tone): string =>
  path('M-66,2 C-66,-44 -38,-56 0,-56 C38,-56 66,-44 66,2 A66,14 0 0 1 -66,2Z', {
    fill: down(tone.light, tone.main, tone.main),
    ...edged(tone, 3),
  }) +
  line('M-50,-18 C-44,-38 -28,-46 -8,-48', '#fff', 6, { opacity: 0.6 }) +
  path('M-66,2 A66,14 0 0 0 66,2', { fill: 'none', ...edged(tone, 3), opacity: 0.6 });

/** Each bin has a character: worried, sleepy, cheerful or greedy. */
const BROWS = [
  'M-36,-46 q9,-7 18,-1 M36,-46 q-9,-7 -18,-1',
  'M-37,-41 h19 M37,-41 h-19',
  'M-37,-43 q9,-9 19,-3 M37,-43 q-9,-9 -19,-3',
  'M-36,-49 q10,-4 18,3 M36,-49 q-10,-4 -18,3',
];

/** The eyes on a lid look, blink, or are shut with joy. */
export const MOODS = ['open', 'shut', 'glad'] as const;
export type Mood = (typeof MOODS)[number];

export function face(mood: Mood, index: number): string {
  const brows = line(BROWS[index]!, palette.ink, 4);
  const cheeks = each([-46, 46], (x) => oval(x, -10, 9, 6, { fill: '#ff8fae', opacity: 0.55 }));
  const eyes = {
    open: each([-25, 25], (x) =>
      [
        oval(x, -22, 14, 16, { fill: '#fff', stroke: palette.ink, 'stroke-width': 2.5 }),
        oval(x + (x < 0 ? 3 : -3), -20, 8.5, 10.5, { fill: palette.ink }),
        oval(x + (x < 0 ? 0 : -6), -25, 3.6, 4, { fill: '#fff' }),
      ].join(''),
    ),
    shut: each([-25, 25], (x) => line(`M${x - 12},-21 q12,8 24,0`, palette.ink, 4.5)),
    glad: each([-25, 25], (x) => line(`M${x - 12},-17 q12,-15 24,0`, palette.ink, 4.5)),
  };
  return cheeks + eyes[mood] + (mood === 'glad' ? '' : brows);
}
