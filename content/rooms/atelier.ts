/**
 * The tailor's shop. Customers come in from the left and stand at the origin, on a rug in front of the niche with the
 * shop's sign. Around them there is cloth of all colours, a rail of dresses and a sewing machine.
 */
import { staggered } from '../art/arranged';
import { bow, heart, star4 } from '../art/motifs';
import {
  at,
  box,
  contour,
  disc,
  down,
  each,
  filled,
  moved,
  onBothSides,
  oval,
  path,
  ring,
  round,
  times,
  turned,
} from '../art/svg';
import { tones } from '../kit/theme/color';
import { smooth, TURN } from '../models/shape/numbers';
import { v } from '../models/shape/vectors';
import { curtain, swag } from './build/furniture';
import { inPairs, inRow, type Look, type Paint, type Piece, placed } from './build/piece';
import type { Room } from './build/room';
import {
  arch,
  aroundArch,
  ball,
  board,
  ellipse,
  globe,
  lathe,
  type Profile,
  rectangle,
  roundBox,
  rounded,
  sheet,
  tube,
} from './build/shapes';

/**
 * Depth of the back wall; the cameras look from positive z, so a larger z is nearer to them.
 * Wallpaper, niche, curtains, shelves and bunting are placed relative to it and move along when it
 * changes, but the rail, the table and the things on the floor have depths of their own.
 */
const WALL = -1.5;

const white: Look = { paint: '#fffaf4' };
const gold: Look = { paint: '#ffdf8a', glow: 0.6 };
const wood: Look = { paint: '#f3cfae' };
const lilac: Look = { paint: '#d9ccfb' };
const lamp: Look = { paint: '#fffbe6', glow: 1, isGhost: true };

/** The cloths of the shop, from warm to cool. */
const CLOTHS = ['#ffb0c4', '#ffc6b0', '#ffdf9e', '#c9efb4', '#a8e8d4', '#aedcff', '#c4c4ff', '#e6bdf6'];
/**
 * The remainder lets callers count on past the end: index 11 gives colour 3. The index has to be a
 * whole number from zero up, because `!` only quiets the type checker.
 */
const clothOf = (index: number) => CLOTHS[index % CLOTHS.length]!;

type Pattern = 'plain' | 'dots' | 'stripes' | 'hearts' | 'stars';
/**
 * With six patterns against eight cloths, the same pair of colour and pattern comes back only
 * after 24 indexes when both are chosen by one index, as in `roll`. Every third place is plain,
 * which matters to callers that count in threes.
 */
const PATTERNS: readonly Pattern[] = ['dots', 'plain', 'stripes', 'hearts', 'plain', 'stars'];
/** Cloth with white figures, `step` centimetres apart. */
const printed =
  (color: string, pattern: Pattern, step: number): Paint =>
  (w, h) => {
    // Rounded up, so that the figures reach the right edge: a width of 27 with a step of 4.2 gives
    // 7 columns instead of 6.4.
    const columns = Math.ceil(w / step);
    const spots = (draw: (x: number, y: number) => string) =>
      staggered(step / 4, step / 2, step, step, columns, Math.ceil(h / step), draw);
    // The entries are functions, so only the chosen pattern gets drawn. `satisfies` makes the
    // compiler ask for an entry here as soon as `Pattern` gains a name.
    const figures = {
      plain: () => '',
      dots: () => spots((x, y) => disc(x, y, step * 0.18, { fill: '#fff', opacity: 0.85 })),
      stripes: () => times(columns, (i) => box(i * step, 0, step * 0.4, h, 0, { fill: '#fff', opacity: 0.6 })),
      hearts: () => spots((x, y) => heart(x, y, step * 0.5, { fill: '#fff', opacity: 0.85 })),
      stars: () => spots((x, y) => star4(x, y, step * 0.34, '#fff', 0.9)),
    } satisfies Record<Pattern, () => string>;
    // The plain cloth has to come first, since later SVG shapes cover earlier ones and the white
    // figures let some of its colour through.
    return filled(w, h, color) + figures[pattern]();
  };

/** Wallpaper with buttons in stripes, above a panelled base. */
const wallpaper: Paint = (w, h) => {
  const STRIPE = 26;
  // The panels keep their height of 92 whatever the height of the wall; the striped part takes the
  // rest. A wall 310 high has its border at 218.
  const base = h - 92;
  const button = (x: number, y: number) =>
    disc(x, y, 3, { fill: '#fff', opacity: 0.8 }) +
    each([-0.9, 0.9], (dx) => disc(x + dx, y, 0.5, { fill: '#d8c4f4' }));
  return (
    filled(w, h, down('#ece4ff', '#f8ecfb', '#fff2f0')) +
    times(Math.ceil(w / STRIPE), (i) => box(i * STRIPE, 0, STRIPE / 2, base, 0, { fill: '#fff', opacity: 0.45 })) +
    times(Math.ceil(w / STRIPE) * 8, (i) => {
      // One running number covers columns of eight buttons: 19 is column 2, place 3, at x 71.5 and
      // y 96. The 0.75 centres a button on the bare half of its column, and odd columns hang 14
      // lower, half the distance of 28. The panels are drawn afterwards and so cover buttons that
      // reach below the border.
      const column = Math.floor(i / 8);
      return button((column + 0.75) * STRIPE, 12 + (i % 8) * 28 + (column % 2) * 14);
    }) +
    box(0, base, w, 92, 0, { fill: down('#fff8f2', '#ffeee8') }) +
    box(0, base, w, 5, 0, { fill: '#ffe0ae' }) +
    times(Math.ceil(w / 34), (i) =>
      box(i * 34 + 4, base + 14, 27, 62, 3, { fill: '#fff4ee', stroke: '#ffd9cc', 'stroke-width': 1 }),
    )
  );
};

const planks: Paint = (w, h) => {
  const PLANK = 17;
  return (
    filled(w, h, '#ffe9d6') +
    times(Math.ceil(w / PLANK), (i) => {
      // Each plank shifts its joints by 37 more than the one before, within a length of 90: 0, 37,
      // 74, then 21. Neighbouring joints therefore don't line up.
      const seams = times(Math.ceil(h / 90) + 1, (k) =>
        box(i * PLANK, k * 90 + ((i * 37) % 90), PLANK, 0.8, 0, { fill: '#f2c9ae' }),
      );
      // The seams come after the plank's own colour, which would otherwise hide them.
      return (
        box(i * PLANK, 0, PLANK, h, 0, { fill: ['#ffeede', '#ffe4cf', '#ffead8'][i % 3] }) +
        box(i * PLANK, 0, 0.7, h, 0, { fill: '#f4cfb6' }) +
        seams
      );
    })
  );
};

/** A rug like a measuring tape around a big button, with the customer's shadow. */
const rug = (w: number) => {
  // The width alone is enough, because the rug is placed on a board with two equal radii.
  const r = w / 2;
  const marks = 60;
  return (
    filled(w, w, '#ffe08e') +
    times(marks, (i) => {
      const isLong = i % 5 === 0;
      // Every mark is drawn at the top and then turned about the centre, 6 degrees further each
      // time, with a long one every 30 degrees. At a radius of 56 a long mark reaches inwards to
      // about 47.2, just short of the pink disc at 47.0, so a longer one would vanish under it.
      return at(
        r,
        r,
        1,
        (i / marks) * 360,
        box(-0.5, -r * 0.985, isLong ? 1.4 : 0.8, isLong ? 8 : 4.5, 0, { fill: '#d98c5c' }),
      );
    }) +
    disc(r, r, r * 0.84, { fill: round(['#fff2f8', '#ffdfee', '#ffc9e2']) }) +
    ring(r, r, r * 0.7, '#fff', 1.6, { 'stroke-dasharray': '5 3.4' }) +
    oval(r, r, 24, 19, { fill: round(['#a06bc0/.55', '#b784c8/.3', '#e7b0d0/0']) })
  );
};

/** Scissors that hold a heart: the sign of the shop. */
const sign = (w: number, h: number) => {
  // Half of the scissors, drawn upright around its pivot at the origin and then tilted.
  // `onBothSides` adds the mirrored half below, and the heart comes last to cover the crossing.
  const blade = turned(
    17,
    path('M-3,-26 q3,-6 6,0 L3,4 L-3,4Z', { fill: down('#e6dfff', '#b9aef4') }),
    path('M0,2 V12', { stroke: '#f58fb4', 'stroke-width': 4.5 }),
    oval(0, 19, 6.5, 8, contour('#f58fb4', 4)),
  );
  return (
    filled(w, h, round(['#fffdf6', '#fff0dc', '#ffe2cc'])) +
    oval(w / 2, h / 2, w * 0.44, h * 0.44, contour('#ffc27c', 1, { 'stroke-dasharray': '3 2' })) +
    moved(w / 2, h * 0.46, onBothSides(blade)) +
    heart(w / 2, h * 0.49, 8, { fill: '#ffd25c' })
  );
};

/** The wall behind the customer is calm, so that her dress stands out. */
function niche(): Piece[] {
  const WIDTH = 0.78;
  const HEIGHT = 1.74;
  // The multiplications by 37 and 53 with a remainder spread the stars as if by chance, yet give
  // the same picture each time. Star 1 lands at 0.45 of the width and 0.61 of the height.
  const inside = (w: number, h: number) =>
    filled(w, h, down('#fff3d6', '#fff2ee', '#ffe3ee')) +
    oval(w / 2, h * 0.4, w * 0.6, h * 0.4, { fill: round(['#fff/.95', '#fff/.5', '#fff/0']) }) +
    times(22, (i) =>
      star4(w * (0.08 + ((i * 37) % 84) / 100), h * (0.08 + ((i * 53) % 80) / 100), 3 + (i % 3) * 1.4, '#fff', 0.9),
    );
  // Height at which the sides end and the half circle begins, here 1.74 - 0.39 = 1.35. The bulbs
  // take it as their centre, so they follow the arch when its size changes.
  const straight = HEIGHT - WIDTH / 2;
  const rim = (look: Look, radius: number, out: number) =>
    tube(look, aroundArch(WIDTH, HEIGHT, out, 0.02), radius, { rings: 44 });
  const bulbs = Array.from({ length: 13 }, (_, i) => {
    // Dividing by 12 puts the 13 bulbs on both ends of the range, from 0.04 to 0.46 of a turn.
    // That is even about the top at 0.25, where bulb 6 sits.
    const angle = (0.04 + (i / 12) * 0.42) * TURN;
    const half = WIDTH / 2 + 0.055;
    return placed({ x: Math.cos(angle) * half, y: straight + Math.sin(angle) * half, z: 0.05 }, globe(lamp, 0.02, 8));
  });
  // The small steps in z keep the layers apart; surfaces at the same depth as the wallpaper would
  // flicker through each other. The gold ring is slightly wider than the sign and hides its cut
  // edge.
  return [
    placed({ z: 0.006 }, board({ paint: inside, glow: 0.75 }, arch(WIDTH, HEIGHT))),
    rim(white, 0.05, 0.04),
    rim(gold, 0.014, 0.1),
    ...bulbs,
    ...placed({ y: HEIGHT + 0.2, z: 0.07 }, [
      board({ paint: sign, detail: 2.4, glow: 0.35 }, ellipse(0.17)),
      tube(gold, (t) => v(Math.cos(t * TURN) * 0.175, Math.sin(t * TURN) * 0.175, 0.005), 0.014, { rings: 40 }),
    ]),
  ];
}

// Cloth in rolls and on spools.

/** A roll of cloth that stands upright. */
function roll(index: number, height: number): Piece[] {
  const RADIUS = 0.042;
  const look = { paint: printed(clothOf(index), PATTERNS[index % PATTERNS.length]!, 4.2), detail: 1.1 };
  // Pairs of radius and height, from the middle of the top down the outside. The profile ends at
  // the lower rim without closing the underside, which rests on a shelf. With a diameter of 0.084
  // a roll fits the 0.094 that `shelves` gives it.
  const outline: Profile = [
    [0.001, height],
    [RADIUS, height - 0.004],
    [RADIUS, 0],
  ];
  return [lathe(look, outline, 14), placed({ y: height }, ball(white, 0.014, 0.012, 0.014, 8))];
}
function spool(index: number): Piece[] {
  // The thread has no ends of its own: it runs from 0.012 to 0.07, exactly between the two plates.
  // The whole spool is 0.082 high, so `shelves` can stack a second one at 0.085.
  const thread: Profile = [
    [0.026, 0.07],
    [0.032, 0.04],
    [0.026, 0.012],
  ];
  const plate: Profile = [
    [0.001, 0.012],
    [0.034, 0.012],
    [0.034, 0],
  ];
  return [
    lathe({ paint: clothOf(index) }, thread, 12),
    lathe(wood, plate, 12),
    placed({ y: 0.07 }, lathe(wood, plate, 12)),
  ];
}
/** Folded cloths on top of each other. */
const pile = (start: number, count = 4): Piece[] =>
  Array.from({ length: count }, (_, i) =>
    placed(
      { y: i * 0.048, turn: (i % 2) * 4 - 2 },
      roundBox(
        { paint: printed(clothOf(start + i * 3), PATTERNS[(start + i) % PATTERNS.length]!, 4) },
        [0.24, 0.046, 0.18],
        0.02,
        {
          back: null,
          bottom: null,
        },
      ),
    ),
  ).flat();

/** Shelves full of cloth, from the floor to above the customer's head. */
function shelves(start: number): Piece[] {
  const WIDTH = 0.68;
  const DEPTH = 0.26;
  const back = (w: number, h: number) => filled(w, h, down('#f1e8ff', '#fdeaf4'));
  // One row for each height in `floors`, in the same order, so the two lists must grow together.
  // The rows have to fit `WIDTH`: seven rolls take 0.658 and eight spools 0.672 of the 0.68. The
  // remainders by 3 vary the heights of the rolls.
  const rows = [
    inRow(0.29, pile(start), pile(start + 2, 5)),
    inRow(0.094, ...Array.from({ length: 7 }, (_, i) => roll(start + i, 0.29 + 0.03 * ((i * 5) % 3)))),
    inRow(
      0.084,
      ...Array.from({ length: 8 }, (_, i) => [...spool(start + i), ...placed({ y: 0.085 }, spool(start + i + 3))]),
    ),
    inRow(0.094, ...Array.from({ length: 7 }, (_, i) => roll(start + i * 3 + 1, 0.25 + 0.03 * ((i * 4) % 3)))),
  ];
  // Heights of the upper sides of the boards; each board hangs its own thickness of 0.035 below.
  // The gap above must hold the row: the rolls on the second floor are up to 0.35 high and have
  // 0.48 less the next board.
  const floors = [0.12, 0.56, 1.04, 1.36];
  return [
    placed({ z: -DEPTH / 2 + 0.01, y: 0.1 }, rectangle({ paint: back }, WIDTH, 1.7)),
    ...inPairs(placed({ x: WIDTH / 2 + 0.02 }, roundBox(white, [0.045, 1.82, DEPTH], 0.014, { back: null }))),
    ...floors.flatMap((y, row) =>
      placed({ y }, [
        ...placed({ y: -0.035 }, roundBox(white, [WIDTH + 0.02, 0.035, DEPTH], 0.012, { back: null })),
        ...rows[row]!,
      ]),
    ),
    ...placed({ y: 1.8 }, roundBox(white, [WIDTH + 0.12, 0.06, DEPTH + 0.04], 0.024, { back: null })),
    ...placed({ y: 1.86, x: -0.14 }, pile(start + 5, 3)),
    placed({ y: 1.86, x: 0.2 }, ball({ paint: clothOf(start + 4) }, 0.075)),
    ...inPairs(placed({ x: 0.17, y: 1.75, z: DEPTH / 2 + 0.02 }, swag({ paint: '#ffd0e0' }, 0.34, 1, 0.07))),
  ];
}

/** A small dress on a hanger, in folds. */
function hangingDress(index: number): Piece[] {
  // The rail asks for indexes 1, 4 and 7, which are all plain in `PATTERNS`. The added 1 turns
  // them into stripes, stars and stripes.
  const look = { paint: printed(clothOf(index), PATTERNS[(index + 1) % PATTERNS.length]!, 6), detail: 1.1 };
  const dress = sheet(look, 40, 12, (x, y) => {
    // x runs once around the body and y from the shoulders to the hem. Both side edges of the
    // sheet meet at the back, where the seam is out of sight.
    const angle = (x - 0.5) * TURN;
    // The radius goes from 0.115 at the top to 0.055 at the waist, a third of the way down, and
    // widens to 0.215 at the hem.
    const waist = 0.055 + 0.06 * (1 - smooth(0, 0.34, y)) * (1 - y) + 0.16 * smooth(0.34, 1, y);
    // Eight folds grow from nothing at 0.4 to 13 percent at the hem. Their number must stay whole,
    // or the edges of the sheet would not meet. Forty columns leave five for each fold.
    const folds = 1 + 0.13 * smooth(0.4, 1, y) * Math.cos(angle * 8);
    return v(Math.sin(angle) * waist * folds, -0.62 * y, Math.cos(angle) * waist * folds * 0.5);
  });
  // The hook ends 0.11 above the shoulders. Hung at 0.92, as in `rail`, it just passes over the
  // bar at 1.02.
  return [
    dress,
    tube(gold, (t) => v(0.012 * Math.sin(t * 5), 0.02 + t * 0.09, 0), 0.006, { rings: 8, sides: 6 }),
    ...inPairs(placed({ x: 0.085, y: -0.03 }, ball({ paint: clothOf(index) }, 0.045, 0.05, 0.04, 10))),
    placed({ y: -0.2, z: 0.05 }, ball(white, 0.022, 0.016, 0.014, 8)),
  ];
}
/** A rail on wheels with dresses. */
function rail(): Piece[] {
  // The bar spans -0.4 to 0.4, and the post, foot and knob are given for one side at 0.4 and
  // mirrored. A new length has to change in all of them.
  return [
    tube(gold, (t) => v((t - 0.5) * 0.8, 1.02, 0), 0.014, { rings: 2, across: v(0, 0, 1) }),
    ...inPairs(
      tube(gold, (t) => v(0.4, 1.02 * (1 - t), 0), 0.014, { rings: 2 }),
      placed({ x: 0.4, y: 0.02 }, roundBox(white, [0.04, 0.035, 0.3], 0.014)),
      placed({ x: 0.4, y: 1.04 }, globe(gold, 0.026, 10)),
    ),
    ...[-0.27, 0, 0.27].flatMap((x, i) => placed({ x, y: 0.92, turn: -16 + i * 12 }, hangingDress(i * 3 + 1))),
  ];
}

/** A table with a sewing machine and a piece of cloth on it. */
function sewingTable(): Piece[] {
  const pink: Look = { paint: '#ffb3cb' };
  const face = (w: number, h: number) =>
    filled(w, h, '#ffb3cb') + bow(w * 0.45, h * 0.55, h * 0.8, tones.gold) + star4(w * 0.78, h * 0.4, h * 0.3);
  const drawers = (w: number, h: number) =>
    filled(w, h, '#fffaf4') +
    each(
      [
        [0.05, '#d9f3e8'],
        [0.53, '#ffe2ec'],
      ],
      ([x, fill]) =>
        box(w * x, h * 0.16, w * 0.42, h * 0.66, 3, { fill }) + disc(w * (x + 0.21), h * 0.5, 2.2, { fill: '#ffcf7a' }),
    );
  // Heights count from the table top. The parts sink into each other a little so that no gaps
  // show: the column starts at 0.03 inside a base 0.04 high. The needle comes down from 0.1 to end
  // right on the base.
  const machine = [
    ...roundBox(pink, [0.34, 0.04, 0.16], 0.016),
    ...placed({ x: 0.125, y: 0.03 }, roundBox(pink, [0.08, 0.2, 0.1], 0.03)),
    ...placed({ x: 0.005, y: 0.165 }, roundBox(pink, [0.32, 0.08, 0.1], 0.034, { front: { paint: face, detail: 2 } })),
    ...placed({ x: -0.12, y: 0.1 }, roundBox(pink, [0.06, 0.09, 0.08], 0.024)),
    tube(gold, (t) => v(-0.12, 0.1 - t * 0.06, 0), 0.005, { rings: 2, sides: 6 }),
    placed(
      { x: 0.185, y: 0.2, tilt: 90 },
      lathe(
        gold,
        [
          [0.001, 0.012],
          [0.045, 0.01],
          [0.045, -0.01],
          [0.001, -0.012],
        ],
        16,
      ),
    ),
    ...placed({ x: 0.06, y: 0.243, scale: 0.8 }, spool(0)),
  ];
  const cloth = sheet({ paint: printed('#aedcff', 'hearts', 5), detail: 1.2 }, 14, 12, (x, y) => {
    // How far a point lies beyond the bend, zero for the part on the table. The bend comes at a
    // depth of 0.209, right at the table's edge of 0.21; from there the cloth hangs down about
    // 0.3.
    const fall = Math.max(0, y - 0.45);
    return v(
      (x - 0.5) * 0.3 - 0.12,
      0.012 - fall * 0.55 + 0.008 * Math.sin(x * 9),
      0.02 + Math.min(y, 0.45) * 0.42 + fall * 0.05,
    );
  });
  // The heights build on each other: drawers from 0.46 to 0.6, the top up to 0.636, and everything
  // on the table at 0.636. The legs reach 0.47, a little way into the drawers.
  return [
    ...placed(
      { y: 0.46 },
      roundBox(white, [0.72, 0.14, 0.36], 0.02, { front: { paint: drawers, detail: 1.3 }, back: null }),
    ),
    ...placed({ y: 0.6 }, roundBox(wood, [0.8, 0.036, 0.42], 0.016)),
    ...inPairs(placed({ x: 0.32 }, roundBox(white, [0.06, 0.47, 0.3], 0.02, { back: null }))),
    ...placed({ y: 0.636, x: 0.06 }, machine),
    placed({ y: 0.636, x: 0.02 }, cloth),
    ...placed({ y: 0.636, x: 0.34, z: 0.08 }, spool(2)),
  ];
}

/** Wool in a basket. */
const basket = (): Piece[] => {
  const woven = (w: number, h: number) =>
    filled(w, h, '#ffe0b8') +
    staggered(0, 0, w / 15, h / 4, 15, 4, (x, y) => box(x, y, w / 34, h / 5, 1, { fill: '#f3bd8c', opacity: 0.55 }));
  // Takes the colour first and returns the paint. Each thread is a full wave that ends at the
  // height and slope it started with, so it joins up where the picture closes around the ball.
  const yarn = (color: string) => (w: number, h: number) =>
    filled(w, h, color) +
    times(14, (i) =>
      path(`M0,${(i * h) / 14} q${w / 4},${h / 5} ${w / 2},0 t${w / 2},0`, contour('#fff', 0.7, { opacity: 0.7 })),
    );
  const side = rounded(
    [
      [0.15, 0.16],
      [0.145, 0.08],
      [0.12, 0],
    ],
    8,
  );
  return [
    lathe({ paint: woven }, side, 20),
    ...[
      [-0.065, 0.16, 0.04],
      [0.07, 0.17, 0.03],
      [0, 0.2, -0.05],
      [0.01, 0.15, 0.09],
    ].map(([x, y, z], i) => placed({ x, y, z }, globe({ paint: yarn(clothOf(1 + i * 3)) }, 0.068, 12))),
  ];
};

/** Little flags from wall to wall. */
const bunting = (w: number, h: number) => {
  const count = 15;
  // The factor 4t(1 - t) is 0 at the walls and 1 in the middle, so the string sags from 0.1 to 0.6
  // of the height. The control point at 1.1 below gives precisely this curve; change one and the
  // flags leave the string.
  const hang = (t: number) => h * 0.1 + h * 0.5 * 4 * t * (1 - t);
  return (
    path(`M0,${hang(0)} Q${w / 2},${h * 1.1} ${w},${hang(1)}`, contour('#fff', 1)) +
    times(count, (i) => {
      const t = (i + 0.5) / count;
      const x = t * w;
      const y = hang(t);
      // The middle flag needs the most room: at a height of 42 it hangs at 25.2 and ends at 40.2,
      // just inside the picture.
      return (
        path(`M${x - 6.5},${y} h13 l-6.5,15Z`, {
          fill: clothOf(i),
          stroke: '#fff',
          'stroke-width': 0.9,
          'stroke-linejoin': 'round',
        }) + star4(x, y + 5, 2.6, '#fff', 0.9)
      );
    })
  );
};

/**
 * The floor starts at z 3.8 and runs back 5.4 to -1.6, slightly behind the wall, so no gap opens
 * between them. The rug lies 0.012 above it to avoid flickering. The two shelves start at
 * different cloths, so that the sides don't look alike.
 */
const pieces: Piece[] = [
  placed({ z: WALL }, rectangle({ paint: wallpaper, detail: 0.8 }, 4.6, 3.1)),
  placed({ lean: -90, z: 3.8 }, rectangle({ paint: planks, detail: 0.7 }, 4.6, 5.4)),
  ...placed({ z: WALL }, niche()),
  ...inPairs(placed({ x: 0.47, z: WALL + 0.08 }, curtain({ paint: '#ffc4da' }, 0, 0.16, 2.06, 2, 0.3))),
  ...placed({ x: -0.98, z: WALL + 0.22, turn: 9 }, shelves(0)),
  ...placed({ x: 0.98, z: WALL + 0.22, turn: -9 }, shelves(4)),
  placed(
    { y: 2.06, z: WALL + 0.3 },
    rectangle({ paint: bunting, see: 'through holes', isGhost: true, detail: 1.4 }, 3.4, 0.42),
  ),
  ...placed({ x: -0.76, z: -0.62, turn: 26 }, rail()),
  ...placed({ x: 0.75, z: -0.66, turn: -24 }, sewingTable()),
  ...placed({ x: -0.62, z: 0.22 }, basket()),
  ...placed({ x: 0.64, z: 0.12, turn: 20 }, pile(2)),
  placed({ y: 0.012, lean: -90 }, board({ paint: rug, detail: 1.3 }, ellipse(0.56, 0.56, 56))),
  placed({ x: 0.62, z: 0.14, y: 0.2 }, ball(lilac, 0.05, 0.04, 0.05, 12)),
];

/**
 * The lamp hangs 0.3 in front of the wall near the top of the arch, where the bulbs are.
 * `satisfies` checks the object against `Room` but keeps its exact type.
 */
export default {
  name: 'map_04',
  light: {
    mainStrength: 0.44,
    reach: 0.6,
    shades: ['#a268c8', '#dca2dc', '#fadce8', '#ffffff'],
    lamps: [{ at: [0, 1.7, -1.2], color: '#ffdca8', reach: 0.7, strength: 0.12 }],
  },
  parts: [{ node: 'map_04', pieces, picture: 'res/texture/room/atelier.webp', size: 1448, material: 'unlit' }],
  cameras: {
    ResultCamera: { from: [0, 1.25, 5.4], to: [0, 0.9, 0], fieldOfView: 25 },
    /** The shop shows the same place from further away. */
    ShopCamera: { from: [0, 1.45, 6.6], to: [0, 0.88, 0], fieldOfView: 25 },
  },
  places: {},
} satisfies Room;
