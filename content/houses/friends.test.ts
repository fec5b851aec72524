import sharp from 'sharp';
import { expect, test } from 'vitest';
import { FRIEND, FRIEND_SHAPE, LYING_FRIEND_SHAPE } from '../../src/features/rolehouse/scene/friend';
import { at, toSvg } from '../art/svg';
import { drawFigure } from './build/drawing';
import { friends } from './friends';

/** A friend who lies is drawn beyond her part. */
const MARGIN = 60;
const POSES = [
  { animation: 'idle', shape: FRIEND_SHAPE },
  { animation: 'sit', shape: FRIEND_SHAPE },
  { animation: 'sleep', shape: LYING_FRIEND_SHAPE },
];

const width = FRIEND.width + 2 * MARGIN;
const height = FRIEND.height + 2 * MARGIN;

/** Where a friend's picture is solid, by the pixels of her part and its surroundings. */
async function solidPixels(id: string, animation: string) {
  const figure = drawFigure(id, { animation, time: 0 });
  const drawing = toSvg(width, height, at(width / 2, height - MARGIN, FRIEND.figureScale, 0, figure));
  const alpha = await sharp(Buffer.from(drawing)).ensureAlpha().extractChannel(3).raw().toBuffer();
  return [...alpha].map((value) => value > 128);
}

test.each(friends)('a finger touches %s where she is drawn, and not beside her', async (id) => {
  for (const { animation, shape } of POSES) {
    const pixels = (await solidPixels(id, animation)).map((isSolid, index) => {
      const x = (index % width) - MARGIN;
      const y = Math.floor(index / width) - MARGIN;
      return { isSolid, isTouched: shape.some((area) => area.contains(x, y)) };
    });
    const solid = pixels.filter(({ isSolid }) => isSolid);
    const touched = pixels.filter(({ isTouched }) => isTouched);
    const both = solid.filter(({ isTouched }) => isTouched);
    expect(both.length / touched.length).toBeGreaterThan(2 / 3);
    // Hats, long hair and wide skirts may end beside it.
    expect(both.length / solid.length).toBeGreaterThan(0.5);
  }
});
