/**
 * Finds every sound of the game. Each file of the folder `sounds` exports some by id, and each becomes
 * "res/audio/ID.mp3". Music repeats without end, effects are short, and voices babble a line: with its rhythm and mood,
 * but without its words.
 */
import { gather } from '../pipeline/sources';
import type { Effect } from './effects/sketch';
import type { Piece } from './music/piece';
import type { Line } from './voice/speak';

export type SoundSource = Piece | Effect | Line;
export type Sounds = Readonly<Record<string, SoundSource>>;

export const SOUNDS_FOLDER = 'content/audio/sounds';
const sounds = Object.entries(await gather<SoundSource>('sound', SOUNDS_FOLDER));

function ofKind<Kind extends SoundSource>(isOfKind: (sound: SoundSource) => sound is Kind): Record<string, Kind> {
  return Object.fromEntries(sounds.flatMap(([id, sound]) => (isOfKind(sound) ? [[id, sound]] : [])));
}

export const music = ofKind((sound) => 'tempo' in sound);
export const effects = ofKind((sound) => 'play' in sound);
export const voices = ofKind((sound) => 'speaker' in sound);
