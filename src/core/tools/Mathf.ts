import { DEGREE, Rectangle, Vector2, Vector3, type XY, type XYZ } from '../../platform';

// Vectors for temporary use within one call.
const rayEnd = new Vector3();
const edge1 = new Vector3();
const edge2 = new Vector3();
const normal = new Vector3();
const way = new Vector3();
const cross = new Vector3();

/** Random values, numbers and distances. */
export class Mathf {
  static readonly PI = 3.14159274;
  static readonly Deg2Rad = 0.0174532924;
  static readonly Rad2Deg = 57.295779;
  static readonly EPSILON = 0.000001;

  // These objects are for temporary use within one call.
  /** @public For code that runs in each frame. */
  static readonly TEMP_POINT = new Vector2();
  /** @public For code that runs in each frame. */
  static readonly TEMP_POINTS = Array.from({ length: 4 }, () => new Vector2());
  static readonly TempRect = new Rectangle();
  /** @public For code that runs in each frame. */
  static readonly TEMP_VEC3 = new Vector3();

  // Random values.

  /** A random fraction from 0 up to, but not including, 1. */
  static random(): number;
  /** A random whole number from 1 to `high`. */
  static random(high: number): number;
  /** A random whole number from `low` to `high`, both included. */
  static random(low: number, high: number): number;
  static random(one?: number, other?: number) {
    if (one === undefined) return Math.random();
    if (other === undefined) return Math.floor(Math.random() * one) + 1;
    return Math.floor(Math.random() * (other - one + 1) + one);
  }

  static randomPlusOrMinus(): 1 | -1 {
    return this.trueOrFalse() ? 1 : -1;
  }
  static trueOrFalse() {
    return Math.random() > 0.5;
  }
  /** Returns true with a chance of this many percent. */
  static randomEnable(percent: number | undefined) {
    return !!percent && this.random(100) <= percent;
  }
  /** @public For random values that stay close to their mean. */
  static nextGaussian(mean: number, deviation: number) {
    let sum = 0;
    for (let index = 0; index < 12; index++) sum += Math.random();
    return mean + deviation * (sum - 6);
  }

  /** A random index, drawn by these whole-number weights; -1 if their sum is 0. */
  static arrCircleRandom(weights: readonly number[]) {
    const total = weights.reduce((sum, weight) => sum + weight, 0);
    if (total <= 0) return -1;
    let drawn = this.random(total);
    return weights.findIndex((weight) => {
      drawn -= weight;
      return drawn <= 0;
    });
  }
  /** @public For weights that are given one by one. */
  static circleRandom(...weights: number[]) {
    return this.arrCircleRandom(weights);
  }

  /** A random item of the list, or null for an empty or missing list. */
  static randomFromArray<Item>(list: Item[] | null | undefined, remove = false): Item | null {
    if (!list?.length) return null;
    const index = this.random(list.length) - 1;
    return remove ? list.splice(index, 1)[0]! : list[index]!;
  }
  /** The list of the numbers from 0 to `count` - 1. */
  static makeArray(count: number) {
    return Array.from({ length: count }, (_, index) => index);
  }
  static makeRandomArray(count: number) {
    const list = this.makeArray(count);
    this.shuffle(list);
    return list;
  }
  /** Shuffles the list in place. */
  static shuffle(list: unknown[]) {
    for (let index = list.length - 1; index > 0; index--) this.swap(list, index, this.random(0, index));
  }
  static swap(list: unknown[], one: number, other: number) {
    [list[one], list[other]] = [list[other], list[one]];
  }

  // Numbers.

  static clamp(value: number, low: number, high: number) {
    return value < low ? low : Math.min(value, high);
  }
  static clamp01(value: number) {
    return this.clamp(value, 0, 1);
  }
  /** The value at a share of the distance. It always stays between `from` and `to`. */
  static lerp(from: number, to: number, share: number) {
    return from + (to - from) * this.clamp01(share);
  }
  /** The share of the distance at which the value lies, from 0 to 1. It is 0 if both ends are the same. */
  static inverseLerp(from: number, to: number, value: number) {
    return from === to ? 0 : this.clamp01((value - from) / (to - from));
  }
  /** Maps a value from the range `low` to `high` to the range `from` to `to`, and keeps it there. */
  static lerpFromInverseLerp(from: number, to: number, low: number, high: number, value: number) {
    return this.lerp(from, to, this.inverseLerp(low, high, value));
  }
  /** Rounds to this many decimals; halves are rounded up. */
  static round(value: number, digits = 0) {
    return Math.round(value * 10 ** digits) / 10 ** digits;
  }
  /** The sign of a value; 0 counts as positive. */
  static sign(value: number): 1 | -1 {
    return value >= 0 ? 1 : -1;
  }
  static fuzzyEquals(one: number, other: number) {
    return Math.abs(one - other) < this.EPSILON;
  }
  /** @public For levels that grow ever more slowly. */
  static log(value: number, base = 10) {
    return base === 10 ? Math.log10(value) : Math.log(value) / Math.log(base);
  }
  static getDigits(value: number) {
    return Math.floor(Math.log10(value));
  }
  /** @public For the closest of several places. */
  static minIndex(list: readonly number[]) {
    return list.reduce((best, value, index) => (best < 0 || value < list[best]! ? index : best), -1);
  }

  /**
   * Wraps a value around to `low` when it has passed `high`. With two arguments `low` is 0.
   * @public For things that go around.
   */
  static loop(value: number, high: number): number;
  static loop(value: number, low: number, high: number): number;
  static loop(value: number, one: number, other?: number) {
    const [low, high] = other === undefined ? [0, one] : [one, other];
    return value < low ? low : low + ((value - low) % (high - low));
  }
  /**
   * Moves a rising value back and forth between `low` and `high`. With two arguments `low` is 0.
   * @public For things that go back and forth.
   */
  static pingPong(value: number, high: number): number;
  static pingPong(value: number, low: number, high: number): number;
  static pingPong(value: number, one: number, other?: number) {
    const [low, high] = other === undefined ? [0, one] : [one, other];
    if (value < low) return low;
    const passes = Math.floor((value - low) / (high - low));
    const rest = (value - low) % (high - low);
    return passes % 2 === 0 ? low + rest : high - rest;
  }
  /** How much to scale a box so that it just fits into another. */
  static getFitScale(width: number, height: number, maxWidth: number, maxHeight: number) {
    return Math.min(maxWidth / width, maxHeight / height);
  }

  // Curves from 0 to 1.

  static easeInLogic(t: number) {
    return 1 - Math.sin((Math.PI / 2) * (1 - t));
  }
  static easeOutLogic(t: number) {
    return Math.sin((Math.PI / 2) * t);
  }
  static easeInOutLogic(t: number) {
    return t - Math.sin(2 * Math.PI * t) / (2 * Math.PI);
  }
  static bounceLogic(t: number) {
    if (t < 0.363636) return 7.5625 * t ** 2;
    if (t < 0.727272) return 7.5625 * (t - 0.545454) ** 2 + 0.75;
    if (t < 0.90909) return 7.5625 * (t - 0.818181) ** 2 + 0.9375;
    return 7.5625 * (t - 0.9545454) ** 2 + 0.984375;
  }

  // Distances.

  static distance(from: XY, to: XY) {
    return this.distance2(to.x - from.x, to.y - from.y);
  }
  static distance2(x: number, y: number) {
    return Math.sqrt(this.distanceSqr2(x, y));
  }
  static distanceSqr(from: XY, to: XY) {
    return this.distanceSqr2(to.x - from.x, to.y - from.y);
  }
  static distanceSqr2(x: number, y: number) {
    return x * x + y * y;
  }
  /** The point on a circle at an angle in degrees. @public For things that stand in a ring. */
  static calcPointOnArc(x: number, y: number, radius: number, angle: number): [x: number, y: number] {
    const radians = angle * DEGREE;
    return [x + radius * Math.cos(radians), y + radius * Math.sin(radians)];
  }

  /** The distance from a point to the infinite line through two others. */
  static point2line(from: XYZ, to: XYZ, point: XYZ) {
    edge1.set(to).sub(from, edge1);
    way.set(point).sub(from, way);
    return edge1.cross(way, cross).mag() / edge1.mag();
  }
  static point2Ray(origin: XYZ, direction: XYZ, point: XYZ) {
    return this.point2line(origin, rayEnd.set(origin).add(direction, rayEnd), point);
  }

  /**
   * Whether a ray, extended infinitely both ways, meets a triangle. `out` receives the point.
   * @public For hit tests without a mesh.
   */
  static intersectTriangle(origin: XYZ, direction: XYZ, one: XYZ, two: XYZ, three: XYZ, out?: Vector3) {
    edge1.set(two).sub(one, edge1);
    edge2.set(three).sub(one, edge2);
    normal.set(direction).cross(edge2, normal);
    let det = edge1.dot(normal);
    way.set(origin).sub(one, way);
    if (det <= 0) {
      way.mul(-1, way);
      det = -det;
    }
    if (det < 1e-8) return false;
    const u = way.dot(normal);
    if (u < 0 || u > det) return false;
    way.cross(edge1, cross);
    const v = cross.dot(direction);
    if (v < 0 || u + v > det) return false;
    const distance = edge2.dot(cross) / det;
    out?.set(direction).mul(distance, out).add(origin, out);
    return true;
  }
}
