/** The voices of the actors in stories: each in every mood. */
import { namesOf } from '../../pipeline/namesOf';
import { BABBLE, VOICES, voiceId } from '../../stories/voices';
import type { Sounds } from '../catalogue';

const moods = namesOf(BABBLE);

export default Object.fromEntries(
  VOICES.flatMap((speaker) => moods.map((mood) => [voiceId(speaker, mood), { speaker, mood, text: BABBLE[mood] }])),
) satisfies Sounds;
