/** The things for the riddles of the jade palace. */
import { edged, flower, star4 } from '../../art/motifs';
import {
  at,
  clipped,
  contour,
  disc,
  down,
  each,
  group,
  line,
  moved,
  onBothSides,
  oval,
  path,
  round,
  times,
} from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { leafGreen } from '../themes';
import { bunny, elephant, kitten, owl } from './critters';
import {
  beforeAndAfter,
  block,
  gleam,
  inlaid,
  knob,
  lit,
  outlined,
  type Plaything,
  shadowIn,
  slot,
  smile,
  upTo,
} from './plaything';

/**
 * The fan compares its theme's trim with mint by identity, so the swap to pink flowers happens
 * when the theme hands over this very object; a copy with equal colours would not match.
 */
const { gold, rose, sky, mint, pink } = tones;
const JADE: Tone = { light: '#e6fff1', main: '#9be8c6', deep: '#56c29c', line: '#2f8069' };
/** Of the mouse. */
const FUR: Tone = { light: '#f6f2ff', main: '#d9cff2', deep: '#b4a5dc', line: '#75639f' };
const LACQUER: Tone = { light: '#ffb3a8', main: '#ee7a77', deep: '#d2566a', line: '#8e2f4c' };
/**
 * Shared by the tall vase, the painted shards and the dashed outline they fit into, so a change
 * here keeps the three in step.
 */
const PORCELAIN: Tone = { light: '#ffffff', main: '#eef6ff', deep: '#c5dcf5', line: '#6d8fc4' };

/**
 * Coordinates run from the middle of the foot: x to both sides, y negative upwards, so a width of
 * 100 spans -50 to 50. The parts are joined as SVG text, and later parts paint over earlier ones;
 * here the flower hides the upper end of the pin.
 */
export const hairpin: Plaything = {
  width: 100,
  height: 70,
  looks: [
    () =>
      inlaid('M-42,-8 L22,-42', gold.line, 9, gold.light, 5) +
      flower(22, -44, 46, 10, JADE) +
      line('M34,-30 V-10 M22,-24 V-4', gold.deep, 3) +
      knob(34, -8, 5, rose) +
      knob(22, -3, 5, pink),
  ],
};

/** A fan as tall as a child, on a foot. */
export const largeFan: Plaything = {
  width: 150,
  height: 190,
  looks: [
    ({ cloth, trim }) =>
      outlined('M0,-6 V-70', LACQUER, 13, 8) +
      oval(0, -4, 34, 7, lit(LACQUER)) +
      oval(0, -116, 70, 68, lit(cloth)) +
      oval(0, -116, 58, 56, { fill: round(['#fffdf6', '#fff3ea']) }) +
      line('M-34,-84 C-20,-110 0,-120 30,-146', '#a8714f', 5) +
      each(
        [
          [-18, -106, 26],
          [8, -128, 30],
          [28, -150, 20],
          [18, -100, 16],
        ],
        ([x, y, size]) => flower(x, y, size, 0, trim === mint ? pink : trim),
      ) +
      line('M0,-48 q-6,14 0,26', gold.deep, 4),
  ],
};
/**
 * The branches start at -128 and -130, level with the mouth, and come before the vase so that its
 * outline lies over their ends. The blue wave starts at -44 and takes four steps of 22 to reach
 * 44, just inside the belly, which is about 46 wide on either side at that height.
 */
export const tallVase: Plaything = {
  width: 104,
  height: 170,
  looks: [
    () =>
      line('M-6,-128 L-26,-164 M2,-130 L8,-160', '#a8714f', 4) +
      each(
        [
          [-28, -160, 24],
          [10, -160, 28],
          [-10, -146, 20],
        ],
        ([x, y, size]) => flower(x, y, size, 0, rose),
      ) +
      path('M-22,-128 H22 L16,-104 C54,-90 56,-30 26,0 H-26 C-56,-30 -54,-90 -16,-104Z', lit(PORCELAIN)) +
      line('M-44,-64 q11,-10 22,0 t22,0 t22,0 t22,0', sky.deep, 4) +
      flower(0, -40, 30, 0, sky) +
      gleam(-32, -84, 8, 34),
  ],
};
/** A low table of red lacquer, and a stand for a fan. */
export const lowTable: Plaything = {
  width: 210,
  height: 84,
  places: { top: slot(0, -66, 60) },
  looks: [
    () =>
      onBothSides(path('M66,-50 h22 C80,-30 96,-10 92,0 h-16 C74,-14 60,-30 66,-50Z', lit(LACQUER))) +
      block(0, -54, 176, 16, 6, lit(LACQUER)) +
      block(0, -72, 206, 22, 10, lit(LACQUER)) +
      gleam(-90, -68, 120, 5) +
      times(5, (i) => oval(-60 + i * 30, -46, 5, 4, { fill: gold.main })),
  ],
};
/**
 * The slot lies 6 below the top edge of the golden step at -32, so what stands there overlaps the
 * step a little instead of balancing on its edge.
 */
export const fanStand: Plaything = {
  width: 150,
  // Taller than its drawing, so that it also catches a fan that hangs slightly above it.
  height: 90,
  places: { top: slot(0, -26, 60) },
  looks: [
    () => block(0, -16, 146, 16, 8, lit(LACQUER)) + block(0, -32, 104, 20, 9, lit(gold)) + gleam(-40, -29, 50, 4),
  ],
};

/** The mouse that has eaten the cakes, with crumbs round its mouth. */
export const crumbMouse: Plaything = {
  width: 150,
  height: 130,
  looks: [
    () =>
      line('M40,-20 q40,6 34,-26', '#f5a9bd', 6) +
      oval(0, -26, 40, 28, lit(FUR)) +
      each([-34, 34], (x) => knob(x, -106, 20, FUR) + disc(x, -104, 11, { fill: '#ffc4d4' })) +
      oval(0, -72, 46, 38, lit(FUR)) +
      smile(0, -76, 56) +
      each(
        [
          [-18, -52],
          [-8, -46],
          [12, -47],
          [22, -54],
          [2, -42],
        ],
        ([x, y]) => oval(x, y, 4, 3, { fill: gold.main, ...edged(gold, 1) }),
      ) +
      moved(0, -14, oval(0, 0, 20, 13, lit(gold)), flower(0, -2, 18, 0, rose)) +
      each([-22, 22], (x) => oval(x, -18, 9, 8, lit(FUR))),
  ],
};

// A vase in pieces.
const VASE = 'M-34,-206 H34 L26,-166 C96,-138 92,-44 42,0 H-42 C-92,-44 -96,-138 -26,-166Z';
/**
 * The pieces share their crack points: all three meet at 6,-154, and left and right run down the
 * same zigzag to 0,10. Move a point in one path and it must move in its neighbours too, or a gap
 * or a double strip appears. The outer corners lie well outside the vase, so these shapes cut
 * along the cracks and leave the vase's own outline whole.
 */
const CUTS = {
  neck: 'M-60,-220 H60 V-150 L30,-132 L6,-154 L-22,-130 L-60,-150Z',
  left: 'M-110,-150 L-60,-150 L-22,-130 L6,-154 L12,-104 L-14,-72 L8,-30 L0,10 H-110Z',
  right: 'M110,-150 L60,-150 L30,-132 L6,-154 L12,-104 L-14,-72 L8,-30 L0,10 H110Z',
};
/**
 * The whole vase is drawn once, and each shard shows a part of this same string. That is why the
 * wave and the fish run on across the cracks: the zigzag passes through -14,-72, the middle of the
 * fish, so its eye stays on the left shard and its tail on the right one.
 */
const painted =
  path(VASE, lit(PORCELAIN, { 'stroke-width': 4 })) +
  line('M-30,-184 H30 M-72,-122 q12,-12 24,0 t24,0 t24,0 t24,0 t24,0 t24,0 M-60,-24 H60', sky.deep, 5) +
  oval(-14, -72, 34, 20, { fill: '#ffb39c', stroke: '#d2566a', 'stroke-width': 3 }) +
  path('M16,-72 L44,-90 V-54Z', { fill: '#ffb39c', stroke: '#d2566a', 'stroke-width': 3 }) +
  oval(-32, -76, 4, 5, { fill: '#5b3a5e' }) +
  gleam(-66, -110, 9, 44);
/**
 * x and bottom say where the piece stands in the whole vase; the drawing is shifted back by them
 * so that the piece gets its own foot at 0,0. The clipping happens before the shift, so the cuts
 * stay in the coordinates of the whole vase.
 */
const shard = (cut: keyof typeof CUTS, x: number, bottom: number, width: number, height: number): Plaything => ({
  width,
  height,
  looks: [() => moved(-x, -bottom, clipped(path(CUTS[cut]), painted))],
});
/**
 * The lowest crack point of the neck is at -130. Shifted down by 128 it comes to -2, and the top
 * of the vase goes from -206 to -78, which fits the height of 84.
 */
export const shardNeck = shard('neck', 0, -128, 94, 84);
/**
 * This piece already reaches the ground, so it moves sideways alone: 40 to the right, which brings
 * the crack point at x 12 to 52, the edge of its box.
 */
export const shardLeft = shard('left', -40, 0, 104, 160);
export const shardRight = shard('right', 40, 0, 104, 160);
/**
 * A slot is the shard's place in the vase, raised by the 26 of the stand. The neck was shifted by
 * 128, so its slot is at -128 - 26 = -154; the left shard was moved 40 to the right and its slot
 * is at -40, which cancels out. Each piece thus lands exactly on the dashed outline, itself moved
 * up by 26. Change the height of the stand and the three slots and that shift must change
 * together.
 */
export const brokenVase: Plaything = {
  width: 220,
  height: 240,
  places: { neck: slot(0, -154, 60), left: slot(-40, -26, 60), right: slot(40, -26, 60) },
  looks: [
    () =>
      block(0, -26, 150, 26, 10, lit(LACQUER)) +
      gleam(-60, -21, 80, 4) +
      moved(
        0,
        -26,
        path(VASE, { fill: '#ffffff', opacity: 0.35 }),
        path(VASE, contour(PORCELAIN.line, 3, { 'stroke-dasharray': '9 8' })),
      ),
  ],
};

// Two tables for two kinds of things.
const board = (sign: string, tone: Tone): Plaything => ({
  width: 250,
  height: 124,
  places: { left: slot(-78, -88, 60), middle: slot(0, -88, 60), right: slot(78, -88, 60) },
  looks: [
    () =>
      each([-96, 96], (x) => block(x, -78, 18, 78, 6, lit(tone))) +
      block(0, -74, 196, 50, 10, lit(tone)) +
      block(0, -94, 248, 24, 11, lit(tone)) +
      gleam(-108, -90, 150, 5) +
      oval(0, -46, 30, 22, { fill: '#fffaf0', ...edged(tone) }) +
      sign,
  ],
});
/**
 * The sign is painted last, over the pale oval plate centred on 0,-46, which reaches from -68 to
 * -24. The cup with its steam spans -66 to -36 and so stays inside it; a new sign has to keep to
 * the same room.
 */
export const teaBoard = board(
  path('M-13,-54 H13 C13,-40 8,-36 0,-36 C-8,-36 -13,-40 -13,-54Z', {
    fill: JADE.main,
    stroke: JADE.line,
    'stroke-width': 2,
  }) + line('M-4,-58 q-4,-4 0,-8 M5,-58 q-4,-4 0,-8', JADE.deep, 2.5),
  LACQUER,
);
/**
 * Both boards have the same three slots, so the sign and the tone are what tells them apart.
 */
export const writingBoard = board(
  line('M8,-60 L-4,-42', '#a8714f', 5) + path('M-2,-46 q-10,2 -10,14 q10,-2 14,-9Z', { fill: '#5b4a72' }),
  { light: '#ffe5c0', main: '#eabd88', deep: '#c9925f', line: '#80502f' },
);
/**
 * The bristles begin at -42, above the end of the handle at -38, and are painted later, so they
 * cover the joint. Their tip is at y 0: the brush stands on it.
 */
export const inkBrush: Plaything = {
  width: 50,
  height: 110,
  looks: [
    () =>
      inlaid('M8,-104 L-2,-38', '#80502f', 12, '#e2a873', 8) +
      path('M-10,-42 L8,-38 C10,-18 -4,-6 -10,0 C-16,-14 -16,-28 -10,-42Z', {
        fill: down('#fff6e6', '#7a6a9a', '#4a3d68'),
        stroke: '#3b2f57',
        'stroke-width': 2,
      }) +
      knob(9, -106, 5, rose),
  ],
};

// Stepping stones: each has as many flowers as its place in the row.
const stone = (count: number): Plaything => ({
  width: 104,
  height: 62,
  looks: [
    () =>
      oval(0, -26, 50, 25, lit({ light: '#fbf8ff', main: '#dcd5ee', deep: '#b3a8d2', line: '#74689c' })) +
      oval(0, -33, 42, 17, { fill: '#f6f2ff' }) +
      times(count, (i) => flower((i - (count - 1) / 2) * 20, -33, 20, 0, rose)),
  ],
});
/**
 * The flowers are centred by (i - (count - 1) / 2) * 20, which gives 0 for a single one and -10
 * and 10 for two.
 */
export const stoneOne = stone(1);
export const stoneTwo = stone(2);
export const stoneThree = stone(3);
/**
 * Four flowers sit at -30, -10, 10 and 30, on an inner oval that reaches 42; a fifth would push
 * the outer ones to 40, almost onto its rim. In the path, a slot lies 26 below the middle of its
 * dashed oval, as far as a stone's middle lies above its foot, so a stone covers the oval it is
 * put on.
 */
export const stoneFour = stone(4);
/** Where the four stones of a path are missing. */
export const steppingPath: Plaything = {
  width: 470,
  height: 170,
  places: {
    first: slot(-166, -14, 60),
    second: slot(-58, -56, 60),
    third: slot(54, -50, 60),
    fourth: slot(166, -92, 60),
  },
  looks: [
    () =>
      each(
        [
          [-166, -40, 1],
          [-58, -82, 2],
          [54, -76, 3],
          [166, -118, 4],
        ],
        ([x, y, count]) =>
          oval(x, y, 52, 27, { fill: '#ffffff', opacity: 0.45 }) +
          oval(x, y, 52, 27, contour('#ffffff', 4, { 'stroke-dasharray': '10 8' })) +
          times(count, (i) => disc(x + (i - (count - 1) / 2) * 17, y, 5.5, { fill: rose.main, opacity: 0.75 })),
      ),
  ],
};

/** White paper; its writing is visible only under a glass. */
export const secretScroll: Plaything = {
  width: 190,
  height: 150,
  looks: beforeAndAfter(
    (isRead) =>
      block(0, -128, 150, 112, 4, { fill: down('#fffef8', '#fff1d6'), stroke: '#c99a62', 'stroke-width': 2 }) +
      each(
        [-140, -20],
        (y) => block(0, y, 182, 20, 10, lit(LACQUER)) + knob(-92, y + 10, 9, gold) + knob(92, y + 10, 9, gold),
      ) +
      (isRead
        ? moved(
            0,
            -72,
            line('M-52,24 q24,-44 50,-14 t44,-26', '#e98aa8', 5, { 'stroke-dasharray': '9 9' }),
            line('M34,-30 l16,16 m0,-16 l-16,16', '#d2566a', 7),
            flower(-54, 24, 24, 0, rose),
          )
        : star4(-30, -84, 18, '#ffe9b8') + star4(34, -60, 22, '#ffe9b8')),
  ),
};

/** A string of lanterns, of which this many are lit. */
export const lanternString: Plaything = {
  width: 500,
  height: 130,
  looks: upTo(
    6,
    (count) =>
      line('M-246,-124 Q0,-70 246,-124', '#b5763a', 5) +
      times(6, (i) => {
        // Six lanterns 82 apart, from -205 to 205, so the row is centred. Another number of
        // lanterns needs a new start and step here, and a new middle in the next line.
        const x = -205 + i * 82;
        // The middle of the row is at 2.5, between the third and fourth lantern. The outer ones
        // stay at -104, the next come down to -96.8 and the inner two to -89.6, so the row sags
        // along with the cord.
        const y = -104 + (1 - Math.abs(i - 2.5) / 2.5) * 18;
        // They light up from the left: a count of 2 lights the lanterns 0 and 1, and a count of 0
        // none.
        const burns = i < count;
        const tone: Tone = burns
          ? { light: '#fff3b8', main: '#ffb35c', deep: '#f5776a', line: '#a8413f' }
          : { light: '#f5eefb', main: '#d8cbe6', deep: '#b9a8cf', line: '#7d6a9b' };
        // The glow comes first so that it lies behind the lantern; an unlit one adds an empty
        // string instead. The golden caps follow the paper body, since they cover its upper and
        // lower ends at y + 11 and y + 61.
        return (
          (burns ? disc(x, y + 36, 44, { fill: round(['#fff3b8/.8', '#fff3b8/0']) }) : '') +
          line(`M${x},${y} v12`, tone.line, 4) +
          oval(x, y + 36, 29, 25, lit(tone)) +
          line(`M${x - 10},${y + 14} q-8,22 0,44 M${x + 10},${y + 14} q8,22 0,44`, tone.line, 2, { opacity: 0.5 }) +
          block(x, y + 8, 26, 8, 3, lit(gold)) +
          block(x, y + 57, 26, 7, 3, lit(gold)) +
          line(`M${x},${y + 64} v12`, burns ? rose.deep : tone.line, 4)
        );
      }),
  ),
};
/** A paper screen with a light behind it: a character's shadow is visible. */
const paperScreen = (who: Plaything): Plaything => ({
  width: 168,
  height: 186,
  places: { before: slot(0, -12, 100) },
  looks: [
    (theme) =>
      block(0, -184, 166, 180, 10, lit(LACQUER)) +
      block(0, -172, 144, 156, 6, { fill: round(['#fffdf0', '#ffeec4', '#ffdca6'], 0.5, 0.6, 0.7) }) +
      at(0, -18, 1.12, 0, group({ filter: shadowIn('#a2726f'), opacity: 0.85 }, who.looks[0]!(theme))) +
      each([-66, 66], (x) => flower(x, -166, 18, 0, gold)),
  ],
});
/**
 * The shadow is the first look of the character itself, enlarged by 1.12 and put through a filter,
 * so a change to the character changes its shadow as well. That look has to exist: the exclamation
 * mark silences the type check, and a character without looks would fail when drawn.
 */
export const bunnyScreen = paperScreen(bunny);
export const elephantScreen = paperScreen(elephant);
export const owlScreen = paperScreen(owl);
export const kittenScreen = paperScreen(kitten);

// The jade sceptre.
const gem = (tone: Tone, shape: string): Plaything => ({
  width: 58,
  height: 58,
  looks: [
    () => moved(0, -29, path(shape, lit(tone, { 'stroke-width': 3 })), gleam(-14, -14, 14, 6, 0.9), star4(8, 8, 14)),
  ],
});
/**
 * Two half circles, because a single SVG arc that ends where it starts draws nothing. The gem
 * shapes are centred on 0,0 and then lifted by 29, half of their height of 58.
 */
export const gemSun = gem(gold, 'M-26,0 A26,26 0 1 1 26,0 A26,26 0 1 1 -26,0Z');
export const gemHeart = gem(rose, 'M0,24 C-34,4 -28,-26 -8,-24 Q0,-22 0,-14 Q0,-22 8,-24 C28,-26 34,4 0,24Z');
export const gemDrop = gem(sky, 'M0,-27 C8,-10 22,-2 22,9 A22,18 0 0 1 -22,9 C-22,-2 -8,-10 0,-27Z');
/**
 * The shapes for the holes are the gem outlines made slightly larger, such as a radius of 28 for a
 * gem of 26, so that a dark rim stays visible round a gem in its place. Change a gem's shape and
 * its hole needs the same change.
 */
const hole = (x: number, y: number, shape: string) =>
  moved(x, y, path(shape, { fill: JADE.deep, stroke: JADE.line, 'stroke-width': 3 }));
/**
 * Each slot is 29 below the middle of its hole, because a gem's middle is 29 above its foot: the
 * sun's hole is at -113 and its slot at -84. The two heads are painted over the ends of the stem
 * and the holes over both, so the order of the parts matters.
 */
export const jadeSceptre: Plaything = {
  width: 420,
  height: 190,
  places: { sun: slot(-136, -84, 50), heart: slot(8, -32, 50), drop: slot(150, -66, 50) },
  looks: [
    () =>
      outlined('M-120,-112 C-60,-120 -40,-52 20,-50 C80,-48 110,-70 140,-96', JADE, 48, 42) +
      line('M-110,-120 C-58,-122 -36,-62 18,-60 C66,-58 100,-76 126,-98', '#ffffff', 7, { opacity: 0.7 }) +
      path(
        'M-136,-50 C-190,-46 -204,-96 -176,-116 C-190,-156 -146,-172 -132,-150 C-112,-176 -70,-154 -86,-116 C-64,-88 -92,-50 -136,-50Z',
        lit(JADE, { 'stroke-width': 3 }),
      ) +
      path(
        'M150,-40 C114,-42 108,-76 126,-92 C122,-122 176,-124 176,-92 C194,-74 184,-40 150,-40Z',
        lit(JADE, { 'stroke-width': 3 }),
      ) +
      hole(-136, -113, 'M-28,0 A28,28 0 1 1 28,0 A28,28 0 1 1 -28,0Z') +
      hole(8, -61, 'M0,26 C-36,5 -30,-28 -8,-26 Q0,-24 0,-16 Q0,-24 8,-26 C30,-28 36,5 0,26Z') +
      hole(150, -95, 'M0,-29 C8,-11 24,-2 24,10 A24,19 0 0 1 -24,10 C-24,-2 -8,-11 0,-29Z') +
      line('M186,-60 q18,14 10,36', rose.deep, 5) +
      knob(196, -18, 8, rose),
  ],
};
/** A bud that opens when it gets water. */
export const lotusBud: Plaything = {
  width: 160,
  height: 130,
  looks: [
    () =>
      oval(0, -14, 74, 14, lit(leafGreen)) +
      path('M0,-118 C-38,-92 -40,-36 0,-18 C40,-36 38,-92 0,-118Z', lit(pink)) +
      line('M0,-110 C-14,-84 -14,-44 0,-24 M0,-110 C14,-84 14,-44 0,-24', pink.deep, 2.5) +
      smile(0, -58, 34),
    () =>
      oval(0, -14, 74, 14, lit(leafGreen)) +
      each([-64, 64, -40, 40, 0], (turn) =>
        at(0, -18, 1, turn, path('M0,0 C-24,-22 -20,-72 0,-88 C20,-72 24,-22 0,0Z', lit(pink))),
      ) +
      oval(0, -28, 22, 12, lit(gold)),
  ],
};
