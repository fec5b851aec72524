/** Each line of a story starts with a few babbled words, so that a child who cannot read hears how it is meant. */

export const VOICES = ['doll', 'fairy', 'girl', 'lady', 'gentleman'] as const;
export type Voice = (typeof VOICES)[number];

/** The moods of a voice that stories use, each with words that give the babble its rhythm. */
export const BABBLE = {
  say: 'Listen to this.',
  ask: 'What do you think?',
  cheer: 'Oh, how lovely!',
  sigh: 'Oh dear me.',
  wonder: 'Ooh, look!',
} as const;
type Mood = keyof typeof BABBLE;

const MOOD_OF_MOTION: Readonly<Record<string, Mood>> = {
  joy: 'cheer',
  happy: 'cheer',
  huanhu: 'cheer',
  laugh: 'cheer',
  wave: 'cheer',
  sad: 'sigh',
  cry: 'sigh',
  surprise: 'wonder',
  think: 'ask',
};

export const voiceId = (voice: Voice, mood: string) => `story_${voice}_${mood}`;

/** Returns the sound for a line that is said with this motion. */
export const voiceOfLine = (voice: Voice, motion: string, text: string) =>
  voiceId(voice, MOOD_OF_MOTION[motion] ?? (text.endsWith('？') ? 'ask' : 'say'));
