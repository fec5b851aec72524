import sharp from 'sharp';
import { expect, test } from 'vitest';
import { FRIEND, FRIEND_SHAPE } from '../../src/features/rolehouse/scene/friend';
import { at, toSvg } from '../art/svg';
import { drawFigure } from './build/drawing';
import { friends } from './friends';

/** Where a friend's picture is solid, by the pixels of her part. */
async function solidPixels(id: string) {
  const { width, height, figureScale } = FRIEND;
  const drawing = toSvg(width, height, at(width / 2, height, figureScale, 0, drawFigure(id)));
  const alpha = await sharp(Buffer.from(drawing)).ensureAlpha().extractChannel(3).raw().toBuffer();
  return [...alpha].map((value) => value > 128);
}

test.each(friends)('a finger touches %s where she is drawn, and not beside her', async (id) => {
  const pixels = (await solidPixels(id)).map((isSolid, index) => {
    const x = index % FRIEND.width;
    const y = Math.floor(index / FRIEND.width);
    return { isSolid, isTouched: FRIEND_SHAPE.some((area) => area.contains(x, y)) };
  });
  const solid = pixels.filter(({ isSolid }) => isSolid);
  const touched = pixels.filter(({ isTouched }) => isTouched);
  const both = solid.filter(({ isTouched }) => isTouched);
  expect(both.length / touched.length).toBeGreaterThan(2 / 3);
  // Long hair and wide skirts may end beside it.
  expect(both.length / solid.length).toBeGreaterThan(0.6);
});
