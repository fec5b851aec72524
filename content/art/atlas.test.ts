import { expect, test } from 'vitest';
import type { AtlasPlace } from '../../src/platform/pictures/pictureTable';
import { layOut } from './atlas';
import type { Picture } from './picture';

const picture = (width: number, height: number, i: number): Picture => ({
  path: `res/ui/test/${i}.png`,
  width,
  height,
  draw: () => '',
});

test('the pictures of an atlas do not overlap, are inside their page, and none is missing', () => {
  const sizes = [7, 33.5, 64, 96, 180, 300];
  const pictures = Array.from({ length: 300 }, (_, i) => picture(sizes[i % 6]!, sizes[(i * 5) % 6]!, i));
  const pages = layOut(pictures);

  expect(pages.flat()).toHaveLength(300);
  const apart = ([x, y, width, height]: AtlasPlace, [u, v, w, h]: AtlasPlace) =>
    x + width + 2 <= u || u + w + 2 <= x || y + height + 2 <= v || v + h + 2 <= y;
  for (const page of pages) {
    for (const [i, { place }] of page.entries()) {
      const [x, y, width, height] = place;
      expect(Math.min(x, y)).toBeGreaterThanOrEqual(2);
      expect(Math.max(x + width, y + height)).toBeLessThanOrEqual(2046);
      expect(page.slice(i + 1).filter((other) => !apart(place, other.place))).toEqual([]);
    }
  }
});
