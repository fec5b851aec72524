/** The things for lessons: shapes, numbers, colours, shadows, heights. */
import { emoji } from '../../art/items/emoji';
import { edged, flower, HEART, heart, STAR5, star4 } from '../../art/motifs';
import { at, box, disc, down, each, group, line, moved, oval, path, times } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { cream, leafGreen, strawYellow, type Theme } from '../themes';
import * as goods from './goods';
import { block, gleam, knob, lit, outlined, type Plaything, shadowIn, slot, smile, upTo } from './plaything';

/**
 * Used where a colour must not follow the theme, such as the hearts to be counted on the sign or
 * the apples in the basket.
 */
const { gold, mint, pearl, rose } = tones;

// Shapes and their homes. The colour does not matter, only the shape does.
const SHAPES = {
  star: STAR5,
  heart: HEART,
  round: 'M0,-44 A44,44 0 1 1 0,44 A44,44 0 1 1 0,-44Z',
};
/**
 * The outlines in `SHAPES` are drawn round the point 0,0, so they are first scaled by 0.62 and
 * then lifted by 31 to stand in the box. For the round one the radius of 44 becomes about 27,
 * which leaves it between -58 and -4. Face and gleam are not scaled, so they are the same on each
 * child.
 */
const shapeChild = (shape: keyof typeof SHAPES): Plaything => ({
  width: 62,
  height: 62,
  looks: [
    ({ cloth }) =>
      at(0, -31, 0.62, 0, path(SHAPES[shape], lit(cloth, { 'stroke-width': 4 }))) +
      smile(0, -30, 34) +
      gleam(-14, -50, 14, 5),
  ],
});
/**
 * The key chosen here also picks the outline of the matching home, so child and hole cannot drift
 * apart in form.
 */
export const starChild = shapeChild('star');
export const heartChild = shapeChild('heart');
export const roundChild = shapeChild('round');

/**
 * The hole uses the same outline as the child, but scaled by 0.74 instead of 0.62: for the round
 * one that is a radius of about 32.6 against 27.3, so the child looks as if it could pass through.
 * Keep the hole the larger of the two. The six scallops of the roof must add up to its width: 27 +
 * 28 + 27 + 27 + 28 + 27 = 164, from 82 back to -82.
 */
const shapeHome = (shape: keyof typeof SHAPES): Plaything => ({
  width: 166,
  height: 208,
  places: { left: slot(-38, -2, 60), right: slot(38, -2, 60) },
  looks: [
    ({ cloth, trim, wood, wall }) =>
      block(0, -132, 140, 132, 12, { fill: down('#ffffff', wall.main), ...edged(wall) }) +
      path(
        'M-82,-122 C-60,-150 -30,-196 0,-204 C30,-196 60,-150 82,-122 q-14,14 -27,0 q-14,14 -28,0 q-13,14 -27,0 q-14,14 -27,0 q-14,14 -28,0 q-13,14 -27,0Z',
        lit(cloth),
      ) +
      each([-20, 8], (x) => line(`M${x},-176 l-16,26`, '#fff', 5, { opacity: 0.5 })) +
      at(
        0,
        -78,
        0.74,
        0,
        path(SHAPES[shape], {
          fill: down(wood.line, wood.deep),
          stroke: trim.main,
          'stroke-width': 9,
          'stroke-linejoin': 'round',
        }),
      ) +
      block(0, -16, 152, 16, 7, lit(trim)),
  ],
});
/**
 * Both places of a home lie in front of the house, 38 to either side, so two children can stand
 * there without hiding the middle of the hole.
 */
export const starHome = shapeHome('star');
export const heartHome = shapeHome('heart');
export const roundHome = shapeHome('round');

// Numbers
/** A board that shows a number and the same number of hearts. */
export const signFour: Plaything = {
  width: 112,
  height: 150,
  looks: [
    ({ cloth, wood }) =>
      block(0, -60, 14, 60, 5, lit(wood)) +
      block(0, -146, 108, 100, 20, lit(cloth)) +
      block(0, -138, 92, 84, 14, { fill: '#fffdf6' }) +
      at(0, -110, 0.5, 0, emoji('keycap-4')()) +
      times(4, (i) => heart((i - 1.5) * 17, -69, 15, { fill: rose.main })),
  ],
};

/**
 * x and y are the middle of the apple, not its foot. The stalk begins at y - 15, just inside the
 * radius of 17, and is painted after the apple so that it seems to grow out of it.
 */
const fruit = (x: number, y: number) =>
  knob(x, y, 17, rose) +
  line(`M${x},${y - 15} q2,-8 8,-10`, '#8a5a3c', 3.5) +
  oval(x + 10, y - 21, 7, 4, { fill: mint.main });
/**
 * Painted after the apples, as the front of the basket. The dashes are 7 long and 13 apart, and
 * `row % 2` shifts the middle row by 6, about half a step, which gives the woven look.
 */
const weave = ({ trim }: Theme) =>
  path('M-70,-44 H70 L58,0 H-58Z', lit(strawYellow)) +
  times(3, (row) =>
    times(9, (i) => line(`M${-58 + i * 13 + (row % 2) * 6},${-34 + row * 12} h7`, strawYellow.deep, 4)),
  ) +
  block(0, -52, 150, 14, 7, lit(strawYellow)) +
  heart(0, -22, 22, lit(trim, { 'stroke-width': 6 }));
/**
 * The order is the order of filling as well as of painting, because `appleBasket` takes the first
 * `count` entries. Three apples form the lower row and the last two lie on top: with 4 apples the
 * upper left one is there and the upper right one is missing. The list needs as many entries as
 * the largest count, since `slice` would just return fewer.
 */
const IN_BASKET = [
  [-42, -60],
  [0, -62],
  [42, -60],
  [-22, -86],
  [22, -86],
] as const;
/**
 * Handle, apples and front are painted in that order, so the apples lie inside the basket. Apples
 * of the lower row reach down to -43 and vanish behind the rim, which covers -52 to -38. A count
 * of 0 would give an empty slice and thus an empty basket.
 */
export const appleBasket: Plaything = {
  width: 156,
  height: 124,
  looks: upTo(
    5,
    (count, theme) =>
      outlined('M-60,-46 C-60,-136 60,-136 60,-46', strawYellow, 13, 9) +
      each(IN_BASKET.slice(0, count), ([x, y]) => fruit(x, y)) +
      weave(theme),
  ),
};

/** Its apples are things of their own. */
export const appleTree: Plaything = {
  width: 190,
  height: 230,
  looks: [
    ({ wood }) =>
      path('M-16,0 C-8,-24 -10,-60 -14,-90 H16 C10,-60 12,-24 20,0 Q2,-8 -16,0Z', lit(wood)) +
      path(
        'M-84,-128 C-96,-162 -68,-186 -52,-182 C-48,-218 -4,-230 14,-216 C40,-228 68,-206 64,-180 C90,-176 96,-142 80,-126 C72,-94 34,-88 18,-98 C0,-82 -34,-84 -42,-100 C-62,-92 -80,-104 -84,-128Z',
        lit(leafGreen),
      ),
  ],
};

/** A birthday cake with as many candles as the player gave it. */
export const birthdayCake: Plaything = {
  width: 230,
  height: 214,
  looks: upTo(
    5,
    (count, { cloth, trim, wood }) =>
      oval(0, -10, 112, 12, lit(wood)) +
      path('M-92,-76 V-20 C-92,-6 92,-6 92,-20 V-76Z', lit(cream)) +
      path(
        'M-92,-80 C-92,-96 92,-96 92,-80 V-62 q-13,18 -26,0 q-13,20 -27,0 q-13,16 -26,0 q-13,20 -26,0 q-13,16 -27,0 q-13,20 -26,0 q-13,16 -26,-2Z',
        lit(cloth),
      ) +
      path('M-62,-128 V-84 C-62,-74 62,-74 62,-84 V-128Z', lit(cream)) +
      path(
        'M-62,-130 C-62,-144 62,-144 62,-130 V-116 q-10,14 -20,0 q-10,16 -21,0 q-10,14 -21,0 q-10,16 -21,0 q-10,14 -20,0 q-10,14 -21,-2Z',
        lit(trim),
      ) +
      times(7, (i) => knob(-72 + i * 24, -30, 6, i % 2 ? trim : cloth)) +
      times(count, (i) => {
        // Centres the row for any count, with 24 between candles: one candle stands at 0, two at
        // -12 and 12, five from -48 to 48, which still fits on the upper tier of 62 to either
        // side.
        const x = (i - (count - 1) / 2) * 24;
        // The candle ends at -132, a little below the crest of the icing, and is painted after it,
        // so it seems to be stuck in. The flame ends at -175, just above the candle's top at -172.
        // Even candles are rose and odd ones gold.
        return (
          block(x, -172, 9, 40, 4, lit(i % 2 ? gold : rose)) +
          path(`M${x},-202 C${x + 9},-190 ${x + 8},-176 ${x},-175 C${x - 8},-176 ${x - 9},-190 ${x},-202Z`, {
            fill: down('#fff2a8', '#ffb84a'),
            stroke: '#e98a35',
            'stroke-width': 1.5,
          })
        );
      }),
  ),
};

// Colours
/** Blue paint becomes green. */
export const paintPot: Plaything = {
  width: 130,
  height: 100,
  looks: [
    (theme) => pot(theme, { light: '#cfe4ff', main: '#7db4ff', deep: '#5a8ff0', line: '#3d5fb5' }),
    (theme) => pot(theme, { light: '#d9f7b9', main: '#8fdc7d', deep: '#5abf6a', line: '#2f8067' }),
  ],
};
/**
 * `paint` is handed over apart from the theme, so both looks share one wooden pot and differ only
 * in the paint, its drip and the stars. The surface is smaller than the rim, 45 against 56, which
 * leaves a wooden ring to see. The drip has to follow the surface, as it runs from there over the
 * front.
 */
const pot = ({ wood }: Theme, paint: Tone) =>
  path('M-54,-62 L-44,-6 C-42,2 42,2 44,-6 L54,-62Z', lit(wood)) +
  oval(0, -62, 56, 17, lit(wood)) +
  oval(0, -60, 45, 12, lit(paint)) +
  path('M20,-54 q2,22 8,24 q8,-2 6,-28Z', lit(paint, { 'stroke-width': 1 })) +
  gleam(-28, -66, 26, 5) +
  each([-20, 4], (x) => star4(x, -28, 15, paint.main));

/** A tube of the theme's main colour. */
export const paintTube: Plaything = {
  width: 58,
  height: 104,
  looks: [
    ({ cloth }) =>
      path('M-24,-96 H24 L20,-22 H-20Z', lit(pearl)) +
      path('M-23,-78 H23 L21,-40 H-21Z', lit(cloth)) +
      block(0, -102, 54, 12, 4, lit(pearl)) +
      block(0, -24, 22, 24, 6, lit(cloth)) +
      heart(0, -58, 20, { fill: '#fff' }) +
      gleam(-14, -92, 6, 12),
  ],
};
/**
 * The three parts are drawn upright round 0,0 and then lifted and turned by 14 degrees as one, so
 * the joints hold. Handle and ferrule overlap from 12 to 14, and the bristles start at 26, where
 * the ferrule ends. Only the bristles take the cloth colour, as the paint.
 */
export const wetBrush: Plaything = {
  width: 50,
  height: 116,
  looks: [
    ({ cloth, wood }) =>
      at(
        0,
        -58,
        1,
        14,
        path('M-6,-52 Q0,-58 6,-52 L5,14 H-5Z', lit(wood)),
        box(-8, 12, 16, 14, 3, lit(gold)),
        path('M-9,26 H9 C13,38 6,48 0,56 C-6,48 -13,38 -9,26Z', lit(cloth)),
      ),
  ],
};
/** A paper house, white and then painted, with a frog who likes it. */
export const paperHouse: Plaything = {
  width: 210,
  height: 216,
  looks: [
    () => paper({ light: '#ffffff', main: '#fbf8ff', deep: '#ece4f8', line: '#a592c4' }, false),
    () => paper({ light: '#d9f7b9', main: '#9ae085', deep: '#66c574', line: '#2f8067' }, true),
  ],
};
/**
 * Takes no theme, so the house looks alike everywhere. The flag changes the colour of the openings
 * and adds the stars and the heart; without it an empty string is appended, and the walls stay
 * where they are.
 */
function paper(tone: Tone, isPainted: boolean): string {
  // One outline for the round window, the door and the square windows, taken from the line colour
  // of the walls.
  const edge = { stroke: tone.line, 'stroke-width': 3 };
  // Door and square windows share this fill, so they light up together when the house is painted.
  const inside = { fill: isPainted ? '#fff7c9' : '#f4effb', ...edge };
  return (
    block(0, -126, 160, 126, 10, lit(tone)) +
    path('M-100,-116 L0,-210 L100,-116Z', lit(tone, { 'stroke-linejoin': 'round', 'stroke-width': 4 })) +
    disc(0, -146, 15, { fill: '#fff', ...edge }) +
    path('M-30,0 V-64 C-30,-98 30,-98 30,-64 V0Z', inside) +
    each([-54, 54], (x) => block(x, -92, 34, 34, 8, inside)) +
    (isPainted ? star4(-62, -150, 30) + star4(70, -160, 22) + heart(0, -36, 30, { fill: rose.main }) : '')
  );
}

// Shadows
/** A card that shows only the shadow of a thing, which fits on it. */
const shadowOf = (thing: Plaything): Plaything => ({
  width: 126,
  height: 134,
  places: { card: slot(0, -26, 100) },
  looks: [
    (theme) =>
      block(0, -130, 122, 130, 20, lit(theme.cloth)) +
      block(0, -120, 102, 110, 14, { fill: '#fffdf8' }) +
      moved(0, -26, group({ filter: shadowIn('#8c78bf') }, thing.looks[0]!(theme))),
  ],
});
/**
 * The shadow is the first look of the real thing, drawn through a filter, so a change to that look
 * in `goods` changes the card too. It is moved to 0,-26, the same point as the place `card`, which
 * is why the thing covers its own shadow when laid there. The goods are read while this module
 * loads, so `goods` must not import from here in turn.
 */
export const trumpetShadow = shadowOf(goods.trumpet);
export const guitarShadow = shadowOf(goods.guitar);
export const violinShadow = shadowOf(goods.violin);
export const saxophoneShadow = shadowOf(goods.saxophone);

// Heights
/** A wall in front of which children line up for a photograph, the small ones in front. */
export const heightWall: Plaything = {
  width: 500,
  height: 230,
  places: {
    first: slot(-178, -14, 90),
    second: slot(-66, -14, 90),
    third: slot(52, -14, 90),
    fourth: slot(176, -14, 90),
  },
  looks: [
    ({ cloth, trim, wood }) =>
      block(0, -226, 492, 220, 22, lit(wood)) +
      block(0, -216, 472, 196, 16, { fill: down('#ffffff', cloth.light) }) +
      each(
        [
          [-178, 92],
          [-66, 122],
          [52, 152],
          [176, 188],
        ],
        ([x, height]) =>
          block(x, -20 - height, 96, height, 20, {
            fill: trim.light,
            stroke: trim.main,
            'stroke-width': 4,
            'stroke-dasharray': '10 9',
            opacity: 0.85,
          }) + oval(x, -14, 48, 10, lit(cloth)),
      ) +
      flower(-226, -206, 34) +
      flower(226, -206, 34),
  ],
};

/** Three hooks for coats and bags. */
export const coatRack: Plaything = {
  width: 310,
  height: 130,
  places: { left: slot(-98, -8, 90), middle: slot(0, -8, 90), right: slot(98, -8, 90) },
  looks: [
    ({ cloth, trim, wood }) =>
      block(0, -126, 306, 34, 15, lit(wood)) +
      gleam(-130, -120, 180, 5) +
      each([-98, 0, 98], (x) => outlined(`M${x},-104 v16 q0,12 -12,10`, trim, 11, 7) + knob(x, -108, 10, cloth)),
  ],
};
