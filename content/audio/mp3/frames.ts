/** The frames of an MP3 file. All our files are mono, with the same sample rate. */
import { RATE } from '../sound/sound';

/** How many samples a frame contains. */
export const SAMPLES = 1152;

const KBPS = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];

/** The length of a frame, which its first bytes tell. */
export function bytesOfFrame(file: Uint8Array, at: number): number {
  const speed = file[at + 2]!;
  const kbps = KBPS[speed >> 4];
  if (file[at] !== 0xff || !kbps) throw new Error(`no MP3 frame at byte ${at}`);
  return Math.floor(((SAMPLES / 8) * kbps * 1000) / RATE) + ((speed >> 1) & 1);
}

export function countFrames(file: Uint8Array): number {
  let frames = 0;
  for (let at = 0; at < file.length; frames++) at += bytesOfFrame(file, at);
  return frames;
}
