/*
 * Records a figure's scale frame by frame while it comes out of a spark, which must never shrink.
 */
import { expect, test } from 'vitest';
import { tween } from '../../core/motion/tween';
import { Sprite3D } from '../../platform';
import { step } from '../../platform/testing';
import { comeFromSpark } from './motions3d';

test('who comes out of a spark is never seen whole before', () => {
  const deer = new Sprite3D();
  const sizes: number[] = [];
  tween(deer)
    .then(comeFromSpark(deer, 0.5, { x: 0, y: 1, z: 0 }))
    .start();
  for (let frame = 0; frame < 40; frame++) {
    // Read before stepping, so the first entry is the 0.01 set while the tween was built.
    sizes.push(deer.transform.localScale.x);
    step(0);
  }
  expect(sizes[0]).toBeLessThan(0.1);
  expect(sizes).toEqual(sizes.toSorted((a, b) => a - b));
  expect(sizes.at(-1)).toBe(1);
});
