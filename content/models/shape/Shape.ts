/** A surface that grows corner by corner, before it becomes a mesh of a model file. */
import { remembering } from '../../pipeline/lazily';
import type { PictureMap } from './forms';
import { cross, mirrored, normalOf, Vector3 } from './vectors';

/** How much a bone moves a corner. The shares of a corner add up to 1. */
export type BoneShare = readonly [bone: string, share: number];

export interface Corner {
  readonly place: Vector3;
  readonly normal: Vector3;
  /** The place in the picture, from its top left corner. */
  u: number;
  v: number;
  /** The width of the dark line around the shape, as a fraction of the usual one. */
  line: number;
  bones: readonly BoneShare[];
  /** The single material that it is made of; `polish` then finds its place in the picture. */
  solid?: PictureMap;
}

/** A copy of a corner, with a place and a normal of its own. */
export const copyOf = (corner: Corner, changes: Partial<Corner> = {}): Corner => ({
  ...corner,
  place: corner.place.clone(),
  normal: corner.normal.clone(),
  ...changes,
});

export class Shape {
  readonly corners: Corner[] = [];
  /** Three corners each, counter-clockwise as seen from outside. */
  triangles: number[] = [];

  static join(...shapes: readonly Shape[]): Shape {
    const all = new Shape();
    for (const shape of shapes) all.add(shape);
    return all;
  }

  corner(place: Vector3, u = 0, v = 0, line = 1, normal = new Vector3()): number {
    return this.corners.push({ place, normal, u, v, line, bones: [] }) - 1;
  }
  /** A triangle whose corners fall together, as at the poles of a ball, is left out. */
  triangle(a: number, b: number, c: number): void {
    const [one, other, third] = [a, b, c].map((corner) => this.corners[corner]!.place) as [Vector3, Vector3, Vector3];
    const meet = (from: Vector3, to: Vector3) => from.distanceToSquared(to) < 1e-16;
    if (!meet(one, other) && !meet(other, third) && !meet(third, one)) this.triangles.push(a, b, c);
  }
  quad(a: number, b: number, c: number, d: number): void {
    this.triangle(a, b, c);
    this.triangle(a, c, d);
  }
  /** A flat face with sharp edges: its corners belong to no other face. */
  face(places: readonly Vector3[], line = 1): void {
    const [a, b, c] = places as readonly [Vector3, Vector3, Vector3];
    const normal = normalOf(a, b, c);
    const corners = places.map((place) => this.corner(place.clone(), 0, 0, line, normal.clone()));
    for (let i = 2; i < corners.length; i++) this.triangle(corners[0]!, corners[i - 1]!, corners[i]!);
  }
  add(shape: Shape): this {
    const first = this.corners.length;
    for (const corner of shape.corners) this.corners.push(corner);
    for (const corner of shape.triangles) this.triangles.push(first + corner);
    return this;
  }
  /** This shape and its mirror image on the doll's other side. */
  withTwin(): Shape {
    return Shape.join(this, this.twin());
  }
  twin(): Shape {
    const twin = new Shape();
    for (const corner of this.corners) {
      const bones = corner.bones.map(([bone, share]): BoneShare => [otherSide(bone), share]);
      twin.corners.push({ ...corner, place: mirrored(corner.place), normal: mirrored(corner.normal), bones });
    }
    this.eachTriangle((a, b, c) => twin.triangles.push(a, c, b));
    return twin;
  }

  /** Calls a function for every triangle, with its corners. */
  eachTriangle(visit: (a: number, b: number, c: number) => void): void {
    for (let i = 0; i < this.triangles.length; i += 3) {
      visit(this.triangles[i]!, this.triangles[i + 1]!, this.triangles[i + 2]!);
    }
  }
  /** Leaves out triangles, and corners that no triangle uses then. */
  only(keep: (a: Corner, b: Corner, c: Corner) => boolean): Shape {
    const kept = new Shape();
    const take = remembering((corner: number) => kept.corners.push(copyOf(this.corners[corner]!)) - 1);
    this.eachTriangle((a, b, c) => {
      if (keep(this.corners[a]!, this.corners[b]!, this.corners[c]!)) kept.triangle(take(a), take(b), take(c));
    });
    return kept;
  }

  /** Calculates normals from the triangles. Corners at the same place share theirs, so that no seam is visible. */
  smooth(): this {
    const sums = new Map<string, Vector3>();
    const keys = this.corners.map(({ place }) => keyOf(place));
    for (const key of keys) if (!sums.has(key)) sums.set(key, new Vector3());
    this.eachTriangle((a, b, c) => {
      const normal = this.facing(a, b, c);
      for (const corner of [a, b, c]) sums.get(keys[corner]!)!.add(normal);
    });
    for (const [i, { normal }] of this.corners.entries()) normal.copy(sums.get(keys[i]!)!).normalize();
    return this;
  }
  /** The direction in which a triangle faces. Its length grows with the triangle's area. */
  private facing(a: number, b: number, c: number): Vector3 {
    const from = this.corners[a]!.place;
    const to = this.corners[b]!.place;
    const third = this.corners[c]!.place;
    return cross(to.clone().sub(from), third.clone().sub(from));
  }
  /** Turns over triangles that face away from their own normals; simplifying may leave such triangles. */
  straighten(): this {
    for (let i = 0; i < this.triangles.length; i += 3) {
      const [a, b, c] = this.triangles.slice(i, i + 3) as [number, number, number];
      const wanted = [a, b, c].reduce((all, corner) => all.add(this.corners[corner]!.normal), new Vector3());
      if (this.facing(a, b, c).dot(wanted) < 0) [this.triangles[i + 1], this.triangles[i + 2]] = [c, b];
    }
    return this;
  }

  move(to: (place: Vector3) => Vector3): this {
    for (const { place } of this.corners) place.copy(to(place));
    return this;
  }
  /** Gives each corner the bones that move it. */
  lead(rule: (place: Vector3) => readonly BoneShare[]): this {
    for (const corner of this.corners) corner.bones = rule(corner.place);
    return this;
  }
  /** Lets one bone move the whole shape. */
  on(bone: string): this {
    return this.lead(() => [[bone, 1]]);
  }
  /** Makes the dark line around the shape wider. */
  bold(width: number): this {
    for (const corner of this.corners) corner.line *= width;
    return this;
  }
  unlined(): this {
    return this.bold(0);
  }
  /** Gives the whole shape one place of the picture, and so a single colour. */
  color(u: number, v: number): this {
    for (const corner of this.corners) Object.assign(corner, { u, v });
    return this;
  }
  /** Makes the whole shape of one material: the middle of its picture, until it is polished. */
  of(material: PictureMap): this {
    if (material.isSolid) for (const corner of this.corners) corner.solid = material;
    return this.color(...material(0.5, 0.5));
  }
  /** Lets materials shine: each corner takes the place of the ball that faces the same way. */
  polish(up: Vector3): this {
    for (const corner of this.corners) {
      const { solid, normal } = corner;
      if (solid) [corner.u, corner.v] = solid(0.5 + 0.47 * normal.x, 0.5 - 0.47 * normal.dot(up));
    }
    return this;
  }
}

export const keyOf = ({ x, y, z }: Vector3) => `${Math.round(x * 2e4)},${Math.round(y * 2e4)},${Math.round(z * 2e4)}`;
const otherSide = (bone: string) =>
  bone.replace(/([ _])([LR])(?=[ _]|$)/, (_, gap: string, side: string) => gap + (side === 'L' ? 'R' : 'L'));
