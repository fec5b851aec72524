/** The things for the riddles in the land of the setting sun. */
import { around } from '../../art/arranged';
import { edged, heart, star, star4 } from '../../art/motifs';
import {
  at,
  contour,
  disc,
  down,
  each,
  line,
  moved,
  onBothSides,
  oval,
  path,
  ring,
  round,
  scaled,
  times,
} from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { elephant, fox, lion, penguin } from './critters';
import { block, gleam, knob, lit, outlined, type Plaything, slot, smile, upTo } from './plaything';

/**
 * Draws sets of toys as SVG strings: a base with named places, such as a hull, a plate or a line
 * of frames, and the loose pieces that go with it. Where base and piece show the same shape, they
 * share a maker or a path, as with layers and SCALE. Some looks follow the theme they are given,
 * while others use fixed tones and stay alike in every theme. Parts are joined in painting order,
 * later ones on top. Much of the markup is made while the module loads, so what it uses has to be
 * declared above it.
 */
const { gold, rose, sky, mint, pink, lilac, peach } = tones;
/**
 * Wood for the whole land: mast, board, logs, rope and sceptre foot all use it, so a change here
 * shows in each of them. It does not follow the theme.
 */
const PLANK: Tone = { light: '#ffe0b8', main: '#eeb380', deep: '#cc8a5c', line: '#81492f' };
const SAND: Tone = { light: '#fff3d4', main: '#fbdca6', deep: '#eabb7d', line: '#a97b48' };
const FLAME: Tone = { light: '#ffd76e', main: '#ff9f5a', deep: '#f4706a', line: '#a8413f' };
const ROCK: Tone = { light: '#fbf3ff', main: '#d8c9ea', deep: '#ad9bcd', line: '#6e5b94' };
const BREAD: Tone = { light: '#ffe9c2', main: '#f7c98b', deep: '#dd9d5c', line: '#96602f' };

// A boat.
export const boatHull: Plaything = {
  width: 380,
  height: 300,
  places: { mast: slot(0, -72, 60), top: slot(0, -262, 40), side: slot(-92, -26, 50), stern: slot(140, -88, 50) },
  looks: [
    ({ cloth }) =>
      outlined('M0,-70 V-268', PLANK, 15, 10) +
      path('M-186,-96 C-120,-76 120,-76 186,-104 C176,-40 140,-6 96,-4 H-96 C-146,-6 -178,-44 -186,-96Z', lit(PLANK)) +
      path('M-180,-72 C-110,-52 110,-52 178,-76', contour(cloth.main, 13)) +
      line('M-150,-34 C-90,-22 90,-22 152,-38', PLANK.deep, 3) +
      ring(-92, -44, 24, '#fff', 4, { 'stroke-dasharray': '8 7' }) +
      smile(62, -38, 44) +
      line('M-190,-4 q24,-12 48,0 t48,0 t48,0 t48,0 t48,0 t48,0 t48,0 t44,0', '#d9f3fb', 8),
  ],
};
/**
 * The two sails leave a gap from x = -8 to 8, so that the mast, which belongs to the hull and is
 * 15 wide, can show between them.
 */
export const sail: Plaything = {
  width: 200,
  height: 170,
  looks: [
    ({ cloth, trim }) =>
      path('M8,-6 V-166 C70,-130 96,-60 96,-6Z', lit(cloth)) +
      path('M-8,-6 V-150 C-56,-110 -84,-50 -90,-6Z', {
        fill: down('#ffffff', '#fff1ea'),
        stroke: cloth.line,
        'stroke-width': 2,
      }) +
      star(40, -52, 46, { fill: trim.light, stroke: trim.deep, 'stroke-width': 5 }) +
      line('M-60,-30 H-14', cloth.light, 7),
  ],
};
/**
 * The pole is painted after the cloth and covers its left edge, so that the flag seems to be tied
 * on.
 */
export const pennant: Plaything = {
  width: 84,
  height: 54,
  looks: [
    () =>
      path('M0,-50 L50,-30 L0,-8Z', lit(rose)) +
      line('M0,-52 V0', PLANK.line, 7) +
      heart(17, -29, 16, { fill: '#fff' }),
  ],
};
/**
 * Three rings share one radius. The widest shows 2 on either side as an edge, the white one covers
 * its middle, and the dashed one adds the red. The dash comes from the way round: 2 × π × 22 is
 * about 138.2, and an eighth of it about 17.3, which gives four red and four white parts. Another
 * radius needs another dash, or the last part comes out uneven.
 */
export const lifebuoy: Plaything = {
  width: 62,
  height: 62,
  looks: [
    () =>
      ring(0, -31, 22, rose.line, 18) +
      ring(0, -31, 22, '#fff', 14) +
      ring(0, -31, 22, rose.main, 14, { 'stroke-dasharray': '17.3 17.3' }),
  ],
};
/**
 * Eight spokes with their knobs are set around the hub. The rings come after them, so that the rim
 * crosses over the spokes, and the hub comes last to hide where they all meet. The outer knobs
 * reach 40 from the centre, which just fits the 84 of the picture.
 */
export const boatWheel: Plaything = {
  width: 84,
  height: 84,
  looks: [
    () =>
      around(0, -42, 8, outlined('M0,0 V-34', PLANK, 8, 5), knob(0, -35, 5, gold)) +
      ring(0, -42, 22, PLANK.line, 10) +
      ring(0, -42, 22, PLANK.main, 7) +
      knob(0, -42, 8, gold),
  ],
};

// A sandwich, as the menu shows it.
type Layer = (width: number) => string;
/**
 * Every layer can be drawn at any width, so the loose slices and the picture on the menu come from
 * the same code. With satisfies, each entry is checked as a Layer while the exact names stay known
 * to the compiler.
 */
const layers = {
  // The gleam follows the width: at 132 it starts at -52 and is 66 long.
  bread: (width) => block(0, -30, width, 28, 12, lit(BREAD)) + gleam(-width / 2 + 14, -26, width * 0.5, 5),
  // Nine scallops hang along the lower edge, which sticks out 6 on each side. At width 132 that
  // makes 144 to share, so each scallop is 16 wide with its bend at 8, and the ninth ends exactly
  // on the right edge. The count in times and the divisors 9 and 18 belong together.
  salad: (width) =>
    path(
      `M${-width / 2 - 6},-12 ${times(9, () => `q${(width + 12) / 18},18 ${(width + 12) / 9},0 `)}V-22 H${-width / 2 - 6}Z`,
      lit({ light: '#dcf7b8', main: '#a5dd7a', deep: '#6dbb5c', line: '#3f7d3f' }),
    ),
  // The melting corner is measured from the right edge, so it keeps its size at any width. At 132
  // it hangs between x = 32 and 8, with its tip at 20, lower than the rest.
  cheese: (width) =>
    path(
      `M${-width / 2},-22 H${width / 2} L${width / 2 - 12},-8 L${width / 2 - 34},-8 L${width / 2 - 46},2 L${width / 2 - 58},-8 H${-width / 2 + 8}Z`,
      lit(gold),
    ),
  // Two slices, each half the width, are centred at 0.28 of it to either side. At 132 they lie at
  // about -37 and 37 and are 66 wide, which leaves a gap of about 8 in the middle.
  tomato: (width) =>
    each(
      [-0.28, 0.28],
      (share) =>
        block(
          width * share,
          -22,
          width * 0.5,
          18,
          9,
          lit({ light: '#ffb0a0', main: '#f8736b', deep: '#dc4b58', line: '#93283f' }),
        ) + gleam(width * share - 18, -19, 24, 4),
    ),
  // The dome follows the width, but the seeds stay at fixed spots, so a much narrower roof would
  // lose the outer ones over its edge. Each seed is drawn around the origin and then placed, so
  // that it turns about itself.
  roof: (width) =>
    path(`M${-width / 2},-4 C${-width / 2 - 6},-62 ${width / 2 + 6},-62 ${width / 2},-4Z`, lit(BREAD)) +
    each(
      [
        [-34, -32, -20],
        [0, -40, 10],
        [34, -31, 30],
        [-14, -22, 40],
        [18, -22, -10],
      ],
      ([x, y, turn]) => at(x, y, 1, turn, oval(0, 0, 5, 3, { fill: '#fffaf0' })),
    ),
} satisfies Record<string, Layer>;
/**
 * All loose layers are drawn at 132, so they line up when stacked. The layer is called inside the
 * look and ignores the theme.
 */
const slice = (layer: Layer, height: number): Plaything => ({ width: 140, height, looks: [() => layer(132)] });
export const breadSlice = slice(layers.bread, 34);
export const saladSlice = slice(layers.salad, 30);
export const cheeseSlice = slice(layers.cheese, 30);
export const tomatoSlice = slice(layers.tomato, 28);
/**
 * It needs the tallest picture of the five, because its dome rises to about 47 above the ground.
 */
export const breadRoof = slice(layers.roof, 54);
/**
 * The places climb from first to fifth, bottom to top. The steps are uneven, 26, 12, 14 and 18,
 * with the largest above the first place, since a slice of bread is 28 thick and the others are
 * thinner or overlap.
 */
export const sandwichPlate: Plaything = {
  width: 240,
  height: 170,
  places: {
    first: slot(0, -18, 40),
    second: slot(0, -44, 40),
    third: slot(0, -56, 40),
    fourth: slot(0, -70, 40),
    fifth: slot(0, -88, 40),
  },
  looks: [
    ({ cloth }) =>
      oval(0, -14, 116, 16, { fill: down('#ffffff', '#efe6f8'), ...edged(cloth, 3) }) +
      oval(0, -18, 88, 9, { fill: '#fff', stroke: cloth.light, 'stroke-width': 4 }),
  ],
};
/**
 * The sandwich is stacked from bread to roof, each layer painted over the one below. The whole
 * stack is made at width 120 and shrunk by 0.92, which leaves room for the heart above it. This
 * order is what the picture tells the child, while the plate itself gives no hint. The legs come
 * first so that the board hides their upper ends.
 */
export const menuBoard: Plaything = {
  width: 220,
  height: 250,
  looks: [
    ({ cloth }) =>
      onBothSides(outlined('M70,-40 L88,-4', PLANK, 13, 8)) +
      block(0, -246, 214, 216, 18, lit(PLANK)) +
      block(0, -232, 190, 186, 12, { fill: down('#fffef8', '#fff4e2') }) +
      at(
        0,
        -62,
        0.92,
        0,
        layers.bread(120),
        moved(0, -24, layers.cheese(120)),
        moved(0, -44, layers.tomato(120)),
        moved(0, -62, layers.salad(120)),
        moved(0, -80, layers.roof(120)),
      ) +
      heart(0, -208, 26, { fill: cloth.main }) +
      each([-40, 40], (x) => star4(x, -208, 18, cloth.light)),
  ],
};

// Pegs for the weather.
const pegs = (sign: string, tone: Tone): Plaything => ({
  width: 250,
  height: 220,
  places: { left: slot(-78, -22, 80), middle: slot(0, -22, 80), right: slot(78, -22, 80) },
  looks: [
    () =>
      block(0, -216, 246, 196, 22, { fill: down('#ffffff', tone.light), ...edged(tone, 3) }) +
      sign +
      block(0, -32, 250, 22, 10, lit(tone)) +
      gleam(-108, -28, 150, 5) +
      each([-100, 100], (x) => block(x, -12, 20, 12, 4, lit(tone))),
  ],
});
/**
 * The sun is drawn around the origin and moved up as one piece. Its rays run from 34 to 44, clear
 * of the disc, which ends at 27.
 */
export const sunnyShelf = pegs(
  moved(0, -160, around(0, 0, 8, line('M0,-34 V-44', gold.main, 8)), disc(0, 0, 27, lit(gold)), smile(0, -2, 32)),
  gold,
);
/**
 * The same three pegs at the same places as on the sunny shelf; only sign and tone tell them
 * apart. The drops slant because each line runs 5 to the left while it falls 16.
 */
export const rainyShelf = pegs(
  moved(
    0,
    -166,
    each([-22, 0, 22], (x) => line(`M${x},22 l-5,16`, sky.main, 7)),
    path('M-36,14 C-58,12 -54,-18 -32,-16 C-28,-44 14,-46 20,-22 C46,-28 56,10 34,14Z', {
      fill: '#ffffff',
      stroke: sky.line,
      'stroke-width': 3,
    }),
    smile(-2, -4, 32),
  ),
  sky,
);

/**
 * One colour for each foot, from the tail on the left to the head. The caterpillar draws six body
 * parts and is glad at a count of six, so another number of socks means changing those as well.
 */
const SOCKS = [rose, gold, sky, pink, mint, lilac];
/**
 * The leg stands over the origin and the toe points right, so the sock reaches from x = -9 to 25.
 * That is why the single sock, scaled by 1.7, is moved 13 to the left to look centred.
 */
const drawSock = (tone: Tone) =>
  path('M-9,-34 H9 V-17 Q9,-13 16,-12 Q25,-11 25,-5 Q25,0 18,0 H0 Q-9,0 -9,-9Z', lit(tone)) +
  each(['M14,-12 Q25,-11 25,-5 Q25,0 18,0 H14 Q9,-6 14,-12Z', 'M-9,-13 Q0,-11 0,0 Q-9,0 -9,-9Z'], (patch) =>
    path(patch, { fill: tone.light }),
  ) +
  line('M-9,-30 h18 M-9,-23 h18', '#fff', 3);
/** A single sock, as the caterpillar wears it. */
export const sock: Plaything = { width: 68, height: 66, looks: [() => at(-13, 0, 1.7, 0, drawSock(rose))] };
/** A caterpillar with cold feet, of which this many wear socks. */
export const coldCaterpillar: Plaything = {
  width: 440,
  height: 170,
  looks: upTo(
    6,
    (count) =>
      each(SOCKS, (tone, i) => {
        // Feet and body parts use the same steps of 50, from -170 to 80, so every foot stands
        // under its own part.
        const x = -170 + i * 50;
        // Socks fill up from the left. With a count of 2, feet 0 and 1 wear them and feet 2 to 5
        // are bare; at 0 all are bare, and at 6 none is.
        return i < count
          ? moved(x, 0, drawSock(tone))
          : path(
              `M${x - 7},-34 h14 v24 q8,2 8,8 h-22Z`,
              lit({ light: '#e5f7c4', main: '#b7e08c', deep: '#8bc46c', line: '#4e8447' }),
            );
      }) +
      times(6, (i) =>
        disc(
          -170 + i * 50,
          -62 - (i % 2) * 8,
          34,
          lit({ light: '#e9fbc8', main: i % 2 ? '#c5eb96' : '#a9dd84', deep: '#7fc270', line: '#4e8447' }),
        ),
      ) +
      each(
        [-1, 1],
        (side) =>
          line(`M${142 + side * 14},-120 q${side * 4},-22 ${side * 18},-26`, '#4e8447', 5) +
          knob(142 + side * 33, -148, 7, rose),
      ) +
      oval(142, -84, 48, 46, lit({ light: '#f1ffd6', main: '#c5eb96', deep: '#93cf7b', line: '#4e8447' })) +
      (count === 6
        ? smile(146, -88, 56)
        : each([-18, 18], (x) => oval(146 + x, -90, 5, 7, { fill: '#5b3a5e' })) +
          line('M134,-66 q6,-6 12,0 t12,0', '#5b3a5e', 4) +
          line('M98,-110 l-10,-6 M190,-110 l10,-6', sky.main, 4)),
  ),
};

/** Somebody snores in the sand; then a turtle looks out. */
export const snoringSand: Plaything = {
  width: 260,
  height: 150,
  looks: [
    () =>
      path('M-126,-2 C-104,-70 -60,-96 0,-98 C60,-96 104,-70 126,-2Z', lit(SAND)) +
      each(
        [
          [-60, -40],
          [-16, -66],
          [44, -56],
          [78, -26],
          [-90, -18],
          [6, -28],
        ],
        ([x, y]) => oval(x, y, 5, 3, { fill: SAND.deep }),
      ) +
      line('M74,-112 h16 l-16,18 h16 M104,-136 h10 l-10,11 h10', '#ffffff', 5),
    () =>
      oval(0, -62, 80, 56, lit(mint)) +
      each(
        [
          [0, -72, 26],
          [-42, -52, 17],
          [42, -52, 17],
          [0, -104, 12],
        ],
        ([x, y, r]) => oval(x, y, r, r * 0.8, { fill: mint.light, stroke: mint.deep, 'stroke-width': 3 }),
      ) +
      oval(66, -92, 34, 32, lit({ light: '#eaffdf', main: '#bdeaa5', deep: '#8bcf87', line: '#41805a' })) +
      smile(70, -94, 42) +
      path('M-126,-2 C-110,-36 -60,-46 0,-40 C60,-46 110,-36 126,-2Z', lit(SAND)) +
      star4(-80, -118, 24) +
      star4(112, -128, 20),
  ],
};
/**
 * The bag narrows from 260 at the top to 224 at the bottom, so the stripes lean towards the middle
 * by the sign of x. The rim is painted last and covers their upper ends.
 */
export const beachBag: Plaything = {
  width: 270,
  height: 150,
  places: { left: slot(-84, -62, 60), middle: slot(0, -62, 60), right: slot(84, -62, 60) },
  looks: [
    ({ cloth, trim }) =>
      path('M-130,-66 H130 L112,0 H-112Z', lit(cloth)) +
      each([-84, -28, 28, 84], (x) =>
        path(`M${x - 12},-64 h24 l${x > 0 ? -4 : 4},62 h-22Z`, { fill: '#fff', opacity: 0.7 }),
      ) +
      block(0, -76, 268, 18, 9, lit(trim)) +
      gleam(-116, -72, 170, 4),
  ],
};

/** A little flame with a smile. */
export const flame: Plaything = {
  width: 90,
  height: 118,
  looks: [
    () =>
      path('M0,-116 C12,-82 48,-66 40,-26 C36,0 -36,0 -40,-26 C-46,-58 -14,-70 0,-116Z', lit(FLAME)) +
      path('M2,-70 C10,-52 24,-40 20,-20 C16,-6 -16,-6 -18,-20 C-20,-38 -4,-46 2,-70Z', {
        fill: down('#fffbd6', '#ffdf7a'),
      }) +
      smile(0, -26, 26),
  ],
};
/**
 * The glow lies behind the flame and the logs lie in front of its foot. Both constants are
 * declared further down, which works because the look runs only when it is called; calling it
 * while the module is still loading would throw. The flame stands 134 high with its lift of 18,
 * and 0.46 of that is about 62, within the 64 of the picture.
 */
export const campfire: Plaything = {
  width: 64,
  height: 64,
  looks: [(theme) => scaled(0.46, glow + moved(0, -18, flame.looks[0]!(theme)) + campWood)],
};
/**
 * The light fades from 0.9 at the centre to nothing at the edge, so the disc shows no outline.
 */
const glow = disc(0, -60, 74, { fill: round(['#fff3b0/.9', '#fff3b0/0']) });
/**
 * One log is drawn and mirrored, which makes two that cross. It is centred on the origin before it
 * is tilted by 16, so that the crossing falls in the middle.
 */
const campWood = onBothSides(
  at(
    0,
    -18,
    1,
    -16,
    block(0, -12, 130, 24, 12, lit(PLANK)),
    oval(-56, 0, 9, 10, { fill: PLANK.light, stroke: PLANK.deep, 'stroke-width': 3 }),
  ),
);
/** A penguin in a block of ice, and free again. */
export const icePenguin: Plaything = {
  width: 180,
  height: 190,
  looks: [
    (theme) =>
      at(0, -22, 1.15, 0, penguin.looks[0]!(theme)) +
      path('M-74,-168 L-30,-184 L58,-178 L82,-150 L78,-14 L40,-2 H-54 L-82,-22Z', {
        fill: down('#ffffff/.75', '#c6ecff/.6', '#9fd6fb/.75'),
        stroke: '#7db8e6',
        'stroke-width': 4,
        'stroke-linejoin': 'round',
      }) +
      line('M-56,-148 L-62,-62 M-38,-156 L-42,-112', '#fff', 9, { opacity: 0.9 }) +
      each(
        [
          [44, -140, 22],
          [54, -40, 16],
        ],
        ([x, y, size]) => star4(x, y, size),
      ),
    (theme) =>
      path('M-84,-2 q10,-16 34,-12 q30,-14 60,-2 q44,-6 70,14Z', {
        fill: down('#e4f6ff', '#a9dcfb'),
        stroke: '#7db8e6',
        'stroke-width': 3,
      }) + at(0, -10, 1.25, 0, penguin.looks[1]!(theme)),
  ],
};

// The hours of a day.
const card = (skyColors: readonly [string, string], body: string): Plaything => ({
  width: 108,
  height: 130,
  looks: [
    ({ cloth }) =>
      block(0, -128, 104, 126, 16, lit(cloth)) +
      block(0, -118, 86, 106, 10, { fill: down(...skyColors) }) +
      body +
      path('M-43,-34 q22,-18 43,-6 t43,-4 V-22 q0,10 -10,10 H-33 q-10,0 -10,-10Z', { fill: '#a4dcae' }),
  ],
});
/**
 * Only height and colour can be chosen, as the sun always stands in the middle of its card. Rays
 * run from 25 to 32, outside the disc of 20.
 */
const sunAt = (y: number, tone: Tone) => around(0, y, 8, line('M0,-25 V-32', tone.main, 5)) + disc(0, y, 20, lit(tone));
/**
 * The sun reaches from -58 to -18, and the hill, which card paints after it, covers about
 * everything below -40. So it seems to be half risen.
 */
export const cardDawn = card(['#ffd3e2', '#fff0c9'], sunAt(-38, peach));
/**
 * At -84 the whole sun is clear of the hill, and its rays end at -116, just inside the panel that
 * starts at -118.
 */
export const cardNoon = card(['#a9dcff', '#e6f6ff'], sunAt(-84, gold) + smile(0, -85, 24));
/**
 * It stands at the same height as at dawn, so only the colours of sun and sky tell evening from
 * morning.
 */
export const cardDusk = card(['#cdaaf0', '#ffb79c'], sunAt(-38, rose));
/**
 * The inner arc goes back by exactly what the outer one went, 14 and 34, which closes the
 * crescent.
 */
export const cardNight = card(
  ['#6f6cc4', '#b7a6ee'],
  path('M8,-104 a22,22 0 1 0 14,34 a18,18 0 0 1 -14,-34Z', { fill: '#fff3bd' }) +
    each(
      [
        [-26, -98, 14],
        [26, -104, 12],
        [30, -62, 12],
      ],
      ([x, y, size]) => star4(x, y, size),
    ),
);
/**
 * The dashed frames have the size and corners of a card, 104 by 126. The middle two hang 18 higher
 * than the outer ones, because the rope bows upwards, and the places differ by the same 18. Frames
 * stand 124 apart, so the arrows at -124, 0 and 124 fall into the gaps and show the way from dawn
 * to night.
 */
export const dayLine: Plaything = {
  width: 510,
  height: 190,
  places: { dawn: slot(-186, -16, 60), noon: slot(-62, -34, 60), dusk: slot(62, -34, 60), night: slot(186, -16, 60) },
  looks: [
    () =>
      outlined('M-250,-176 Q0,-214 250,-176', PLANK, 7, 4) +
      each(
        [
          [-186, -44],
          [-62, -62],
          [62, -62],
          [186, -44],
        ],
        ([x, y]) =>
          block(x, y - 116, 104, 126, 16, {
            fill: '#fff',
            opacity: 0.35,
            stroke: '#fff',
            'stroke-width': 4,
            'stroke-dasharray': '10 8',
          }) + block(x, y - 132, 14, 30, 5, lit(gold)),
      ) +
      each(
        [
          [-124, -112],
          [0, -122],
          [124, -112],
        ],
        ([x, y]) => path(`M${x - 8},${y - 11} l14,11 l-14,11Z`, { fill: rose.main, stroke: '#fff', 'stroke-width': 3 }),
      ),
  ],
};

// The sceptre of the sun.
const SCALE = 'M-46,-84 C-20,-94 20,-94 46,-84 C54,-40 30,-8 0,0 C-30,-8 -54,-40 -46,-84Z';
/**
 * SCALE is drawn for a width of 100 with its tip at the origin, so width / 100 is the factor. A
 * scale of 90 is drawn at 0.9 and gets a picture 81 high.
 */
const scale = (width: number, tone: Tone): Plaything => ({
  width,
  height: width * 0.9,
  looks: [
    () =>
      scaled(
        width / 100,
        path(SCALE, lit(tone, { 'stroke-width': 3 })),
        line('M-30,-72 C-12,-78 12,-78 30,-72', '#fff', 7, { opacity: 0.8 }),
        star4(0, -40, 34, '#fff', 0.9),
      ),
  ],
});
/**
 * The three widths 118, 90 and 64 stay a little under the outlines on the sceptre, 126, 96 and 70,
 * so each piece fits inside its own outline. Changing one means checking the other.
 */
export const scaleLarge = scale(118, rose);
export const scaleMiddle = scale(90, peach);
export const scaleSmall = scale(64, gold);
/**
 * The outlines go from large at the bottom to small at the top. Each tip lies 42 below the y in
 * the list, so the first ends at -108 and the second at -164, which is inside the first. Painting
 * them from the bottom upwards puts each tip over the scale beneath it.
 */
export const sunSceptre: Plaything = {
  width: 250,
  height: 330,
  places: { low: slot(0, -108, 50), middle: slot(0, -170, 50), high: slot(0, -222, 50) },
  looks: [
    () =>
      block(0, -24, 170, 24, 10, lit(PLANK)) +
      block(0, -42, 110, 22, 9, lit(gold)) +
      outlined('M0,-40 V-250', gold, 20, 14) +
      each(
        [
          [-150, 126],
          [-206, 96],
          [-250, 70],
        ],
        ([y, width]) =>
          at(
            0,
            y + 42,
            width / 100,
            0,
            path(SCALE, {
              fill: '#fff7e4',
              opacity: 0.7,
              stroke: gold.deep,
              'stroke-width': 4,
              'stroke-dasharray': '9 7',
            }),
          ),
      ) +
      around(0, -288, 12, path('M-6,-24 L0,-42 L6,-24Z', { fill: gold.main })) +
      disc(0, -288, 25, lit(gold)) +
      smile(0, -290, 30),
  ],
};

// Mothers, each with space for a child in front of her.
const mother = (animal: Plaything): Plaything => ({
  width: animal.width * 1.6,
  height: animal.height * 1.6,
  isAlive: true,
  places: { lap: slot(0, 6, 60) },
  looks: animal.looks.map((look) => (theme) => scaled(1.56, look(theme))),
});
/**
 * Every look of the animal is kept in its order, only larger, so a look has the same number for
 * mother and child. The picture grows by 1.56 and its frame by 1.6, which leaves a small margin.
 */
export const motherElephant = mother(elephant);
export const motherLion = mother(lion);
export const motherFox = mother(fox);

/**
 * Boots and coat share this yellow, so they belong together in every theme.
 */
const RAIN_YELLOW: Tone = { light: '#fff6b0', main: '#ffdc5c', deep: '#f5b53d', line: '#a86d2b' };
/**
 * Both boots point to the right, so they are shifted and not mirrored. The second starts at x = 4
 * and is painted over the toe of the first, which reaches to 14.
 */
export const rainBoots: Plaything = {
  width: 100,
  height: 84,
  looks: [
    () =>
      each(
        [-24, 22],
        (x) =>
          path(`M${x - 18},-80 h32 v46 q24,4 24,26 q0,8 -10,8 h-46Z`, lit(RAIN_YELLOW)) +
          line(`M${x - 18},-72 h32`, '#fff', 6) +
          gleam(x - 11, -62, 7, 30),
      ),
  ],
};
/**
 * The sleeves come first, so that the coat covers their shoulders, and the hood comes after the
 * coat to cover the collar. The buttons sit at x = 8, beside the seam and not on it.
 */
export const rainCoat: Plaything = {
  width: 110,
  height: 122,
  looks: [
    () =>
      onBothSides(path('M22,-88 L52,-34 L34,-24 L16,-54Z', lit(RAIN_YELLOW))) +
      path('M-30,-90 H30 L42,0 H-42Z', lit(RAIN_YELLOW)) +
      path('M-24,-86 C-32,-128 32,-128 24,-86 C10,-76 -10,-76 -24,-86Z', lit(RAIN_YELLOW)) +
      oval(0, -94, 15, 13, { fill: '#fff3d8' }) +
      line('M0,-76 V-4', '#f0a93a', 3) +
      each([-60, -38, -16], (y) => disc(8, y, 4, { fill: '#fff' })),
  ],
};
/** A stone with a crack, and in two halves. */
export const crackedRock: Plaything = {
  width: 150,
  height: 120,
  looks: [
    () =>
      path('M-70,-8 C-78,-70 -40,-112 6,-112 C54,-110 78,-58 68,-8 C40,4 -44,4 -70,-8Z', lit(ROCK)) +
      line('M6,-110 L-8,-80 L10,-58 L-6,-34', ROCK.line, 5) +
      gleam(-48, -82, 26, 9) +
      star4(24, -40, 20, '#ffe9a0'),
    () =>
      onBothSides(path('M12,-2 L20,-34 L8,-54 C40,-66 72,-40 70,-6Z', lit(ROCK))) +
      each(
        [
          [-10, -76, 18],
          [18, -90, 24],
          [0, -24, 16],
        ],
        ([x, y, size]) => star4(x, y, size, '#ffe9a0'),
      ),
  ],
};
