/** Soft clouds whose edges fit together. All shades of grey are equally frequent, so that things dissolve evenly. */
import { createCanvas } from '@napi-rs/canvas';
import { mix, TURN } from '../models/shape/numbers';

/**
 * The number of cells across the picture, from the large forms to the small. Each counts half as much as the one
 * before.
 */
const CELLS = [4, 8, 16, 32];

/** A direction for each corner of a cell; it looks random but is the same each time. */
function angleAt(x: number, y: number, seed: number): number {
  const sine = Math.sin(x * 127.1 + y * 311.7 + seed * 74.7) * 43758.5453;
  return (sine - Math.floor(sine)) * TURN;
}

const smooth = (share: number) => share ** 3 * (share * (share * 6 - 15) + 10);

/** The height of the clouds at a point: a blend of four cell corners, each of which rises along its direction. */
function heightAt(u: number, v: number): number {
  let height = 0;
  for (const [octave, cells] of CELLS.entries()) {
    const column = Math.floor(u * cells);
    const row = Math.floor(v * cells);
    const x = u * cells - column;
    const y = v * cells - row;
    const corner = (right: number, down: number) => {
      const angle = angleAt((column + right) % cells, (row + down) % cells, octave);
      return Math.cos(angle) * (x - right) + Math.sin(angle) * (y - down);
    };
    const upper = mix(corner(0, 0), corner(1, 0), smooth(x));
    const lower = mix(corner(0, 1), corner(1, 1), smooth(x));
    height += mix(upper, lower, smooth(y)) / 2 ** octave;
  }
  return height;
}

/** Draws the clouds as a picture inside an SVG. */
export function clouds(size: number): string {
  const heights = Array.from({ length: size * size }, (_, i) =>
    heightAt((i % size) / size, Math.floor(i / size) / size),
  );
  const order = heights.map((_, i) => i).sort((a, b) => heights[a]! - heights[b]!);
  const canvas = createCanvas(size, size);
  const pen = canvas.getContext('2d');
  const image = pen.createImageData(size, size);
  for (const [rank, i] of order.entries()) {
    const grey = (rank / heights.length) * 255;
    image.data.set([grey, grey, grey, 255], i * 4);
  }
  pen.putImageData(image, 0, 0);
  return `<image width="${size}" height="${size}" xlink:href="${canvas.toDataURL('image/png')}"/>`;
}
