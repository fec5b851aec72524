/** Things by the sea and under it. */
import { edged, heart, pale, star, star4 } from '../../art/motifs';
import {
  at,
  disc,
  down,
  each,
  group,
  line,
  mirrored,
  moved,
  oval,
  path,
  ring,
  scaled,
  times,
  turned,
} from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import type { Theme } from '../themes';
import {
  behindDoor,
  berth,
  block,
  board,
  gleam,
  hollow,
  INK,
  inlaid,
  knob,
  lit,
  outlined,
  type Plaything,
  slot,
  smile,
  top,
} from './plaything';

/**
 * Builds playthings as plain data: a size, named places where wanted, and pictures that are
 * functions from a theme to SVG text. Helpers such as tank, pane and heap draw what the pictures
 * of one thing share, so that only the changing part differs between them. Strings are joined in
 * painting order, so later pieces cover earlier ones, and many seams are hidden that way. Nothing
 * here keeps state: which picture shows is decided by the caller.
 */
const { gold, mint, pearl, pink, rose, sky, lilac, peach } = tones;
/**
 * It is separate from the sand in sea.ts, whose colours differ slightly, so a change here does not
 * reach the castle or the beds there.
 */
const SAND: Tone = { light: '#fff3cf', main: '#fbdfa4', deep: '#ecbd76', line: '#a9723a' };
const WEED: Tone = { light: '#c9f5dc', main: '#7fdcb4', deep: '#45b795', line: '#25796c' };

/** A deck chair in stripes. */
export const lounger: Plaything = {
  width: 190,
  height: 108,
  places: { cushion: berth(-6, -40, 170) },
  looks: [
    ({ cloth, trim, wood }) =>
      outlined('M-66,-8 L66,-44 M62,-4 L-10,-44', wood, 13, 9) +
      path('M-88,-100 L-66,-104 C-52,-60 -30,-40 10,-40 H86 V-22 H8 C-46,-22 -70,-54 -88,-100Z', lit(cloth)) +
      path('M-79,-78 L-57,-82 L-48,-64 L-70,-58Z M-40,-48 L-24,-42 L-30,-26 L-50,-36Z M8,-40 H30 V-22 H8Z', {
        fill: trim.light,
        opacity: 0.95,
      }) +
      path('M52,-40 H72 V-22 H52Z', { fill: trim.light, opacity: 0.95 }) +
      at(-80, -92, 1, -20, block(0, -13, 34, 24, 11, lit(trim))) +
      gleam(16, -38, 50, 4),
  ],
};

/**
 * The outer ribs are shorter, to follow the dome: at x 0 the rib ends at -80, at x 34 it ends at
 * -(80 - 11.9) = -68.1. The minus sign stands in the text before the number, so that number must
 * stay positive. The open picture squashes this half to 0.94 and lifts it by 34, which takes its
 * top from -88 to about -117, inside the height of 124.
 */
const valve = (tone: Tone) =>
  path('M-56,-30 C-62,-66 -34,-88 0,-88 C34,-88 62,-66 56,-30 Q0,-14 -56,-30Z', lit(tone)) +
  each([-34, -17, 0, 17, 34], (x) =>
    line(`M${x * 0.5},-24 Q${x * 0.9},-52 ${x * 1.05},-${80 - Math.abs(x) * 0.35}`, tone.deep, 3.5, { opacity: 0.7 }),
  );
/**
 * It must be painted after the upper half: its edge lies a pixel or two above the lower edge of
 * the closed one, which hides the seam. In the open picture it covers the bottom of the recess in
 * the same way.
 */
const lowerValve = (tone: Tone) => path('M-58,-32 Q0,-14 58,-32 C56,-8 34,0 0,0 C-34,0 -56,-8 -58,-32Z', lit(tone));
/** It opens and shows what is in it. */
export const giantClam: Plaything = {
  width: 126,
  height: 124,
  places: { inside: behindDoor(top(-30, 76, 34)) },
  looks: [
    ({ cloth }) => valve(cloth) + lowerValve(cloth) + smile(0, -18, 30),
    ({ cloth, trim }) =>
      moved(0, -34, group({ transform: 'scale(1 0.94)' }, valve(cloth))) +
      path('M-50,-64 Q0,-48 50,-64 L54,-32 Q0,-14 -54,-32Z', hollow(trim)) +
      oval(0, -34, 46, 10, { fill: '#fff', opacity: 0.6 }) +
      lowerValve(cloth) +
      smile(0, -14, 30),
  ],
};

/**
 * The height is that of the peak, while the foot stays 144 wide, so digging makes the heap flatter
 * and not smaller: 52, then 34, then 20. The grains keep their fixed spots and do not sink with
 * it. The height must be positive, because the path writes its own minus signs.
 */
const heap = (height: number) =>
  path(`M-72,0 C-56,-${height * 0.3} -36,-${height} 0,-${height} C36,-${height} 56,-${height * 0.3} 72,0Z`, lit(SAND)) +
  each(
    [
      [-30, -8],
      [12, -14],
      [36, -7],
      [-8, -24],
    ],
    ([x, y]) => oval(x, y, 4, 2.4, { fill: SAND.deep }),
  );
/** Something is buried here: the player must dig twice. */
export const sandHeap: Plaything = {
  width: 150,
  height: 92,
  looks: [
    ({ cloth }) =>
      line('M0,-46 V-88', '#c98f67', 5) +
      path('M2,-88 L34,-78 L2,-66Z', lit(cloth)) +
      heap(52) +
      line('M-12,-34 L12,-20 M12,-34 L-12,-20', rose.main, 6),
    () => heap(34) + path('M-28,-29 Q0,-6 28,-29 Q0,-39 -28,-29Z', { fill: down('#c98f55', '#e2ae6c') }),
    () =>
      heap(20) +
      oval(0, -15, 42, 11, { fill: down('#b87f4c', '#dca768') }) +
      each(
        [
          [-20, -34, 18],
          [14, -42, 24],
          [30, -26, 14],
        ],
        ([x, y, size]) => star4(x, y, size, '#fff8c8'),
      ),
  ],
};

/**
 * It is drawn around 0, 0 with its head to the right, and only then placed. The tail comes first
 * so that the body covers its root. To make it look left, the aquarium mirrors a fish that is
 * still at 0, 0 and moves it afterwards; mirroring one already placed would also throw it to the
 * other side of the middle.
 */
const swimmer = (x: number, y: number, size: number, tone: Tone, turn = 0) =>
  at(
    x,
    y,
    size,
    turn,
    path('M-14,0 L-28,-11 Q-23,0 -28,11Z', lit(tone)),
    oval(0, 0, 17, 12, lit(tone)),
    oval(8, -2, 2.6, 3.4, { fill: INK }),
    line('M-2,-9 Q-6,0 -2,9', '#fff', 3, { opacity: 0.8 }),
  );
/**
 * What is passed in is painted over the sand and the weed but under the shine and the two rims,
 * which puts it behind the glass. Nothing clips it, so it has to stay within x -78 to 78 and
 * roughly y -105 to -22, where the rims begin.
 */
const tank = ({ cloth, wood }: Theme, ...inside: string[]) =>
  each([-54, 54], (x) => block(x, -14, 20, 14, 5, lit(wood))) +
  block(0, -112, 156, 102, 18, { fill: down('#e3f9ff', '#bdeaf8', '#9fd9f2'), ...edged(cloth) }) +
  path('M-74,-34 Q-40,-46 0,-36 T74,-38 V-26 Q74,-14 60,-14 H-60 Q-74,-14 -74,-26Z', { fill: SAND.main }) +
  each([-50, 44], (x) => line(`M${x},-34 q-9,-14 0,-26 q8,-12 0,-24 M${x + 13},-34 q7,-12 0,-22`, WEED.main, 6)) +
  inside.join('') +
  line('M-62,-96 V-56', '#fff', 6, { opacity: 0.7 }) +
  block(0, -120, 164, 15, 7, lit(cloth)) +
  block(0, -22, 164, 12, 6, lit(cloth));
/** The fish change places when the player knocks. */
export const aquarium: Plaything = {
  width: 168,
  height: 122,
  places: { lid: board(-118, 140, 28) },
  looks: [
    (theme) => tank(theme, swimmer(-18, -70, 1, gold), swimmer(30, -54, 0.8, pink), swimmer(12, -88, 0.6, lilac)),
    (theme) =>
      tank(
        theme,
        moved(22, -72, mirrored(swimmer(0, 0, 1, gold, -8))),
        moved(-26, -56, mirrored(swimmer(0, 0, 0.8, pink, 6))),
        swimmer(-8, -90, 0.6, lilac),
        each(
          [
            [48, -86, 5],
            [54, -70, 3.4],
            [42, -62, 3],
            [-4, -68, 4],
          ],
          ([x, y, r]) => disc(x, y, r, { fill: '#fff', 'fill-opacity': 0.5, stroke: '#fff', 'stroke-width': 1.5 }),
        ),
      ),
  ],
};

/**
 * The belly replaces the fill that the tone would give, while the outline stays. The arms are
 * painted first, so the hem hides their upper ends. Each bends one way and then back by the same
 * amount, and the inner ones are longer: at x 9 an arm ends at -56 + 26 + 20.4 = -9.6, at x 24 at
 * -15.6.
 */
const jelly = (tone: Tone, belly: string) =>
  line('M0,-150 V-104', gold.deep, 4) +
  each(
    [
      [-24, 6],
      [-9, -5],
      [9, 5],
      [24, -6],
    ],
    ([x, bend]) => line(`M${x},-56 q${bend},14 0,26 q${-bend},12 0,${24 - Math.abs(x) * 0.4}`, tone.main, 6),
  ) +
  path(
    'M-42,-52 C-46,-108 46,-108 42,-52 q-10,9 -21,0 q-10,9 -21,0 q-10,9 -21,0 q-10,9 -21,0Z',
    lit(tone, { fill: belly }),
  ) +
  gleam(-24, -88, 12, 8, 0.9) +
  smile(0, -66, 34);
/**
 * Both pictures use the same shape and differ only in fill and stars, so the lamp does not jump
 * when it is lit.
 */
export const jellyLamp: Plaything = {
  width: 92,
  height: 152,
  hangs: true,
  looks: [
    ({ cloth }) => jelly(cloth, pale(cloth)),
    ({ cloth }) =>
      jelly(cloth, down('#fffbe0', '#fff0a8', cloth.light)) +
      each(
        [
          [-36, -104, 16],
          [36, -98, 20],
          [40, -40, 13],
        ],
        ([x, y, size]) => star4(x, y, size, '#fff8c8'),
      ),
  ],
};

/**
 * The swap to pink keeps the star from vanishing against the green. It compares objects, not
 * colours: a theme whose trim is a copy of mint would not be caught. The tallest blade comes last
 * and stands in front, and the sand then covers all the roots.
 */
export const seaweed: Plaything = {
  width: 96,
  height: 150,
  looks: [
    ({ trim }) =>
      each(
        [
          [-26, 96, -1],
          [24, 112, 1],
          [0, 144, -1],
        ],
        ([x, height, side]) => {
          // The foot is 20 wide and the side flips only the bend. For x 24, height 112 and side 1
          // it runs from 15,0 by way of 2,-33.6 and 48,-67.2 to the tip at 24,-112, then back to
          // 35,0.
          const blade = `M${x - 9},0 C${x - 22 * side},-${height * 0.3} ${x + 24 * side},-${height * 0.6} ${x},-${height} C${x + 38 * side},-${height * 0.55} ${x - 4 * side},-${height * 0.3} ${x + 11},0Z`;
          return path(blade, lit(WEED));
        },
      ) +
      oval(0, -2, 40, 6, lit(SAND)) +
      star(26, -10, 24, lit(trim === mint ? pink : trim)) +
      knob(-26, -9, 8, pearl),
  ],
};

/**
 * Four bars through the hub make eight handles, 45 degrees apart. The second picture turns by
 * 22.5, half a gap, which shows best; a turn of 45 would put the handles back on each other's
 * places. The stand is outside the turned group and stays upright.
 */
const wheel = ({ trim, wood }: Theme, turn: number) =>
  path('M-22,0 L-12,-40 H12 L22,0Z', lit(wood)) +
  at(
    0,
    -78,
    1,
    turn,
    times(4, (i) => turned(i * 45, outlined('M0,-58 V58', wood, 11, 7) + knob(0, -57, 7, trim) + knob(0, 57, 7, trim))),
    ring(0, 0, 38, wood.line, 17),
    ring(0, 0, 38, wood.main, 12),
    ring(0, 0, 40, wood.light, 3),
    knob(0, 0, 15, gold),
    star(0, 0, 16, { fill: '#fff' }),
  );
/** A ship's wheel. */
export const helm: Plaything = {
  width: 142,
  height: 146,
  looks: [(theme) => wheel(theme, 0), (theme) => wheel(theme, 22.5)],
};

/** Shells that ring: the smaller, the higher. */
const chime = (size: number, tone: Tone): Plaything => ({
  width: 64 * size,
  height: 60 + 66 * size,
  hangs: true,
  looks: [
    () =>
      line(`M0,${-60 - 66 * size} V${-62 * size}`, gold.deep, 4) +
      scaled(
        size,
        path(
          'M-7,-66 H7 C28,-54 34,-34 28,-14 q-7,10 -14,0 q-7,10 -14,0 q-7,10 -14,0 q-7,10 -14,0 C-34,-34 -28,-54 -7,-66Z',
          lit(tone),
        ),
        each([-18, 0, 18], (x) => line(`M${x * 0.2},-60 Q${x * 0.9},-40 ${x},-18`, '#fff', 3.5, { opacity: 0.75 })),
        knob(0, -5, 6, gold),
      ),
  ],
});
/**
 * The string takes 60 of the height whatever the size, so this one is 60 + 52.8 = 112.8 high. It
 * is not scaled with the shell, which keeps it equally thick on all three, and it runs on behind
 * the shell to hide its end.
 */
export const smallChime = chime(0.8, pink);
export const middleChime = chime(1.1, gold);
export const largeChime = chime(1.45, sky);

/**
 * The rivets sit 54 from the centre, between the glass at 46 and the rim at 61. Whatever looks in
 * is not clipped, so it must stay within 46 of 0,-62.
 */
const pane = ({ cloth, wood }: Theme, ...outside: string[]) =>
  disc(0, -62, 61, lit(wood)) +
  times(8, (i) => at(0, -62, 1, i * 45 + 22.5, knob(0, -54, 4.4, gold))) +
  disc(0, -62, 46, { fill: down('#d3f5ff', '#a5def5', '#86c6ee'), ...edged(cloth) }) +
  outside.join('') +
  line('M-32,-78 Q-26,-94 -12,-98', '#fff', 6, { opacity: 0.8 });
/** Each time another character looks in. */
export const porthole: Plaything = {
  width: 126,
  height: 126,
  looks: [
    (theme) => pane(theme, swimmer(-6, -66, 0.9, peach), swimmer(14, -42, 0.5, pink)),
    (theme) => pane(theme, path('M-22,-24 C-30,-84 30,-84 22,-24 Q0,-14 -22,-24Z', lit(lilac)), smile(0, -52, 34)),
    (theme) =>
      pane(
        theme,
        path('M-40,-46 C-30,-76 24,-80 40,-56 C34,-34 -24,-30 -40,-46Z', lit(sky)),
        oval(18, -60, 3.4, 4.4, { fill: INK }),
        line('M22,-48 Q30,-46 34,-52', INK, 3),
        oval(4, -44, 22, 6, { fill: '#fff', opacity: 0.7 }),
      ),
  ],
};

/** It hangs between its own two posts. */
export const hammock: Plaything = {
  width: 250,
  height: 150,
  places: { net: berth(0, -50, 150) },
  looks: [
    ({ cloth, trim, wood }) =>
      each(
        [-1, 1],
        (side) =>
          outlined(`M${side * 112},-4 L${side * 100},-138`, wood, 15, 11) +
          knob(side * 100, -140, 9, trim) +
          line(`M${side * 100},-120 L${side * 66},-86`, gold.deep, 5),
      ) +
      path('M-72,-92 C-46,-44 46,-44 72,-92 C60,-18 -60,-18 -72,-92Z', lit(cloth)) +
      line('M-56,-62 C-30,-30 30,-30 56,-62', trim.light, 6) +
      times(9, (i) => {
        const x = -48 + i * 12;
        // The tufts follow the sagging trim line: the middle one, i 4, starts at -38 and the outer
        // ones at -38 - 16 * 1.5 = -62. The 4 is the middle of nine, so another count needs
        // another number here and in x.
        return line(`M${x},${-38 - (i - 4) ** 2 * 1.5} v11`, trim.main, 4);
      }) +
      at(-50, -78, 1, 34, block(0, -14, 40, 24, 12, lit(pearl))) +
      heart(4, -44, 15, { fill: '#fff', opacity: 0.9 }),
  ],
};

/**
 * All the horns are one path, so that the inner stroke covers the outline where they fork; drawn
 * one by one, they would cut across each other. The slots of the stand are set by hand and have to
 * move with the tips.
 */
const CORAL_HORNS =
  'M0,0 V-62 M0,-18 Q-24,-24 -26,-62 M0,-30 Q26,-36 26,-78 M-25,-42 Q-42,-46 -42,-62 M25,-54 Q40,-58 42,-74 M0,-56 Q-4,-74 -8,-86';
/** Hats and ribbons hang on it. */
export const coralStand: Plaything = {
  width: 112,
  height: 114,
  places: { left: slot(-34, -62, 50), right: slot(34, -72, 50) },
  looks: [
    () =>
      at(
        0,
        -14,
        1.05,
        0,
        inlaid(CORAL_HORNS, rose.line, 18, rose.light, 14),
        line(CORAL_HORNS, '#fff', 4, { transform: 'translate(-2 -2)', opacity: 0.7 }),
      ) + oval(0, -8, 34, 9, lit(SAND)),
  ],
};
