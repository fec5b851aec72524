import { expect, test } from 'vitest';
import { Sprite3D, Vector3 } from '../../platform';
import { Curve } from './Curve';

/** The points are at these x positions, in a parent at x 10. */
function curveThrough(...places: number[]) {
  const parent = new Sprite3D();
  parent.transform.localPositionX = 10;
  return new Curve(
    places.map((x) => {
      const { transform } = parent.addChild(new Sprite3D());
      transform.localPositionX = x;
      return transform;
    }),
  );
}

test.each([
  { points: [3], share: 0.7, x: 3 },
  // Between two points the movement is slow at both ends.
  { points: [0, 8], share: 0.25, x: 1.625 },
  { points: [0, 8], share: 0.5, x: 4 },
  // Each section takes the same share, however long it is.
  { points: [0, 1, 9], share: 0.5, x: 1 },
  { points: [0, 1, 9], share: 1, x: 9 },
  { points: [0, 1, 9], share: 7, x: 9 },
  { points: [0, 1, 9], share: -1, x: 0 },
])('a curve through $points is at $x after the share $share', ({ points, share, x }) => {
  const curve = curveThrough(...points);
  const place = new Vector3();
  curve.getPosition(share, place);
  expect(place.x).toBeCloseTo(x);
  curve.getPosition(share, place, true);
  expect(place.x).toBeCloseTo(x + 10);
});

test('its length is that of the straight lines between its points', () => {
  expect([curveThrough(5).getLength(), curveThrough(0, 4, 1).getLength()]).toEqual([0, 7]);
});
