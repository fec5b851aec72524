/*
 * Turns a line of text into babble. The text is cut into syllables, each gets a note from the
 * mood's melody, fitted to the scale, and is then spelled out as a row of aims for the mouth,
 * which utter renders into samples. One random source, made from the text, serves both the
 * planning and the rendering, so an extra draw changes everything after it.
 */
import { mix } from '../../models/shape/numbers';
import { hertzOf, keyOf } from '../sound/pitch';
import { randomOf } from '../sound/random';
import type { Sound } from '../sound/sound';
import { MOODS, type Mood, type MoodName } from './moods';
import { type Aim, utter } from './mouth';
import { SPEAKERS, type Speaker, type SpeakerName } from './speakers';
import { type Syllable, syllablesOf } from './syllables';

export interface Line {
  speaker: SpeakerName;
  mood: MoodName;
  text: string;
}

/** D, E, G and A belong to the keys of all the music, so a voice always fits it. */
const SCALE = [0, 2, 5, 7];
const LOWEST_TONE = 2;

/** Babbles a line: the rhythm comes from its text, the melody from its mood. */
export function speak(line: Line): Sound {
  const speaker: Speaker = SPEAKERS[line.speaker];
  const mood: Mood = MOODS[line.mood];
  const syllables = syllablesOf(line.text);
  const random = randomOf(line.text);
  const lowest = keyOf(speaker.lowest);
  const aims = syllables.flatMap((syllable, i) => {
    // A single syllable counts as the last one; 0 / 0 would give NaN.
    const along = syllables.length === 1 ? 1 : i / (syllables.length - 1);
    // The first and the last syllable keep their melody note, and draw no random number here.
    const nudge = i > 0 && along < 1 && random() < 0.3 ? 1 : 0;
    const key = lowest + scaleStep(Math.round(melodyAt(mood, along)) + nudge, lowest);
    return aimsFor(syllable, hertzOf(key), along === 1, mood, speaker.slowness * mood.pace * (0.92 + 0.16 * random()));
  });
  return utter(aims, speaker.size, random);
}

/**
 * With four notes, 0.5 along is place 1.5, halfway between the second and the third. At the end,
 * min keeps the index inside the melody.
 */
function melodyAt({ melody }: Mood, along: number): number {
  const place = along * (melody.length - 1);
  const before = Math.floor(place);
  const next = melody[Math.min(before + 1, melody.length - 1)]!;
  return mix(melody[before]!, next, place - before);
}

/** Half tones from the lowest note of a voice, which is itself in the scale, up to a step of the scale. */
function scaleStep(step: number, lowest: number): number {
  // From a G, start is 2; step 3 leads to 5, so 2 + 12 - 5 = 9 half tones, an E. The sum must not
  // be negative, as -1 % 4 is -1.
  const start = SCALE.indexOf((lowest - LOWEST_TONE) % 12);
  const at = start + step;
  return SCALE[at % 4]! + 12 * Math.floor(at / 4) - SCALE[start]!;
}

function aimsFor(syllable: Syllable, hertz: number, last: boolean, mood: Mood, pace: number): Aim[] {
  const { onset, vowel, endsWord, endsPhrase } = syllable;
  const open: Aim = { seconds: pace, hertz, shape: vowel, voice: 1, breath: mood.breath };
  // Onsets last a fixed time, whatever the pace.
  const starts: Record<typeof onset, Aim[]> = {
    hum: [{ ...open, seconds: 0.04, shape: 'm', voice: 0.45, breath: 0 }],
    pop: [
      { ...open, seconds: 0.025, hertz: hertz * 0.9, voice: 0, breath: 0 },
      { ...open, seconds: 0.006, voice: 0.3, breath: 0.35 },
    ],
    breath: [{ ...open, seconds: 0.045, voice: 0.05, breath: 0.28 }],
    glide: [{ ...open, seconds: 0.035, hertz: hertz * 0.94, shape: vowel === 'u' ? 'i' : 'u', voice: 0.6 }],
  };
  // The bend is in half tones: 12 would double the pitch.
  const part = (share: number, bend: number, voice: number): Aim => ({
    ...open,
    seconds: pace * share,
    hertz: hertz * 2 ** (bend / 12),
    voice,
  });
  // The last syllable's shares add up to the mood's linger, the others' to 0.72.
  const body = last
    ? [part(0.4 * mood.linger, 0, 1), part(0.4 * mood.linger, mood.bend, 0.8), part(0.2 * mood.linger, mood.bend, 0.3)]
    : [part(0.36, 0.4, 1), part(0.36, -0.4, 0.8)];
  const pause = endsPhrase && !last ? 0.13 : endsWord ? 0.03 : 0.008;
  // Inside a word some voice remains, so that its syllables run together.
  return [...starts[onset], ...body, { ...body.at(-1)!, seconds: pause, voice: endsWord ? 0 : 0.3, breath: 0 }];
}
