/** Things in the doll's right hand. A stick runs along +z through her fist; she holds it upright. */
import { holders } from '../doll/bones';
import { ball, bow, tube } from '../shape/forms';
import { Shape } from '../shape/Shape';
import { type Axes, sum, type Vector3, v } from '../shape/vectors';
import type { Design, Shapes } from './design';
import { stuff, stuffPicture } from './materials';

const GRIP = holders.Guadian_shouchi!.place;
/** The axes across the stick, so that forms on its end are seen from the front. */
export const FACE: Axes = [v(1, 0, 0), v(0, 0, 1), v(0, -1, 0)];

export const stick = (from: number, to: number, radius = 0.0042, picture = stuff.on('gold')) =>
  tube([v(0, 0, from), v(0, 0, (from + to) / 2), v(0, 0, to)], radius, { rings: 6, sides: 7, picture });

export const held = (shapes: Shapes): Shapes => {
  for (const shape of Object.values(shapes)) shape.move((place) => sum(place, GRIP));
  return shapes;
};

/** A staff: a wand with a head on its end. */
export const staff = (head: (top: Vector3) => Shapes, triangles = 1500): Design => ({
  triangles,
  shapes: () => {
    const { gold = new Shape(), ...rest } = head(v(0, 0, 0.26));
    const knob = stuff.on('gold');
    return held({
      gold: Shape.join(
        stick(-0.09, 0.215),
        ball(v(0, 0, -0.093), 0.008, { picture: knob }),
        ball(v(0, 0, 0.206), 0.0088, { picture: knob }),
        gold,
      ),
      cloth: bow(v(0, -0.006, 0.194), v(0, -1, 0), 0.031, {
        up: v(0, 0, 1),
        tails: 0.9,
        picture: stuff.on('silk'),
      }),
      ...rest,
    });
  },
  picture: stuffPicture,
});
