/** Clocks, lights and everything that belongs to the night. */
import { hours } from '../../art/arranged';
import { edged, heart, shaded, star, star4 } from '../../art/motifs';
import { at, disc, down, each, line, moved, oval, path, times, turned } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import type { Theme } from '../themes';
import {
  beforeAndAfter,
  behindDoor,
  block,
  board,
  gleam,
  inlaid,
  knob,
  lit,
  living,
  outlined,
  type Plaything,
  rocking,
  seat,
  shallow,
  smile,
  upTo,
} from './plaything';

/**
 * Draws clocks, lamps and hanging things of the night as SVG text, painted from back to front in
 * the order the strings are joined. Helpers take what changes as an argument, such as the hour for
 * face, the level for tower, the turn for ball or the flame for candles, so the looks of one thing
 * differ in nothing else. Things that hang still measure from a lower edge at y 0, and their cords
 * or chains run up to about minus their height. Some colours are fixed tones, so gold parts and
 * water stay the same in every theme.
 */
const { gold, pearl, pink, sky, lilac, rose } = tones;
/**
 * Shared by the tank and the measuring vessel of the water clock, so that the water in both
 * matches whatever the theme is.
 */
const WATER = { fill: down('#d6f2ff', '#8fd0f7', '#6db6f0'), stroke: sky.line, 'stroke-width': 2 };

/** The face of a clock with its middle at 0, y. */
const face = (y: number, hour: number, tone: Tone) => {
  // The parts of the dial are placed by shares of this radius: marks at 27.2, the long hand 22.44
  // and the short hand 15.64. Line widths and the rose dot are fixed and do not grow with it. The
  // cases around it are drawn for 34, such as the wall clock's disc of 44, which leaves a rim of
  // 10.
  const r = 34;
  // In radians, a twelfth of a turn for each hour, while the dot on the rim is turned by 30
  // degrees for each. Sine gives the step to the right, and cosine is subtracted because y grows
  // downwards. At three the short hand ends 15.64 right of the middle and level with it. The long
  // hand stays at twelve, so just full hours are shown properly.
  const angle = (hour * Math.PI) / 6;
  return (
    disc(0, y, r, { fill: down('#ffffff', '#fff4fb'), ...edged(tone, 2.5) }) +
    moved(0, y, hours(r * 0.8, 1.8, tone.deep), turned(30 * hour, disc(0, -r * 0.8, 3.4, { fill: rose.main }))) +
    line(`M0,${y} V${y - r * 0.66}`, tone.line, 3.5) +
    line(`M0,${y} L${Math.sin(angle) * r * 0.46},${y - Math.cos(angle) * r * 0.46}`, rose.deep, 6) +
    disc(0, y, 4, { fill: gold.main, ...edged(gold, 1.5) })
  );
};
/** A clock on the wall that shows a full hour. */
const wallClock = (hour: number, tone: Tone): Plaything => ({
  width: 92,
  height: 128,
  hangs: true,
  looks: [
    () =>
      line('M0,-34 V-14', gold.deep, 4) +
      heart(0, -10, 22, lit(gold, { 'stroke-width': 8 })) +
      each([-1, 1], (side) => star(side * 34, -112, 22, lit(gold, { 'stroke-width': 8 }), side * 12)) +
      disc(0, -78, 44, lit(tone)) +
      face(-78, hour, tone),
  ],
});
/**
 * The hour and the tone are fixed when the module loads, so these three wall clocks look the same
 * in every theme and can be told apart by colour as well as by their hands.
 */
export const clockOfOne = wallClock(1, pink);
export const clockOfTwo = wallClock(2, sky);
export const clockOfThree = wallClock(3, lilac);

/**
 * The case without its door, painted first in both looks; they then add the closed door or the
 * open space over the middle block, which runs from -112 to -20. The face sits at -152, halfway
 * down the head between -194 and -110, and shows five o'clock.
 */
const longcase = ({ cloth, wood }: Theme) =>
  path('M-54,-190 L0,-226 L54,-190Z', lit(cloth)) +
  star(0, -200, 24, lit(gold, { 'stroke-width': 7 })) +
  block(0, -194, 104, 84, 10, lit(wood)) +
  block(0, -112, 80, 92, 6, lit(wood)) +
  block(0, -24, 104, 24, 6, lit(wood)) +
  face(-152, 5, cloth);
/** Its door opens, and there is space behind the pendulum. */
export const longcaseClock: Plaything = {
  width: 112,
  height: 228,
  places: { inside: behindDoor(board(-28, 60, 40)) },
  looks: [
    (theme) =>
      longcase(theme) +
      block(0, -104, 56, 76, 10, shallow(theme.cloth)) +
      line('M0,-104 V-58', gold.deep, 4) +
      knob(0, -52, 13, gold) +
      knob(22, -66, 3.5, theme.trim),
    (theme) =>
      longcase(theme) +
      block(0, -106, 62, 80, 6, { fill: down('#7c68b8', '#a592da'), ...edged(theme.wood) }) +
      line('M0,-106 L14,-72', gold.deep, 4) +
      knob(16, -66, 11, gold) +
      path('M-31,-106 L-52,-114 V-20 L-31,-26Z', lit(theme.wood)),
  ],
};

/**
 * The sand is laid after the glass and before the posts, caps and gleam, so it appears inside. Any
 * number of pieces may be given, and join with an empty text keeps commas from getting between
 * them.
 */
const glass = ({ cloth, wood }: Theme, ...sand: string[]) =>
  path('M-28,-96 H28 C28,-70 6,-62 6,-52 C6,-42 28,-34 28,-8 H-28 C-28,-34 -6,-42 -6,-52 C-6,-62 -28,-70 -28,-96Z', {
    fill: '#f2fbff',
    stroke: cloth.line,
    'stroke-width': 2,
  }) +
  sand.join('') +
  each([-34, 34], (x) => line(`M${x},-94 V-10`, wood.main, 6)) +
  block(0, -104, 84, 13, 6, lit(cloth)) +
  block(0, -13, 84, 13, 6, lit(cloth)) +
  gleam(-20, -86, 6, 16, 0.9);
/**
 * First the sand is above, then below. In the second look a thread runs from the neck at -54 to
 * -34, exactly the top of the heap, so the two must move together.
 */
export const hourglass: Plaything = {
  width: 88,
  height: 106,
  looks: [
    (theme) =>
      glass(theme, path('M-24,-82 Q0,-76 24,-82 C22,-68 4,-62 0,-52 C-4,-62 -22,-68 -24,-82Z', { fill: gold.main })),
    (theme) =>
      glass(
        theme,
        path('M-26,-12 C-24,-22 -10,-32 0,-34 C10,-32 24,-22 26,-12Z', { fill: gold.main }),
        line('M0,-54 V-34', gold.main, 3),
      ),
  ],
};

/**
 * Each level raises the surface by 28 and the star by 26. At level 1 the water stands at -48, at
 * level 3 at -104, close under the rim at -112, so there is no room for a fourth step. At level 0
 * both the water and the stream are left out, and the star rests near the bottom. The marks on the
 * side are 26 apart, like the steps of the star.
 */
const tower = (level: number, { cloth, trim, wood }: Theme) =>
  block(0, -20, 176, 20, 8, lit(wood)) +
  block(-50, -152, 62, 20, 8, lit(wood)) +
  path('M-78,-214 H-22 L-28,-152 H-72Z', lit(cloth)) +
  oval(-50, -214, 28, 6, WATER) +
  path('M-22,-176 L4,-166 L2,-158 L-24,-166Z', lit(gold)) +
  (level ? line('M4,-160 V-112', sky.main, 5, { opacity: 0.9 }) : '') +
  path('M-18,-112 H70 L64,-20 H-12Z', { fill: '#f4fcff', stroke: cloth.line, 'stroke-width': 2 }) +
  (level ? path(`M-17,${-20 - level * 28} Q26,${-26 - level * 28} 69,${-20 - level * 28} L64,-20 H-12Z`, WATER) : '') +
  times(3, (i) => line(`M52,${-46 - i * 26} h12`, trim.deep, 4)) +
  star(22, -34 - level * 26, 34, lit(gold, { 'stroke-width': 7 })) +
  smile(22, -33 - level * 26, 18) +
  line('M-62,-148 V-20 M-36,-148 V-20', wood.main, 9) +
  gleam(-8, -102, 7, 50, 0.9);
/** The old way to measure the hours of the night: it is filled step by step, until its little star floats on top. */
export const waterClock: Plaything = {
  width: 184,
  height: 222,
  looks: upTo(3, tower),
};

/** A crescent on two ropes. */
export const moonSwing: Plaything = {
  width: 160,
  height: 236,
  hangs: true,
  places: { seat: seat(6, -42, 84) },
  ...living(2.6, {
    about: [0, -236],
    carries: ['seat'],
    moves: rocking(8),
    // The ropes come closer together towards the top: the left one goes from -50.88 at the moon to
    // -33.6 at -236. That height is also the one in about, so keep both the same, or the ropes
    // will shift at their upper ends. A gold trim is replaced by pink, as the star would be lost
    // against the gold moon.
    draw: ({ trim }) =>
      each([-48, 52], (x) => inlaid(`M${x * 0.7},-236 L${x * 1.06},-72`, gold.deep, 5, gold.light, 2)) +
      path(
        'M-66,-104 C-76,-34 -34,0 10,0 C48,0 72,-26 74,-66 C56,-38 22,-32 -6,-42 C-36,-54 -54,-78 -66,-104Z',
        lit(gold),
      ) +
      at(-28, -34, 1, 24, smile(0, 0, 30)) +
      star(-62, -100, 28, lit(trim === gold ? pink : trim, { 'stroke-width': 7 })) +
      star(70, -64, 22, lit(pearl, { 'stroke-width': 7 })),
  }),
};

/**
 * Each pair holds a place across and a drop below -92. A drop of 34 puts the star at -58 and ends
 * its cord at -74, where the star covers it. The middle cord starts higher, at -100, because the
 * bar arches upwards. An x of exactly 0 is what chooses the moon instead of a star.
 */
export const starMobile: Plaything = {
  width: 150,
  height: 138,
  hangs: true,
  looks: [
    ({ cloth }) =>
      line('M0,-138 V-100 M-62,-92 Q0,-112 62,-92', gold.deep, 5) +
      each(
        [
          [-62, 34],
          [0, 54],
          [62, 28],
        ],
        ([x, drop]) =>
          line(`M${x},${x ? -92 : -100} V${-92 + drop - 16}`, gold.deep, 2.5) +
          (x === 0
            ? path('M6,-66 a24,24 0 1 0 16,38 a20,20 0 0 1 -16,-38Z', lit(gold))
            : star(x, -92 + drop, 42, lit(x > 0 ? pink : cloth, { 'stroke-width': 5 }))),
      ) +
      heart(0, -100, 22, lit(rose, { 'stroke-width': 7 })),
  ],
};

/**
 * The ribs bend outwards because their middle is pulled further than their ends: for 22 the ends
 * are at 11 and the pull at 37.4, while 0 gives a straight line. The caps come later and hide the
 * rib ends at -90 and -20.
 */
const paperLamp = (tone: Tone, fill: string) =>
  line('M0,-128 V-92 M0,-18 V-4', gold.deep, 4) +
  block(0, -96, 34, 10, 4, lit(gold)) +
  oval(0, -55, 40, 36, lit(tone, { fill })) +
  each([-22, 0, 22], (x) => line(`M${x * 0.5},-90 Q${x * 1.7},-55 ${x * 0.5},-20`, tone.deep, 2, { opacity: 0.5 })) +
  block(0, -24, 34, 10, 4, lit(gold)) +
  line('M-6,-12 v10 M0,-12 v12 M6,-12 v10', tone.deep, 3);
/**
 * Both looks keep the theme's tone for ribs and tassel and differ in the fill of the paper and in
 * what is on it: a star when dark, a smile when it glows.
 */
export const lantern: Plaything = {
  width: 86,
  height: 130,
  hangs: true,
  looks: [
    ({ cloth }) => paperLamp(cloth, shaded(cloth)) + star4(0, -56, 26, '#fff', 0.8),
    ({ cloth }) => paperLamp(cloth, down('#fffbe0', '#ffe98e', '#ffd25c')) + smile(0, -56, 34),
  ],
};

/**
 * The turn shifts the stars and the lines between them sideways, while the ball and its gleam
 * stay, which makes it seem to spin. Nothing cuts off what leaves the ball, so the shift must be
 * small against its radius of 37. The line repeats the places of the first three stars; change
 * both together.
 */
const ball = ({ cloth, wood }: Theme, turn: number) =>
  path('M-30,0 C-30,-12 -8,-12 -5,-22 H5 C8,-12 30,-12 30,0Z', lit(wood)) +
  outlined('M-30,-108 A46,46 0 1 0 34,-40', wood, 9, 5) +
  disc(0, -70, 37, lit(cloth)) +
  each(
    [
      [-18, -82, 22],
      [12, -62, 26],
      [-8, -50, 14],
      [16, -90, 12],
    ],
    ([x, y, size]) => star4(x + turn, y, size, '#fff6bf'),
  ) +
  line(`M${-18 + turn},-82 L${12 + turn},-62 L${-8 + turn},-50`, '#fff', 1.5, { opacity: 0.8 }) +
  gleam(-20, -96, 14, 6, 0.9);
/**
 * At rest first, then shifted to the left and to the right by 8.
 */
export const starGlobe: Plaything = {
  width: 104,
  height: 122,
  looks: [0, -8, 8].map((turn) => (theme) => ball(theme, turn)),
};

/**
 * A candle hangs on its y: the wax stands 22 above it, and the flame runs from 46 to 23 above. For
 * -46 that puts the tip at -92 and the foot at -69, just over the wax. The two curves of the flame
 * cancel out, 23 down and 23 up, so the shape closes. The places follow the arms drawn first and
 * have to move with them.
 */
const candles = (isLit: boolean, { cloth }: Theme) =>
  outlined('M0,-120 V-72 M-70,-46 Q-64,-16 0,-16 T70,-46 M0,-72 V-16', gold, 9, 5) +
  heart(0, -70, 26, lit(cloth, { 'stroke-width': 7 })) +
  knob(0, -10, 9, cloth) +
  each(
    [
      [-70, -46],
      [-28, -24],
      [28, -24],
      [70, -46],
    ],
    ([x, y]) =>
      block(x, y - 22, 13, 22, 4, lit(pearl)) +
      oval(x, y, 13, 5, lit(gold)) +
      (isLit ? path(`M${x},${y - 46} q12,14 0,23 q-12,-9 0,-23Z`, { fill: down('#fff6b0', '#ffb53f') }) : ''),
  );
/**
 * The list of looks comes from candles, which takes the flag first and the theme second;
 * beforeAndAfter relies on that order.
 */
export const chandelier: Plaything = {
  width: 170,
  height: 122,
  hangs: true,
  looks: beforeAndAfter(candles),
};
