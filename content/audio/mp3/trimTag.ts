import { bytesOfFrame, countFrames, SAMPLES } from './frames';

const ENCODER_DELAY = 576;
/** Where a frame's own data starts. */
const DATA = 21;

/**
 * Puts a silent first frame before an MP3 that tells players how many samples to drop at both ends
 * (the "Info" frame that LAME writes). Without it every sound would start 35 ms late.
 */
export function withTrimTag(file: Uint8Array, before: number, wanted: number): Uint8Array {
  const frames = countFrames(file);
  const dropAtStart = ENCODER_DELAY + before;
  const dropAtEnd = frames * SAMPLES - dropAtStart - wanted;
  if (dropAtStart > 4095 || dropAtEnd > 4095 || dropAtEnd < 0) throw new Error(`cannot trim ${dropAtEnd} samples`);

  const header = Uint8Array.from(file.subarray(0, 4));
  header[1]! |= 1;
  header[2] = (header[2]! & 0x0c) | (5 << 4);
  const tag = new Uint8Array(bytesOfFrame(header, 0));
  const view = new DataView(tag.buffer);
  tag.set(header);
  const write = (text: string, at: number): void => tag.set(new TextEncoder().encode(text), at);

  write('Xing', DATA);
  view.setUint32(DATA + 4, 3);
  view.setUint32(DATA + 8, frames);
  view.setUint32(DATA + 12, tag.length + file.length);
  write('LAME3.100', DATA + 16);
  view.setUint8(DATA + 37, dropAtStart >> 4);
  view.setUint8(DATA + 38, ((dropAtStart & 15) << 4) | (dropAtEnd >> 8));
  view.setUint8(DATA + 39, dropAtEnd & 255);

  const tagged = new Uint8Array(tag.length + file.length);
  tagged.set(tag);
  tagged.set(file, tag.length);
  return tagged;
}
