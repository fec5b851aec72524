/** How the tools of skincare look. Each is drawn around 0, 0 in a box of 100, with its tip towards the top left. */
import { around } from '../art/arranged';
import {
  bow,
  crown,
  edged,
  eyeLights,
  flower,
  glossy,
  heart,
  pale,
  rich,
  rimmed,
  shaded,
  star,
  star4,
} from '../art/motifs';
import {
  across,
  at,
  box,
  contour,
  disc,
  down,
  each,
  line,
  onBothSides,
  oval,
  path,
  round,
  times,
  turned,
} from '../art/svg';
import { type Tone, tones } from '../kit/theme/color';

const { pink, lilac, gold, mint, sky, rose, peach, pearl } = tones;

// Small things that several tools have.

const bead = (x: number, y: number, radius: number, tone: Tone = pearl) =>
  disc(x, y, radius, { fill: glossy(tone), ...edged(tone, 1.2) });
/**
 * White comes twice in the gradient, so the tint of blue only shows towards the rim.
 */
const bubble = (x: number, y: number, radius: number) =>
  disc(x, y, radius, { fill: round(['#ffffff', '#ffffff', sky.light], 0.4, 0.35, 0.7), ...edged(sky, 1) });
/**
 * The shape is 21 high at scale 1, from -11 to 10, so the size is roughly its height: a drop of 15
 * is drawn at 0.75 and is about 16 high.
 */
const drop = (x: number, y: number, size: number, tone: Tone = sky) =>
  at(x, y, size / 20, 0, path('M0,-11 C4,-4 7,-1 7,3 A7,7 0 0 1 -7,3 C-7,-1 -4,-4 0,-11Z', { fill: shaded(tone) }));
/**
 * The size is the width, as the outline spans 20 units. The light top and the main facet are
 * painted over the rich base, which stays visible at the slanted sides.
 */
const jewel = (x: number, y: number, size: number, tone: Tone) =>
  at(
    x,
    y,
    size / 20,
    0,
    path('M-6,-8 H6 L10,-2 L0,10 L-10,-2Z', { fill: rich(tone), ...edged(tone, 1.4) }),
    path('M-6,-8 H6 L4,-2 H-4Z', { fill: tone.light }),
    path('M-4,-2 H4 L0,9Z', { fill: tone.main }),
  );
/**
 * One eye and one cheek are drawn and then mirrored, while the mouth is already symmetrical. At 40
 * the scale is 1 and the cheeks end about 22 from the middle; a size of 44 moves the eyes from 10
 * to 11.
 */
const smile = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size / 40,
    0,
    onBothSides(oval(10, -2, 2.8, 3.6, { fill: '#5d3a70' }) + oval(17, 5, 4.6, 3, { fill: pink.main, opacity: 0.8 })),
    line('M-5,4 Q-2.5,8 0,4 Q2.5,8 5,4', '#5d3a70', 1.8),
  );
const twinkles = (...places: [x: number, y: number, size: number][]) =>
  each(places, ([x, y, size]) => star4(x, y, size, gold.main));
/** A long tool is drawn upright with its tip at the top, and then leans to the left. */
const leaning = (...pieces: string[]) => turned(-45, ...pieces);
/**
 * The shades run across the width of a piece, which makes a flat box look like a round bar.
 */
const rod = (tone: Tone) => across(tone.light, tone.main, tone.deep);
/** A golden band, where a tool and its handle meet. */
const GOLD_BAND = { fill: rod(gold), ...edged(gold, 1.2) };

// Soaps.

const milkSoap = () =>
  at(
    0,
    8,
    1,
    -14,
    box(-43, -20, 86, 52, 20, { fill: sky.main }),
    box(-43, -28, 86, 50, 20, { fill: down('#ffffff', sky.light) }),
    box(-33, -20, 66, 34, 14, contour(sky.main, 2)),
    smile(0, -4, 44),
  ) +
  bubble(-30, -24, 12) +
  bubble(-13, -31, 9) +
  bubble(-41, -10, 7) +
  bubble(30, -38, 7);

/**
 * The same heart is painted twice, 8 apart. The lower, darker one shows only as a rim and gives
 * the soap its thickness.
 */
const strawberrySoap = () =>
  heart(0, 14, 92, { fill: rose.deep }, -10) +
  heart(0, 6, 92, { fill: down(pink.light, rose.main) }, -10) +
  each(
    [
      [-26, -6],
      [-12, 6],
      [6, -2],
      [24, -12],
      [18, 10],
      [2, 22],
    ],
    ([x, y]) => oval(x, y, 2.2, 3.4, { fill: gold.light }),
  ) +
  at(
    -4,
    -22,
    1,
    -10,
    onBothSides(path('M0,4 C8,8 18,4 22,-6 C14,-10 8,-8 4,-5 C6,-12 3,-18 0,-20Z', rimmed(mint, 1.2))),
  ) +
  bubble(-38, -30, 9) +
  bubble(38, 28, 9) +
  bubble(27, 39, 6);

/**
 * The ribs of the shell all turn around 0, 26. The outer ones come first, so that each pair nearer
 * to the middle overlaps them. Turns above 40 get the shorter shape: 62 is short, 32 and 0 are
 * long. The golden base is painted afterwards and covers the point where they meet.
 */
const pearlSoap = () =>
  each([-62, 62, -32, 32, 0], (turn) =>
    at(
      0,
      26,
      1,
      turn,
      path(Math.abs(turn) > 40 ? 'M0,0 L-13,-38 C-12,-54 12,-54 13,-38Z' : 'M0,0 L-16,-52 C-15,-72 15,-72 16,-52Z', {
        fill: down(sky.light, lilac.light, pink.main),
        ...edged(lilac, 1.6),
      }),
    ),
  ) +
  path('M-42,18 C-20,28 20,28 42,18 C38,40 18,46 0,46 C-18,46 -38,40 -42,18Z', rimmed(gold)) +
  bead(0, 10, 17) +
  eyeLights(-5, 3, 20) +
  each([-24, 24], (x) => bead(x, 32, 4.5, rose)) +
  bead(0, 37, 4.5, sky) +
  twinkles([-40, -36, 20], [42, -32, 16]);

// Showers.

const showerHandle = (tone: Tone) =>
  line('M-14,-26 C8,-44 26,-30 28,-6 L31,12', tone.deep, 12) +
  at(33, 25, 1, -9, box(-9, -22, 18, 44, 9, { fill: rod(tone), ...edged(tone, 1.4) }));
/**
 * The holes are 9 apart, from -18 to 18, and those with an odd index sit 5 lower, which makes a
 * zigzag on the white plate.
 */
const showerHead = (tone: Tone) =>
  at(
    -18,
    -16,
    1,
    14,
    path('M-28,2 C-26,-28 26,-28 28,2Z', rimmed(tone, 1.4)),
    oval(0, 2, 29, 11, { fill: '#ffffff', ...edged(tone, 1.8) }),
    times(5, (i) => oval(-18 + 9 * i, i % 2 ? 5 : 0, 2.2, 1.8, { fill: sky.deep })),
  );
/**
 * The places of the drops are fixed and only their tones vary, from left to right. The crown
 * shower repeats these places by hand for its stars and its drop, so move them together.
 */
const spray = (left: Tone, middle: Tone, right: Tone) =>
  drop(-40, 12, 15, left) + drop(-24, 26, 18, middle) + drop(-7, 18, 15, right);

/**
 * The handle is painted first, because the head has to cover the upper end of its pipe.
 */
const shower = () => showerHandle(sky) + showerHead(sky) + spray(sky, sky, sky);
/**
 * White discs without outlines take the place of the shower head and merge into one cloud, so the
 * face must come after them. The small heart sits on the grip.
 */
const cloudShower = () =>
  showerHandle(lilac) +
  each(
    [
      [-36, -14, 13],
      [-24, -28, 16],
      [-5, -24, 14],
      [3, -11, 11],
      [-18, -12, 14],
    ],
    ([x, y, radius]) => disc(x, y, radius, { fill: '#ffffff' }),
  ) +
  smile(-17, -16, 38) +
  heart(33, 24, 11, { fill: '#ffffff' }) +
  spray(pink, sky, mint);
/**
 * The crown and the bow are placed on the finished shower: the bow hides the joint at 30, 4, where
 * the pipe enters the grip, and the jewel lies on the grip below it.
 */
const crownShower = () =>
  showerHandle(gold) +
  showerHead(gold) +
  crown(-16, -39, 30) +
  bow(30, 4, 30, rose) +
  jewel(34, 30, 15, sky) +
  star(-40, 12, 14, { fill: shaded(pink) }) +
  drop(-24, 26, 18) +
  star(-7, 18, 14, { fill: shaded(lilac) }) +
  twinkles([40, -38, 18]);

// Towels.

/** A towel hangs from a ring, and spreads out in soft folds to its scalloped hem. */
const hangingTowel = (tone: Tone, hem: Tone, ...pattern: string[]) =>
  turned(
    -10,
    oval(0, -36, 14, 12, contour(gold.main, 6)),
    path('M4,-28 C24,-22 42,4 46,28 Q36,36 20,34Z', { fill: tone.deep }),
    times(7, (i) => oval(-36 + 11 * i, 39 - 0.7 * (i - 3) ** 2, 7.5, 8, { fill: hem.main })),
    path('M-11,-30 Q0,-35 11,-30 C24,-14 34,8 37,30 Q-3,44 -43,30 C-40,6 -26,-16 -11,-30Z', { fill: pale(tone) }),
    line('M-38,20 Q-3,33 32,20', hem.main, 4.5),
    line('M-6,-26 Q-14,-16 -18,-6 M6,-26 Q13,-17 16,-8', tone.deep, 2),
    ...pattern,
  );
/**
 * The pattern is painted last and inside the turn of the towel, so its places are given as if the
 * towel hung straight.
 */
const towel = () => hangingTowel(mint, pearl, flower(-2, 6, 28));
/**
 * The scallops are painted before the face, which hides their inner parts. They reach 35 from 0,
 * 14, so they stick out by 4 at the sides but by 10 at the bottom, as the face is wider than it is
 * high.
 */
const bunnyTowel = () =>
  onBothSides(at(17, -26, 1, 14, oval(0, 0, 11, 23, { fill: '#ffffff' }), oval(0, -1, 5, 16, { fill: pink.light }))) +
  around(0, 14, 12, oval(0, -27, 9, 8, { fill: pink.main })) +
  oval(0, 12, 31, 27, { fill: down('#ffffff', '#ffffff', pink.light) }) +
  smile(0, 13, 52) +
  bow(22, -10, 26, lilac, 20);
/**
 * The towel uses lilac one shade darker: its main shade serves as the light one, and so on. The
 * replacements must follow the spread, or lilac's own shades would win. The jewel covers the place
 * where the towel hangs on its ring, and the twinkles are added outside, so they do not turn with
 * it.
 */
const velvetTowel = () =>
  hangingTowel(
    { ...lilac, light: lilac.main, main: lilac.deep, deep: lilac.line },
    gold,
    crown(-2, 6, 32),
    jewel(0, -27, 17, rose),
  ) + twinkles([36, -32, 20], [-40, -18, 15]);

// Nose strips are on a stick, so that the hand does not hide the nose.

const STRIP =
  'M0,-20 C12,-20 16,-12 32,-12 C50,-12 52,20 34,22 C18,24 12,14 0,14 C-12,14 -18,24 -34,22 C-52,20 -50,-12 -32,-12 C-16,-12 -12,-20 0,-20Z';
/**
 * This is only the blank strip. Its decorations have to be painted after it.
 */
const noseStrip = (tone: Tone) => path(STRIP, { fill: down('#ffffff', tone.light, tone.main), ...edged(tone, 1.4) });
/**
 * Strips are drawn at full width and shrink on the stick. The heart of 18 ends up about 12 wide,
 * and the turn of -12 adds to the stick's -16.
 */
const plainStrip = () =>
  at(
    0,
    -6,
    1,
    -12,
    noseStrip(pink),
    onBothSides(bead(32, 4, 3.4, pink) + bead(21, 7, 2.6, pink)),
    heart(0, -3, 18, { fill: rose.main }),
  );
/**
 * The ears come before the strip, so that it covers their lower edges; the face and the whiskers
 * come after it.
 */
const kitten = () =>
  at(
    0,
    -2,
    1,
    -12,
    onBothSides(
      path('M14,-10 L30,-38 L42,-6Z', { fill: peach.main }) + path('M23,-12 L30,-27 L35,-10Z', { fill: pink.light }),
    ),
    noseStrip(peach),
    smile(0, -2, 44),
    onBothSides(line('M29,2 L42,-1 M29,8 L42,11', peach.line, 1.6)),
  );
/**
 * One half is drawn and mirrored, with the upper wing over the lower one. The body comes last,
 * because it hides the seam between the halves and the roots of the feelers.
 */
const butterfly = () =>
  at(
    0,
    -4,
    1,
    -12,
    onBothSides(
      path('M2,2 C20,0 42,10 36,28 C28,42 6,28 2,2Z', { fill: shaded(pink), ...edged(gold) }) +
        path('M2,2 C6,-26 36,-42 46,-28 C54,-12 34,8 2,2Z', rimmed(gold)) +
        jewel(29, -16, 17, sky) +
        bead(23, 20, 4.5) +
        line('M1,-14 Q4,-28 11,-31', gold.deep, 2.4),
    ),
    oval(0, 2, 5.5, 19, rimmed(lilac, 1.4)),
  );

/**
 * The upper end of the stick leans to about -14, -14, where the head covers it. The charm is
 * neither turned nor scaled. As the stick leans by 45 degrees, a charm lies on it when its x and y
 * are nearly equal, such as 28, 29.
 */
const onStick = (head: string, tone: Tone, charm: string) =>
  leaning(box(-6, -20, 12, 74, 6, { fill: rod(tone) })) + at(-17, -21, 0.68, -16, head) + charm;
const strip = () => onStick(plainStrip(), sky, heart(28, 29, 24, rimmed(pink, 5)));
/**
 * The bead comes after the bow, because it is the bow's knot.
 */
const kittenStrip = () => onStick(kitten(), pink, bow(18, 18, 38, rose, -30) + bead(18, 19, 6, gold));
const butterflyStrip = () =>
  onStick(butterfly(), gold, bead(16, 16, 7) + jewel(33, 34, 26, rose) + twinkles([34, -20, 20], [-26, 30, 16]));

// Masks are put on with a wide brush.

const maskBrush = (cream: Tone, handle: Tone) =>
  leaning(
    box(-7, -8, 14, 62, 7, { fill: rod(handle) }),
    path('M-10,-14 L-21,-42 Q0,-56 21,-42 L10,-14Z', { fill: down('#ffffff', peach.light) }),
    path('M-21,-40 C-28,-60 28,-60 21,-40 C20,-30 13,-28 10,-34 C6,-22 -2,-24 -4,-33 C-10,-26 -19,-30 -21,-40Z', {
      fill: shaded(cream),
    }),
    oval(-7, -46, 7, 3, { fill: '#ffffff', opacity: 0.8 }),
    box(-12, -17, 24, 12, 4, GOLD_BAND),
  );
/**
 * The slice lies beside the brush, at the lower left. Its seeds are placed around the same centre,
 * 8 away from it, so both must move together.
 */
const cucumberMask = () =>
  maskBrush(mint, peach) +
  disc(-20, 28, 18, { fill: mint.light, stroke: mint.deep, 'stroke-width': 5 }) +
  around(-20, 28, 6, oval(0, -8, 1.8, 3.4, { fill: mint.deep }));
/**
 * The large flower sits on the handle, and the small one floats in the free corner at the upper
 * right.
 */
const blossomMask = () => maskBrush(pink, rose) + flower(22, 22, 42, 10, pink) + flower(28, -22, 24, 40, pink);
/**
 * The first star is a glint on the cream: upright, the cream is around 0, -46, which leans to
 * about -32, -32. The golden star is on the handle, and the jewel has to follow it to lie on top.
 */
const starMask = () =>
  maskBrush(lilac, gold) +
  star4(-30, -32, 14) +
  star(28, 28, 42, rimmed(gold, 4), 10) +
  jewel(28, 30, 18, sky) +
  twinkles([26, -28, 22], [-28, 28, 17]);

// Tweezers.

const pincers = (tone: Tone, ...ornaments: string[]) =>
  leaning(
    onBothSides(
      path('M0,52 C7,52 9,46 10,36 L15,-8 C15,-24 8,-42 2.5,-52 C3,-36 6,-22 5,-8 L0,26Z', { fill: rod(tone) }),
    ),
    onBothSides(line('M7,-6 H13 M6,0 H12 M6,6 H11.5', tone.line, 1.4)),
    ...ornaments,
  );
/**
 * Ornaments lean together with the pincers, so their places are upright ones. The two arms are
 * joined from 26 to 52 on the middle line, and the heart at 38 covers that joint.
 */
const tweezers = () => pincers(sky, heart(0, 38, 24, rimmed(pink, 5)));
const bowTweezers = () => pincers(pink, bow(0, 30, 52, lilac), bead(0, 30, 5));
/**
 * The wings come first and the hearts cover their roots. The smaller heart lies on the larger one,
 * which leaves a golden border. The twinkles are outside the lean, so they are placed directly in
 * the picture.
 */
const wingedTweezers = () =>
  pincers(
    gold,
    onBothSides(
      path('M6,30 C14,12 30,6 42,8 C42,16 38,20 34,21 C36,28 30,32 25,31 C24,40 12,42 6,36Z', {
        fill: down('#ffffff', sky.light),
        ...edged(lilac, 1.4),
      }),
    ),
    heart(0, 35, 34, rimmed(gold, 4)),
    heart(0, 34, 22, { fill: shaded(rose) }),
    star4(-4, 30, 10),
  ) + twinkles([10, -36, 18], [-36, 8, 14]);

// Creams against marks.

const aloeCream = () =>
  leaning(
    drop(0, -47, 18, pearl),
    box(-7, -41, 14, 13, 3, { fill: rod(mint), ...edged(mint, 1.2) }),
    path('M-14,-22 Q-14,-30 -6,-30 H6 Q14,-30 14,-22 L20,38 H-20Z', { fill: across('#ffffff', mint.light) }),
    box(-21, 36, 42, 9, 2, { fill: mint.deep }),
    each([-32, 32, 0], (turn) =>
      at(0, 24, 1, turn, path('M0,0 C-8,-10 -4,-22 0,-32 C4,-22 8,-10 0,0Z', rimmed(mint, 1))),
    ),
  );
/**
 * The heart is the peach. Its turn of 135 points its tip at the golden band, while the face is
 * drawn separately and stays upright.
 */
const peachSerum = () =>
  leaning(
    drop(0, -48, 14, peach),
    path('M-2.5,-42 H2.5 L7,-28 V-4 H-7 V-28Z', { fill: down(peach.main, peach.light, '#ffffff') }),
    box(-13, -8, 26, 12, 4, GOLD_BAND),
  ) +
  heart(20, 19, 58, { fill: down(rose.main, pink.light, peach.light) }, 135) +
  smile(21, 22, 36) +
  at(36, -4, 1, 40, oval(0, 0, 6, 12, rimmed(mint, 1.2)));
/**
 * The flask follows the leaning neck, so that it covers the lower edge of the band. The moon is
 * made of two arcs between the same ends, which are about 27.8 apart. The inner radius of 14 is
 * barely more than half of that; SVG enlarges a smaller one until it fits, so reducing it would
 * not change the curve as expected.
 */
const moonDew = () =>
  leaning(
    star(0, -46, 22, { fill: shaded(gold) }),
    path('M-3,-40 H3 L8,-14 H-8Z', { fill: down('#ffffff', lilac.main) }),
    box(-13, -18, 26, 11, 4, GOLD_BAND),
  ) +
  disc(15, 15, 29, { fill: down(lilac.deep, sky.deep, pink.main), stroke: gold.main, 'stroke-width': 4 }) +
  path('M18,-2 A17,17 0 1 0 32,22 A14,14 0 0 1 18,-2Z', { fill: shaded(gold) }) +
  star4(28, 7, 13) +
  eyeLights(2, 0, 18, 0.7) +
  twinkles([22, -34, 19], [-34, 22, 15]);

// biome-ignore format: a table
export const toolDrawings = {
  milkSoap, strawberrySoap, pearlSoap,
  shower, cloudShower, crownShower,
  towel, bunnyTowel, velvetTowel,
  strip, kittenStrip, butterflyStrip,
  cucumberMask, blossomMask, starMask,
  tweezers, bowTweezers, wingedTweezers,
  aloeCream, peachSerum, moonDew,
};
/**
 * The names of the functions are the names of the drawings. The list of tools accepts only these,
 * and builds the path of each icon from them, so renaming a function also renames its picture.
 */
export type ToolDrawing = keyof typeof toolDrawings;
