/** How rooms echo a sound. */
import { TURN } from '../../models/shape/numbers';
import { RATE, type Sound, samples } from './sound';

interface Room {
  /** Seconds until the echo has fallen by 60 dB. */
  seconds: number;
  /** Above this frequency in hertz the echo fades sooner, because of soft curtains instead of tiles. */
  softAbove: number;
}

const ROOMS = {
  bedroom: { seconds: 0.9, softAbove: 3800 },
  salon: { seconds: 1.1, softAbove: 4200 },
  hall: { seconds: 1.9, softAbove: 3600 },
  dream: { seconds: 2.8, softAbove: 3000 },
} satisfies Record<string, Room>;
export type RoomName = keyof typeof ROOMS;
export const echoSeconds = (room: RoomName): number => ROOMS[room].seconds;

/** The lengths of eight echoes in samples; they share no divisor, so that no pitch stands out. */
const CORRIDORS = [1031, 1151, 1289, 1427, 1559, 1693, 1847, 2003];
const COUNT = CORRIDORS.length;
const FIRST_ECHO = 384;

/** Only the echo of a sound. With `wrap`, the end of the sound echoes into its start, as a loop needs. */
export function echo(sound: Sound, roomName: RoomName, wrap = false): Sound {
  const room = ROOMS[roomName];
  const length = sound.length;
  const out = new Float32Array(length);
  const lines = CORRIDORS.map((corridor) => new Float32Array(corridor));
  const keep = CORRIDORS.map((corridor) => 10 ** ((-3 * corridor) / (room.seconds * RATE)));
  const soft = 1 - Math.exp((-TURN * room.softAbove) / RATE);
  const damped = new Float32Array(COUNT);
  const back = new Float32Array(COUNT);
  const warmUp = wrap ? Math.min(length, samples(room.seconds * 1.5)) : 0;
  for (let i = -warmUp; i < length; i++) {
    const from = i - FIRST_ECHO;
    const fresh = sound[wrap ? (from + 2 * length) % length : from] ?? 0;
    let sum = 0;
    for (let k = 0; k < COUNT; k++) {
      const line = lines[k]!;
      damped[k]! += soft * (line[(i + warmUp) % line.length]! - damped[k]!);
      back[k] = damped[k]! * keep[k]!;
      sum += back[k]!;
    }
    let heard = 0;
    for (let k = 0; k < COUNT; k++) {
      const line = lines[k]!;
      line[(i + warmUp) % line.length] = back[k]! - (2 * sum) / COUNT + fresh * 0.35;
      heard += k % 2 ? back[k]! : -back[k]!;
    }
    if (i >= 0) out[i] = heard;
  }
  return out;
}
