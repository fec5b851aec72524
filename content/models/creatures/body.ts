/**
 * A creature's body: round pieces that melt into each other, each moved by a bone of its own. Units are metres; the
 * creature looks along +z, and its left side is at +x.
 */
import { Euler } from 'three';
import type { Triple } from '../../../src/tables/types';
import type { Joint, Skeleton } from '../doll/bones';
import { capsule, ellipsoid, type Field, joined, slope } from '../shape/fields';
import { clamp, degrees } from '../shape/numbers';
import type { BoneShare } from '../shape/Shape';
import { type Vector3, v } from '../shape/vectors';

export interface Piece {
  readonly bone: string;
  readonly form: Field;
  /** How far the piece melts into the others. */
  readonly joint: number;
}

/** An egg of any length, width and height, turned by `tilt` degrees around x, y and z. */
export function egg(at: Triple, size: Triple, tilt: Triple = [0, 0, 0]): Field {
  const turn = new Euler(degrees(tilt[0]), degrees(tilt[1]), degrees(tilt[2]), 'YXZ');
  const axis = (x: number, y: number, z: number) => v(x, y, z).applyEuler(turn);
  return ellipsoid(v(...at), v(...size), [axis(1, 0, 0), axis(0, 1, 0), axis(0, 0, 1)]);
}
export const lump = (bone: string, at: Triple, size: Triple, joint = 0.035, tilt?: Triple): Piece => ({
  bone,
  joint,
  form: egg(at, size, tilt),
});
/** A round bar that may get thinner. */
export const limb = (bone: string, from: Triple, to: Triple, thick: number, thin: number, joint: number): Piece => ({
  bone,
  joint,
  form: capsule(v(...from), v(...to), thick, thin),
});

/** A piece pressed flat to this fraction of its depth, as ears are. */
export const pressed = ({ bone, form, joint }: Piece, depth: number, share: number): Piece => ({
  bone,
  joint,
  form: (x, y, z) => form(x, y, depth + (z - depth) / share) * Math.sqrt(share),
});
/** The joints of a row of bars, from its root to its tip. */
type Chain = readonly (readonly [x: number, y: number, z: number, thick: number])[];
/** A row of bars, each on a bone of its own: "tail1", "tail2" and so on. */
export const chain = (bone: string, points: Chain) =>
  points.slice(1).map(([x, y, z, thick], i) => {
    const [fromX, fromY, fromZ, fromThick] = points[i]!;
    return limb(`${bone}${i + 1}`, [fromX, fromY, fromZ], [x, y, z], fromThick, thick, 0.05);
  });

/** The bone on the other side: "earL" becomes "earR". */
const otherBone = (bone: string) => bone.replace(/L(\d*)$/, 'R$1');
const twinOf = ({ bone, form, joint }: Piece): Piece => ({
  bone: otherBone(bone),
  joint,
  form: (x, y, z) => form(-x, y, z),
});
/** The pieces of the left side, and their mirror images. */
export const both = (...pieces: readonly Piece[]): Piece[] => pieces.flatMap((piece) => [piece, twinOf(piece)]);

type Bone = readonly [parent: string | null, x: number, y: number, z: number];
/** Bones by their names. Each bone whose name ends in L gets a twin on the right. */
export function skeletonOf(bones: Readonly<Record<string, Bone>>): Skeleton {
  const joints: [string, Joint][] = [];
  for (const [name, [parent, x, y, z]] of Object.entries(bones)) {
    joints.push([name, { place: v(x, y, z), parent }]);
    const twin = otherBone(name);
    if (twin !== name) joints.push([twin, { place: v(-x, y, z), parent: parent && otherBone(parent) }]);
  }
  return Object.fromEntries(joints);
}

/** The bones of a chain, each where its bar starts. */
export const chainBones = (bone: string, parent: string, points: Chain): Record<string, Bone> =>
  Object.fromEntries(
    points.slice(0, -1).map(([x, y, z], i) => [`${bone}${i + 1}`, [i ? `${bone}${i}` : parent, x, y, z] as const]),
  );

export function fieldOf(pieces: readonly Piece[]): Field {
  return (x, y, z) => {
    let whole = 9;
    for (const { form, joint } of pieces) whole = joined(whole, form(x, y, z), joint);
    return whole;
  };
}

/** Corners between two pieces follow both bones. */
export function bonesAt(pieces: readonly Piece[], { x, y, z }: Vector3): BoneShare[] {
  const distances = pieces.map(({ form }) => form(x, y, z));
  const nearest = Math.min(...distances);
  const sums = new Map<string, number>();
  for (const [i, { bone, joint }] of pieces.entries()) {
    const share = clamp(1 - (distances[i]! - nearest) / joint) ** 2;
    if (share > 0.01) sums.set(bone, Math.max(sums.get(bone) ?? 0, share));
  }
  const strongest = [...sums].sort(([, a], [, b]) => b - a).slice(0, 4);
  const total = strongest.reduce((sum, [, share]) => sum + share, 0);
  return strongest.map(([bone, share]) => [bone, share / total]);
}

/** The skin as seen from the front of the creature: whatever is put on its face lies on it. */
export class Front {
  constructor(private readonly field: Field) {}

  /** Where a line that comes along `way` through a point first touches the skin. */
  private touch(point: Vector3, way: Vector3): Vector3 {
    const place = point.clone().addScaledVector(way, -0.15);
    for (let step = 0; step < 60; step++) {
      const distance = this.field(place.x, place.y, place.z);
      if (distance < 0.0002) break;
      place.addScaledVector(way, distance * 0.8);
    }
    return place;
  }
  at(x: number, y: number): Vector3 {
    return this.touch(v(x, y, 0.4), v(0, 0, -1));
  }
  /** Puts flat drawings on the skin around a point: returns the place for each x and y, `lift` above the skin. */
  around(x: number, y: number, turned: number): (dx: number, dy: number, lift: number) => Vector3 {
    const middle = this.at(x, y);
    const out = slope(this.field, middle)
      .normalize()
      .multiplyScalar(turned)
      .add(v(0, 0, 1 - turned))
      .normalize();
    const right = v(0, 1, 0).cross(out).normalize();
    const up = out.clone().cross(right);
    const inwards = out.clone().negate();
    return (dx, dy, lift) =>
      this.touch(middle.clone().addScaledVector(right, dx).addScaledVector(up, dy), inwards).addScaledVector(out, lift);
  }
}
