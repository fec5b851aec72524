/** The things for the plain puzzle stages. */
import { around } from '../../art/arranged';
import { edged, flower, heart, star, star4 } from '../../art/motifs';
import { at, contour, disc, down, each, line, mirrored, onBothSides, oval, path, round, times } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { leafGreen, strawYellow, type Theme } from '../themes';
import { tree } from './garden';
import { block, gleam, inlaid, knob, lit, outlined, type Plaything, slot, smile, upTo } from './plaything';

/**
 * Parts drawn in these tones keep their colours whatever theme is passed; the theme's cloth, trim,
 * wood and wall colour the rest.
 */
const { gold, rose, sky, mint, peach, lilac, pink } = tones;
/**
 * The snow is nearly white, so the blue-grey line is what sets head and body off from a light
 * background and from each other.
 */
const SNOW: Tone = { light: '#ffffff', main: '#f4f9ff', deep: '#cfe0f8', line: '#8fa6cf' };

/** It leans to the left. */
export const fairyStaff: Plaything = {
  width: 170,
  height: 150,
  looks: [
    ({ cloth }) =>
      inlaid('M82,-8 L-32,-96', gold.line, 15, gold.light, 9) +
      line('M52,-30 l-12,-10 M26,-50 l-12,-10', cloth.main, 9) +
      knob(84, -8, 10, cloth) +
      at(
        -44,
        -104,
        1,
        -24,
        onBothSides(
          path('M10,8 C34,26 52,6 48,-16 C34,-6 22,-6 10,-4Z', {
            fill: down('#ffffff', cloth.light),
            stroke: cloth.line,
            'stroke-width': 2,
          }),
        ),
        star(0, -4, 66, lit(gold, { 'stroke-width': 5 })),
        heart(0, -4, 22, { fill: cloth.main }),
      ) +
      each(
        [
          [-72, -140, 20],
          [-2, -134, 16],
          [-70, -66, 14],
        ],
        ([x, y, size]) => star4(x, y, size, '#ffffff'),
      ),
  ],
};

/** A tree with a blanket in its shade. */
export const shadyTree: Plaything = {
  width: 250,
  height: 250,
  places: { shade: slot(22, -12, 90) },
  looks: [
    (theme) =>
      at(-34, -18, 1.08, 0, tree.looks[0]!(theme)) +
      path('M-74,-26 L88,-30 L120,-2 L-48,2Z', lit(theme.cloth)) +
      path('M-60,-20 L90,-23 L108,-7 L-48,-4Z', contour('#fff', 4, { 'stroke-dasharray': '10 7' })),
  ],
};

// A tower of rings.
const ring = (width: number, tone: Tone): Plaything => ({
  width,
  height: 38,
  looks: [
    () =>
      block(0, -37, width - 4, 36, 18, lit(tone)) +
      gleam(-width / 2 + 16, -31, width * 0.4, 7) +
      times(3, (i) => disc((i - 1) * width * 0.26, -12, 3.5, { fill: '#fff', opacity: 0.8 })),
  ],
});
/**
 * A ring's drawing is 4 narrower than its box and 36 high with corners of 18, so its ends are
 * fully round. The dots and the gleam follow the width: here the outer dots sit 190 * 0.26 = 49.4
 * from the middle.
 */
export const ringHuge = ring(190, rose);
export const ringLarge = ring(154, gold);
export const ringMiddle = ring(120, mint);
/**
 * The widths shrink from 190 over 154 and 120 to 88, so the sizes remain easy to tell apart and a
 * tower in the right order tapers evenly.
 */
export const ringSmall = ring(88, sky);
/**
 * The slots are 36 apart, exactly the height of a drawn ring, so stacked rings touch without a
 * gap. The lowest is at -22, slightly below the top of the foot at -24. A ring on the highest slot
 * reaches up to -167, close to the end of the post at -176, so a fifth would need a longer post.
 * The foot is painted after the post and hides its lower end.
 */
export const ringPost: Plaything = {
  width: 220,
  height: 210,
  places: {
    lowest: slot(0, -22, 40),
    low: slot(0, -58, 40),
    high: slot(0, -94, 40),
    highest: slot(0, -130, 40),
  },
  looks: [
    ({ wood, trim }) =>
      outlined('M0,-20 V-176', wood, 22, 17) +
      knob(0, -184, 20, trim) +
      smile(0, -184, 22) +
      block(0, -24, 214, 24, 12, lit(wood)) +
      gleam(-92, -20, 120, 5),
  ],
};

// Ladybirds.
const SPOTS: [x: number, y: number][] = [
  [-28, -46],
  [28, -46],
  [-20, -20],
  [20, -20],
  [-46, -28],
  [46, -28],
];
/**
 * Spots are taken from the front of the list, so its order decides which appear first: 1 gives the
 * upper left one, 2 the upper pair, 4 adds the lower pair, and 6 the outer ones. A number above 6
 * still shows six, since slice stops at the end of the list. Feelers and legs come before shell
 * and head, which cover their roots. Multiplying by side, -1 or 1, mirrors the feelers.
 */
const ladybug = (spots: number) =>
  each(
    [-1, 1],
    (side) =>
      line(`M${side * 12},-92 q${side * 4},-20 ${side * 18},-22`, '#5b3a5e', 5) + knob(side * 31, -114, 6, rose),
  ) +
  each([-40, 0, 40], (x) => oval(x, -3, 11, 6, { fill: '#5b3a5e' })) +
  path(
    'M-66,-18 C-66,-78 66,-78 66,-18 C56,4 -56,4 -66,-18Z',
    lit({ light: '#ff9aa0', main: '#fb6a7c', deep: '#e2486a', line: '#96274f' }),
  ) +
  line('M0,-62 V-4', '#96274f', 4) +
  each(SPOTS.slice(0, spots), ([x, y]) => disc(x, y, 10, { fill: '#5b3a5e' })) +
  gleam(-44, -54, 22, 7) +
  oval(0, -80, 34, 25, { fill: down('#7d5a86', '#5b3a5e') }) +
  oval(0, -76, 25, 18, { fill: '#ffe3d3' }) +
  smile(0, -80, 26);
/** A ladybird that has lost her spots, and gets them back one by one. */
export const spotlessBug: Plaything = {
  width: 150,
  height: 124,
  looks: upTo(6, ladybug),
};
export const spottedBug: Plaything = {
  width: 150,
  height: 124,
  looks: [() => ladybug(4) + flower(30, -98, 26, 0, pink)],
};

/**
 * The arms come first so that the body covers their inner ends, and the head follows the body
 * because the two balls overlap between -124 and -102. The head ends at -202, and the height of
 * 240 leaves 38 above it for something in the onHead slot, which lies 6 below the top of the head.
 * Eyes and cheeks are written for one side and mirrored; the mouth and the gleams are not.
 */
export const snowBody: Plaything = {
  width: 190,
  height: 240,
  places: { neck: slot(4, -62, 60), nose: slot(8, -124, 40), onHead: slot(0, -196, 60), belly: slot(0, -24, 50) },
  looks: [
    () =>
      onBothSides(line('M62,-70 L92,-112 M80,-96 l14,-2', '#a5765a', 7)) +
      oval(0, -62, 74, 62, lit(SNOW)) +
      oval(0, -152, 54, 50, lit(SNOW)) +
      onBothSides(
        oval(19, -162, 5.5, 7.5, { fill: '#5b4a72' }) +
          oval(17.5, -165, 2, 2.6, { fill: '#fff' }) +
          oval(32, -146, 8, 5, { fill: '#ff9ab8', opacity: 0.6 }),
      ) +
      line('M-12,-128 q12,9 24,0', '#5b4a72', 3.5) +
      gleam(-40, -188, 20, 9) +
      gleam(-56, -98, 24, 10),
  ],
};
/**
 * Three buttons 25 apart, measured from their own foot. In the belly slot of the snow body, at
 * -24, they come to -86, -61 and -36, evenly placed about the middle of the lower ball at -62.
 */
export const snowButtons: Plaything = {
  width: 50,
  height: 76,
  looks: [() => each([-62, -37, -12], (y) => knob(0, y, 10, lilac))],
};

/** Toys live here. */
export const toyShelf: Plaything = {
  width: 270,
  height: 150,
  places: { left: slot(-84, -20, 70), middle: slot(0, -20, 70), right: slot(84, -20, 70) },
  looks: [
    ({ cloth, trim, wood, wall }) =>
      block(0, -122, 262, 116, 16, lit(wood)) +
      each([-84, 0, 84], (x) => block(x, -108, 76, 90, 10, { fill: down(wall.deep, wall.main), ...edged(wood) })) +
      block(0, -134, 270, 20, 10, lit(cloth)) +
      each([-96, -48, 0, 48, 96], (x) => star(x, -124, 16, { fill: trim.light })) +
      each([-104, 104], (x) => block(x, -12, 26, 12, 5, lit(trim))),
  ],
};

// Homes.
export const fishBowl: Plaything = {
  width: 150,
  height: 136,
  places: { water: slot(0, -36, 60) },
  looks: [
    ({ trim }) =>
      path('M-44,-118 C-92,-84 -80,-6 -36,-4 H36 C80,-6 92,-84 44,-118Z', {
        fill: down('#ffffff', '#e4f5ff'),
        stroke: sky.line,
        'stroke-width': 3,
      }) +
      path('M-66,-76 q16,-9 33,0 t33,0 t33,0 t33,0 C72,-30 58,-9 34,-9 H-34 C-58,-9 -72,-30 -66,-76Z', {
        fill: down('#bfe6ff', '#8ccbf8'),
      }) +
      line('M-40,-10 q-10,-24 2,-44 M-28,-10 q6,-16 -2,-30 M44,-10 q8,-18 -2,-36', leafGreen.deep, 6) +
      each([-20, 0, 20, 32], (x) => oval(x, -11, 9, 5, lit(trim, { 'stroke-width': 1 }))) +
      block(0, -126, 100, 14, 7, { fill: down('#ffffff', '#d5ecfb'), ...edged(sky, 3) }) +
      line('M-58,-76 C-62,-56 -56,-36 -46,-26', '#fff', 7, { opacity: 0.8 }),
  ],
};
/**
 * The rows go from top to bottom and their order matters: they start 24 to 26 apart but are 30
 * high, so each lower row overlaps the rim of the one above. The gleam grows with its row, from
 * about 22 long on the top row of 62 to about 45 on the widest of 126. The door is painted after
 * the rows because it lies across the lower ones.
 */
export const beehive: Plaything = {
  width: 140,
  height: 146,
  places: { door: slot(0, -22, 50) },
  looks: [
    () =>
      line('M0,-138 v-6', strawYellow.line, 8) +
      each(
        [
          [-130, 62],
          [-106, 96],
          [-80, 120],
          [-54, 126],
          [-28, 108],
        ],
        ([y, width]) => block(0, y, width, 30, 15, lit(gold)) + gleam(-width / 2 + 14, y + 5, width * 0.36, 5),
      ) +
      disc(0, -36, 25, { fill: down('#8a5528', '#b5763a'), ...edged(gold, 3) }) +
      path('M40,-62 c10,0 14,8 12,18 c-2,8 -10,8 -12,0Z', { fill: down('#ffe08a', '#ffb53d') }),
  ],
};
/**
 * The dark hollow comes first, and the straw in front covers its lower half, which makes the nest
 * look deep. The nine stalks start at -62 and go in steps of 15 to 58; Math.abs(i - 4) raises them
 * from -34 in the middle to -38 at both ends, so they follow the curve of the rim.
 */
export const cosyNest: Plaything = {
  width: 160,
  height: 70,
  places: { middle: slot(0, -36, 70) },
  looks: [
    () =>
      oval(0, -42, 62, 15, { fill: down('#b98257', '#d8a372') }) +
      path('M-74,-44 C-70,8 70,8 74,-44 C50,-26 -50,-26 -74,-44Z', lit(strawYellow)) +
      times(9, (i) =>
        line(`M${-62 + i * 15},${-34 - Math.abs(i - 4)} q8,10 18,6`, strawYellow.line, 2.5, { opacity: 0.7 }),
      ) +
      each(
        [
          [-70, -44, -30],
          [72, -42, 24],
        ],
        ([x, y, turn]) => at(x, y, 0.7, turn, oval(0, -8, 8, 16, lit(leafGreen))),
      ),
  ],
};
/**
 * The scallops under the roof run from right to left, and their widths of 30, four times 31 and 30
 * add up to 184, the distance from 92 to -92. Change one and another has to make up for it, or the
 * edge misses the left corner. The planks are drawn across the whole wall, and the doorway painted
 * after them covers their middle. The bone is drawn at double size round its own centre and halved
 * on the roof.
 */
export const kennel: Plaything = {
  width: 190,
  height: 190,
  places: { door: slot(0, -8, 70) },
  looks: [
    ({ cloth, trim, wood }) =>
      block(0, -114, 146, 110, 8, lit(wood)) +
      each([-88, -62, -36], (y) => line(`M-70,${y} H70`, wood.deep, 2, { opacity: 0.7 })) +
      path('M-46,-6 V-70 C-46,-116 46,-116 46,-70 V-6Z', {
        fill: down(wood.line, wood.deep),
        stroke: trim.deep,
        'stroke-width': 5,
      }) +
      path(
        'M-92,-100 L0,-186 L92,-100 q-15,13 -30,0 q-15,13 -31,0 q-15,13 -31,0 q-15,13 -31,0 q-15,13 -31,0 q-15,13 -30,0Z',
        lit(cloth),
      ) +
      at(
        0,
        -136,
        0.5,
        0,
        block(0, -18, 64, 32, 14, { fill: '#fff' }),
        each(
          [
            [-34, -18],
            [-34, 14],
            [34, -18],
            [34, 14],
          ],
          ([x, y]) => disc(x, y, 15, { fill: '#fff' }),
        ),
      ),
  ],
};

// What grows.
const pot = ({ cloth, trim }: Theme) =>
  path('M-52,-64 H52 L40,0 H-40Z', lit(cloth)) +
  block(0, -78, 120, 22, 10, lit(cloth)) +
  gleam(-46, -73, 54) +
  heart(0, -30, 28, { fill: trim.light });
/**
 * A plain string rather than a function, as it takes nothing from the theme. In the growing pot it
 * comes first and the pot last, so that the rim, which starts at -78, hides the front half of the
 * earth and the foot of whatever grows in it.
 */
const earth = oval(0, -78, 50, 10, { fill: down('#a8714f', '#8a563c') });
/**
 * y is where the pair meets the stem, and size stretches the leaves from that point. With -124 and
 * 0.9 the tip lies at 46.8,-129.4. The size goes into the path's numbers instead of a scaling, so
 * the outline is equally thick on small and large leaves.
 */
const leaves = (y: number, size: number) =>
  onBothSides(
    path(
      `M0,${y} C${14 * size},${y - 26 * size} ${44 * size},${y - 24 * size} ${52 * size},${y - 6 * size} C${34 * size},${y + 8 * size} ${14 * size},${y + 6 * size} 0,${y}Z`,
      lit(leafGreen),
    ),
  );
/** Earth, a seed in it, a sprout, and a sunflower. */
export const growingPot: Plaything = {
  width: 170,
  height: 280,
  looks: [
    (theme) => earth + pot(theme),
    (theme) =>
      earth +
      oval(0, -86, 24, 12, { fill: down('#b98260', '#9a6246') }) +
      path('M0,-100 c-8,6 -8,14 0,17 c8,-3 8,-11 0,-17Z', lit(strawYellow)) +
      pot(theme),
    (theme) => earth + line('M0,-80 V-128', leafGreen.deep, 9) + leaves(-124, 0.9) + pot(theme),
    (theme) =>
      earth +
      line('M0,-80 V-190', leafGreen.deep, 10) +
      leaves(-112, 1) +
      around(0, -214, 14, path('M-11,-34 C-16,-58 0,-66 0,-66 C0,-66 16,-58 11,-34Z', lit(gold))) +
      disc(0, -214, 38, { fill: round(['#d99a62', '#b06f45']), stroke: '#8a4f31', 'stroke-width': 3 }) +
      smile(0, -216, 46, '#5f3220') +
      pot(theme),
  ],
};
/**
 * The bag and its ruffled top are two shapes that meet at -66, and the string is drawn over that
 * seam to hide it. The pale label comes next and the three seeds last, since they lie on it.
 */
export const seedBag: Plaything = {
  width: 78,
  height: 92,
  looks: [
    ({ cloth, trim }) =>
      path('M-32,-66 C-42,-30 -40,0 0,0 C40,0 42,-30 32,-66Z', lit(cloth)) +
      path('M-30,-66 L-36,-86 L-18,-80 L0,-88 L18,-80 L36,-86 L30,-66Z', lit(cloth)) +
      line('M-31,-66 H31', trim.deep, 7) +
      oval(0, -32, 23, 22, { fill: '#fff9ea' }) +
      each(
        [
          [-8, -34, -20],
          [8, -36, 16],
          [0, -22, 0],
        ],
        ([x, y, turn]) => at(x, y, 0.8, turn, path('M0,-9 c-7,5 -7,13 0,16 c7,-3 7,-11 0,-16Z', lit(strawYellow))),
      ),
  ],
};

/**
 * Both looks of the door begin with this frame, so whatever they draw later lies over it. The arch
 * peaks at -250, because a curve with both control points at -270 gets three quarters of the way
 * there from -190. The opening inside is 78 wide on either side and peaks at -231, leaving a band
 * of 18 to 19. Its path is written out in both looks and has to stay the same in both, or the
 * opening would change shape when the door opens.
 */
const frame = ({ wood, trim }: Theme) =>
  path('M-96,0 V-190 C-96,-270 96,-270 96,-190 V0Z', lit(wood)) +
  star(0, -232, 34, lit(gold)) +
  each([-74, 74], (x) => heart(x, -212, 20, { fill: trim.main }));
/** A locked door; behind it all friends wait with a surprise. */
export const partyDoor: Plaything = {
  width: 210,
  height: 262,
  looks: [
    (theme) =>
      frame(theme) +
      path('M-78,0 V-186 C-78,-246 78,-246 78,-186 V0Z', lit(theme.cloth)) +
      each([-34, 34], (x) =>
        block(x, -92, 50, 76, 10, { fill: theme.cloth.light, stroke: theme.cloth.deep, 'stroke-width': 3 }),
      ) +
      heart(0, -158, 62, lit(theme.trim, { 'stroke-width': 4 })) +
      disc(0, -164, 8, { fill: theme.trim.line }) +
      line('M0,-162 v16', theme.trim.line, 7),
    (theme) =>
      frame(theme) +
      path('M-78,0 V-186 C-78,-246 78,-246 78,-186 V0Z', { fill: down('#fff6c9', '#ffe7f2', '#ffd0e4') }) +
      each(
        [
          [-50, -150, pink],
          [0, -176, sky],
          [48, -146, gold],
        ],
        ([x, y, tone]) =>
          line(`M${x},${y + 20} L0,-40`, tone.deep, 2) + oval(x, y, 20, 25, lit(tone)) + gleam(x - 9, y - 14, 8),
      ) +
      each(
        [
          [-42, 0.62, peach],
          [42, 0.62, lilac],
          [0, 0.76, rose],
        ],
        ([x, size, tone]) =>
          at(
            x,
            0,
            size,
            0,
            onBothSides(oval(24, -88, 11, 20, lit(tone)) + line('M26,-36 L46,-70', tone.main, 13)),
            oval(0, -22, 27, 26, lit(tone)),
            oval(0, -60, 36, 32, lit(tone)),
            smile(0, -60, 40),
            path('M-15,-92 L0,-124 L15,-92Z', lit(mint)),
          ),
      ) +
      mirrored(path('M78,0 L104,8 V-176 L78,-196Z', lit(theme.cloth))) +
      each(
        [
          [-56, -206, '#ff8ab2'],
          [-20, -216, '#7fd6f5'],
          [26, -212, '#ffd25c'],
          [60, -196, '#9be3b4'],
        ],
        ([x, y, color]) => star4(x, y, 20, color),
      ),
  ],
};
