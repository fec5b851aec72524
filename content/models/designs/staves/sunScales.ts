/** The evening sun, with two lanterns on a beam that always stays level. */
import { at, line, oval } from '../../../art/svg';
import { ART, disc, facets, horn, magicStaff, medal, paint, pendant, rim } from '../../sewing/magicStaff';
import { ball } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { sum, v } from '../../shape/vectors';

/** Flames that all lean to one side. */
export const flames = rim(72, (angle) => {
  // Counts twelve flames per turn and keeps how far the angle is through its own flame, from 0 up
  // to 1. With 72 points a flame gets six. The angle must not be negative: the remainder would be
  // negative too, and the power below would give NaN.
  const share = ((angle / TURN) * 12) % 1;
  // The edge climbs over 0.66 of a flame and drops over the other 0.34, which makes the lean. At
  // share 0.5 the radius is about 0.9, and it stays between 0.66 and 1.
  return 0.66 + 0.34 * (share < 0.66 ? share / 0.66 : (1 - share) / 0.34) ** 1.3;
});
/**
 * The middle of the curve is pulled down, as y grows downwards in SVG, so the eye looks shut.
 */
const lash = (x: number) => line('M-26,0 Q0,20 26,0', '#8c2436', 9, { transform: `translate(${x} 0)` });
/** The sun falls asleep with a smile. */
const face = at(
  ART / 2,
  ART / 2,
  1.25,
  0,
  lash(-44),
  lash(44),
  line('M-16,30 Q0,46 16,30', '#8c2436', 8),
  oval(-68, 26, 20, 12, { fill: '#ff6a5a', opacity: 0.6 }),
  oval(68, 26, 20, 12, { fill: '#ff6a5a', opacity: 0.6 }),
);

/**
 * The face comes last, so it lies on top of the facets.
 */
export const sunFace = facets(['#fff2b0', '#ffc04e', '#f2703a'], 24, 0.72) + face;

export default magicStaff({
  magic: 'flame',
  main: '#ff8a4a',
  light: '#ffe08a',
  deep: '#d8303c',
  accent: '#f0485a',
  shaft: ['#ffb060', '#e8484e', '#a82048'],
  art: sunFace,
  // The valleys between the flames lie at 0.66 * 0.098 = 0.065, just outside the disc's 0.062, so
  // gold shows all around the face. The light drops are placed from `top` and not from the
  // lanterns' ends, so moving a lantern means changing both.
  head: (top) => ({
    gold: Shape.join(
      medal(flames, top, 0.098, 0.013, paint('gold')),
      horn(
        [v(-0.125, 0, -0.056), v(-0.06, 0, -0.078), v(0, 0, -0.068), v(0.06, 0, -0.078), v(0.125, 0, -0.056)].map(
          (at) => sum(top, at),
        ),
        0.0085,
        paint('gold'),
        0.4,
      ),
    ),
    gem: Shape.join(
      medal(disc, top, 0.062, 0.027),
      ...[1, -1].map((side) =>
        pendant(sum(top, v(side * 0.12, 0, -0.058)), 0.03, (end) =>
          ball(sum(end, v(0, 0, -0.016)), v(0.0165, 0.0165, 0.02), { picture: paint('accent'), columns: 12, rows: 8 }),
        ),
      ),
    ),
    cloth: Shape.join(
      ...[1, -1].map((side) =>
        ball(sum(top, v(side * 0.12, 0, -0.128)), v(0.0045, 0.0045, 0.02), {
          picture: paint('light'),
          columns: 6,
          rows: 6,
        }),
      ),
    ),
  }),
});
