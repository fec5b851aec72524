/** The few functions for writing effects. Each returns a piece of sound; `together` arranges them in time. */
import { pick, TURN } from '../../models/shape/numbers';
import { INSTRUMENTS, type InstrumentName, PERCUSSION, type PercussionName } from '../instruments';
import type { Level } from '../master/levels';
import { Filter } from '../sound/filter';
import { hertzOf, keyOf } from '../sound/pitch';
import { randomOf } from '../sound/random';
import { echo, echoSeconds, type RoomName } from '../sound/reverb';
import { gainOf, place, RATE, type Sound, samples } from '../sound/sound';
import { type Aim, utter } from '../voice/mouth';

export interface Effect {
  level: Level;
  play(): Sound;
}

let random = randomOf('');

/** Effects of the same loudness. Each has its own random numbers, so that a new one does not change the others. */
export function family<Name extends string>(level: Level, sketches: Record<Name, () => Sound>): Record<Name, Effect> {
  const effects = Object.entries<() => Sound>(sketches).map(([name, sketch]) => {
    const play = () => {
      random = randomOf(name);
      return sketch();
    };
    return [name, { level, play }] as const;
  });
  return Object.fromEntries(effects) as Record<Name, Effect>;
}

/** One note of an instrument: note('celesta', 'D6', 0.3). */
export const note = (plays: InstrumentName, name: string, seconds: number, force = 0.8): Sound =>
  INSTRUMENTS[plays](hertzOf(keyOf(name)), seconds, force, random);

export const stroke = (plays: PercussionName, force = 0.8): Sound => PERCUSSION[plays](force, random);

/** Notes one after the other, run('celesta', 'D5 G5 A5 D6', 0.08), or with 0 all at once. */
export const run = (plays: InstrumentName, notes: string, every: number, seconds = 0.3): Sound =>
  together(...notes.split(' ').map((name, i): Part => [i * every, note(plays, name, seconds, 0.7 + 0.03 * i)]));

/** Only the start of a sound, as if stopped by a finger. */
export function brief(sound: Sound, seconds: number): Sound {
  const start = sound.slice(0, samples(seconds * 2));
  return start.map((x, i) => x * Math.min(1, 2 - i / samples(seconds)) ** 2);
}

/** Part of a call: its seconds, its pitch and the shape of the mouth. */
type Cry = readonly [seconds: number, hertz: number, shape: Aim['shape'], voice?: number];

/** The voice of an animal: `mouth` is the size of its mouth, and `breath` how much air is in its voice. */
export const caller =
  (breath: number) =>
  (name: string, mouth: number, ...cries: readonly Cry[]): Sound =>
    utter(
      cries.map(([seconds, hertz, shape, voice = 0.9]) => ({ seconds, hertz, shape, voice, breath })),
      mouth,
      randomOf(name),
    );

interface Shape {
  seconds: number;
  /** Seconds until the sound has its full loudness. */
  attack?: number;
  /** The fraction of the time after which it starts to fade. */
  fadeFrom?: number;
}

/** A pure tone that slides from one pitch to another, in hertz. */
export function slide({ from, to, ...shape }: Shape & { from: number; to: number }): Sound {
  let phase = 0;
  return shaped(shape, (part) => {
    phase += (TURN * from * (to / from) ** part) / RATE;
    return Math.sin(phase) + 0.12 * Math.sin(2 * phase);
  });
}

/** Soft noise whose colour slides from one pitch to another, in hertz: wind, cloth, brushes. */
export function air({ from, to, width = 1, ...shape }: Shape & { from: number; to: number; width?: number }): Sound {
  const band = new Filter('bandpass', from, width);
  const calm = new Filter('lowpass', 7000);
  return shaped(shape, (part) => {
    band.tune(from * (to / from) ** part);
    return calm.next(band.next(random() * 2 - 1)) * 1.5;
  });
}

function shaped({ seconds, attack = 0.004, fadeFrom = 0 }: Shape, tone: (part: number) => number): Sound {
  return Float32Array.from({ length: samples(seconds) }, (_, i) => {
    const time = i / RATE;
    const part = time / seconds;
    const up = time < attack ? 0.5 - 0.5 * Math.cos((Math.PI * time) / attack) : 1;
    const down = part > fadeFrom ? (1 - (part - fadeFrom) / (1 - fadeFrom)) ** 2 : 1;
    return tone(part) * up * down;
  });
}

/** When a sound starts, the sound, and how many decibels it is turned up or down. */
export type Part = readonly [at: number, sound: Sound, decibels?: number];

export function together(...parts: Part[]): Sound {
  const all = new Float32Array(Math.max(...parts.map(([at, sound]) => samples(at) + sound.length)));
  for (const [at, sound, decibels = 0] of parts) place(all, sound, at, gainOf(decibels));
  return all;
}

/** The same sound several times, each slightly different. */
export const often = (times: number, every: number, make: (turn: number) => Sound, looseness = 0): Sound =>
  together(...Array.from({ length: times }, (_, i): Part => [i * every + random() * looseness, make(i)]));

export function inRoom(sound: Sound, room: RoomName, amount = 0.3): Sound {
  const tail = samples(echoSeconds(room) * 0.6);
  const long = new Float32Array(sound.length + tail);
  long.set(sound);
  place(long, echo(long, room), 0, amount);
  return long;
}

export const togetherIn = (room: RoomName, ...parts: Part[]): Sound => inRoom(together(...parts), room);

/** The notes that fit all the music, from low to high. */
export const LADDER = ['D5', 'E5', 'G5', 'A5', 'D6', 'E6', 'G6', 'A6'];
export const HIGH = LADDER.slice(4);
/** The note of this turn in a climbing melody: four notes up, and then again from one note higher. */
export const climbing = (turn: number): string => LADDER[(turn % 4) + Math.floor(turn / 4)]!;

export const oneOf = <T>(things: readonly T[]): T => pick(things, random);

/** High notes that fall like glitter, and fade a little. */
export const glitter = (notes: number): Sound =>
  often(notes, 0.07, (i) => note('celesta', oneOf(HIGH), 0.2, 0.5 - (0.2 * i) / notes), 0.035);
