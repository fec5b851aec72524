/** Plants and things that stand outside. */
import { edged, flower, heart, star4 } from '../../art/motifs';
import { at, disc, down, each, line, onBothSides, oval, path, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { leafGreen, type Theme } from '../themes';
import { block, gleam, inlaid, knob, lit, type Plaything, seat, slot, smile } from './plaything';

/**
 * Draws plants and garden things as SVG text, with shapes joined in the order they are painted,
 * from back to front. Things that change build both looks from shared helpers: leaf and pot for
 * the plant, crown for the tree, bowls for the fountain. Two of these helpers are constants
 * declared below their users, which works because the looks call them when drawing and not while
 * the module loads. The checks against mint compare objects, so a theme has to hold the very tone
 * from tones, not a copy, for fruit and flowers to stand out from the leaves.
 */
const { gold, mint, sky } = tones;

/** The colour of flowers and fruit, which must not be that of leaves. */
const ripe = ({ cloth, trim }: Theme) => (trim === mint ? cloth : trim);

/**
 * The plant adds the pot last, because its rim, from -44 to -30, has to hide the point at -40
 * where the stem and the leaves begin.
 */
const pot = ({ cloth, trim }: Theme) =>
  path('M-28,-36 H28 L21,0 H-21Z', lit(cloth)) +
  block(0, -44, 66, 14, 6, lit(cloth)) +
  gleam(-24, -41, 30, 4) +
  heart(0, -17, 15, { fill: trim.light });
/**
 * The leaf is drawn upright with its root at 0, 0, and then placed at the rim of the pot and
 * turned, so it turns about its root. The outline is made of shares of the length: for 60 the
 * sides bulge towards 16.8 and the tip is at -60. The length must be positive, since the minus
 * signs stand in the text and a second one would break the path. Opposite turns give a matching
 * pair.
 */
const leaf = (turn: number, length: number) =>
  at(
    0,
    -40,
    1,
    turn,
    path(
      `M0,0 C-${length * 0.28},-${length * 0.3} -${length * 0.2},-${length * 0.8} 0,-${length} C${length * 0.2},-${length * 0.8} ${length * 0.28},-${length * 0.3} 0,0Z`,
      lit(leafGreen),
    ),
    line(`M0,-6 V-${length * 0.78}`, '#fff', 2, { opacity: 0.6 }),
  );

/** A bud, then in flower: it needs water. */
export const plant: Plaything = {
  width: 104,
  height: 142,
  looks: [
    (theme) =>
      leaf(-58, 46) +
      leaf(58, 46) +
      leaf(-28, 60) +
      leaf(28, 60) +
      line('M0,-40 V-96', leafGreen.deep, 6) +
      path('M0,-116 C-14,-106 -12,-92 0,-90 C12,-92 14,-106 0,-116Z', lit(ripe(theme))) +
      pot(theme),
    (theme) =>
      leaf(-66, 56) +
      leaf(66, 56) +
      leaf(-34, 72) +
      leaf(34, 72) +
      line('M0,-40 V-100 M0,-62 Q-24,-74 -30,-88 M0,-62 Q24,-74 30,-88', leafGreen.deep, 6) +
      flower(-32, -94, 40, -10, ripe(theme)) +
      flower(32, -94, 40, 10, ripe(theme)) +
      flower(0, -114, 54, 0, theme.cloth === mint ? tones.pink : theme.cloth) +
      pot(theme),
  ],
};

/** Without fruit after it was shaken. */
export const tree: Plaything = {
  width: 170,
  height: 214,
  looks: [
    (theme) =>
      crown(theme) +
      each(
        [
          [-42, -128],
          [2, -160],
          [44, -124],
          [-8, -108],
          [30, -178],
        ],
        ([x, y]) => knob(x, y, 11, ripe(theme)) + line(`M${x},${y - 10} q3,-6 8,-6`, leafGreen.line, 2.5),
      ),
    (theme) => crown(theme),
  ],
};
/**
 * Both looks of the tree start with this, and the fruit is laid over it. The looks must go on
 * calling it from inside a function: listing crown itself in looks would read the constant before
 * it is set and throw on loading.
 */
const crown = ({ wood }: Theme) =>
  path('M-14,0 C-8,-20 -8,-60 -12,-84 H14 C10,-60 10,-20 18,0 Q2,-8 -14,0Z', lit(wood)) +
  path(
    'M-76,-118 C-88,-150 -62,-172 -48,-168 C-44,-202 -4,-214 12,-200 C36,-212 62,-192 58,-168 C82,-164 88,-132 72,-116 C66,-88 32,-82 16,-90 C0,-76 -30,-78 -38,-92 C-56,-86 -74,-98 -76,-118Z',
    lit(leafGreen),
  ) +
  line('M-56,-140 q6,-14 18,-14 M-16,-186 q10,-10 22,-6 M38,-160 q10,-6 18,2', '#fff', 7, { opacity: 0.5 });

/**
 * The handle and spout come first so that the body covers their lower ends. The sprinkling head is
 * drawn around 0 and then turned by 28, which matches the lean of the spout: its middle line goes
 * 19 right and 36 up. The dark opening spans -28 to 22, exactly the upper edge of the body.
 */
export const wateringCan: Plaything = {
  width: 92,
  height: 70,
  looks: [
    ({ cloth, trim }) =>
      line('M-14,-42 C-16,-70 -46,-66 -42,-36 C-40,-22 -34,-14 -26,-12', trim.deep, 7) +
      path('M18,-16 L36,-48 L44,-44 L24,-4Z', lit(cloth)) +
      at(40, -48, 1, 28, block(0, -6, 26, 10, 5, lit(trim))) +
      path('M-28,-44 H22 L26,0 H-32Z', lit(cloth)) +
      oval(-3, -44, 25, 6, { fill: cloth.line, opacity: 0.55 }) +
      line('M-31,-10 H25', trim.main, 6) +
      flower(-4, -25, 24),
  ],
};

/**
 * Just the cap takes its colour from the theme; the stem keeps its cream. The stem starts at -44,
 * slightly above the ends of the cap at -42, and is covered by it. Spots are flattened to 0.85 of
 * their width, so a radius of 11 becomes 9.35 in height. The seat at -78 lies a little below the
 * top of the cap, at about -85.
 */
export const mushroom: Plaything = {
  width: 100,
  height: 92,
  places: { seat: seat(0, -78, 64) },
  looks: [
    ({ cloth }) =>
      path('M-20,-44 C-16,-20 -26,-8 -22,0 H22 C26,-8 16,-20 20,-44Z', {
        fill: down('#fffdf5', '#ffeeda'),
        stroke: '#b08a6c',
        'stroke-width': 2,
      }) +
      path('M-48,-42 C-48,-100 48,-100 48,-42 C30,-32 -30,-32 -48,-42Z', lit(cloth)) +
      each(
        [
          [-26, -56, 9],
          [2, -72, 11],
          [28, -54, 8],
          [4, -46, 5],
        ],
        ([x, y, r]) => oval(x, y, r, r * 0.85, { fill: '#fff', opacity: 0.95 }),
      ) +
      smile(0, -20, 28),
  ],
};

/** Dry, then splashing. */
export const fountain: Plaything = {
  width: 170,
  height: 152,
  places: { basin: slot(0, -36, 76) },
  looks: [
    (theme) => bowls(theme),
    (theme) =>
      onBothSides(
        line('M0,-134 C16,-156 40,-138 40,-92 M34,-92 C46,-98 62,-80 60,-44', sky.main, 7, { opacity: 0.8 }),
      ) +
      bowls(theme) +
      onBothSides(line('M0,-130 C10,-148 26,-134 28,-96', '#fff', 4, { opacity: 0.9 })) +
      each(
        [
          [-66, -70],
          [66, -74],
          [-24, -140],
          [26, -142],
        ],
        ([x, y]) => star4(x, y, 15, '#ffffff'),
      ),
  ],
};
/**
 * The splashing look paints its blue jets before this and the white ones after it, so water seems
 * to fall both behind and in front. Within it, the lower water surface comes after the column and
 * covers its foot. The hearts follow the bowl in a shallow arc: x runs from -52 to 52 in steps of
 * 26, and y goes -24, -22, -20, -22, -24.
 */
const bowls = ({ cloth, trim, wood }: Theme) =>
  knob(0, -124, 10, gold) +
  path('M-9,-114 H9 L12,-40 H-12Z', lit(wood)) +
  path('M-46,-94 H46 C42,-74 18,-70 0,-70 C-18,-70 -42,-74 -46,-94Z', lit(trim)) +
  oval(0, -94, 46, 8, { fill: down('#e5f5ff', sky.light), ...edged(trim) }) +
  path('M-80,-46 H80 C78,-10 56,0 30,0 H-30 C-56,0 -78,-10 -80,-46Z', lit(cloth)) +
  oval(0, -46, 80, 13, { fill: down('#e5f5ff', sky.light, sky.main), ...edged(cloth) }) +
  line('M-44,-46 q10,-6 20,0 M10,-42 q10,-6 22,0', '#fff', 4) +
  times(5, (i) => heart(-52 + i * 26, -20 - 2 * Math.abs(i - 2), 14, { fill: '#fff', opacity: 0.9 }));

/**
 * Six scallops with widths of 29 or 30 add up to 176 and lead from x 88 back to -88. The coloured
 * panel has to use the same joints: its scallop from 29 to 59 lies exactly on the second one from
 * the right, and the mirrored panel on its partner.
 */
export const parasol: Plaything = {
  width: 180,
  height: 190,
  looks: [
    ({ cloth, trim, wood }) =>
      oval(0, -6, 28, 6, lit(wood)) +
      inlaid('M0,-6 V-140', wood.line, 10, wood.light, 6) +
      path(
        'M-88,-118 C-80,-186 80,-186 88,-118 q-15,12 -29,0 q-15,12 -30,0 q-14,12 -29,0 q-15,12 -29,0 q-15,12 -30,0 q-14,12 -29,0Z',
        lit(cloth),
      ) +
      onBothSides(path('M0,-168 C10,-160 26,-140 29,-118 q15,12 30,0 C52,-142 30,-164 0,-168Z', lit(trim))) +
      knob(0, -172, 7, gold) +
      disc(0, -112, 3, { fill: mint.deep }),
  ],
};
