/** Things from the sea: animals, shells, boats and things on the beach. */
import { heart, star, star4 } from '../../art/motifs';
import { at, disc, down, each, line, moved, onBothSides, oval, path, times, turned } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { leafGreen, walnut } from '../themes';
import {
  beforeAndAfter,
  berth,
  block,
  bobbing,
  DARK,
  gleam,
  hollow,
  inlaid,
  knob,
  lit,
  living,
  outlined,
  type Plaything,
  rocking,
  seat,
  slot,
  top,
} from './plaything';

/**
 * Draws animals, shells, boats, beach things and ladders as playthings, mostly from fixed sea
 * tones with a theme colour here and there. A few shape builders, above all the scallop, are
 * reused at different sizes for furniture, a car and a castle. Some rides come as a back and a
 * front half that share an origin, so that a character can be painted between them. Things with
 * two states usually draw one common body and add to it, and the sailing boat gets both its
 * picture and its motion from one layer. The order in which strings are joined is the order of
 * painting, and it hides most joints.
 */
const { gold, mint, pearl, peach, pink, rose, sky, lilac } = tones;
/**
 * It has no type of its own, so a missing colour is only reported where it is passed on as a tone.
 */
const SAND = { light: '#fff6d8', main: '#fbe0a6', deep: '#eec27c', line: '#b07a43' };
/** Red cheeks. */
const BLUSH = { fill: '#ff7fa8', opacity: 0.6 };

/**
 * Only the right legs and claw are written out; the left ones are their mirror image. They come
 * before the body, which hides their inner ends. Each stalk starts inside the body at -46 and ends
 * at -60 under its eyeball, and both pupils are shifted by 1 in the same direction, so the crab
 * looks to one side.
 */
export const crab: Plaything = {
  width: 120,
  height: 84,
  looks: [
    () =>
      onBothSides(
        line('M30,-16 L50,-2 M34,-22 L57,-10 M34,-28 L56,-22', rose.deep, 6) +
          line('M34,-36 Q54,-38 50,-54', rose.main, 8) +
          path('M40,-56 C36,-76 50,-82 54,-72 L50,-64 L60,-70 C64,-56 50,-46 40,-56Z', lit(rose)),
      ) +
      path('M-42,-26 C-42,-58 42,-58 42,-26 C40,-4 -40,-4 -42,-26Z', lit(rose)) +
      gleam(-22, -44, 24) +
      each(
        [-13, 13],
        (x) =>
          line(`M${x},-46 V-60`, rose.deep, 5) + disc(x, -64, 9, lit(pearl)) + oval(x + 1, -63, 4, 5, { fill: DARK }),
      ) +
      // Its eyes are on stalks, so only cheeks and a mouth are here.
      each([-16, 16], (x) => oval(x, -30, 5, 3.4, BLUSH)) +
      line('M-6,-31 q6,7 12,0', DARK, 2.6),
  ],
};

/**
 * Feet, tail and head are painted before the shell, whose dome covers where they join. The head is
 * seen from the side, hence one eye and one cheek. Only the shell takes the colour of the theme.
 */
export const tortoise: Plaything = {
  width: 120,
  height: 76,
  looks: [
    ({ cloth }) =>
      each([-28, 20], (x) => path(`M${x - 11},-14 h22 l4,14 h-24Z`, lit(mint))) +
      path('M-44,-14 l-14,6 l14,2Z', lit(mint)) +
      path('M28,-22 C32,-44 56,-46 58,-30 C58,-16 42,-10 28,-12Z', lit(mint)) +
      path('M-46,-12 C-46,-74 36,-74 36,-12Z', lit(cloth)) +
      path('M-46,-12 H36 V-6 Q-5,2 -46,-6Z', lit(SAND)) +
      each(
        [
          [-28, -28],
          [-5, -40],
          [18, -28],
        ],
        ([x, y]) => heart(x, y, 20, { fill: '#fff', opacity: 0.85 }),
      ) +
      gleam(-20, -58, 24, 5) +
      oval(46, -32, 3, 4.5, { fill: DARK }) +
      oval(40, -23, 4.5, 3, BLUSH) +
      line('M48,-23 q4,3 7,-1', DARK, 2.5),
  ],
};

/**
 * The five arms start at -36, just above the hem at -32, and are painted first so that the body
 * hides their tops. Odd and even ones bend in opposite directions, and the tips spread by (i - 2)
 * * 3, from -6 for the first to 6 for the last.
 */
export const inkfish: Plaything = {
  width: 96,
  height: 116,
  looks: [
    () =>
      times(5, (i) =>
        inlaid(`M${-24 + i * 12},-36 q${i % 2 ? 7 : -7},14 ${(i - 2) * 3},30`, lilac.deep, 11, lilac.main, 7),
      ) +
      path(
        'M0,-112 C-18,-104 -44,-92 -46,-72 C-34,-74 -32,-74 -30,-74 C-34,-54 -36,-44 -32,-32 H32 C36,-44 34,-54 30,-74 C32,-74 34,-74 46,-72 C44,-92 18,-104 0,-112Z',
        lit(lilac),
      ) +
      gleam(-10, -94, 20, 7) +
      each([-14, 14], (x) => oval(x, -58, 7, 8, { fill: DARK }) + oval(x - 2, -61, 2.6, 3, { fill: '#fff' })) +
      each([-24, 24], (x) => oval(x, -48, 5, 3.4, BLUSH)) +
      line('M-4,-46 q4,5 8,0', DARK, 2.6) +
      star4(14, -88, 18),
  ],
};

/** Silent, then singing. */
export const conch: Plaything = {
  width: 110,
  height: 86,
  looks: beforeAndAfter((sings, { trim }) => {
    // Both pictures share this part, so the shell stays in place when it begins to sing.
    const shell =
      path(
        'M-50,-20 C-44,-62 -4,-72 20,-56 C36,-62 50,-56 54,-46 C46,-46 42,-42 40,-38 C40,-12 6,2 -18,-4 C-34,-6 -48,-8 -50,-20Z',
        lit(peach),
      ) +
      line(
        'M-2,-62 C14,-48 16,-22 2,-4 M-20,-56 C-10,-40 -12,-20 -22,-6 M-36,-44 C-30,-34 -32,-20 -38,-10',
        peach.deep,
        4,
      ) +
      path('M8,-10 C24,-12 34,-26 34,-38 C22,-40 8,-30 8,-10Z', hollow(pink)) +
      gleam(-14, -52, 18);
    if (!sings) return shell;
    // A head with a stem on its right and a small flag: for -30,-66 the stem rises from -25,-66 to
    // -25,-84 and the flag ends at -17,-75.
    const note = (x: number, y: number) =>
      oval(x, y, 6, 4.5, { fill: trim.deep }) + line(`M${x + 5},${y} v-18 q8,2 8,9`, trim.deep, 3);
    return shell + note(-30, -66) + note(-4, -74) + star4(38, -70, 18, gold.main);
  }),
};

/**
 * The patches lie on a whole pearl ball and get a thin line of their own, so that the rim of the
 * ball stays the strongest outline. The knob comes after them, because it covers the spot at the
 * top where two of them begin.
 */
export const beachBall: Plaything = {
  width: 84,
  height: 84,
  looks: [
    () =>
      disc(0, -41, 40, lit(pearl)) +
      path('M-6,-80 C-34,-70 -46,-40 -34,-18 C-24,-30 -14,-58 -6,-80Z', lit(rose, { 'stroke-width': 1 })) +
      path('M6,-80 C30,-74 42,-50 38,-30 C22,-38 10,-60 6,-80Z', lit(gold, { 'stroke-width': 1 })) +
      path('M-26,-10 C-10,-26 20,-26 32,-16 C20,2 -10,2 -26,-10Z', lit(sky, { 'stroke-width': 1 })) +
      knob(0, -78, 6, pearl) +
      gleam(-22, -64, 16, 8),
  ],
};

/**
 * The outline of a scallop with its hinge at 0,0, from the left side over three bumps to the
 * right. It is widest at 0.62 of the height: for 190 by 134 that is x -95 and 95 at y -83. The
 * middle of the top edge is at 0.94 of the height, here -126, and the curve stays a little below
 * the full height. Both sizes must be positive, since the minus signs are part of the text.
 */
const fan = (width: number, height: number) =>
  `M0,0 C-${width * 0.3},0 -${width * 0.5},-${height * 0.3} -${width * 0.5},-${height * 0.62} C-${width * 0.46},-${height * 0.84} -${width * 0.3},-${height * 0.82} -${width * 0.3},-${height * 0.86} C-${width * 0.24},-${height} -${width * 0.1},-${height * 0.98} 0,-${height * 0.94} C${width * 0.1},-${height * 0.98} ${width * 0.24},-${height} ${width * 0.3},-${height * 0.86} C${width * 0.3},-${height * 0.82} ${width * 0.46},-${height * 0.84} ${width * 0.5},-${height * 0.62} C${width * 0.5},-${height * 0.3} ${width * 0.3},0 0,0Z`;
/**
 * The ribs fan out from near the hinge and get shorter towards the sides, to stay inside the
 * outline. For 190 by 134 the middle one ends at 0,-118, the outermost at 65,-87. The shares here
 * belong to those in fan: change them together.
 */
const ribs = (width: number, height: number, color: string) =>
  each([-0.38, -0.2, 0, 0.2, 0.38], (side) =>
    line(
      `M${side * width * 0.24},-${height * 0.08} L${side * width * 0.9},-${height * (0.88 - Math.abs(side) * 0.6)}`,
      color,
      3,
      { opacity: 0.7 },
    ),
  );
/** A scallop that stands on its hinge. */
const scallop = (width: number, height: number, tone: Tone) =>
  path(fan(width, height), lit(tone)) +
  ribs(width, height, tone.deep) +
  gleam(-width * 0.2, -height * 0.82, width * 0.24, 7);

/**
 * The raised shell is the headboard and has to come first, then the tub, the pillow and the
 * blanket. Lifted by 28, the 134 of the shell still fit into the height. The middle of the berth
 * is at -8, so a head 50 to the left lands at -58, on the pillow, which lies between about -78 and
 * -14. If the pillow moves, the berth must follow.
 */
export const shellBed: Plaything = {
  width: 240,
  height: 166,
  places: { pillow: berth(-8, -56, 190) },
  looks: [
    ({ cloth, trim }) =>
      moved(0, -28, scallop(190, 134, pink)) +
      each([-84, 84], (x) => path(`M${x - 10},-14 h20 l-5,14 h-10Z`, lit(gold))) +
      path(
        'M-114,-54 C-114,-8 -70,-8 0,-8 C70,-8 114,-8 114,-54 C94,-44 60,-40 0,-40 C-60,-40 -94,-44 -114,-54Z',
        lit(pink),
      ) +
      path('M-78,-52 C-82,-78 -60,-80 -44,-78 C-28,-80 -12,-76 -14,-54 C-18,-44 -74,-42 -78,-52Z', lit(pearl)) +
      path('M-12,-54 C20,-74 62,-72 92,-52 C74,-40 20,-36 -14,-38Z', lit(cloth)) +
      line('M-12,-54 C-4,-60 4,-62 12,-65', trim.main, 8) +
      each(
        [
          [24, -56],
          [52, -60],
          [72, -52],
        ],
        ([x, y]) => star(x, y, 13, { fill: '#fff', opacity: 0.9 }),
      ) +
      each(
        [
          [-96, -46],
          [96, -46],
          [0, -22],
        ],
        ([x, y]) => knob(x, y, 7, pearl),
      ) +
      gleam(-70, -28, 60),
  ],
};

/**
 * The back is lifted by 24, which with its 126 stays just below the height of 152. The cushion is
 * painted over the front of the chair, and the seat at -48 lies on it, close to its middle at -46.
 */
export const pearlChair: Plaything = {
  width: 150,
  height: 152,
  places: { seat: seat(0, -48, 80) },
  looks: [
    ({ cloth }) =>
      moved(0, -24, scallop(146, 126, cloth)) +
      each([-40, 40], (x) => path(`M${x - 9},-16 h18 l-4,16 h-10Z`, lit(gold))) +
      path('M-62,-46 C-62,-10 62,-10 62,-46 C40,-36 -40,-36 -62,-46Z', lit(cloth)) +
      oval(0, -46, 54, 13, lit(pearl)) +
      gleam(-34, -52, 40, 5) +
      each(
        [
          [-62, -50],
          [62, -50],
          [0, -22],
        ],
        ([x, y]) => knob(x, y, 8, pearl),
      ),
  ],
};

/** A character sits between two halves, and is visible above the front one. */
const backHalf = (draw: Plaything['looks'][number], height: number): Plaything => ({
  width: 190,
  height,
  places: { seat: seat(0, -40, 80) },
  looks: [draw],
});

/**
 * The far rim with the hollow inside. Its widest points, x -80 and 80 at y -72, are exactly where
 * the edge of the front half begins and ends, so the two close to one cup when both are put at the
 * same spot.
 */
export const cupBack = backHalf(
  ({ cloth }) => oval(0, -72, 80, 17, hollow(cloth)) + oval(0, -66, 62, 9, lit(cloth, { 'stroke-width': 1 })),
  100,
);
/**
 * Its edge dips from -72 at the sides to about -64 in the middle, which leaves the upper part of
 * the character visible. The handle is painted first so that the cup hides where it is fixed. This
 * half has a seat of its own at -58, higher than the -40 of the back half.
 */
export const cupFront: Plaything = {
  width: 190,
  height: 84,
  places: { seat: seat(0, -58, 80) },
  looks: [
    ({ cloth, trim }) =>
      oval(0, -10, 90, 10, lit(trim)) +
      outlined('M74,-58 C104,-62 100,-26 66,-28', cloth, 14, 9) +
      path('M-80,-72 C-60,-62 60,-62 80,-72 C78,-30 52,-10 0,-10 C-52,-10 -78,-30 -80,-72Z', lit(cloth)) +
      line('M-78,-60 Q0,-44 78,-60', '#fff', 5, { opacity: 0.85 }) +
      each(
        [
          [-40, -34],
          [0, -28],
          [40, -34],
        ],
        ([x, y]) => heart(x, y, 19, { fill: trim.light }),
      ),
  ],
};
/**
 * It ignores the theme and stays pink. The shell is lifted by 20, so its 142 reach at most -162 of
 * the 166 given here, and the star sits on the middle of its upper edge.
 */
export const shellCarBack = backHalf(() => moved(0, -20, scallop(186, 142, pink)) + star(0, -150, 26, lit(gold)), 166);
/**
 * Unlike the front of the cup it has no seat, so the place comes from the back half alone. The
 * wheels come first and the body covers their upper halves. The stripes draw together downwards,
 * from 24 apart to 14. The nine pearls sag along the edge by half a sine wave, from -62 at the
 * ends to -54 in the middle; the 8 is one less than their number.
 */
export const shellCarFront: Plaything = {
  width: 190,
  height: 84,
  looks: [
    ({ cloth }) =>
      each([-48, 48], (x) => disc(x, -15, 15, lit(gold)) + star(x, -15, 20, { fill: '#fff' })) +
      path('M-94,-66 C-66,-54 66,-54 94,-66 C90,-30 62,-14 0,-14 C-62,-14 -90,-30 -94,-66Z', lit(cloth)) +
      times(6, (i) =>
        line(`M${-60 + i * 24},-54 Q${-52 + i * 21},-34 ${-34 + i * 14},-18`, '#fff', 3.5, { opacity: 0.65 }),
      ) +
      times(9, (i) => knob(-84 + i * 21, -62 + Math.sin((i / 8) * Math.PI) * 8, 6, pearl)),
  ],
};

/**
 * Both swimming rings use this same object, so a change moves the friend in each of them.
 */
const seats = { seat: seat(0, -44, 80) };
/**
 * Not the circle of the same name in the SVG helpers, which is why that one cannot simply be
 * imported here too. The hole is painted after the body and the patches, and the patch is written
 * once for the right side.
 */
const ring = (tone: Tone, stripes: Tone) =>
  path('M-62,-22 C-62,-46 62,-46 62,-22 C62,4 -62,4 -62,-22Z', lit(tone)) +
  onBothSides(
    path('M12,-20 L38,-25 L59,-10 Q45,-3 25,-5Z', { fill: stripes.main, stroke: tone.deep, 'stroke-width': 1 }),
  ) +
  oval(0, -30, 36, 9, hollow(tone)) +
  gleam(-48, -30, 18, 5);
export const swimRing: Plaything = { width: 130, height: 50, places: seats, looks: [() => ring(rose, pearl)] };
/**
 * The order makes the depth: the tail lies behind the ring, the neck, the head and the wing in
 * front of it. With gold for both tones the patches hardly show, only through their thin line.
 */
export const duckRing: Plaything = {
  width: 150,
  height: 104,
  places: seats,
  looks: [
    () =>
      path('M-60,-26 C-80,-34 -78,-54 -66,-56 C-62,-46 -54,-42 -46,-38Z', lit(gold)) +
      ring(gold, gold) +
      path('M34,-34 C30,-60 26,-100 54,-100 C82,-98 78,-62 66,-50 C64,-38 60,-28 52,-22Z', lit(gold)) +
      path('M72,-82 C86,-84 86,-72 72,-70Z', lit(peach)) +
      oval(60, -82, 4, 6, { fill: DARK }) +
      oval(50, -70, 6, 4, BLUSH) +
      star4(46, -92, 14) +
      path('M-10,-20 C-30,-34 -50,-20 -40,-8 C-26,-2 -12,-6 -10,-20Z', lit(gold)),
  ],
};

/**
 * The hull is painted after the periscope, the tower and the propeller and hides where they are
 * fixed. The seat has the same x as the large window, -30, so that whoever sits there is at the
 * window; move them together.
 */
export const submarine: Plaything = {
  width: 210,
  height: 152,
  places: { seat: seat(-30, -62, 80) },
  looks: [
    ({ cloth, trim }) =>
      outlined('M30,-96 V-132 H50', trim, 15, 10) +
      oval(54, -132, 8, 10, lit(sky)) +
      block(20, -110, 70, 34, 14, lit(trim)) +
      path('M-86,-50 L-102,-78 V-22Z M-92,-50 h-8', lit(gold)) +
      path('M-86,-48 C-86,-100 92,-104 94,-48 C92,4 -86,0 -86,-48Z', lit(cloth)) +
      line('M-80,-30 Q6,-2 88,-32', trim.main, 9) +
      disc(-30, -56, 32, lit(gold)) +
      disc(-30, -56, 24, { fill: down('#e9f8ff', '#a9dcff') }) +
      line('M-44,-62 q6,-12 18,-12', '#fff', 5) +
      each([28, 66], (x) => disc(x, -54, 15, lit(gold)) + disc(x, -54, 10, { fill: down('#e9f8ff', '#a9dcff') })) +
      gleam(-34, -92, 60),
  ],
};

export const sailBoat: Plaything = {
  width: 190,
  height: 196,
  places: { seat: seat(-6, -46, 80) },
  ...living(3, {
    about: [0, -20],
    carries: ['seat'],
    // The two results can be merged because one only moves and the other only turns; a second
    // motion with the same key would replace the first, not add to it. The boat rises twice in one
    // rocking: at phase 0.25 it is up by 8 and turned by 5, at 0.5 down and level, at 0.75 up
    // again and turned by -5. It ends as it started.
    moves: (phase) => ({ ...bobbing(8, 2)(phase), ...rocking(5)(phase) }),
    // The hull comes after the mast and covers its foot. The stripes get longer downwards with the
    // sail, 36, 46 and 56. The layer is no spark, so there is just one picture, and the name that
    // it carries must be a key of the places, or the friend would not move with the boat.
    draw: ({ cloth, trim, wood }) =>
      outlined('M10,-40 V-186', wood, 10, 6) +
      path('M18,-178 C60,-140 74,-100 78,-70 H18Z', lit(cloth)) +
      path('M2,-168 C-30,-134 -44,-100 -50,-72 H2Z', lit(pearl)) +
      each([-1, 0, 1], (row) => line(`M20,${-112 + row * 24} q30,5 ${46 + row * 10},4`, '#fff', 6, { opacity: 0.7 })) +
      heart(-20, -96, 26, { fill: trim.main }) +
      path('M10,-186 l26,8 l-26,9Z', lit(rose)) +
      path('M-92,-52 C-60,-42 60,-42 92,-56 C86,-18 62,-4 44,-4 H-46 C-68,-6 -86,-22 -92,-52Z', lit(wood)) +
      line('M-88,-38 Q0,-26 88,-40', trim.main, 8) +
      each([-44, 0, 44], (x) => knob(x, -18, 7, gold)),
  }),
};

/**
 * The jets start at -104, just under the top of the whale's back, so the spout has to be painted
 * before the whale for its root to be hidden. The still picture puts an empty string in its place
 * and is otherwise the same.
 */
const spout = (tone: Tone) =>
  onBothSides(inlaid('M0,-104 C0,-150 -34,-152 -40,-118', tone.deep, 9, tone.light, 5)) +
  each(
    [
      [-42, -110],
      [42, -110],
      [0, -150],
    ],
    ([x, y]) => oval(x, y, 6, 8, lit(tone, { 'stroke-width': 1 })),
  );
/** Still, then blowing. */
export const whaleFountain: Plaything = {
  width: 200,
  height: 166,
  places: { rim: top(-32, 170, 10) },
  looks: beforeAndAfter(
    (blows, { wood }) =>
      (blows ? spout(sky) : '') +
      path(
        'M62,-62 C84,-66 78,-92 92,-96 C96,-84 92,-78 90,-74 C98,-78 104,-76 102,-66 C94,-50 76,-42 60,-40Z',
        lit(sky),
      ) +
      path('M-66,-30 C-72,-92 -30,-108 2,-106 C46,-104 70,-74 72,-30Z', lit(sky)) +
      path('M-64,-44 C-40,-34 20,-34 50,-30 H-66Z', lit(pearl)) +
      gleam(-30, -94, 36, 7) +
      oval(-36, -64, 5, 7, { fill: DARK }) +
      oval(-48, -54, 7, 4.5, BLUSH) +
      line('M-62,-52 q12,10 26,4', DARK, 3) +
      path('M-96,-30 H96 L84,-2 H-84Z', lit(wood)) +
      block(0, -36, 200, 16, 8, lit(wood)) +
      gleam(-80, -33, 110, 4) +
      each([-56, 0, 56], (x) => star(x, -12, 20, { fill: gold.main })),
  ),
};

/**
 * The towers are drawn one by one and not mirrored, so both flags fly to the right; only the left
 * one is always rose. The wall overlaps each tower by 5, and the battlements reach 4 into the
 * wall, so no gap shows. The roof slot has its foot at -66, the top of the wall. The shell at the
 * gate is a whole scallop at 0.16, about 16 wide, with its lines shrunk as well.
 */
export const sandCastle: Plaything = {
  width: 180,
  height: 142,
  places: { roof: slot(0, -66, 60) },
  looks: [
    ({ trim }) =>
      each(
        [-58, 58],
        (x) =>
          block(x, -92, 42, 90, 6, lit(SAND)) +
          path(`M${x - 27},-90 L${x},-130 L${x + 27},-90Z`, lit(SAND)) +
          line(`M${x},-128 v-10`, SAND.line, 3) +
          path(`M${x},-140 l17,5 l-17,6Z`, lit(x < 0 ? rose : trim)) +
          heart(x, -62, 16, { fill: SAND.deep }),
      ) +
      block(0, -66, 84, 64, 4, lit(SAND)) +
      each([-30, 0, 30], (x) => block(x, -78, 18, 16, 3, lit(SAND))) +
      path('M-18,-2 V-26 C-18,-46 18,-46 18,-26 V-2Z', hollow(SAND)) +
      path('M-90,0 C-84,-16 84,-16 90,0Z', lit(SAND)) +
      each([-70, 72], (x) => star(x, -8, 18, lit(peach, { 'stroke-width': 3 }))) +
      at(36, -2, 0.16, 0, scallop(100, 90, pink)),
  ],
};

/**
 * No theme colour is in it, so it is a finished string and not a function. Rind, rim and flesh
 * share the flat edge at -40 and get narrower, 52, 45 and 40 to each side. The cut picture uses it
 * twice, with the smaller, tilted one in front.
 */
const fruitHalf =
  path('M-52,-40 C-48,4 48,4 52,-40Z', lit(leafGreen)) +
  path('M-45,-40 C-40,-8 40,-8 45,-40Z', { fill: '#f4ffe2' }) +
  path('M-40,-40 C-36,-13 36,-13 40,-40Z', { fill: down('#ff97a6', '#ff6f8f') }) +
  each(
    [
      [-24, -32],
      [-8, -27],
      [8, -31],
      [24, -28],
      [0, -19],
    ],
    ([x, y]) => oval(x, y, 2.4, 4, { fill: DARK }),
  );
/** Whole, then cut. */
export const watermelon: Plaything = {
  width: 116,
  height: 90,
  looks: [
    () =>
      oval(0, -42, 54, 42, lit(leafGreen)) +
      each([-32, -11, 11, 32], (x) =>
        line(`M${x * 0.5},-80 C${x * 1.5},-60 ${x * 1.5},-26 ${x * 0.5},-5`, '#3d9a74', 7, { opacity: 0.75 }),
      ) +
      line('M0,-82 q6,-8 14,-6', '#3d9a74', 5) +
      gleam(-32, -68, 22, 8),
    () => fruitHalf + at(6, -42, 0.8, -8, fruitHalf),
  ],
};

/**
 * It narrows from 30 at the foot to 14 at the top, which lies between x 2 and 16. The crown of the
 * palm is therefore placed at x 9, its middle.
 */
const trunk = (height: number) =>
  path(
    `M-12,0 C-4,-${height * 0.4} -16,-${height * 0.7} 2,-${height} L16,-${height} C4,-${height * 0.7} 12,-${height * 0.4} 18,0Z`,
    lit(walnut),
  );
/**
 * The rings of the bark, the crown and the nuts are set by hand for a trunk of 148 and do not
 * follow another height. The seven leaves go from -108 to 108 degrees in steps of 36, and the nuts
 * come last to cover where they meet.
 */
export const palmTree: Plaything = {
  width: 200,
  height: 236,
  looks: [
    () =>
      trunk(148) +
      times(5, (i) => line(`M${-8 + i},-${24 + i * 25} q10,7 20,-1`, '#85492f', 3, { opacity: 0.5 })) +
      moved(
        9,
        -152,
        times(7, (i) =>
          turned(
            -108 + i * 36,
            path('M0,0 C-16,-24 -16,-60 0,-92 C16,-60 16,-24 0,0Z', lit(leafGreen)) +
              line('M0,-8 V-80', '#fff', 2.5, { opacity: 0.6 }),
          ),
        ),
      ) +
      each([-4, 22], (x) => disc(x, -140, 12, lit(peach)) + oval(x - 3, -144, 4, 3, { fill: '#fff', opacity: 0.8 })),
  ],
};

/**
 * One path for the whole tree, drawn three times, so that outline, filling and shine match and the
 * forks stay open. Five of the lamps sit 4 above the ends of branches, such as -64,-138 over the
 * end at -64,-134; whoever moves an end must move its lamp in the list below.
 */
const branch =
  'M0,-6 C-6,-60 -8,-80 -6,-120 M-4,-60 C-40,-74 -60,-90 -64,-134 M-6,-84 C26,-98 48,-112 50,-160 M-6,-116 C-8,-150 -24,-160 -26,-188 M44,-120 C64,-126 76,-130 80,-146 M-56,-100 C-78,-106 -84,-112 -86,-128';
/** Dark, then with all its lamps lit. */
export const coralTree: Plaything = {
  width: 200,
  height: 210,
  looks: beforeAndAfter(
    (shines) =>
      path('M-50,0 C-46,-18 46,-18 50,0Z', lit(SAND)) +
      outlined(branch, rose, 25, 20) +
      line(branch, rose.light, 6, { opacity: 0.8, transform: 'translate(-4 -2)' }) +
      each(
        [
          [-64, -138],
          [50, -164],
          [-26, -192],
          [80, -150],
          [-86, -132],
          [-4, -104],
          [30, -106],
          [-38, -82],
        ],
        ([x, y]) => knob(x, y, shines ? 14 : 11, shines ? gold : pearl),
      ) +
      (shines
        ? each(
            [
              [-4, -160],
              [66, -180],
              [-60, -170],
            ],
            ([x, y]) => star4(x, y, 24, '#fff8c8'),
          )
        : ''),
  ),
};

/**
 * Hands over the upper edge of each of six rungs, from -24 up to -174 in steps of 30. Both ladders
 * use it, and the beads of the pearl ladder have the same step written out on their own, so they
 * must change together.
 */
const rungs = (draw: (y: number) => string) => times(6, (i) => draw(-24 - i * 30));
/**
 * The posts come after the rungs and hide their ends, which lie at the middle of each post.
 */
export const ladder: Plaything = {
  width: 90,
  height: 196,
  looks: [
    ({ wood }) =>
      rungs((y) => block(0, y, 64, 11, 5, lit(wood))) +
      each([-32, 32], (x) => block(x, -194, 13, 194, 6, lit(wood)) + gleam(x - 3, -180, 4, 90)),
  ],
};
/**
 * Here the order is the other way round: the cords are behind, the rungs hang across them, and the
 * beads then cover the crossings. The gold bar and its star come last, over the highest rung.
 */
export const pearlLadder: Plaything = {
  width: 100,
  height: 204,
  looks: [
    ({ cloth }) =>
      each([-36, 36], (x) => line(`M${x},-190 V-6`, cloth.deep, 5)) +
      rungs((y) => block(0, y, 78, 13, 6, lit(cloth)) + gleam(-28, y + 2, 34, 3)) +
      each([-36, 36], (x) => times(7, (i) => knob(x, -8 - i * 30, 8, pearl))) +
      block(0, -182, 88, 12, 6, lit(gold)) +
      star(0, -182, 34, lit(gold)),
  ],
};
