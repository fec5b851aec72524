/*
 * Turns the signs in a player's text into keys. `reader` picks one way of reading per player and
 * returns a function that is called for each sign with its place in the harmony. Chords are voiced
 * in advance, while bass notes are worked out sign by sign.
 */
import { keyOf } from '../sound/pitch';
import type { Chord } from './chord';
import type { Sign } from './notation';
import type { Player } from './piece';
import { voiced } from './voicing';

export interface Harmony extends Sign {
  chord: Chord;
}

const BASS_LOW = keyOf('E2');

type Keys = readonly (number | undefined)[];

/** Returns the keys that a player presses for a sign; they depend on the kind of text and on the current chord. */
export function reader(player: Player, harmony: Harmony[], after: Chord): (sign: string, place: number) => Keys {
  if (player.reads === 'notes') return (sign) => [keyOf(sign)];
  if (player.reads === 'bass') {
    return (sign, place) => [bassKey(sign, harmony[place]!.chord, harmony[place + 1]?.chord ?? after)];
  }
  // A stroke on a drum has no key.
  if (player.reads === 'beat') return () => [undefined];
  const centre = keyOf(player.around);
  const voicings: number[][] = [];
  // Each voicing is given the one before it, so they must be made in order.
  for (const { chord } of harmony) voicings.push(voiced(chord, player.voices ?? 4, centre, voicings.at(-1)));
  return (sign, place) => {
    const keys = voicings[place]!;
    // Digits count from 1: "13" presses the first and third keys of the voicing.
    return sign === '*' ? keys : [...sign].map((digit) => keys[Number(digit) - 1] ?? unknown(sign));
  };
}

function bassKey(sign: string, chord: Chord, next: Chord): number {
  // The lowest key of this pitch class from `low` upwards. The second `% 12` handles negative
  // remainders.
  const above = (pitch: number, low: number): number => low + ((((pitch - low) % 12) + 12) % 12);
  const root = above(chord.bass, BASS_LOW);
  const [, third, fifth] = chord.tones;
  if (sign === 'r') return root;
  if (sign === '8') return root + 12;
  if (sign === '3') return above(third!, root);
  if (sign === '5') return above(fifth!, root - 7);
  if (sign === 'a') {
    const goal = above(next.bass, BASS_LOW);
    // Leads to the next root from a semitone below, or from two above if that root is not higher.
    return goal > root ? goal - 1 : goal + 2;
  }
  return unknown(sign);
}

const unknown = (sign: string): never => {
  throw new Error(`'${sign}' is not allowed here; see piece.ts`);
};
