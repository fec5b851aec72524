import { expect, test } from 'vitest';
import { loader, Sprite, Texture, Texture2D } from '..';

const picture = () => new Texture({ width: 40, height: 20 });

test('what counts and locks a texture also counts and locks its pixels', () => {
  const whole = picture();
  const part = Texture.cut(whole, 0, 0, 10, 10);
  const node = new Sprite();
  node.texture = part;
  node.graphics.drawTexture(part, 0, 0);
  node.graphics.drawTexture(part, 20, 0);
  whole.addReference();
  part.lock = true;
  const { bitmap } = whole;
  expect([bitmap._referenceCount, bitmap.lock, part._referenceCount]).toEqual([3, true, 2]);
  node.destroy();
  part.destroy();
  part.removeReference();
  expect([bitmap._referenceCount, bitmap.lock]).toEqual([1, false]);
});

test('pixels that were created for textures are freed with the last of them', () => {
  const whole = picture();
  const part = Texture.cut(whole, 0, 0, 10, 10);
  const { bitmap } = whole;
  whole.destroy();
  expect(loader.textures).toContain(bitmap);
  part.destroy();
  expect([loader.textures.includes(bitmap), bitmap.destroyed]).toEqual([false, true]);

  const own = new Texture2D(4, 4);
  new Texture(own).destroy();
  expect(own.destroyed).toBe(false);
  new Texture(own).destroy(true);
  expect(own.destroyed).toBe(true);
});

test('a texture that waits for its picture passes on size, count and lock', () => {
  const waiting = new Texture(null);
  const node = new Sprite();
  node.texture = waiting;
  waiting.lock = true;
  expect([waiting.ready, node.width]).toEqual([false, 0]);
  const source = picture();
  waiting.fill(source);
  expect([waiting.ready, node.width, source.bitmap._referenceCount, source.bitmap.lock]).toEqual([true, 40, 1, true]);
});

test('pixels are read from the top left, in parts too', () => {
  const pixels = Uint8Array.from({ length: 3 * 2 * 4 }, (_, i) => i);
  const texture = new Texture2D(3, 2);
  texture.setPixels(pixels);
  expect([...texture.getPixels()]).toEqual([...pixels]);
  expect([...texture.getPixels(1, 1, 1, 1)]).toEqual([16, 17, 18, 19]);
  const out = new Uint8Array(8);
  expect(texture.getPixels(2, 0, 1, 2, out)).toBe(out);
  expect([...out]).toEqual([8, 9, 10, 11, 20, 21, 22, 23]);
});
