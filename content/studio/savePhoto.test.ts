/*
 * Checks when `savePhoto` overwrites a file, by saving small drawn dresses to one path in turn, so
 * each expectation depends on what the earlier ones left there.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { makeFolder } from '../../test/temporaryFolder';
import { savePhoto } from './savePhoto';

const dressed = (skirt: string, more = '') => {
  const skirtPath = `<path d="M100 60 L180 190 L20 190 Z" fill="${skirt}"/>`;
  return sharp(Buffer.from(`<svg width="200" height="200">${skirtPath}${more}</svg>`))
    .png()
    .toBuffer();
};

test('a photograph replaces the old one only if an eye sees the difference', async () => {
  const file = join(makeFolder(), 'dress.png');
  const isNew = async (photo: Buffer) => {
    await savePhoto(file, photo);
    return readFileSync(file).equals(photo);
  };
  expect(await isNew(await dressed('#ff9ec6'))).toBe(true);
  // The channels differ by 3, 3 and 2, within the 12 allowed, so the first photo stays and is what
  // the next one is compared with.
  expect(await isNew(await dressed('#fc9bc8'))).toBe(false);
  expect(await isNew(await dressed('#f082ac'))).toBe(true);
  // A small button, a white one in front of nothing, and another size.
  expect(await isNew(await dressed('#f082ac', '<circle cx="100" cy="120" r="3" fill="#fff"/>'))).toBe(true);
  expect(await isNew(await dressed('#f082ac', '<circle cx="20" cy="20" r="3" fill="#fff"/>'))).toBe(true);
  // 100x100 against 200x200: unequal sizes count as different before any colours are compared.
  expect(await isNew(await sharp(readFileSync(file)).resize(100).png().toBuffer())).toBe(true);
});
