import { Vector2, type XY } from '../../platform';
import { Logger } from '../Logger';
import { Mathf } from './Mathf';

/**
 * A 2D vector. Operations write into `out`, or into a new vector, and return it; those ending in `Self` change the
 * vector.
 *
 * The platform's `Vector2` gets the same operations when this file loads.
 * @public For all calculations in 2D, even if nobody needs an operation yet.
 */
export class Vec2 implements XY {
  static readonly ZERO: Readonly<Vec2> = new Vec2();
  // These vectors are for temporary use within one call.
  static readonly TEMP = new Vec2();
  static readonly TEMPS = Array.from({ length: 4 }, () => new Vec2());

  static zero() {
    return new Vec2();
  }
  static one() {
    return new Vec2(1, 1);
  }

  constructor(
    public x = 0,
    public y = 0,
  ) {}

  clone() {
    return new Vec2(this.x, this.y);
  }
  set(from: XY) {
    return this.setTo(from.x, from.y);
  }
  setTo(x: number, y: number) {
    this.x = x;
    this.y = y;
    return this;
  }
  setValue(x: number, y: number): void {
    this.setTo(x, y);
  }

  equals(other: XY | null | undefined) {
    return !!other && this.x === other.x && this.y === other.y;
  }
  fuzzyEquals(other: XY, variance: number) {
    return Math.abs(other.x - this.x) <= variance && Math.abs(other.y - this.y) <= variance;
  }

  /** `t` is not clamped. */
  lerp(to: XY, t: number, out = new Vec2()) {
    return out.setTo(this.x + (to.x - this.x) * t, this.y + (to.y - this.y) * t);
  }
  clampf(min: XY, max: XY) {
    return this.setTo(Mathf.clamp(this.x, min.x, max.x), Mathf.clamp(this.y, min.y, max.y));
  }

  add(other: XY, out = new Vec2()) {
    return out.setTo(this.x + other.x, this.y + other.y);
  }
  addSelf(other: XY) {
    return this.add(other, this);
  }
  sub(other: XY, out = new Vec2()) {
    return out.setTo(this.x - other.x, this.y - other.y);
  }
  subSelf(other: XY) {
    return this.sub(other, this);
  }
  mul(factor: number, out = new Vec2()) {
    return out.setTo(this.x * factor, this.y * factor);
  }
  mulSelf(factor: number) {
    return this.mul(factor, this);
  }
  div(divisor: number, out = new Vec2()) {
    return out.setTo(this.x / divisor, this.y / divisor);
  }
  divSelf(divisor: number) {
    return this.div(divisor, this);
  }
  /** Multiplies x and y by separate factors. */
  scale(other: XY, out = new Vec2()) {
    return out.setTo(this.x * other.x, this.y * other.y);
  }
  scaleSelf(other: XY) {
    return this.scale(other, this);
  }
  neg(out = new Vec2()) {
    return out.setTo(-this.x, -this.y);
  }
  negSelf() {
    return this.neg(this);
  }

  dot(other: XY) {
    return this.x * other.x + this.y * other.y;
  }
  cross(other: XY) {
    return this.x * other.y - this.y * other.x;
  }
  mag() {
    return Math.sqrt(this.magSqr());
  }
  magSqr() {
    return this.dot(this);
  }
  /** A vector of length 0 does not change. */
  normalize(out = new Vec2()) {
    return this.div(this.mag() || 1, out);
  }
  normalizeSelf() {
    return this.normalize(this);
  }
  project(onto: XY) {
    const share = this.dot(onto) / Mathf.distanceSqr2(onto.x, onto.y);
    return new Vec2(onto.x * share, onto.y * share);
  }

  // Angles are in radians.

  angle(other: XY) {
    const lengths = this.mag() * Mathf.distance2(other.x, other.y);
    if (lengths === 0) {
      Logger.warn("Can't get angle between zero vector");
      return 0;
    }
    return Math.acos(Mathf.clamp(this.dot(other) / lengths, -1, 1));
  }
  /** The angle to another vector. It is negative if that vector is on the side of smaller angles. */
  signAngle(other: XY) {
    return this.cross(other) < 0 ? -this.angle(other) : this.angle(other);
  }
  rotate(radians: number, out = new Vec2()) {
    const sin = Math.sin(radians);
    const cos = Math.cos(radians);
    return out.setTo(this.x * cos - this.y * sin, this.x * sin + this.y * cos);
  }
  rotateSelf(radians: number) {
    return this.rotate(radians, this);
  }
}

declare module '../../platform' {
  interface Vector2 extends Vec2 {}
}
const { constructor: _, ...operations } = Object.getOwnPropertyDescriptors(Vec2.prototype);
Object.defineProperties(Vector2.prototype, operations);
