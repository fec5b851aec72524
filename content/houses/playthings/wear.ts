/** Hats and jewellery for friends. The foot of each is its place on the head. */
import { bow, crown, flower, heart, pale, star } from '../../art/motifs';
import { disc, each, line, onBothSides, oval, path, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { gleam, knob, lit, type Plaything } from './plaything';

/**
 * It has the same four shades as a tone, so lit takes it like one. Straw keeps its colour in every
 * theme, while the band and the flower follow the theme.
 */
const STRAW = { light: '#fff3cf', main: '#fbdb9c', deep: '#e8b66a', line: '#a9723a' };

/**
 * The brim is centred at -12 with a half height of 12, so its lower edge rests on the foot at 0.
 * The band comes after the crown of the hat, as it must lie over it.
 */
export const strawHat: Plaything = {
  width: 96,
  height: 50,
  looks: [
    ({ cloth, trim }) =>
      oval(0, -12, 47, 12, lit(STRAW)) +
      path('M-27,-14 C-28,-54 28,-54 27,-14 C14,-8 -14,-8 -27,-14Z', lit(STRAW)) +
      path('M-27,-22 C-14,-16 14,-16 27,-22 L27,-13 C14,-7 -14,-7 -27,-13Z', lit(cloth)) +
      flower(20, -18, 26, 0, trim) +
      gleam(-16, -40, 16, 5),
  ],
};

/**
 * The seven balls follow the curved hem by a sine: the first is at -24,-6, the middle one at 0,-1
 * and the last at 24,-6. The star goes on last and covers the tip.
 */
export const partyHat: Plaything = {
  width: 56,
  height: 78,
  looks: [
    ({ cloth, trim }) =>
      path('M-24,-6 L0,-66 L24,-6 C10,2 -10,2 -24,-6Z', lit(cloth)) +
      line('M-17,-22 L8,-44 M-10,-4 L16,-26', trim.light, 7) +
      times(7, (i) => disc(-24 + i * 8, -6 + Math.sin((i / 6) * Math.PI) * 5, 5, lit(trim, { 'stroke-width': 1 }))) +
      star(0, -66, 26, lit(tones.gold)),
  ],
};

/**
 * This look takes nothing from the theme, so its caller may pass any.
 */
export const tiara: Plaything = {
  width: 76,
  height: 46,
  looks: [() => crown(0, -22, 72)],
};

/** A warm cap with ears. */
export const beanie: Plaything = {
  width: 84,
  height: 60,
  looks: [
    ({ cloth, trim }) =>
      onBothSides(path('M12,-42 C20,-64 38,-60 34,-30Z', lit(cloth)) + oval(25, -46, 5, 7, { fill: trim.light })) +
      path('M-36,-14 C-38,-58 38,-58 36,-14Z', lit(cloth)) +
      path('M-40,-10 C-40,-22 40,-22 40,-10 C40,2 -40,2 -40,-10Z', lit(trim)) +
      times(9, (i) => line(`M${-32 + i * 8},-15 v10`, '#fff', 2, { opacity: 0.6 })) +
      heart(0, -32, 16, { fill: '#fff', opacity: 0.9 }),
  ],
};

/**
 * The knob shares the bow's centre and comes second, so it lies on the knot.
 */
export const ribbon: Plaything = {
  width: 72,
  height: 50,
  looks: [({ cloth, trim }) => bow(0, -26, 66, cloth) + knob(0, -26, 5, trim)],
};

/**
 * The bridge is drawn first, so the hearts lie over it where they meet. Both gleams sit left of
 * their lens's middle, as if lit from one side.
 */
export const glasses: Plaything = {
  width: 76,
  height: 34,
  looks: [
    ({ cloth, trim }) =>
      line('M-6,-18 q6,-6 12,0', cloth.deep, 5) +
      each(
        [-20, 20],
        (x) =>
          heart(x, -16, 38, { fill: pale(trim), opacity: 0.9, stroke: cloth.deep, 'stroke-width': 12 }) +
          gleam(x - 9, -24, 8, 5, 0.9),
      ),
  ],
};
