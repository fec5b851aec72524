/*
 * Checks fitScreen against exact sizes for screens from very tall to square.
 */
import { expect, test } from 'vitest';
import { fitScreen } from './fitScreen';

// A 400 by 1000 screen has shape 0.4: its height would be 1440, but 576 / 0.46 caps it at 1252.
test.each([
  ['the design', 576, 1024, [576, 1024, 576, 1024]],
  ['a phone', 390, 844, [576, 1246, 576, 1152]],
  ['taller than any: stretched', 400, 1000, [576, 1252, 576, 1152]],
  ['just tall', 500, 1000, [576, 1152, 576, 1152]],
  ['between', 600, 1024, [600, 1024, 600, 1024]],
  ['a fraction left over', 1000, 1800, [576, 1036.8, 576, 1036]],
  ['a tablet', 768, 1024, [768, 1024, 768, 1024]],
  ['a square', 1000, 1000, [1024, 1024, 768, 1024]],
])('%s', (_, width, height, [canvasWidth, canvasHeight, canvasFitWidth, canvasFitHeight]) => {
  expect(fitScreen(width, height)).toEqual({ canvasWidth, canvasHeight, canvasFitWidth, canvasFitHeight });
});
