/** The tutorial: the fairy, her bubble, the corners of the hole, and the sliding finger. */
import { palette, tones } from '../../kit/theme/color';
import { drawPortrait, type Recipe } from '../../people/person';
import { hand } from '../hand';
import { rimmed, softShadow, star, star4 } from '../motifs';
import type { Picture } from '../picture';
import { at, box, contour, disc, down, line, moved, onBothSides, path, round } from '../svg';
import { plain } from './base';

const { pink, lilac, gold, sky } = tones;
const FOLDER = 'res/ui/pnl_guide';
/** The mask is lighter than that of a dialog: the player should see what her taps do to the doll. */
const SHADE = 0.52;

export const GUIDING_FAIRY: Recipe = {
  kind: 'girl',
  hair: ['buns', 'pink'],
  eyes: ['round', 'violet'],
  outfit: ['petals', 'mint', 'gold'],
  wears: ['tiara'],
};

/** The fairy's right wing, which is partly visible behind the round frame. */
function wing(): string {
  const look = { fill: down('#fff', sky.light, lilac.light), stroke: lilac.deep, 'stroke-width': 1.8 };
  return (
    path('M30,10 C46,6 60,14 57,28 C54,40 38,36 30,22Z', look) +
    path('M30,6 C32,-24 50,-44 59,-36 C67,-26 58,4 30,12Z', look) +
    star4(54, -24, 9)
  );
}

const head: Picture = {
  path: `${FOLDER}/fairy.png`,
  width: 170,
  height: 150,
  draw: () =>
    at(
      85,
      78,
      1.3,
      0,
      onBothSides(wing()),
      disc(0, 4, 46, softShadow(0.35, 2)),
      disc(0, 0, 47, { fill: '#fff', stroke: gold.deep, 'stroke-width': 2.2 }),
      disc(0, 0, 42, { fill: round(['#fff', gold.light, gold.main], 0.5, 0.35, 0.85) }),
      drawPortrait(GUIDING_FAIRY),
    ),
};

const bubble: Picture = {
  path: `${FOLDER}/bubble.png`,
  width: 140,
  height: 140,
  bleed: 10,
  grid: [54, 54, 54, 54],
  draw: () =>
    box(11, 15, 118, 118, 36, softShadow(0.4, 3)) +
    box(11.5, 11.5, 117, 117, 36, { fill: down('#ffffff', '#fff1f8'), stroke: pink.deep, 'stroke-width': 3 }) +
    box(18, 18, 104, 104, 30, contour(pink.light, 2)) +
    star(121, 20, 26, rimmed(gold, 7), 15),
};

const shade: Picture = {
  ...plain(`${FOLDER}/shade.png`, palette.night, SHADE),
  grid: [4, 4, 4, 4],
};

/** Lies in the hole: it rounds off the corners in the mask's own shade, and draws a bright edge. */
const hole: Picture = {
  path: `${FOLDER}/hole.png`,
  width: 88,
  height: 88,
  grid: [38, 38, 38, 38],
  draw: () => {
    const opening = 'M34,3 H54 A31,31 0 0 1 85,34 V54 A31,31 0 0 1 54,85 H34 A31,31 0 0 1 3,54 V34 A31,31 0 0 1 34,3Z';
    return (
      path(`M0,0 H88 V88 H0Z ${opening}`, { fill: palette.night, opacity: SHADE, 'fill-rule': 'evenodd' }) +
      line(opening, gold.main, 5) +
      line(opening, '#fff', 2)
    );
  },
};

const finger: Picture = { path: `${FOLDER}/finger.png`, width: 100, height: 100, draw: () => moved(50, 50, hand()) };

export default [head, bubble, shade, hole, finger];
