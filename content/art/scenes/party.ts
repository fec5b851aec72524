/**
 * The party that every won thing gets: a sky full of light, flags and balloons above, and presents and friends below.
 */
import type { Point } from '../../../src/tables/types';
import { type PlaythingName, pictureOf } from '../../houses/playthings/all';
import type { ThemeName } from '../../houses/themes';
import { type Tone, tones } from '../../kit/theme/color';
import { alongCord, around, cord, inGrid, onOval } from '../arranged';
import { bow, eyeLights, heart, pale, shaded, star, star4 } from '../motifs';
import { backdrop, H, MIDDLE, standing, W } from '../picture';
import { at, blur, box, disc, down, each, group, line, moved, oval, path, round } from '../svg';
import { cloud, confetti, flowerBank, sparkles } from './nature';
import { cupcake, layerCake, lollipop } from './sweets';

const { gold, lilac, mint, peach, pink, rose, sky } = tones;

/** The light comes from where the prize is. */
export const partySky = () =>
  backdrop('#b58cf2', '#e79bea', '#ff9bcb', '#ffa9cf') +
  oval(MIDDLE, H * 0.42, W * 0.78, H * 0.5, {
    fill: round(['#fffdf0', '#fff0bd/.95', '#ffcfc4/.7', '#ffb0cf/.32', '#ffb0cf/0']),
  }) +
  sparkles(23, 70, W, H);

/** Broad beams all round, which reach beyond the corners of every screen. */
export function beams(size: number): string {
  const half = size / 2;
  const count = 12;
  const angle = Math.PI / count / 1.9;
  const reach = half * 0.99;
  const beam = path(
    `M0,0 L${-Math.sin(angle) * reach},${-Math.cos(angle) * reach} L${Math.sin(angle) * reach},${-Math.cos(angle) * reach}Z`,
  );
  const light = round(['#ffffff/0', '#ffffff/.5', '#fff6d8/.4', '#fff6d8/.22', '#ffffff/0']);
  // One gradient about the middle of all of them, not of each.
  const mask = `<mask id="beams"><g fill="#fff">${around(half, half, count, beam)}</g></mask>`;
  return mask + group({ mask: 'url(#beams)' }, disc(half, half, half, { fill: light }));
}

export const GARLAND = { width: W, height: 250 };
const CONFETTI = [pink, gold, sky, mint, lilac, rose].map(({ main }) => main);

function balloon(x: number, y: number, size: number, tone: Tone, string: number, lean: number): string {
  const shape = 'M0,0 C-30,-10 -50,-46 -48,-74 C-46,-104 -24,-120 0,-120 C24,-120 46,-104 48,-74 C50,-46 30,-10 0,0Z';
  return at(
    x,
    y,
    size / 100,
    lean,
    line(`M0,4 q-14,${string * 0.3} 0,${string * 0.55} t0,${string * 0.45}`, '#fff', 3, { opacity: 0.85 }),
    path(shape, {
      fill: round(['#ffffff', tone.light, tone.main, tone.deep], 0.34, 0.28, 0.85),
      stroke: tone.line,
      'stroke-width': 2.5,
    }),
    path('M-7,8 L0,-2 L7,8Z', { fill: tone.deep, stroke: tone.line, 'stroke-width': 2 }),
    eyeLights(-20, -92, 42),
  );
}

const FLAGS = 8;
/** How far the middle of each line of flags hangs down. */
const SAG = 62;
/** A line of flags between two points. */
function flags(from: Point, to: Point): string {
  const colors = [pink, gold, sky, lilac, mint, peach];
  return (
    alongCord(from, to, SAG, FLAGS, (x, y, index, turn) => {
      const tone = colors[index % colors.length]!;
      return at(
        x,
        y,
        1,
        turn,
        path('M-21,0 H21 L3,42 Q0,46 -3,42Z', {
          fill: shaded(tone),
          stroke: '#fff',
          'stroke-width': 3,
          'stroke-linejoin': 'round',
        }),
        index % 2 ? heart(0, 14, 15, { fill: '#fff' }) : star(0, 14, 17, { fill: '#fff' }),
      );
    }) + line(cord(from, to, SAG), '#fff', 5)
  );
}

/** Hangs from the upper edge. The narrowest screen shows its middle. */
export const garland = () =>
  confetti(CONFETTI, 5, 34, W, GARLAND.height - 30) +
  flags([-20, 20], [MIDDLE, -6]) +
  flags([MIDDLE, -6], [W + 20, 20]) +
  bow(MIDDLE, 10, 74, rose);

function present(x: number, y: number, width: number, height: number, paper: Tone, ribbon: Tone): string {
  const lid = height * 0.26;
  const edge = (tone: Tone) => ({ stroke: tone.line, 'stroke-width': 2.5 });
  const band = width * 0.17;
  return moved(
    x,
    y,
    box(-width / 2 + 6, -height + lid - 4, width - 12, height - lid + 4, 8, {
      fill: down(paper.main, paper.main, paper.deep),
      ...edge(paper),
    }),
    inGrid(24 - width / 2, lid + 26 - height, width / 2 - 24, 34, 3, 2, (x, y) =>
      heart(x, y, 15, { fill: paper.light, opacity: 0.8 }),
    ),
    box(-band / 2, -height + lid, band, height - lid - 1, 0, { fill: pale(ribbon), ...edge(ribbon) }),
    box(-width / 2, -height, width, lid, 9, { fill: pale(paper), ...edge(paper) }),
    box(-band / 2, -height, band, lid, 0, { fill: pale(ribbon), ...edge(ribbon) }),
    bow(0, -height - 8, width * 0.62, ribbon),
  );
}

/** The look of an animal that is glad. */
const GLAD = 1;
const guest = (name: PlaythingName, theme: ThemeName, x: number, y: number) =>
  standing(pictureOf(name, theme, GLAD), x, y, 1.15);

export const FEAST = { width: W, height: 400 };
/** Stands on the lower edge. The middle stays low, for a button that may hang over it. */
export function feast(): string {
  const floor = FEAST.height;
  const cake = (x: number, y: number) =>
    layerCake(x, y, 116, 46, pink) +
    layerCake(x, y - 44, 84, 40, gold) +
    layerCake(x, y - 82, 52, 34, lilac) +
    heart(x, y - 128, 26, { fill: rose.main, stroke: '#fff', 'stroke-width': 9 });
  return (
    balloon(132, 170, 78, pink, 190, -8) +
    balloon(46, 200, 70, lilac, 190, -14) +
    balloon(190, 226, 58, gold, 130, 6) +
    balloon(W - 132, 170, 78, sky, 190, 8) +
    balloon(W - 46, 200, 70, rose, 190, 14) +
    balloon(W - 190, 226, 58, mint, 130, -6) +
    each(
      [
        [60, floor - 40],
        [250, floor - 14],
        [MIDDLE, floor - 4],
        [W - 250, floor - 14],
        [W - 60, floor - 40],
      ],
      ([x, y]) => cloud(x, y, 150, 1),
    ) +
    present(56, floor - 50, 116, 124, lilac, gold) +
    present(136, floor - 44, 104, 92, sky, rose) +
    guest('bunny', 'candy', 208, floor - 28) +
    lollipop(278, floor - 30, 90, pink, 8) +
    cupcake(314, floor - 16, 56, lilac) +
    present(W - 56, floor - 50, 116, 110, mint, pink) +
    cake(W - 138, floor - 42) +
    guest('kitten', 'moon', W - 214, floor - 28) +
    lollipop(W - 280, floor - 30, 90, sky, -8) +
    cupcake(W - 314, floor - 16, 56, pink) +
    box(0, floor - 26, W, 40, 0, { fill: '#fff', opacity: 0.35, filter: blur(6) }) +
    flowerBank(11, 0, W, floor + 2, 50)
  );
}

/** A soft light with stars and hearts, which turns behind the prize. */
export function halo(size: number): string {
  const half = size / 2;
  const colors = [rose, gold, lilac, sky, pink, mint];
  /** Six things in a ring. `start` is the first one's place, in sixths of the ring. */
  const wreath = (radius: number, start: number, draw: (x: number, y: number, index: number) => string) =>
    onOval(half, half, radius, radius, 6, draw, start);
  const edge = { stroke: '#fff', 'stroke-width': 10 };
  return (
    disc(half, half, half, { fill: round(['#ffffff', '#ffffff/.85', '#fff8d8/.5', '#fff8d8/0']) }) +
    wreath(half * 0.84, 0.5, (x, y, i) => star(x, y, 34, { fill: colors[i]!.main, ...edge }, i * 24)) +
    wreath(half * 0.7, 0.5, (x, y, i) => star4(x, y, 30 + (i % 2) * 14)) +
    wreath(half * 0.9, 0, (x, y, i) => heart(x, y, 26, { fill: colors[(i + 3) % 6]!.main, ...edge }, (x % 40) - 20))
  );
}
