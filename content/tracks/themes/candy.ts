/** A land of sweets: milk ice, lollipop trees, hills of cream. */
import { heart, star } from '../../art/motifs';
import { box, contour, disc, down, each, filled, oval, path, times } from '../../art/svg';
import { seeded } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { inPairs, type Look, type Paint, type Piece, placed, repeated } from '../../rooms/build/piece';
import { ball, board, ellipse, globe, lathe, roundBox, rounded, tube } from '../../rooms/build/shapes';
import { LONG } from '../course';
import { festival } from './festival';
import { barrier, FINE, fade, hanging, inRow, lying, pair, pole, rod, sideBySide, twisted, wedge } from './forms';
import { besideIce, clouds, ground, ice, scattering } from './land';

/**
 * Builds a candy-coloured theme from painters, which return SVG text for a width and height, and
 * builders, which wrap that paint around shapes and return pieces. The obstacles are made once
 * while the module loads, so the constants they use must stand above them. At the end `festival`
 * joins obstacles, scenery, backdrop and colours into one theme, and calls `sides` at once with
 * the seeds 1 and 2. Random details come from fixed seeds, so they come out alike on each load.
 */
const GROUND = '#fff1e2';
const cream: Look = { paint: '#fffaf2' };
const berry: Look = { paint: '#ff7a9c', glow: 0.2 };
const stick: Look = { paint: twisted('#ffffff', '#7fdcc0'), detail: FINE };
/**
 * `pole` sets the knob just above the given height: 0.4 puts its middle at 0.435, close to the top
 * of the rail's bar.
 */
const post = (height: number) => pole(stick, berry, height);

/**
 * `gingerHouse` picks from this list with a fixed `% 5`, so a shorter list would leave some of its
 * sweets without a colour.
 */
const SPRINKLES = ['#ff8dbf', '#8fe3c4', '#ffd25c', '#b9a0f6', '#94c2ff'];
/** Sugar sprinkles over an icing. */
const sprinkled =
  (icing: string, every = 500): Paint =>
  (w, h) => {
    // Starting the generator inside the painter gives the same sprinkles whenever the same size is
    // drawn. A larger `every` means fewer of them: 100 by 100 pixels at 500 gives 20.
    const roll = seeded(5);
    return (
      filled(w, h, icing) +
      times(Math.ceil((w * h) / every), (i) =>
        box(-5, -1.8, 10, 3.6, 1.8, {
          fill: SPRINKLES[i % SPRINKLES.length],
          transform: `translate(${roll() * w} ${roll() * h}) rotate(${roll() * 180})`,
        }),
      )
    );
  };

/**
 * Six upright bars mark five columns, because both outer edges get one, and half of each outer bar
 * falls outside the picture. At a width of 500 the bars are centred on 0, 100 and so on to 500.
 */
const waffle: Paint = (w, h) =>
  filled(w, h, down('#ffd9a0', '#f5b878')) +
  times(5, (i) => box((i * w) / 5 + 5, 0, w / 5 - 10, h, 0, { fill: '#e9a566', opacity: 0.35 })) +
  times(7, (i) => box(0, (i * h) / 7, w, 7, 0, { fill: '#ffe6bd' })) +
  times(6, (i) => box((i * w) / 5 - 3.5, 0, 7, h, 0, { fill: '#ffe6bd' }));

/** Icing that runs down over an edge. */
const dripping =
  (cake: string, icing: string): Paint =>
  (w, h) =>
    filled(w, h, cake) +
    times(Math.round(w / 22), (i) => {
      // Dividing by the rounded count makes the drips fill the width exactly: 100 pixels give 5
      // drips of 20. Below 11 pixels the count is 0, so this never divides by zero.
      const step = w / Math.round(w / 22);
      // The box starts 20 pixels above the picture, which hides its round upper corners. The lower
      // end stops between 24% and 40% of the height, and the sine makes neighbours differ.
      return box(i * step, -20, step, 20 + h * (0.24 + 0.16 * Math.abs(Math.sin(i * 2.3))), step / 2, { fill: icing });
    }) +
    filled(w, h * 0.14, icing);

/** A macaron that lies flat. */
const macaron = (shell: string): Piece[] => [
  lathe(
    { paint: shell, detail: FINE },
    rounded(
      [
        [0.001, 0.3],
        [0.2, 0.28],
        [0.27, 0.2],
        [0.25, 0.17],
      ],
      6,
    ),
    14,
  ),
  lathe(
    cream,
    [
      [0.23, 0.18],
      [0.25, 0.15],
      [0.23, 0.11],
    ],
    12,
  ),
  lathe(
    { paint: shell, detail: FINE },
    [
      [0.25, 0.13],
      [0.27, 0.09],
      [0.2, 0],
    ],
    14,
  ),
];

/**
 * The ovals are centred on the upper edge, so only their lower halves show, as a scalloped border
 * 14 to 21 pixels deep.
 */
const cakeFlag = (w: number, h: number) =>
  filled(w, h, down('#ffc2dc', '#ff97c2')) +
  inRow(w, 50, (x, i) => star(x, h * 0.56, 30, { fill: '#fffbe0' }, i * 20)) +
  inRow(w, 20, (x, i) => oval(x, 0, 11, 14 + 7 * Math.abs(Math.sin(i * 1.9)), { fill: '#fffaf2' }));

/** A jelly bear, which breaks into wobbling pieces. */
const jellyBear = (): Piece[] => {
  const jelly: Look = { paint: fade('#b6f5dc', '#6fdcb4'), detail: FINE, glow: 0.35 };
  const face: Paint = (w, h) =>
    filled(w, h, down('#b6f5dc', '#7fe2bf')) +
    pair([w, h], [0.075, 0.44], [0.018, 0.055], '#2f7d6a') +
    pair([w, h], [0.12, 0.56], [0.03, 0.04], '#ff9fc0') +
    oval(w / 2, h * 0.54, w * 0.02, h * 0.03, { fill: '#2f7d6a' });
  // The balls overlap so that no gap shows: the body reaches up to 0.96 and the head starts at
  // 0.81. Ears, arms and feet are given for one side only, and `inPairs` adds the other.
  return [
    placed({ y: 0.46 }, ball(jelly, 0.44, 0.5, 0.38, 14)),
    placed({ y: 1.14 }, ball({ paint: face, detail: FINE, glow: 0.35 }, 0.36, 0.33, 0.33, 14)),
    ...inPairs(
      placed({ x: 0.25, y: 1.42 }, ball(jelly, 0.13, 0.13, 0.09, 10)),
      placed({ x: 0.42, y: 0.68, tilt: 50 }, ball(jelly, 0.12, 0.22, 0.12, 10)),
      placed({ x: 0.22, y: 0.12, z: 0.22 }, ball(jelly, 0.16, 0.13, 0.2, 10)),
    ),
  ];
};

/**
 * The cut end of the long roll in `things`, not to be confused with the random `roll` inside
 * `sprinkled`.
 */
const roll = (w: number, h: number) => {
  const spiral = Array.from({ length: 90 }, (_, i) => {
    const angle = i * 0.24;
    // The distance grows evenly with the angle, so the rings lie about 0.137 of the width apart.
    // The line is 0.075 wide, which leaves cake visible between them; a much thicker line would
    // close the spiral.
    const far = (i / 90) * w * 0.47;
    return `${w / 2 + Math.cos(angle) * far},${h / 2 + Math.sin(angle) * far}`;
  });
  return (
    filled(w, h, '#ffd7a8') +
    path(`M${spiral.join(' L')}`, contour('#ff9cc0', w * 0.075, { 'stroke-linecap': 'round' }))
  );
};

/**
 * `festival` needs an entry for each `HurdleKind`. The long one is built around its middle and
 * then moved back by half of `LONG`, so it runs from z = 0 to -`LONG`, with the spiral on the near
 * end.
 */
const things = {
  low: repeated([{ x: -0.31 }, { x: 0.31 }], macaron('#ffabc9')).concat(placed({ y: 0.24 }, macaron('#b9e9d6'))),
  rail: barrier({ paint: lying(twisted('#ffffff', '#ff9cc0')), detail: FINE }, post(0.4)),
  high: hanging(
    1.1,
    { paint: cakeFlag, detail: FINE },
    post(2.1),
    repeated(sideBySide(3, 0.35), ball(berry, 0.13, 0.12, 0.13, 8)),
  ),
  arch: hanging(
    4.3,
    { paint: cakeFlag, detail: FINE },
    post(2.1),
    repeated(sideBySide(9, 0.5), ball(berry, 0.14, 0.13, 0.14, 8)),
  ),
  wall: [
    ...roundBox({ paint: waffle, detail: FINE }, [1.14, 1.5, 0.32], 0.08, { back: null, bottom: null }),
    repeated(
      [-0.38, 0, 0.38].map((x) => ({ x, y: 1.5 })),
      ball(cream, 0.24, 0.15, 0.2, 10),
    ),
    placed({ y: 1.7 }, globe(berry, 0.12, 10)),
  ],
  fragile: jellyBear(),
  ramp: wedge(['#8fe3c4', '#d3f8ea'], { paint: '#6fcfae' }),
  long: placed({ z: -LONG / 2 }, [
    placed({ y: 0.52, z: LONG / 2 }, board({ paint: roll, detail: FINE }, ellipse(0.55, 0.52, 24))),
    tube({ paint: sprinkled('#ffb5d0'), detail: 0.8 }, (t) => v(0, 0.52, LONG * (t - 0.5)), 0.54, {
      rings: 1,
      sides: 16,
      across: v(0, 1, 0),
    }),
  ]),
};

/** A lollipop as tall as a tree. */
function lollipop(light: string, dark: string): Piece[] {
  // One dark blade is drawn and turned six times by 60 degrees. It spans roughly 47 degrees at the
  // rim, so light stripes remain between the blades. The highlight comes last and is not turned
  // with them.
  const swirl: Paint = (w, h) =>
    oval(w / 2, h / 2, w / 2, h / 2, { fill: light }) +
    times(6, (i) =>
      path(
        `M${w / 2},${h / 2} Q${w * 0.78},${h * 0.36} ${w * 0.72},${h * 0.02} A${w / 2},${h / 2} 0 0 1 ${w * 0.98},${h * 0.34} Q${w * 0.78},${h * 0.5} ${w / 2},${h / 2}Z`,
        {
          fill: dark,
          transform: `rotate(${i * 60} ${w / 2} ${h / 2})`,
        },
      ),
    ) +
    oval(w * 0.34, h * 0.28, w * 0.12, h * 0.06, {
      fill: '#fff',
      opacity: 0.8,
      transform: `rotate(-30 ${w * 0.34} ${h * 0.28})`,
    });
  // The disc spans 1.68 to 3.12 in height, so it hides the top of the 2-unit stick. The lathe is
  // tipped by 90 degrees to become a rim around it, and the disc sits at the rim's front edge.
  return [
    rod({ paint: '#fffaf2' }, 2, 0.06),
    placed({ y: 2.4, z: 0.09 }, board({ paint: swirl, glow: 0.3, detail: 0.7 }, ellipse(0.72, 0.72, 16))),
    placed(
      { y: 2.4, lean: 90 },
      lathe(
        { paint: dark },
        [
          [0.72, 0.09],
          [0.76, 0],
          [0.72, -0.09],
        ],
        22,
      ),
    ),
  ];
}

function cupcake(cup: string, icing: string): Piece[] {
  const pleated: Paint = (w, h) =>
    filled(w, h, cup) + times(14, (i) => box((i * w) / 14, 0, w / 28, h, 0, { fill: '#fff', opacity: 0.45 }));
  // Each ball of icing sinks into the one below: the first reaches 1.47, while the second starts
  // at 1.12. The lowest is wider than the cup and hangs over its edge.
  return [
    lathe(
      { paint: pleated, detail: 0.5 },
      [
        [1, 0.95],
        [0.72, 0],
      ],
      14,
    ),
    ...[
      [1.12, 1.05, 0.42],
      [0.82, 1.5, 0.38],
      [0.5, 1.9, 0.34],
    ].map(([width, y, height]) =>
      placed({ y }, ball({ paint: sprinkled(icing, 2600), detail: 0.5 }, width!, height, width, 10)),
    ),
    placed({ y: 2.32 }, globe(berry, 0.24, 10)),
  ];
}

function gingerHouse(): Piece[] {
  // The door is as high as the whole picture but starts at 40%, so its lower round corners fall
  // outside and it meets the ground squarely.
  const front: Paint = (w, h) =>
    filled(w, h, '#f2b98a') +
    each([0.24, 0.76], (x) =>
      box(w * x - 20, h * 0.34, 40, 46, 10, { fill: '#fff0a8', stroke: '#fffaf2', 'stroke-width': 9 }),
    ) +
    box(w / 2 - 24, h * 0.4, 48, h, 22, { fill: '#ff8dae', stroke: '#fffaf2', 'stroke-width': 9 }) +
    times(9, (i) => disc(((i + 0.5) * w) / 9, 12, 9, { fill: SPRINKLES[i % 5] }));
  // The walls have no top because the roof covers them. Half a roof slab reaches 0.78 sideways at
  // 42 degrees, more than its offset of 0.68, so the two cross at the ridge without a gap.
  return [
    ...roundBox({ paint: front, detail: 0.5 }, [2.4, 1.6, 2], 0.08, { back: null, bottom: null, top: null }),
    ...inPairs(
      placed(
        { x: 0.68, y: 1.9, tilt: -42 },
        roundBox({ paint: dripping('#ff9cc0', '#fffaf2'), detail: 0.4 }, [2.1, 0.3, 2.4], 0.14, { back: null }),
      ),
    ),
    placed({ y: 2.62, z: 1.1 }, globe(berry, 0.2, 8)),
  ];
}

function sides(seed: number): Piece[] {
  // Odd seeds put the house on the right and even ones on the left, turned the opposite way. These
  // pieces must exist before `scattering`, which drops whatever would touch them.
  const fixed = [
    ...placed({ x: seed % 2 ? 6.4 : -6.4, z: -21, y: 0.5, turn: seed % 2 ? -56 : 56 }, gingerHouse()),
    ...besideIce(macaron('#c9b3fa'), 0.05),
  ];
  // All four calls below draw from this one generator, four numbers for each place, even for
  // places that are dropped. Changing a count or the order therefore moves everything scattered
  // later. Sizes vary from 0.8 to 1.3 times the given one.
  const scattered = scattering(seed, seeded(seed + 10), { y: 0.3, turn: 28, growth: 0.5 }, fixed);
  return [
    ...ice({ ice: ['#ffc9dc', '#ffe2ec'], lines: '#ffffff', kerb: ['#fffaf2', '#c99bf0'] }),
    ...ground(sprinkled('#fff4e4', 16_000), GROUND, 0.6),
    ...scattered(6, 3.9, 9, lollipop('#fff6fa', '#ff8dbf')),
    ...scattered(5, 4, 10, lollipop('#fffdf0', '#8fdcf0'), 1.1),
    ...scattered(4, 5.2, 12, cupcake('#b9a0f6', '#ffd3e4'), 0.9),
    ...scattered(3, 5.5, 13, cupcake('#8fe3c4', '#fff6e4'), 1.1),
    ...fixed,
  ];
}

/** Hills of ice cream under clouds of candy floss. */
const heaven = (w: number, h: number, horizon: number) => {
  const scoops = ['#ffd0e2', '#d6f5e8', '#fff0c4', '#e4d8ff'];
  // Later shapes cover earlier ones, so the order runs from the sky to the heart. The hills rise
  // 700, 1540 or 1120 above the horizon in turn, and `festival` paints the ground over their feet.
  return (
    filled(w, h, down('#9fb8ff', '#cdb9fb', '#ffc3de', '#ffdcd0', '#fff0d8')) +
    clouds(w, horizon, 0.44, 0.052, 0.9) +
    times(13, (i) =>
      oval(((i + 0.5) * w) / 13, horizon + 200, w * 0.055, 900 + 420 * ((i * 5) % 3), {
        fill: down(scoops[i % 4]!, '#fff6ea'),
      }),
    ) +
    path(`M${w / 2 - 330},${horizon} L${w / 2 - 200},${horizon - 1300} H${w / 2 + 200} L${w / 2 + 330},${horizon}Z`, {
      fill: down('#ffb9d2', '#ffe0d4'),
    }) +
    each(['#fff6ea', '#ffd3e4', '#fff6ea'], (fill, i) =>
      oval(w / 2, horizon - 1300 - i * 330, 430 - i * 110, 260, { fill }),
    ) +
    heart(w / 2, horizon - 2350, 330, { fill: '#ff7a9c' })
  );
};

/**
 * The first two balloon colours also stand at the start line, while all four take turns in the
 * arches.
 */
export default festival({
  ground: GROUND,
  shades: ['#e08ab8', '#f5b9cf', '#ffe3e2', '#ffffff'],
  things,
  sides,
  heaven,
  balloons: ['#ff9cc8', '#8fe3c4', '#ffd97a', '#c4a8ff'].map((paint) => ({ paint, glow: 0.35 })),
  startLine: '#c99bf0',
  finishLine: '#ff8dbf',
  bear: ['#ffd9b8', '#fff3e2'],
  rabbit: ['#fff3f8', '#ffd3e4'],
  carpet: ['#fff3d8', '#ffc98a'],
});
