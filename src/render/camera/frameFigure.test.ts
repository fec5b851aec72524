/*
 * Frames a doll of 1.7 metres on several screen sizes and projects her head and soles back onto
 * the screen, where they must meet the edges of the free space.
 */
import { afterAll, expect, test } from 'vitest';
import { Camera, Scene3D, stage, Vector3 } from '../../platform';
import { frameFigure } from './frameFigure';

const before = { width: stage.width, height: stage.height };
afterAll(() => stage.fit(before.width, before.height));

test.each([
  ['the smallest screen', 576, 1024],
  ['a tall phone', 576, 1252],
  ['a tablet', 768, 1024],
])('the doll fills the free space from head to toe on %s', (_name, width, height) => {
  stage.fit(width, height);
  const camera = stage.addChild(new Scene3D()).root.addChild(new Camera());
  for (const space of [
    { top: 80, bottom: height - 370 },
    { top: 300, bottom: height - 20 },
  ]) {
    frameFigure(camera, space);
    // The division turns the projected height into stage pixels, the unit of `space`.
    const heightOf = (metres: number) => camera.worldToViewport(new Vector3(0, metres, 0)).y / stage.clientScaleY;
    expect(heightOf(1.7)).toBeCloseTo(space.top);
    expect(heightOf(0)).toBeCloseTo(space.bottom);
  }
});
