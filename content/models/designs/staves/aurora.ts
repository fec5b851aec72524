/** The northern lights run around the staff's star, in two tails like those of a galaxy. */
import { eyeLights } from '../../../art/motifs';
import { ART, magicStaff, medal, paint, ridges } from '../../sewing/magicStaff';
import { star } from '../../sewing/metal';
import { FACE } from '../../sewing/props';
import { gem, tube } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { along, sum, v } from '../../shape/vectors';

/**
 * Builds the head of a staff: a thick five-pointed star with two curved tubes sweeping around it
 * and three small gold stars outside them. The plain values set colours and the picture, and
 * `head` gets `top`, the point from which its places are measured. It returns the shapes sorted
 * into gold, gem and cloth.
 */
export default magicStaff({
  magic: 'star',
  main: '#9c8cf8',
  light: '#e6fff6',
  deep: '#6a54dc',
  accent: '#8affd8',
  shaft: ['#8affd8', '#8fb4ff', '#b48cf8', '#ff9cd6'],
  ribbon: ['#ff8fd0', '#b07cf8', '#5cb4ff', '#4df0b4', '#c8ffd8'],
  lift: 0.1,
  art: ridges('#ffffff', '#ffe27a') + eyeLights(ART * 0.42, ART * 0.4, 80),
  // The tails start at 0.05 and 0.55 of a turn, half a turn apart, so they mirror each other
  // through the star.
  head: (top) => {
    /** A tail starts wide at the star, and ends far out in a tip. */
    const tail = (from: number) =>
      tube(
        Array.from({ length: 14 }, (_, i) => {
          // Share runs from 0 to exactly 1, because 14 points have 13 gaps. The radius doubles
          // from 0.066 to 0.132.
          const share = i / 13;
          const angle = (from + 0.62 * share) * TURN;
          const far = 0.066 + 0.066 * share;
          return along(top, FACE, Math.sin(angle) * far, Math.cos(angle) * far, 0.006 - 0.012 * share);
        }),
        (share) => 0.015 * Math.sin(Math.PI * (0.16 + share * 0.84)) ** 0.8,
        { rings: 26, sides: 8, picture: paint('ribbon') },
      );
    // The turns lie 0.33 apart, so the sparks spread almost evenly.
    const sparks = [0.2, 0.53, 0.86].map((turn) => {
      const angle = turn * TURN;
      return medal(
        star(4, 0.36),
        along(top, FACE, Math.sin(angle) * 0.13, Math.cos(angle) * 0.12, 0),
        0.02,
        0.006,
        paint('gold'),
      );
    });
    return {
      gold: Shape.join(...sparks),
      gem: Shape.join(
        medal(star(5, 0.5), top, 0.078, 0.03),
        gem(sum(top, v(0, -0.014, -0.098)), v(0, -1, 0), 0.016, { picture: paint('accent') }),
      ),
      cloth: Shape.join(tail(0.05), tail(0.55)),
    };
  },
});
