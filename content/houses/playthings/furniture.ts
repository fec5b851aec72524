/** Things in living rooms and bedrooms. */
import { around, hours, onOval } from '../../art/arranged';
import { bow, edged, eyeLights, flower, heart, pale, star, star4 } from '../../art/motifs';
import { contour, disc, down, each, line, moved, onBothSides, oval, path, round } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import type { Theme } from '../themes';
import {
  behindDoor,
  berth,
  block,
  board,
  gleam,
  hollow,
  knob,
  lit,
  type Plaything,
  seat,
  shallow,
  top,
} from './plaything';

/**
 * Each Plaything here gives a size, often some named places for other things, and one or more
 * looks, which are functions that turn a theme into SVG text. A look joins strings, and the order
 * of joining is the order of painting, so later shapes cover earlier ones. Places and shapes share
 * one set of coordinates: x 0 is the middle, y 0 the lower edge, and heights are negative. Where a
 * thing changes its look, cupboardBody, lampFoot with lampShade, or chestBody holds what both
 * looks share, so those parts stay still during the change.
 */
const { gold, rose, pearl } = tones;

/**
 * Painted from back to front: feet, back, lining, star, seat cushion, front panel, and then the
 * arms, which hide the ends of the cushion and panel. An arm is 30 wide around x 60, so it runs
 * from 45 to 75, and 75 is half of the width. The seat place at -48 lies within the cushion, which
 * runs from -58 to -28, so move both together.
 */
export const armchair: Plaything = {
  width: 150,
  height: 136,
  places: { seat: seat(0, -48) },
  looks: [
    ({ cloth, trim, wood }) =>
      each([-50, 50], (x) => path(`M${x - 8},-16 h16 l-3,16 h-10Z`, lit(wood))) +
      path('M-56,-20 V-84 C-56,-118 -34,-136 0,-136 C34,-136 56,-118 56,-84 V-20Z', lit(cloth)) +
      path('M-42,-40 V-82 C-42,-108 -26,-121 0,-121 C26,-121 42,-108 42,-82 V-40Z', {
        fill: cloth.light,
        opacity: 0.5,
      }) +
      line('M0,-116 V-62 M-24,-112 L24,-62 M24,-112 L-24,-62', cloth.main, 2.5, { opacity: 0.8 }) +
      star(0, -88, 24, { fill: trim.light, stroke: trim.deep, 'stroke-width': 5 }) +
      block(0, -58, 108, 30, 15, lit(trim)) +
      gleam(-40, -53, 60) +
      block(0, -34, 124, 24, 10, lit(cloth)) +
      each([-60, 60], (x) => block(x, -74, 30, 64, 15, lit(cloth)) + gleam(x - 8, -68, 14, 7)) +
      heart(0, -21, 14, { fill: '#fff', opacity: 0.85 }),
  ],
};

/**
 * The sign of x chooses which way a leg leans, so both spread outwards: the right foot ends
 * between 25 and 35, the left between -31 and -21. The cushion comes after the legs and the
 * crossbar because it must cover the tops of the legs at -40.
 */
export const stool: Plaything = {
  width: 80,
  height: 62,
  places: { seat: seat(0, -52, 60) },
  looks: [
    ({ cloth, trim, wood }) =>
      each([-24, 24], (x) => path(`M${x - 5},-40 h10 l${x > 0 ? 6 : -2},40 h-10Z`, lit(wood))) +
      block(0, -24, 46, 7, 3, lit(wood)) +
      path('M-38,-46 C-38,-66 38,-66 38,-46 V-38 C38,-32 -38,-32 -38,-38Z', lit(cloth)) +
      line('M-37,-40 Q0,-31 37,-40', trim.main, 5) +
      gleam(-24, -56, 30, 5),
  ],
};

/**
 * The sleeper's place is given apart from the looks, but it has to agree with the mattress, whose
 * top is at -58. The blanket and its turned-down band begin at the same point and end with the
 * same curve, so their left edges coincide; change that curve in both paths. The long rail is
 * painted last to cover the lower edge of the blanket at -18, since it runs from -22 to -9.
 */
export const bed: Plaything = {
  width: 236,
  height: 136,
  places: { pillow: berth(-6, -52, 200) },
  looks: [
    ({ cloth, trim, wood }) =>
      each([-106, 104], (x) => block(x, -30, 14, 30, 5, lit(wood))) +
      path('M-116,-14 V-96 C-116,-128 -98,-136 -84,-124 C-72,-116 -70,-100 -70,-84 V-14Z', lit(wood)) +
      heart(-93, -92, 26, { fill: pale(trim) }) +
      path('M116,-14 V-60 C116,-80 100,-82 94,-66 V-14Z', lit(wood)) +
      block(4, -58, 200, 38, 14, lit(pearl)) +
      path('M-82,-56 C-86,-82 -66,-84 -50,-82 C-32,-84 -16,-80 -18,-58 C-20,-48 -80,-46 -82,-56Z', lit(pearl)) +
      line('M-70,-74 q18,-5 38,0', '#fff', 5) +
      path('M-14,-60 C18,-80 70,-78 104,-60 V-18 H-18 C-10,-32 -10,-46 -14,-60Z', lit(cloth)) +
      path('M-14,-60 C-4,-68 6,-71 14,-72 C22,-52 20,-34 12,-18 H-18 C-10,-32 -10,-46 -14,-60Z', lit(trim)) +
      each(
        [
          [44, -54],
          [76, -42],
          [46, -32],
          [86, -64],
        ],
        ([x, y]) => star(x, y, 15, { fill: '#fff', opacity: 0.85 }),
      ) +
      block(0, -22, 216, 13, 6, lit(wood)) +
      gleam(-96, -19, 120, 4),
  ],
};

/**
 * Painted first in both looks, so that doors or shelves lie on top of it. The feet start at -14
 * and the body ends at -12, an overlap of 2 that leaves no gap between them. A foot narrows
 * evenly: around x 54 it goes from 45 to 63 above and from 49 to 59 on the ground.
 */
const cupboardBody = (theme: Theme) =>
  each([-54, 54], (x) => path(`M${x - 9},-14 h18 l-4,14 h-10Z`, lit(theme.wood))) +
  path(
    'M-72,-12 V-176 C-72,-190 -40,-192 -26,-198 C-14,-208 14,-208 26,-198 C40,-192 72,-190 72,-176 V-12Z',
    lit(theme.cloth),
  ) +
  heart(0, -188, 18, { fill: '#fff', opacity: 0.9 });

/** Its doors open; the things inside stand on two boards. */
export const cupboard: Plaything = {
  width: 150,
  height: 206,
  places: { upper: behindDoor(board(-100, 90, 26)), lower: behindDoor(board(-30, 90, 26)) },
  looks: [
    (theme) =>
      cupboardBody(theme) +
      each(
        [
          [-32, 1],
          [32, -1],
        ],
        ([x, side]) =>
          block(x, -172, 58, 148, 10, lit(theme.wood)) +
          block(x, -162, 42, 60, 9, shallow(theme.cloth)) +
          block(x, -92, 42, 58, 9, shallow(theme.cloth)) +
          flower(x, -63, 26) +
          star4(x, -132, 26) +
          knob(x + side * 23, -97, 5, gold),
      ),
    (theme) =>
      cupboardBody(theme) +
      block(0, -172, 96, 148, 6, hollow(theme.wall)) +
      line('M-42,-160 H42', gold.deep, 4) +
      block(0, -100, 96, 9, 3, lit(theme.wood)) +
      block(0, -30, 96, 9, 3, lit(theme.wood)) +
      onBothSides(
        path('M46,-170 L76,-184 V-10 L46,-26Z', lit(theme.wood)) +
          path('M53,-158 L69,-164 V-104 L53,-104Z M53,-92 H69 V-32 L53,-38Z', {
            fill: theme.cloth.light,
            stroke: theme.cloth.main,
            'stroke-width': 2,
          }),
      ),
  ],
};

/**
 * The stem reaches up to -92, while the middle of the shade's hem hangs at about -84, so the foot
 * must be painted before the shade to hide its end.
 */
const lampFoot = (theme: Theme) =>
  path('M-26,0 C-26,-12 -8,-12 -5,-16 V-92 H5 V-16 C8,-12 26,-12 26,0Z', lit(theme.wood)) + knob(0, -46, 9, theme.trim);
/**
 * One outline for the dark and the glowing lamp, so switching changes the colour but not the
 * shape. The trim lines in both looks start and end near its lower corners at -92 and have to move
 * with it.
 */
const lampShade = 'M-24,-146 C-10,-152 10,-152 24,-146 L42,-92 C16,-82 -16,-82 -42,-92Z';

/**
 * The first look is dark, the second lit. The pale oval reaches down to -78, below the hem, so a
 * strip of light shows under the shade once that is painted over it. The lit shade hands its own
 * yellow fill to lit and still takes its tone from the theme.
 */
export const lamp: Plaything = {
  width: 96,
  height: 152,
  looks: [
    (theme) =>
      lampFoot(theme) +
      path(lampShade, lit(theme.cloth)) +
      line('M-41,-92 Q0,-81 41,-92', theme.trim.main, 6) +
      line('M-20,-136 L-30,-104', '#fff', 6, { opacity: 0.55 }),
    (theme) =>
      lampFoot(theme) +
      oval(0, -90, 30, 12, { fill: '#fff6c0' }) +
      path(lampShade, lit(theme.cloth, { fill: down(theme.cloth.light, '#fff3b8', '#ffe27a') })) +
      line('M-41,-92 Q0,-81 41,-92', theme.trim.main, 6) +
      each(
        [
          [-18, -116],
          [14, -128],
          [18, -106],
        ],
        ([x, y]) => star4(x, y, 20),
      ),
  ],
};

/**
 * The hem is eight scallops whose widths, 21 or 22 each, add up to 172 and so lead from x 86 back
 * to -86. If one width changes, another must make up for it, or the closing line becomes slanted.
 * The outer hearts sit slightly higher than the middle one, at -36.24 against -34, to follow the
 * curve of the cloth.
 */
export const table: Plaything = {
  width: 190,
  height: 88,
  places: { top: top(-80, 180, 40) },
  looks: [
    ({ cloth, trim, wood }) =>
      each([-66, 66], (x) => path(`M${x - 9},-60 h18 l-4,60 h-10Z`, lit(wood))) +
      path(
        'M-92,-76 C-60,-90 60,-90 92,-76 L86,-40 q-10,14 -21,0 q-11,14 -22,0 q-11,14 -21,0 q-11,14 -22,0 q-11,14 -22,0 q-11,14 -21,0 q-11,14 -22,0 q-11,14 -21,0Z',
        lit(cloth),
      ) +
      oval(0, -77, 92, 10, { fill: down('#ffffff', cloth.light), ...edged(cloth) }) +
      line('M-87,-54 Q0,-38 87,-54', trim.light, 5) +
      each([-56, 0, 56], (x) => heart(x, -34 - Math.abs(x) * 0.04, 15, { fill: '#fff', opacity: 0.9 })),
  ],
};

/**
 * The board covers the y range from -32 to -17, so it hides the flat tops of the brackets at -20
 * and must come after them. The place on top is at -30, just inside the board's upper edge, so
 * that things do not seem to hover.
 */
export const shelf: Plaything = {
  width: 150,
  height: 34,
  places: { top: board(-30, 146, 30) },
  looks: [
    ({ wood, trim }) =>
      each([-50, 50], (x) => path(`M${x - 7},-20 h14 c0,12 -4,18 -7,20 c-3,-2 -7,-8 -7,-20Z`, lit(trim))) +
      block(0, -32, 150, 15, 7, lit(wood)) +
      gleam(-62, -29, 90, 4),
  ],
};

/**
 * The front of the box, from -56 to the ground. The closed chest paints it before the lid, the
 * open one after the lid and the glow, so each look calls it at its own point in the order.
 */
const chestBody = (theme: Theme) =>
  block(0, -56, 124, 56, 10, lit(theme.cloth)) +
  each([-44, 44], (x) => block(x, -56, 14, 56, 3, lit(theme.trim))) +
  block(0, -10, 128, 10, 5, lit(theme.wood));

/**
 * When closed, the lid ends at -52 and overlaps the box by 4, which hides the seam. When open, the
 * raised lid and the glow come first: the glow reaches from -70 to -46, and the box front,
 * starting at -56, cuts off its lower part so that it seems to shine from inside. The place inside
 * lies at that same rim, -56.
 */
export const chest: Plaything = {
  width: 130,
  height: 104,
  places: { inside: behindDoor(board(-56, 104, 40)) },
  looks: [
    (theme) =>
      chestBody(theme) +
      path('M-64,-52 V-66 C-64,-104 64,-104 64,-66 V-52Z', lit(theme.cloth)) +
      each([-44, 44], (x) => block(x, -90, 14, 38, 5, lit(theme.trim))) +
      gleam(-28, -86, 52, 7) +
      block(0, -62, 28, 30, 9, lit(gold)) +
      disc(0, -50, 4, { fill: gold.line }) +
      line('M0,-48 v7', gold.line, 4),
    (theme) =>
      path('M-64,-56 L-58,-98 C-30,-108 30,-108 58,-98 L64,-56Z', hollow(theme.cloth)) +
      oval(0, -58, 52, 12, { fill: '#fff4b8' }) +
      chestBody(theme) +
      block(0, -56, 28, 18, 6, lit(gold)) +
      each(
        [
          [-26, -76],
          [24, -82],
          [2, -92],
        ],
        ([x, y]) => star4(x, y, 22, '#fff8d0'),
      ),
  ],
};

/**
 * The posts and their knobs are painted before the frame, which covers their inner sides and makes
 * the glass seem to hang between them. The frame is 10 wider than the glass at the sides and 11
 * above and below. The bow comes last because it sits across the top of the frame.
 */
export const mirror: Plaything = {
  width: 100,
  height: 176,
  looks: [
    ({ cloth, trim, wood }) =>
      path('M-40,0 L-30,-16 H30 L40,0Z', lit(wood)) +
      each([-42, 42], (x) => line(`M${x},-12 V-90`, wood.main, 8) + knob(x, -92, 7, trim)) +
      oval(0, -94, 44, 74, lit(cloth)) +
      oval(0, -94, 34, 63, { fill: down('#ffffff', '#dff1ff', '#bcdcff'), ...edged(cloth) }) +
      line('M-16,-130 L-24,-84 M-2,-134 L-14,-64', '#fff', 8, { opacity: 0.8 }) +
      bow(0, -164, 42, trim),
  ],
};

/**
 * The hour marks are drawn around 0, 0 and then moved to the middle of the dial at -46. The hands
 * are fixed points: one goes straight up by 16, the other 11 right and 7 down, which reads as
 * about four o'clock. Moving the dial means changing the discs, marks and hands together.
 */
export const clock: Plaything = {
  width: 84,
  height: 96,
  looks: [
    ({ cloth, trim, wood }) =>
      onBothSides(line('M20,-16 l9,14', wood.deep, 8)) +
      each([-24, 24], (x) => knob(x, -80, 14, trim)) +
      line('M0,-84 v-8', wood.deep, 6) +
      disc(0, -46, 38, lit(cloth)) +
      disc(0, -46, 29, { fill: down('#ffffff', '#fff6fb'), ...edged(cloth) }) +
      moved(0, -46, hours(23, 1.6, cloth.deep)) +
      line('M0,-46 V-62 M0,-46 L11,-39', cloth.line, 4.5) +
      disc(0, -46, 4, { fill: trim.deep }),
  ],
};

/**
 * The view is painted before the window bars, and the bars before the curtains, so each layer
 * seems nearer than the last. Just the left curtain is written out; onBothSides supplies the
 * other, so its coordinates must stay left of the middle. The rail covers the curtain tops and the
 * sill the lower edge of the frame. The sill's place at -22 lies just inside the board, which
 * starts at -24.
 */
export const bayWindow: Plaything = {
  width: 160,
  height: 180,
  places: { sill: top(-22, 150, 24) },
  looks: [
    ({ cloth, trim, wood }) =>
      path('M-68,-20 V-110 C-68,-196 68,-196 68,-110 V-20Z', lit(wood)) +
      path('M-58,-26 V-108 C-58,-180 58,-180 58,-108 V-26Z', { fill: down('#a9d6ff', '#dff2ff', '#fff0f6') }) +
      oval(-24, -72, 18, 10, { fill: '#fff', opacity: 0.9 }) +
      oval(-8, -78, 16, 13, { fill: '#fff', opacity: 0.9 }) +
      disc(30, -118, 12, { fill: round(['#fff6bf', '#ffe27a']) }) +
      path('M-58,-44 Q-26,-62 4,-42 Q32,-58 58,-44 V-26 H-58Z', { fill: down('#bdf0cf', '#8bdcb0') }) +
      line('M0,-160 V-26 M-58,-94 H58', '#fff', 7) +
      onBothSides(
        path('M-72,-164 C-40,-172 -14,-166 -8,-156 C-16,-120 -36,-100 -56,-86 L-70,-30 H-80 V-150Z', lit(cloth)) +
          line('M-30,-160 C-36,-130 -48,-110 -60,-92 M-52,-162 C-56,-136 -62,-112 -66,-94', cloth.deep, 2) +
          line('M-72,-86 Q-60,-80 -52,-90', trim.main, 7),
      ) +
      block(0, -174, 160, 12, 6, lit(trim)) +
      block(0, -24, 156, 16, 7, lit(wood)) +
      gleam(-66, -20, 90, 4),
  ],
};

/**
 * The tufts are set along the same oval as the rug that is painted over them, so about half of
 * each stays visible as a fringe. They also decide the size: 106 plus 8 on either side makes 228
 * of the 230 wide, and 20 plus 6 makes the full 52 high.
 */
export const rug: Plaything = {
  width: 230,
  height: 52,
  looks: [
    ({ cloth, trim }) =>
      onOval(0, -26, 106, 20, 26, (x, y) => oval(x, y, 8, 6, lit(trim, { 'stroke-width': 1 }))) +
      oval(0, -26, 106, 20, lit(cloth)) +
      oval(0, -26, 84, 15, contour('#fff', 4, { 'stroke-dasharray': '10 7' })) +
      oval(0, -26, 48, 8, { fill: trim.light, opacity: 0.9 }),
  ],
};

/**
 * One hole of the dial is drawn at -10, which is 8 below the centre at -18, and around repeats it
 * about that centre. The heart, of size 9, is small enough to leave the holes visible.
 */
export const phone: Plaything = {
  width: 84,
  height: 66,
  looks: [
    ({ cloth, trim }) =>
      path('M-34,0 C-38,-26 -22,-42 0,-42 C22,-42 38,-26 34,0Z', lit(cloth)) +
      disc(0, -18, 15, { fill: down('#fff', '#fff3f9'), ...edged(cloth) }) +
      around(0, -18, 8, disc(0, -10, 2.4, { fill: cloth.deep })) +
      path(
        'M-40,-44 C-40,-70 40,-70 40,-44 C40,-34 20,-34 20,-44 C20,-50 -20,-50 -20,-44 C-20,-34 -40,-34 -40,-44Z',
        lit(trim),
      ) +
      gleam(-18, -60, 30, 5) +
      heart(0, -18, 9, { fill: rose.main }) +
      eyeLights(-24, -54, 8, 0.8),
  ],
};
