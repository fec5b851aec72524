/** Things that grow, shine or are put together in gardens and in the sky. */
import { around } from '../../art/arranged';
import { edged, flower, heart, star4 } from '../../art/motifs';
import { at, disc, down, each, line, moved, onBothSides, oval, path, times } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { leafGreen, strawYellow, type Theme } from '../themes';
import { block, gleam, INK, inlaid, knob, lit, outlined, type Plaything, slot, smile, upTo } from './plaything';

const { gold, lilac, mint, peach, pink, rose, sky } = tones;
/**
 * Soil keeps its colour in every theme. The darkest of the four also fills the hole in the bare
 * bed.
 */
const EARTH: Tone = { light: '#e6bd9a', main: '#c49270', deep: '#a06f52', line: '#704634' };

/**
 * Only the breadth grows with `width`; the thickness stays 28, from -28 to 0. The notch is an
 * opaque wedge of pale blue painted on the leaf, not a hole. For 250 it has its corners at 85 and
 * 100, inside the edge at 125.
 */
const pad = (width: number) =>
  oval(0, -14, width / 2, 14, lit(leafGreen)) +
  path(`M0,-14 L${width * 0.34},-24 L${width * 0.4},-14Z`, { fill: '#a9dcf0' }) +
  gleam(-width * 0.32, -22, width * 0.3, 4, 0.5);

/** A ring of petals; three of them make a lotus. */
const petals = (width: number, height: number, count: number): Plaything => ({
  // The outer petals lie on their sides.
  width: Math.max(width, Math.round(height * 1.6)),
  height,
  looks: [
    ({ cloth }) => {
      // The petal stands upright on 0,0 and is turned about that foot, so all petals of a ring
      // meet in one point. The minus signs are written into the path text, so width and height
      // have to be positive: a negative number would give two signs in a row.
      const petal = (turn: number, tone: Tone) =>
        at(
          0,
          -4,
          1,
          turn,
          path(
            `M0,2 C-${width * 0.15},-${height * 0.34} -${width * 0.1},-${height * 0.7} 0,-${height * 0.92} C${width * 0.1},-${height * 0.7} ${width * 0.15},-${height * 0.34} 0,2Z`,
            lit(tone),
          ),
        );
      // The petals always spread over 128 degrees, 64 to either side: seven stand about 21 degrees
      // apart, five 32 and three 64. A ring needs at least two, as a single one would divide by
      // zero.
      const step = 128 / (count - 1);
      // Steps from the middle, sorted so that the outermost are painted first and the middle petal
      // ends up in front. For 7 the order is -3, 3, -2, 2, -1, 1, 0.
      const order = Array.from({ length: count }, (_, i) => i - (count - 1) / 2).sort(
        (a, b) => Math.abs(b) - Math.abs(a),
      );
      // Odd steps get a paler petal so that neighbours stand out from each other. A negative odd
      // step gives -1, which counts as true as well, so both sides match. This relies on an odd
      // count, because an even one yields halves such as 0.5 and every petal would be pale. The
      // spread makes a new tone and leaves the theme untouched.
      return each(order, (i) => petal(i * step, i % 2 ? { ...cloth, main: cloth.light } : cloth));
    },
  ],
});
/**
 * The box is the larger of the given width and 1.6 times the height: 210 stays 210 here, while the
 * middle ring grows from 150 to 154 and the small one from 104 to 134.
 */
export const largePetals = petals(210, 112, 7);
export const middlePetals = petals(150, 96, 5);
export const smallPetals = petals(104, 84, 3);
/**
 * The three places share x = 0 and lie only 2 apart in height, so the rings stand inside one
 * another and form one flower.
 */
export const lotusPad: Plaything = {
  width: 260,
  height: 150,
  places: { outer: slot(0, -16, 100), middle: slot(0, -14, 80), inner: slot(0, -12, 60) },
  looks: [() => pad(250)],
};
/** A leaf large enough to hide under. */
export const lotusLeaf: Plaything = {
  width: 128,
  height: 92,
  looks: [
    ({ cloth }) =>
      path('M-60,-44 C-60,-100 60,-100 60,-44 C50,-20 10,-8 0,-34 C-10,-8 -50,-20 -60,-44Z', lit(leafGreen)) +
      line('M0,-40 V-78 M0,-40 L-36,-66 M0,-40 L36,-66 M0,-40 L-44,-40 M0,-40 L44,-40', '#ffffff', 3, {
        opacity: 0.7,
      }) +
      flower(0, -52, 40, 0, cloth),
  ],
};

/** Soil with a planted lollipop: bare, a sprout, a tree of sweets. */
export const candyBed: Plaything = {
  width: 230,
  height: 290,
  looks: [
    (theme) => bedOfEarth(theme) + oval(0, -36, 22, 7, { fill: EARTH.line, opacity: 0.6 }),
    (theme) =>
      bedOfEarth(theme) +
      line('M0,-34 V-92', leafGreen.deep, 8) +
      onBothSides(path('M0,-70 C20,-98 44,-92 46,-82 C34,-62 14,-60 0,-70Z', lit(leafGreen))) +
      swirl(0, -106, 17, theme.cloth),
    (theme) =>
      bedOfEarth(theme) +
      outlined('M0,-30 V-190 M0,-110 Q-40,-120 -56,-156 M0,-120 Q40,-130 58,-160', theme.wood, 17, 12) +
      each(
        [
          [0, -232, 42, pink],
          [-68, -190, 34, mint],
          [68, -194, 34, gold],
          [-30, -152, 22, sky],
          [34, -150, 22, lilac],
        ],
        ([x, y, r, tone]) => swirl(x, y, r, tone),
      ) +
      star4(-34, -262, 24) +
      star4(58, -250, 20),
  ],
};
/**
 * Comes first in each look of `candyBed`; hole, sprout and trunk are painted onto it near the
 * crest of the mound at about -34. The eight stones are 26 wide and 28 apart, from -98 to 98,
 * which leaves a narrow gap, and they alternate between pearl and the trim.
 */
const bedOfEarth = ({ trim }: Theme) =>
  path('M-104,-6 C-100,-44 100,-44 104,-6 C90,4 -90,4 -104,-6Z', lit(EARTH)) +
  times(8, (i) => oval(-98 + i * 28, -5, 13, 9, lit(i % 2 ? trim : tones.pearl)));
/**
 * Every measure is a share of `r`, even the thickness of the line, so one drawing serves for the
 * sprout at 17 and the largest sweet at 42, where the line is 8.4 thick.
 */
const swirl = (x: number, y: number, r: number, tone: Tone) =>
  disc(x, y, r, lit(tone)) +
  line(
    `M${x},${y} q${r * 0.4},-${r * 0.4} ${r * 0.5},${r * 0.1} q0,${r * 0.6} -${r * 0.6},${r * 0.45} q-${r * 0.7},-${r * 0.2} -${r * 0.5},-${r * 0.9}`,
    '#fff',
    r * 0.2,
  ) +
  oval(x - r * 0.36, y - r * 0.46, r * 0.2, r * 0.13, { fill: '#fff', opacity: 0.9 });

/** The sun behind the clouds, asleep and awake. */
export const sleepySun: Plaything = {
  width: 180,
  height: 180,
  looks: [
    () =>
      rays('#ffe9a6') +
      disc(0, -90, 58, lit(gold)) +
      onBothSides(line('M12,-94 q8,8 16,0', '#8f5530', 4)) +
      disc(0, -74, 4, { fill: '#8f5530' }),
    () => rays('#ffd25c') + disc(0, -90, 58, lit(gold)) + smile(0, -92, 66, '#8f5530'),
  ],
};
/**
 * One ray, drawn pointing up from the centre and repeated twelve times round 0,-90, the middle of
 * the sun. It starts at 62, just outside the disc of 58, and ends at 88, so the whole sun fits its
 * height of 180. Both looks use it and differ only in the colour.
 */
const rays = (color: string) =>
  around(
    0,
    -90,
    12,
    path('M-12,-62 L0,-88 L12,-62Z', { fill: color, stroke: gold.deep, 'stroke-width': 2, 'stroke-linejoin': 'round' }),
  );
/** A cloud that only wants to lie down. Its nightcap has the colour of its bed. */
export const sleepyCloud: Plaything = {
  width: 160,
  height: 112,
  looks: [
    ({ cloth, trim }) =>
      path(
        'M-58,-8 C-86,-10 -84,-48 -54,-46 C-52,-86 2,-100 18,-66 C40,-84 72,-62 62,-40 C84,-34 80,-6 58,-8Z',
        lit({ light: '#ffffff', main: '#f8f4ff', deep: '#d5ccf2', line: '#8d7cb8' }),
      ) +
      each([-1, 1], (side) => line(`M${side * 10 - 2},-34 q${side * 6},6 ${side * 12},0`, '#7d6aa8', 3.4)) +
      each([-30, 26], (x) => oval(x, -26, 6, 4, { fill: pink.light })) +
      disc(-2, -24, 3, { fill: '#7d6aa8' }) +
      path('M-44,-66 C-44,-100 -8,-116 20,-104 C40,-96 46,-84 46,-70 C34,-84 22,-86 12,-78 L8,-66Z', lit(cloth)) +
      line('M-46,-64 Q-18,-76 12,-64', cloth.line, 15) +
      line('M-46,-64 Q-18,-76 12,-64', '#fff', 11) +
      knob(46, -66, 9, trim),
  ],
};
/**
 * The posts reach the ground while the mattress ends at -8, so the bed stands on its posts. The
 * mattress is painted later and covers their inner halves.
 */
export const cloudBed: Plaything = {
  width: 176,
  height: 84,
  places: { pillow: slot(0, -30, 90) },
  looks: [
    ({ cloth, trim, wood }) =>
      each([-76, 76], (x) => block(x, -66, 14, 66, 6, lit(wood)) + knob(x, -70, 10, trim)) +
      block(0, -42, 152, 34, 14, lit(cloth)) +
      times(5, (i) => heart(-56 + i * 28, -24, 14, { fill: '#fff' })),
  ],
};

/** Flowers and fruit in the colour of their theme. */
export const bloom: Plaything = {
  width: 68,
  height: 92,
  looks: [
    ({ cloth }) =>
      line('M0,-2 Q6,-24 0,-50', leafGreen.deep, 6) +
      path('M2,-20 C18,-38 32,-30 32,-24 C24,-10 10,-12 2,-20Z', lit(leafGreen)) +
      around(0, -60, 6, oval(0, -17, 11, 15, lit(cloth))) +
      disc(0, -60, 11, lit(cloth === gold ? peach : gold)) +
      smile(0, -61, 15),
  ],
};
/**
 * `sign` goes on last and lies on the pale oval, so it has to be drawn round 0,-28 already. The
 * oval hides the weave beneath it, which keeps the sign readable.
 */
const wicker = ({ wood }: Theme, sign: string) =>
  path('M-82,-56 H82 L68,0 H-68Z', lit(wood)) +
  times(3, (row) => times(10, (i) => line(`M${-66 + i * 13 + (row % 2) * 6},${-42 + row * 14} h7`, wood.deep, 4))) +
  block(0, -64, 176, 15, 7, lit(wood)) +
  oval(0, -28, 24, 22, { fill: '#fffdf6', ...edged(wood) }) +
  sign;
/**
 * The sign is a finished string, made once while the module loads, so its colours stay fixed while
 * the wicker follows the theme.
 */
const basketWith = (sign: string): Plaything => ({
  width: 186,
  height: 76,
  places: { left: slot(-50, -52, 60), middle: slot(0, -58, 60), right: slot(50, -52, 60) },
  looks: [(theme) => wicker(theme, sign)],
});
/**
 * Both centres are 0,-28, the middle of the pale oval in `wicker`.
 */
export const flowerBasket = basketWith(
  around(0, -28, 5, oval(0, -8, 5.5, 7, { fill: pink.main })) + disc(0, -28, 5, { fill: gold.main }),
);
export const fruitBasket = basketWith(knob(0, -26, 12, rose) + oval(8, -40, 6, 3.5, { fill: mint.main }));

/** Four arcs of a rainbow, and the frame that waits for them. */
const BOWS = [rose, gold, mint, sky];
/**
 * In the same order as `BOWS`: the index of a colour is also the index of its arc, so a change of
 * order in one list has to be made in the other.
 */
const PALE = ['#ffdfe7', '#fff3cc', '#dcf7ea', '#e0ecff'];
const BOW_WIDTH = 30;
/**
 * The outer edge of a bow: 190, 158, 126 and 94. Each step is the width of a stripe and 2 more,
 * which keeps a thin gap between neighbours.
 */
const radius = (index: number) => 190 - index * (BOW_WIDTH + 2);
/**
 * A stroke spreads to both sides of its line, so the line runs half a stripe inside the outer
 * edge: 190 becomes 175. `foot` is the height at which both ends stand.
 */
const arc = (index: number, foot: number) => {
  const middle = radius(index) - BOW_WIDTH / 2;
  return `M${-middle},${foot} A${middle},${middle} 0 0 1 ${middle},${foot}`;
};
/**
 * The index decides both size and colour. The box fits the outer edge: the first bow is 380 wide
 * and 194 high, since its feet stand at -4. Three strokes lie on one path: 30 in the line colour,
 * 26 in the main colour, which leaves an edge of 2 on each side, and a bright one of 7. Butt caps
 * make the feet end flat at their exact height.
 */
const bowOf = (index: number): Plaything => {
  const d = arc(index, -4);
  // The exclamation mark only quiets the type checker. The index must be from 0 to 3; beyond that
  // the tone is undefined and drawing would throw.
  const tone = BOWS[index]!;
  return {
    width: radius(index) * 2,
    height: radius(index) + 4,
    looks: [
      () =>
        line(d, tone.line, BOW_WIDTH, { 'stroke-linecap': 'butt' }) +
        line(d, tone.main, BOW_WIDTH - 4, { 'stroke-linecap': 'butt' }) +
        line(d, tone.light, 7, { 'stroke-linecap': 'butt', opacity: 0.9 }),
    ],
  };
};
/**
 * From the outermost bow, index 0, to the innermost, index 3.
 */
export const redBow = bowOf(0);
export const goldBow = bowOf(1);
export const greenBow = bowOf(2);
export const blueBow = bowOf(3);
/**
 * All four places are the same point, because each bow already carries its own radius round a
 * common centre. The places lie at -6 and the feet of a loose bow at -4, which together give the
 * -10 used for the pale arcs. The clouds are painted later, over the feet of the arcs.
 */
export const rainbowFrame: Plaything = {
  width: 420,
  height: 210,
  places: { red: slot(0, -6, 40), gold: slot(0, -6, 40), green: slot(0, -6, 40), blue: slot(0, -6, 40) },
  looks: [
    () =>
      each(PALE, (color, i) => line(arc(i, -10), color, BOW_WIDTH - 4, { 'stroke-linecap': 'butt' })) +
      each([-142, 142], (x) =>
        each(
          [
            [-36, -12, 24],
            [-6, -24, 30],
            [30, -14, 24],
          ],
          ([dx, y, r]) => oval(x + dx, y, r, r * 0.8, { fill: down('#fff', '#f0eaff') }),
        ),
      ),
  ],
};

/** Lights on a coral, as many as the player hung up. */
export const coralLamp: Plaything = {
  width: 230,
  height: 260,
  looks: upTo(5, (count, { cloth, trim, wood }) => {
    // Kept in one string so that outline, filling and highlight follow exactly the same line.
    const branches =
      'M0,-20 V-205 M0,-60 Q-78,-66 -88,-116 M0,-70 Q74,-76 86,-126 M0,-110 Q-48,-124 -56,-172 M0,-120 Q48,-134 56,-180';
    // The order in which the lights go on: the top first, then the lower pair, then the upper
    // pair, left before right. Each hangs just above the end of a branch, as (-88, -132) above
    // (-88, -116), so these points have to move with `branches`.
    const lights = [
      [0, -224],
      [-88, -132],
      [86, -142],
      [-56, -188],
      [56, -196],
    ] as const;
    // All five lights are drawn for any count; with 2, the top and the lower left one glow and the
    // others are pale discs. Both kinds have a radius of 17, so nothing jumps when a light goes
    // on.
    return (
      path('M-70,0 C-60,-34 60,-34 70,0Z', lit(wood)) +
      outlined(branches, cloth, 26, 21) +
      line(branches, cloth.light, 5, { opacity: 0.8 }) +
      each(lights, ([x, y], i) =>
        i < count
          ? around(x, y, 8, line('M0,-21 V-27', gold.main, 5)) + knob(x, y, 17, gold)
          : disc(x, y, 17, { fill: '#fffdf8', stroke: trim.main, 'stroke-width': 4 }),
      )
    );
  }),
};

/** An arch on which the colours of the flowers take turns. */
const ARCH_COLORS = [pink, gold, sky];
/**
 * Drawn round 0,0 and then placed and scaled as a whole. A gold flower gets a peach middle, which
 * would otherwise vanish. The test compares objects, so a copy of the gold tone would not be
 * recognised.
 */
const archFlower = (x: number, y: number, size: number, tone: Tone) =>
  at(
    x,
    y,
    size,
    0,
    around(0, 0, 5, oval(0, -17, 12, 15, lit(tone))),
    disc(0, 0, 10, lit(tone === gold ? peach : gold)),
  );
/**
 * Divides the half circle into eight steps, from the left end at i = 0 to the right end at i = 8.
 * The top is i = 4, at (0, -272), and i = 6 lies near (124, -220). Centre and radius repeat those
 * of the arc in `patternArch`.
 */
const archAt = (i: number) => {
  const angle = Math.PI * (1 - i / 8);
  // The sine is subtracted because y grows downwards. `as const` makes this a pair, which callers
  // need in order to spread it into arguments.
  return [Math.cos(angle) * 176, -96 - Math.sin(angle) * 176] as const;
};
/**
 * Flowers 0 to 5 are painted and 6 to 8 are left as holes; going on in the same way gives pink,
 * gold and sky. The places lie 30 below the middle of their holes, because `archBloom` has its own
 * middle 30 above its foot. They are worked out while the module loads, so `archAt` has to stay
 * above.
 */
export const patternArch: Plaything = {
  width: 440,
  height: 320,
  places: Object.fromEntries([6, 7, 8].map((i) => [`hole${i}`, slot(archAt(i)[0], archAt(i)[1] + 30, 60)])),
  looks: [
    ({ wood }) =>
      outlined('M-176,-4 V-96 A176,176 0 0 1 176,-96 V-4', wood, 26, 20) +
      times(14, (i) => {
        // The 0.3 keeps the first leaf off the very end of the curve. Turning each leaf by 47
        // degrees more than the last makes them look scattered, yet the same at every drawing.
        const angle = Math.PI * (1 - (i + 0.3) / 14);
        return at(Math.cos(angle) * 176, -96 - Math.sin(angle) * 176, 1, i * 47, oval(0, -15, 7, 13, lit(leafGreen)));
      }) +
      times(6, (i) => archFlower(...archAt(i), 1, ARCH_COLORS[i % 3]!)) +
      each([6, 7, 8], (i) => oval(...archAt(i), 29, 29, { fill: '#fff', ...edged(wood, 4) })),
  ],
};
/**
 * Uses the same flower at the same size as the arch, so it matches its painted neighbours. The
 * middle at -30 belongs to the 30 added in the places of `patternArch`.
 */
export const archBloom: Plaything = { width: 66, height: 62, looks: [({ cloth }) => archFlower(0, -30, 1, cloth)] };

/** A hearth: empty, with wood, and burning. */
export const hearth: Plaything = {
  width: 200,
  height: 200,
  looks: [(theme) => stones(theme, ''), (theme) => stones(theme, logs), (theme) => stones(theme, logs + flames)],
};
/**
 * The lower edges reach to about -17, just above the slab at -16, so the wood seems to lie on it.
 */
const logs = inlaid('M-44,-30 L40,-44 M-40,-46 L44,-28', '#8a5a3c', 22, '#c98f67', 16);
/**
 * Appended after the logs, so the fire burns in front of them; the smaller, paler flame has to
 * follow the larger one or it would be hidden.
 */
const flames =
  path(
    'M-44,-44 C-60,-90 -28,-96 -24,-128 C-2,-112 4,-94 4,-84 C14,-92 18,-104 16,-114 C40,-96 54,-70 40,-44 C20,-30 -24,-30 -44,-44Z',
    lit(peach),
  ) +
  path('M-22,-42 C-30,-70 -8,-76 -4,-96 C10,-82 24,-62 18,-42 C8,-36 -12,-36 -22,-42Z', {
    fill: down('#fff6b8', '#ffd25c'),
  });
/**
 * `inside` goes between the dark opening and the slab, so whatever burns is framed by the hearth,
 * and an empty string leaves it bare. The slab covers the lower edge of the opening at -8.
 */
const stones = ({ cloth, wood }: Theme, inside: string) =>
  path('M-94,0 V-110 C-94,-180 94,-180 94,-110 V0Z', lit(wood)) +
  path('M-66,-8 V-100 C-66,-146 66,-146 66,-100 V-8Z', { fill: down('#6f5a94', '#8a72ab') }) +
  inside +
  block(0, -16, 196, 16, 7, lit(cloth)) +
  heart(0, -152, 26, lit(rose, { 'stroke-width': 6 }));

/** An egg in its nest, shivering, and the animal that was in it. */
export const coldEgg: Plaything = {
  width: 150,
  height: 160,
  looks: [
    () =>
      path('M0,-140 C36,-140 52,-86 48,-56 C44,-22 -44,-22 -48,-56 C-52,-86 -36,-140 0,-140Z', lit(mint)) +
      each(
        [
          [-20, -104],
          [18, -90],
          [-8, -66],
          [26, -58],
          [-30, -70],
        ],
        ([x, y]) => oval(x, y, 8, 7, { fill: '#fff', opacity: 0.85 }),
      ) +
      line('M-66,-110 q-8,10 0,20 q8,10 0,20 M66,-110 q8,10 0,20 q-8,10 0,20', sky.main, 5) +
      straw,
    ({ trim }) =>
      moved(0, -24, path('M-42,-24 L-28,-40 L-14,-26 L0,-42 L14,-26 L28,-40 L42,-24 C42,2 -42,2 -42,-24Z', lit(mint))) +
      onBothSides(
        path('M10,-104 C12,-122 20,-128 26,-130 C30,-118 28,-108 24,-98Z', lit(gold)) +
          path('M32,-86 L54,-98 L48,-82 L54,-70 L36,-68Z', lit(trim)),
      ) +
      oval(0, -78, 38, 33, lit(mint)) +
      path('M-24,-58 C-10,-70 10,-70 24,-58 C14,-46 -14,-46 -24,-58Z', { fill: '#eafff3' }) +
      smile(0, -80, 46, INK) +
      moved(0, -24, path('M-42,-24 L-28,-12 L-14,-24 L0,-10 L14,-24 L28,-12 L42,-24 C46,4 -46,4 -42,-24Z', lit(mint))) +
      heart(50, -122, 20, lit(rose, { 'stroke-width': 8 })) +
      straw,
  ],
};
/**
 * A finished string shared by both looks, so the nest stays as it is when the egg hatches. It is
 * painted last, in front of whatever sits in it.
 */
const straw =
  path('M-70,-34 C-40,-20 40,-20 70,-34 C66,-4 40,0 0,0 C-40,0 -66,-4 -70,-34Z', lit(strawYellow)) +
  line('M-56,-22 l20,8 M-20,-14 l24,6 M20,-18 l24,-4 M-40,-8 l16,2 M30,-8 l16,-6', '#dba062', 4);
