/** A box of sweets: a dome of glass on a stick of sugar. A wrapped sweet is the knob of its lid. */
import { eyeLights } from '../../../art/motifs';
import { box, path, round, times } from '../../../art/svg';
import { ART, magicStaff, medal, paint } from '../../sewing/magicStaff';
import { FACE } from '../../sewing/props';
import { ball, bow, type PictureMap, tube } from '../../shape/forms';
import { ringOf } from '../../shape/ringOf';
import { Shape } from '../../shape/Shape';
import { along, sum, type Vector3, v } from '../../shape/vectors';

/**
 * Builds a staff head from a see-through ball filled with ten small balls, standing on a gold foot
 * and closed by a gold cap with a knob. One picture serves two uses: `striped` reads its upper
 * half for the knob and some of the sweets, `clear` its lower left quarter for the dome. Inside
 * `head`, the places of foot, knob and sweets all follow from `top`, and most of them from
 * `RADIUS`.
 */
const RADIUS = 0.092;
const COLORS = ['accent', 'light', 'main', 'deep'] as const;
const HALF = ART / 2;
/**
 * The map squeezes u into 0 to 0.5 and down into 0.5 to 1, which is the lower left quarter of the
 * picture. `Object.assign` hangs the flag on the function itself, so the two travel together.
 */
const clear: PictureMap = Object.assign((u: number, down: number) => paint('art')(0.5 * u, 0.5 + 0.5 * down), {
  isSolid: true,
});
/**
 * The margin of 0.02 keeps the stripes clear of the picture's outer edge and of the glass that
 * begins at 0.5.
 */
const striped: PictureMap = (u, down) => paint('art')(0.02 + 0.96 * u, 0.02 + 0.46 * down);

/** The top half shows stripes, the bottom left quarter the glass: one sees its rim, and the lights on it. */
const art =
  path(`M0,0H${ART}V${HALF}H0Z`, { fill: '#ff6f9f' }) +
  times(6, (i) => path(`M${i * 64},0 h32 l40,${HALF} h-32Z`, { fill: '#fff' })) +
  box(0, HALF, HALF, HALF, 0, {
    fill: round(['#ffffff/.08', '#ffffff/.08', '#e8f8ff/.16', '#a8e0ff/.5', '#6cb8f0/.95']),
  }) +
  eyeLights(62, ART * 0.63, 56);

/** The ends of a sweet's paper, left and right of it. */
const paper = (middle: Vector3, size: number, color: PictureMap) =>
  Shape.join(
    ...[-1, 1].map((side) =>
      medal(
        [
          [-1, 0],
          [0.7, 1],
          [1, 0.5],
          [0.75, 0],
          [1, -0.5],
          [0.7, -1],
        ].map(([x, y]) => [x! * side, y! * side] as const),
        along(middle, FACE, side * size * 1.7, 0, 0),
        size * 0.8,
        size * 0.16,
        color,
      ),
    ),
  );

export default magicStaff({
  magic: 'confetti',
  main: '#8fe0f0',
  light: '#ffe45c',
  deep: '#b08cf8',
  accent: '#ff7cb0',
  shaft: ['#ffffff', '#ff8fb8', '#ffffff', '#ff8fb8', '#ffffff', '#ff8fb8', '#ffffff'],
  lift: RADIUS + 0.022,
  art,
  head: (top) => {
    // The sweets wind downwards by 2.4 radians a step, close to the golden angle, so neighbours do
    // not stack up. Numbers 0, 4 and 8 are pulled in to 0.3 of their distance and fill the core.
    const sweets = Array.from({ length: 10 }, (_, i) => {
      const fall = 0.2 + (0.74 * i) / 9;
      const far = RADIUS * 0.64 * Math.sin(fall * Math.PI) * (i % 4 ? 1 : 0.3);
      const angle = i * 2.4;
      // A centre lies at most 0.66 * 0.092 = 0.061 from the middle. With a sweet's 0.027 that
      // makes 0.088, still inside the dome's 0.092, so a larger sweet would poke through the
      // glass.
      const place = sum(top, v(Math.sin(angle) * far, Math.cos(angle) * far, Math.cos(fall * Math.PI) * RADIUS * 0.66));
      const picture = i % 3 ? paint(COLORS[i % COLORS.length]!) : striped;
      return ball(place, 0.027, { picture, columns: 8, rows: 6 });
    });
    const foot = sum(top, v(0, 0, -RADIUS * 0.92));
    // The knob's lower end is at 0.122 - 0.024 = 0.098, and the gold cap reaches up to about
    // 0.101, so the two overlap and show no gap.
    const knob = sum(top, v(0, 0, RADIUS + 0.03));
    // Odd points lie further out and higher than even ones, which makes the waves. The count has
    // to stay even, or two equal points would meet where the ring closes.
    const frill = ringOf(24, (angle, i) => {
      const far = i % 2 ? 0.062 : 0.054;
      return sum(foot, v(Math.sin(angle) * far, Math.cos(angle) * far, i % 2 ? 0.011 : 0.004));
    });
    return {
      gold: Shape.join(
        ball(sum(top, v(0, 0, RADIUS * 0.95)), v(0.046, 0.046, 0.014), { picture: paint('gold'), columns: 14 }),
        ball(foot, v(0.057, 0.057, 0.015), { picture: paint('gold'), columns: 16 }),
      ),
      gem: ball(knob, 0.024, { picture: striped, columns: 9, rows: 6 }),
      cloth: Shape.join(
        paper(knob, 0.026, paint('accent')),
        ...sweets,
        tube(frill, 0.0095, { rings: 19, sides: 4, isClosed: true, picture: paint('accent') }),
        bow(sum(foot, v(0, -0.05, -0.02)), v(0, -1, 0), 0.045, { up: v(0, 0, 1), picture: paint('main') }),
      ),
      sheer: ball(top, RADIUS, { picture: clear, columns: 14, rows: 8, line: 0 }),
    };
  },
});
