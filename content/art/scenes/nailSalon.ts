/** The nail shop: shelves full of varnish on both sides of a mirror, and the counter at which customers wait. */
import { type Tone, tones } from '../../kit/theme/color';
import { bottle, varnishes } from '../../manicure/varnishes';
import { staggered } from '../arranged';
import { emoji } from '../items/emoji';
import { stuck } from '../items/sticker';
import { flower, heart, pale, shaded, softShadow } from '../motifs';
import { MIDDLE, W } from '../picture';
import { box, disc, down, each, mirrored, moved, oval, path, round, times } from '../svg';
import { lampMirror, pennants } from './furniture';
import { lightSpots, sparkles } from './nature';
import { room } from './school';

const FLOOR = 930;
const { gold, lilac, mint, pink } = tones;
const wall: Tone = { light: '#ffe9f3', main: '#ffd3e8', deep: '#f2abd0', line: pink.line };

const SHELF = { width: 224, rise: 128, rows: 5 };
/** A rack of varnish bottles, drawn for the left side. */
const rack = (first: number) =>
  box(0, 0, SHELF.width, SHELF.rise * SHELF.rows + 34, 30, {
    fill: down('#ffffff', '#fff3fa'),
    stroke: pink.main,
    'stroke-width': 3,
  }) +
  box(12, 12, SHELF.width - 24, SHELF.rise * SHELF.rows + 10, 22, { fill: down('#d8c4fa', '#f0d3f6', '#ffdcec') }) +
  times(SHELF.rows, (row) => {
    const y = SHELF.rise * (row + 1) + 4;
    return (
      oval(SHELF.width / 2, y - 50, 96, 50, { fill: round(['#fffbe4/.8', '#fff4d0/0']) }) +
      times(3, (place) => {
        const index = (first + row * 3 + place) % varnishes.length;
        return stuck(() => bottle(varnishes[index]!, index), 46 + place * 66, y - 40, 74);
      }) +
      box(6, y, SHELF.width - 12, 13, 5, { fill: shaded(gold), stroke: '#fff', 'stroke-width': 2 })
    );
  });

export const nailSalon = () =>
  room(FLOOR, wall, ['#ffd9e8', '#e9bfe6']) +
  staggered(64, 180, 110, 94, 7, 8, (x, y) => heart(x, y, 15, { fill: '#fff', opacity: 0.7 })) +
  moved(0, 250, rack(0)) +
  moved(W, 250, mirrored(rack(15))) +
  lampMirror(MIDDLE, 500, 168) +
  pennants(0, 130, MIDDLE, 120, 7) +
  pennants(MIDDLE, 120, W, 130, 7) +
  lightSpots(5, 14, W, 900) +
  sparkles(17, 18, W, 820, 200);

export const COUNTER = { width: 800, height: 250 };
/** How far the top of the counter is below the top edge of its picture. */
const TOP = 84;
/** The counter with its cushion, lamp, flowers and tools. Its picture starts above the things that stand on it. */
export const nailCounter = () =>
  box(0, TOP + 8, COUNTER.width, 34, 0, softShadow(0.3, 8, '#8a62c9')) +
  box(-20, TOP + 24, COUNTER.width + 40, 170, 0, { fill: down(pink.light, '#ffe6f2') }) +
  times(14, (index) =>
    path(`M${index * 60 - 20},${TOP + 24} h60 v30 a30,24 0 0 1 -60,0Z`, {
      fill: index % 2 ? down('#fff', '#fff3fa') : down(lilac.light, '#f1e8ff'),
      stroke: pink.main,
      'stroke-width': 2,
    }),
  ) +
  box(-20, TOP, COUNTER.width + 40, 30, 12, { fill: down('#fff', '#ffeaf4'), stroke: pink.main, 'stroke-width': 3 }) +
  // The cushion on which a hand can rest.
  oval(400, TOP + 4, 118, 22, { fill: pale(mint), stroke: '#fff', 'stroke-width': 4 }) +
  times(17, (index) => disc(292 + index * 13.5, TOP + 12, 6, { fill: '#fff' })) +
  each(
    [
      [212, 3],
      [252, 9],
      [548, 14],
    ],
    ([x, index]) => stuck(() => bottle(varnishes[index]!, 40 + index), x, TOP - 28, 74),
  ) +
  stuck(emoji('potted-plant'), 158, TOP - 34, 92) +
  stuck(emoji('bouquet'), 604, TOP - 34, 88) +
  flower(36, TOP + 2, 34, 8) +
  flower(764, TOP + 2, 34, -8);
