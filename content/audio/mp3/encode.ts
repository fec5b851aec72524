/** Creates MP3 files. */
import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE, type Sound, samples } from '../sound/sound';
import { withTrimTag } from './trimTag';

/**
 * How much of the loop a music file repeats before and after the loop itself. The encoder needs two frames to settle.
 */
const BEFORE = samples(0.072);
const AFTER = samples(0.044);
/** How much of those margins players keep. The seam is made inside that part. */
const KEPT = samples(0.02);

export const encodeShort = (sound: Sound): Promise<Uint8Array> =>
  bestOf([3, 4, 5, 6, 7, 8, 9], 14_500, async (quality) => withTrimTag(await encode(sound, quality), 0, sound.length));

/**
 * An MP3 cannot start or end cleanly, and if a browser changes its sample rate, both ends get worse. So the file is
 * longer than the loop, and the player repeats a section from its middle.
 */
export function encodeLoop(ring: Sound): Promise<Uint8Array> {
  const { length } = ring;
  const longer = Float32Array.from(
    { length: BEFORE + length + AFTER },
    (_, i) => ring[(i - BEFORE + length) % length]!,
  );
  return bestOf([4, 5, 6, 7, 8, 9], 395_000, async (quality) =>
    withTrimTag(await encode(longer, quality), BEFORE - KEPT, length + 2 * KEPT),
  );
}

/** The first file that is small enough. Qualities are LAME's: 0 is the best and largest, 9 the smallest. */
async function bestOf(qualities: number[], mostBytes: number, make: (quality: number) => Promise<Uint8Array>) {
  for (const quality of qualities) {
    const file = await make(quality);
    if (file.length <= mostBytes) return file;
  }
  throw new Error(`larger than ${mostBytes} bytes at every quality; make it shorter or calmer`);
}

async function encode(sound: Sound, vbrQuality: number): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, outputSampleRate: RATE, channels: 1, vbrQuality });
  // The encoder returns the same memory twice.
  const start = Uint8Array.from(encoder.encode([sound]));
  return Buffer.concat([start, encoder.finalize()]);
}
