import { countFrames, headerAt } from './header';

const ENCODER_DELAY = 576;

/**
 * Puts a silent first frame before an MP3 that tells players how many samples to drop at both ends
 * (the "Info" frame that LAME writes). Without it every sound would start 35 ms late.
 */
export function withTrimTag(file: Uint8Array, before: number, wanted: number): Uint8Array {
  const first = headerAt(file, 0);
  const frames = countFrames(file);
  const dropAtStart = ENCODER_DELAY + before;
  const dropAtEnd = frames * first.samples - dropAtStart - wanted;
  if (dropAtStart > 4095 || dropAtEnd > 4095 || dropAtEnd < 0) throw new Error(`cannot trim ${dropAtEnd} samples`);

  const header = Uint8Array.from(file.subarray(0, 4));
  header[1]! |= 1;
  header[2] = (header[2]! & 0x0c) | ((first.mpeg1 ? 5 : 8) << 4);
  const tag = new Uint8Array(headerAt(header, 0).bytes);
  const view = new DataView(tag.buffer);
  tag.set(header);
  const write = (text: string, at: number): void => tag.set(new TextEncoder().encode(text), at);

  const info = 4 + (first.mpeg1 ? (first.mono ? 17 : 32) : first.mono ? 9 : 17);
  write('Xing', info);
  view.setUint32(info + 4, 3);
  view.setUint32(info + 8, frames);
  view.setUint32(info + 12, tag.length + file.length);
  write('LAME3.100', info + 16);
  view.setUint8(info + 37, dropAtStart >> 4);
  view.setUint8(info + 38, ((dropAtStart & 15) << 4) | (dropAtEnd >> 8));
  view.setUint8(info + 39, dropAtEnd & 255);

  const tagged = new Uint8Array(tag.length + file.length);
  tagged.set(tag);
  tagged.set(file, tag.length);
  return tagged;
}
