/** The voices of the actors in stories: each in every mood. */
import { BABBLE, VOICES, voiceId } from '../../stories/voices';
import type { Sounds } from '../catalogue';

const moods = Object.keys(BABBLE) as (keyof typeof BABBLE)[];

export default Object.fromEntries(
  VOICES.flatMap((speaker) => moods.map((mood) => [voiceId(speaker, mood), { speaker, mood, text: BABBLE[mood] }])),
) satisfies Sounds;
