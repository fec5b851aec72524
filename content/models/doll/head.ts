/** The form of the doll's head. It is measured in head heights: X to her left, Y up from the chin, Z forwards. */
import { remembering } from '../../pipeline/lazily';
import { capsule, common, ellipsoid, type Field, joined } from '../shape/fields';
import { bell, clamp, curve, type Knot, smooth } from '../shape/numbers';
import { copyOf, Shape } from '../shape/Shape';
import { times, towards, type Vector3, v } from '../shape/vectors';
import { CHIN, HEAD } from './bones';

/** From head heights to places in the world, and back. */
export const fromHead = (x: number, y: number, z: number) => v(x * HEAD, CHIN + y * HEAD, z * HEAD - 0.004);
export const toHead = ({ x, y, z }: Vector3) => v(x / HEAD, (y - CHIN) / HEAD, (z + 0.004) / HEAD);

/** A curve with round ends: its knots are stored squared, and the result is the square root. */
const round = (...knots: Knot[]) => {
  const squared = curve(...knots.map(([at, value]): Knot => [at, value * value]));
  return (at: number) => Math.sqrt(Math.max(squared(at), 0));
};
const halfWidth = round(
  [0, 0],
  [0.02, 0.098],
  [0.06, 0.172],
  [0.12, 0.254],
  [0.2, 0.344],
  [0.28, 0.402],
  [0.36, 0.431],
  [0.46, 0.445],
  [0.58, 0.448],
  [0.7, 0.432],
  [0.8, 0.388],
  [0.9, 0.295],
  [0.96, 0.195],
  [1, 0],
);
const middle = curve([0, 0.25], [0.06, 0.215], [0.14, 0.14], [0.25, 0.05], [0.4, -0.02], [1, -0.03]);
const front = round(
  [0, 0],
  [0.02, 0.07],
  [0.06, 0.128],
  [0.14, 0.222],
  [0.25, 0.33],
  [0.34, 0.4],
  [0.45, 0.43],
  [0.58, 0.452],
  [0.7, 0.44],
  [0.82, 0.372],
  [0.92, 0.255],
  [1, 0],
);
const back = round(
  [0, 0],
  [0.03, 0.08],
  [0.08, 0.17],
  [0.14, 0.24],
  [0.2, 0.31],
  [0.3, 0.39],
  [0.45, 0.45],
  [0.6, 0.475],
  [0.75, 0.44],
  [0.88, 0.33],
  [0.95, 0.22],
  [1, 0],
);

/** The skull as a field, below 0 inside. It is not a true distance, but its sign is right. */
export function skull(x: number, y: number, z: number): number {
  if (y <= 0.0005 || y >= 0.9995) return 9;
  const depth = z - middle(y);
  const power = depth > 0 ? 2.25 : 2;
  const aside = Math.abs(x) / halfWidth(y);
  const along = Math.abs(depth) / (depth > 0 ? front(y) : back(y));
  return (aside ** power + along ** power) ** (1 / power) - 1;
}

/** Where a value that grows from below 0 to above it crosses 0, between `low` and `high`. */
export function zeroOf(value: (at: number) => number, low = 0, high = 1): number {
  let from = low;
  let to = high;
  for (let step = 0; step < 24; step++) {
    const at = (from + to) / 2;
    if (value(at) < 0) from = at;
    else to = at;
  }
  return (from + to) / 2;
}

const HEART = v(0, 0.5, 0);
/** The distance from the middle of the head to the skin, in head heights. */
const depthOf = (way: Vector3) => zeroOf((far) => skull(way.x * far, 0.5 + way.y * far, way.z * far), 0.02, 0.9);

/** The place in the world above the skin in a direction, `off` head heights away from it. */
export function onSkull(way: Vector3, off: number): Vector3 {
  const out = way.clone().normalize();
  const { x, y, z } = times(out, depthOf(out) + off).add(HEART);
  return fromHead(x, y, z);
}

/** Nose, mouth, the dip under the lip and the hollows of the eyes, pushed forwards. */
const features = (x: number, y: number) =>
  0.04 * bell(x, 0.022 + 0.1 * clamp(0.33 - y, 0, 0.1)) * Math.exp(-(((y - 0.268) / (y < 0.268 ? 0.02 : 0.05)) ** 2)) +
  0.012 * bell(x, 0.05) * bell(y - 0.15, 0.028) -
  0.006 * bell(x, 0.09) * bell(y - 0.098, 0.018) -
  0.02 * (bell(x - 0.205, 0.085) + bell(x + 0.205, 0.085)) * bell(y - 0.4, 0.075);

/** The front of the face, seen flat from the front. */
export function onFace(x: number, y: number): Vector3 {
  const z = zeroOf((depth) => skull(x, y, depth), middle(clamp(y, 0.01, 0.99)), 0.7);
  return v(x, y, z + features(x, y));
}
/** The normal of a simple egg, which gives the shadows on the face clean shapes. */
const eggNormal = ({ x, y, z }: Vector3) =>
  v(x / 0.44 ** 2, (y - 0.47) / 0.52 ** 2, (z + 0.03) / 0.46 ** 2).normalize();

/** The picture of the face is a flat front view of this many head heights; Y is 0.96 at its top. */
const FACE_PICTURE = 0.96;
/** A place in a corner of the picture with plain skin, for everything that faces backwards. */
const PLAIN = { u: 0.01, v: 0.01 };

/** The skin of the head, made of six bent squares with `cells` cells along each side; in places of the world. */
export function headShape(cells: number): Shape {
  const sides: readonly (readonly [Vector3, Vector3, Vector3])[] = [
    [v(0, 0, 1), v(1, 0, 0), v(0, 1, 0)],
    [v(0, 0, -1), v(-1, 0, 0), v(0, 1, 0)],
    [v(1, 0, 0), v(0, 0, -1), v(0, 1, 0)],
    [v(-1, 0, 0), v(0, 0, 1), v(0, 1, 0)],
    [v(0, 1, 0), v(1, 0, 0), v(0, 0, -1)],
    [v(0, -1, 0), v(1, 0, 0), v(0, 0, 1)],
  ];
  const shape = new Shape();
  const bend = (i: number) => Math.tan((i / cells - 0.5) * (Math.PI / 2));
  for (const [out, right, up] of sides) {
    const first = shape.corners.length;
    for (let j = 0; j <= cells; j++) {
      for (let i = 0; i <= cells; i++) {
        const way = out.clone().addScaledVector(right, bend(i)).addScaledVector(up, bend(j)).normalize();
        shape.corner(times(way, depthOf(way)).add(HEART));
      }
    }
    for (let j = 0; j < cells; j++) {
      for (let i = 0; i < cells; i++) {
        const corner = first + j * (cells + 1) + i;
        shape.quad(corner, corner + 1, corner + cells + 2, corner + cells + 1);
      }
    }
  }
  shape.smooth();
  const plain = shape.corners.map(({ normal }) => normal.clone());
  for (const { place, normal } of shape.corners) place.z += features(place.x, place.y) * smooth(0, 0.5, normal.z);
  shape.smooth();
  for (const [i, corner] of shape.corners.entries()) {
    const { place, normal } = corner;
    const old = plain[i]!;
    const egg = 0.62 * smooth(-0.2, 0.6, old.z);
    const detail = normal.clone().sub(old);
    normal
      .copy(old)
      .multiplyScalar(1 - egg)
      .addScaledVector(eggNormal(place), egg)
      .addScaledVector(detail, 0.35);
    normal.normalize();
    corner.u = 0.5 + place.x / FACE_PICTURE;
    corner.v = 1 - place.y / FACE_PICTURE;
  }
  const isBehind = (i: number) => plain[i]!.z < 0;
  const plainTwin = remembering((corner: number) => shape.corners.push(copyOf(shape.corners[corner]!, PLAIN)) - 1);
  const triangles: number[] = [];
  shape.eachTriangle((...corners) => {
    triangles.push(...(corners.some(isBehind) ? corners.map(plainTwin) : corners));
  });
  shape.triangles = triangles;
  return shape.only(() => true).move(({ x, y, z }) => fromHead(x, y, z));
}

/** The left ear: small, with the point of a fairy's. */
export const ear: Field = (x, y, z) => {
  const place = toHead(v(x, y, z));
  const at = [place.x, place.y, place.z] as const;
  const outside = joined(lobe(...at), tip(...at), 0.03);
  return common(outside, -joined(hollow(...at), groove(...at), 0.02), 0.012) * HEAD;
};
const lobe = ellipsoid(v(0.436, 0.35, -0.085), v(0.028, 0.072, 0.048));
const tip = capsule(v(0.446, 0.38, -0.1), v(0.5, 0.462, -0.165), 0.033, 0.005);
const hollow = ellipsoid(v(0.466, 0.358, -0.066), v(0.014, 0.042, 0.024));
const groove = capsule(v(0.468, 0.38, -0.075), v(0.494, 0.436, -0.13), 0.011, 0.004);

/** The skull as a field in the world, correct near its skin. */
export const head: Field = (x, y, z) => {
  const place = toHead(v(x, y, z));
  const far = place.distanceTo(HEART);
  return far < 1e-4 ? -0.1 : (far - depthOf(towards(HEART, place))) * HEAD * 0.9;
};
