/** A picture is sent to the GPU in one piece, and the game stops during that time: a large one costs several frames. */
import sharp from 'sharp';
import { filesBelow } from '../pipeline/filesBelow';

const MOST_PIXELS = 3_000_000;

export async function findLargePictures(): Promise<string[]> {
  const files = filesBelow('public').filter((file) => /\.(png|jpg|webp)$/.test(file));
  const faults = await Promise.all(
    files.map(async (file) => {
      const { width, height } = await sharp(file).metadata();
      return width * height > MOST_PIXELS ? [`${file}: ${width} x ${height} pixels take too long to send`] : [];
    }),
  );
  return faults.flat();
}
