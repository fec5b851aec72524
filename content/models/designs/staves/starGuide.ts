/** A star between the tips of a moon, as a guide home. Three flowers grow on the moon. */
import { eyeLights } from '../../../art/motifs';
import { ART, magicStaff, medal, paint, pendant, ridges } from '../../sewing/magicStaff';
import { moon, star } from '../../sewing/metal';
import { FACE } from '../../sewing/props';
import { flower, gem } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { sum, type Vector3, v } from '../../shape/vectors';

/**
 * Builds a gold moon with a thick star a little to one side of its middle, two small stars hanging
 * from it and three flowers on its lower part. `head` measures its places from `top`, and two
 * small helpers inside it make the hanging stars and the flowers. The results are sorted into
 * gold, gem and cloth.
 */
export default magicStaff({
  magic: 'stars',
  main: '#b08cf8',
  light: '#efe4ff',
  deep: '#7650dc',
  accent: '#ff9cd6',
  shaft: ['#f4ecff', '#c4a8ff', '#8a64e8'],
  lift: 0.1,
  art: ridges('#fff3b0', '#ffc24e') + eyeLights(ART * 0.42, ART * 0.4, 80),
  head: (top) => {
    // Takes the size first and returns a function of the place, since `pendant` itself decides
    // where its end hangs.
    const small = (size: number) => (at: Vector3) => medal(star(), at, size, size * 0.4, paint('gold'));
    // The three flowers lie 0.085 to 0.09 from the middle, so they follow one arc of the moon.
    // They stand 0.03 in front of it and face the same way as the gem.
    const blossom = (x: number, z: number, size: number, petal: 'accent' | 'light' | 'main') =>
      flower(sum(top, v(x, -0.03, z)), v(0, -1, 0), size, { picture: paint(petal), heart: paint('gold') });
    return {
      gold: Shape.join(
        moon(top, FACE, 0.125, paint('gold')),
        pendant(sum(top, v(0.062, 0, 0.066)), 0.026, small(0.013)),
        pendant(sum(top, v(0.074, 0, -0.05)), 0.03, small(0.016)),
      ),
      gem: Shape.join(
        medal(star(5, 0.5), sum(top, v(0.02, -0.008, 0.004)), 0.06, 0.024),
        gem(sum(top, v(0, -0.014, -0.098)), v(0, -1, 0), 0.016, { picture: paint('main') }),
      ),
      cloth: Shape.join(
        blossom(-0.07, -0.048, 0.03, 'accent'),
        blossom(-0.026, -0.084, 0.034, 'light'),
        blossom(0.026, -0.086, 0.026, 'main'),
      ),
    };
  },
});
