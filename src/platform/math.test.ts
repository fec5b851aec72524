import { describe, expect, test } from 'vitest';
import { Matrix4x4, Quaternion, Rectangle, Vector3 } from './math';

const matrix = (...elements: number[]) => {
  const made = new Matrix4x4();
  made.elements.set(elements);
  return made;
};
const quarterAboutY = new Quaternion(0, Math.SQRT1_2, 0, Math.SQRT1_2);
const quarterAboutX = new Quaternion(Math.SQRT1_2, 0, 0, Math.SQRT1_2);

describe('matrices', () => {
  const skewed = matrix(1, 2, 0, 0.5, 0, 3, 1, 0, 4, 0, 1, 0, 5, 6, 7, 1);

  test('an inverse undoes the matrix, also in place', () => {
    const inverse = skewed.invert();
    const product = inverse.mul(skewed, inverse);
    expect(product).toBe(inverse);
    for (const [index, value] of new Matrix4x4().elements.entries()) {
      expect(product.elements[index]).toBeCloseTo(value, 4);
    }
  });
  test('a product applies the right one first', () => {
    const move = matrix(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 10, 0, 0, 1);
    const double = matrix(2, 0, 0, 0, 0, 2, 0, 0, 0, 0, 2, 0, 0, 0, 0, 1);
    expect(move.mul(double).transformCoordinate(new Vector3(1, 1, 1))).toEqual(new Vector3(12, 2, 2));
    expect(double.mul(move).transformCoordinate(new Vector3(1, 1, 1))).toEqual(new Vector3(22, 2, 2));
  });
  test('a point can be converted back through a sheared matrix, but not through a flat one', () => {
    const sheared = matrix(1, 2, 0.5, 0, -1, 3, 1, 0, 4, 0.25, 2, 0, 5, 6, 7, 1);
    const point = new Vector3(1, -2, 3);
    const there = sheared.transformCoordinate(point);
    expect(sheared.untransformCoordinate(there, there).distance(point)).toBeCloseTo(0);
    expect(matrix(0, 0, 0, 0).untransformCoordinate(point)).toEqual(new Vector3());
  });
  test('a point may be its own result', () => {
    const point = new Vector3(1, 2, 3);
    const expected = skewed.transformCoordinate(point);
    expect(skewed.transformCoordinate(point, point)).toEqual(expected);
    expect(expected.x).toBeCloseTo(18 / 1.5);
  });
});

describe('rotations', () => {
  test('a product applies the right one first', () => {
    const both = quarterAboutY.mul(quarterAboutX);
    expect([both.x, both.y, both.z, both.w].map((value) => +value.toFixed(6))).toEqual([0.5, 0.5, -0.5, 0.5]);
  });
  test('lerp takes the short way and keeps the length', () => {
    const far = new Quaternion(0, -Math.SQRT1_2, 0, -Math.SQRT1_2);
    const half = new Quaternion().lerp(far, 0.5);
    expect(Math.abs(half.y)).toBeCloseTo(Math.sin(Math.PI / 8));
    expect(half.w).toBeCloseTo(Math.cos(Math.PI / 8));
  });
});

test('rectangles that only touch do not intersect', () => {
  const box = new Rectangle(0, 0, 10, 10);
  expect(box.intersects(new Rectangle(10, 0, 5, 5))).toBe(false);
  expect(box.intersects(new Rectangle(9, 9, 5, 5))).toBe(true);
  expect(box.intersects(new Rectangle(2, 2, 1, 1))).toBe(true);
});
