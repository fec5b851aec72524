/** The pieces of shoes, for the left foot. */
import { foot, leg } from '../doll/figure';
import { capsule, common, ellipsoid, type Field, joined, joinedFields, lastInside } from '../shape/fields';
import { bow, type PictureMap, partOf, sheet, tube } from '../shape/forms';
import { clamp, mix, TURN } from '../shape/numbers';
import { ringOf } from '../shape/ringOf';
import { Shape } from '../shape/Shape';
import { surfaceOf } from '../shape/surface';
import { type Vector3, v } from '../shape/vectors';

const FROM = v(0.012, -0.008, -0.055);
const TO = v(0.085, 0.095, 0.105);
const whole = joinedFields(foot, leg, 0.004);

interface Piece {
  readonly picture: PictureMap;
}
const around = async (field: Field, picture: PictureMap, triangles: number): Promise<Shape> => {
  const shape = await surfaceOf(field, { from: FROM, to: TO, cell: 0.0026, triangles });
  // The foot has the colour with which the shaft ends.
  return picture.isSolid ? shape.of(picture) : shape.color(...picture(0.5, 0.97));
};

interface Upper extends Piece {
  /** The height of its edge at the heel, and at the toes. */
  readonly back?: number;
  readonly front?: number;
  /** How far it covers the toes. */
  readonly toes?: number;
  readonly off?: number;
}
/** The part around the foot, with an opening at the top. */
export function upper({ picture, back = 0.064, front = 0.02, toes = 0.047, off = 0.0048 }: Upper) {
  const field: Field = (x, y, z) => {
    const edge = y - mix(back, front, clamp((z + 0.036) / 0.07));
    const opening = Math.min(edge, toes - 0.1 * (y - 0.03) - z);
    return common(whole(x, y, z) - off, common(opening, y - 0.075, 0.004), 0.003);
  };
  return around(field, picture, 900);
}

/** The part of a boot around the foot, which is closed. */
export const bootUpper = (picture: PictureMap, off: number) =>
  upper({ picture, back: 0.2, front: 0.2, toes: 0.2, off });

interface Sole extends Piece {
  /** Height of the heel; 0 is flat. */
  readonly heel?: number;
  readonly thick?: number;
}
export function sole({ picture, heel = 0.03, thick = 0.0045 }: Sole): Promise<Shape> {
  const ball = ellipsoid(v(0.0485, 0.006, 0.052), v(0.0248, 0.3, 0.0355));
  const stem = capsule(v(0.0445, heel, -0.019), v(0.0445, 0.004, -0.021), 0.0125, 0.0085);
  const arch = capsule(v(0.0445, Math.max(heel - 0.008, 0.006), -0.014), v(0.048, 0.006, 0.03), 0.0095, 0.0075);
  const field: Field = (x, y, z) => {
    const plate = common(ball(x, y, z), Math.abs(y - thick) - thick, 0.003);
    return common(joined(joined(plate, stem(x, y, z), 0.004), arch(x, y, z), 0.01), -y, 0.002);
  };
  return around(field, picture, 340);
}

/** The thick sole of a sports shoe: it fills the space under her raised heel. */
export function thickSole({ picture }: Piece): Promise<Shape> {
  const outline = capsule(v(0.0445, 0, -0.014), v(0.0485, 0, 0.05), 0.0262, 0.031);
  const field: Field = (x, y, z) => {
    const top = mix(0.026, 0.015, clamp((z + 0.02) / 0.06));
    return common(outline(x, 0, z), Math.max(y - top, -y), 0.004);
  };
  return around(field, picture, 340);
}
/** A cap over the toes. */
export function toeCap({ picture }: Piece): Promise<Shape> {
  const field: Field = (x, y, z) => common(foot(x, y, z) - 0.0108, 0.058 + 0.25 * Math.abs(x - 0.0485) - z, 0.002);
  return around(field, picture, 240);
}

/** A point on the skin of the leg, at an angle around it. */
export function onLeg(angle: number, y: number, off = 0.0014): Vector3 {
  const x = mix(0.0445, 0.047, clamp((y - 0.1) / 0.2));
  const z = -0.008;
  const placeAt = (radius: number) => [x + Math.sin(angle) * radius, y, z + Math.cos(angle) * radius] as const;
  return v(...placeAt(lastInside(0, 0.07, 16, (radius) => leg(...placeAt(radius)) < off)));
}

/** Crossed ribbons with a bow. */
export function ribbonsUpTheLeg(picture: PictureMap): Shape {
  const top = 0.248;
  const crossing = [1, -1].map((side) =>
    tube(
      Array.from({ length: 24 }, (_, i) =>
        onLeg(side * (Math.PI * 0.62 + (i / 23) * TURN * 1.38), mix(0.072, top, i / 23)),
      ),
      0.0027,
      { rings: 30, sides: 4, picture },
    ),
  );
  const ring = ringOf(12, (angle) => onLeg(angle, top));
  const knot = onLeg(0.5, top);
  return Shape.join(
    ...crossing,
    tube(ring, 0.0029, { isClosed: true, rings: 18, sides: 4, picture }),
    bow(knot.add(v(0, 0, 0.004)), v(0.5, 0.05, 1), 0.021, { tails: 0.8, picture }),
  );
}

/** The distance between two rings of cloth around the leg. With fewer rings, a bent knee would come through. */
const RING = 0.023;
/** The shaft of a boot, or a stocking: close around the leg between two heights. */
export function shaft(bottom: number, top: number, off: number, { picture }: Piece): Shape {
  const rings = Math.round((top - bottom) / RING);
  const below = (down: number) => Math.max(0, (down * (rings + 1) - 1) / rings);
  const at = (u: number, down: number) => {
    // The edge is hidden under the skin, so that there is never a gap. The middle of each side is closer than its ends.
    const away = down === 0 ? -0.003 : off + 0.001;
    return onLeg(u * TURN, mix(top, bottom, below(down)), away);
  };
  const fitted = partOf(picture, (u, down) => [u, below(down)]);
  return sheet(at, { columns: 12, rows: rings + 1, picture: fitted });
}
/** A sock that covers the whole foot. */
export async function sock(top: number, piece: Piece, off = 0.0022): Promise<Shape> {
  const inShoe = await around((x, y, z) => common(whole(x, y, z) - off, y - 0.09, 0.003), piece.picture, 260);
  return Shape.join(inShoe, shaft(0.08, top, off, piece));
}
/** A ring of points on the leg. */
export const aroundLeg = (y: number, off: number, count = 16) => ringOf(count, (angle) => onLeg(angle, y, off));
/** A point on top of the foot. */
export function onFoot(x: number, z: number, off: number): Vector3 {
  let y = 0.1;
  while (foot(x, y, z) > off && y > 0) y -= 0.0005;
  return v(x, y, z);
}
