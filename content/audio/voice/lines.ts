/** The functions for writing a voice: `doll('cheer', 'Hello!')`. */
import type { MoodName } from './moods';
import type { Line } from './speak';
import type { SpeakerName } from './speakers';

/**
 * Fixes the speaker first and returns a function for mood and text. The result is plain data; no
 * sound is computed here.
 */
const says =
  (speaker: SpeakerName) =>
  (mood: MoodName, text: string): Line => ({ speaker, mood, text });

export const doll = says('doll');
export const fairy = says('fairy');
export const girl = says('girl');
export const boy = says('boy');
export const lady = says('lady');
export const gentleman = says('gentleman');
