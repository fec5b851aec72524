/** A snowflake of ice. */
import { stuff } from '../../sewing/materials';
import { plate, star } from '../../sewing/metal';
import { FACE, staff } from '../../sewing/props';
import { tube } from '../../shape/forms';
import { ringOf } from '../../shape/ringOf';
import { Shape } from '../../shape/Shape';
import { along, type Vector3 } from '../../shape/vectors';

/**
 * The arms and the star in the middle lie in one plane through top, and the star covers the place
 * where the arms meet.
 */
export default staff((top) => {
  // Angle 0 points along the second direction of FACE.
  const at = (angle: number, far: number) => along(top, FACE, Math.sin(angle) * far, Math.cos(angle) * far, 0);
  // The twigs' angle is divided by their distance, so both pairs spread about equally far: 0.43
  // radians at 0.024, but 0.27 at 0.038. Their tips end 0.013 further out.
  const arms = ringOf(6, (angle) => {
    const line = (from: Vector3, to: Vector3, radius: number) =>
      tube([from, to], radius, { rings: 3, sides: 5, picture: stuff.on('gemLight') });
    return Shape.join(
      line(at(angle, 0), at(angle, 0.056), 0.0042),
      ...[0.024, 0.038].flatMap((far) =>
        [0.34, -0.34].map((side) => line(at(angle, far), at(angle + side * (0.03 / far), far + 0.013), 0.003)),
      ),
    );
  });
  return { gem: Shape.join(...arms, plate(star(6, 0.6), top, FACE, 0.02, 0.01, stuff.on('gem'))) };
}, 1900);
