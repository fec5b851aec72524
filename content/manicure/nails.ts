/** The shapes of nails, drawn around 0, 0 with the free edge at the bottom, and 50 wide on the middle finger. */
import { at, blur, clipped, contour, down, line, oval, path } from '../art/svg';
import type { Place } from './hand';

/** The part of the finger that a nail takes, whatever its shape. */
export const NAIL = { width: 50, height: 74 } as const;

/** From the right edge around the tip to the left one; the top half is the same for all. */
const tips = {
  square: 'L24,32 Q24,43 14,43 L-14,43 Q-24,43 -24,32 L-25,0',
  oval: 'C25,30 17,56 0,56 C-17,56 -25,30 -25,0',
  almond: 'C25,26 15,54 4,68 Q0,73 -4,68 C-15,54 -25,26 -25,0',
  round: 'C25,20 19,40 0,40 C-19,40 -25,20 -25,0',
  coffin: 'C25,24 20,44 16,63 Q15,68 10,68 L-10,68 Q-15,68 -16,63 C-20,44 -25,24 -25,0',
};
export type NailShape = keyof typeof tips;

export const nailPath = (shape: NailShape) => `M-25,0 C-26,-24 -18,-37 0,-37 C18,-37 26,-24 25,0 ${tips[shape]}Z`;

/** The side of a square around 0, 0 in which a nail fits at any angle. */
export const nailSide = ({ scale }: Place) => Math.ceil((156 * scale) / 2) * 2;

const onFinger = (place: Place, ...drawing: string[]) => {
  const middle = nailSide(place) / 2;
  return at(middle, middle, place.scale, place.turn, ...drawing);
};

const inside = (shape: NailShape, ...drawing: string[]) => clipped(path(nailPath(shape)), ...drawing);

/** The nail without varnish. Everything that is painted on it is cut to this shape. */
export const bareNail = (shape: NailShape, place: Place) =>
  onFinger(
    place,
    inside(
      shape,
      path(nailPath(shape), { fill: down('#ffd3d0', '#ffc4c6', '#ffd9d6') }),
      oval(0, -40, 15, 16, { fill: '#fff1ec', opacity: 0.75 }),
      path('M-30,24 Q0,40 30,24 L30,80 H-30Z', { fill: '#fff8f3', opacity: 0.85 }),
    ),
  );

/** What is drawn over the varnish: the shine, the shade at its edges, and its outline. */
export const nailGloss = (shape: NailShape, place: Place) =>
  onFinger(
    place,
    inside(
      shape,
      path(nailPath(shape), contour('#8e3f78', 9, { opacity: 0.3, filter: blur(3) })),
      path('M17,-26 C24,-8 22,24 12,60', contour('#8e3f78', 8, { opacity: 0.16, filter: blur(3) })),
      line('M-16,-17 C-20,-4 -19,10 -17,22', '#fff', 6.5, { opacity: 0.78 }),
      oval(-11.5, -26, 4, 3, { fill: '#fff', opacity: 0.8, transform: 'rotate(-40 -11.5 -26)' }),
      line('M17,-12 C19,0 18,12 16,24', '#fff', 3, { opacity: 0.35 }),
    ),
    path(nailPath(shape), contour('#a84a72', 1.9, { opacity: 0.8 })),
  );
