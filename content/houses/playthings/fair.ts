/** Machines and rides of a fair. */
import { bow, crown, edged, flower, heart, pale, star, star4 } from '../../art/motifs';
import { at, disc, down, each, line, moved, onBothSides, oval, path, times } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import type { Theme } from '../themes';
import {
  beforeAndAfter,
  block,
  bobbing,
  DARK,
  gleam,
  hollow,
  inlaid,
  knob,
  type Layer,
  lit,
  living,
  outlined,
  type Plaything,
  RAINBOW,
  rattling,
  rocking,
  seat,
  smile,
  spinning,
  top,
} from './plaything';

/**
 * These tones are the same under any theme, while cloth, trim and wood reach a look through its
 * theme argument. The drawings put x 0 in the middle and y 0 at the foot, so heights are negative:
 * a plaything 186 high may reach up to about -186.
 */
const { gold, mint, pearl, peach, pink, rose, sky, lilac } = tones;

/**
 * Five outlined lobes are set round the middle, then a lighter oval without an outline goes over
 * them and hides the strokes where they meet. Positions and radii are fractions of size: at size
 * 92 the outer lobes lie 38.64 to either side and the middle oval is 47.84 by 36.8. The outline
 * stays 1.5 at any size.
 */
const fluff = (x: number, y: number, size: number, tone: Tone) =>
  each(
    [
      [-0.42, 0.1],
      [0.42, 0.1],
      [-0.2, -0.3],
      [0.24, -0.3],
      [0, 0.2],
    ],
    ([dx, dy]) =>
      oval(x + dx * size, y + dy * size, size * 0.4, size * 0.36, {
        fill: pale(tone),
        stroke: tone.deep,
        'stroke-width': 1.5,
      }),
  ) + oval(x, y, size * 0.52, size * 0.4, { fill: tone.light });

/** Empty, then with a cloud on its stick. */
export const cottonCandy: Plaything = {
  width: 140,
  height: 186,
  places: { counter: top(-66, 120, 24) },
  looks: beforeAndAfter(
    (isFull, { cloth, trim }) =>
      line('M0,-70 V-112', '#f5e2c8', 6) +
      (isFull ? fluff(0, -132, 92, pink) + fluff(18, -158, 44, lilac) + smile(0, -128, 26) : fluff(0, -112, 20, pink)) +
      path('M-64,-78 C-64,-58 64,-58 64,-78 C64,-90 -64,-90 -64,-78Z', hollow(trim)) +
      path('M-64,-78 C-40,-66 40,-66 64,-78 L56,-52 H-56Z', lit(trim)) +
      block(0, -56, 116, 46, 14, lit(cloth)) +
      each([-32, 0, 32], (x) => heart(x, -32, 19, { fill: '#fff', opacity: 0.9 })) +
      each([-38, 38], (x) => disc(x, -10, 11, lit(gold)) + disc(x, -10, 4, { fill: '#fff' })) +
      gleam(-46, -50, 60, 5),
  ),
};

/**
 * The highlight at the upper left and the pink reflection at the lower right are fractions of r,
 * so small bubbles keep the look of large ones. With r 24 the highlight sits 8.4 left and 9.12
 * above the centre.
 */
const bubble = (x: number, y: number, r: number) =>
  disc(x, y, r, { fill: down('#ffffff', '#d3efff'), stroke: '#8ec9f0', 'stroke-width': 2 }) +
  oval(x - r * 0.35, y - r * 0.38, r * 0.26, r * 0.18, { fill: '#fff' }) +
  oval(x + r * 0.3, y + r * 0.35, r * 0.2, r * 0.14, { fill: '#ffc4e2', opacity: 0.9 });
/** Switched off, then blowing bubbles. */
export const bubbleMachine: Plaything = {
  width: 150,
  height: 190,
  looks: beforeAndAfter(
    (isOn, { cloth, trim }) =>
      (isOn
        ? bubble(44, -130, 24) +
          bubble(6, -152, 17) +
          bubble(62, -172, 14) +
          bubble(-34, -134, 13) +
          bubble(30, -104, 11)
        : '') +
      path('M10,-84 C34,-92 54,-104 60,-116 L72,-92 C62,-72 40,-60 14,-58Z', lit(trim)) +
      oval(66, -104, 8, 17, hollow(trim)) +
      block(-8, -88, 100, 76, 26, lit(cloth)) +
      disc(-8, -50, 27, lit(pearl)) +
      times(3, (i) =>
        at(
          -8,
          -50,
          1,
          i * 120 + (isOn ? 40 : 0),
          path('M0,0 C-12,-6 -10,-22 0,-24 C8,-18 8,-6 0,0Z', lit(sky, { 'stroke-width': 1 })),
        ),
      ) +
      knob(-8, -50, 5, gold) +
      each([-40, 24], (x) => oval(x, -8, 12, 8, lit(trim))) +
      gleam(-44, -82, 50),
  ),
};

/**
 * A single layer holds envelope, ropes and basket, so they move as one. The name in carries is the
 * key in places, so rename both together.
 */
export const hotAirBalloon: Plaything = {
  width: 176,
  height: 250,
  places: { basket: seat(0, -34) },
  ...living(3.2, {
    about: [0, -40],
    carries: ['basket'],
    // Both motions get the same phase and their results are merged into one object. A key set by
    // both would keep the rocking value, because it is spread last, so the two must set different
    // keys for both to show.
    moves: (phase) => ({ ...bobbing(26)(phase), ...rocking(3)(phase) }),
    // The ropes are painted first, which lets the envelope and the basket cover their ends. The
    // seven gold beads hang in an arc: x runs from -66 to 66 in steps of 22, and dividing i by 6,
    // the number of gaps, brings the sine back to 0 at the last bead. So y is -132 at both ends
    // and -112 in the middle.
    draw: ({ cloth, trim }) =>
      each([-30, 30], (x) => line(`M${x * 1.5},-112 L${x},-46`, gold.line, 3)) +
      path(
        'M0,-244 C-58,-244 -86,-206 -84,-170 C-82,-134 -40,-112 -28,-104 H28 C40,-112 82,-134 84,-170 C86,-206 58,-244 0,-244Z',
        lit(cloth),
      ) +
      path(
        'M0,-244 C-32,-228 -40,-196 -40,-170 C-40,-140 -18,-112 -12,-104 H12 C18,-112 40,-140 40,-170 C40,-196 32,-228 0,-244Z',
        lit(trim, { 'stroke-width': 1 }),
      ) +
      heart(0, -176, 50, { fill: '#fff', opacity: 0.95 }) +
      smile(0, -178, 22) +
      gleam(-60, -206, 20, 12) +
      times(7, (i) =>
        disc(-66 + i * 22, -132 + Math.sin((i / 6) * Math.PI) * 20, 8, lit(gold, { 'stroke-width': 1 })),
      ) +
      path('M-40,-50 H40 L32,0 H-32Z', lit(peach)) +
      line('M-37,-34 H37 M-35,-18 H35 M-20,-48 L-16,-2 M0,-48 V-2 M20,-48 L16,-2', peach.deep, 2.5) +
      block(0, -56, 92, 13, 6, lit(trim)),
  }),
};

/**
 * The gleam keeps a fixed offset to the upper left, and the size is fixed too, so callers choose
 * just the place and the flavour.
 */
const scoop = (x: number, y: number, tone: Tone) => oval(x, y, 17, 16, lit(tone)) + gleam(x - 9, y - 9, 8, 5);
/**
 * The awning is made of four pairs of strips. A pair is 44 wide and its two strips 22 each, so
 * they run from -88 to 88 without a gap. The cone is painted before the counter, which then hides
 * its lower part and makes it look stuck in. In the row of hearts, x 0 counts as false and gives
 * the middle one the cloth tone.
 */
export const iceCart: Plaything = {
  width: 190,
  height: 206,
  places: { counter: top(-86, 150, 26) },
  looks: [
    ({ cloth, trim, wood }) =>
      each([-68, 68], (x) => line(`M${x},-84 V-172`, wood.deep, 7)) +
      path('M-88,-166 C-76,-198 76,-198 88,-166Z', lit(cloth)) +
      times(
        4,
        (i) =>
          path(`M${-88 + i * 44},-168 h22 v12 q-11,13 -22,0Z`, lit(cloth)) +
          path(`M${-66 + i * 44},-168 h22 v12 q-11,13 -22,0Z`, lit(pearl)),
      ) +
      moved(
        0,
        -100,
        path('M-14,6 H14 L0,40Z', lit(peach)),
        scoop(0, -2, pink),
        scoop(0, -24, mint),
        knob(0, -42, 6, rose),
      ) +
      each(
        [
          [-46, lilac],
          [46, gold],
        ],
        ([x, tone]) => scoop(x, -88, tone),
      ) +
      block(0, -86, 168, 16, 7, lit(trim)) +
      block(0, -72, 152, 52, 12, lit(wood)) +
      each([-40, 0, 40], (x) => heart(x, -46, 21, { fill: x ? trim.main : cloth.main })) +
      each([-44, 44], (x) => disc(x, -17, 17, lit(gold)) + star(x, -17, 22, { fill: '#fff' })) +
      gleam(-64, -67, 80, 5),
  ],
};

/**
 * The stick is a layer without moves and stands still while the blades turn. The turning point in
 * about must stay equal to the point where the blades and the hub are drawn, or the wheel would
 * swing round a spot beside its hub.
 */
export const pinwheel: Plaything = {
  width: 130,
  height: 190,
  ...living(
    1.5,
    { draw: ({ wood }) => path('M-28,0 C-26,-14 26,-14 28,0Z', lit(mint)) + outlined('M0,-6 V-124', wood, 11, 7) },
    {
      about: [0, -126],
      moves: spinning,
      // A blade is drawn from its own origin outwards, so turning it keeps its foot on the hub.
      // Steps of 60 degrees close the circle with six tones: the third blade, i 2, stands at 120.
      // The knob comes last and covers the point where the blades meet.
      draw: () =>
        each(RAINBOW, (tone, i) =>
          at(
            0,
            -126,
            1,
            i * 60,
            path('M0,0 C-4,-26 2,-50 18,-60 C34,-48 28,-18 0,0Z', lit(tone)),
            line('M4,-14 C6,-30 10,-42 18,-50', '#fff', 3, { opacity: 0.7 }),
          ),
        ) + knob(0, -126, 11, gold),
    },
  ),
};

/**
 * The pony is drawn at full size with its hooves on y 0 and then scaled to 0.52, so x and y name
 * the point under its feet. Its saddle begins at -68, which becomes about 35 above y. The legs
 * come first because the body has to cover their upper ends, and they splay outwards, the hind one
 * by 6 and the front one by 8.
 */
const pony = (x: number, y: number, tone: Tone) =>
  at(
    x,
    y,
    0.52,
    0,
    each([-26, 18], (leg) => path(`M${leg - 8},-30 h17 l${leg < 0 ? -6 : 8},30 h-13Z`, lit(pearl))),
    path('M-42,-56 C-62,-60 -62,-34 -54,-24 C-54,-40 -46,-44 -38,-46Z', lit(tone)),
    path(
      'M-44,-40 C-46,-68 -14,-66 6,-66 C12,-84 18,-104 36,-106 C58,-100 64,-84 60,-78 C52,-70 46,-76 40,-76 C40,-54 36,-28 12,-26 H-30 C-40,-26 -44,-32 -44,-40Z',
      lit(pearl),
    ),
    path('M28,-112 C10,-108 2,-86 4,-66 C12,-70 18,-76 22,-88Z', lit(tone)),
    path('M-28,-68 C-16,-60 -6,-60 2,-68 C4,-54 0,-46 -4,-42 H-22 C-28,-50 -30,-58 -28,-68Z', lit(tone)),
    oval(44, -92, 4, 6, { fill: DARK }),
  );
/** Its ponies go up and down, each at its own time. Lights come on while it plays. */
const roundabout = (isFine: boolean) => {
  // In the plain version the tones passed through here turn into the theme's wood. Tones used
  // directly, such as the gold of the poles and the pearl of the ponies, stay the same in both
  // versions.
  const fine = (tone: Tone, { wood }: Theme) => (isFine ? tone : wood);
  // Makes one pony a layer of its own, so that it can bob apart from the others and take along the
  // place named here. The place name has to match a key in the carousel's places for a friend to
  // ride on it.
  const rider = (place: string, x: number, y: number, lag: number, tone: Tone): Layer => ({
    carries: [place],
    moves: bobbing(15, 2, lag),
    // The theme is known only when drawing, so the choice between tone and wood is made here and
    // not when the layer is built.
    draw: (theme) => pony(x, y, fine(tone, theme)),
  });
  // Poles, platform and roof are layers without moves, so the ponies rise and sink between fixed
  // parts. The lights are spread in from an array, which adds no argument at all for the plain
  // version. LIGHTS is a constant declared further down: calling roundabout(true) above that
  // declaration would throw.
  return living(
    3,
    {
      // The poles run a little into the platform and the roof edge, which keeps their ends out of
      // sight.
      draw: () =>
        inlaid('M0,-30 V-170', gold.deep, 15, gold.light, 7) +
        each([-62, 62], (x) => line(`M${x},-30 V-150`, gold.deep, 5)),
    },
    rider('left', -66, -44, 0, rose),
    rider('right', 58, -44, 0.5, sky),
    rider('saddle', 2, -32, 0, lilac),
    {
      // The five scallops are 44 wide and fill the roof edge from -110 to 110. Even ones take the
      // trim and odd ones pearl, so both outer scallops are trim. In the fine version the flowers
      // use the same step from -88, which puts one over the middle of each scallop.
      draw: (theme) =>
        oval(0, -22, 110, 16, lit(fine(theme.trim, theme))) +
        path('M-110,-22 C-110,2 110,2 110,-22 C80,-6 -80,-6 -110,-22Z', lit(fine(theme.cloth, theme))) +
        path('M0,-212 C-24,-180 -70,-160 -110,-154 H110 C70,-160 24,-180 0,-212Z', lit(fine(theme.cloth, theme))) +
        times(5, (i) =>
          path(`M${-110 + i * 44},-156 h44 v8 q-22,22 -44,0Z`, lit(i % 2 ? pearl : fine(theme.trim, theme))),
        ) +
        (isFine ? crown(0, -220, 48) + times(5, (i) => flower(-88 + i * 44, -148, 24, i * 20)) + bulbs(pearl) : ''),
    },
    ...(isFine ? [LIGHTS] : []),
  );
};
/** Along the edge of its platform. */
const bulbs = (tone: Tone) => times(8, (i) => knob(-84 + i * 24, -8 + Math.sin((i / 7) * Math.PI) * 3, 5, tone));
/**
 * A layer apart from the roof, because it is added for the fine carousel alone and is marked as a
 * spark.
 */
const LIGHTS: Layer = {
  isSpark: true,
  // The gold bulbs come from the same function as the pearl ones on the platform, so they land
  // exactly on top of them and seem to light up. The eight run from x -84 to 84 and sag by up to 3
  // in the middle. Move them in bulbs, never here alone.
  draw: () =>
    bulbs(gold) +
    each(
      [
        [-70, -186],
        [70, -186],
        [-100, -120],
        [100, -120],
        [0, -110],
      ],
      ([x, y]) => star4(x, y, 26, '#fff8c8'),
    ),
};
/**
 * The saddle is the one place offered here, although the layers are built with the same three
 * riders as the fine carousel.
 */
export const oldCarousel: Plaything = {
  width: 230,
  height: 216,
  places: { saddle: seat(0, -70) },
  ...roundabout(false),
};
/**
 * The extra height over the old carousel leaves room for the crown, which sits above the roof tip
 * at -212. The seats follow the ponies: the side ones stand at -44 and their saddles begin about
 * 35 higher, near -79, which fits seats at -78. Whoever moves a rider in roundabout must move its
 * seat here as well.
 */
export const carousel: Plaything = {
  width: 230,
  height: 244,
  places: { saddle: seat(0, -70), left: seat(-64, -78, 60), right: seat(64, -78, 60) },
  ...roundabout(true),
};

/**
 * The centre lies one radius above the ground, so wheels of different sizes all stand on y 0. With
 * r 17 the centre is at -17 and the hub is 7.65 wide from its middle.
 */
const wheel = (x: number, r: number) =>
  disc(x, -r, r, lit(gold)) + disc(x, -r, r * 0.45, lit(pearl, { 'stroke-width': 1 }));
/**
 * Wagon and engine are one layer, so both passengers rattle in step with the train and the
 * coupling never stretches.
 */
export const toyTrain: Plaything = {
  width: 230,
  height: 130,
  places: { seat: seat(-62, -44, 76), cab: seat(24, -60) },
  ...living(1.2, {
    carries: ['seat', 'cab'],
    moves: rattling,
    // The order of painting matters: the cab covers the end of the coupling, the window lies on
    // the cab, and the wheels come last to overlap the lower edges of wagon and boiler. The puffs
    // of smoke are flattened to 0.85 of their width.
    draw: ({ cloth, trim }) =>
      path('M-108,-66 H-24 L-32,-20 H-100Z', lit(trim)) +
      each([-84, -66, -48], (x) => line(`M${x},-60 V-26`, '#fff', 4, { opacity: 0.6 })) +
      line('M-28,-26 H6', gold.line, 8) +
      block(28, -104, 60, 88, 8, lit(cloth)) +
      block(28, -94, 38, 36, 8, { fill: down('#d8f1ff', '#a9dcff'), ...edged(cloth) }) +
      block(28, -116, 76, 16, 8, lit(rose)) +
      block(76, -70, 64, 54, 20, lit(cloth)) +
      path('M72,-70 L66,-98 H94 L86,-70Z', lit(rose)) +
      each(
        [
          [84, -112, 13],
          [98, -122, 9],
        ],
        ([x, y, r]) => oval(x, y, r, r * 0.85, { fill: '#fff', stroke: '#cfc3ec', 'stroke-width': 1.5 }),
      ) +
      smile(84, -44, 24) +
      path('M100,-18 L114,-4 H84Z', lit(gold)) +
      wheel(-84, 13) +
      wheel(-48, 13) +
      wheel(20, 17) +
      wheel(62, 13) +
      wheel(90, 11),
  }),
};

/**
 * Serves as the closed look and as the background of the second one, so a change here shows in
 * both. The left curtain is drawn once and mirrored. The front board and the roof are painted
 * after the curtains and cover their ends. The six scallops of the roof are 33 or 32 wide and add
 * up to 196, the full way from 98 back to -98; changing one means adjusting another.
 */
const stage = ({ cloth, trim, wood }: Theme) =>
  block(0, -168, 176, 122, 8, hollow({ light: '#fff3c4', main: '#ffe9a8', deep: '#ffd98a', line: wood.line })) +
  onBothSides(
    path('M-88,-166 H-40 C-42,-120 -56,-96 -66,-50 H-88Z', lit(cloth)) +
      line('M-74,-160 C-72,-120 -76,-90 -80,-56 M-56,-160 C-58,-130 -64,-110 -70,-92', '#fff', 4, { opacity: 0.45 }),
  ) +
  block(0, -60, 196, 58, 10, lit(wood)) +
  each([-56, 0, 56], (x) => star(x, -30, 27, { fill: trim.main })) +
  path(
    'M-98,-160 C-98,-206 98,-206 98,-160 q-16,20 -33,0 q-16,20 -33,0 q-16,20 -32,0 q-16,20 -33,0 q-16,20 -33,0 q-16,20 -32,0Z',
    lit(cloth),
  ) +
  crown(0, -198, 36);
/**
 * The ears arrive as a finished drawing placed round the middle of the head. They are painted
 * before the head, which hides their roots. The head reaches down to -74 and the body up to about
 * -77, so no gap shows at the neck.
 */
const puppet = (x: number, tone: Tone, ears: string) =>
  path(`M${x - 17},-58 C${x - 20},-84 ${x + 20},-84 ${x + 17},-58Z`, lit(tone)) +
  moved(x, -92, ears, oval(0, 0, 20, 18, lit(pearl)), smile(0, -1, 19));
/**
 * Relative to the head's centre they reach from -38 to -10. The head's top is at -18, so the
 * lowest part disappears behind it.
 */
const LONG_EARS = each([-8, 8], (x) => oval(x, -24, 5, 14, lit(pearl)));
/**
 * Set wide apart at 14 to each side and low enough for the head to cover their inner halves in
 * part.
 */
const ROUND_EARS = each([-14, 14], (x) => disc(x, -14, 8, lit(peach)));
/** Before the play, then with the puppets. */
export const puppetTheatre: Plaything = {
  width: 210,
  height: 222,
  places: { edge: top(-58, 150, 24) },
  looks: [
    stage,
    (theme) =>
      stage(theme) + puppet(-26, rose, LONG_EARS) + puppet(26, sky, ROUND_EARS) + star4(0, -132, 26, gold.main),
  ],
};

/** Dark, then showing a sunny day. */
export const television: Plaything = {
  width: 140,
  height: 132,
  looks: beforeAndAfter(
    (isOn, { cloth, trim }) =>
      line('M-4,-100 L-26,-126 M4,-100 L26,-126', cloth.line, 4) +
      each([-27, 27], (x) => knob(x, -126, 6, trim)) +
      each([-44, 44], (x) => block(x, -14, 16, 14, 5, lit(trim))) +
      block(0, -106, 136, 94, 24, lit(cloth)) +
      block(-14, -94, 88, 70, 16, isOn ? { fill: down('#a9dcff', '#e9f8ff'), ...edged(cloth) } : hollow(lilac)) +
      (isOn
        ? disc(-34, -76, 10, { fill: gold.main }) +
          path('M-56,-36 Q-34,-58 -10,-40 Q10,-54 28,-38 V-30 H-52Z', { fill: mint.main }) +
          heart(6, -68, 18, { fill: pink.main })
        : line('M-44,-78 L-32,-88', '#fff', 6, { opacity: 0.6 })) +
      each([-80, -60], (y) => knob(48, y, 7, gold)) +
      line('M41,-40 h14 M41,-33 h14', cloth.line, 3),
  ),
};

/**
 * The bands are 8 thick but start only 7 apart and end 6 apart, so neighbours overlap and nothing
 * shines through. The first runs from -132 to -38, the sixth from -97 to -8. The small clouds are
 * painted last and lie over the foot of the rainbow.
 */
export const rainbowSlide: Plaything = {
  width: 250,
  height: 204,
  places: { top: seat(-66, -132) },
  looks: [
    ({ cloth, wood }) =>
      each([-104, -36], (x) => block(x, -130, 12, 130, 5, lit(wood))) +
      times(4, (i) => block(-70, -28 - i * 28, 60, 9, 4, lit(gold))) +
      each(RAINBOW, (tone, i) =>
        line(`M-42,${-132 + i * 7} C20,${-126 + i * 7} 24,${-46 + i * 6} 118,${-38 + i * 6}`, tone.main, 8),
      ) +
      line('M-42,-138 C26,-132 30,-52 118,-44', '#fff', 4, { opacity: 0.8 }) +
      block(-70, -136, 88, 13, 6, lit(wood)) +
      path('M-116,-158 C-100,-204 -42,-204 -26,-158 q-15,15 -30,0 q-15,15 -30,0 q-15,15 -30,0Z', lit(cloth)) +
      each([-108, -32], (x) => line(`M${x},-134 V-160`, wood.deep, 5)) +
      star(-70, -196, 24, lit(gold)) +
      each(
        [
          [96, -14, 15],
          [118, -12, 12],
          [78, -10, 11],
        ],
        ([x, y, r]) => oval(x, y, r, r * 0.8, { fill: '#fff', stroke: '#cfe4f6', 'stroke-width': 1.5 }),
      ),
  ],
};

/**
 * The ropes spread on the way down, from 16 beside the middle to 40 at the basket.
 */
const ropes = (from: number) => each([-40, 40], (x) => line(`M${x * 0.4},${from} L${x},-64`, gold.deep, 5));
/**
 * The frame and the hanging basket are separate layers, and the seat belongs to the one that
 * rocks. The turning point at -200 is also the height handed to ropes; keep the two equal, or the
 * upper rope ends would slide along the arch.
 */
export const basketSwing: Plaything = {
  width: 190,
  height: 224,
  places: { seat: seat(0, -56, 80) },
  ...living(
    2.4,
    {
      // This layer has no moves and stays still. The flowers pass their own x as the last argument
      // too, so no two of them get the same value there.
      draw: ({ wood }) =>
        path(
          'M-90,0 C-96,-150 -60,-214 0,-214 C60,-214 96,-150 90,0 H76 C80,-140 50,-198 0,-198 C-50,-198 -80,-140 -76,0Z',
          lit(wood),
        ) +
        each(
          [
            [-84, -100],
            [84, -100],
            [-68, -158],
            [68, -158],
            [-32, -196],
            [32, -196],
            [0, -206],
          ],
          ([x, y]) => flower(x, y, 30, x),
        ),
    },
    {
      about: [0, -200],
      carries: ['seat'],
      moves: rocking(9),
      // Painted from back to front: ropes, the hollow back of the basket, then its front, which
      // overlaps the rim of the back. The weave and the bow lie on the front and must follow it.
      draw: ({ cloth }) =>
        ropes(-200) +
        path('M-58,-66 C-56,-130 56,-130 58,-66 C40,-78 -40,-78 -58,-66Z', hollow(peach)) +
        path('M-60,-66 C-40,-52 40,-52 60,-66 C58,-30 36,-22 0,-22 C-36,-22 -58,-30 -60,-66Z', lit(peach)) +
        line('M-54,-50 Q0,-34 54,-50 M-46,-36 Q0,-24 46,-36', peach.deep, 3) +
        bow(0, -30, 40, cloth),
    },
  ),
};

/**
 * Shared by both lotus seats. Its top at -30 lies just below -34, the point from which the petals
 * spring.
 */
const pedestal = (theme: Theme) => path('M-58,0 C-54,-16 -26,-14 -24,-30 H24 C26,-14 54,-16 58,0Z', lit(theme.wood));
/**
 * Every petal has its foot at the same point and is turned round it, which makes a fan. Only the
 * length grows, the width does not: with length 40 the tip of an upright petal is at -74, with 102
 * at -136. The length must be positive, because a minus sign is written in front of it in the
 * path.
 */
const petal = (turn: number, length: number, tone: Tone) =>
  at(
    0,
    -34,
    1,
    turn,
    path(
      `M0,0 C-24,-${length * 0.3} -20,-${length * 0.8} 0,-${length} C20,-${length * 0.8} 24,-${length * 0.3} 0,0Z`,
      lit(tone),
    ),
  );
/**
 * The turns go from the outside in and end with 0, so the upright petal lies on top and the outer
 * ones are tucked behind.
 */
export const lotusPedestal: Plaything = {
  width: 150,
  height: 78,
  places: { seat: seat(0, -56, 80) },
  looks: [(theme) => pedestal(theme) + each([-76, 76, -50, 50, -24, 24, 0], (turn) => petal(turn, 40, theme.cloth))],
};
/** A bud that opens around the character in it. */
export const lotusThrone: Plaything = {
  width: 200,
  height: 158,
  places: { seat: seat(0, -62, 84) },
  looks: beforeAndAfter(
    (shines, theme) =>
      (shines
        ? each(
            [
              [-80, -120],
              [80, -120],
              [0, -150],
            ],
            ([x, y]) => star4(x, y, 30, '#fff6b8'),
          )
        : '') +
      pedestal(theme) +
      each([-84, 84, -58, 58, -30, 30, 0], (turn) => petal(turn, 102, pink)) +
      each([-70, 70, -42, 42, -14, 14], (turn) => petal(turn, 56, rose)) +
      path('M-74,-44 C-40,-22 40,-22 74,-44 C62,-16 -62,-16 -74,-44Z', lit(mint)) +
      times(5, (i) => knob(-48 + i * 24, -27 + Math.abs(i - 2), 5, shines ? gold : pearl)),
  ),
};

/**
 * The trunk comes first so that the balls of the crown hide its upper end, and the bow covers the
 * spot where they meet. The swirl is mostly measured in r and grows with its ball: for r 50 it
 * starts 25 left of the centre, swings to 20 right of it and ends 10 left.
 */
export const candyTree: Plaything = {
  width: 220,
  height: 250,
  looks: [
    () =>
      path('M-20,0 C-8,-50 -12,-80 -10,-120 H10 C12,-80 8,-50 20,0Z', lit(pearl)) +
      times(5, (i) => line(`M-13,${-16 - i * 22} l26,-10`, rose.main, 7)) +
      each(
        [
          [-62, -142, 52, pink],
          [62, -142, 52, lilac],
          [0, -126, 50, mint],
          [-30, -192, 50, gold],
          [34, -194, 50, sky],
        ],
        ([x, y, r, tone]) =>
          oval(x, y, r, r * 0.9, lit(tone)) +
          line(
            `M${x - r * 0.5},${y} c4,${-r * 0.6} ${r},${-r * 0.5} ${r * 0.9},${r * 0.1} c-4,${r * 0.5} ${-r * 0.7},${r * 0.4} ${-r * 0.6},0`,
            '#fff',
            7,
            { opacity: 0.7 },
          ),
      ) +
      each(
        [
          [-80, -96],
          [84, -98],
          [-8, -160],
          [0, -236],
        ],
        ([x, y]) => star(x, y, 24, lit(gold)),
      ) +
      bow(0, -84, 46, rose),
  ],
};

/** Dark, then lit. */
export const fairyLights: Plaything = {
  width: 230,
  height: 76,
  looks: beforeAndAfter(
    (isLit, { trim }) =>
      line('M-110,-68 Q-55,-22 0,-62 Q55,-22 110,-68', trim.line, 4) +
      each(
        [
          [-90, -50, rose],
          [-56, -38, sky],
          [-22, -48, mint],
          [22, -48, peach],
          [56, -38, lilac],
          [90, -50, pink],
        ],
        ([x, y, tone]) =>
          (isLit ? star(x, y + 16, 38, { fill: '#fff3b0' }) : '') + star(x, y + 16, 27, lit(isLit ? gold : tone)),
      ) +
      each([-110, 0, 110], (x) => bow(x, x ? -66 : -60, 28, pink)),
  ),
};

/**
 * Seven strings hang 16 apart, from -48 to 48. Every second one is shorter: even strings end at
 * -18, odd ones at -30, and their hearts are raised to match. Adding row and i makes neighbouring
 * beads alternate in both directions, beginning with trim at the top left. The rod is painted
 * after the strings and hides their upper ends.
 */
export const beadCurtain: Plaything = {
  width: 120,
  height: 180,
  looks: [
    ({ cloth, trim, wood }) =>
      times(
        7,
        (i) =>
          line(`M${-48 + i * 16},-166 V-${18 + (i % 2) * 12}`, cloth.deep, 2) +
          times(8, (row) =>
            disc(-48 + i * 16, -152 + row * 17, 5.5, lit((row + i) % 2 ? cloth : trim, { 'stroke-width': 1 })),
          ) +
          heart(-48 + i * 16, -14 - (i % 2) * 10, 15, { fill: trim.main }),
      ) +
      block(0, -178, 118, 15, 7, lit(wood)) +
      gleam(-50, -175, 70, 4, 0.6),
  ],
};
