/** The boutique: its wall, the awning with the sign, a shelf, and the lit niche behind each thing for sale. */
import { palette, tones } from '../../kit/theme/color';
import { staggered } from '../arranged';
import { emoji } from '../items/emoji';
import { type Drawing, stuck } from '../items/sticker';
import { bow, edged, flower, heart, rich, rimmed, shaded, softShadow, star4 } from '../motifs';
import type { Picture } from '../picture';
import { across, at, box, disc, down, each, moved, oval, path, round, times } from '../svg';

const { gold, lilac, mint, pink, rose } = tones;
const goldTrim = rimmed(gold, 2);

const pillar = (x: number) =>
  box(x, 60, 22, 610, 8, { fill: across(pink.light, '#fff', pink.light), ...edged(pink, 2.5) }) +
  each([130, 356, 618], (y) => box(x - 1, y, 24, 10, 5, goldTrim));

/**
 * An arched recess with an ornament. A card covers it, so it is visible only where the shelf has nothing to sell. It
 * must not show anything that the player would like to buy.
 */
const display = (column: number, y: number, thing: Drawing) =>
  moved(
    108 + column * 166,
    y,
    path('M-68,104 V-20 A68,68 0 0 1 68,-20 V104Z', {
      fill: down('#cdb6f6', '#f6e6ff', '#fff3f9'),
      stroke: '#fff',
      'stroke-width': 5,
    }),
    oval(0, 92, 34, 7, { fill: shaded(gold) }),
    star4(-30, -58, 14),
    star4(26, -66, 10),
    stuck(thing, 0, 42, 100),
  );

const displays = () =>
  each(['tulip', 'bouquet', 'potted-plant'], (plant, column) =>
    each([250, 512], (y) => display(column, y, emoji(plant))),
  );

/** The wall stretches just above its base, where nothing is drawn across it. */
const wall: Picture = {
  path: 'res/ui/shop/wall.png',
  width: 548,
  height: 676,
  grid: [636, 30, 32, 30],
  draw: () =>
    box(10, 60, 528, 606, 10, { fill: down('#d9c6fb', '#f3d9f7', '#ffdcec') }) +
    times(12, (index) => box(33 + index * 42, 20, 21, 640, 0, { fill: '#fff', opacity: 0.3 })) +
    staggered(64, 150, 84, 42, 6, 12, (x, y) => heart(x, y, 11, { fill: '#fff' })) +
    box(10, 80, 528, 90, 0, { fill: down(`${palette.shadow}/.45`, `${palette.shadow}/0`) }) +
    displays() +
    pillar(3) +
    pillar(523) +
    box(1.5, 652, 545, 22, 10, rimmed(pink, 2.5)) +
    times(26, (index) => disc(24 + index * 20, 663, 3.5, { fill: '#fff' })),
};

const STRIPES = 11;
/** One stripe of the awning, which widens towards its scalloped hem. */
function stripe(index: number): string {
  const top = { x: 33 + index * 46, width: 46 };
  const hem = { x: 5.5 + index * 51, width: 51 };
  const isPink = index % 2 === 0;
  const outline = edged(pink, 2.5);
  return (
    path(`M${top.x},100 h${top.width} L${hem.x + hem.width},172 H${hem.x}Z`, {
      fill: isPink ? down(pink.deep, pink.main, pink.light) : down('#f1dff5', '#fff'),
      ...outline,
    }) +
    path(`M${hem.x},172 h${hem.width} v16 a25.5,23 0 0 1 ${-hem.width},0Z`, {
      fill: isPink ? rich(pink) : down('#fff', '#ffe3f0'),
      ...outline,
    }) +
    heart(hem.x + hem.width / 2, 192, 17, { fill: isPink ? '#fff' : pink.main })
  );
}

const leaf = (x: number, y: number, turn: number) =>
  at(x, y, 1, turn, path('M0,0 Q16,-15 36,0 Q16,15 0,0Z', rimmed(mint, 2)));

/** The board with the shop's name, in a ring of lamps. */
const sign = () =>
  leaf(150, 92, 190) +
  leaf(160, 78, 235) +
  leaf(422, 92, -10) +
  leaf(412, 78, -55) +
  box(164, 36, 244, 96, 48, goldTrim) +
  box(178, 50, 216, 68, 34, { fill: down(rose.light, pink.main, pink.deep), ...edged(pink) }) +
  times(8, (index) => each([43, 125], (y) => disc(209 + index * 22, y, 4.5, { fill: '#fff', stroke: gold.deep }))) +
  flower(160, 98, 48, 10) +
  flower(412, 98, 48, -10) +
  bow(286, 30, 70, lilac) +
  star4(112, 52, 24, gold.light) +
  star4(452, 36, 28, gold.light) +
  star4(190, 18, 16);

const awning: Picture = {
  path: 'res/ui/shop/awning.png',
  width: 572,
  height: 216,
  draw: () => times(STRIPES, stripe) + box(24, 90, 524, 16, 8, goldTrim) + sign(),
};

const shelf: Picture = {
  path: 'res/ui/shop/shelf.png',
  width: 498,
  height: 36,
  draw: () =>
    box(4, 18, 490, 13, 4, softShadow(0.35, 2)) +
    times(31, (index) => oval(9 + index * 16, 23, 8, 7, { fill: '#fff', stroke: pink.main })) +
    path('M10,1 H488 L497,13 H1Z', { fill: down(gold.deep, gold.light), stroke: gold.line, 'stroke-width': 1.5 }) +
    box(1, 12, 496, 11, 4, goldTrim),
};

const niche: Picture = {
  path: 'res/ui/shop/niche.png',
  width: 138,
  height: 124,
  draw: () =>
    box(0, 0, 138, 124, 15, { fill: round(['#fffdf0', '#ffe6f2', '#ecdcff'], 0.5, 0.5, 0.7) }) +
    oval(69, 111, 56, 9, { fill: lilac.main, opacity: 0.35 }) +
    star4(17, 20, 18) +
    star4(122, 32, 14) +
    star4(112, 13, 9),
};

export default [wall, awning, shelf, niche] satisfies Picture[];
