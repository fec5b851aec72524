/**
 * Accessories that are won for the friends. The foot of each is its place on the friend: hats on the head, the scarf
 * under the chin.
 */
import { around } from '../../art/arranged';
import { flower, heart, star } from '../../art/motifs';
import { at, disc, down, each, line, onBothSides, oval, path } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { knob, lit, type Plaything, smile } from './plaything';

/**
 * Fixed tones, so the parts that use them look the same under any theme.
 */
const { gold, mint, pearl, peach, pink, rose, sky } = tones;

/**
 * The scarf is the one drawing in this group that takes colours from the theme; its stars stay
 * gold.
 */
export const starScarf: Plaything = {
  width: 84,
  height: 62,
  looks: [
    ({ cloth, trim }) => {
      // Draws one hanging tail from its upper end downwards, so the turn swings it from the knot.
      // The fringe starts at 28 and the cloth ends at 29: painted first, the threads seem to come
      // out from under the hem.
      const end = (x: number, turn: number) =>
        at(
          x,
          -36,
          1,
          turn,
          line('M-8,28 v7 M-3,29 v7 M3,29 v7 M8,28 v7', cloth.deep, 2.6),
          path('M-8,0 H8 L10,29 H-10Z', lit(cloth)),
          line('M-9,22 H9', trim.light, 4),
          star(0, 12, 13, { fill: gold.light }),
        );
      // The tails get turns of opposite sign and so spread apart. The wrap goes over them, and the
      // knot must come last: it reaches from -7 to 11 and hides the upper ends of both tails at 6
      // and -2.
      return (
        end(6, -24) +
        end(-2, 14) +
        path(
          'M-40,-52 C-42,-64 -28,-64 -25,-54 C-14,-45 14,-45 25,-54 C28,-64 42,-64 40,-52 C28,-22 -28,-22 -40,-52Z',
          lit(cloth),
        ) +
        each([-24, 24], (x) => star(x, -43, 13, { fill: gold.light })) +
        oval(2, -36, 9, 10, lit(cloth))
      );
    },
  ],
};

/**
 * The sign of x mirrors the leaf, whose tip lies at 1.3 times x, or 33.8 to either side. The
 * petals start 10 from the centre, so the disc of radius 14 covers their feet. Leaves, petals and
 * disc therefore have to be painted in this order.
 */
export const sunflowerClip: Plaything = {
  width: 74,
  height: 66,
  looks: [
    () =>
      each([-26, 26], (x) =>
        path(`M0,-16 C${x * 0.4},-20 ${x},-16 ${x * 1.3},-2 C${x * 0.8},-2 ${x * 0.3},-6 0,-16Z`, lit(mint)),
      ) +
      around(0, -32, 12, path('M0,-10 C-9,-18 -7,-28 0,-32 C7,-28 9,-18 0,-10Z', lit(gold))) +
      disc(0, -32, 14, lit(peach)) +
      smile(0, -33, 17),
  ],
};

/**
 * The dots and the smile are placed by hand round the star's centre at -30, so they have to move
 * along with it.
 */
export const starfishClip: Plaything = {
  width: 70,
  height: 64,
  looks: [
    () =>
      star(0, -30, 62, lit(peach, { 'stroke-width': 3.5 })) +
      each(
        [
          [0, -48],
          [-16, -34],
          [16, -34],
          [-10, -16],
          [10, -16],
        ],
        ([x, y]) => disc(x, y, 2.4, { fill: '#fff' }),
      ) +
      smile(0, -30, 20),
  ],
};

/**
 * The middle shell is listed last, so it overlaps its neighbours, and at scale 1.15 it rises to
 * about -50. Its x of 0 counts as false, which gives it rose while the others get pink. The gold
 * band is painted over the feet of the shells and the pearls over the band.
 */
export const shellCrown: Plaything = {
  width: 90,
  height: 60,
  looks: [
    () =>
      each(
        [
          [-28, 0.8],
          [28, 0.8],
          [0, 1.15],
        ],
        ([x, scale]) =>
          at(
            x,
            -10,
            scale,
            0,
            path('M-5,0 H5 C20,-4 22,-18 17,-26 C10,-38 -10,-38 -17,-26 C-22,-18 -20,-4 -5,0Z', lit(x ? pink : rose)),
            line('M0,-4 V-30 M-4,-4 L-11,-26 M4,-4 L11,-26', '#fff', 2.4, { opacity: 0.75 }),
          ),
      ) +
      path('M-42,-12 C-30,-4 30,-4 42,-12 V-2 C30,6 -30,6 -42,-2Z', lit(gold)) +
      each(
        [
          [-28, -4],
          [0, -2],
          [28, -4],
        ],
        ([x, y]) => knob(x, y, 5.5, pearl),
      ),
  ],
};

/**
 * The band is painted over the lower edge of the cap, and the heart over the band. The knob sits
 * at -42, just above the top of the curve at -39, so it looks sewn on.
 */
export const sailorCap: Plaything = {
  width: 88,
  height: 54,
  looks: [
    () =>
      path('M-38,-18 C-48,-46 48,-46 38,-18Z', lit(pearl)) +
      path('M-34,-22 C-20,-14 20,-14 34,-22 L32,-4 C18,4 -18,4 -32,-4Z', lit(sky)) +
      line('M-32,-13 Q0,-3 32,-13', '#fff', 3) +
      knob(0, -42, 6, rose) +
      path('M26,-6 l16,10 l-6,-14Z', lit(sky)) +
      heart(0, -12, 15, { fill: '#fff' }),
  ],
};

/** It frames the face of the friend who wears it. */
export const veil: Plaything = {
  width: 108,
  height: 66,
  looks: [
    () =>
      onBothSides(
        path('M26,-46 C50,-42 54,-20 51,-2 q-6,-7 -11,0 q-5,-7 -10,0 C37,-18 38,-30 26,-38Z', {
          fill: down('#ffffff', '#ffeaf5', '#ffffff'),
          stroke: '#d6a3cf',
          'stroke-width': 1.5,
        }) +
          heart(43, -13, 8, { fill: '#ffb8d8' }) +
          heart(44, -27, 7, { fill: '#ffb8d8' }),
      ) +
      path('M-38,-36 C-26,-64 26,-64 38,-36 C20,-50 -20,-50 -38,-36Z', lit(gold)) +
      each(
        [
          [-33, -40],
          [-18, -50],
          [0, -53],
          [18, -50],
          [33, -40],
        ],
        ([x, y]) => flower(x, y, 22, x),
      ),
  ],
};
