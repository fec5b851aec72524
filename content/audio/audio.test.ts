import { describe, expect, test } from 'vitest';
import { TURN } from '../models/shape/numbers';
import { music } from './catalogue';
import { checkHarmony } from './checks/harmony';
import { spectrum } from './checks/spectrum';
import { INSTRUMENTS } from './instruments';
import { integrated } from './master/loudness';
import { chordOf } from './music/chord';
import { read } from './music/notation';
import { voiced } from './music/voicing';
import { nameOf } from './sound/pitch';
import { randomOf } from './sound/random';
import { RATE } from './sound/sound';
import { syllablesOf } from './voice/syllables';

describe.each(Object.entries(music))('%s', (_, piece) => {
  test('its melodies fit the chords, and no notes clash for a whole beat', () => {
    const { inChord, sour, rubs } = checkHarmony(piece);
    expect(inChord).toBeGreaterThan(0.75);
    expect([...sour, ...rubs]).toEqual([]);
  });
});

test('a bar is split evenly, and a hold makes the note before it longer', () => {
  expect(read('C5 - . D5 | E5', 2)).toEqual([
    { text: 'C5', at: 0, length: 0.5 },
    { text: 'D5', at: 0.75, length: 0.25 },
    { text: 'E5', at: 1, length: 1 },
  ]);
});

test('chords move to the next by the shortest way', () => {
  const tonic = voiced(chordOf('C'), 3, 64);
  expect(voiced(chordOf('F'), 3, 64, tonic).map(nameOf)).toEqual(['C4', 'F4', 'A4']);
});

test('a voice keeps the rhythm of the words', () => {
  const syllables = syllablesOf('Hello! My friend').map(({ onset, vowel }) => onset + vowel);
  expect(syllables).toEqual(['breathe', 'glideo', 'humi', 'breathi']);
});

test('a full tone near 1 kHz from two speakers has a loudness of 0', () => {
  const tone = Float32Array.from({ length: RATE * 3 }, (_, i) => Math.sin((TURN * 997 * i) / RATE));
  expect(integrated(tone)).toBeCloseTo(0, 1);
});

test.each(Object.entries(INSTRUMENTS))('%s is in tune', (_, instrument) => {
  const powers = spectrum(instrument(440, 1, 0.8, randomOf('')), 0, 16384);
  const loudest = powers.indexOf(Math.max(...powers));
  expect(Math.abs((loudest * RATE) / 16384 - 440)).toBeLessThan(3);
});
