/*
 * Builds the face of each creature in the cast and checks that no eye corner bound to the head
 * alone lies outside the oval of its shut lid.
 */
import { expect, test } from 'vitest';
import { Front, fieldOf } from './body';
import { allCreatures } from './creatures';
import { shapeFace } from './face';

test('lids cover all of an eye that is shut, with its lashes', async () => {
  // Collected first, so that one run names every creature that fails.
  const faults: string[] = [];
  for (const [name, { face, body }] of Object.entries(await allCreatures())) {
    const [x, y, width, height] = face.eye;
    const nose = face.nose?.[1] ?? 0;
    const uncovered = shapeFace(face, new Front(fieldOf(body))).features.corners.filter(({ place, bones }) => {
      // What follows only the head stays visible. That is the nose, and the eyes under their lids.
      if (bones.some(([bone]) => bone !== 'head') || Math.abs(place.x) <= nose * 1.01) return false;
      // Measured in half-widths and half-heights of the eye, whose rim is near 1; the lids are
      // made 1.07 times as large.
      return Math.hypot((Math.abs(place.x) - x) / width, (place.y - y) / height) > 1.07;
    });
    if (uncovered.length) faults.push(`${name}: ${uncovered.length} corners beside its lids`);
  }
  expect(faults).toEqual([]);
});
