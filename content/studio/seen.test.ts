/*
 * Checks which changes alter the result of hashOfSeen, first with numbers alone, then with small
 * PNG files in a temporary folder.
 */
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import sharp, { type PngOptions } from 'sharp';
import { expect, onTestFinished, test } from 'vitest';
import { hashOfSeen } from './seen';

test('a picture is too old when something visible has changed, not when a number was calculated in another way', async () => {
  const hashOf = (turn: number) => hashOfSeen({ files: [], look: `rotate(${turn})` }, { turn });
  expect(await hashOf(0.1 + 0.2)).toBe(await hashOf(0.3));
  // The sine is about 1.2e-16, so the rounding must take in the exponent too, or 1.224647e-16
  // would remain instead of 0.
  expect(await hashOf(Math.sin(Math.PI))).toBe(await hashOf(0));
  expect(await hashOf(0.31)).not.toBe(await hashOf(0.3));
});

test('a picture is not too old on a system that packs the same pixels into other bytes', async () => {
  // mkdtempSync fails when the parent folder is missing.
  mkdirSync('.cache', { recursive: true });
  const folder = mkdtempSync('.cache/seen-');
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const hashOf = async (background: string, packing: PngOptions) => {
    const file = `${folder}/${background}${packing.compressionLevel}.png`;
    await sharp({ create: { width: 9, height: 9, channels: 3, background } })
      .png(packing)
      .toFile(file);
    // Paths are read from public/, so the leading ../ is needed to reach .cache.
    return hashOfSeen({ files: [`../${file}`] }, {});
  };
  const pink = await hashOf('pink', { compressionLevel: 0 });
  expect(await hashOf('pink', { compressionLevel: 9, palette: true })).toBe(pink);
  expect(await hashOf('plum', { compressionLevel: 0 })).not.toBe(pink);
});
