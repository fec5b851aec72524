/** What the children of the detective games say about themselves. */
import { suspects, voiceOf } from '../../clues/suspects';
import type { Sounds } from '../catalogue';

export default Object.fromEntries(suspects.map((suspect) => [voiceOf(suspect), suspect.says])) satisfies Sounds;
