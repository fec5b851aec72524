/** A box of sweets: a dome of glass on a stick of sugar. */
import { heart as drawnHeart, eyeLights } from '../../../art/motifs';
import { path, times } from '../../../art/svg';
import { ART, magicStaff, medal, paint } from '../../sewing/magicStaff';
import { heart } from '../../sewing/metal';
import { ball, bow, type PictureMap, tube } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { sum, v } from '../../shape/vectors';

const RADIUS = 0.088;
const COLOURS = ['accent', 'light', 'main', 'deep', 'white'] as const;
const clear: PictureMap = (u, down) => paint('art')(0.02 + 0.46 * u, 0.52 + 0.46 * down);

/** The top half shows a swirl, the bottom left quarter the shine of the glass. */
const art =
  path(`M0,0H${ART}V${ART / 2}H0Z`, { fill: '#ff8fc0' }) +
  times(6, (i) => path(`M${i * 64},0 h32 l40,${ART / 2} h-32Z`, { fill: '#fff' })) +
  path(`M0,${ART / 2}H${ART / 2}V${ART}H0Z`, { fill: '#ffffff', opacity: 0.16 }) +
  eyeLights(60, ART * 0.62, 60) +
  drawnHeart(ART * 0.75, ART * 0.75, 150, { fill: '#ff6fa8' });

export default magicStaff({
  magic: 'confetti',
  main: '#8fe0f0',
  light: '#fff08a',
  deep: '#b08cf8',
  accent: '#ff8fb8',
  shaft: ['#ffffff', '#ff8fb8', '#ffffff', '#ff8fb8', '#ffffff', '#ff8fb8', '#ffffff'],
  lift: RADIUS + 0.022,
  art,
  head: (top) => {
    const sweets = Array.from({ length: 11 }, (_, i) => {
      const fall = 0.2 + (0.74 * i) / 10;
      const far = RADIUS * 0.66 * Math.sin(fall * Math.PI) * (i % 4 ? 1 : 0.3);
      const angle = i * 2.4;
      const place = sum(top, v(Math.sin(angle) * far, Math.cos(angle) * far, Math.cos(fall * Math.PI) * RADIUS * 0.68));
      return ball(place, 0.0285, { picture: paint(COLOURS[i % COLOURS.length]!), columns: 8, rows: 6 });
    });
    const foot = sum(top, v(0, 0, -RADIUS * 0.92));
    const frill = Array.from({ length: 24 }, (_, i) => {
      const angle = (i / 24) * TURN;
      const far = i % 2 ? 0.058 : 0.05;
      return sum(foot, v(Math.sin(angle) * far, Math.cos(angle) * far, i % 2 ? 0.011 : 0.004));
    });
    return {
      gold: Shape.join(
        ball(sum(top, v(0, 0, RADIUS * 0.97)), v(0.04, 0.04, 0.013), { picture: paint('gold'), columns: 14 }),
        ball(foot, v(0.053, 0.053, 0.014), { picture: paint('gold'), columns: 16 }),
      ),
      gem: medal(heart, sum(top, v(0, 0, RADIUS + 0.034)), 0.03, 0.013, paint('accent')),
      cloth: Shape.join(
        ...sweets,
        tube(frill, 0.0095, { rings: 19, sides: 4, isClosed: true, picture: paint('accent') }),
        bow(sum(foot, v(0, -0.05, -0.02)), v(0, -1, 0), 0.045, { up: v(0, 0, 1), tails: 1, picture: paint('main') }),
      ),
      sheer: ball(top, RADIUS, { picture: clear, columns: 14, rows: 8, line: 0 }),
    };
  },
});
