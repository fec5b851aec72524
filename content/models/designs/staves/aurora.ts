/** The northern lights wind up her staff, round a star. */
import { eyeLights } from '../../../art/motifs';
import { ART, magicStaff, medal, paint, ridges } from '../../sewing/magicStaff';
import { star } from '../../sewing/metal';
import { FACE } from '../../sewing/props';
import { gem, sheet } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { along, sum, v } from '../../shape/vectors';

/** A curtain of light that winds round the star and ends in a tip. */
const curtain = (turns: number, from: number, side: number) => {
  const at = (height: number, share: number) => {
    const angle = (from + turns * share) * TURN;
    const far = 0.034 + 0.062 * Math.sin(share * Math.PI * 0.8);
    const tall = 0.05 * Math.sin(Math.PI * Math.min(1, share * 1.06)) ** 0.7;
    return v(Math.sin(angle) * far, Math.cos(angle) * far, -0.09 + 0.2 * share + (0.5 - height) * tall * side);
  };
  return at;
};

export default magicStaff({
  main: '#9c8cf8',
  light: '#e6fff6',
  deep: '#6a54dc',
  accent: '#8affd8',
  shaft: ['#8affd8', '#8fb4ff', '#b48cf8', '#ff9cd6'],
  ribbon: ['#ff9cd6', '#b48cf8', '#7cc4ff', '#8affd8'],
  lift: 0.1,
  art: ridges(5, '#ffffff', '#ffe27a', '#ffffff') + eyeLights(ART * 0.42, ART * 0.4, 80),
  head: (top) => {
    const sides = [1, -1].map((side) => {
      const at = curtain(1.25, 0.5, side);
      return sheet((u, down) => sum(top, at(u, down)), { columns: 4, rows: 36, picture: paint('ribbon') });
    });
    const sparks = [0, 1, 2].map((i) => {
      const angle = (i / 3 + 0.12) * TURN;
      return medal(
        star(4, 0.36),
        along(top, FACE, Math.sin(angle) * 0.105, Math.cos(angle) * 0.1, 0),
        0.019,
        0.006,
        paint('gold'),
      );
    });
    return {
      gold: Shape.join(...sparks),
      gem: Shape.join(
        medal(star(5, 0.5), top, 0.068, 0.026),
        gem(sum(top, v(0, -0.014, -0.1)), v(0, -1, 0), 0.016, { picture: paint('accent') }),
      ),
      cloth: Shape.join(...sides),
    };
  },
});
