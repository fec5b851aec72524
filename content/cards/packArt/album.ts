/** Draws the card book: its cover, the paper inside, and the pages with their cards. */
import { inCircle } from '../../art/arranged';
import { crown, edged, rimmed, STAR5, softShadow, star4 } from '../../art/motifs';
import { largeBustFile } from '../../art/portraits';
import { photo } from '../../art/services/pieces';
import {
  at,
  blur,
  box,
  clipped,
  contour,
  disc,
  down,
  each,
  filled,
  inCorners,
  moved,
  path,
  ring,
  round,
  times,
} from '../../art/svg';
import { tones } from '../../kit/theme/color';

/** The size of each drawing, in its own units. */
export const LEAF = [420, 560] as const;
const [W, H] = LEAF;
const { gold, lilac, mint, peach, pink, rose, sky } = tones;

/**
 * Drawn for the top left corner, with its curves starting near the origin; inCorners places it in
 * the corners of the cover.
 */
const corner =
  path(
    'M14,120 C-2,80 2,34 22,18 C44,0 96,2 128,14 C96,16 70,24 60,44 C44,30 22,46 32,74 C20,86 14,104 14,120Z',
    rimmed(gold, 3),
  ) + disc(40, 40, 11, { fill: pink.main, ...edged(gold, 3) });
/**
 * Later pieces cover earlier ones, so the dark strip of the spine lies over the frames, and the
 * slanted gloss comes last, over everything. The stars are spread by multiplying and taking the
 * remainder, which gives the same picture on each run: star 3 stands at x 501 % 420 = 81.
 */
export const cover = () =>
  [
    filled(W, H, down('#8f62ea', '#6f45cf', '#51309f')),
    times(30, (i) => star4((i * 167) % W, (i * 241) % H, 12 + ((i * 5) % 16), '#fff', 0.28)),
    box(24, 24, W - 48, H - 48, 26, contour(gold.main, 5)),
    box(36, 36, W - 72, H - 72, 20, contour(gold.light, 2, { opacity: 0.8 })),
    inCorners(corner, W, H),
    disc(W / 2, H / 2, 132, { fill: round(['#ffe9ff/.95', '#d9b0ff/.7', '#d9b0ff/0']) }),
    ring(W / 2, H / 2, 118, gold.main, 7),
    moved(
      W / 2,
      H / 2,
      inCircle(12, () =>
        path('M0,-142 L8,-124 L0,-106 L-8,-124Z', { fill: gold.light, stroke: gold.line, 'stroke-width': 2 }),
      ),
    ),
    at(W / 2, H / 2 + 6, 1.5, 0, path(STAR5, rimmed(gold, 3))),
    crown(W / 2, 116, 86),
    box(0, 0, 46, H, 0, { fill: '#3d2388', opacity: 0.35 }),
    path(`M${W * 0.62},0 H${W * 0.78} L${W * 0.3},${H} H${W * 0.14}Z`, {
      fill: '#fff',
      opacity: 0.12,
      filter: blur(6),
    }),
  ].join('');

/**
 * The remainders keep the star centres at least 20 units from the edges: x runs from 20 to 399,
 * and y from 20 to 539.
 */
export const lining = () =>
  filled(W, H, down('#f3e8ff', '#e2d0ff')) +
  times(40, (i) => star4(20 + ((i * 97) % (W - 40)), 20 + ((i * 151) % (H - 40)), 22, lilac.main, 0.5)) +
  box(16, 16, W - 32, H - 32, 18, contour(lilac.main, 4));

/** A page with four cards. */
export function page(characters: readonly [number, number, number, number]) {
  // The character's number picks the tone, so she has the same colour on any page: 9 % 7 = 2 gives
  // mint. Adding a tone or changing their order recolours existing cards.
  const colors = [pink, sky, mint, gold, lilac, peach, rose] as const;
  const cards = each(characters, (character, i) => {
    // The columns start at 30 and 214. With a width of 168 the cards end at 198 and 382, which
    // leaves 16 units between them.
    const x = 30 + (i % 2) * 184;
    const y = 34 + Math.floor(i / 2) * 250;
    const tone = colors[character % colors.length]!;
    const width = 168;
    const height = 236;
    // The photograph is 260 wide on a card of 168 and reaches 46 units past its left, right and
    // lower edges, so it has to be clipped. Both outlines follow it and cover the cut.
    return [
      box(x + 3, y + 7, width, height, 16, softShadow(0.35, 4)),
      clipped(
        box(x, y, width, height, 16),
        box(x, y, width, height, 16, { fill: down(tone.deep, tone.main, tone.light) }),
        disc(x + width / 2, y + 90, 74, { fill: round(['#fff/.9', '#fff/.2', '#fff/0']) }),
        photo(largeBustFile(character), x - 46, y + 22, 260, 260),
      ),
      box(x + 3, y + 3, width - 6, height - 6, 14, contour('#fff', 5)),
      box(x, y, width, height, 16, contour(tone.line, 3)),
    ].join('');
  });
  return filled(W, H, down('#fffdf7', '#fff1f8')) + cards;
}
