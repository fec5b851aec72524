/**
 * The forms of furniture, each drawn in any theme around the middle of its foot: x 0 is its middle, y 0 the ground, and
 * its top is at a negative y.
 */
import { hours, onOval } from '../art/arranged';
import { edged, heart, star4 } from '../art/motifs';
import { at, contour, disc, down, each, group, line, moved, onBothSides, oval, path, round, times } from '../art/svg';
import { block, gleam, hollow, knob, lit } from '../houses/playthings/plaything';
import { type Tone, tones } from '../kit/theme/color';
import { type RoomTheme, ribbonOf } from './themes';

/**
 * Colours for details that look the same in every theme, such as gold knobs and green leaves. What
 * should change with the room comes from the theme that is passed to draw.
 */
const { gold, rose, pink, sky, mint, lilac, peach } = tones;

/**
 * The size is stated by hand and not measured from the drawing, so both must be changed together.
 * The catalogue relies on it for the scale of the icon and for the anchor.
 */
export interface Form {
  /**
   * The icon's scale is 100 divided by the larger of width and height, about 0.37 for the bed.
   * Half the width lies on each side of x 0: the bed's board reaches from -128 to 128, within its
   * 134.
   */
  readonly width: number;
  /**
   * Counted upwards from the ground. The icon is moved down by half of the scaled height, 38 for
   * the bed, which brings the middle of the form to y 0.
   */
  readonly height: number;
  /** What it costs in furniture coins. */
  readonly price: number;
  /**
   * Returns SVG markup, in which later parts are painted over earlier ones. The order of the
   * joined strings is therefore the order of the layers, and swapping two of them can uncover
   * edges that should stay hidden.
   */
  readonly draw: (theme: RoomTheme) => string;
  /** Things may stand on it: it is placed by its far edge, and therefore drawn before them. */
  readonly liesFlat?: true;
}

/**
 * Each place is the middle of a foot, which is 16 wide at y -14 and narrows to 10 on the ground.
 * Wardrobe and bookcase draw their feet first, because their bodies end at -10 and cover the upper
 * 4.
 */
const feet = (wood: Tone, ...places: number[]) =>
  each(places, (x) => path(`M${x - 8},-14 h16 l-3,14 h-10Z`, lit(wood)));
/** Printed cloth: signs in several places on it. */
const printed = (theme: RoomTheme, color: string, size: number, places: readonly (readonly [number, number])[]) =>
  each(places, ([x, y]) => theme.print(x, y, size, color));

const bed: Form = {
  width: 268,
  height: 204,
  price: 60,
  // The smaller headboard leaves 19 of wood visible at either side, half of 226 - 188. The pillows
  // come before the blanket and its folded edge, which cover their lower rims. The board at the
  // bottom starts at -34 and so hides the blanket's straight end at -26.
  draw: (theme) => {
    const { cloth, trim, wood } = theme;
    return (
      theme.back(226, 186, wood) +
      moved(0, -16, theme.back(188, 146, cloth)) +
      theme.crest(0, -168, 50) +
      each([-1, 1], (side) => block(side * 116, -104, 18, 100, 8, lit(wood)) + knob(side * 116, -110, 13, trim)) +
      each(
        [-1, 1],
        (side) =>
          path(
            `M${side * 4},-98 C${side * 2},-128 ${side * 20},-128 ${side * 48},-126 C${side * 84},-130 ${side * 94},-122 ${side * 92},-100 C${side * 92},-82 ${side * 4},-82 ${side * 4},-98Z`,
            lit(tones.pearl),
          ) + line(`M${side * 18},-116 q${side * 26},-7 ${side * 52},0`, '#fff', 5),
      ) +
      path('M-104,-84 C-60,-98 60,-98 104,-84 L112,-26 H-112Z', lit(cloth)) +
      printed(theme, theme.mark, 21, [
        [-78, -44],
        [-40, -54],
        [0, -46],
        [40, -54],
        [78, -44],
      ]) +
      path('M-106,-86 C-60,-102 60,-102 106,-86 L108,-66 C60,-82 -60,-82 -108,-66Z', lit(trim)) +
      line('M-98,-80 C-56,-94 56,-94 98,-80', '#fff', 3, { 'stroke-dasharray': '7 7', opacity: 0.85 }) +
      block(0, -34, 256, 26, 12, lit(wood)) +
      gleam(-112, -29, 150, 5) +
      feet(wood, -110, 110) +
      ribbonOf(theme, 0, -22, 42)
    );
  },
};

const sofa: Form = {
  width: 236,
  height: 148,
  price: 50,
  // The inner panel has cloth.light for all its shades, so it gets no outline of its own and just
  // brightens the back. The arms come after the seat to cover its ends: the seat reaches x 98, and
  // the arm begins at 78.
  draw: (theme) => {
    // The loose cushion is drawn around 0, 0 and then put in its place, so that it turns around
    // its own middle and not around the foot of the sofa.
    const { cloth, trim, wood } = theme;
    return (
      feet(wood, -84, 84) +
      moved(0, -14, theme.back(196, 130, cloth)) +
      moved(
        0,
        -30,
        group(
          { opacity: 0.42 },
          theme.back(158, 98, { ...cloth, main: cloth.light, deep: cloth.light, line: cloth.light }),
        ),
      ) +
      printed(theme, theme.mark, 18, [
        [-50, -92],
        [50, -92],
        [-26, -74],
        [26, -74],
      ]) +
      theme.crest(0, -108, 36) +
      each([-1, 1], (side) => block(side * 44, -62, 86, 32, 13, lit(trim)) + gleam(side * 44 - 30, -57, 52, 5)) +
      block(0, -36, 196, 24, 9, lit(cloth)) +
      each(
        [-1, 1],
        (side) =>
          path(
            `M${side * 78},-12 V-58 C${side * 76},-86 ${side * 114},-88 ${side * 115},-60 V-20 C${side * 115},-14 ${side * 112},-12 ${side * 108},-12Z`,
            lit(cloth),
          ) +
          disc(side * 96, -62, 12, lit(trim)) +
          theme.print(side * 96, -62, 13, theme.mark),
      ) +
      at(-58, -74, 1, -12, block(0, -19, 42, 38, 11, lit(tones.pearl)) + theme.print(0, 0, 24, trim.main)) +
      line('M-70,-24 H70', '#fff', 3, { 'stroke-dasharray': '7 7', opacity: 0.8 })
    );
  },
};

const wardrobe: Form = {
  width: 168,
  height: 252,
  price: 55,
  // A door is 66 wide around x 36, so it runs from 3 to 69, and the two leave a gap of 6 between
  // them. The arch reaches 23 to either side of the door's middle, while the knob's x is mirrored
  // as a whole, which keeps both knobs beside the gap.
  draw: (theme) => {
    const { cloth, trim, wood, wall } = theme;
    return (
      feet(wood, -58, 58) +
      moved(0, -186, theme.back(136, 62, wood)) +
      block(0, -208, 156, 198, 14, lit(cloth)) +
      block(0, -214, 166, 16, 8, lit(wood)) +
      each(
        [-1, 1],
        (side) =>
          block(side * 36, -190, 66, 130, 11, lit(wood)) +
          path(
            `M${side * 36 - 23},-72 V-146 C${side * 36 - 23},-186 ${side * 36 + 23},-186 ${side * 36 + 23},-146 V-72Z`,
            hollow({ ...wall, deep: cloth.light, main: wall.light }),
          ) +
          theme.print(side * 36, -140, 26, cloth.main) +
          theme.print(side * 36, -104, 17, trim.main) +
          knob(side * 10, -120, 5.5, gold),
      ) +
      block(0, -54, 142, 38, 9, lit(wood)) +
      each([-36, 36], (x) => oval(x, -35, 9, 5, lit(gold))) +
      line('M0,-52 V-18', wood.line, 2, { opacity: 0.5 }) +
      theme.crest(0, -222, 50)
    );
  },
};

const vanity: Form = {
  width: 184,
  height: 228,
  price: 55,
  // The glass keeps its pale blues in every theme, and its outline follows the cloth. It is 24
  // narrower than the frame behind it, which leaves 12 of wood at either side.
  draw: (theme) => {
    // The table top is painted over the upper edge of the box with the drawers. It begins at y
    // -88, and the small things on it have their feet at that same y, so they must move with it.
    const { cloth, trim, wood } = theme;
    return (
      moved(0, -84, theme.back(122, 134, wood)) +
      moved(0, -92, theme.back(98, 108, { light: '#ffffff', main: '#dff0ff', deep: '#bcdcfb', line: cloth.line })) +
      line('M-26,-166 L-36,-124 M-12,-170 L-26,-110', '#fff', 8, { opacity: 0.85 }) +
      theme.crest(0, -208, 40) +
      each([-1, 1], (side) =>
        path(
          `M${side * 74},-66 C${side * 86},-40 ${side * 64},-24 ${side * 78},0 H${side * 62} C${side * 54},-22 ${side * 62},-40 ${side * 52},-66Z`,
          lit(wood),
        ),
      ) +
      block(0, -76, 164, 42, 11, lit(cloth)) +
      each([-52, 0, 52], (x) => block(x, -69, 46, 28, 8, lit(wood)) + knob(x, -55, 4.5, trim)) +
      block(0, -88, 178, 15, 7, lit(wood)) +
      gleam(-76, -85, 100, 4) +
      path('M-74,-88 v-16 q0,-6 5,-6 v-8 h8 v8 q5,0 5,6 v16Z', lit(trim)) +
      oval(-65, -121, 6, 5, lit(gold)) +
      path('M52,-88 c-6,-20 26,-20 20,0Z', lit(sky)) +
      knob(62, -106, 5, gold) +
      each([-36, 36], (x) =>
        path(`M${x - 5},-88 v-12 h10 v12Z M${x - 4},-100 l4,-10 l4,6 v4Z`, lit(rose, { 'stroke-width': 1.5 })),
      )
    );
  },
};

const teaTable: Form = {
  width: 190,
  height: 142,
  price: 40,
  // The hem of the tablecloth is eight waves of 21, which lead from x 84 back to exactly -84. The
  // oval top comes afterwards and covers the cloth's upper edge.
  draw: (theme) => {
    const { cloth, trim, wood } = theme;
    const cake = (y: number, width: number, tone: Tone) =>
      block(0, y, width, 17, 5, lit(tone)) +
      path(
        `M${-width / 2},${y + 3} q0,-6 6,-6 h${width - 12} q6,0 6,6 ${times(4, () => `q${-width / 8},11 ${-width / 4},0 `)}Z`,
        { fill: '#fff' },
      );
    // A layer of cake is 17 high from its y downwards, so the upper one ends at -91 and overlaps
    // the lower one, which starts at -92. The icing returns along its lower side in four waves of
    // a quarter of the width, 13.5 each for 54, and so closes where it began.
    return (
      path('M-14,-46 H14 L20,-12 C40,-10 46,-4 46,0 H-46 C-46,-4 -40,-10 -20,-12Z', lit(wood)) +
      path(
        'M-90,-70 C-60,-82 60,-82 90,-70 L84,-34 q-10,13 -21,0 q-10,13 -21,0 q-10,13 -21,0 q-10,13 -21,0 q-10,13 -21,0 q-10,13 -21,0 q-10,13 -21,0 q-10,13 -21,0Z',
        lit(cloth),
      ) +
      printed(theme, theme.mark, 17, [
        [-60, -48],
        [-30, -46],
        [0, -45],
        [30, -46],
        [60, -48],
      ]) +
      oval(0, -71, 90, 12, lit(cloth, { fill: down('#ffffff', cloth.light) })) +
      oval(0, -72, 34, 6, lit(tones.pearl)) +
      cake(-92, 54, peach) +
      cake(-108, 38, pink) +
      theme.crest(0, -121, 32) +
      path('M-72,-74 C-82,-92 -74,-100 -60,-100 C-46,-100 -40,-92 -46,-74Z', lit(trim)) +
      line('M-78,-90 q-12,2 -8,12 M-46,-88 l12,-8', trim.deep, 5) +
      knob(-60, -103, 5, gold) +
      path('M46,-88 H72 C72,-74 66,-72 59,-72 C52,-72 46,-74 46,-88Z', lit(tones.pearl)) +
      line('M72,-84 q9,1 0,9', tones.pearl.line, 3) +
      oval(59, -88, 13, 3.5, { fill: '#f7b98a', ...edged(tones.pearl, 1.5) }) +
      heart(59, -79, 8, { fill: rose.main }) +
      line('M55,-96 q-4,-5 0,-9 M63,-96 q-4,-5 0,-9', '#fff', 2.5, { opacity: 0.9 })
    );
  },
};

const lamp: Form = {
  width: 108,
  height: 226,
  price: 30,
  // The glow comes first, so that it shines from behind the lamp. The shade is painted over the
  // upper part of the bright oval, whose lower part remains visible as the light under the hem.
  draw: (theme) => {
    // The six waves of the hem sum up to -100 in x and 0 in y, so they end at -50, -136, the
    // mirror image of their start. Whoever changes one wave must balance it in the others.
    const { cloth, trim, wood } = theme;
    return (
      oval(0, -146, 52, 40, { fill: round(['#fff4b0/.75', '#fff4b0/0']) }) +
      path('M-32,0 C-32,-15 -10,-13 -5,-20 V-134 H5 V-20 C10,-13 32,-15 32,0Z', lit(wood)) +
      knob(0, -66, 9, trim) +
      oval(0, -133, 35, 10, { fill: '#fff6c0' }) +
      path(
        'M-24,-194 C-10,-200 10,-200 24,-194 C28,-168 40,-150 50,-136 q-8,13 -17,3 q-8,13 -17,2 q-8,12 -16,0 q-8,12 -16,0 q-9,11 -17,-2 q-9,10 -17,-3 C-40,-150 -28,-168 -24,-194Z',
        lit(cloth, { fill: down(cloth.light, cloth.light, cloth.main) }),
      ) +
      printed(theme, theme.mark, 17, [
        [0, -174],
        [-20, -154],
        [20, -154],
      ]) +
      line('M38,-134 V-108', trim.deep, 2.5) +
      oval(38, -103, 5, 6, lit(trim)) +
      theme.crest(0, -205, 40) +
      ribbonOf(theme, 0, -112, 30)
    );
  },
};

/**
 * The order matters: neighbouring books take neighbouring colours, and a row may begin at any of
 * them.
 */
const SPINES = [rose, gold, mint, lilac, sky, peach, pink];
/**
 * Here `from` is the middle of the first book and y the level on which the row stands. Books are
 * 12 wide and 12 apart, so they touch.
 */
const books = (from: number, y: number, heights: readonly number[], start: number) =>
  each(heights, (height, i) => {
    // The remainder starts the colours again after the last one. A row of five from 3 gets lilac,
    // sky, peach, pink and then rose, since (3 + 4) % 7 is 0.
    const tone = SPINES[(start + i) % SPINES.length]!;
    return (
      block(from + i * 12, y - height, 12, height, 2.5, lit(tone, { 'stroke-width': 1.5 })) +
      line(`M${from + i * 12 - 3},${y - height + 7} h6`, '#fff', 2.5)
    );
  });

const bookcase: Form = {
  width: 158,
  height: 240,
  price: 45,
  // The three boards begin at y -134, -78 and -22, and everything on them is placed with these
  // same numbers as its ground. A board is 9 thick, so 47 remain free below the next one; the
  // tallest books there have 42.
  draw: (theme) => {
    // Each leaf is an oval around 0, 0 that is first turned and then moved, so it leans around its
    // own middle. The pot is drawn before the leaves.
    const { cloth, trim, wood, wall } = theme;
    return (
      feet(wood, -54, 54) +
      moved(0, -178, theme.back(130, 60, cloth)) +
      block(0, -200, 146, 190, 12, lit(cloth)) +
      block(0, -190, 124, 172, 7, hollow({ ...wall, deep: cloth.light })) +
      each([-134, -78, -22], (y) => block(0, y, 130, 9, 4, lit(wood))) +
      books(-50, -134, [40, 34, 44, 36], 0) +
      animal(theme, 30, -134, 0.36) +
      path('M-54,-78 v-18 q0,-8 10,-8 h8 q10,0 10,8 v18Z', lit(sky)) +
      each(
        [
          [-46, -86],
          [-37, -84],
          [-42, -94],
        ],
        ([x, y]) => disc(x, y, 4, { fill: rose.main }),
      ) +
      books(-8, -78, [36, 42, 32, 40, 36], 3) +
      books(-50, -22, [38, 42], 5) +
      path('M-18,-22 l-4,-18 h28 l-4,18Z', lit(trim)) +
      each(
        [
          [-16, -46, -20],
          [-4, -52, 0],
          [8, -46, 20],
        ],
        ([x, y, turn]) => oval(0, 0, 7, 13, lit(mint, { transform: `translate(${x - 4} ${y}) rotate(${turn})` })),
      ) +
      theme.print(40, -42, 30, trim.main) +
      block(0, -206, 154, 13, 6, lit(wood)) +
      theme.crest(0, -216, 42)
    );
  },
};

const piano: Form = {
  width: 216,
  height: 186,
  price: 60,
  // Thirteen lines, 13 apart, divide the 182 of the keyboard into 14 white keys. The black keys
  // lie on these lines and are left out where i % 7 is 2 or 6, as between E and F and between B
  // and C if the first key is a C.
  draw: (theme) => {
    const { cloth, trim, wood } = theme;
    return (
      moved(0, -84, theme.back(180, 92, cloth)) +
      block(0, -126, 180, 116, 10, lit(cloth)) +
      path('M-34,-90 L-38,-132 C-20,-140 -8,-136 0,-130 C8,-136 20,-140 38,-132 L34,-90Z', lit(tones.pearl)) +
      line(
        'M0,-130 V-92 M-28,-122 q10,-4 20,0 M-27,-112 q10,-4 20,0 M10,-122 q10,-4 20,0 M9,-112 q10,-4 20,0',
        cloth.line,
        2,
        { opacity: 0.6 },
      ) +
      each([-1, 1], (side) =>
        path(
          `M${side * 92},-62 C${side * 104},-44 ${side * 84},-24 ${side * 94},0 H${side * 78} C${side * 70},-24 ${side * 82},-40 ${side * 74},-62Z`,
          lit(wood),
        ),
      ) +
      block(0, -86, 206, 32, 9, lit(wood)) +
      block(0, -80, 182, 19, 3, { fill: '#fff', ...edged(wood, 1.5) }) +
      times(13, (i) => line(`M${-78 + i * 13},-79 v17`, wood.line, 1.4, { opacity: 0.6 })) +
      times(12, (i) => (i % 7 === 2 || i % 7 === 6 ? '' : block(-78 + i * 13, -80, 7, 11, 1.5, { fill: cloth.line }))) +
      printed(theme, theme.mark, 22, [
        [-44, -32],
        [0, -32],
        [44, -32],
      ]) +
      theme.crest(0, -164, 40) +
      each([-10, 10], (x) => oval(x, -8, 7, 4, lit(gold))) +
      knob(-94, -92, 5, trim) +
      knob(94, -92, 5, trim)
    );
  },
};

/** The theme's animal as a toy that sits at x, y. */
function animal(theme: RoomTheme, x: number, y: number, scale: number): string {
  // The animal is drawn in full size with its foot at 0, 0, and the caller chooses place and
  // scale. Bookcase, portrait, shelf and toy share it, so a change here is seen in all four.
  const { fur, trim } = theme;
  // The ears come before the head, which covers their roots. The ribbon is last, because it hides
  // the place at about y -49 where head and body meet.
  return at(
    x,
    y,
    scale,
    0,
    each([-1, 1], (side) => oval(side * 30, -13, 20, 14, lit(fur)) + oval(side * 33, -12, 9, 7, { fill: pink.light })),
    path('M-34,-12 C-40,-62 40,-62 34,-12 C28,2 -28,2 -34,-12Z', lit(fur)),
    oval(0, -22, 19, 17, { fill: '#fff', opacity: 0.75 }),
    theme.print(0, -21, 20, trim.main),
    each([-1, 1], (side) =>
      oval(0, 0, 9, 18, lit(fur, { transform: `translate(${side * 31} -36) rotate(${side * -34})` })),
    ),
    moved(0, -86, theme.ears(fur, pink)),
    oval(0, -86, 43, 38, lit(fur)),
    oval(-16, -106, 13, 7, { fill: '#fff', opacity: 0.7 }),
    each(
      [-1, 1],
      (side) =>
        oval(side * 18, -84, 5.5, 7.5, { fill: '#6a3558' }) +
        oval(side * 18 - 1.5, -87, 2, 2.6, { fill: '#fff' }) +
        oval(side * 28, -73, 8, 5, { fill: '#ff7fa8', opacity: 0.6 }),
    ),
    path('M-4,-76 h8 l-4,5Z', { fill: '#c4587e', stroke: '#c4587e', 'stroke-width': 2, 'stroke-linejoin': 'round' }),
    line('M-6,-67 q3,4 6,0 q3,4 6,0', '#8f4468', 2.4),
    ribbonOf(theme, 0, -49, 34),
  );
}

/**
 * The feet reach 1 below the animal's own ground, which is about 1.1 at this scale. Raising it by
 * 2 keeps them above y 0.
 */
const toy: Form = { width: 130, height: 178, price: 35, draw: (theme) => animal(theme, 0, -2, 1.08) };

/**
 * Its anchor is calculated from the margin alone and not from the height, unlike that of the
 * standing forms. The fringe reaches 145 to either side, just inside half of the width.
 */
const rug: Form = {
  width: 292,
  height: 92,
  price: 30,
  liesFlat: true,
  // The number of tufts is even, so the two colours still alternate where the ring closes. The
  // cloth covers their inner halves. The signs in the middle are pressed to 0.55 of their height,
  // as they lie on the floor too.
  draw: (theme) => {
    const { cloth, trim } = theme;
    return (
      onOval(0, -46, 134, 36, 34, (x, y, i) =>
        oval(x, y, 11, 8, lit(i % 2 ? trim : tones.pearl, { 'stroke-width': 1.2 })),
      ) +
      oval(0, -46, 134, 36, lit(cloth)) +
      oval(0, -46, 112, 29, contour('#fff', 4, { 'stroke-dasharray': '12 8' })) +
      oval(0, -46, 64, 17, { fill: down(trim.light, '#ffffff'), stroke: trim.main, 'stroke-width': 2 }) +
      group(
        { transform: 'translate(0 -46) scale(1 0.55)' },
        theme.crest(0, 0, 50),
        each([-88, 88], (x) => theme.print(x, 0, 30, theme.mark)),
      )
    );
  },
};

/** In the order in which the player first sees them. */
export const forms = {
  bed,
  sofa,
  teaTable,
  wardrobe,
  vanity,
  lamp,
  toy,
  bookcase,
  piano,
  rug,
} as const satisfies Record<string, Form>;
/**
 * The names are also used in the paths of the pictures, and their order gives the ids: in the
 * first theme the bed is 1001 and the rug 1010, and each further theme adds 100.
 */
export type FormName = keyof typeof forms;

// What hangs on the wall. It is placed by its bottom edge too, so that nothing hangs down over the floor.

const window: Form = {
  width: 184,
  height: 190,
  price: 35,
  // The view is painted from far to near: sky, clouds, sun, hills, then the bars, the curtains and
  // the rod, which covers the upper hems. The curtain is written for the left side, and
  // onBothSides adds the right one.
  draw: (theme) => {
    const { cloth, trim, wood } = theme;
    return (
      moved(0, -14, theme.back(144, 160, wood)) +
      moved(0, -24, theme.back(118, 134, { light: '#bfe0ff', main: '#dcefff', deep: '#ffeaf3', line: wood.line })) +
      oval(-24, -74, 18, 10, { fill: '#fff' }) +
      oval(-8, -80, 16, 13, { fill: '#fff' }) +
      disc(28, -112, 12, { fill: round(['#fff6bf', '#ffe27a']) }) +
      path('M-58,-44 Q-26,-62 4,-42 Q32,-58 58,-44 V-26 H-58Z', { fill: down('#c9f3d6', '#9fe0bd') }) +
      line('M0,-128 V-28 M-57,-84 H57', '#fff', 7) +
      onBothSides(
        path('M-86,-166 C-50,-174 -14,-168 -6,-156 C-16,-122 -38,-100 -62,-88 L-72,-22 H-86Z', lit(cloth)) +
          line('M-32,-162 C-38,-132 -50,-110 -66,-94 M-58,-166 C-62,-138 -68,-114 -74,-96', cloth.deep, 2) +
          line('M-84,-88 Q-70,-80 -58,-92', trim.main, 8) +
          theme.print(-62, -128, 18, theme.mark),
      ) +
      block(0, -176, 182, 14, 7, lit(trim)) +
      each([-88, 88], (x) => knob(x, -169, 8, gold)) +
      block(0, -20, 168, 18, 8, lit(wood)) +
      gleam(-70, -16, 90, 4) +
      theme.crest(0, -170, 42)
    );
  },
};

const clock: Form = {
  width: 116,
  height: 142,
  price: 25,
  // The cords come first, so that the case hides their upper ends. The middle one is longest, down
  // to -16 against -21.4 for the others. The hands show four o'clock: the long one points straight
  // up, the short one to the lower right.
  draw: (theme) => {
    const { cloth, trim, wood } = theme;
    return (
      each([-18, 0, 18], (x) => line(`M${x},-40 V${-16 - Math.abs(x) * 0.3}`, gold.deep, 2.5)) +
      each([-18, 18], (x) => oval(x, -17, 6, 8, lit(trim))) +
      heart(0, -9, 18, { fill: trim.main, stroke: trim.line, 'stroke-width': 7 }) +
      moved(0, -36, theme.back(104, 98, cloth)) +
      disc(0, -78, 38, lit(wood)) +
      disc(0, -78, 31, { fill: down('#ffffff', '#fff6fb'), ...edged(cloth) }) +
      moved(0, -78, hours(25, 1.6, trim.deep)) +
      line('M0,-78 V-96 M0,-78 L12,-70', cloth.line, 4.5) +
      disc(0, -78, 4.5, { fill: trim.deep }) +
      theme.crest(0, -124, 32)
    );
  },
};

const portrait: Form = {
  width: 132,
  height: 138,
  price: 25,
  // The inner svg cuts off what lies outside it, so the animal is seen as a portrait without its
  // feet. Its viewBox repeats its own place and size; if they differed, the animal would be moved
  // or scaled.
  draw: (theme) => {
    const { cloth, trim, wood } = theme;
    return (
      line('M-34,-100 L0,-130 L34,-100', gold.deep, 4) +
      block(0, -108, 124, 104, 16, lit(wood)) +
      block(0, -98, 102, 84, 9, { fill: down(cloth.light, '#ffffff'), ...edged(cloth) }) +
      printed(theme, cloth.main, 15, [
        [-38, -82],
        [38, -82],
        [-40, -34],
        [40, -34],
      ]) +
      `<svg x="-50" y="-97" width="100" height="82" viewBox="-50 -97 100 82">${animal(theme, 0, 2, 0.72)}</svg>` +
      gleam(-46, -92, 34, 5, 0.8) +
      ribbonOf(theme, 0, -128, 38) +
      each(
        [
          [-56, -102],
          [56, -102],
          [-56, -10],
          [56, -10],
        ],
        ([x, y]) => knob(x, y, 6, trim),
      )
    );
  },
};

const shelf: Form = {
  width: 182,
  height: 120,
  price: 30,
  // The board comes after the things on it. They stand at -37 or -38, a little below its upper
  // edge at -40, so it covers their lowest parts and no gap can appear.
  draw: (theme) => {
    const { cloth, trim, wood } = theme;
    return (
      each([-58, 58], (x) => path(`M${x - 8},-24 h16 c0,13 -4,20 -8,22 c-4,-2 -8,-9 -8,-22Z`, lit(trim))) +
      path('M-60,-38 l-5,-24 h34 l-5,24Z', lit(cloth)) +
      theme.print(-48, -50, 15, theme.mark) +
      each(
        [
          [-60, -74, -28],
          [-48, -84, 0],
          [-36, -74, 28],
        ],
        ([x, y, turn]) => oval(0, 0, 8, 17, lit(mint, { transform: `translate(${x} ${y}) rotate(${turn})` })),
      ) +
      animal(theme, 2, -37, 0.56) +
      books(40, -38, [38, 44, 34], 1) +
      block(0, -40, 178, 18, 8, lit(wood)) +
      gleam(-76, -36, 100, 4) +
      line('M-84,-24 q10,13 20,0 M64,-24 q10,13 20,0', cloth.deep, 4)
    );
  },
};

const garland: Form = {
  width: 290,
  height: 104,
  price: 20,
  draw: (theme) => {
    // The function sag gives the height of the cord at x and must describe the same curve as the
    // line. Both are at -84 for x 134 and at -42 in the middle; at 62 the result is about -51.
    const { cloth, trim } = theme;
    const sag = (x: number) => -84 + 42 * (1 - (x / 134) ** 2);
    const flags = [-104, -62, -20, 20, 62, 104];
    return (
      line('M-134,-84 Q0,0 134,-84', trim.line, 4) +
      each(flags, (x, i) => {
        // Flags alternate between the two colours and lean with the cord: at x -104 the turn is
        // about 20 degrees, at 104 about -20.
        const tone = i % 2 ? trim : cloth;
        return at(
          x,
          sag(x),
          1,
          (-x / 134) * 26,
          path('M-18,-2 H18 L15,30 L0,42 L-15,30Z', lit(tone)),
          theme.print(0, 14, 20, theme.mark),
        );
      }) +
      each(
        [-83, -41, 0, 41, 83],
        (x) =>
          disc(x, sag(x) + 5, 10, { fill: round(['#fff6c0/.9', '#fff6c0/0']) }) +
          oval(x, sag(x) + 5, 5.5, 7, lit(gold, { 'stroke-width': 1.5 })),
      ) +
      each([-134, 134], (x) => ribbonOf(theme, x, -86, 30)) +
      star4(0, -22, 16)
    );
  },
};

/**
 * The order gives the ids here as well: in the first theme the window is 2001 and the garland
 * 2005. A new name in between would shift the ids after it.
 */
export const hangings = { window, portrait, clock, shelf, garland } as const satisfies Record<string, Form>;
/**
 * Because `satisfies` checks the forms without widening their keys, this is a union of the exact
 * names, and a misspelt gift in the catalogue does not compile.
 */
export type HangingName = keyof typeof hangings;
